import { describe, expect, test } from 'vitest';
import { director, Node } from '#engine';
import { createStage } from '#engine/headless/stage';
import { Fight } from './rules/Fight';
import {
  ARCHER,
  BOMBER,
  fiveAgainstFive,
  GUNNER,
  goldenRecord,
  hero,
  KNIGHT,
  PIERCER,
  tables as plainTables,
  side,
  THORN,
  VAMPIRE,
} from './rules/fixtures';
import { skilledSides, skilledTables } from './rules/skillFixtures';
import { BattleField } from './view/BattleField';

/** The attributes that are shares. */
const SHARES = [
  ...(['physicsResist', 'magicResist', 'critical', 'criticalHurt', 'criticalResist', 'repelResist'] as const),
  ...(['physicsPenetration', 'magicPenetration', 'hurtResist', 'cureEffect', 'skillEffect', 'lifeRecovery'] as const),
  ...(['heal', 'sucking', 'rebound', 'toughness', 'finalHurt', 'reduceHurt'] as const),
];
const withAllShares = (uuid: number) =>
  hero(uuid, { ...Object.fromEntries(SHARES.map((key, index) => [key, 0.02 + index / 400])), life: 900 });

const FIGHTS = [
  { name: 'mixed troops', seed: 1, sides: fiveAgainstFive() },
  { name: 'mixed troops, other dice', seed: 2, sides: fiveAgainstFive() },
  {
    name: 'blades against shots from a higher level',
    seed: 3,
    sides: {
      mine: side([KNIGHT, VAMPIRE, THORN, GUNNER, PIERCER]),
      other: side([ARCHER, GUNNER, PIERCER, BOMBER, VAMPIRE], { teamLevel: 2 }),
    },
  },
  {
    name: 'heroes with a bit of every attribute',
    seed: 5,
    sides: {
      mine: side([KNIGHT, VAMPIRE, ARCHER, GUNNER, BOMBER].map(withAllShares)),
      other: side([THORN, KNIGHT, ARCHER, PIERCER, BOMBER].map(withAllShares)),
    },
  },
  { name: 'skills, buffs and pets', seed: 4, sides: skilledSides(), tables: skilledTables },
];

describe.each(FIGHTS)('$name', ({ seed, sides, tables = plainTables }) => {
  function headless() {
    const fight = new Fight(sides, { tables, seed });
    fight.start();
    while (!fight.outcome) fight.step();
    return goldenRecord(fight);
  }

  test('go as recorded', () => {
    expect(headless()).toMatchSnapshot();
  });

  test.each([
    { fps: 30, speed: 1 },
    { fps: 60, speed: 1 },
    { fps: 120, speed: 1 },
    { fps: 60, speed: 2 },
    { fps: 17, speed: 2 },
  ])('go the same when drawn at $fps frames a second and speed $speed', async ({ fps, speed }) => {
    const stage = createStage({ fps, seed: fps });
    const fight = new Fight(sides, { tables, seed });
    stage.mount(new Node('field')).addComponent(BattleField).show(fight);
    await stage.play(0.3);
    director.timeScale = speed;
    fight.start();
    let frames = 0;
    for (; !fight.outcome; frames++) stage.step();
    await stage.settle();
    expect(goldenRecord(fight)).toBe(headless());
    expect(Math.abs((frames / fps) * speed - fight.outcome.seconds)).toBeLessThan(speed / fps + 1 / 60);
  });
});
