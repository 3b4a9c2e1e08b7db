/** The rows of skills and buffs as a fight uses them: a copy of level 1 with all unlocked rows added. */
import { warnMissing } from '#game/data/missing';
import type { BuffRow, DebuffRow, PetSkillRow, SkillRow } from '#game/data/tables';
import { type EquipLevels, isUnlocked } from '#game/data/tables/battle/skillUnlocks';
import { addBuffProp, addDebuffProp, addPetSkillProp, addSkillProp } from './levelledRows';

export interface Levelled<Row> {
  info: Row;
  /** The levels that the unlocked rows give to every buff, and to every debuff, of the skill. */
  buffId1Arr: readonly number[];
  debuffId1Arr: readonly number[];
}

export interface Growth {
  level: number;
  equipLevels: EquipLevels;
  artifactSkill: number;
}

export function levelledSkill(table: readonly SkillRow[], talentType: number, growth: Growth) {
  const isOpen = (row: SkillRow) => isUnlocked(row, growth.level, growth.equipLevels, growth.artifactSkill);
  return levelled(table, talentType, isOpen, addSkillProp);
}

export function levelledPetSkill(table: readonly PetSkillRow[], talentType: number, statueLevel: number) {
  return levelled(table, talentType, (row) => row.talentLevel !== 1 && row.statueLevel <= statueLevel, addPetSkillProp);
}

export function levelledBuff(table: readonly BuffRow[], id: number, levels: readonly number[]) {
  const rows = table.filter((row) => row.buffId === id);
  return withLevels(rows, (row) => row.buffLevel, levels, addBuffProp) ?? missing('buff', id);
}

export function levelledDebuff(table: readonly DebuffRow[], id: number, levels: readonly number[]) {
  const rows = table.filter((row) => row.debuffId === id);
  return withLevels(rows, (row) => row.debuffLevel, levels, addDebuffProp) ?? missing('debuff', id);
}

type Adder<Row> = (base: Row, increments: readonly Row[]) => void;

function levelled<Row extends SkillRow | PetSkillRow>(
  table: readonly Row[],
  talentType: number,
  isOpen: (row: Row) => boolean,
  add: Adder<Row>,
): Levelled<Row> | undefined {
  const rows = table.filter((row) => row.talentType === talentType);
  const base = rows.find((row) => row.talentLevel === 1);
  if (!base) return missing('skill', talentType);
  const info = { ...base };
  const upgrades = rows.filter(isOpen);
  add(info, upgrades);
  return {
    info,
    buffId1Arr: upgrades.map((row) => row.buffId1).filter(Boolean),
    debuffId1Arr: upgrades.map((row) => row.debuffId1).filter(Boolean),
  };
}

/** A row is added once for each entry that names its level. */
function withLevels<Row>(rows: Row[], levelOf: (row: Row) => number, levels: readonly number[], add: Adder<Row>) {
  const base = rows.find((row) => levelOf(row) === 1);
  if (!base) return undefined;
  const info: Row = { ...base };
  const increments = rows.flatMap((row) => levels.filter((level) => level === levelOf(row)).map(() => row));
  add(info, increments);
  return info;
}

function missing(kind: string, id: number): undefined {
  warnMissing(`${kind} row`, id);
}
