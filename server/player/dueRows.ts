import type { CountById } from '#game/data/records';
import { refuse, refuseSilently } from '../core/Refusal';
import { CLAIMED, NOT_REACHED } from './refusals';

/** What the claim of one row takes: it, and all others that are reached. A full evening's dozen would be a dozen taps. */
export function dueRows<Row extends { id: number }>(id: number, reached: readonly Row[], taken: CountById): Row[] {
  // The row may still be lit when another one's claim has just taken it along.
  if (taken[id]) refuseSilently(CLAIMED.en);
  if (!reached.some((row) => row.id === id)) refuse(NOT_REACHED);
  return reached.filter((row) => !taken[row.id]);
}
