/** What a stage pays, once. */
import type { Rewards } from '#game/data/records';
import { heroGoods } from './figureIds';
import { along, type Curve } from './numbers';
import { PLACES, type Place, type SectionKind } from './places';
import { START } from './start';
import { levelsWorth } from './teamLevels';

/** Gold and experience in prices of the stage's level, over a place's `distance`. Idle income has to bring the rest. */
const LEVELS_PAID: Curve = { 1: 1.5, 5: 1, 15: 0.5, 30: 0.35, 120: 0.25 };
const DIAMONDS: Record<SectionKind, number> = { plain: 10, milestone: 30, boss: 100 };
/** A section that brings no new hero brings cards of one of the latest to have joined. */
const CARDS: Curve = { 1: 1, 30: 1, 120: 3 };
const LATEST_HEROES = 8;
const FIRST_CARD_AT = 3;

export function stageRewards(place: Place): Rewards {
  const income = levelsWorth(along(LEVELS_PAID, place.distance), Math.max(2, place.level));
  return place.endsSection ? { ...heroReward(place), ...income, diamond: DIAMONDS[place.kind] } : income;
}

function heroReward({ chapter, largeLevel, distance }: Place): Rewards {
  const newcomer = chapter.joins[largeLevel];
  if (newcomer) return { [heroGoods(newcomer)]: 1 };
  if (distance < FIRST_CARD_AT) return {};
  const latest = heroesBefore(distance).slice(-LATEST_HEROES);
  return { [latest[distance % latest.length]]: Math.round(along(CARDS, distance)) };
}

function heroesBefore(distance: number): string[] {
  const joined = PLACES.filter((place) => place.distance < distance && place.endsSection).flatMap(
    ({ chapter, largeLevel }) => chapter.joins[largeLevel] ?? [],
  );
  return [...START.heroes.map((id) => `hero_${id}`), ...joined.map(heroGoods)];
}
