/** Which heroes the fight screen lists, and in which order. */
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Hero, Troop } from '#game/data/records';

export interface HeroFilter {
  by: 'campsite' | 'heroType';
  /** 0 lets all through. */
  value: number;
}

type Order = (a: Hero, b: Hero) => number;

const field = ({ uuid }: Hero, name: 'quality' | 'heroType' | 'campsite') => getHeroInfoById(uuid)?.[name] ?? 0;
const byQuality: Order = (a, b) => field(b, 'quality') - field(a, 'quality');
const byStars: Order = (a, b) => b.star - a.star;
const byClass: Order = (a, b) => field(a, 'heroType') - field(b, 'heroType') || a.uuid - b.uuid;

export function listedHeroes({ by, value }: HeroFilter): Hero[] {
  return Data.HeroData.heroes
    .filter((hero) => !value || field(hero, by) === value)
    .sort((a, b) => byQuality(a, b) || byStars(a, b) || byClass(a, b));
}

export function fightingHeroes(troop: Troop): Hero[] {
  return Data.HeroData.heroes
    .filter(({ uuid }) => troop.includes(uuid))
    .sort((a, b) => byStars(a, b) || byQuality(a, b) || byClass(a, b));
}
