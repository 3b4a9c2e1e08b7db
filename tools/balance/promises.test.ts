/** What the configuration promises a player, held against the server's rules and real fights. */
import { beforeAll, describe, expect, test } from 'vitest';
import { heroRows } from '#config/heroes';
import { configFile } from '#config/index';
import { START } from '#config/start';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { Track, tablesOf } from '#game/data/tables';
import { enemyOfStage, sideOf } from '#game/rules/enemySide';
import { heroRecord, newHero } from '#game/rules/heroRecord';
import type { Try } from './fighting';
import { play, type Session } from './play';

const RUN_MS = 600_000;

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
  const tables = tablesOf(configFile);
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
  for (const seed of SEEDS) runs.set(seed, play({ days: 14, seed, until: Track.Normal }));
}, RUN_MS);

describe.each(SEEDS)('with seed %i', (seed) => {
  let sessions: Session[];
  beforeAll(() => {
    sessions = runs.get(seed) ?? [];
  });

  test(
    'a player who levelled only in the tutorial loses soon after it, and wins at once after spending',
    () => {
      const [{ tries }] = play({ days: 1, seed, lazy: true });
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
});

// Over all seeds: one run has too few fights at such odds to tell.
test('power tells who wins, and time does not run out', () => {
  const tries = [...runs.values()].flat().flatMap((session) => session.tries);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power > 1.05 * enemyPower))).toBeGreaterThan(0.8);
  expect(shareWon(tries.filter(({ power, enemyPower }) => power < 0.92 * enemyPower))).toBeLessThan(0.35);
  expect(tries.filter(({ timedOut }) => timedOut).length).toBeLessThan(0.02 * tries.length);
});

test.runIf(process.env.BALANCE_MONTH)(
  'the hard and the nightmare track last until about day 30, and every day brings something',
  () => {
    const sessions = play({ days: 36, seed: 1 });
    expectBetween(lastDayOf(Track.Hard, sessions), 15, 22);
    expectBetween(lastDayOf(Track.Nightmare, sessions), 26, 34);
    const barren = barrenOf(sessions);
    const daysWithGains = sessions.filter((session) => !barren.includes(session)).map(({ day }) => day);
    expect(barren.filter(({ day }) => !daysWithGains.includes(day))).toEqual([]);
  },
  RUN_MS,
);
