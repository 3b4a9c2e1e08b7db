/** The goods behind a pack's choices. */
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { getPayGoodChoicesById } from '#game/data/lookups/purchases';
import type { ChoiceSlot } from '#game/rules/offers';

/** Nothing while the slot has no pick, or one that it does not offer. */
export function goodsOfPick({ ids, counts }: ChoiceSlot, pick = 0): GoodsEntry | undefined {
  const icon = ids.includes(pick) ? getPayGoodChoicesById(pick)?.rewardType : undefined;
  return icon ? { icon, num: counts[ids.indexOf(pick)] } : undefined;
}
