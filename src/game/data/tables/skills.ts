/** Rows of skills and buffs by level: level 1 is the base, and each further row has what it adds. */
import type { TablesOf } from '../declared';

export interface SkillRow {
  talentType: number;
  talentLevel: number;
  talentLevel1: number;
  /** What unlocks the row: 1 to 4 that equipment's level, 5 the hero's level, 6 an artifact skill; 0 is the base. */
  unlockCondition: number;
  unlockNum: number;
  /** Above 0: listed in the skill's description. */
  displayName: number;
  talentName: string;
  talentDec: string;
  talentUpgradeDec: string;
  /** The values of the description's placeholders. */
  talentNum: number[];
  triggerCondition: number;
  triggerConditionNum: number;
  triggerWeight: number;
  isTriggerTimes: number;
  effectType: number[];
  target: number[];
  coordinate: number[];
  buffId: number[];
  debuffId: number[];
  buffWeight: number[];
  debuffWeight: number[];
  buffTotalWeight: number[];
  openBuffWeight: number;
  /** The buff or debuff level that this row unlocks. */
  buffId1: number;
  debuffId1: number;
  bulletId: number[];
  damageMultiple: number[];
  bonusDamageType: number;
  bonusDamageNum: number[];
  bonusDamageTarget: number[];
  bonusRepel: number[];
  currentLifeHurt: number;
  currentLifeHurt1: number;
  cureEffect: number;
  cureTriggerCondition: number;
  cureEffectNum: number;
  cureAdd: number[];
  suckingEffect: number;
  suckingEffectCondition: number;
  suckingEffectNum: number;
  suckingEffectAdd: number;
  skillEffectRange: number;
  poInvincible: number;
  parry: number;
  parryHurt: number;
  immunePre: number;
  immuneType: number;
  isImmunity: number;
  isDisappear: number;
}

interface EffectRow {
  /** 0: a new effect replaces the old one. Otherwise they stack, `onceLaye` at a time, up to `layerNum`. */
  isOverlying: number;
  onceLaye: number;
  layerNum: number;
  sureRefresh: number;
  duration: number;
  /** Not 0: the holder's toughness shortens it. */
  controlSkillJudge: number;
  cleanDebuff: number;
  /** 0: a debuff without a range deals no damage when it ends. */
  skillDamageType: number;
  lifeLossTime: number;
  /** The most life that it can take at once, as a multiple of the attack of the unit that it comes from. */
  lifeLossLimit: number;
  /** Not 0: the effect is an aura. */
  isMainBuff: number;
  subBuffId: number[];
  subBuffEffectType: number[];
  subBuffTarget: number[];
  subBuffRange: number;
  buffRes: string;
  animationTime: number;
}

export interface BuffRow extends EffectRow {
  buffId: number;
  buffLevel: number;
  /** How often one unit can get the buff in a fight; 0 for no limit. */
  buffNum: number;
  addAttributes: string[];
  addAttributesNum: number[];
  retainLife: number;
  bkb: number;
  skillHurt: number;
  buffEffectInterval: number;
  buffEffectRange: number;
  cureEffect: number;
  cureEffectInterval: number;
  buffAttenuationTime: number;
  buffAttenuationNum: number;
}

export interface DebuffRow extends EffectRow {
  debuffId: number;
  debuffLevel: number;
  debuffNum: number;
  lifePreLossLimit: number;
  reduceAttribute: string[];
  reduceAttributeNum: number[];
  additionalHurt: number;
  continuedHurt: number;
  skillTimeInterval: number;
  skillRange: number;
  extraRepel: number;
}

export interface PetSkillRow {
  talentType: number;
  talentLevel: number;
  statueLevel: number;
  /** 1 active, 2 passive. */
  skillType: number;
  talentName: string;
  talentDec: string;
  talentUpgradeDec: string;
  /** Above 0: the cast is shown by a banner. */
  animation: number;
  isTriggerTimes: number;
  effectType: number[];
  target: number[];
  coordinate: number[];
  buffId: number[];
  debuffId: number[];
  buffId1: number;
  debuffId1: number;
  /** The limits of `currentLifeHurt` and `maxLifeHurt`, as multiples of the pet's attack. */
  currentLifeHurt1: number;
  maxLifeHurt1: number;
  talentNum: number[];
  triggerCondition: number;
  triggerConditionNum: number;
  triggerWeight: number;
  isImmunity: number;
  currentLifeHurt: number;
  maxLifeHurt: number;
  additionalRepel: number;
  bulletId: number[];
  bonusDamageNum: number[];
  buffWeight: number[];
  debuffWeight: number[];
}

const tables = {
  skillCfg: { heroSkills: [] as SkillRow[] },
  buffCfg: { heroBuffs: [] as BuffRow[] },
  debuffCfg: { heroDebuffs: [] as DebuffRow[] },
  petSkillsConfig: { petSkills: [] as PetSkillRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
