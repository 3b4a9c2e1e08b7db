/** The perks hub, and a new zone's festival. */
import type { Dot } from './common';
import type { Claims } from './events';
import type { RankedPlayer } from './players';

export interface PerksPageState {
  Dot: Dot;
  /** The page has ended. */
  Hide: number;
}

export interface CalendarState extends PerksPageState {
  /** How many days are claimed. */
  Day: number;
  TodayGot: number;
}

export interface PerksRecord {
  drawInfo: CalendarState;
  signInfo: CalendarState;
  levelInfo: PerksPageState & { LevelGot: Claims };
  purchaseInfo: PerksPageState & { PurchaseDay: number; PurchaseGot: Claims; FreeDot: Dot };
}

export interface SubEventState {
  /** Seconds until the event ends. */
  countdown: number;
  /** 1 while the event has not begun, and after its end. */
  hide: number;
  dot: Dot;
  gotInfo?: Claims;
  /** Lit while the free gift waits. Absent where there is none. */
  freeDot?: Dot;
}

export interface RaceState extends SubEventState {
  /** The leading players. */
  list?: RankedPlayer[];
}

export interface NewZoneRecord {
  /** The day on which the zone opened: year, month (from 1) and day. */
  zoneCreateDate: number[];
  throughInfo: RaceState;
  powerInfo: RaceState & { power: number };
  throneInfo: RaceState;
  /** `progressList` has an entry for each row of the event's table. */
  strongInfo: SubEventState & { progressList: { currCnt: number }[] };
  /** `unlock`: 1 once the pack is bought. `day`: how many of its days have begun. */
  giftInfo: SubEventState & { unlock: number; day: number };
  rechargeInfo: SubEventState & { payment: number };
}
