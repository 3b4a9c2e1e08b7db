/** The elite stages. */
import type { CountById, Dot, Troop } from './common';
import type { Enemy } from './hero';
import type { RankedPlayer } from './players';

export interface CounterpartRecord {
  /** Tickets, and how many videos for more tickets are left today. */
  fightCoin: number;
  vRemainCnt: number;
  /** The stars of each stage, and the ids of the conditions met there. */
  starRecord: CountById;
  conditionRecord: Record<string, number[] | undefined>;
  totalStar: number;
  /** Stars spent on opened boxes. */
  usedStar: number;
  /** Has only the opened boxes. */
  boxOpen: CountById;
  boxDot: Dot;
}

/** Also has the troops and pets with which the player started last time, by the troop's number. */
export interface EliteEnemy extends Enemy {
  troop: Record<string, Troop>;
  usedPets: Record<string, number>;
}

export interface EliteRanks {
  myRank: RankedPlayer;
  list: RankedPlayer[];
}
