/** Where things lie on the map of the abyss, from its upper left corner. The art program reads this too. */

export const MAP = { w: 750, h: 2172 };
export const FLOOR_STEP = 112;
/** How far the picture of a ledge reaches above and below the feet of its guard. */
export const LEDGE = { above: 110, below: 110 };
export const DAYLIGHT_HEIGHT = 380;
export const FINAL_BOX = { x: 452, y: 292 };
/** The colour of the lowest ledge, which goes on down to the lower end of the map. */
export const DEEPEST = '#8f66b6';

const LOWEST = 1932;
const SWAY = [0, 26, -14, 18, -22];

export const isOnLeft = (floor: number) => floor % 2 === 1;

/** The feet of a floor's guard. */
export function guardPosition(floor: number) {
  const sway = SWAY[floor % SWAY.length];
  return { x: isOnLeft(floor) ? 218 + sway : 532 - sway, y: LOWEST - (floor - 1) * FLOOR_STEP };
}
