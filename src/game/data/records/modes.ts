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
export type FamRecord = Open<{ open: number[]; valid: number; free: CountById }>;

export type PinnacleRecord = Open<{ grade: number; level: number; rank: number; fightCnt: number; gatherDot: Dot }>;

/** The treasure cave. */
export type MineRecord = Open<{ map: number; refreshGold: number; recordDot: Dot }>;
