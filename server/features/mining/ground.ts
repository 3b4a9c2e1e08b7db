/** The rows of the mine. Each follows from a seed and its floor, so no request can change what lies below. */
import { GROUND, MINING } from '#config/mining';
import type { MiningRow } from '#game/data/records';
import { COLUMNS, GirdType } from '#game/rules/mining';
import { diceOf, pickWeighted } from '../../core/dice';

/** Enough rows to fill the window after the longest scroll, when a bomb opens a hollow. */
const ROWS = 12;
/** The least number of floors between two hollows: the board never falls through several at once. */
const HOLLOW_EVERY = 4;
/** The empty columns of the top rows. The way ends above the cell at which the guide hand points. */
const ENTRANCE = [[0, 1, 2, 3, 4, 5], [1, 2, 3, 4], [3], [2, 3], [1, 2], [2], []];

function rowAt(seed: string, li: number, empty?: number[]): MiningRow {
  const dice = diceOf(seed, li);
  const ld = Array.from({ length: COLUMNS }, () => pickWeighted(dice, GROUND, ({ weight }) => weight).code);
  const hasHollow = li % HOLLOW_EVERY === 0 && dice() < MINING.hollows;
  const left = Math.floor(dice() * (COLUMNS - 1));
  for (const column of empty ?? (hasHollow ? [left, left + 1] : [])) ld[column] = GirdType.Space;
  return { li, ld };
}

export const newBoard = (seed: string, topFloor = 1) =>
  Array.from({ length: ROWS }, (_, row) => rowAt(seed, topFloor + row, ENTRANCE.at(row)));

export function scrolled(map: MiningRow[], rows: number, seed: string): MiningRow[] {
  const below = Array.from({ length: rows }, (_, row) => rowAt(seed, map[0].li + map.length + row));
  return [...map.slice(rows), ...below];
}
