/** Idle income. The rates stay on the server; the client gets only the previews and the prices of quick patrols. */
import type { Rewards } from '#game/data/records';
import type { IdlePreviewRow, ShopRefreshRow, Track } from '#game/data/tables';
import { ROAD } from './places';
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

/** Besides gold and experience, an hour. */
export const IDLE_FINDS: Rewards = { soulStone3: 1 };
const CURRENCIES = ['gold', 'exp'];
const QUICK_PATROL_SHOP = 1;

const stopOf = (track: Track, map: number) => ROAD.find((stop) => stop.track === track && stop.map === map) ?? ROAD[0];

/** Gold and experience an hour. */
export function idleProduction(track: Track, map: number): { gold: number; exp: number } {
  const { chapter } = stopOf(track, map);
  return levelsWorth(chapter.idleLevels, chapter.lastLevel);
}

const FINDS = ROAD.map(() => [...CURRENCIES, ...Object.keys(IDLE_FINDS)]);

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
