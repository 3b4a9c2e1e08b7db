/** The order in which the fight screen lists those who fight. */
import { byClass, byQuality, byStars } from '#game/common/heroFilter/heroOrder';
import { Data } from '#game/data/Data';
import type { Hero, Troop } from '#game/data/records';

export function fightingHeroes(troop: Troop): Hero[] {
  return Data.HeroData.heroes
    .filter(({ uuid }) => troop.includes(uuid))
    .sort((a, b) => byStars(a, b) || byQuality(a, b) || byClass(a, b));
}
