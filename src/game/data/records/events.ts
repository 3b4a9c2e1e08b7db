/** Time-limited events and festivals. Times are seconds left. */
import type { CountById, Dot, Progress } from './common';

/** The claimed rewards: the ids of their rows are the keys. */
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
  /** The same three numbers for wishes. */
  awRound: number;
  totalRoundWish: number;
  awCnt: number;
  awGot: Claims;
  awDot: Dot;
  /** Purchases left by row id, on the pages 2, 3, 4, 5 and 7 of `CyclePageType`. */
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
  timeReward: Claims;
  todayPay: number;
  costReward: Claims;
  taskProgress: Record<string, Progress>;
  taskGot: Claims;
  /** The player's treasure maps. */
  practicePoint: number;
  luckyPoint: number;
  /** The legendary cell of the ring with raised odds. */
  keepBottom: number;
  /** The cell on which the last hunt ended. */
  randIdx: number;
  /** The id of the prize in each legendary cell. */
  LegendGoods: Record<string, number>;
  /** The hunts so far. */
  score: number;
  /** The round of the gifts for hunts. */
  round: number;
  scoreGot: Claims;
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
  /** 1 while the task is done and its reward not yet claimed. */
  canGot: number;
  hasGot: number;
  progress: Progress;
}

export interface SevenDayState {
  unlock: number;
  /** 1 once the rewards of all tasks are claimed. */
  full: number;
  dot: Dot;
  tasks: SevenDayTaskState[];
}

/** The event of the first seven days. The store does not keep this record; its screen gets it when it opens. */
export interface SevenDayRecord {
  valid?: number;
  /** The days by their numbers. */
  days: Record<string, SevenDayState>;
  taskScore: number;
  scoreRewardGot: CountById;
}
