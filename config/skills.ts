/** Kinds of hero skill. Each has one tuned `value`, from which both the battle's fields and the text's numbers come. */
import type { SkillRow } from '#game/data/tables';
import { BLANK_ROW } from './blankSkill';
import { toPlaces } from './numbers';

/** The hero levels of a skill's two upgrades, and the share of the base value that each adds. */
const UPGRADE_LEVELS = [20, 50];
const UPGRADE_SHARE = 0.2;
/** The share that each quality above the first adds. */
const QUALITY_SHARE = 0.1;
const BY_HERO_LEVEL = 5;

const TRIGGER = { start: 1, byChance: 3, everySeconds: 4, everyAttacks: 5, lifeBelow: 9 };
const EFFECT = { damage: 2, heal: 4, drain: 7 };
const TARGET = { self: 1, friends: 2, weakestFriend: 3, enemyHit: 5 };

interface Kind {
  /** Ends the keys of its description and of its upgrade line. */
  text: string;
  upgradeText: string;
  value: number;
  /** The fields that hold the value; upgrade rows add to these alone. */
  grows(value: number): Partial<SkillRow>;
  fixed: Partial<SkillRow>;
  /** The description's %{2}; its %{1} is always the value in percent. */
  second(row: SkillRow): number;
}

const blow = { effectType: [EFFECT.damage], target: [TARGET.enemyHit] };
const every = (triggerCondition: number, triggerConditionNum: number) => ({ triggerCondition, triggerConditionNum });
const interval = (row: SkillRow) => row.triggerConditionNum;
const damage = { upgradeText: 'DAMAGE', grows: (value: number) => ({ damageMultiple: [value] }) };
const healing = { upgradeText: 'HEALING', grows: (cureEffect: number) => ({ cureEffect }) };

const KINDS = {
  heavyBlow: {
    ...damage,
    text: 'HEAVY_BLOW',
    value: 2,
    fixed: { ...blow, ...every(TRIGGER.everyAttacks, 4) },
    second: interval,
  },
  luckyBlow: {
    ...damage,
    text: 'LUCKY_BLOW',
    value: 1.8,
    fixed: { ...blow, triggerCondition: TRIGGER.byChance, triggerWeight: 0.3 },
    second: (row) => percent(row.triggerWeight),
  },
  wither: {
    text: 'WITHER',
    upgradeText: 'DAMAGE',
    value: 0.1,
    grows: (currentLifeHurt) => ({ currentLifeHurt }),
    fixed: { ...blow, ...every(TRIGGER.everyAttacks, 3), damageMultiple: [1], currentLifeHurt1: 3 },
    second: interval,
  },
  parry: {
    text: 'PARRY',
    upgradeText: 'PARRY',
    value: 0.25,
    grows: (parry) => ({ parry }),
    fixed: { triggerCondition: TRIGGER.start, isTriggerTimes: 0, parryHurt: 0.5 },
    second: (row) => percent(row.parryHurt),
  },
  secondWind: {
    ...healing,
    text: 'SECOND_WIND',
    value: 6,
    fixed: { ...every(TRIGGER.lifeBelow, 0.4), isTriggerTimes: 0, effectType: [EFFECT.heal], target: [TARGET.self] },
    second: (row) => percent(row.triggerConditionNum),
  },
  mend: {
    ...healing,
    text: 'MEND',
    value: 2,
    fixed: { ...every(TRIGGER.everySeconds, 5), effectType: [EFFECT.heal], target: [TARGET.weakestFriend] },
    second: interval,
  },
  mendAll: {
    ...healing,
    text: 'MEND_ALL',
    value: 0.8,
    fixed: { ...every(TRIGGER.everySeconds, 6), effectType: [EFFECT.heal], target: [TARGET.friends] },
    second: interval,
  },
  drain: {
    text: 'DRAIN',
    upgradeText: 'HEALING',
    value: 0.6,
    grows: (suckingEffect) => ({ suckingEffect }),
    fixed: { ...every(TRIGGER.everyAttacks, 2), effectType: [EFFECT.drain], target: [TARGET.self] },
    second: interval,
  },
} satisfies Record<string, Kind>;

export type SkillKind = keyof typeof KINDS;

/** The base row and its upgrades. */
export function skillRows(talentType: number, name: SkillKind, quality: number): SkillRow[] {
  const kind: Kind = KINDS[name];
  const value = toPlaces(kind.value * (1 + QUALITY_SHARE * (quality - 1)), 2);
  const gain = toPlaces(value * UPGRADE_SHARE, 2);
  const blank = {
    ...BLANK_ROW,
    talentType,
    talentName: `HERO_TFM_${talentType - 100}`,
    talentDec: `SKILL_${kind.text}`,
  };
  // A skill whose `triggerConditionNum` is 0 fires in every frame, whatever its trigger.
  const base = {
    ...blank,
    triggerConditionNum: 1,
    isTriggerTimes: 1,
    isImmunity: 1,
    ...kind.fixed,
    ...kind.grows(value),
  };
  const upgrades = UPGRADE_LEVELS.map((unlockNum, index) => ({
    ...blank,
    talentLevel: index + 2,
    unlockCondition: BY_HERO_LEVEL,
    unlockNum,
    displayName: index + 1,
    talentUpgradeDec: `SKILL_UP_${kind.upgradeText}_${index + 1}`,
    talentNum: [percent(gain), 0],
    damageMultiple: base.damageMultiple.map(() => 0),
    ...kind.grows(gain),
  }));
  return [{ ...base, talentNum: [percent(value), kind.second(base)] }, ...upgrades];
}

function percent(share: number): number {
  return Math.round(share * 100);
}
