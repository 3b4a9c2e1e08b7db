/** The leading heroes of the troop, who stand on the page of a new chapter. */
import { Data } from '#game/data/Data';

/** From the hindmost to the foremost, who has the middle. */
export const WELCOME_PLACES = [
  { x: 565, y: 448, scale: 0.72 },
  { x: 185, y: 448, scale: 0.72 },
  { x: 375, y: 458, scale: 0.86 },
];

/** By place; a small troop has the front ones only. */
export function welcomers(): (number | undefined)[] {
  const troop = Data.HeroData.troop.filter(Boolean);
  return WELCOME_PLACES.map((_, place) => troop[WELCOME_PLACES.length - 1 - place]);
}
