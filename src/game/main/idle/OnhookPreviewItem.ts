/** Goods that a patrol can find. An arrow hops on those that get better. */
import { type Node, tween } from '#engine';
import type { CommonRewardItem } from '#game/common/CommonRewardItem';
import { BaseItem } from '#game/module/BaseItem';
import { playAppear } from '#game/module/list/appear';

export interface Find {
  /** Left out for an empty place. */
  icon?: string;
  isUp: boolean;
}

export class OnhookPreviewItem extends BaseItem<Find> {
  find!: Node;
  rwd!: CommonRewardItem;
  upNode!: Node;

  override start() {
    const { y } = this.upNode;
    tween(this.upNode)
      .to(0.3, { y: y + 6 })
      .to(0.6, { y })
      .to(0.3, { y: y + 3 })
      .repeatForever()
      .start();
  }

  onData() {
    const { icon, isUp } = this.data;
    this.find.active = icon !== undefined;
    if (icon) this.rwd.data = { icon, num: 0 };
    this.upNode.active = isUp;
    playAppear(this);
  }
}
