/** Levelled rows: level 1 is the base, each further row holds what it adds. */
import type { TablesOf } from '../declared';

export interface SkillRow {
  talentType: number;
  talentLevel: number;
  talentLevel1: number;
  /** 0 the base, 1 to 4 that equipment's level, 5 the hero's level, 6 an artifact skill. */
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
  /** 0: a new one replaces the old. Else they stack, `onceLaye` at a time, up to `layerNum`. */
  isOverlying: number;
  onceLaye: number;
  layerNum: number;
  sureRefresh: number;
  duration: number;
  /** Not 0: the holder's toughness shortens it. */
  controlSkillJudge: number;
  cleanDebuff: number;
  /** 0: a debuff without a range does not strike at its end. */
  skillDamageType: number;
  lifeLossTime: number;
  /** Caps a life loss, as a multiple of the source's attack. */
  lifeLossLimit: number;
  /** Not 0: an aura. */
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
  /** How often one unit can get it in a fight; 0 for no limit. */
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
  /** These cap `currentLifeHurt` and `maxLifeHurt`, as multiples of the pet's attack. */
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
