/** The leading heroes of the troop, who stand on the page of a new chapter. */
import { Data } from '#game/data/Data';

/** The places of the heroes, from the back to the front. The last is the middle. */
export const WELCOME_PLACES = [
  { x: 565, y: 448, scale: 0.72 },
  { x: 185, y: 448, scale: 0.72 },
  { x: 375, y: 458, scale: 0.86 },
];

/** The heroes by place. A small troop leaves the back places empty. */
export function welcomers(): (number | undefined)[] {
  const troop = Data.HeroData.troop.filter(Boolean);
  return WELCOME_PLACES.map((_, place) => troop[WELCOME_PLACES.length - 1 - place]);
}
