/** On a slow line the figures come later than the server's word. */
import { assets } from '#engine';
import { getHeroSpine } from '#game/common/utils/assetPaths';
import { getHeroInfoById } from '#game/data/lookups/heroes';

/** Never fails: of a figure that did not come, the field tells the player. */
export async function loadFigures(heroIds: readonly number[]) {
  const rows = heroIds.flatMap((id) => getHeroInfoById(id) ?? []);
  await Promise.allSettled(rows.map(({ uuid, animation }) => assets.loadSkeleton(getHeroSpine(uuid, animation))));
}
