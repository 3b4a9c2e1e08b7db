/** The fights of `golden.test.ts`. Between them, heroes and pets have skills of every trigger, effect and target. */
import { BATTLE_TYPE, SPECIEL_BOSS } from '#game/data/Const';
import {
  BUFF_TYPE,
  DEBUFF_TYPE,
  SKILL_EFFECT_TYPE as DO,
  SKILL_TRIGGER as ON,
  PET_SKILL_EFFECT_TYPE as PET_DO,
  PET_SKILL_TRIGGER as PET_ON,
  PET_SKILL_TARGET as PET_TO,
  type PetSkillRow,
  type SkillRow,
  SKILL_TARGET as TO,
} from '#game/data/tables';
import { toSteps } from './constants';
import type { FightSide, FightSides } from './contract';
import type { FightOptions } from './Fight';
import type { FightActorMaker } from './FightActor';
import {
  ARCHER,
  BOMBER,
  fiveAgainstFive,
  GUNNER,
  hero,
  KNIGHT,
  PIERCER,
  tables as plainTables,
  side,
  THORN,
  VAMPIRE,
} from './fixtures';
import { type Rows, skilledSides, skilledTables, tablesWith, WITH_PET } from './skillFixtures';

export interface RecordedFight extends FightOptions {
  name: string;
  sides: FightSides;
  /** Takes over if the first troop loses. */
  secondTroop?: FightSide;
}

const { QIANG_LI, HU_DUN1, FUYOU_GUANGHUAN1, JUEDUI_FANGYU, YEMAN_CHONGZHUANG } = BUFF_TYPE;
const { DIZZY, SPEED_LESS, FEAR, SIWANG_BAOFU, RONGYAN_LINGYU1 } = DEBUFF_TYPE;

const buffs: Rows['buffs'] = [
  { buffId: QIANG_LI, addAttributes: ['damagePre', 'attackSpeedPre'], addAttributesNum: [0.15, 0.25], layerNum: 2 },
  { buffId: QIANG_LI, buffLevel: 2, duration: 1, addAttributesNum: [0.05, 0] },
  { buffId: JUEDUI_FANGYU, addAttributes: ['physicsResist', 'magicResist'], addAttributesNum: [100, 100] },
  { buffId: HU_DUN1, duration: 5, addAttributes: ['shield'], addAttributesNum: [0.08] },
  { buffId: FUYOU_GUANGHUAN1, subBuffId: [QIANG_LI], subBuffEffectType: [1], subBuffTarget: [1], subBuffRange: 150 },
];
const debuffs: Rows['debuffs'] = [
  { debuffId: DIZZY, duration: 1 },
  { debuffId: SPEED_LESS, reduceAttribute: ['attackSpeedPre', 'heal'], reduceAttributeNum: [0.3, 0.2] },
  { debuffId: FEAR, additionalHurt: 0.35, duration: 3 },
  { debuffId: SIWANG_BAOFU, skillTimeInterval: 1, skillRange: 120, continuedHurt: 0.4 },
  { debuffId: RONGYAN_LINGYU1, skillTimeInterval: 1, skillRange: 90, continuedHurt: 0.3 },
];

/** Each effect reads its own numbers. No two are equal, so that a rule that reads the wrong one changes the fight. */
const NUMBERS: Partial<SkillRow> = {
  triggerWeight: 0.5,
  buffId: [QIANG_LI, HU_DUN1],
  debuffId: [FEAR, SPEED_LESS],
  bulletId: [3],
  damageMultiple: [1.2, 1.8],
  bonusDamageType: 1,
  bonusDamageNum: [0.3],
  bonusDamageTarget: [1, 3],
  currentLifeHurt: 0.1,
  currentLifeHurt1: 0.55,
  cureEffect: 0.4,
  cureTriggerCondition: 1,
  cureEffectNum: 0.75,
  cureAdd: [0.25],
  suckingEffect: 0.35,
  suckingEffectCondition: 2,
  suckingEffectNum: 0.8,
  suckingEffectAdd: 0.22,
  skillEffectRange: 160,
  parry: 0.15,
  parryHurt: 0.45,
  immunePre: 0.2,
  immuneType: 2,
};
const OTHER_NUMBERS: Partial<SkillRow> = {
  bonusDamageType: 2,
  bonusDamageNum: [0.1, 0.4],
  cureTriggerCondition: 3,
  suckingEffectCondition: 1,
  skillEffectRange: 0,
  immuneType: 1,
};
/** An upgrade that all heroes have unlocked. */
const UPGRADE: Partial<SkillRow> = {
  unlockCondition: 5,
  unlockNum: 1,
  buffId1: 2,
  triggerWeight: 0.05,
  damageMultiple: [0.1, 0.05],
  bonusDamageNum: [0.04],
  currentLifeHurt: 0.02,
  cureEffect: 0.06,
  cureEffectNum: 0.03,
  cureAdd: [0.1],
  suckingEffect: 0.07,
  suckingEffectNum: -0.05,
  suckingEffectAdd: 0.08,
  parry: 0.05,
  parryHurt: 0.1,
  immunePre: 0.09,
};

