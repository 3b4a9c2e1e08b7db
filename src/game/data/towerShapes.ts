/** What the towers' answers must look like before they are used. */
import type { RecordsOf } from './declared';
import { troop } from './recordShapes';
import type { TowerEnergy, TowerPlace, TowerProgress, TowerRankEntry, TowerRanks } from './records';
import { amount, each, type Fields, listOf, mark, optional, recordWith, spare, text, textOrNumber } from './shapes';

/** At login these stand inside `tower`, later at the top of an answer. */
export const TOWER_ENERGY_FIELDS: Fields<TowerEnergy> = each(
  ['tEnergy', 'tEnergyRemainSecond', 'tMaxEnergy', 'tVideoRemainCnt', 'tVideoEnergy'],
  amount,
);

const FLOORS = ['layer', 'valdorLayer', 'magicLayer', 'huntingLayer'] as const;
/** The floors cleared today. Some servers tell them only at a fight's end. */
const COUNTS = ['valdorCnt', 'magicCnt', 'huntingCnt'] as const;
const MARKS = ['full', 'valdorFull', 'magicFull', 'huntingFull'] as const;

/** A fight's end may leave any of them out. */
export const TOWER_PROGRESS_FIELDS: Fields<Partial<TowerProgress>> = {
  ...each([...FLOORS, ...COUNTS], optional(amount)),
  ...each(MARKS, optional(mark)),
};

export const TOWER_FIELDS: Fields<TowerProgress & TowerEnergy> = {
  ...each(FLOORS, amount),
  ...each(COUNTS, spare(amount)),
  ...each(MARKS, mark),
  ...TOWER_ENERGY_FIELDS,
};

const PLACE: Fields<TowerPlace> = { ...each(['rank', 'p', 'layer'], amount), h: textOrNumber, n: text };

const entry = recordWith<TowerRankEntry>({
  ...PLACE,
  u: textOrNumber,
  g: amount,
  t: troop,
  s: listOf(amount),
  e: listOf(listOf(amount)),
  crops: optional(text),
});

export const TOWER_RANKS: Fields<TowerRanks> = { list: listOf(entry), myRank: recordWith(PLACE) };

const records = {
  TowerData: { whole: { tower: recordWith<TowerProgress & TowerEnergy>(TOWER_FIELDS) } },
};
export default records;

declare module './declared' {
  interface RecordList extends RecordsOf<typeof records> {}
}
