/** The tables of the perks hub and of a new zone's festival. */
import type { UnlockKind } from './campaign';
import type { PrizeRow } from './tasks';

export type PerksPageName = 'welfareDraw' | 'welfareSign' | 'welfareLevel' | 'welfarePurchase';
export type RaceName = 'grandThrough' | 'grandPower' | 'grandThrone';
export type NewZoneEventName = RaceName | 'grandStrong' | 'grandGift' | 'grandRecharge';

export interface PageRow<Name> {
  /** The turn of its tab. */
  id: number;
  eventType: Name;
  isShow: number;
}

export interface PerksUnlockRow extends PageRow<PerksPageName> {
  unlockCondition: UnlockKind;
  unlockNum: number;
}

/** A day of a calendar, counted from 1. */
export interface DayRow {
  id: number;
  rewardType: string | string[];
  rewardNum: number | number[];
  /** Shown in place of the count. */
  showNum?: number;
}

export interface DrawDayRow extends DayRow {
  /** The draws of that day. */
  showNum: number;
  claimCondition: UnlockKind;
  claimNum: number;
}

export interface NewZoneUnlockRow extends PageRow<NewZoneEventName> {
  sort: number;
  /** Its first and its last day, the zone's opening day being 1. */
  openTime: number[];
  stopTime: number[];
}

export interface WordedGoalRow extends PrizeRow {
  des: string;
}

export interface PerksTables {
  welfareUnlocks: PerksUnlockRow[];
  welfareDraws: DrawDayRow[];
  welfareSigns: DayRow[];
  welfareLevels: (PrizeRow & { receiveGrade: number })[];
  /** The `id` is the number of days that it takes; `day` is only shown. */
  welfarePurchases: (PrizeRow & { day: number; money: number })[];

  grandUnlocks: NewZoneUnlockRow[];
  grandThroughs: (WordedGoalRow & { conditionNum: number[] })[];
  grandPowers: (WordedGoalRow & { taskCond: number })[];
  grandThrones: (WordedGoalRow & { conditionNum: number | number[] })[];
  /** So many heroes, of so many stars. */
  grandStrongs: (WordedGoalRow & { conditionNum: number[] })[];
  grandRecharges: (WordedGoalRow & { taskCond: number })[];
  grandGifts: PrizeRow[];
  /** Only the server reads it. */
  grandFrees: (PrizeRow & { eventType: NewZoneEventName })[];
  /** A place, or the first and the last. */
  grandThroughRanks: (PrizeRow & { throughRanking: number[] })[];
  grandPowerRanks: (PrizeRow & { powerRanking: number[] })[];
  grandThroneRanks: (PrizeRow & { throneRanking: number[] })[];
}
