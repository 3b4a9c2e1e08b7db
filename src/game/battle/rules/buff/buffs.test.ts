import { describe, expect, test } from 'vitest';
import { BUFF_TYPE as B, BUFF_ASSORT, type BuffRow, DEBUFF_TYPE as D } from '#game/data/tables';
import { HERO_STATE } from '../constants';
import { ARCHER, KNIGHT, Sandbox, VAMPIRE } from '../fixtures';
import { loseHealth } from '../hits/health';
import { type Rows, tablesWith } from '../skillFixtures';
import { BuffFactory } from './BuffFactory';

const { BUFF, DEBUFF } = BUFF_ASSORT;
const adds = (buffId: number, values: Record<string, number>, rest: Partial<BuffRow> = {}) => ({
  buffId,
  addAttributes: Object.keys(values),
  addAttributesNum: Object.values(values),
  ...rest,
});

/** Two units too slow to meet; the source deals 100, and the holder 200 with 2400 health. */
function stage(rows: Rows) {
  const battle = new Sandbox({ tables: tablesWith(rows) });
  const source = battle.stand(VAMPIRE, 1, -300, { movingSpeed: 0, sucking: 0 });
  const holder = battle.stand(KNIGHT, 2, 0, { movingSpeed: 0, physicsDamage: 200, attackRange: 100 });
  holder.joinFight();
  const give = (kind: BUFF_ASSORT, ...ids: number[]) => {
    for (const id of ids) holder.buffController.receive(source, kind, id);
  };
  return { battle, source, holder, give, held: () => holder.buffController.buffList.length };
}

test.each([
  ['damagePre', 'physicsDamage', [300, 100]],
  ['finalHurt', 'damageF', [0.5, 0]],
  ['reduceHurt', 'reduceDamegeF', [0.5, 0]],
  ['attackRangePre', 'attackRange', [150, 50]],
  ['attackSpeedPre', 'ready', [1.3 / 1.5, 1.3 / 0.5]],
  ['heal', 'heal', [0.5, -0.5]],
] as const)('%s helps as a buff and harms as a debuff', (key, stat, expected) => {
  const debuff = { debuffId: D.FEAR, reduceAttribute: [key], reduceAttributeNum: [0.5] };
  const values = [BUFF, DEBUFF].map((kind) => {
    const { holder, give } = stage({ buffs: [adds(B.QIANG_LI, { [key]: 0.5 })], debuffs: [debuff] });
    give(kind, kind === BUFF ? B.QIANG_LI : D.FEAR);
    return holder.live[stat];
  });
  expect(values).toEqual(expected.map((value) => expect.closeTo(value)));
});

test('a debuff can make blows on its holder harder and push it further', () => {
  const { holder, give } = stage({ debuffs: [{ debuffId: D.FEAR, additionalHurt: 0.15, extraRepel: 0.3 }] });
  give(DEBUFF, D.FEAR);
  expect([holder.live.additionalHurt, holder.additionalRepelPer]).toEqual([0.15, 0.3]);
});

test('a buff that saves from death sets the health only once, whatever other buffs come', () => {
  const { holder, give } = stage({ buffs: [{ buffId: B.BU_QU, retainLife: 1 }, { buffId: B.FU_SU }] });
  holder.heroHp = 0;
  give(BUFF, B.BU_QU);
  expect(holder.heroHp).toBe(1);
  holder.heroHp = 500;
  give(BUFF, B.FU_SU);
  expect(holder.heroHp).toBe(500);
});

describe('stacks', () => {
  test.each([
    ['add up from the base, to their cap', { layerNum: 3, onceLaye: 2 }, 320],
    ['of a buff that does not stack replace each other', { isOverlying: 0 }, 240],
    ['stop at the cap for the whole fight', { layerNum: 9, buffNum: 2 }, 280],
  ])('%s', (_, fields, damage) => {
    const { battle, holder, give } = stage({ buffs: [adds(B.QIANG_LI, { damagePre: 0.2 }, fields)] });
    give(BUFF, B.QIANG_LI, B.QIANG_LI, B.QIANG_LI);
    battle.run(0.1);
    expect(holder.live.physicsDamage).toBe(damage);
    battle.run(2);
    expect(holder.live).toEqual(holder.base);
  });

  test('start their time again when refreshed, and toughness shortens it', () => {
    const { battle, holder, give, held } = stage({
      debuffs: [{ debuffId: D.FEAR, sureRefresh: 1, controlSkillJudge: 1 }],
    });
    holder.base.toughness = 0.5;
    give(DEBUFF, D.FEAR);
    battle.run(0.8);
    give(DEBUFF, D.FEAR);
    battle.run(0.9);
    expect(held()).toBe(1);
    battle.run(0.2);
    expect(held()).toBe(0);
  });
});