const PET_NUMBERS: Partial<PetSkillRow> = {
  buffId: [HU_DUN1, QIANG_LI, QIANG_LI],
  debuffId: [FEAR, SPEED_LESS, DIZZY],
  bulletId: [5],
  currentLifeHurt: 0.1,
  currentLifeHurt1: 0.6,
  maxLifeHurt: 0.03,
  maxLifeHurt1: 0.8,
  additionalRepel: 30,
};

type Effect = readonly [effect: number, target: number];
const columns = (effects: readonly Effect[]) => ({
  effectType: effects.map(([effect]) => effect),
  target: effects.map(([, target]) => target),
});

const skill = (on: ON, num: number, effects: readonly Effect[], numbers: Partial<SkillRow> = {}) => [
  { ...NUMBERS, triggerCondition: on, triggerConditionNum: num, ...columns(effects), ...numbers },
  UPGRADE,
];
const petSkill = (on: PET_ON, num: number, effects: readonly Effect[], numbers: Partial<PetSkillRow> = {}) => ({
  ...PET_NUMBERS,
  triggerCondition: on,
  triggerConditionNum: num,
  ...columns(effects),
  ...numbers,
});
const shot: Effect = [PET_DO.BULLET, PET_TO.NONE];
const toEach = (effect: PET_DO, ...targets: PET_TO[]) => targets.map((target): Effect => [effect, target]);

const HEALS: Rows = {
  skills: {
    [KNIGHT]: skill(ON.BEGIN, 1, [
      [DO.BUFF, TO.FRIENDS],
      [DO.BUFF, TO.OWNER],
    ]),
    [VAMPIRE]: skill(ON.ATTACK, 1, [
      [DO.SUCKING, TO.OWNER],
      [DO.DAMAGE, TO.ENEMY_HITED],
    ]),
    [THORN]: skill(ON.ATTACK_HP_LOWER, 0.6, [[DO.DAMAGE, TO.ENEMY_HITED]]),
    [ARCHER]: skill(ON.ATTACK_TIME, 2, [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.BULLET, TO.ENEMY_HITED],
    ]),
    [GUNNER]: skill(ON.BEGIN_SECOND, 4, [[DO.DEBUFF, TO.ENEMY_ATTACK_HIGHEST]]),
    [PIERCER]: skill(ON.BLOOD_LOSE, 0.2, [[DO.RECOVERY, TO.OWNER]], OTHER_NUMBERS),
    [BOMBER]: skill(ON.SECOND, 5, [[DO.RECOVERY, TO.FRIEND_HP_PER_LESS]]),
  },
  pet: [
    petSkill(PET_ON.ENERGY, 1, [[PET_DO.BUFF, PET_TO.FRIENDS]], { animation: 1 }),
    petSkill(PET_ON.SECOND, 7, toEach(PET_DO.BUFF, PET_TO.FRIEND_HP_PER_LESS, PET_TO.FRIEND_SHORT, PET_TO.FRIEND_LONG)),
    petSkill(
      PET_ON.BEGIN,
      1,
      toEach(PET_DO.BUFF, PET_TO.FRIEND_ATTACK_HIGHEST1, PET_TO.FRIEND_ATTACK_HIGHEST2, PET_TO.FRIEND_FRONT),
      { buffWeight: [1, 2] },
    ),
  ],
};

