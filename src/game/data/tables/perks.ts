/** The tables of the perks hub and of a new zone's festival. */

import type { TablesOf } from '../declared';
import type { UnlockKind } from './campaign';
import type { PrizeRow } from './tasks';

export type PerksPageName = 'welfareDraw' | 'welfareSign' | 'welfareLevel' | 'welfarePurchase';
export type RaceName = 'grandThrough' | 'grandPower' | 'grandThrone';
export type NewZoneEventName = RaceName | 'grandStrong' | 'grandGift' | 'grandRecharge';

export interface PageRow<Name> {
  /** The position of its tab. */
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
  /** The number that is shown in place of the count. */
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
  /** The event's first day. Day 1 is the one on which the zone opened. */
  openTime: number[];
  /** The event's last day. */
  stopTime: number[];
}

export interface WordedGoalRow extends PrizeRow {
  des: string;
}

const tables = {
  welfareDrawsConfig: { welfareDraws: [] as DrawDayRow[] },
  welfareLevelsConfig: { welfareLevels: [] as (PrizeRow & { receiveGrade: number })[] },
  /** The `id` is the number of days that it takes; `day` is only shown. */
  welfarePurchasesConfig: { welfarePurchases: [] as (PrizeRow & { day: number; money: number })[] },
  welfareSignsConfig: { welfareSigns: [] as DayRow[] },
  welfareUnlocksConfig: { welfareUnlocks: [] as PerksUnlockRow[] },
  grandGiftsConfig: { grandGifts: [] as PrizeRow[] },
  grandPowerRanksConfig: { grandPowerRanks: [] as (PrizeRow & { powerRanking: number[] })[] },
  grandPowersConfig: { grandPowers: [] as (WordedGoalRow & { taskCond: number })[] },
  grandRechargesConfig: { grandRecharges: [] as (WordedGoalRow & { taskCond: number })[] },
  /** `conditionNum`: how many heroes, and how many stars each needs. */
  grandStrongsConfig: { grandStrongs: [] as (WordedGoalRow & { conditionNum: number[] })[] },
  grandThroneRanksConfig: { grandThroneRanks: [] as (PrizeRow & { throneRanking: number[] })[] },
  grandThronesConfig: { grandThrones: [] as (WordedGoalRow & { conditionNum: number | number[] })[] },
  /** `throughRanking`: a single place, or the first and the last. */
  grandThroughRanksConfig: { grandThroughRanks: [] as (PrizeRow & { throughRanking: number[] })[] },
  grandThroughsConfig: { grandThroughs: [] as (WordedGoalRow & { conditionNum: number[] })[] },
  grandUnlocksConfig: { grandUnlocks: [] as NewZoneUnlockRow[] },
  /** Only the server reads it. */
  grandFreesConfig: { grandFrees: [] as (PrizeRow & { eventType: NewZoneEventName })[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
