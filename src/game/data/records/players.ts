/** Other players, as rankings and cards show them. */
import type { Id } from '../lookups/rows';
import type { ArtifactInstance } from './backpack';
import type { Troop } from './common';
import type { Hero } from './hero';

export interface PlayerCard {
  /** Id (0 or less for somebody without details), head, name, team level and power. */
  u: Id;
  h: number | string;
  n: string;
  g: number;
  p: number;
  /** The main troop and, slot by slot, its stars and the levels of its equipment. */
  t: Troop;
  s: number[];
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