test('a unit stands up when its last stun ends, or is cleansed, or the next fight begins', () => {
  const debuffs = [{ debuffId: D.DIZZY }, { debuffId: D.BAO_NV, duration: 3 }];
  const { battle, holder, give } = stage({ debuffs, buffs: [{ buffId: B.SHENSHENG_JINGHUA, cleanDebuff: 1 }] });
  const isDizzyAfter = (seconds: number) => {
    battle.run(seconds);
    return holder.heroState === HERO_STATE.DIZZY;
  };
  give(DEBUFF, D.DIZZY, D.BAO_NV);
  expect([isDizzyAfter(2.5), isDizzyAfter(0.6)]).toEqual([true, false]);
  give(BUFF, B.SHENSHENG_JINGHUA);
  give(DEBUFF, D.DIZZY);
  expect([isDizzyAfter(0.1), isDizzyAfter(2)]).toEqual([false, false]);
  give(DEBUFF, D.DIZZY);
  holder.endFight();
  holder.resetFight();
  expect(isDizzyAfter(0.1)).toBe(false);
});

test.each([
  ['fighter', KNIGHT, 100, 0.5, 'swung'],
  ['shooter in mid-aim', ARCHER, 300, 0.5, 'fired'],
  ['shooter who has just arrived', ARCHER, 300, 0, 'fired'],
] as const)('a stunned %s does not attack until it stands up', (_, heroId, distance, secondsBefore, attack) => {
  const battle = new Sandbox({ tables: tablesWith({ debuffs: [{ debuffId: D.DIZZY }] }) });
  const [source, holder] = [battle.stand(VAMPIRE, 1, -distance, { repel: 0 }), battle.stand(heroId, 2, 0)];
  source.isJoining = true;
  if (secondsBefore > 0) holder.joinFight();
  battle.run(secondsBefore);
  const attacks = battle.timesOf(attack);
  holder.buffController.receive(source, DEBUFF, D.DIZZY);
  if (secondsBefore === 0) holder.joinFight();
  battle.run(2);
  expect(attacks).toEqual([]);
  battle.run(2);
  expect(attacks).not.toEqual([]);
});

test.each([
  ['wards off debuffs', 1, 1],
  ['does not stop the skills that break through it', 0, 2],
])('immunity %s', (_, isImmunity, expected) => {
  const { source, give, held } = stage({
    skills: { [VAMPIRE]: [{ isImmunity }] },
    buffs: [{ buffId: B.FU_SU, bkb: 1 }],
    debuffs: [{ debuffId: D.FEAR }],
  });
  source.creepStart();
  give(BUFF, B.FU_SU);
  give(DEBUFF, D.FEAR);
  expect(held()).toBe(expected);
});

test.each([
  ['an ordinary shield is refilled whenever the buffs change, and outlasts its buff', B.HU_DUN2, 240, 240],
  ['a bound shield is filled once and ends with its buff', B.HU_DUN1, 140, 0],
  ['the shield of a stance is filled once and outlasts its buff', B.FANGYU_ZITAI, 140, 140],
])('%s', (_, id, afterRebuild, afterEnd) => {
  const { battle, holder, give } = stage({ buffs: [adds(id, { shield: 0.1 }), { buffId: B.FU_SU }] });
  give(BUFF, id);
  loseHealth(holder, 100);
  give(BUFF, B.FU_SU);
  expect(holder.additionalHp).toBe(afterRebuild);
  battle.run(3);
  expect(holder.additionalHp).toBe(afterEnd);
});

test('a decaying buff gets weaker step by step, and health from a raised maximum stays when the buff ends', () => {
  const decay = { duration: 9, buffAttenuationTime: 2, buffAttenuationNum: 10 };
  const buffs = [adds(B.JUEDUI_FANGYU, { repel: 15 }, decay), adds(B.HU_DUN2, { hpMax: 0.5 })];
  const { battle, holder, give } = stage({ buffs });
  give(BUFF, B.JUEDUI_FANGYU, B.HU_DUN2);
  battle.run(2.5);
  expect([holder.live.repelNum, holder.heroTotalHp, holder.heroHp]).toEqual([65, 2400, 3600]);
  battle.run(2);
  expect(holder.live.repelNum).toBe(60);
});

