/** Goods that come back by themselves, one at a time, up to a limit. */
import { countOf, grant } from './goods';
import type { Player } from './Player';

export interface Refill {
  goods: string;
  limit: number;
  periodMs: number;
}

/**
 * Adds what has refilled since. `dueAt` is when the next one was due; returns when the next one is due now, or 0 if the
 * goods are full.
 */
export function refill(player: Player, { goods, limit, periodMs }: Refill, dueAt: number, now: number): number {
  const room = limit - countOf(player, goods);
  // The next one always comes within one period, even if the clock was changed.
  const nextAt = Math.min(dueAt || now + periodMs, now + periodMs);
  const come = Math.max(0, Math.min(room, Math.floor((now - nextAt) / periodMs) + 1));
  grant(player, { [goods]: come });
  return come < room ? nextAt + come * periodMs : 0;
}
