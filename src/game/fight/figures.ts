/** On a slow line the figures come later than the server's word. */
import { assets } from '#engine';
import { awaitAtMost } from '#game/base/patience';
import { getHeroSpine } from '#game/common/utils/assetPaths';
import { getHeroInfoById } from '#game/data/lookups/heroes';

/** Enough for ten on a slow line. A download that hangs takes far longer to give up. */
const PATIENCE_MS = 10_000;

/** Never fails: of a figure that did not come, the field tells the player. */
export async function loadFigures(heroIds: readonly number[]) {
  const rows = heroIds.flatMap((id) => getHeroInfoById(id) ?? []);
  const loads = rows.map(({ uuid, animation }) => assets.loadSkeleton(getHeroSpine(uuid, animation)));
  await awaitAtMost(PATIENCE_MS, Promise.allSettled(loads));
}
