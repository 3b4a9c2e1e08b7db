/** What a stage pays, once. The curves run over a place's `distance`. */
import type { Rewards } from '#game/data/records';
import { type Figure, heroGoods } from './figureIds';
import { along, type Curve } from './numbers';
import type { Place, SectionKind } from './places';
import { levelsWorth } from './teamLevels';

/** Gold and experience in prices of the stage's level. Idle income has to bring the rest. */
const LEVELS_PAID: Curve = { 1: 1.5, 5: 1, 15: 0.5, 20: 0.3, 30: 0.2, 60: 0.15, 120: 0.13, 121: 0.08, 240: 0.06 };
const DIAMONDS: Record<SectionKind, number> = { plain: 5, milestone: 15, boss: 50 };
/** The tutorial needs these two; all other heroes are summoned. */
const HEROES: Record<number, Figure | undefined> = { 1: 'twig', 4: 'ladle' };

export function stageRewards(place: Place): Rewards {
  const income = levelsWorth(along(LEVELS_PAID, place.distance), Math.max(2, place.level));
  return place.endsSection ? { ...heroReward(place), ...income, diamond: DIAMONDS[place.kind] } : income;
}

function heroReward({ distance }: Place): Rewards {
  const hero = HEROES[distance];
  return hero ? { [heroGoods(hero)]: 1 } : {};
}
