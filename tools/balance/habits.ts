/** How the headless player spends its day, and how long a person takes for each thing. */

/** The hours of the day at which sessions begin. The very first one is at noon. */
export const SESSION_HOURS = [7, 12, 19];
export const LONGEST_SESSION_MINUTES = 25;
/** The player goes away after this many losses in a row with nothing left to spend. */
export const PATIENCE = 2;
/** With this many times the enemy's power, a fight for a prize, or one more try, is worth it. */
export const POWER_EDGE = 1.1;
/** With less than this share of the enemy's power, one try is enough where several teams have to win. */
export const HOPELESS = 0.95;
/** The troop has this many fighters, and the strongest of the other heroes. */
export const FIGHTERS = 2;

/** The time for a tap, with the look at the screen before it. */
const SECONDS_A_TAP = 1.5;

/** The taps and the seconds that something takes a person. */
export interface Effort {
  taps: number;
  seconds: number;
}

/** The effort of `taps`, and of watching for some more seconds. */
export const effort = (taps: number, watching = 0): Effort => ({ taps, seconds: SECONDS_A_TAP * taps + watching });

export const EFFORT = {
  login: effort(1, 8),
  /** A task that the tutorial leads to: the way there and back, with the narrator's lines. */
  guidedErrand: effort(6, 3),
  /** The stage screen, the line-up, the banner and the result. */
  aroundFight: effort(3, 5),
  /** After a win the next one begins by itself: the result, its count-down and the banner. */
  betweenFights: effort(0, 6),
  /** Looking at a new hero and giving it a place in the troop. */
  newHero: effort(5, 5),
  heroScreen: effort(3, 4),
  level: effort(1),
  /** The same button once more. */
  again: { taps: 1, seconds: 1 },
  /** Only a look at the line-ups, and back. */
  look: effort(2),
  star: effort(2, 1),
  goal: effort(2),
  idleChest: effort(2, 4),
  quickPatrol: effort(3, 1),
  /** A browser gives the reward at once. Other editions first show half a minute of video. */
  video: effort(2, 1),
  nextChapter: effort(2, 6),
};
