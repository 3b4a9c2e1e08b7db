/** The New Year's boss board. Times are seconds left. */
import type { CountById } from './common';
import type { RankedPlayer } from './players';

export interface RouletteSegment {
  /** One step count, or two of which the server picks one. */
  num: number[];
  /** In thousandths of the bar. */
  width: number;
}

export interface BeastInfo {
  /** The walker's cell, from 1. */
  currentStep: number;
  /** A `NYGridType` for each cell. */
  stepInfo: string[];
  diceShow: RouletteSegment[];
  /** The bosses beaten. */
  beastLevel: number;
  beastLife: number;
  firePower: number;
  firePotion: number;
  drumstick: number;
  drumstickRemainSecond: number;
  /** Purchases left, by `DrumstickBuyType`. */
  drumstickBuyLimit: CountById;
  drawing: number;
  /** The upgrades done. */
  updateTime: number;
  bombLevel: number;
  fireBombLevel: number;
  timeBombLevel: number;
  /** Until the league's round ends. */
  ActivityRemainSecond: number;
}

export interface BossEvent {
  /** A `BossEventType`. */
  eventType: string;
  extra?: {
    /** Above 1 when a potion has doubled it. */
    bet?: number;
    damage?: number;
    /** In turns. */
    remain?: number;
    /** Energy. */
    add?: number;
  };
}

/** How the league's last round ended; without a `lastLevel` there is nothing to show. */
export interface LeagueSettlement {
  lastLevel?: number;
  nextLevel?: number;
  lastRank?: number;
}

export interface LeagueGroup {
  list?: RankedPlayer[];
  /** The player's division, and the highest so far. */
  level: number;
  maxLevel: number;
}

/** The fields of the record that any answer may bring. */
export interface NewYearBossFields {
  beastInfo: BeastInfo;
  beastSettlement: LeagueSettlement;
}

export interface NewYearBossRecord extends Partial<NewYearBossFields> {
  /** What happened in the last turn, in the order of play. */
  beastEvent?: BossEvent[];
  /** Until the event ends, as last fetched; below 0 after its end. */
  ActivityRemainSecond?: number;
}
