/** The arena: the player's state, the ladder, an opponent on offer, and past fights. Times are in seconds. */
import type { CountById, Dot, Troop } from './common';
import type { Enemy } from './hero';
import type { PlayerCard, RankedPlayer } from './players';

export interface ArenaRecord {
  /** 1 while a season runs, 0 in the break before the next. */
  type: number;
  /** The season's number, from 1. */
  seasonGrade: number;
  /** Seconds until the season ends or, in a break, until the next one begins. */
  countdown: number;
  /** Seconds until the rewards for the day's ranking are paid. */
  dayCountDown: number;
  score: number;
  /** The player's current badge. */
  arenaGrade: number;
  /** The best badge so far. The rewards up to it can be claimed. */
  grade: number;
  rankRewardGot: CountById;
  arenaTickets: number;
  arenaCoin: number;
  /** How many more times today the player can get tickets by video, for diamonds and in a pack. */
  videoTickCnt: number;
  diamondTickCnt: number;
  buyTicketCnt: number;
  /** The tickets that the next exchange of diamonds gives. */
  diamondBuyCnt: number;
  /** The diamonds that the next exchange costs. */
  diamondBuyPrice: number;
  /** Lit while a badge's reward can be claimed. */
  arenaDot: Dot;
  /** Lit when somebody has attacked the player. */
  recordDot: Dot;
  defendTroop?: Troop;
  /** Pet ids by team number. Unlike a `PetTroop`, this has no pet codes. */
  defendPet?: CountById;
}

export interface ArenaLadder {
  myRank: RankedPlayer;
  list: RankedPlayer[];
}

export interface ArenaOffer extends Enemy {
  /** This match's number, for the requests of its fight: on another device, the player may have got another match. */
  match?: number;
  score: number;
  /** The tickets that the fight costs. */
  fightCost: number;
  /** The gold that another opponent costs. */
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
  /** The team level. */
  tg: number;
  /** The heroes' stars by slot. */
  st: number[];
  /** The levels of the heroes' equipment by slot. */
  es: number[][];
  /** Points before the fight. */
  ps: number;
  /** Points won or lost. */
  s: number;
  /** By hero id, 1 for a hero who was still alive at the end. */
  td: CountById;
}

export interface ArenaFight {
  /** Seconds since the fight. */
  c: number;
  /** Whether the player won. */
  w: boolean | number;
  /** Whether the player was attacked. */
  d: boolean | number;
  /** The player's side. */
  m: ArenaFightSide;
  /** The opponent's side. */
  o: ArenaFightSide;
}
