/** Asks before a piece goes back to +0 and returns its irons. */
import type { Label, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { IRONS } from '#game/rules/equipment';
import { currentSlot, type EquipData, ownerOf } from './equipment/equipData';
import type { Piece } from './equipment/PieceCell';

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroEquipResetView: EquipData;
  }
}

export class HeroEquipResetView extends ClosableView<EquipData> {
  before!: Piece;
  after!: Piece;
  priceIcon!: Sprite;
  priceLab!: Label;

  readonly #request = new RequestLock();

  onOpen() {
    const [{ type, num }] = Data.equipResetConfig;
    this.before.show(this.data.equipData);
    this.after.show({ ...this.data.equipData, level: 0 }, () => '+0');
    this.priceIcon.path = getRwdPath(type);
    this.priceLab.string = String(num);
  }

  registerEvent() {
    // The reset may have been asked for before this dialog was closed and opened anew.
    this.follow(['heroes'], () => currentSlot(this.data).level === 0 && this.close());
  }

  onClickReset() {
    playClickSound();
    const [{ type, num }] = Data.equipResetConfig;
    if (getGoodsNum(type) < num) return showDiamondShortage();
    if (!confirmPricesAreCurrent()) return;
    const { equipData } = this.data;
    const heroId = ownerOf(equipData);
    this.#request.postReq(ServerMsg.hero_new_equip_reset, `hero=${heroId}&pos=${equipData.pos}`, (answer) => {
      const before = IRONS.map(getGoodsNum);
      updateData(answer);
      const refund = Object.fromEntries(IRONS.map((iron, i) => [iron, getGoodsNum(iron) - before[i]]));
      EventCenter.dispatchEvent(EventConst.EQUIP_RESET);
      UIView._ins.showView(ViewType.HeroEquipResetEndView, LayerType.uiLayer, { ...refund, heroId });
      this.close();
    });
  }
}
