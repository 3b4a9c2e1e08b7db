/** Which of the player's heroes a list holds, and in which order. */
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Hero } from '#game/data/records';

export interface HeroFilter {
  by: 'campsite' | 'heroType';
  /** 0 lets all through. */
  value: number;
}

type Order = (a: Hero, b: Hero) => number;

const field = ({ uuid }: Hero, name: 'quality' | 'heroType' | 'campsite') => getHeroInfoById(uuid)?.[name] ?? 0;

export const qualityOf = (hero: Hero) => field(hero, 'quality');
export const byQuality: Order = (a, b) => qualityOf(b) - qualityOf(a);
export const byStars: Order = (a, b) => b.star - a.star;
export const byClass: Order = (a, b) => field(a, 'heroType') - field(b, 'heroType') || a.uuid - b.uuid;

export function listedHeroes({ by, value }: HeroFilter): Hero[] {
  return Data.HeroData.heroes
    .filter((hero) => !value || field(hero, by) === value)
    .sort((a, b) => byQuality(a, b) || byStars(a, b) || byClass(a, b));
}
