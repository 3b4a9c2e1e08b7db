/** The record on which the snow festival and the New Year event run in turn. Times are seconds left. */
import type { CountById, Dot } from './common';
import type { Claims } from './events';

export type FestivalTheme = 'island' | 'snow';

/** What is absent counts as 0, empty or not claimed. */
export type FestivalRecord = Partial<{
  /** Which of the two runs. A server that doesn't say runs the island. */
  theme: FestivalTheme;
  on: number;
  /** Until the daily reset. It counts down only while the festival's hub is open. */
  valid: number;
  /** Until the fights, the games and the pass end, and until the whole event ends. Its last days are for collecting. */
  battleCountDown: number;
  signCountDown: number;
  /** The golem to fight next, from 1, and whether all of today's are beaten. */
  id: number;
  full: number;
  /** The festivals' goods, by the number in their key. */
  christmas: CountById;
  /** Draws towards the certain grand prize, and how often each of the two was won. */
  drawCnt: number;
  big1: number;
  big2: number;
  /** Today's number among the days of the sign-in. */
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
