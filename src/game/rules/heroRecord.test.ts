import { expect, test } from 'vitest';
import { configFile as tables } from '#config/index';
import type { FightHero } from '#game/data/records';
import { enemyOfStage } from './enemySide';
import { getDEggEnemyData } from './golems';
import { heroPower } from './heroAttributes';
import { heroRecord, heroRow } from './heroRecord';
import { getCreepsAttr, rowFighter } from './rowFighter';

const record = (star: number, level: number, card = 0) => heroRecord(tables, { uuid: 301, star, card }, level);
const attr = (hero: FightHero, type: string) => hero.attrs.find((entry) => entry.type === type)?.num ?? Number.NaN;

test('a hero begins with the life of its row; levels and stars raise attack, life and power, and leave rates alone', () => {
  const base = record(1, 1);
  expect(attr(base, 'life')).toBe(heroRow(tables, 301).life);
  for (const raised of [record(1, 2), record(2, 1)]) {
    expect(attr(raised, 'life')).toBeGreaterThan(attr(base, 'life'));
    expect(attr(raised, 'physicsDamage')).toBeGreaterThan(attr(base, 'physicsDamage'));
    expect(raised.power).toBeGreaterThan(base.power);
    expect(attr(raised, 'attackSpeed')).toBe(attr(base, 'attackSpeed'));
  }
});

test.each([
  ...(['physicsDamage', 'magicDamage', 'critical', 'criticalHurt', 'life'] as const),
  ...(['physicsResist', 'magicResist', 'repelResist'] as const),
])('more of the attribute "%s" shows as more power', (key) => {
  const row = heroRow(tables, 301);
  expect(heroPower({ ...row, [key]: 1.1 * row[key] + 0.5 })).toBeGreaterThan(heroPower(row));
});

test('the red dot shows when the cards pay for the next star, and never at the last', () => {
  const { needCard } = record(5, 1);
  expect(record(5, 1, needCard - 1)).toMatchObject({ dot: 0, full: 0 });
  expect(record(5, 1, needCard)).toMatchObject({ dot: 1, full: 0 });
  expect(record(20, 1, 999)).toMatchObject({ dot: 0, full: 1, needCard: 0 });
});

test("a bonus to a creep's damage raises the kind of damage that it deals", () => {
  const raised = (uuid: number) => {
    const row = heroRow(tables, uuid);
    const creep = rowFighter(row, getCreepsAttr(row, ['life', 'damage'], [5, 7]));
    return (['physicsDamage', 'magicDamage', 'life'] as const).map((type) => attr(creep, type) - row[type]);
  };
  expect([301, 402].map(raised)).toEqual([
    [7, 0, 5],
    [0, 7, 5],
  ]);
});

test("a golem's followers grow stronger with the stage, and he does not", () => {
  const [stage] = tables.snowBarriers;
  const raised = { ...stage, attributeType: ['life'], attributeNum: [50] };
  const { heroes } = getDEggEnemyData(raised, tables.heroDetails, 1).enemyHeroes;
  const gains = heroes.map((unit) => [unit.uuid, attr(unit, 'life') - heroRow(tables, unit.uuid).life]);
  expect(gains).toEqual([...stage.largeSnowman.map((id) => [id, 0]), ...stage.smallSnowman.map((id) => [id, 50])]);
});

test("a stage's enemies skip empty slots, have their own stars and equipment, and grow with its strength", () => {
  const stage = {
    ...tables.barrierConfig[0],
    heroId: [0, 301, 0, 501],
    heroStar: [0, 3, 0, 1],
    teamGrade: 9,
    strength: 2,
    equipHero2: [10, 20, 30, 40],
  };
  const { heroes, troop, teamLevel } = enemyOfStage(tables, stage).enemyHeroes;
  expect({ troop, teamLevel }).toEqual({ troop: [301, 501, 0, 0, 0], teamLevel: 9 });
  expect(attr(heroes[0], 'life') / attr(record(3, 9), 'life')).toBeCloseTo(2);
  expect(heroes[0].equip.map(({ pos, level }) => [pos, level])).toEqual([
    [1, 10],
    [2, 20],
    [3, 30],
    [4, 40],
  ]);
});
