/** The challenge and PvP modes. Times are seconds left. */
import type { CountById, Dot, Open, Troop } from './common';

export type AbyssRecord = Open<{
  abyssId: number;
  hard: number;
  valid: number;
  blood: CountById;
  gotBuff: number[];
  full: number;
}>;

export type ArenaRecord = Open<{
  arenaGrade: number;
  seasonGrade: number;
  countdown: number;
  dayCountDown: number;
  arenaTickets: number;
  arenaCoin: number;
  recordDot: Dot;
  arenaDot: Dot;
  defendTroop: Troop;
}>;

/** Elite stages. */
export type CounterpartRecord = Open<{ boxOpen: CountById; boxDot: Dot; totalStar: number; fightCoin: number }>;

/** Resource trials: those open today, and by trial the free tries used today. */
/** The resource trials. */
export interface FamRecord {
  /** The trials that are open today. */
  open: number[];
  /** Seconds until the free tries come back. */
  valid: number;
  /** By trial, the free tries used today. */
  free: CountById;
  key1: number;
  /** The highest difficulty won in each, 0 for none. */
  gold: number;
  exp: number;
  iron: number;
  dust: number;
}

export type PinnacleRecord = Open<{ grade: number; level: number; rank: number; fightCnt: number; gatherDot: Dot }>;

/** The treasure cave. */
export type MineRecord = Open<{ map: number; refreshGold: number; recordDot: Dot }>;
