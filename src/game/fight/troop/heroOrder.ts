/** The player's heroes in a fight, in the order in which the screen lists them. */
import { CAMP } from '#game/battle/rules/constants';
import type { Fight } from '#game/battle/rules/Fight';
import { byClass, byQuality, byStars } from '#game/common/heroFilter/heroOrder';
import { Data } from '#game/data/Data';
import type { Hero } from '#game/data/records';

export function fightingHeroes(fight: Fight): Hero[] {
  const { troop } = fight.side(CAMP.MINE);
  return Data.HeroData.heroes
    .filter(({ uuid }) => troop.includes(uuid))
    .sort((a, b) => byStars(a, b) || byQuality(a, b) || byClass(a, b));
}
