/** The fixed measures of every fight. Distances are design pixels, times are seconds of game time. */

const STEPS_PER_SECOND = 60;
/** The length of a step. A fight advances in whole steps only, so its course does not depend on the frame rate. */
export const STEP_SECONDS = 1 / STEPS_PER_SECOND;
export const toSteps = (seconds: number) => Math.round(seconds * STEPS_PER_SECOND);

/** x runs from -EDGE to +EDGE: the width of the screen. */
export const EDGE = 375;

export const CAMP = { MINE: 1, OTHER: 2 } as const;
export type Camp = (typeof CAMP)[keyof typeof CAMP];
export const opposite = (camp: Camp): Camp => (camp === CAMP.MINE ? CAMP.OTHER : CAMP.MINE);

/** 1 faces right, -1 left. */
export type Direction = 1 | -1;

export enum HERO_STATE {
  INIT,
  IDLE,
  WALK,
  ATTACK,
  REPEL,
  DIE,
  DIZZY,
  ENTER,
  PATORL,
}

export enum HERO_OCCUPATION {
  NONE,
  WARRIOR,
  STRONG,
  SHOOTER,
  MAGE,
}

/** Ids above this one are monsters. */
export const LAST_HERO_ID = 500;
