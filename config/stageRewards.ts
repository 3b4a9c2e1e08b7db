/** What a stage pays, once. The curves run over a place's `distance`. */
import type { Rewards } from '#game/data/records';
import { type Figure, heroGoods } from './figureIds';
import { type Curve, interpolate } from './numbers';
import { PLACES, type Place } from './places';
import { levelsWorth } from './teamLevels';

/** Gold and experience, as a share of what the stage's level costs. Idle income has to bring the rest. */
const LEVELS_PAID: Curve = {
  1: 1,
  5: 0.45,
  14: 0.42,
  16: 0.74,
  30: 0.44,
  45: 0.21,
  60: 0.13,
  120: 0.1,
  121: 0.08,
  240: 0.06,
};
/** The digits to which rewards are rounded. With fewer, win after win would bring the same gold. */
const DIGITS = 3;
const DIAMONDS: Curve = { 1: 8, 240: 10 };
/** Heroes that a stage brings, by distance. The tutorial needs these two. */
const HEROES: Record<number, Figure | undefined> = { 1: 'twig', 4: 'ladle' };

/** No win pays less than the one before it, on any track. */
const PAID = new Map<Place, Record<'gold' | 'exp' | 'diamond', number>>();
for (const [index, place] of PLACES.entries()) {
  const { distance, level } = place;
  const last = PAID.get(PLACES[index - 1]) ?? { gold: 0, exp: 0, diamond: 0 };
  const { gold, exp } = levelsWorth(interpolate(LEVELS_PAID, distance), Math.max(2, level), DIGITS);
  PAID.set(place, {
    gold: Math.max(last.gold, gold),
    exp: Math.max(last.exp, exp),
    diamond: Math.max(last.diamond, Math.round(interpolate(DIAMONDS, distance))),
  });
}

export function stageRewards(place: Place): Rewards {
  const hero = HEROES[place.distance];
  return { ...(hero && { [heroGoods(hero)]: 1 }), ...PAID.get(place) };
}
