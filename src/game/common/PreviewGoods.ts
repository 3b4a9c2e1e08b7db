/** What a thing is, and how many of it the player has. */
import type { Label, Node, ProgressBar } from '#engine';
import { getFragmentInfo, replacePrefix } from '#game/data/goodsKey';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import { ClosableView } from '#game/module/ClosableView';
import type { GoodsRecord } from './cells';
import { goodsInfo } from './previews/goodsInfo';
import type { ItemSummary } from './previews/ItemSummary';
import type { BarLook } from './widgets';

export const PANEL_HEIGHT = { plain: 452, withBar: 512 };
/** They are opened when they are won, so nobody owns any. */
const NEVER_OWNED = ['christmasBox', 'yearBox'];

declare module '#game/module/ViewType' {
  interface ViewData {
    PreviewGoods: GoodsRecord;
  }
}

export class PreviewGoods extends ClosableView<GoodsRecord> {
  panel!: Node;
  summary!: ItemSummary;
  fragCnt!: Label;
  fragProgress!: ProgressBar;
  fragProgressBar!: BarLook;

  onOpen() {
    const goods = this.data;
    goods.icon = replacePrefix(goods.icon);
    this.summary.show(goods, goodsInfo(goods.icon));
    this.summary.hasNode.active = !NEVER_OWNED.includes(goods.icon);
    const hasBar = Boolean(goods._isBag && getFragmentInfo(goods.icon));
    this.fragProgress.node.active = hasBar;
    this.panel.height = hasBar ? PANEL_HEIGHT.withBar : PANEL_HEIGHT.plain;
    if (hasBar) this.showPieces(Math.max(0, goods.num), getGoodsInfoByType(goods.icon)?.redType ?? 0);
  }

  private showPieces(have: number, need: number) {
    this.fragCnt.string = `${have}/${need}`;
    this.fragProgress.progress = need > 0 ? Math.min(1, have / need) : 0;
    this.fragProgressBar.paint = have > 0 && have >= need ? 'green' : 'blue';
  }
}
