/** The pinnacle: one ladder of seven stages for all servers. */
import type { Id } from '../lookups/rows';
import type { CountById, Dot, Rewards, Troop } from './common';
import type { Enemy, Side } from './hero';

/** Grade and level name the stage; the rank is counted within it. */
export interface LadderPlace {
  grade: number;
  level: number;
  rank: number;
}

/** Coins an hour, and how many the box holds at most. */
export interface LadderIncome {
  speed: number;
  ceil: number;
}

export interface LadderLeader {
  uid: Id;
  name: string;
  /** The hero whose figure stands for this player on the screen. */
  hero: number;
}

export interface LadderEntry extends LadderLeader, LadderPlace {
  /** The power of all three defence teams together. */
  power: number;
  speed: number;
  teamLevel: number;
}

export interface PinnacleRecord extends LadderPlace, LadderIncome {
  /** The best three of each stage, the lowest stage first. */
  leaders: (LadderLeader[] | undefined)[];
  fightCnt: number;
  canBuyCnt: number;
  store: number;
  gatherDot: Dot;
  valdorCurrency: number;
}

export interface LadderMatches extends Partial<LadderPlace> {
  matches: LadderEntry[];
  zones: number[];
}

/** By team number from 1. */
export type TroopsByNumber = Record<string, Troop | undefined>;

export interface PinnacleDefence {
  defend?: TroopsByNumber;
  defendPet?: Record<string, number>;
}

export interface PinnacleChallenge {
  troop: TroopsByNumber;
  pvpPets: Record<string, number>;
  enemyPlayer: Enemy['enemyPlayer'];
  enemyTeam: Side[];
}

/** Slot by slot: heroes, stars, levels of equipment, and after a round who was left standing. `p` is the power. */
export interface ShownTeam {
  t: Troop;
  s: number[];
  e: number[][];
  a?: number[];
  p: number;
}

/** Id (below 1 for a stand-in), head, name and team level. */
export interface MatchPlayer {
  u?: Id;
  h: number | string;
  n: string;
  tg: number;
}

/** `s` and `st` are the player's side, `e` and `et` the other. */
export interface MatchRound {
  w: number;
  st: ShownTeam;
  et: ShownTeam;
}

export interface MatchRecord {
  s: MatchPlayer;
  e: MatchPlayer;
  d?: MatchRound[];
  /** Whether the player won, when (in Unix seconds), whether he attacked, and the places that he climbed. */
  fw: number;
  c: number;
  a: number;
  ra: number;
}

/** A void match has only its `status`. */
export interface MatchEnd extends Partial<LadderPlace & LadderIncome> {
  status?: number;
  flag?: number;
  rewards?: Rewards;
  scores?: [won: number, lost: number];
  /** What the rank, the income and the best rank have gained. */
  rAdd?: number;
  sAdd?: number;
  hrAdd?: number;
  record?: MatchRecord;
}

export interface LadderRankRow extends LadderPlace {
  uid: Id;
  /** The rank on this board; 0 or less for none. */
  allRank: number;
  headImg: number | string;
  name: string;
  teamLevel: number;
  zone: number;
}

export interface LadderRanks {
  list?: LadderRankRow[];
  myRank?: LadderRankRow;
}

export interface StageRewards {
  maxGrade: number;
  maxLevel: number;
  maxRank: number;
  rankGot: CountById;
}

export interface LadderProfile {
  uid: Id;
  headImg: number | string;
  name: string;
  corpName?: string;
  zone: number;
  teamLevel: number;
  speed: number;
  troops: (ShownTeam | undefined)[];
}
