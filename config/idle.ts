/** Idle income. The rates stay on the server; the client gets only the previews and the prices of quick patrols. */
import type { IdlePreviewRow, ShopRefreshRow, Track } from '#game/data/tables';
import { ROAD } from './places';
import { levelsWorth } from './teamLevels';

export const IDLE = {
  /** Income stops after so many hours uncollected. */
  limitHours: 12,
  /** A quick patrol pays so many hours at once. */
  quickHours: 2,
  quickPerDay: 3,
  /** Diamonds by the paid quick patrols already made today. */
  quickPrices: [50, 100, 200],
};

const GOODS = ['gold', 'exp'];
const QUICK_PATROL_SHOP = 1;

/** Gold and experience an hour. */
export function idleProduction(track: Track, map: number): { gold: number; exp: number } {
  const { chapter } = ROAD.find((stop) => stop.track === track && stop.map === map) ?? ROAD[0];
  return levelsWorth(chapter.idleLevels, chapter.lastLevel);
}

export const hangupFrontShows: IdlePreviewRow[] = ROAD.map(({ track, map }, index) => {
  const nextProp = index + 1 < ROAD.length ? GOODS : [];
  return {
    id: index + 1,
    copyType: [track, map],
    nowProp: GOODS,
    nextProp,
    nextPropPromote: nextProp.map(() => 1),
    upgradeProp: GOODS,
    upgradePropNew: GOODS.map(() => 0),
  };
});

export const shopRefresh: ShopRefreshRow[] = [{ id: QUICK_PATROL_SHOP, diamondConsume: IDLE.quickPrices }];
