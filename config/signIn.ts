/** The presents of the first seven days on which a player signs in. Only the server reads this. */
import { FIGURE_IDS } from './figureIds';

/** The hero that the screen's banner promises. */
export const SIGN_IN_HERO = FIGURE_IDS.nibble;

export const SIGN_IN_PRESENTS: [goods: string, count: number][] = [
  ['diamond', 100],
  [`hero_${SIGN_IN_HERO}`, 1],
  ['hang_gold_8', 1],
  ['hang_exp_8', 1],
  ['legendScroll', 2],
  ['diamond', 300],
  ['prop1', 1],
];
