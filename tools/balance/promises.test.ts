/** Compares what the configuration promises a player with the server's rules and real fights. */
import { beforeAll, describe, expect, test } from 'vitest';
import { heroRows } from '#config/heroes';
import { idleProduction } from '#config/idle';
import { configFile, tables } from '#config/index';
import { ROAD } from '#config/places';
import { START } from '#config/start';
import { MODE_IDS } from '#config/unlocks';
import { worth } from '#config/worth';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { type StageRow, Track } from '#game/data/tables';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { heroRecord, newHero } from '#game/rules/heroRecord';
import type { Try } from './fighting';
import { SESSION_HOURS } from './habits';
import type { Flow } from './Ledger';
import { play, type Run, type Session } from './play';
import { type Activity, activities } from './report';

const RUN_MS = 900_000;
/** Goods that have no price: they only add up, or go into levels. */
const POINTS = ['gold', 'exp', 'season', 'vipExp', 'petExp', 'petLow3', 'petLow4', 'petLow5', 'petLow6', 'petLow7'];

/** Activities that only some weeks have, besides the daily ones. */
const GAMES_OF_EVENTS = ['island', 'festival', 'holiday', 'mining'];

const shareWon = (tries: Try[]) => tries.filter(({ win }) => win).length / tries.length;

const barrenOf = (sessions: Session[]) =>
  sessions.filter(({ tries, gained }) => shareWon(tries) === 0 && gained.levels + gained.stars === 0);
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

describe('along the road', () => {
  const [normal, ...beyond] = [configFile.barrierConfig, configFile.hardBarriers, configFile.nightBarriers];
  // On the later tracks only the first team's stages count: the others meet weaker enemies, and a section pays once.
  const stages = [...normal, ...beyond.flat().filter(({ smallLevel }) => smallLevel === 1)];
  const pairs = stages.slice(1).map((stage, index) => [stages[index], stage]);

  test('the enemies grow by no more than a tenth from stage to stage, and by less than a third to the next chapter', () => {
    const powerOf = (stage: StageRow) =>
      enemyOfStage(configFile, stage).enemyHeroes.heroes.reduce((sum, { power }) => sum + power, 0);
    const steep = pairs.filter(([from, to]) => powerOf(to) > (from.map === to.map ? 1.1 : 1.3) * powerOf(from));
    expect(steep.map(([, { map, largeLevel, smallLevel }]) => [map, largeLevel, smallLevel])).toEqual([]);
  });

  test('no win pays less than the last, and patrols pay more behind every milestone', () => {
    const paid = ({ rewardType, rewardNum }: StageRow, goods: string) => rewardNum[rewardType.indexOf(goods)];
    for (const goods of ['gold', 'exp', 'diamond']) {
      expect(pairs.filter(([from, to]) => paid(to, goods) < paid(from, goods))).toEqual([]);
    }
    const hourly = ROAD.flatMap(({ track, map }) => [1, 6, 11].map((section) => idleProduction(track, map, section)));
    expect(hourly.slice(1).filter(({ gold, exp }, i) => gold <= hourly[i].gold || exp <= hourly[i].exp)).toEqual([]);
  });
});

const SEEDS = [1, 2, 3];
const runs = new Map<number, Run>();
beforeAll(() => {
  for (const seed of SEEDS) runs.set(seed, play({ days: 14, seed, until: Track.Normal }));
}, RUN_MS);

describe.each(SEEDS)('with seed %i', (seed) => {
  let run: Run;
  let sessions: Session[];
  beforeAll(() => {
    run = runs.get(seed) ?? expect.unreachable();
    sessions = run.sessions;
  });

  test(
    'a player who levelled only in the tutorial loses around the first boss, and wins at once after spending',
    () => {
      const [{ tries }] = play({ days: 1, seed, lazy: true }).sessions;
      const loss = tries.findIndex(({ win }) => !win);
      expectBetween(tries[loss].stage.id, 11, 17);
      expect(tries[loss + 1].win).toBe(true);
    },
    RUN_MS,
  );

  test('chapter 1 is won without a defeat; the first one comes around the end of chapter 2, and few follow in the first hour', () => {
    const tries = sessions.flatMap((session) => session.tries).filter(({ minute }) => minute <= 60);
    const lost = tries.filter(({ win }) => !win);
    expectBetween(tries.find(({ stage }) => stage.map === 2)?.minute, 8, 15);
    expectBetween(lost[0].stage.id, 25, 35);
    expect(lost.length).toBeLessThanOrEqual(8);
    expect(tries.at(-1)?.level).toBeGreaterThanOrEqual(1 + 12);
  });

  test("every day's Carnival deals a legendary hero", () => {
    const drawn = run.ledger.flows.filter(({ source }) => source === 'welfare_draw');
    const qualityOf = ({ goods }: Flow) => heroRows.find(({ uuid }) => goods === `hero_${uuid}`)?.quality ?? 0;
    const days = [...new Set(drawn.map(({ day }) => day))];
    expect(days.length).toBeGreaterThan(5);
    expect(days.filter((day) => !drawn.some((flow) => flow.day === day && qualityOf(flow) >= 4))).toEqual([]);
  });

  test('every session but at most one evening brings a win, a level or a star; the campaign ends after about a week with most heroes', () => {
    const barren = barrenOf(sessions).map(({ hour }) => hour);
    // By the day's last session its chores are done, and the patrol has been out for some hours only.
    expect([[], [SESSION_HOURS.at(-1)]]).toContainEqual(barren);
    expectBetween(lastDayOf(Track.Normal, sessions), 7, 9);
    const heroes = START.heroes.length + sessions.flatMap(({ gained }) => gained.heroes).length;
    expect(heroes).toBeGreaterThanOrEqual(0.75 * heroRows.length);
  });

  test('from day 2 on every quest of the day is done by its evening', () => {
    const evenings = sessions.filter(({ day, hour }) => day > 1 && hour === SESSION_HOURS.at(-1));
    expect(evenings.flatMap(({ day, questsLeft }) => questsLeft.map((quest) => [day, quest]))).toEqual([]);
  });
});

