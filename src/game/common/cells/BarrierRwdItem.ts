/** The cell of one reward in stage, result and reward panels. A tap does what the panel binds to it. */
import type { Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import type { CommonRewardItem } from '../CommonRewardItem';
import type { GoodsEntry } from '../utils/rewardLists';

export class BarrierRwdItem extends BaseItem<GoodsEntry> {
  icon!: CommonRewardItem;
  /** Marks the share that the privilege programme added. */
  vipNode!: Node;

  onData() {
    this.vipNode.active = this.data.icon.includes('vld@');
    // A copy: the icon strips the key's markers, and a recycled cell would lose its mark.
    this.icon.data = { ...this.data };
  }

  onClickInBarrierView() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.CLICK_BARRIER_RWD, this.icon.data.icon);
  }

  onClickPreview() {
    playClickSound();
    const { icon, num } = this.icon.data;
    showPreviewGoods({ icon, num });
  }
}
