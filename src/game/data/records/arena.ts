/** The arena: the player's state, the ladder, an opponent on offer, and past fights. Times are in seconds. */
import type { CountById, Dot, Troop } from './common';
import type { Enemy } from './hero';
import type { PlayerCard, RankedPlayer } from './players';

export interface ArenaRecord {
  /** 1 while a season runs, 0 in the break before the next. */
  type: number;
  /** The season's number, from 1. */
  seasonGrade: number;
  /** Until the season ends, or in the break until the next begins. */
  countdown: number;
  /** Until the day's ranking is settled. */
  dayCountDown: number;
  score: number;
  /** The present badge, and the best so far, up to which rewards can be claimed. */
  arenaGrade: number;
  grade: number;
  rankRewardGot: CountById;
  arenaTickets: number;
  arenaCoin: number;
  /** Videos, exchanges and packs left today. */
  videoTickCnt: number;
  diamondTickCnt: number;
  buyTicketCnt: number;
  /** What the next exchange gives and costs. */
  diamondBuyCnt: number;
  diamondBuyPrice: number;
  /** Lit while a badge's reward waits, and when somebody has attacked. */
  arenaDot: Dot;
  recordDot: Dot;
  defendTroop?: Troop;
  /** Plain pet ids by team number. */
  defendPet?: CountById;
}

export interface ArenaLadder {
  myRank: RankedPlayer;
  list: RankedPlayer[];
}

export interface ArenaOffer extends Enemy {
  /** Names this match in the requests of its fight: meanwhile the player may have searched on with another device. */
  match?: number;
  score: number;
  /** Tickets for the fight, and gold for another opponent. */
  fightCost: number;
  refreshCost: number;
}

/** Both sides' points before a fight, and their signed changes. */
export interface ArenaScores {
  preScore: number;
  gotScore: number;
  opponentPreScore: number;
  opponentGotScore: number;
}

export interface ArenaFightSide extends Pick<PlayerCard, 'u' | 'h' | 'n' | 'p' | 't' | 'crops'> {
  /** Team level, and the troop's stars and equipment. */
  tg: number;
  st: number[];
  es: number[][];
  /** Points before the fight, and their change. */
  ps: number;
  s: number;
  /** 1 for each hero who stood at the end. */
  td: CountById;
}

export interface ArenaFight {
  /** How long ago the fight was. */
  c: number;
  /** Whether the player won, and whether he was the one attacked. */
  w: boolean | number;
  d: boolean | number;
  /** The player's side, and the opponent's. */
  m: ArenaFightSide;
  o: ArenaFightSide;
}
