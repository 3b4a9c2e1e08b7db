/** Idle income. The rates stay on the server; the client gets only the previews and the prices of quick patrols. */
import type { Rewards } from '#game/data/records';
import type { IdlePreviewRow, ShopRefreshRow, Track } from '#game/data/tables';
import { MILESTONE_EVERY, SECTIONS_PER_CHAPTER } from './chapters';
import { ROAD } from './places';
import { levelsWorth } from './teamLevels';

export const IDLE = {
  /** Income that nobody collects stops after this many hours. */
  limitHours: 12,
  /** The hours of income that a quick patrol pays at once. */
  quickHours: 2,
  quickPerDay: 3,
  /** The diamonds for each further paid quick patrol of a day. */
  quickPrices: [50, 80, 120],
};

/** What an hour brings besides gold and experience. */
export const IDLE_FINDS: Rewards = { soulStone3: 1 };
/**
 * The irons that an hour brings, each between two chapters, which are counted along `ROAD`. All rates are multiples of
 * an eighth, which add up without rounding errors.
 */
const IRONS = [
  { goods: 'blue', hourly: 1.25, from: 2, until: 8 },
  { goods: 'purple', hourly: 0.375, from: 4, until: 13 },
  { goods: 'yellow', hourly: 0.25, from: 8, until: 13 },
  { goods: 'yellow', hourly: 0.375, from: 14, until: ROAD.length },
];
const CURRENCIES = ['gold', 'exp'];
const QUICK_PATROL_SHOP = 1;

const stopOf = (track: Track, map: number) => ROAD.find((stop) => stop.track === track && stop.map === map) ?? ROAD[0];

const HOURLY = ROAD.map(({ chapter }) => levelsWorth(chapter.idleLevels, chapter.lastLevel));

/** Gold and experience per hour. They rise after every milestone, towards what the next chapter pays. */
export function idleProduction(track: Track, map: number, section = 1): { gold: number; exp: number } {
  const stop = ROAD.indexOf(stopOf(track, map));
  // The last chapter has no next one, so its income rises as in the chapter before.
  const rise = Math.min(stop, ROAD.length - 2);
  const way = (Math.floor((section - 1) / MILESTONE_EVERY) * MILESTONE_EVERY) / SECTIONS_PER_CHAPTER;
  const rate = (key: 'gold' | 'exp') =>
    Math.round(HOURLY[stop][key] * (HOURLY[rise + 1][key] / HOURLY[rise][key]) ** way);
  return { gold: rate('gold'), exp: rate('exp') };
}

export function idleFinds(track: Track, map: number): Rewards {
  const stop = ROAD.indexOf(stopOf(track, map)) + 1;
  const irons = IRONS.filter(({ from, until }) => from <= stop && stop <= until);
  return { ...IDLE_FINDS, ...Object.fromEntries(irons.map(({ goods, hourly }) => [goods, hourly])) };
}

const FINDS = ROAD.map(({ track, map }) => [...CURRENCIES, ...Object.keys(idleFinds(track, map))]);

export const hangupFrontShows: IdlePreviewRow[] = ROAD.map(({ track, map }, index) => {
  const [before = [], now, next = []] = [FINDS[index - 1], FINDS[index], FINDS[index + 1]];
  return {
    id: index + 1,
    copyType: [track, map],
    nowProp: now,
    nextProp: next,
    nextPropPromote: next.map((goods) => Number(CURRENCIES.includes(goods) || !now.includes(goods))),
    upgradeProp: now,
    upgradePropNew: now.map((goods) => Number(!before.includes(goods))),
  };
});

export const shopRefresh: ShopRefreshRow[] = [{ id: QUICK_PATROL_SHOP, diamondConsume: IDLE.quickPrices }];
