/** Stamina, which the treasure cave spends. */

export const VIDEO_ENERGY = 10;

/** The limit before privileges, and the wait for one point. */
export const ENERGY = { most: 60, refillSeconds: 48 * 60 };
