/** How the rows of a pet's skill are made: level 1, and the levels that the pets' shrine unlocks. */

import { BLANK_PET_ROW } from '#game/data/blankRows';
import {
  type PET_SKILL_EFFECT_TYPE,
  type PET_SKILL_TARGET,
  PET_SKILL_TRIGGER,
  type PetSkillRow,
} from '#game/data/tables';
import { levelledPetSkill } from '#game/rules/skillRows';
import { scaled, UPGRADE_SHARE } from './effectRows';
import { type Numbers, readNumbers, withNumbers } from './numbers';

/** The levels of the shrine that unlock the skill's levels 2 to 4. */
const STATUE_LEVELS = [4, 8, 12];
/** A hit takes at most this many times the pet's attack, which keeps it small against a boss. */
const HIT_LIMIT = 30;
const SKILL_TYPE = { ACTIVE: 1, PASSIVE: 2 };

export interface PetSkillRecipe extends Partial<PetSkillRow> {
  talentType: number;
  /** The trigger of a passive skill, and its number, such as seconds. */
  on?: [PET_SKILL_TRIGGER, number?];
  does: [PET_SKILL_EFFECT_TYPE, PET_SKILL_TARGET][];
  /** The numbers in an active skill's text. A passive one is described by what its buff gives. */
  numbers?: Numbers<PetSkillRow>;
  grows?: 'maxLifeHurt' | 'currentLifeHurt';
}

export function petSkillRows({ on, does, numbers, grows, ...fields }: PetSkillRecipe): PetSkillRow[] {
  const { talentType, buffId = [] } = fields;
  const [triggerCondition, triggerConditionNum = 1] = on ?? [PET_SKILL_TRIGGER.ENERGY];
  const blank = {
    ...BLANK_PET_ROW,
    talentType,
    buffId,
    skillType: on ? SKILL_TYPE.PASSIVE : SKILL_TYPE.ACTIVE,
    talentName: fields.talentName ?? `CW_ZD_${talentType}`,
    talentDec: numbers ? `CW_JMS_${talentType}` : '',
  };
  const base: PetSkillRow = {
    ...blank,
    talentLevel: 1,
    statueLevel: 0,
    animation: on ? 0 : 1,
    triggerCondition,
    triggerConditionNum,
    isTriggerTimes: triggerCondition === PET_SKILL_TRIGGER.BEGIN ? 0 : 1,
    isImmunity: 1,
    effectType: does.map(([effect]) => effect),
    target: does.map(([, target]) => target),
    currentLifeHurt1: HIT_LIMIT,
    maxLifeHurt1: HIT_LIMIT,
    ...fields,
  };
  const upgrades = STATUE_LEVELS.map((statueLevel, index) => ({
    ...blank,
    talentLevel: index + 2,
    statueLevel,
    talentUpgradeDec: numbers ? `CW_JMS_${talentType}_${index + 1}` : '',
    ...(grows ? scaled(base, grows, UPGRADE_SHARE) : { buffId1: index + 2, debuffId1: index + 2 }),
  }));
  if (!numbers) return [base, ...upgrades];
  const grown = (rows: PetSkillRow[]) => levelledPetSkill(rows, talentType, Number.POSITIVE_INFINITY);
  return withNumbers([base, ...upgrades], (rows) => readNumbers(numbers, grown(rows)));
}
