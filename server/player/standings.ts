/** How far a player has come. Unlike deeds, standings are read and not counted. */
import { keepers } from '../core/Keeper';
import { distanceOf } from './campaign';
import { heroRecords } from './heroes';
import type { Player } from './Player';
import { powerOf } from './troops';

const STANDINGS = {
  /** Sections cleared, through all tracks. */
  stage: (player: Player) => distanceOf(player),
  level: (player: Player) => player.level,
  /** The power of all heroes, as the top bar shows it. */
  power: (player: Player) => powerOf(heroRecords(player)),
  stars: (player: Player) => player.heroes.reduce((sum, hero) => sum + hero.star, 0),
  heroes: (player: Player) => player.heroes.length,
};

/** Those that `STANDINGS` lacks come from their features' keepers, and are 0 without them. */
export type Standing = keyof typeof STANDINGS | 'towerFloor' | 'eliteStars';

export function standing(player: Player, name: Standing): number {
  const readers = [STANDINGS, ...keepers().map(({ standings }) => standings)];
  const byName = (reader?: { [Name in Standing]?: (player: Player) => number }) => reader?.[name];
  return readers.map(byName).find(Boolean)?.(player) ?? 0;
}
