/** What the market keeps: its share of the purchase record, and the battle pass. Times are seconds left. */
import type { CountById, Dot } from './common';

export interface MonthCardRecord {
  /** 0 while it is not active. */
  v: number;
  /** Its level; 0 before the first purchase. */
  cy: number;
}

export interface DealCounts {
  /** Deal id to purchases in this period. */
  hb: CountById;
}

export interface MarketFields {
  /** The growth fund's round, the round that is paid for, and the rewards claimed; then the same of the tower fund. */
  gr: number;
  gp: number;
  gg: CountById;
  tr: number;
  tp: number;
  tg: CountById;
  smc: MonthCardRecord;
  bmc: MonthCardRecord;
  smallCanGot: number;
  bigCanGot: number;
  /** Starter, daily, weekly, monthly and summoning deals. */
  nd1: DealCounts;
  dd: DealCounts;
  wd: DealCounts;
  md: DealCounts;
  hr: DealCounts;
  /** Purchases of specials, of their collections, and of gem packs. */
  spo: CountById;
  vcn: CountById;
  d: CountById;
  dailyValidTime: number;
  weeklyValidTime: number;
  monthlyValidTime: number;
  sCountDown: number;
  /** The season whose pass is paid for. */
  bp: number;
}

export interface PassLevel {
  /** The level's number, from 1. */
  seasonId: number;
  /** The score that opens it. */
  unlocking: number;
  ordinaryRewardType: string[];
  ordinaryRewardNum: number[];
  highRewardType: string[];
  highRewardNum: number[];
  ordinaryGot: number;
  highGot: number;
}

export interface BattlePass {
  /** The season's number, and the cycle of its rewards. */
  seasonGrade: number;
  seasonNum: number;
  seasonScore: number;
  /** The level shown and the way through it; `fullScore` is 0 at the last one. */
  nextGrade: number;
  remainScore: number;
  fullScore: number;
  remainTime: number;
  battlePassDot: Dot;
  items: PassLevel[];
}
