/** Loads the figures of a fight, which on a slow line come later than the server's answer. */
import { assets } from '#engine';
import { waitAtMost } from '#game/base/withTimeout';
import { getHeroSpine } from '#game/common/utils/assetPaths';
import { getHeroInfoById } from '#game/data/lookups/heroes';

/** How long a fight waits for its figures: enough for ten on a slow line. A download that hangs fails much later. */
const PATIENCE_MS = 10_000;

const pathsOf = (heroIds: readonly number[]) =>
  heroIds.flatMap((id) => getHeroInfoById(id) ?? []).map(({ uuid, animation }) => getHeroSpine(uuid, animation));

/** Never fails: if a figure did not load, the field tells the player. */
export async function loadFigures(heroIds: readonly number[]) {
  const loads = pathsOf(heroIds).map((path) => assets.loadSkeleton(path));
  await waitAtMost(Promise.allSettled(loads), PATIENCE_MS);
}

/** Loads the figures of the next troop, after those of the present fight. */
export function preloadFigures(heroIds: readonly number[]) {
  for (const path of pathsOf(heroIds)) assets.loadSkeletonAhead(path);
}
