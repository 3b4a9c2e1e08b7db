/** Holds a goods icon in a list's template. */
import { BaseItem } from '#game/module/BaseItem';
import type { CommonRewardItem, GoodsRecord } from '../CommonRewardItem';

export class CommonRewardItemTemp extends BaseItem<GoodsRecord | undefined> {
  /** Hidden until the first record comes. */
  icon!: CommonRewardItem;

  get isHideClick() {
    return this.icon.isHideClick;
  }
  set isHideClick(value: boolean) {
    this.icon.isHideClick = value;
  }

  onData() {
    const { data, icon } = this;
    if (!data) return;
    // A list that begins without previews stays without them.
    if (!icon.node.active && data._isHideClick) icon.ClickGoods?.destroy();
    icon.node.active = true;
    icon.data = data;
    this.isHideClick = Boolean(data._isHideClick);
  }
}
