/** The mining game of the snow festival. */
import type { CountById, Rewards } from './common';

export interface MiningRow {
  /** The number of the row's floor. */
  li: number;
  /** Six `GirdType` codes. */
  ld: number[];
}

export interface MiningRecord {
  /** The top row first. Those after the seventh lie below the window. */
  map: MiningRow[];
  hoe: number;
  bit: number;
  bomb: number;
  /**
   * Seconds until the player gets the next pickaxe, and 0 while he has all. Below 0 once the event is over: at 0, a mine
   * that is still open asks for the missing ones every second.
   */
  hoeRemainSecond: number;
  miningCountDown: number;
  /** The level of the pass. */
  grade: number;
  upgradeHoeCount: number;
  needHoeCount: number;
  /** Pickaxes used beyond the top level, towards the next chest. */
  circleHoeCount: number;
  /** The claimed rewards of the free and the luxury track, by level. */
  freeReward: CountById;
  specialReward: CountById;
  unlockSpecial: number;
}

/** What one cell of a dig has yielded. */
export interface MiningFind {
  /** The cell's `GirdType` code before the dig. */
  landId: number;
  rewards: Rewards;
  position: [row: number, column: number];
}
