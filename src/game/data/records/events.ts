/** Time-limited events and festivals. Times are seconds left. */
import type { CountById, Dot, Progress } from './common';

/** A row is claimed when its id is a key. */
export type Claims = Record<string, unknown>;

export interface MonthlyActivityRecord {
  valid: number;
  heroIntegral: number;
  heroIntegralGot: Claims;
  heroIntegralDot: Dot;
  arenaIntegral: number;
  arenaIntegralGot: Claims;
  arenaIntegralDot: Dot;
}

export interface WeeklyActivityRecord {
  /** 0: only announced, and `valid` is the time until it opens. */
  open: number;
  valid: number;
  /** The week's pages, in the order of their tabs. */
  activity: number[];
  crystal: number;
  /** The rewards for summons: the current round, the number of rounds, and the summons counted in this round. */
  hrRound: number;
  totalRound: number;
  hCnt: number;
  hGot: Claims;
  hDot: Dot;
  /** The same for wishes. */
  awRound: number;
  totalRoundWish: number;
  awCnt: number;
  awGot: Claims;
  awDot: Dot;
  /** Purchases left on pages 2, 3, 4, 5 and 7. */
  rRemainCnt: CountById;
  ccRemainCnt: CountById;
  csRemainCnt: CountById;
  bmRemainCnt: CountById;
  rmRemainCnt: CountById;
  rShopDot: Dot;
  cShopDot: Dot;
}

/** The top-up event. */
export interface PaymentRecord {
  payment: number;
  gotInfo: Claims;
  countdown: number;
  PaymentDot: Dot;
}

/** The holiday event. */
export interface PracticeRecord {
  valid: number;
  /** Today's seconds online, counted up. Absent while they earn nothing. */
  timeValid?: number;
  timeReward: CountById;
  todayPay: number;
  costReward: CountById;
  taskProgress: Record<string, Progress>;
  taskGot: CountById;
  /** Treasure maps. */
  practicePoint: number;
  luckyPoint: number;
  /** Cells of the ring: the legendary one with raised odds, and that of the last hunt. */
  keepBottom: number;
  randIdx: number;
  /** By legendary cell, the id of the prize that it holds. */
  LegendGoods: Record<string, number>;
  /** The hunts so far, and the round of their gifts. */
  score: number;
  round: number;
  scoreGot: CountById;
  buyPackage: CountById;
  timeDot: Dot;
  costDot: Dot;
  scoreDot: Dot;
  taskDot: Dot;
  packageDot: Dot;
}

export interface SevenDayDotInfo {
  sevenDot: Dot;
  sevenShow: number;
}

export interface SevenDayTaskState {
  id: number;
  /** Done, and not yet claimed. */
  canGot: number;
  hasGot: number;
  progress: Progress;
}

export interface SevenDayState {
  unlock: number;
  /** All its tasks are claimed. */
  full: number;
  dot: Dot;
  tasks: SevenDayTaskState[];
}

/** The event of the first seven days. The store does not keep this record; its screen gets it when it opens. */
export interface SevenDayRecord {
  valid?: number;
  /** By the day's number. */
  days: Record<string, SevenDayState>;
  taskScore: number;
  scoreRewardGot: CountById;
}
