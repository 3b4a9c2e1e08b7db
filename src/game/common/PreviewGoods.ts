/** What a thing is, and how many of it the player has. */
import type { Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { getFragmentInfo, replacePrefix } from '#game/data/goodsKey';
import { ClosableView } from '#game/module/ClosableView';
import type { GoodsRecord } from './cells';
import { goodsInfo } from './previews/goodsInfo';
import type { ItemSummary } from './previews/ItemSummary';
import type { Pieces } from './previews/PiecesBar';

export const PANEL_HEIGHT = { plain: 452, withBar: 512 };
/** These boxes are opened as soon as they are won, so no player owns any. */
const NEVER_OWNED = ['christmasBox', 'yearBox'];

declare module '#game/module/ViewType' {
  interface ViewData {
    PreviewGoods: GoodsRecord;
  }
}

export class PreviewGoods extends ClosableView<GoodsRecord> {
  panel!: Node;
  summary!: ItemSummary;
  pieces!: Pieces;

  onOpen() {
    const goods = this.data;
    goods.icon = replacePrefix(goods.icon);
    this.summary.show(goods, () => goodsInfo(goods.icon));
    this.summary.hasNode.active = !NEVER_OWNED.includes(goods.icon);
    const hasBar = Boolean(goods._isBag && getFragmentInfo(goods.icon));
    this.pieces.node.active = hasBar;
    this.panel.height = hasBar ? PANEL_HEIGHT.withBar : PANEL_HEIGHT.plain;
    if (hasBar) this.pieces.show(goods, String);
  }

  registerEvent() {
    this.listen(EventConst.RECORDS_CHANGED, this.onOpen);
  }
}
