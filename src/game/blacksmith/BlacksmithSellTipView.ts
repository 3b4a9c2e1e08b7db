/** Sells a ware that stands on a shelf. */

import type { Label, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardFly } from '#game/module/services/mainMenu';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { paintName, saleIcon, wareOf } from './looks';
import type { WareCell } from './parts/WareCell';
import { placesOf, raise } from './state';

/** Where a ware stands: its kind, and its place on that shelf from 0. */
export interface ShelfAddress {
  typeId: number;
  equipIdx: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithSellTipView: ShelfAddress;
  }
}

export class BlacksmithSellTipView extends ClosableView<ShelfAddress> {
  cell!: WareCell;
  title!: Label;
  coin!: Sprite;
  price!: Label;

  private readonly selling = new RequestLock({ blocksInput: true });

  onOpen() {
    const { id, pr = 0 } = placesOf(this.data.typeId)[this.data.equipIdx] ?? {};
    if (!id) return this.close();
    const row = wareOf({ uuid: id });
    this.cell.show(row);
    i18nUtil.t(this.title, row.name);
    paintName(this.title, row.equipQuality);
    this.coin.path = saleIcon(row);
    this.price.string = String(pr);
  }

  registerEvent() {
    this.follow(['smithyShelfInfo'], this.onOpen);
  }

  onClickBtnSell() {
    playClickSound();
    const { typeId, equipIdx } = this.data;
    const onSold = expecting({ rewards }, (answer) => {
      showRewardFly(answer.rewards);
      updateData(answer);
      raise(EventConst.BLACKSMITH_SALE_SHELF_EQUIP);
      EventCenter.dispatchEvent(EventConst.BLACKSMITH_SALE_SHELF_EQUIP_ANI, { typeId, equipIdx });
      this.close();
    });
    this.selling.postReq(ServerMsg.smithy_sale_shelf_equip, `typeId=${typeId}&equipIdx=${equipIdx}`, onSold);
  }
}
