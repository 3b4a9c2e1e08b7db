/** Other players, as rankings and cards show them. */
import type { Id } from '../lookups/rows';
import type { ArtifactInstance } from './backpack';
import type { Troop } from './common';
import type { Hero } from './hero';

export interface PlayerCard {
  /** The player's id; 0 or less if no details can be shown. */
  u: Id;
  /** The portrait: a hero id or the address of a picture. */
  h: number | string;
  /** The name. */
  n: string;
  /** The team level. */
  g: number;
  /** The power. */
  p: number;
  /** The main troop. */
  t: Troop;
  /** The stars of the troop's heroes by slot. */
  s: number[];
  /** The levels of the heroes' equipment by slot. */
  e: number[][];
  /** The guild's name. */
  crops?: string;
}

export interface RankedPlayer extends PlayerCard {
  /** 0 or less for no place. */
  rank: number;
  score: number;
  zone?: number | string;
}

export interface OtherHero {
  hero: Hero;
  artifact?: Partial<ArtifactInstance>;
  level: number;
}
