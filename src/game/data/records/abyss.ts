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
  /** The buffs on offer after the last fight. */
  chooseBuff: number[];
  /** The buffs on offer in the sweep box that was opened last. */
  sweepBuff: number[];
  /** The buffs that the player has chosen. */
  gotBuff: number[];
  /** The floors whose sweep box has not been emptied yet. */
  sweep?: CountById;
  /** How often an offer of buffs can still be refreshed today. */
  remainCnt: number;
  /** The health that each hero has left, by hero id. A hero without an entry has full health. */
  blood: CountById;
}
