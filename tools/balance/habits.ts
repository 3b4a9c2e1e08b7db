/** How the headless player spends its day, and how long a person takes for each thing. */

/** The hours of the day at which sessions begin. The very first one is at noon. */
export const SESSION_HOURS = [7, 12, 19];
export const LONGEST_SESSION_MINUTES = 25;
/** Losses in a row, with nothing left to spend, after which the player goes away. */
export const PATIENCE = 2;
/** The troop is so many fighters, then the strongest of the rest. */
export const FIGHTERS = 2;

export const SECONDS = {
  login: 10,
  /** The way there and back, with the narrator's lines. */
  guidedErrand: 15,
  /** The stage screen, the line-up, the banner and the result. */
  aroundFight: 14,
  /** Looking at a newcomer and giving it a place. */
  newHero: 15,
  heroScreen: 10,
  level: 2,
  star: 5,
  goal: 4,
  idleChest: 8,
  quickPatrol: 10,
  video: 30,
  nextChapter: 10,
};