test.each([
  [
    'hits every second, and not at its end',
    { debuffId: D.JUDU_MOGU, skillTimeInterval: 1, continuedHurt: 0.5, skillDamageType: 1 },
    [50, 50],
  ],
  ['strikes once at its end', { debuffId: D.SNOW_BOSS_4, continuedHurt: 2, skillRange: 100 }, [200]],
  [
    'drains up to its limit',
    {
      debuffId: D.DUYE_QINXI,
      reduceAttribute: ['lifeLoss'],
      reduceAttributeNum: [0.1],
      lifeLossTime: 1,
      lifeLossLimit: 0.8,
    },
    [80, 80],
  ],
  [
    'takes its share of health once',
    { debuffId: D.TIAN_LEI2, reduceAttribute: ['lifePreLoss'], reduceAttributeNum: [0.3], lifePreLossLimit: 2 },
    [200],
  ],
])('a debuff that %s', (_, row, losses) => {
  const { battle, holder, give, held } = stage({ debuffs: [row, { debuffId: D.FEAR }] });
  give(DEBUFF, row.debuffId, D.FEAR);
  battle.run(4);
  expect([holder.battleDataArr?.map(({ reduceHp }) => reduceHp), held()]).toEqual([losses, 0]);
});

test.each([
  ['for its time', 1, 1],
  ['while the buff lasts if its row names no time', 0, 2],
])('an effect shows %s', (_, animationTime, seconds) => {
  const { battle, give } = stage({ buffs: [{ buffId: B.FU_SU, animationTime }] });
  const ends = [battle.timesOf('buffFaded'), battle.timesOf('buffRemoved')];
  give(BUFF, B.FU_SU);
  battle.run(3);
  expect(ends.flat()[0]).toBeCloseTo(seconds, 1);
});

test('a buff that needs its giver ends when he falls', () => {
  const { battle, source, give, held } = stage({
    skills: { [VAMPIRE]: [{ isDisappear: 1 }] },
    buffs: [{ buffId: B.FU_SU, duration: 9 }],
  });
  source.creepStart();
  give(BUFF, B.FU_SU);
  battle.run(0.5);
  expect(held()).toBe(1);
  source.heroHp = 0;
  battle.run(0.5);
  expect(held()).toBe(0);
});

test('regeneration that a buff brings heals at once, and then every second', () => {
  const { battle, holder, give } = stage({ buffs: [adds(B.FU_SU, { lifeRecovery: 0.01 })] });
  holder.heroHp = 1000;
  give(BUFF, B.FU_SU);
  expect(holder.heroHp).toBe(1024);
  battle.run(1.1);
  expect(holder.heroHp).toBe(1048);
});

test('a heal over time comes at once and is credited to its giver', () => {
  const { battle, source, give } = stage({ buffs: [{ buffId: B.ZHU_FU, cureEffect: 0.5, cureEffectInterval: 1 }] });
  give(BUFF, B.ZHU_FU);
  battle.run(1.1);
  expect(source.resultData?.recover).toBe(100);
});

test('an aura that helps friends leaves the enemies without its gift', () => {
  const ring = {
    isMainBuff: 1,
    subBuffId: [B.ZHI_LIAO],
    subBuffEffectType: [1],
    subBuffTarget: [1],
    subBuffRange: 500,
  };
  const { battle, source, held } = stage({
    buffs: [{ buffId: B.ZHILIAO_GUANGHUAN, ...ring }, { buffId: B.ZHI_LIAO }],
  });
  const friend = battle.stand(KNIGHT, 1, -200);
  source.buffController.receive(source, BUFF, B.ZHILIAO_GUANGHUAN);
  battle.run(0.1);
  expect([friend.buffController.buffList.length, held()]).toEqual([1, 0]);
});

test('an aura on the ground affects units that stand in it, until they leave or it ends', () => {
  const ring = { isMainBuff: 1, subBuffId: [D.FEAR], subBuffEffectType: [1], subBuffTarget: [2], subBuffRange: 100 };
  const debuffs = [
    { debuffId: D.FUYOU_GUANGHUAN1, ...ring },
    { debuffId: D.FEAR, duration: 99 },
  ];
  const { battle, source, holder, held } = stage({ debuffs });
  BuffFactory.createBuff(DEBUFF, D.FUYOU_GUANGHUAN1, { source, location: { x: 50, y: 0 } });
  const heldAt = (x: number, seconds: number) => {
    holder.motion?.stop();
    holder.placeAt({ x, y: 0 });
    battle.run(seconds);
    return held();
  };
  expect([heldAt(0, 0.5), heldAt(200, 0.5), heldAt(0, 0.5), heldAt(0, 1)]).toEqual([1, 0, 1, 0]);
});
