/** How strong a free player should be at each `distance`, in sections from the start. All modes scale enemies by it. */
import { levelFactor } from '#game/rules/heroAttributes';
import { type Curve, interpolate } from './numbers';
import { PLACES } from './places';

/** About the power of five common heroes of level 1 without equipment. */
const BARE_TROOP = 3000;

export const LAST_DISTANCE = PLACES[PLACES.length - 1].distance;

/**
 * The factor on a troop's power that each source should bring, by `distance`. Each feature sets its costs so that a
 * free player can afford this much. At its highest level it gives about twice the last bonus.
 */
const FACTORS = {
  stars: { 0: 1, 30: 1.35, 60: 1.5, 120: 1.8, 240: 3 },
  equipment: { 8: 1, 30: 1.05, 60: 1.18, 120: 1.32, 240: 1.62 },
  artifacts: { 30: 1, 60: 1.06, 120: 1.12, 240: 1.25 },
  pets: { 22: 1, 30: 1.04, 60: 1.07, 120: 1.1, 240: 1.2 },
  statue: { 0: 1, 30: 1.02, 60: 1.04, 120: 1.07, 240: 1.15 },
  workshop: { 30: 1, 60: 1.02, 120: 1.06, 240: 1.15 },
} satisfies Record<string, Curve>;

export type PowerSource = keyof typeof FACTORS;

const STARS: Curve = { 0: 1, 30: 2, 60: 3, 120: 5, 240: 10 };
const EQUIPMENT: Curve = { 8: 0, 30: 5, 60: 9, 120: 16, 240: 28 };
const SECTION_ENDS = PLACES.filter((place) => place.endsSection);

/** The section at a distance, or the nearest one. */
export const placeAt = (distance: number) =>
  SECTION_ENDS[Math.min(Math.max(Math.round(distance), 1), LAST_DISTANCE) - 1];

export const parLevel = (distance: number) => Math.max(1, Math.round(placeAt(distance).level));
export const parStars = (distance: number) => Math.round(interpolate(STARS, distance));
export const parEquipment = (distance: number) => Math.round(interpolate(EQUIPMENT, distance));
export const parFactor = (source: PowerSource, distance: number) => interpolate(FACTORS[source], distance);

/** The power of a troop of five before its level multiplies it. */
export function parBeforeLevel(distance: number): number {
  return Object.values(FACTORS).reduce((power, curve) => power * interpolate(curve, distance), BARE_TROOP);
}

export function par(distance: number): number {
  return Math.round(parBeforeLevel(distance) * levelFactor(placeAt(distance).level));
}
