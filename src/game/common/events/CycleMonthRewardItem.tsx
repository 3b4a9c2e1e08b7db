/** A reward of an event's row: ringed while it can be claimed, ticked once it is. */
import { ref } from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import { Prize, PrizeItem } from '../cells';
import type { GoodsEntry } from '../utils/rewardLists';
import { Box } from '../widgets';

export interface MarkedGoods extends GoodsEntry {
  canGet?: boolean;
  /** Whether the reward is claimed. */
  geted?: boolean;
  _isHideClick?: boolean;
}

export class CycleMonthRewardItem extends BaseItem<MarkedGoods> {
  prize!: PrizeItem;

  onData() {
    const { icon, num, canGet, geted, _isHideClick = false } = this.data;
    this.prize.data = { icon, num, state: geted ? 'taken' : canGet ? 'ready' : 'ahead' };
    this.prize.goods.isHideClick = _isHideClick;
  }
}

/** For the `item` of `Cells` or a `List`. */
export function MarkedReward({ size = 88 }: { size?: number }) {
  const prize = ref(PrizeItem);
  return (
    <Box name="reward" w={size} h={size}>
      <CycleMonthRewardItem prize={prize} />
      <Prize item={prize} size={size} />
    </Box>
  );
}
