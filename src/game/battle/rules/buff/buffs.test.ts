import { describe, expect, test } from 'vitest';
import { BUFF_TYPE as B, BUFF_ASSORT, type BuffRow, DEBUFF_TYPE as D } from '#game/data/tables';
import { HERO_STATE } from '../constants';
import { ARCHER, KNIGHT, Sandbox, VAMPIRE } from '../fixtures';
import { loseHealth } from '../hits/health';
import { type Rows, tablesWith } from '../skillFixtures';
import type { Stats } from '../unit/stats';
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

const SAME_NAME = [
  ...(['repelResist', 'repelEffectPre', 'physicsResist', 'magicResist', 'critical', 'criticalHurt'] as const),
  ...(['physicsPenetration', 'magicPenetration', 'criticalResist', 'hurtResist', 'cureEffect'] as const),
  ...(['sucking', 'rebound'] as const),
];
type AttributeCase = [key: string, stats: (keyof Stats)[], asBuff: number, asDebuff: number];
/** What a buff and a debuff of 0.25 make of stats that are 2. */
const ATTRIBUTES: AttributeCase[] = [
  ['physicsDamage', ['physicsDamage'], 2.25, 1.75],
  ['magicDamage', ['magicDamage'], 2.25, 1.75],
  ['damage', ['physicsDamage', 'magicDamage'], 2.25, 1.75],
  ['physicsDamagePre', ['physicsDamage'], 2.5, 1.5],
  ['magicDamagePre', ['magicDamage'], 2.5, 1.5],
  ['damagePre', ['physicsDamage', 'magicDamage'], 2.5, 1.5],
  ['movingSpeed', ['moveSpeed'], 2.25, 1.75],
  ['movingSpeedPre', ['moveSpeed'], 2.5, 1.5],
  ['attackRange', ['attackRange'], 2.25, 1.75],
  ['attackRangePre', ['attackRange'], 2.5, 1.5],
  ['attackSpeedPre', ['ready'], 2 / 1.25, 2 / 0.75],
  ['repel', ['repelNum'], 2.25, 1.75],
  ['finalHurt', ['damageF'], 2.25, 1.75],
  ['finalLifeRecovery', ['RecoveryF'], 2.25, 1.75],
  // The source's cure effect of 0.2 raises the amount by a fifth.
  ['lifeRecovery', ['lifeRecovery'], 2.3, 1.7],
  ...SAME_NAME.map((stat): AttributeCase => [stat, [stat], 2.25, 1.75]),
  // A debuff, too, raises the extra damage that its holder takes.
  ['additionalHurt', ['additionalHurt'], 2.25, 2.25],
  // These start at 0.9 and cannot exceed 1.
  ['reduceHurt', ['reduceDamegeF'], 1, 0.65],
  ['toughness', ['toughness'], 1, 0.65],
  // This stat starts at 0, and a debuff can bring it below.
  ['heal', ['heal'], 0.25, -0.25],
];

test.each(ATTRIBUTES)('the attribute "%s" changes only %j', (key, stats, asBuff, asDebuff) => {
  const changedBy = (kind: BUFF_ASSORT) => {
    // An attribute that the client does not know does nothing, and the next one still has its own amount.
    const { source, holder, give } = stage({
      buffs: [adds(B.QIANG_LI, { unknown: 9, [key]: 0.25 })],
      debuffs: [{ debuffId: D.FEAR, reduceAttribute: ['unknown', key], reduceAttributeNum: [9, 0.25] }],
    });
    source.live.cureEffect = 0.2;
    const { base } = holder;
    for (const stat of Object.keys(base) as (keyof Stats)[]) base[stat] = 2;
    Object.assign(base, { reduceDamegeF: 0.9, toughness: 0.9, heal: 0 });
    give(kind, kind === BUFF ? B.QIANG_LI : D.FEAR);
    return Object.entries(holder.live).filter(([stat, value]) => value !== base[stat as keyof Stats]);
  };
  const expected = (value: number) => stats.map((stat) => [stat, expect.closeTo(value)]);
  expect([changedBy(BUFF), changedBy(DEBUFF)]).toEqual([expected(asBuff), expected(asDebuff)]);
});

