/** The numbers in a skill's text are read from the rows that the fight uses, so the two cannot part. */
import type { BuffRow, DebuffRow } from '#game/data/tables';
import { BLANK_BUFF, BLANK_DEBUFF } from '#game/rules/blankRows';
import { type Levelled, levelledBuff, levelledDebuff } from '#game/rules/skillRows';
import { toPlaces } from '../numbers';
import { heroBuffs } from './buffs';
import { heroDebuffs } from './debuffs';

interface Gives {
  buffId: number[];
  debuffId: number[];
}

export interface Reading<Row> {
  skill: Row;
  /** Its first buff and debuff; of an aura, `inner` is what it hands out. */
  buff: BuffRow;
  debuff: DebuffRow;
  inner: { buff: BuffRow; debuff: DebuffRow };
  buffs: BuffRow[];
  debuffs: DebuffRow[];
}

/** The first number is the one that upgrades raise. */
export type Numbers<Row> = (rows: Reading<Row>) => number[];

export const percent = (share = 0) => 100 * share;
/** The first attribute of a buff or debuff, in percent. */
export const amount = (row: BuffRow | DebuffRow) =>
  percent('buffId' in row ? row.addAttributesNum[0] : row.reduceAttributeNum[0]);

export function readNumbers<Row extends Gives>(numbers: Numbers<Row>, levelled: Levelled<Row> | undefined): number[] {
  if (!levelled) return [];
  const { info: skill, buffId1Arr, debuffId1Arr } = levelled;
  const buffOf = (id = 0) => (id && levelledBuff(heroBuffs, id, buffId1Arr)) || BLANK_BUFF;
  const debuffOf = (id = 0) => (id && levelledDebuff(heroDebuffs, id, debuffId1Arr)) || BLANK_DEBUFF;
  const [buff, debuff] = [buffOf(skill.buffId[0]), debuffOf(skill.debuffId[0])];
  const inner = { buff: buffOf(buff.subBuffId[0]), debuff: debuffOf(debuff.subBuffId[0]) };
  const [buffs, debuffs] = [skill.buffId.map(buffOf), skill.debuffId.map(debuffOf)];
  return numbers({ skill, buff, debuff, inner, buffs, debuffs });
}

/** The first row gets the numbers of level 1, each further one what it adds to them. */
export function withNumbers<Row>(rows: Row[], numbersOf: (unlocked: Row[]) => number[]): Row[] {
  const sums = rows.map((_, index) => numbersOf(rows.slice(0, index + 1)));
  return rows.map((row, index) => ({
    ...row,
    talentNum: sums[index].map((sum, place) => toPlaces(sum - (sums[index - 1]?.[place] ?? 0), 2)),
  }));
}
