/** What the configuration promises a player, held against the server's rules and real fights. */
import { beforeAll, describe, expect, test } from 'vitest';
import { heroRows } from '#config/heroes';
import { configFile, tables } from '#config/index';
import { START } from '#config/start';
import { worth } from '#config/worth';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { Track } from '#game/data/tables';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { heroRecord, newHero } from '#game/rules/heroRecord';
import type { Try } from './fighting';
import { SESSION_HOURS } from './habits';
import { play, type Run, type Session } from './play';

const RUN_MS = 900_000;
/** Goods that have no price: they only add up, or go into levels. */
const POINTS = ['gold', 'exp', 'season', 'vipExp', 'petExp', 'petLow3', 'petLow4', 'petLow5', 'petLow6', 'petLow7'];

const shareWon = (tries: Try[]) => tries.filter(({ win }) => win).length / tries.length;

const barrenOf = (sessions: Session[]) =>
  sessions.filter(({ tries, gained }) => shareWon(tries) === 0 && gained.levels === 0);
const lastDayOf = (track: Track, sessions: Session[]) => sessions.find(({ finished }) => finished.includes(track))?.day;

function expectBetween(value: number | undefined, least: number, most: number) {
  expect(value).toBeGreaterThanOrEqual(least);
  expect(value).toBeLessThanOrEqual(most);
}

test('the starting troop wins the first three stages as it is, whatever the dice', () => {
  const owned = [...START.heroes];
  for (const stage of configFile.barrierConfig.slice(0, 3)) {
    const heroes = owned.map((uuid) => heroRecord(configFile, newHero(configFile, uuid), 1));
    const sides = { mine: sideOf(heroes, 1), other: enemyOfStage(configFile, stage).enemyHeroes };
    for (let seed = 1; seed <= 30; seed++) expect(simulateFight(sides, tables, seed).win).toBe(true);
    owned.push(...stage.rewardType.filter((key) => key.startsWith('hero_')).map((key) => Number(key.split('_')[1])));
  }
});

const SEEDS = [1, 2, 3];
const runs = new Map<number, Session[]>();
beforeAll(() => {
  for (const seed of SEEDS) runs.set(seed, play({ days: 14, seed, until: Track.Normal }).sessions);
}, RUN_MS);

describe.each(SEEDS)('with seed %i', (seed) => {
  let sessions: Session[];
  beforeAll(() => {
    sessions = runs.get(seed) ?? [];
  });

  test(
    'a player who levelled only in the tutorial loses soon after it, and wins at once after spending',
    () => {
      const [{ tries }] = play({ days: 1, seed, lazy: true }).sessions;
      const loss = tries.findIndex(({ win }) => !win);
      expectBetween(tries[loss].stage.id, 5, 7);
      expect(tries[loss + 1].win).toBe(true);
    },
    RUN_MS,
  );

  test('the first session meets a wall after about ten minutes and gets into chapter 2', () => {
    const [{ tries }] = sessions;
    expectBetween(tries.find(({ win }) => !win)?.minute, 8, 13);
    expectBetween(tries.find(({ stage }) => stage.map === 2)?.minute, 12, 20);
  });

  test('every session brings something, and the campaign ends with most heroes after about a week', () => {
    expect(barrenOf(sessions)).toEqual([]);
    expectBetween(lastDayOf(Track.Normal, sessions), 7, 10);
    const heroes = START.heroes.length + sessions.flatMap(({ gained }) => gained.heroes).length;
    expect(heroes).toBeGreaterThanOrEqual(0.75 * heroRows.length);
  });

  test('from day 2 on every quest of the day is done by its evening', () => {
    const evenings = sessions.filter(({ day, hour }) => day > 1 && hour === SESSION_HOURS.at(-1));
    expect(evenings.flatMap(({ day, questsLeft }) => questsLeft.map((quest) => [day, quest]))).toEqual([]);
  });
});

// Over all seeds: one run has too few fights at such odds to tell.
test('power tells who wins, and time does not run out', () => {
  const tries = [...runs.values()].flat().flatMap((session) => session.tries);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power > 1.05 * enemyPower))).toBeGreaterThan(0.8);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power < 0.92 * enemyPower))).toBeLessThan(0.35);
  expect(tries.filter(({ timedOut }) => timedOut).length).toBeLessThan(0.02 * tries.length);
});

describe.runIf(process.env.BALANCE_MONTH)('over a month', () => {
  let month: Run;
  beforeAll(() => {
    month = play({ days: 36, seed: 1 });
  }, RUN_MS);

  test('the hard and the nightmare track last until about day 30, and every day brings something', () => {
    const { sessions } = month;
    expectBetween(lastDayOf(Track.Hard, sessions), 15, 22);
    expectBetween(lastDayOf(Track.Nightmare, sessions), 26, 34);
    const barren = barrenOf(sessions);
    const daysWithGains = sessions.filter((session) => !barren.includes(session)).map(({ day }) => day);
    expect(barren.filter(({ day }) => !daysWithGains.includes(day))).toEqual([]);
  });

  test('after the first week a day brings about 900 diamonds, and what is earned is also spent', () => {
    const { sessions, ledger } = month;
    const earned = ledger.flows.filter(({ day, goods }) => day > 7 && goods === 'diamond').map((flow) => flow.earned);
    expectBetween(earned.reduce((sum, count) => sum + count) / ((sessions.at(-1)?.day ?? 0) - 7), 700, 1200);

    const left = new Map<string, number>();
    for (const { goods, earned, spent } of ledger.flows) left.set(goods, (left.get(goods) ?? 0) + earned - spent);
    const hasWorth = ([goods]: [string, number]) => !POINTS.includes(goods);
    const piles = [...left].filter(hasWorth).filter(([goods, count]) => count * worth(goods) > 3000);
    expect(piles).toEqual([]);
  });

  test('the silver for what was forged would not buy its bread', () => {
    const sum = (goods: string, of: 'earned' | 'spent') =>
      month.ledger.flows.reduce((all, flow) => all + (flow.goods === goods ? flow[of] : 0), 0) * worth(goods);
    expect(sum('silver', 'earned')).toBeLessThan(sum('bread', 'spent'));
  });
});