test.each([
  ['life', 100, [2100, 2400], [1900, 2400]],
  ['lifePre', 0.1, [2200, 2400], [1800, 2400]],
  ['hpMax', 0.1, [2240, 2640], [1760, 2160]],
])('the attribute "%s" changes the health at once', (key, amount, asBuff, asDebuff) => {
  const healthAfter = (kind: BUFF_ASSORT) => {
    const debuff = { debuffId: D.FEAR, reduceAttribute: [key], reduceAttributeNum: [amount] };
    const { holder, give } = stage({ buffs: [adds(B.QIANG_LI, { [key]: amount })], debuffs: [debuff] });
    holder.heroHp = 2000;
    give(kind, kind === BUFF ? B.QIANG_LI : D.FEAR);
    return [holder.heroHp, holder.heroTotalHp].map(Math.round);
  };
  expect([healthAfter(BUFF), healthAfter(DEBUFF)]).toEqual([asBuff, asDebuff]);
});

test("a skill's upgrade names one level for its buffs and another for its debuffs", () => {
  const amounts = [10, 1, 50];
  const { source, holder, give } = stage({
    skills: { [VAMPIRE]: [{}, { unlockCondition: 5, unlockNum: 1, buffId1: 2, debuffId1: 3 }] },
    buffs: amounts.map((damage, index) => adds(B.QIANG_LI, { damage }, index ? { buffLevel: index + 1 } : {})),
    debuffs: amounts.map((damage, index) => ({
      debuffId: D.FEAR,
      debuffLevel: index + 1,
      reduceAttribute: ['damage'],
      reduceAttributeNum: [damage],
    })),
  });
  source.creepStart();
  give(BUFF, B.QIANG_LI);
  expect(holder.live.physicsDamage).toBe(211);
  give(DEBUFF, D.FEAR);
  expect(holder.live.physicsDamage).toBe(151);
});

test('a debuff can make blows on its holder harder and push it further', () => {
  const { holder, give } = stage({ debuffs: [{ debuffId: D.FEAR, additionalHurt: 0.15, extraRepel: 0.3 }] });
  give(DEBUFF, D.FEAR);
  expect([holder.live.additionalHurt, holder.additionalRepelPer]).toEqual([0.15, 0.3]);
});

