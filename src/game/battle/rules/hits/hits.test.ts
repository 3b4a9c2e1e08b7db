import { describe, expect, test } from 'vitest';
import type { Attributes } from '#game/data/tables';
import { ARCHER, KNIGHT, Sandbox } from '../fixtures';
import type { BaseHero } from '../unit/BaseHero';
import { getDamageHp, getRepelDistance } from './damage';
import { gainHealth, healingFactor, regenerate, setHeroHp, suckHp } from './health';
import { emptyHit, type HitValues, IMMUNITY, rollCritical } from './hitValues';
import { takeHit, takePetHit } from './takeHit';

function pair(offence: Partial<Attributes> = {}, defence: Partial<Attributes> = {}) {
  const battle = new Sandbox();
  const attacker = battle.stand(KNIGHT, 1, 0, { life: 1000, ...offence });
  const victim = battle.stand(ARCHER, 2, 100, { life: 1000, ...defence });
  return { battle, attacker, victim };
}
const hitOf = (values: Partial<HitValues> = {}) => ({ ...emptyHit(), hitedPhysics: 100, ...values });

interface Case {
  offence?: Partial<Attributes>;
  defence?: Partial<Attributes>;
  hit?: Partial<HitValues>;
  prepare?(attacker: BaseHero, victim: BaseHero): void;
}

describe('the damage of a physical hit of 100', () => {
  const wall = { physicsResist: 100, magicResist: 100 };
  test.each<[string, number, Case]>([
    ['penetration offsets resistance', 70, { offence: { physicsPenetration: 0.2 }, defence: { physicsResist: 0.5 } }],
    ['penetration beyond the resistance adds nothing', 100, { offence: { physicsPenetration: 0.9 } }],
    [
      'each kind meets its own resistance',
      40,
      { defence: { physicsResist: 2, magicResist: 0.2 }, hit: { hitedMagic: 50 } },
    ],
    ['a critical hit is softened', 130, { defence: { hurtResist: 0.2 }, hit: { critical: true } }],
    ['a critical hit is never weaker', 100, { defence: { hurtResist: 2 }, hit: { critical: true } }],
    ['final factors multiply', 90, { offence: { finalHurt: 0.2 }, defence: { reduceHurt: 0.25 } }],
    ['a damage reduction above 1 does not heal', 0, { defence: { reduceHurt: 1.5 } }],
    ['extra damage against one class spares the others', 100, { hit: { extraHitedPhysics: 30, extraHitedOccu: [1] } }],
    ['extra damage against one class hits that class', 130, { hit: { extraHitedPhysics: 30, extraHitedOccu: [3] } }],
    ['immunity to one kind lets the other through', 50, { hit: { hitedMagic: 50, immuneType: IMMUNITY.PHYSICS } }],
    [
      'immunity to magic also wards off magic bonus damage',
      100,
      { hit: { hitedMagic: 50, extraHitedMagic: 30, immuneType: IMMUNITY.MAGIC } },
    ],
    [
      'extra damage by share of health is capped',
      250,
      { hit: { extraReduceHp: 0.5 }, prepare: (a) => Object.assign(a, { extraReduceHpMax: 1.5 }) },
    ],
    [
      'extra damage takes its share of the health that is left',
      140,
      {
        hit: { extraReduceHp: 0.1 },
        prepare: (a, v) => {
          a.extraReduceHpMax = 9;
          v.heroHp = 400;
        },
      },
    ],
    [
      'a parry takes its share',
      60,
      { hit: { isParry: true }, prepare: (_, v) => Object.assign(v, { parryHurt: 0.4 }) },
    ],
    [
      'vulnerability raises the main damage only',
      180,
      { hit: { extraHitedMagic: 30 }, prepare: (_, v) => Object.assign(v.live, { additionalHurt: 0.5 }) },
    ],
    [
      'piercing ignores every defence',
      100,
      {
        defence: wall,
        hit: { immuneType: IMMUNITY.PHYSICS },
        prepare: (a) => Object.assign(a, { poInvincible: true }),
      },
    ],
    ['a level gap beyond the table uses its last row', 50, { prepare: (a) => Object.assign(a, { lvDiff: 40 }) }],
    [
      'a level gap weakens the resistance',
      80,
      { defence: { physicsResist: 0.4 }, prepare: (_, v) => Object.assign(v, { lvDiff: 2 }) },
    ],
    [
      'a level gap weakens what softens critical hits',
      140,
      { defence: { hurtResist: 0.2 }, hit: { critical: true }, prepare: (_, v) => Object.assign(v, { lvDiff: 2 }) },
    ],
  ])('%s', (_, damage, { offence, defence, hit, prepare }) => {
    const { attacker, victim } = pair(offence, defence);
    prepare?.(attacker, victim);
    expect(getDamageHp(victim, hitOf(hit), attacker)).toBeCloseTo(damage);
  });
});

