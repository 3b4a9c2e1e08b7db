import type { Id } from '../lookups/rows';
import type { Dot, Rewards, Troop } from './common';
import type { Enemy, Side } from './hero';

/** One place of the map. */
export interface Mine {
  id: number;
  /** 0 where there is no cave. */
  type: number;
  status: number;
  /** The portrait and the team level of the player who occupies it. */
  headImg?: number | string;
  teamGrade?: number;
}

export interface MineQueue {
  id: number;
  status: number;
  type: number;
  /** When the digging began, in Unix seconds. */
  start: number;
  /** The seconds that the digging takes. */
  gatherTime: number;
  total: number;
}

export interface MineRecord {
  /** Which of the two layouts the map has: 1 or 2. */
  map: number;
  mines: Mine[];
  queues: MineQueue[];
  /** The price of the next search. */
  refreshGold: number;
  recordDot: Dot;
}

/** The guards of a cave, with one team for each stage, or the single team of its occupier. */
export interface MineEnemy {
  status: number;
  enemyPlayer: Enemy['enemyPlayer'] & { uid?: Id };
  enemyTeam: Side[];
  /** How much the player takes from the occupier if he wins. */
  num?: number;
}

/** Who can be sent to dig: `canUse` has the heroes who are free, `usedPet` the pets that are not. */
export interface MineCrew {
  canUse: number[];
  usedPet: number[];
}

export interface MineWork {
  production: number;
  /** Yield per minute. */
  speed: number;
  remainTime: number;
  miner: Troop;
}

/** Another player's attack on one of the player's mines. */
export interface MineMessage {
  uid: Id;
  headImg: number | string;
  name: string;
  teamGrade: number;
  rewards: Rewards;
  /** 1: the defence held. */
  win: number;
  /** Seconds since the attack. */
  elapsed: number;
  canRevenge: number;
}