// Counted over all seeds, since one run has too few such fights. Over twelve seeds, three in ten fights against a
// stronger enemy are won; three seeds differ from that by up to 0.15.
test('the stronger troop usually wins, and hardly any fight runs out of time', () => {
  const tries = [...runs.values()].flatMap(({ sessions }) => sessions).flatMap((session) => session.tries);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power > 1.05 * enemyPower))).toBeGreaterThan(0.8);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power < 0.92 * enemyPower))).toBeLessThan(0.45);
  expect(tries.filter(({ timedOut }) => timedOut).length).toBeLessThan(0.02 * tries.length);
});

describe.runIf(process.env.BALANCE_MONTH)('over a month', () => {
  let month: Run;
  beforeAll(() => {
    month = play({ days: 36, seed: 1 });
  }, RUN_MS);

  test('the hard track lasts until about day 17, half of the nightmare track until about day 28, and every day brings something', () => {
    const { sessions } = month;
    expectBetween(lastDayOf(Track.Hard, sessions), 16, 21);
    const isInSecondHalf = ({ track, stage }: Try) => track === Track.Nightmare && stage.map > 4;
    expectBetween(sessions.find(({ tries }) => tries.some(isInSecondHalf))?.day, 27, 33);
    expect(lastDayOf(Track.Nightmare, sessions)).toBeUndefined();
    const barren = barrenOf(sessions);
    const daysWithGains = sessions.filter((session) => !barren.includes(session)).map(({ day }) => day);
    expect(barren.filter(({ day }) => !daysWithGains.includes(day))).toEqual([]);
  });

  test('a day brings three levels after the first week, and one after a month', () => {
    const levelOn = (day: number) => month.sessions.findLast((session) => session.day === day)?.level ?? 0;
    expect((levelOn(10) - levelOn(7)) / 3).toBeGreaterThanOrEqual(3);
    const lastDay = month.sessions.at(-1)?.day ?? 0;
    expect((levelOn(lastDay) - levelOn(lastDay - 4)) / 4).toBeGreaterThanOrEqual(1);
  });

  test("after the first week a day's play besides the campaign fits in 25 minutes, chores bring as many levels as patrols, and no mode is a waste of time", () => {
    const done = activities(month.ledger, 8);
    const chores = done.filter(({ name }) => !['campaign', 'patrol', ...GAMES_OF_EVENTS].includes(name));
    const sum = (list: Activity[], of: 'seconds' | 'hours') => list.reduce((all, one) => all + one[of], 0);
    const besideTheRoad = done.filter(({ name }) => name !== 'campaign');
    expect(sum(besideTheRoad, 'seconds') / 60).toBeLessThan(25);
    expect(sum(chores, 'hours')).toBeGreaterThan(
      sum(
        done.filter(({ name }) => name === 'patrol'),
        'hours',
      ),
    );

    const rates = done.map(({ name, pay, seconds }) => ({ name, pay: pay / seconds }));
    const modes = rates.filter(({ name }) => name in MODE_IDS);
    const games = rates.filter(({ name }) => GAMES_OF_EVENTS.includes(name));
    const best = Math.max(...modes.map(({ pay }) => pay));
    expect([...modes, ...games].filter(({ pay }) => pay < best / 3)).toEqual([]);
  });

  test('after the first week a day brings about 900 diamonds, and what is earned is also spent', () => {
    const { sessions, ledger } = month;
    const earned = ledger.flows.filter(({ day, goods }) => day > 7 && goods === 'diamond').map((flow) => flow.earned);
    expectBetween(earned.reduce((sum, count) => sum + count) / ((sessions.at(-1)?.day ?? 0) - 7), 700, 1000);

    const left = new Map<string, number>();
    for (const { goods, earned, spent } of ledger.flows) left.set(goods, (left.get(goods) ?? 0) + earned - spent);
    const hasWorth = ([goods]: [string, number]) => !POINTS.includes(goods) && !goods.startsWith('hero_');
    const piles = [...left].filter(hasWorth).filter(([goods, count]) => count * worth(goods) > 3000);
    expect(piles).toEqual([]);
  });

  test('the silver from forging is worth less than the bread that it costs', () => {
    const sum = (goods: string, of: 'earned' | 'spent') =>
      month.ledger.flows.reduce((all, flow) => all + (flow.goods === goods ? flow[of] : 0), 0) * worth(goods);
    expect(sum('silver', 'earned')).toBeLessThan(sum('bread', 'spent'));
  });
});
