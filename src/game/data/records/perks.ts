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
  /** Seconds until it ends. */
  countdown: number;
  /** Not begun, or over. */
  hide: number;
  dot: Dot;
  gotInfo?: Claims;
  /** Lit while the free gift waits. Absent where there is none. */
  freeDot?: Dot;
}

export interface RaceState extends SubEventState {
  /** Its leaders. */
  list?: RankedPlayer[];
}

export interface NewZoneRecord {
  /** Year, month from 1, day. */
  zoneCreateDate: number[];
  throughInfo: RaceState;
  powerInfo: RaceState & { power: number };
  throneInfo: RaceState;
  /** An entry for each row of its table. */
  strongInfo: SubEventState & { progressList: { currCnt: number }[] };
  /** `unlock`: the pack is bought. `day`: the days of it that have come. */
  giftInfo: SubEventState & { unlock: number; day: number };
  rechargeInfo: SubEventState & { payment: number };
}
