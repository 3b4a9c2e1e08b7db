/** The New Year's boss board. Times are seconds left. */
import type { CountById } from './common';
import type { RankedPlayer } from './players';

export interface RouletteSegment {
  /** The number of steps, or two numbers from which the server picks one. */
  num: number[];
  /** In thousandths of the bar. */
  width: number;
}

export interface BeastInfo {
  /** The cell on which the player's figure stands, from 1. */
  currentStep: number;
  /** A `NYGridType` for each cell. */
  stepInfo: string[];
  diceShow: RouletteSegment[];
  /** How many bosses are beaten. */
  beastLevel: number;
  beastLife: number;
  firePower: number;
  firePotion: number;
  drumstick: number;
  drumstickRemainSecond: number;
  /** Purchases left, by `DrumstickBuyType`. */
  drumstickBuyLimit: CountById;
  drawing: number;
  /** How many upgrades the player has made. */
  updateTime: number;
  bombLevel: number;
  fireBombLevel: number;
  timeBombLevel: number;
  /** Seconds until the league's round ends. */
  ActivityRemainSecond: number;
}

export interface BossEvent {
  /** A `BossEventType`. */
  eventType: string;
  extra?: {
    /** The factor on the damage: above 1 when a potion has doubled it. */
    bet?: number;
    damage?: number;
    /** The turns that are left. */
    remain?: number;
    /** The energy gained. */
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
  /** The player's division. */
  level: number;
  /** The player's highest division so far. */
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
  /** Seconds until the event ends, as last fetched; below 0 after its end. */
  ActivityRemainSecond?: number;
}
