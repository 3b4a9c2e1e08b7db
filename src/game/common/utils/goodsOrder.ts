/** The order in which rewards and artifacts are listed. */

import { numberAfter, replacePrefix } from '#game/data/goodsKey';
import { getArtifactDataByUid, getArtifactInfoById } from '#game/data/lookups/artifacts';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import type { GoodsEntry, RewardEntry } from './rewardLists';

/** Dust, or one of the player's artifacts, whose `num` is then its uuid. `sortArtifact` fills the other fields. */
export interface ArtifactEntry extends GoodsEntry {
  type?: number;
  order?: number;
  third?: number;
  fourth?: number;
  fifth?: number;
  isWear?: boolean;
}

export enum ArtifactOrder {
  WorstFirst = 0,
  WornThenBest = 1,
  BestFirst = 2,
}

/** Sorts in place. Goods without a row go last. */
export function sortRwd<Entry extends RewardEntry>(entries: Entry[]) {
  const rank = ({ icon }: Entry) => getGoodsInfoByType(replacePrefix(icon))?.sort ?? Number.MAX_SAFE_INTEGER;
  return entries.sort((a, b) => rank(a) - rank(b) || (a.valdor ?? 0) - (b.valdor ?? 0) || (a.vip ?? 0) - (b.vip ?? 0));
}

/** Sorts in place. Dust stands before all artifacts but the worn ones. */
export function sortArtifact<Entry extends ArtifactEntry>(entries: Entry[], mode = ArtifactOrder.WornThenBest) {
  for (const entry of entries) Object.assign(entry, sortFields(entry));
  return entries.sort((a, b) => {
    const by = (field: Exclude<keyof ArtifactEntry, 'icon'>) => Number(a[field] ?? 0) - Number(b[field] ?? 0);
    const worth = by('order') || by('third') || by('fourth');
    if (mode === ArtifactOrder.WorstFirst) return by('type') || worth;
    if (mode === ArtifactOrder.BestFirst) return by('type') || -worth;
    return -by('isWear') || by('type') || -worth || -by('fifth');
  });
}

function sortFields({ icon, num }: GoodsEntry): Partial<ArtifactEntry> {
  if (icon.includes('dust')) return { type: 1, order: numberAfter('dust', icon) };
  const owned = getArtifactDataByUid(num);
  const row = owned && getArtifactInfoById(owned.artifactId);
  return {
    type: 2,
    order: row?.quality,
    third: owned?.level,
    fourth: row?.artifactId,
    fifth: num,
    isWear: Boolean(owned?.hero),
  };
}
