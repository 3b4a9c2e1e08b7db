/** The four towers, and their rankings. */
import type { Id } from '../lookups/rows';
import type { Troop } from './common';

/** A layer is the lowest floor that is not cleared; in a full tower it is the top one, and cleared. */
export interface TowerProgress {
  layer: number;
  full: number;
  valdorLayer: number;
  valdorFull: number;
  magicLayer: number;
  magicFull: number;
  huntingLayer: number;
  huntingFull: number;
  /** Floors cleared today. */
  valdorCnt: number;
  magicCnt: number;
  huntingCnt: number;
}

/** A player in a ranking: portrait `h`, name `n`, power `p` and floor. */
export interface TowerPlace {
  /** Negative for one who is not ranked. */
  rank: number;
  h: number | string;
  n: string;
  p: number;
  layer: number;
}

/** Also the id `u`, the team level `g`, and by slot the troop `t`, its stars `s` and its levels of equipment `e`. */
export interface TowerRankEntry extends TowerPlace {
  u: Id;
  g: number;
  t: Troop;
  s: number[];
  e: number[][];
  /** The guild's name. */
  crops?: string;
}

export interface TowerRanks {
  list: TowerRankEntry[];
  myRank: TowerPlace;
}
