/** Idle income. The rates stay on the server; the client gets only the previews and the prices of quick patrols. */
import type { Rewards } from '#game/data/records';
import type { IdlePreviewRow, ShopRefreshRow, Track } from '#game/data/tables';
import { SECTIONS } from './chapters';
import { ROAD } from './places';
import { favouritesBefore } from './roster';
import { levelsWorth } from './teamLevels';

export const IDLE = {
  /** Income stops after so many hours uncollected. */
  limitHours: 12,
  /** A quick patrol pays so many hours at once. */
  quickHours: 2,
  quickPerDay: 5,
  /** Diamonds by the paid quick patrols already made today. */
  quickPrices: [50, 80, 120, 160, 200],
};

/** Cards an hour of each hero that a chapter drops, the best first. Powers of two add up without rounding errors. */
const CARD_RATES = [1 / 8, 1 / 8, 1 / 16, 1 / 16];
const CURRENCIES = ['gold', 'exp'];
const QUICK_PATROL_SHOP = 1;

const stopOf = (track: Track, map: number) => ROAD.find((stop) => stop.track === track && stop.map === map) ?? ROAD[0];

/** Gold and experience an hour. */
export function idleProduction(track: Track, map: number): { gold: number; exp: number } {
  const { chapter } = stopOf(track, map);
  return levelsWorth(chapter.idleLevels, chapter.lastLevel);
}

/** Cards an hour, in fractions, of heroes that the player has by the chapter's start. */
export function idleCards(track: Track, map: number): Rewards {
  const heroes = favouritesBefore(ROAD.indexOf(stopOf(track, map)) * SECTIONS + 1, CARD_RATES.length);
  return Object.fromEntries(heroes.map((goods, rank) => [goods, CARD_RATES[rank]]));
}

const FINDS = ROAD.map(({ track, map }) => [...CURRENCIES, ...Object.keys(idleCards(track, map))]);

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
