import type { CountById } from '#game/data/records';
import { refuse, refuseSilently } from '../core/Refusal';
import { CLAIMED, NOT_REACHED } from './refusals';

/**
 * The rows that the claim of one row takes: this one and all others that are reached. Claiming a dozen of them one by
 * one would be tedious.
 */
export function dueRows<Row extends { id: number }>(id: number, reached: readonly Row[], taken: CountById): Row[] {
  // The client may still show the row as claimable when another row's claim has just included it.
  if (taken[id]) refuseSilently(CLAIMED.en);
  if (!reached.some((row) => row.id === id)) refuse(NOT_REACHED);
  return reached.filter((row) => !taken[row.id]);
}
