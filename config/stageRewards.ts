/** What a stage pays, once. The curves run over a place's `distance`. */
import type { Rewards } from '#game/data/records';
import { heroGoods } from './figureIds';
import { along, type Curve } from './numbers';
import type { Place, SectionKind } from './places';
import { favouritesBefore } from './roster';
import { levelsWorth } from './teamLevels';

/** Gold and experience in prices of the stage's level. Idle income has to bring the rest. */
const LEVELS_PAID: Curve = { 1: 1.5, 5: 1, 15: 0.5, 20: 0.3, 30: 0.22, 120: 0.18 };
const DIAMONDS: Record<SectionKind, number> = { plain: 5, milestone: 15, boss: 50 };
/** A late newcomer brings cards of itself, or it could never catch up with the troop. */
const NEWCOMER_COPIES: Curve = { 15: 1, 30: 4, 120: 28 };
/** A section that brings no new hero brings cards of the player's favourites, in turn. */
const CARDS: Curve = { 1: 1, 30: 1, 120: 3 };
const FAVOURITES = 11;
const FIRST_CARD_AT = 3;

export function stageRewards(place: Place): Rewards {
  const income = levelsWorth(along(LEVELS_PAID, place.distance), Math.max(2, place.level));
  return place.endsSection ? { ...heroReward(place), ...income, diamond: DIAMONDS[place.kind] } : income;
}

function heroReward({ chapter, largeLevel, distance }: Place): Rewards {
  const newcomer = chapter.joins[largeLevel];
  if (newcomer) return { [heroGoods(newcomer)]: Math.round(along(NEWCOMER_COPIES, distance)) };
  if (distance < FIRST_CARD_AT) return {};
  const favourites = favouritesBefore(distance, FAVOURITES);
  return { [favourites[distance % favourites.length]]: Math.round(along(CARDS, distance)) };
}
