/** The endless abyss. */
import type { CountById } from './common';

/** The day's round of the abyss. */
export interface AbyssRecord {
  /** The current floor; it stays at the last one when that is cleared. */
  abyssId: number;
  /** An `AbyssMode`. */
  hard: number;
  valid: number;
  /** All floors are cleared, and the final box is taken. */
  full: number;
  boxOpen: number;
  /** Buffs: on offer after the last fight, on offer in the sweep box that was opened last, and gained. */
  chooseBuff: number[];
  sweepBuff: number[];
  gotBuff: number[];
  /** The floors whose sweep box waits. */
  sweep?: CountById;
  /** How often an offer of buffs can still be refreshed today. */
  remainCnt: number;
  /** Hero id to the health that it has left; all of it without an entry. */
  blood: CountById;
}