const DEATHS: Rows = {
  skills: {
    [KNIGHT]: skill(ON.DEADLY, 1, [[DO.RECOVERY, TO.OWNER]], { isTriggerTimes: 0 }),
    [VAMPIRE]: skill(ON.ATTACK_WARRIOR, 1, [
      [DO.DEBUFF, TO.ENEMY_HITED],
      [DO.BULLET, TO.ENEMY_HITED],
    ]),
    [THORN]: skill(ON.ATTACK_HP_HIGHER, 0.4, [[DO.DAMAGE, TO.ENEMY_HITED]], { ...OTHER_NUMBERS, poInvincible: 1 }),
    [ARCHER]: skill(ON.BEGIN_ATTACK, 1, [[DO.DEBUFF, TO.ENEMY_HP_LOWEST]]),
    [GUNNER]: skill(ON.HP_HIGHER, 0.7, [[DO.DEBUFF, TO.ENEMY_ALL]]),
    [PIERCER]: skill(ON.ATTACK, 1, [[DO.RECOVERY_NO_ATTACK, TO.FRIEND_RANDOM]], OTHER_NUMBERS),
    [BOMBER]: skill(ON.DIE, 1, [[DO.DEBUFF, TO.WORLD]], { debuffId: [SIWANG_BAOFU] }),
  },
  pet: [
    petSkill(PET_ON.ENERGY, 1, [[PET_DO.DAMAGE, PET_TO.ENEMY_FRONT2]]),
    petSkill(PET_ON.HERO_DIE, 1, [[PET_DO.DAMAGE, PET_TO.ENEMY_HP_PER_LESS]]),
    petSkill(
      PET_ON.SECOND_ONCE,
      4,
      toEach(PET_DO.DEBUFF, PET_TO.ENEMY_SHORT, PET_TO.ENEMY_LONG, PET_TO.ENEMY_ATTACK_HIGHEST),
    ),
  ],
};

const lava = { debuffId: [RONGYAN_LINGYU1], coordinate: [420] };
const GROUND: Rows = {
  skills: {
    [KNIGHT]: skill(ON.HP_LOWER, 0.6, [[DO.BUFF, TO.OWNER]], { isTriggerTimes: 0, buffId: [JUEDUI_FANGYU] }),
    [VAMPIRE]: skill(ON.BEGIN_SECOND_ONCE, 3, [[DO.BUFF, TO.FRIEND_FRONT]], { buffWeight: [1, 1] }),
    [THORN]: skill(ON.BEGIN, 1, [[DO.BUFF, TO.WORLD]], { buffId: [FUYOU_GUANGHUAN1] }),
    [ARCHER]: skill(ON.BEGIN, 1, [[DO.DEBUFF, TO.WORLD_POS]], lava),
    [GUNNER]: skill(ON.BEGIN, 1, [[DO.DEBUFF, TO.ENEMY_HP_HIGH]]),
    [PIERCER]: skill(ON.BEGIN, 1, [[DO.DEBUFF, TO.ENEMY_SYMETRIC]], { debuffId: [DIZZY] }),
    [BOMBER]: skill(ON.ATTACK_TIME, 1, [[DO.DEBUFF, TO.WORLD]], lava),
  },
  pet: [
    petSkill(PET_ON.ENERGY, 1, [[PET_DO.DEBUFF, PET_TO.ENEMY_HITED], shot]),
    petSkill(PET_ON.SECOND, 6, [[PET_DO.DEBUFF, PET_TO.WORLD], shot], lava),
    petSkill(PET_ON.BEGIN, 1, toEach(PET_DO.DEBUFF, PET_TO.WORLD_POS), lava),
    petSkill(
      PET_ON.SECOND,
      3,
      [...toEach(PET_DO.DEBUFF, PET_TO.ENEMY_ALL), ...toEach(PET_DO.DAMAGE, PET_TO.ENEMY_FRONT)],
      { isTriggerTimes: 0 },
    ),
  ],
};

const withRows = (rows: Rows) => tablesWith({ ...rows, buffs, debuffs });

