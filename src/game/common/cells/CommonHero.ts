/** One slot of another player's team. */
import type { Node } from '#engine';
import { BaseItem } from '#game/module/BaseItem';
import { headRecord } from './CommonHeroItemTemp';
import type { HeroItem } from './HeroItem';

export interface TeamSlot {
  /** 0 or missing is an empty slot. */
  id?: number;
  star: number;
  /** The level of each piece; 0 where none is worn. */
  equip?: number[];
  lv: number;
  isDie?: boolean;
}

export class CommonHero extends BaseItem<TeamSlot> {
  head!: HeroItem;
  hasNode!: Node;
  notHasNode!: Node;

  onData() {
    const { id, star, lv, equip, isDie } = this.data;
    const worn = equip?.map((level) => (level >= 1 ? level : null));
    const record = id ? headRecord(id, { level: lv, star, equip: worn }) : undefined;
    this.hasNode.active = record !== undefined;
    this.notHasNode.active = record === undefined;
    if (!record) return;
    this.head.data = record;
    this.head.cardNode.node.grey = Boolean(isDie);
  }
}
