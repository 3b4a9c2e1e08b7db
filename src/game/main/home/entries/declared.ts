/** The entries that the features declare, and which of them the player gets to see. */
import type { HomeEntry } from '#game/common/homeEntry';
import { Data } from '#game/data/Data';
import { isAuditHide } from '#game/platform/Platform';

export const declaredEntries = Object.values(
  import.meta.glob<HomeEntry>('/src/game/**/*.entry.{ts,tsx}', { eager: true, import: 'default' }),
);

/** Whether an entry may show. The left column sells things, so it is hidden while a store reviews the game. */
export function isAvailable({ place, isShown = () => true }: HomeEntry) {
  return !(place.area === 'left' && isAuditHide()) && Boolean(isShown());
}

/** The visible entries of an area, in their order. */
export function shownEntries(area: HomeEntry['place']['area']) {
  return declaredEntries
    .filter((entry) => entry.place.area === area && turnOf(entry) !== undefined && isAvailable(entry))
    .sort((a, b) => (turnOf(a) ?? 0) - (turnOf(b) ?? 0));
}

/** An entry's position in its area; undefined if the configuration has switched it off. */
function turnOf({ place }: HomeEntry) {
  if (place.area === 'door') return 0;
  if (place.area !== 'left') return place.turn;
  return Data.functionOrderConfig.find(({ id, hide }) => id === place.id && hide === 1)?.functionSort;
}
