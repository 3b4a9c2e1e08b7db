/** The goods behind a pack's choices. */
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { getPayGoodChoicesById } from '#game/data/lookups/purchases';
import type { ChoiceSlot } from '#game/rules/offers';

/** The goods that are chosen for a slot. Undefined if there are none, or if the slot does not offer them. */
export function goodsOfPick({ ids, counts }: ChoiceSlot, pick = 0): GoodsEntry | undefined {
  const icon = ids.includes(pick) ? getPayGoodChoicesById(pick)?.rewardType : undefined;
  return icon ? { icon, num: counts[ids.indexOf(pick)] } : undefined;
}
