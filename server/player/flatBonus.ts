/** Bonuses that the client shows as plain numbers. They grow with the heroes, or they would soon mean nothing. */
import { ORDINARY_HERO } from '#config/heroes';
import { parFactor } from '#config/par';
import { levelFactor } from '#game/rules/heroAttributes';
import { distanceOf } from './campaign';
import type { Player } from './Player';

/** A share of an ordinary hero's life and attack at the player's progress. Changing the troop never lowers it. */
export function flatBonus(player: Player, share: number) {
  const factor = share * levelFactor(player.level) * parFactor('stars', distanceOf(player));
  return { life: Math.ceil(ORDINARY_HERO.life * factor), attack: Math.ceil(ORDINARY_HERO.attack * factor) };
}
