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

/** Coins per hour, and how many the box can hold. */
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

/** Troops by team number, from 1. */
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

/** By slot: heroes `t`, stars `s`, levels of equipment `e`, and after a round the survivors `a`. `p` is the power. */
export interface ShownTeam {
  t: Troop;
  s: number[];
  e: number[][];
  a?: number[];
  p: number;
}

/** A player's id `u` (below 1 if the account is deleted), portrait `h`, name `n` and team level `tg`. */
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
  /** Whether the player won. */
  fw: number;
  /** When the match was, in Unix seconds. */
  c: number;
  /** Whether the player was the attacker. */
  a: number;
  /** How many places the player climbed; below 0 if he fell. */
  ra: number;
}

/** A void match has only its `status`. */
export interface MatchEnd extends Partial<LadderPlace & LadderIncome> {
  status?: number;
  flag?: number;
  rewards?: Rewards;
  scores?: [won: number, lost: number];
  /** By how much the rank, the income and the best rank have improved. */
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
