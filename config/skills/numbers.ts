/** Reads the numbers in a skill's text from the rows that fights use, so that the two always agree. */

import { BLANK_BUFF, BLANK_DEBUFF } from '#game/data/blankRows';
import type { BuffRow, DebuffRow } from '#game/data/tables';
import { type Levelled, levelledBuff, levelledDebuff } from '#game/rules/skillRows';
import { toDecimals } from '../numbers';
import { heroBuffs } from './buffs';
import { heroDebuffs } from './debuffs';

interface Skill {
  buffId: number[];
  debuffId: number[];
  triggerWeight: number;
  triggerConditionNum: number;
}

export interface Reading<Row> {
  skill: Row;
  /** When the skill fires: the chance or share in percent, or the count of attacks or seconds. */
  often: number;
  /** The skill's only buff and only debuff. A skill with several has to name the one that its text is about. */
  buff: BuffRow;
  debuff: DebuffRow;
  /** What the skill's first buff and debuff hand out to others, if they are auras. */
  inner: { buff: BuffRow; debuff: DebuffRow };
  buffs: BuffRow[];
  debuffs: DebuffRow[];
}

/** The numbers in a skill's text. The first is the one that upgrades raise. */
export type Numbers<Row> = (rows: Reading<Row>) => number[];

export const percent = (share = 0) => 100 * share;
/** The first attribute of a buff or debuff, in percent. */
export const amount = (row: BuffRow | DebuffRow) =>
  percent('buffId' in row ? row.addAttributesNum[0] : row.reduceAttributeNum[0]);

/** The damage of each blow of a buff or debuff, in percent of the attack. */
export const hit = (row: BuffRow | DebuffRow) => percent('buffId' in row ? row.skillHurt : row.continuedHurt);

const oftenOf = ({ triggerWeight, triggerConditionNum: limit }: Skill) =>
  triggerWeight > 0 || limit < 1 ? percent(triggerWeight || limit) : limit;

function onlyOne<Row>(rows: Row[], blank: Row): Row {
  if (rows.length > 1) throw new Error('The skill gives several: name them as `buffs: [one, other]`.');
  return rows[0] ?? blank;
}

export function readNumbers<Row extends Skill>(numbers: Numbers<Row>, levelled: Levelled<Row> | undefined): number[] {
  if (!levelled) return [];
  const { info: skill, buffId1Arr, debuffId1Arr } = levelled;
  const buffOf = (id = 0) => (id && levelledBuff(heroBuffs, id, buffId1Arr)) || BLANK_BUFF;
  const debuffOf = (id = 0) => (id && levelledDebuff(heroDebuffs, id, debuffId1Arr)) || BLANK_DEBUFF;
  const [buffs, debuffs] = [skill.buffId.map(buffOf), skill.debuffId.map(debuffOf)];
  return numbers({
    skill,
    often: oftenOf(skill),
    buffs,
    debuffs,
    inner: { buff: buffOf(buffs[0]?.subBuffId[0]), debuff: debuffOf(debuffs[0]?.subBuffId[0]) },
    get buff() {
      return onlyOne(buffs, BLANK_BUFF);
    },
    get debuff() {
      return onlyOne(debuffs, BLANK_DEBUFF);
    },
  });
}

/** The first row gets the numbers of level 1, and each further row the difference that its upgrade makes. */
export function withNumbers<Row>(rows: Row[], numbersOf: (unlocked: Row[]) => number[]): Row[] {
  const sums = rows.map((_, index) => numbersOf(rows.slice(0, index + 1)));
  return rows.map((row, index) => ({
    ...row,
    talentNum: sums[index].map((sum, place) => toDecimals(sum - (sums[index - 1]?.[place] ?? 0), 2)),
  }));
}
