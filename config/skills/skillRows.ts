/** How the rows of a unit's skill are made: the base row and its upgrades. */

import { BLANK_ROW } from '#game/data/blankRows';
import { SKILL_EFFECT_TYPE as DO, type SKILL_TRIGGER, type SkillRow } from '#game/data/tables';
import { BY_ARTIFACT_SKILL, BY_HERO_LEVEL } from '#game/data/tables/battle/skillUnlocks';
import { levelledSkill } from '#game/rules/skillRows';
import { scaled, UPGRADE_SHARE } from './effectRows';
import type { Effect } from './effects';
import { type Numbers, readNumbers, withNumbers } from './numbers';

/** The hero levels of a skill's two upgrades. Upgrade n raises its buffs to level n + 1. */
const UPGRADE_LEVELS = [20, 50];
/** The pieces of equipment that each bring one more upgrade at a level. */
export const EQUIPMENT_UPGRADES = [
  { pos: 1, level: 20 },
  { pos: 4, level: 40 },
];
/** An artifact that holds a skill brings it this many upgrades. */
const ARTIFACT_UPGRADES = 2;
/** Upgrades from gear all name this level of a buff, which is added once for each of them. */
const GEAR_BUFF_LEVEL = 4;
const GROWN = {
  level: Number.POSITIVE_INFINITY,
  equipLevels: Object.fromEntries(EQUIPMENT_UPGRADES.map(({ pos, level }) => [pos, level])),
};

export interface SkillRecipe extends Partial<SkillRow> {
  /** The skill's number, which also picks its picture and its texts. */
  talentType: number;
  /** The trigger, and its number, such as seconds or attacks. */
  on: [SKILL_TRIGGER, number?];
  does: Effect[][];
  /** Without it the skill has no texts: a common monster's is never described. */
  numbers?: Numbers<SkillRow>;
  /** The field that upgrades raise; without it they raise the skill's buffs and debuffs. */
  grows?: 'damageMultiple' | 'bonusDamageNum' | 'cureEffect' | 'suckingEffect';
}

/** From 401 on a `talentType` is an elite hero's skill, which has the name of the hero's own. */
const ELITE_SKILLS = 400;

/** The key of a skill's name. The heroes' skills count from 101, their names from 1. */
export function skillName(talentType: number): string {
  if (talentType > ELITE_SKILLS) return skillName(talentType - ELITE_SKILLS + 100);
  return `HERO_TFM_${talentType > 200 ? talentType : talentType - 100}`;
}

const blankRow = ({ talentType, numbers }: SkillRecipe): SkillRow => ({
  ...BLANK_ROW,
  talentType,
  ...(numbers && { talentName: skillName(talentType), talentDec: `HERO_ZJN_${talentType}` }),
});

function baseRow(recipe: SkillRecipe): SkillRow {
  const { on, does, numbers, grows, ...fields } = recipe;
  // A skill whose `triggerConditionNum` is 0 fires in every step, whatever its trigger.
  const [triggerCondition, triggerConditionNum = 1] = on;
  const effects = does.flat();
  const idsOf = (kind: DO) => effects.flatMap(({ does, ids }) => (does === kind ? ids : []));
  return {
    ...blankRow(recipe),
    triggerCondition,
    triggerConditionNum,
    effectType: effects.map(({ does }) => does),
    target: effects.map(({ to }) => to),
    buffId: idsOf(DO.BUFF),
    debuffId: idsOf(DO.DEBUFF),
    bulletId: idsOf(DO.BULLET),
    isTriggerTimes: 1,
    isImmunity: 1,
    ...fields,
  };
}

function described({ talentType, numbers }: SkillRecipe, rows: SkillRow[]) {
  if (!numbers) return rows;
  const grown = { ...GROWN, artifactSkill: talentType };
  return withNumbers(rows, (unlocked) => readNumbers(numbers, levelledSkill(unlocked, talentType, grown)));
}

export const monsterSkillRows = (recipe: SkillRecipe) => described(recipe, [baseRow(recipe)]);

export function heroSkillRows(recipe: SkillRecipe): SkillRow[] {
  const { talentType, grows } = recipe;
  const base = baseRow(recipe);
  const raised = (buffLevel: number) => ({
    ...blankRow(recipe),
    ...(grows ? scaled(base, grows, UPGRADE_SHARE) : { buffId1: buffLevel, debuffId1: buffLevel }),
  });
  const byLevel = UPGRADE_LEVELS.map((unlockNum, index) => ({
    ...raised(index + 2),
    unlockCondition: BY_HERO_LEVEL,
    unlockNum,
    displayName: index + 1,
  }));
  const byGear = [
    ...EQUIPMENT_UPGRADES.map(({ pos, level }) => ({ unlockCondition: pos, unlockNum: level })),
    ...Array.from({ length: ARTIFACT_UPGRADES }, () => ({ unlockCondition: BY_ARTIFACT_SKILL, unlockNum: talentType })),
  ].map((unlock) => ({ ...raised(GEAR_BUFF_LEVEL), ...unlock }));
  const upgrades = [...byLevel, ...byGear].map((row, index) => ({
    ...row,
    talentLevel: index + 2,
    talentUpgradeDec: `HERO_ZCZ_${talentType}_${index + 1}`,
  }));
  return described(recipe, [base, ...upgrades]);
}