test('resistance wards off critical hits, and less of them at a level gap', () => {
  const { attacker, victim } = pair({ critical: 1 }, { criticalResist: 1 });
  const criticalOf1000 = (lvDiff: number) => {
    victim.lvDiff = lvDiff;
    return Array.from({ length: 1000 }, () => rollCritical(attacker, victim)).filter(Boolean).length;
  };
  expect([criticalOf1000(0), criticalOf1000(2)]).toEqual([0, expect.closeTo(500, -2)]);
});

test.each([
  [0.25, 45],
  [1.5, 0],
])('a knockback of 60 against a resistance of %d goes %d far', (repelResist, distance) => {
  const { attacker, victim } = pair({}, { repelResist });
  expect(getRepelDistance(victim, attacker)).toBe(distance);
});

test.each([
  { shield: 30, health: 930, left: -70 },
  { shield: 130, health: 1000, left: 30 },
  { shield: -20, health: 900, left: -20 },
])('a shield of $shield leaves $health health, and the statistics count the whole hit', ({ shield, health, left }) => {
  const { battle, attacker, victim } = pair();
  victim.additionalHp = shield;
  takeHit(victim, { attacker, hitedProp: hitOf() });
  expect([victim.heroHp, victim.additionalHp, battle.getTotalDamage()]).toEqual([health, left, 100]);
});

test('stolen, taken and reflected health is logged with the enemy, in the order the server reads', () => {
  const { attacker: mine, victim: enemy } = pair({ sucking: 0.5, rebound: 0.25 });
  mine.heroHp = 500;
  mine.petId = 3;
  enemy.heroLv = 8;
  takeHit(enemy, { attacker: mine, hitedProp: hitOf() });
  takeHit(mine, { attacker: enemy, hitedProp: hitOf() });
  takePetHit(enemy, { petId: 3, attack: 7, hit: 5, repel: 0 });

  const line = (type: number, reduceHp: number) =>
    `{"type":${type},"attack":100,"reduceHp":${reduceHp},"rebound":0.25,"sucking":0.5,"heroId":101,"enemyLv":8,"pet":3000000}`;
  const pet = '{"type":1,"attack":7,"reduceHp":5,"rebound":0,"sucking":0,"heroId":3000000,"enemyLv":0,"pet":3000000}';
  expect(JSON.stringify(enemy.battleDataArr)).toBe(`[${[line(3, 50), line(1, 100), line(2, 25), pet]}]`);
  expect([mine.heroHp, enemy.heroHp]).toEqual([450, 870]);
  expect(mine.resultData).toEqual({ heroId: KNIGHT, attack: 125, reduceHp: 100, recover: 50 });
  expect(enemy.resultData).toEqual({ heroId: ARCHER, attack: 100, reduceHp: 125, recover: 0 });
});

test('health that is no number is refused', () => {
  const { victim } = pair();
  setHeroHp(victim, Number.NaN);
  expect(victim.heroHp).toBe(1000);
});

test('an enemy statue cuts life steal, regeneration and heals alike', () => {
  const { attacker, victim } = pair({ sucking: 0.5, lifeRecovery: 0.1 });
  attacker.live.RecoveryF = 0.5;
  attacker.heroHp = 100;
  suckHp(attacker, 100, victim);
  expect(attacker.heroHp).toBe(125);
  regenerate(attacker);
  expect(attacker.heroHp).toBe(175);
  expect(healingFactor(victim, attacker)).toBe(0.5);
});

test('the fallen take no hits and no heals, die once, and leave when the fall is over', () => {
  const { battle, attacker, victim } = pair({}, { life: 50 });
  const deaths = battle.timesOf('died');
  const removals = battle.timesOf('unitRemoved');
  takeHit(victim, { attacker, hitedProp: hitOf() });
  battle.run(0.2);
  takeHit(victim, { attacker, hitedProp: hitOf() });
  gainHealth(victim, 500, attacker);
  battle.run(2);
  expect([victim.heroHp, victim.battleDataArr?.length]).toEqual([-50, 1]);
  expect([deaths, removals]).toEqual([[0.1], [0.9]]);
});
