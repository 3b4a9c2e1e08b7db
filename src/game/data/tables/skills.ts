/** Levelled rows: level 1 is the base, each further row holds what it adds. */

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
  isOverlying: number;
  onceLaye: number;
  layerNum: number;
  sureRefresh: number;
  duration: number;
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
  talentName: string;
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
