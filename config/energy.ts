/** Stamina, which the treasure cave spends. */

/** What one video gives. */
export const VIDEO_ENERGY = 10;
