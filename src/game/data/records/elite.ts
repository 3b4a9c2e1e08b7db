import type { CountById, Dot, Troop } from './common';
import type { Enemy } from './hero';
import type { RankedPlayer } from './players';

export interface CounterpartRecord {
  /** The player's tickets. */
  fightCoin: number;
  /** How many videos for more tickets are left today. */
  vRemainCnt: number;
  /** The stars won, by stage id. */
  starRecord: CountById;
  /** The ids of the star conditions met, by stage id. */
  conditionRecord: Record<string, number[] | undefined>;
  totalStar: number;
  /** Stars spent on opened boxes. */
  usedStar: number;
  /** The opened boxes: their ids are the keys. */
  boxOpen: CountById;
  boxDot: Dot;
}

/** The opponent, and the troops and pets that the player used last time, by team number. */
export interface EliteEnemy extends Enemy {
  troop: Record<string, Troop>;
  usedPets: Record<string, number>;
}

export interface EliteRanks {
  myRank: RankedPlayer;
  list: RankedPlayer[];
}
