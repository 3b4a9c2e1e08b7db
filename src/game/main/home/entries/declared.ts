/** The entries that the features declare, and which of them the player gets to see. */
import type { HomeEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { isAuditHide } from '#game/platform/Platform';

export const declaredEntries = Object.values(
  import.meta.glob<HomeEntry>('/src/game/**/*.entry.{ts,tsx}', { eager: true, import: 'default' }),
);

/** The left column is about money, so the store's review sees none of it. */
export function isAvailable({ place, isShown = () => true }: HomeEntry) {
  return !(place.area === 'left' && isAuditHide()) && Boolean(isShown());
}

/** In the order in which they stand. */
export function shownEntries(area: HomeEntry['place']['area']) {
  return declaredEntries
    .filter((entry) => entry.place.area === area && turnOf(entry) !== undefined && isAvailable(entry))
    .sort((a, b) => (turnOf(a) ?? 0) - (turnOf(b) ?? 0));
}

/** Nothing for an entry that the configuration has switched off. */
function turnOf({ place }: HomeEntry) {
  if (place.area === 'door') return 0;
  if (place.area !== 'left') return place.turn;
  return Data.functionOrderConfig.find(({ id, hide }) => id === place.id && hide === 1)?.functionSort;
}
