/** The lists of the hero tab: which heroes they hold, and in what order. */
import { Data } from '#game/data/Data';
import { getHeroInfoById } from '#game/data/lookups/heroes';
import type { Hero } from '#game/data/records';
import { ShowListType, type ShownHero } from '../shownHero';

export interface HeroFilter {
  by: 'heroType' | 'campsite';
  /** A class or a camp; 0 for all. */
  value: number;
}

export const qualityOf = ({ uuid }: Hero) => getHeroInfoById(uuid)?.quality ?? 1;
const classOf = ({ uuid }: Hero) => getHeroInfoById(uuid)?.heroType ?? 0;

export function rosterList({ by, value }: HeroFilter): ShownHero[] {
  return Data.HeroData.heroes
    .filter(({ uuid }) => value === 0 || getHeroInfoById(uuid)?.[by] === value)
    .map((hero) => ({ ...hero, showListType: ShowListType.Roster }))
    .sort((a, b) => qualityOf(b) - qualityOf(a) || b.star - a.star || classOf(a) - classOf(b) || a.uuid - b.uuid);
}

export function collectionList(): ShownHero[] {
  return Data.HeroAtlasData.map((hero) => ({ ...hero, showListType: ShowListType.Collection })).sort(
    (a, b) => qualityOf(b) - qualityOf(a) || classOf(a) - classOf(b) || a.uuid - b.uuid,
  );
}
