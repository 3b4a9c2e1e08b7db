/** One place in the grid of patrol rewards; `null` leaves it empty. */
import type { Node } from '#engine';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import type { RewardEntry } from '#game/common/utils/rewardLists';
import { BaseItem } from '#game/module/BaseItem';

export class OnhookItem extends BaseItem<RewardEntry | null> {
  earned!: Node;
  goods!: CommonRewardItem;
  /** The badges of goods that a bonus has added. */
  vipNode!: Node;
  valdorNode!: Node;

  onData() {
    const entry = this.data;
    this.earned.active = Boolean(entry);
    if (!entry) return;
    this.goods.data = { icon: entry.icon, num: entry.num };
    this.vipNode.active = entry.vip === 1;
    this.valdorNode.active = entry.valdor === 1 && !entry.vip;
  }
}
