/** What can be chosen from a box. A tap on a choice tells more about it. */
import { clamp, type Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { getGoodsPropInfoByType } from '#game/data/lookups/goods';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import type { GoodsRecord } from './cells';
import { goodsRowInfo } from './previews/goodsInfo';
import type { ItemSummary } from './previews/ItemSummary';
import { rewardDataToList } from './utils/rewardLists';
import { color } from './widgets';

/** More rows than `mostRows` scroll; the half row shows that they do. */
const CHOICES = { columns: 4, rowHeight: 140, mostRows: 3.5, padding: 22 };
const PANEL_WITHOUT_CHOICES = 414;
const HERO_BOX_INK = '#D17970';

declare module '#game/module/ViewType' {
  interface ViewData {
    PreviewGoodsExchange: GoodsRecord;
    PreviewGoodsExchange2: GoodsRecord;
  }
}

export class PreviewGoodsExchange extends ClosableView<GoodsRecord> {
  panel!: Node;
  summary!: ItemSummary;
  exchangeBaseList!: BaseList<GoodsRecord>;

  onOpen() {
    const box = getGoodsPropInfoByType(this.data.icon);
    this.summary.show(this.data, () => goodsRowInfo(this.data.icon));
    this.summary.nameLab.color = box?.heroId ? HERO_BOX_INK : color.white;
    const choices = rewardDataToList(box?.boxGoods, box?.basicsNum);
    const rows = clamp(Math.ceil(choices.length / CHOICES.columns), 1, CHOICES.mostRows);
    this.panel.height = PANEL_WITHOUT_CHOICES + rows * CHOICES.rowHeight + CHOICES.padding;
    this.exchangeBaseList.refreshItems(choices);
  }

  registerEvent() {
    this.listen(EventConst.RECORDS_CHANGED, this.onOpen);
  }
}

/** The same under a key of its own, so that a box inside a box can open over the first. */
export class PreviewGoodsExchange2 extends PreviewGoodsExchange {}
