/** What unlocks an upgrade row of a hero's skill. */
import type { SkillRow } from '../skills';

/** The levels of a hero's equipment by position (1 to 4). */
export type EquipLevels = Readonly<Record<number, number | undefined>>;

const LAST_EQUIP_POSITION = 4;
export const BY_HERO_LEVEL = 5;
export const BY_ARTIFACT_SKILL = 6;

export function isUnlocked(row: SkillRow, level: number, equipLevels: EquipLevels, artifactSkill: unknown): boolean {
  if (row.unlockCondition !== BY_ARTIFACT_SKILL) return isReached(row, level, equipLevels);
  return row.unlockNum === Number(artifactSkill);
}

/** Whether the level of the hero or of its equipment unlocks the row. */
export function isReached({ unlockCondition, unlockNum }: SkillRow, level: number, equipLevels: EquipLevels): boolean {
  if (unlockCondition === BY_HERO_LEVEL) return level >= unlockNum;
  const equipLevel =
    unlockCondition >= 1 && unlockCondition <= LAST_EQUIP_POSITION ? equipLevels[unlockCondition] : undefined;
  return equipLevel !== undefined && equipLevel >= unlockNum;
}
