/** What the market keeps: its share of the purchase record, and the battle pass. Times are seconds left. */
import type { CountById, Dot } from './common';

export interface MonthCardRecord {
  /** Seconds left; 0 while the card is not active. */
  v: number;
  /** The card's level; 0 before the first purchase. */
  cy: number;
}

export interface DealCounts {
  /** Purchases in this period by deal id. */
  hb: CountById;
}

export interface MarketFields {
  /** The growth fund: its round, the round that is paid for, and the rewards claimed. */
  gr: number;
  gp: number;
  gg: CountById;
  /** The same three for the tower fund. */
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
  /** Purchases of specials. */
  spo: CountById;
  /** Purchases of the specials' collections. */
  vcn: CountById;
  /** Purchases of gem packs. */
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
  /** The score that opens the level. */
  unlocking: number;
  ordinaryRewardType: string[];
  ordinaryRewardNum: number[];
  highRewardType: string[];
  highRewardNum: number[];
  ordinaryGot: number;
  highGot: number;
}

export interface BattlePass {
  /** The season's number. */
  seasonGrade: number;
  /** The cycle of the season's rewards. */
  seasonNum: number;
  seasonScore: number;
  /** The level shown, and the score gathered and needed for it; `fullScore` is 0 at the last level. */
  nextGrade: number;
  remainScore: number;
  fullScore: number;
  remainTime: number;
  battlePassDot: Dot;
  items: PassLevel[];
}
