/** Lookups of the levelled rows of skills, buffs and debuffs. */
import { Data } from '../Data';
import { BY_HERO_LEVEL, type EquipLevels, isReached, isUnlocked } from '../tables/battle/skillUnlocks';
import { allRows, expectRow, findRow, type Id, sameId } from './rows';

export { BY_HERO_LEVEL, type EquipLevels };

export const getSkillByHeroId = (uuid: Id) => findRow(Data.heroCfg, { uuid })?.talentType ?? 0;
export const getSkillBaseById = (talentType: Id) => expectRow('skill', Data.skillCfg, { talentType, talentLevel: 1 });
export const getSkillArrByUnlockType = (talentType: Id, unlockCondition: Id) =>
  allRows(Data.skillCfg, { talentType, unlockCondition });

export function getSkillDescShowById(talentType: Id) {
  return allRows(Data.skillCfg, { talentType }).filter((row) => row.displayName > 0);
}

/** The upgrade rows that a hero has unlocked. */
export function getSkillArr(talentType: Id, level: number, equipLevels: EquipLevels, artifactSkill: Id) {
  return allRows(Data.skillCfg, { talentType }).filter((row) => isUnlocked(row, level, equipLevels, artifactSkill));
}

/** The unlocked rows of one group, which the skill panel adds up. Those of artifacts are left out. */
export function getSkillArrShow(talentType: Id, talentLevel1: Id, level: number, equipLevels: EquipLevels) {
  return allRows(Data.skillCfg, { talentType, talentLevel1 }).filter((row) => isReached(row, level, equipLevels));
}

export const getBuffBaseById = (buffId: Id) => expectRow('buff', Data.buffCfg, { buffId, buffLevel: 1 });
export const getBuffInfoListById = (buffId: Id) => allRows(Data.buffCfg, { buffId });
export const getBuffInfoByIdLv = (buffId: Id, buffLevel: Id) => findRow(Data.buffCfg, { buffId, buffLevel });
export const getDebuffBaseById = (debuffId: Id) => expectRow('debuff', Data.debuffCfg, { debuffId, debuffLevel: 1 });

export function getBuffArr(buffId: Id, levels: readonly Id[]) {
  return getBuffInfoListById(buffId).flatMap((row) => oncePerMention(row, row.buffLevel, levels));
}

export function getDebuffArr(debuffId: Id, levels: readonly Id[]) {
  return allRows(Data.debuffCfg, { debuffId }).flatMap((row) => oncePerMention(row, row.debuffLevel, levels));
}

function oncePerMention<Row>(row: Row, rowLevel: number, levels: readonly Id[]): Row[] {
  return levels.filter((level) => sameId(rowLevel, level)).map(() => row);
}
