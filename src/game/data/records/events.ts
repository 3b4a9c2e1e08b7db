/** Time-limited events and festivals. Times are seconds left. */
import type { CountById, Dot, Open } from './common';

export type MonthlyActivityRecord = Open<{ valid: number; heroIntegralDot: Dot; arenaIntegralDot: Dot }>;

export type WeeklyActivityRecord = Open<{
  valid: number;
  crystal: number;
  hDot: Dot;
  awDot: Dot;
  rShopDot: Dot;
  cShopDot: Dot;
}>;

/** The national-day event. */
export type PracticeRecord = Open<{
  valid: number;
  /** Seconds online, counted up. */
  timeValid: number;
  timeReward: CountById;
  practicePoint: number;
  timeDot: Dot;
  costDot: Dot;
  scoreDot: Dot;
  taskDot: Dot;
  packageDot: Dot;
}>;

export interface SevenDayDotInfo {
  sevenDot: Dot;
  sevenShow: number;
}

export type PerksRecord = Open;

/** The new-server event: its races by name. */
export type NewZoneRecord = Open;

/** Shared by the snow festival and the New Year event. */
export type FestivalRecord = Open<{
  id: number;
  valid: number;
  on: number;
  signCountDown: number;
  battleCountDown: number;
  /** Festival item index to count. */
  christmas: CountById;
  signDot: Dot;
  fightDot: Dot;
  saleDot: Dot;
  taskDot: Dot;
  bpDot: Dot;
  beastDot: Dot;
}>;

export type FestivalMiningRecord = Open<{
  hoe: number;
  hoeRemainSecond: number;
  miningCountDown: number;
  bit: number;
  bomb: number;
}>;

export interface NewYearBossFields {
  beastInfo: Open<{
    drumstick: number;
    drumstickRemainSecond: number;
    ActivityRemainSecond: number;
    beastLevel: number;
    bombLevel: number;
    fireBombLevel: number;
    timeBombLevel: number;
    updateTime: number;
  }>;
  beastSettlement: Open<{ lastLevel: number }>;
}

export type NewYearBossRecord = Open<NewYearBossFields>;
