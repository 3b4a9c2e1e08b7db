/** One slot of the line-up: a hero's id, or 0 for nobody. */
import type { Node } from '#engine';
import { type HeroItem, ownHeadRecord } from '#game/common/cells';
import { BaseItem } from '#game/module/BaseItem';

export class SettingCardItem extends BaseItem<number> {
  head!: HeroItem;
  notHasNode!: Node;

  onData() {
    const record = ownHeadRecord(this.data);
    this.head.node.active = Boolean(record);
    this.notHasNode.active = !record;
    if (record) this.head.data = record;
  }
}
