/** What the three pages of statistics are opened with, and the scale of their bars. */
import type { Camp } from '#game/battle/rules/constants';
import type { ResultRow } from '#game/battle/rules/contract';

/** Damage dealt, damage taken and healing: each has one colour, in the legend and on every bar. */
export const STATS = [
  { field: 'attack', mark: 'sword', paint: 'orange', text: 'BATTLEDATA_5' },
  { field: 'reduceHp', mark: 'shield', paint: 'blue', text: 'BATTLEDATA_4' },
  { field: 'recover', mark: 'heart', paint: 'green', text: 'BATTLEDATA_6' },
] as const;

export interface StatsData {
  headMine: number | string;
  lvMine: number;
  /** For each camp, one group of rows for each fight. */
  resultData: Record<Camp, ResultRow[][]>;
}

/** The largest value of each of `STATS`: it fills its bar. */
export function statMaxima(groups: readonly ResultRow[][]): number[] {
  return STATS.map(({ field }) => Math.max(0, ...groups.flat().map((row) => row[field])));
}
