/** Fills the head of a dialog about one kind of goods. */
import { Component, type Label, type Node } from '#engine';
import type { CommonRewardItem, GoodsRecord } from '../cells';
import type { GoodsInfo } from './goodsInfo';

export class ItemSummary extends Component {
  icon!: CommonRewardItem;
  nameLab!: Label;
  descLab!: Label;
  hasLab!: Label;
  hasNode!: Node;

  show(goods: GoodsRecord, { name, description, owned }: GoodsInfo) {
    this.icon.data = { ...goods, _isBag: false };
    this.nameLab.string = name;
    this.descLab.string = description;
    this.hasLab.string = owned;
  }
}
