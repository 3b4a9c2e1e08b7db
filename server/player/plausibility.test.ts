import { expect, test } from 'vitest';
import { enemiesWith } from '#config/enemies';
import { heroRows } from '#config/heroes';
import { tables } from '#config/index';
import { monsterRows } from '#config/monsters';
import { par, parLevel } from '#config/par';
import { simulateFight } from '#game/battle/rules/simulateFight';
import { sideOf } from '#game/rules/enemySide';
import { between, diceOf, shuffled } from '../core/dice';
import { type Claim, couldHaveWon } from './plausibility';
import { powerOf } from './troops';

const FIGHTS = Number(process.env.FIGHTS ?? 200);

/** Any one to five heroes against any one to five units, from hopeless to overwhelming. */
function randomFight(seed: number) {
  const dice = diceOf(seed);
  const d = between(dice, 1, 240);
  const some = (rows: { uuid: number }[]) =>
    shuffled(dice, rows)
      .slice(0, Math.ceil(between(dice, 0, 5)))
      .map(({ uuid }) => uuid);
  const troop = enemiesWith(some(heroRows), par(d) * 2 ** between(dice, -2.5, seed % 4 ? 0.5 : 6), d);
  const enemies = enemiesWith(some([...heroRows, ...monsterRows]), par(d), d);
  const sides = { mine: sideOf(troop, parLevel(d) + (seed % 3) * 15), other: sideOf(enemies, parLevel(d)) };
  const { win, seconds, check } = simulateFight(sides, tables, seed);
  const claim: Claim = { troop, seconds: seconds / 2 + 0.5, check: JSON.stringify(check) };
  return { win, claim, enemies };
}

test('no honest win at double speed is doubted', { timeout: FIGHTS * 3000 }, () => {
  const wins = Array.from({ length: FIGHTS }, (_, seed) => ({ seed, ...randomFight(seed) })).filter(({ win }) => win);
  expect(wins.length).toBeGreaterThan(FIGHTS / 10);
  const doubted = wins.filter(({ claim, enemies }) => !couldHaveWon(claim, { enemies }));
  expect(doubted.map(({ seed, claim, enemies }) => [seed, powerOf(claim.troop) / powerOf(enemies)])).toEqual([]);
});

test('a win that cannot have happened is doubted', () => {
  const ids = heroRows.map(({ uuid }) => uuid).filter((uuid) => uuid !== 209);
  const side = (from: number, power: number) => enemiesWith(ids.slice(from, from + 5), power, 30);
  const [troop, enemies] = [side(0, 0.8 * par(30)), side(5, par(30))];
  const log = (hit: object) => JSON.stringify({ 1: [{ type: 1, attack: 1, reduceHp: 1e9, heroId: ids[0], ...hit }] });
  const holds = (change: Partial<Claim>) =>
    couldHaveWon({ troop, seconds: 20, check: log({}), ...change }, { enemies });
  const lies: Record<string, Partial<Claim>> = {
    'too quick': { seconds: 0.55 },
    'too weak': { troop: side(0, 0.1 * par(30)) },
    'no log': { check: undefined },
    'an empty log': { check: '{}' },
    'a broken log': { check: '{"1":[null]}' },
    'too little damage': { check: log({ reduceHp: 5 }) },
    'healing for damage': { check: log({ type: 3 }) },
    'a hero who stayed at home': { check: log({ heroId: ids[12] }) },
    'an attack that nobody has': { check: log({ attack: 1e9 }) },
  };
  expect(holds({})).toBe(true);
  expect(Object.keys(lies).filter((lie) => holds(lies[lie]))).toEqual([]);
});
