import { Data } from '../Data';
import { allRows, expectRow, type Id } from './rows';

export const getPetInfoById = (uuid: Id) => expectRow('pet', Data.petConfig, { uuid });
export const getPetSkillBaseById = (talentType: Id) =>
  expectRow('pet skill', Data.petSkillsConfig, { talentType, talentLevel: 1 });
export const getPetSkillBySkillId = (talentType: Id) => allRows(Data.petSkillsConfig, { talentType });

export function getPetScoreByLv(statueLevel: number) {
  return Data.petHatchesConfig.findLast((row) => row.statueLevel <= statueLevel);
}

/** The upgrade rows that the statue has unlocked. */
export function getPetSkillArr(talentType: Id, statueLevel: number) {
  return getPetSkillBySkillId(talentType).filter((row) => row.talentLevel !== 1 && row.statueLevel <= statueLevel);
}

export function getPetSkillLv(talentType: Id, statueLevel: number): number {
  let level = 0;
  for (const row of getPetSkillBySkillId(talentType)) {
    if (row.statueLevel > statueLevel) break;
    level = row.talentLevel;
  }
  return level;
}