const bossTables = tablesWith({
  skills: { [SPECIEL_BOSS.BOSS2]: skill(ON.BLOOD_LOSE, 0.1, [[DO.BUFF, TO.OWNER]], { buffId: [YEMAN_CHONGZHUANG] }) },
  buffs: [{ buffId: YEMAN_CHONGZHUANG, addAttributes: ['damagePre'], addAttributesNum: [0.2], layerNum: 9 }],
});
/** Creeps drop in beside the boss, two at a time. */
const creeps: FightActorMaker = (fight) => ({
  step() {
    if (fight.now % toSteps(6) !== toSteps(2)) return;
    for (const index of [0, 1]) fight.addCreep({ hero: hero(501), ofKind: 0, ofWave: index, lifeSeconds: 5 });
  },
});

/** The attributes that are shares (0.1 is 10 %). */
const SHARES = [
  ...(['physicsResist', 'magicResist', 'critical', 'criticalHurt', 'criticalResist', 'repelResist'] as const),
  ...(['physicsPenetration', 'magicPenetration', 'hurtResist', 'cureEffect', 'skillEffect', 'lifeRecovery'] as const),
  ...(['heal', 'sucking', 'rebound', 'toughness', 'finalHurt', 'reduceHurt'] as const),
];
/** No two attributes and no two heroes of a side have the same share. */
const withAllShares = (uuid: number) =>
  hero(uuid, { ...Object.fromEntries(SHARES.map((key, index) => [key, index / 400 + uuid / 10_000])), life: 1100 });

/** The attributes of all bonuses that a mode can give. */
const BONUSES = [
  ...SHARES.filter((key) => !['skillEffect', 'finalHurt', 'reduceHurt'].includes(key)),
  ...['physicsDamagePre', 'magicDamagePre', 'damagePre', 'movingSpeedPre', 'attackRangePre', 'attackSpeedPre'],
  ...['repelEffectPre', 'hp', 'lifeLimit'],
];

const versatile: FightSides = {
  mine: side([KNIGHT, VAMPIRE, ARCHER, GUNNER, BOMBER].map(withAllShares), WITH_PET),
  other: side([THORN, KNIGHT, ARCHER, PIERCER, BOMBER].map(withAllShares), { ...WITH_PET, teamLevel: 2 }),
};

/** These are also played on a drawn field. */
export const DRAWN_FIGHTS: RecordedFight[] = [
  { name: 'mixed troops', seed: 1, sides: fiveAgainstFive(), tables: plainTables },
  { name: 'mixed troops, other dice', seed: 2, sides: fiveAgainstFive(), tables: plainTables },
  {
    name: 'blades against shots from a higher level',
    seed: 3,
    sides: {
      mine: side([KNIGHT, VAMPIRE, THORN, GUNNER, PIERCER]),
      other: side([ARCHER, GUNNER, PIERCER, BOMBER, VAMPIRE], { teamLevel: 2 }),
    },
    tables: plainTables,
  },
  { name: 'heroes with a bit of every attribute', seed: 5, sides: versatile, tables: tablesWith({}) },
  { name: 'skills, buffs and pets', seed: 4, sides: skilledSides(), tables: skilledTables },
];

export const RECORDED_FIGHTS: RecordedFight[] = [
  ...DRAWN_FIGHTS,
  { name: 'skills that heal, strengthen and shoot', seed: 6, sides: versatile, tables: withRows(HEALS) },
  {
    name: 'skills at the death of heroes, some wounded before, and all bonuses of a mode',
    seed: 7,
    sides: { ...versatile, mine: { ...versatile.mine, blood: { [KNIGHT]: 700, [ARCHER]: 300 } } },
    tables: withRows(DEATHS),
    modeBonuses: [{ target: '10', attributes: BONUSES, nums: BONUSES.map((_, index) => 0.01 + index / 500) }],
  },
  {
    name: 'skills that lay effects on the ground, and a second troop',
    seed: 8,
    sides: {
      mine: side([VAMPIRE, ARCHER, PIERCER]),
      other: side([THORN, KNIGHT, ARCHER, BOMBER].map(withAllShares), WITH_PET),
    },
    secondTroop: versatile.mine,
    tables: withRows(GROUND),
  },
  {
    name: 'both guild bosses and their creeps',
    seed: 9,
    sides: { mine: fiveAgainstFive().mine, other: side([SPECIEL_BOSS.BOSS1, SPECIEL_BOSS.BOSS2], { teamLevel: 3 }) },
    tables: bossTables,
    battleType: BATTLE_TYPE.BOSS,
    actors: [creeps],
  },
];
