/** Fills the head of a dialog about one kind of goods. */
import { Component, type Label, type Node } from '#engine';
import { write } from '#game/i18n/i18nUtil';
import type { CommonRewardItem, GoodsRecord } from '../cells';
import type { GoodsInfo } from './goodsInfo';

export class ItemSummary extends Component {
  icon!: CommonRewardItem;
  nameLab!: Label;
  descLab!: Label;
  hasLab!: Label;
  hasNode!: Node;

  /** `info` is asked again after a language switch. */
  show(goods: GoodsRecord, info: () => GoodsInfo) {
    this.icon.data = { ...goods, _isBag: false };
    write(this.nameLab, () => info().name);
    write(this.descLab, () => info().description);
    write(this.hasLab, () => info().owned);
  }
}
