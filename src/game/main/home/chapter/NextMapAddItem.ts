/** One kind of goods that the patrol finds in the new chapter. */
import type { Node } from '#engine';
import type { CommonRewardItem } from '#game/common/cells';
import { BaseItem } from '#game/module/BaseItem';

export interface Find {
  icon: string;
  isNew: boolean;
}

export class NextMapAddItem extends BaseItem<Find> {
  rwd!: CommonRewardItem;
  newNode!: Node;

  onData() {
    this.rwd.data = { icon: this.data.icon, num: 0 };
    this.newNode.active = this.data.isNew;
  }
}