test('a unit that deals only one kind of damage gets none of the other from a debuff', () => {
  const weakness = { debuffId: D.FEAR, reduceAttribute: ['damage', 'damagePre'], reduceAttributeNum: [10, 0.1] };
  const { holder, give } = stage({ debuffs: [weakness] });
  give(DEBUFF, D.FEAR);
  expect([holder.live.physicsDamage, holder.live.magicDamage]).toEqual([170, 0]);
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

  test('show one sign over the head, however many there are', () => {
    const { holder, give } = stage({ buffs: [{ buffId: B.YUEZHAN_YUEYONG, layerNum: 3 }] });
    give(BUFF, B.YUEZHAN_YUEYONG, B.YUEZHAN_YUEYONG, B.YUEZHAN_YUEYONG);
    expect(holder.buffController.buffList.map(({ isShown }) => isShown)).toEqual([true, false, false]);
  });

  test('start their time again when refreshed, and toughness shortens it', () => {
    const { battle, holder, give, held } = stage({
      debuffs: [{ debuffId: D.FEAR, sureRefresh: 1, controlSkillJudge: 1, skillTimeInterval: 0.9, continuedHurt: 1 }],
    });
    holder.base.toughness = 0.5;
    give(DEBUFF, D.FEAR);
    battle.run(0.8);
    give(DEBUFF, D.FEAR);
    battle.run(0.8);
    expect([held(), holder.battleDataArr]).toEqual([1, []]);
    battle.run(0.3);
    expect([held(), holder.battleDataArr?.length]).toEqual([0, 1]);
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

test('a transformation hides the figure of its holder until it ends, is cleansed or the holder falls', () => {
  const buffs = [{ buffId: B.SHENSHENG_JINGHUA, cleanDebuff: 1 }];
  const { battle, holder, give } = stage({ debuffs: [{ debuffId: D.BIAN_YANG }], buffs });
  const endings = [() => battle.run(2.1), () => give(BUFF, B.SHENSHENG_JINGHUA), () => (holder.heroHp = 0)];
  for (const end of endings) {
    battle.run(3);
    give(DEBUFF, D.BIAN_YANG);
    expect(holder.isHidden).toBe(true);
    end();
    battle.run(0.2);
    expect(holder.isHidden).toBe(false);
  }
});

test.each([
  ['that it finds', [B.CIYUAN_SHENGGUANG, B.SHENSHENG_JINGHUA2], 1],
  ['that come while it lasts, too', [B.TUNSHI_NENGLIANG, B.SHENSHENG_JINGHUA, B.CIYUAN_SHENGGUANG2], 0],
])('a cleansing buff takes away the debuffs %s', (_, ids, left) => {
  for (const buffId of ids) {
    const debuffs = [{ debuffId: D.FEAR }, { debuffId: D.PO_RUO }];
    const { battle, holder, give } = stage({ buffs: [{ buffId, cleanDebuff: 1 }], debuffs });
    const debuffsHeld = () => holder.buffController.buffList.filter(({ buffType }) => buffType === DEBUFF).length;
    give(DEBUFF, D.FEAR);
    give(BUFF, buffId);
    expect(debuffsHeld()).toBe(0);
    give(DEBUFF, D.PO_RUO);
    battle.run(0.1);
    expect(debuffsHeld(), `buff ${buffId}`).toBe(left);
  }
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
  holder.heroHp = 500;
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

const drain = (lifeLoss: number) => ({
  debuffId: D.DUYE_QINXI,
  reduceAttribute: ['lifeLoss'],
  reduceAttributeNum: [lifeLoss],
  lifeLossTime: 1,
  lifeLossLimit: 0.8,
});

test.each([
  [
    'hits every second, and not at its end',
    { debuffId: D.JUDU_MOGU, skillTimeInterval: 1, continuedHurt: 0.5, skillDamageType: 1 },
    [50, 50],
  ],
  [
    'strikes once at its end, and not when a new one replaces it',
    { debuffId: D.SNOW_BOSS_4, continuedHurt: 2, skillRange: 100, isOverlying: 0 },
    [200],
  ],
  ['drains a share of the maximum health', drain(0.01), [24, 24]],
  ['drains up to its limit', drain(0.1), [80, 80]],
  [
    'takes its share of health once',
    { debuffId: D.TIAN_LEI2, reduceAttribute: ['lifePreLoss'], reduceAttributeNum: [0.3], lifePreLossLimit: 2 },
    [200],
  ],
])('a debuff that %s', (_, row, losses) => {
  const { battle, holder, give, held } = stage({ debuffs: [row, { debuffId: D.FEAR }] });
  holder.heroHp = 2000;
  give(DEBUFF, row.debuffId, row.debuffId, D.FEAR);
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

test('a heal over time comes at once, by the base attack of its giver, who is credited with it', () => {
  const { battle, source, give } = stage({ buffs: [{ buffId: B.ZHU_FU, cureEffect: 0.5, cureEffectInterval: 1 }] });
  source.live.physicsDamage = 900;
  give(BUFF, B.ZHU_FU);
  battle.run(1.1);
  expect(source.resultData?.recover).toBe(100);
});

test('an aura that helps friends gives its buff to no enemy', () => {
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
  // The second aura is out of reach, and must not take back what the first one gives.
  for (const x of [50, 900]) BuffFactory.createBuff(DEBUFF, D.FUYOU_GUANGHUAN1, { source, location: { x, y: 0 } });
  const heldAt = (x: number, seconds: number) => {
    holder.motion?.stop();
    holder.placeAt({ x, y: 0 });
    battle.run(seconds);
    return held();
  };
  expect([heldAt(0, 0.5), heldAt(200, 0.5), heldAt(0, 0.5), heldAt(0, 1)]).toEqual([1, 0, 1, 0]);
});
