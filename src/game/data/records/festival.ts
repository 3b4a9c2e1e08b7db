/** The record that the snow festival and the New Year event share: only one of them runs at a time. */
import type { CountById, Dot } from './common';
import type { Claims } from './events';

export type FestivalTheme = 'island' | 'snow';

/** What is absent counts as 0, empty or not claimed. */
export type FestivalRecord = Partial<{
  /** Which of the two runs. A server that doesn't say runs the island. */
  theme: FestivalTheme;
  on: number;
  /** Seconds until the daily reset. They count down only while the festival's hub is open. */
  valid: number;
  /** Seconds until the fights, the games and the pass end. */
  battleCountDown: number;
  /** Seconds until the whole event ends. In its last days, rewards can only be collected. */
  signCountDown: number;
  /** The number of the next golem to fight, from 1. */
  id: number;
  /** 1 when all of today's golems are beaten. */
  full: number;
  /** The festivals' goods, by the number in their key. */
  christmas: CountById;
  /** The draws since the last grand prize. After `christmasRaffle` of them, the next one is certain. */
  drawCnt: number;
  /** How often each of the two grand prizes was won. */
  big1: number;
  big2: number;
  /** Which day of the sign-in today is, from 1. */
  signCnt: number;
  signGot: Claims;
  exchangeGot: CountById;
  saleGot: CountById;
  /** The pass: whether its luxury track is bought, its points, and the claims on both tracks. */
  rabbit: number;
  rabbitScore: number;
  bpGot: Claims;
  bpHighGot: Claims;
  /** The daily tasks and the achievements: progress by `taskCond`, claims by id. */
  rabbitDCondition: CountById;
  rabbitTCondition: CountById;
  rabbitDGot: Claims;
  rabbitTGot: Claims;
  signDot: Dot;
  fightDot: Dot;
  saleDot: Dot;
  taskDot: Dot;
  bpDot: Dot;
  beastDot: Dot;
}>;
