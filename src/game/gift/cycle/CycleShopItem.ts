/** One pack of a weekly shop. */
import { PackItem } from '#game/common/events';
import { getPriceLabById } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { BtnGotType, type CyclePackRow } from '#game/data/tables';
import { buyOffer, tapOffer } from './buying';
import type { ShopEntry } from './pages';

export class CycleShopItem extends PackItem<ShopEntry<CyclePackRow>> {
  onData() {
    const { id, name, buyCondition: kind, buyID, icon, _remain, rewardType, rewardNum } = this.data;
    const price = kind === BtnGotType.RMB ? getPriceLabById(buyID[0]) : this.data.price;
    const goods = rewardDataToList(rewardType, rewardNum);
    this.showPack({ id, name, kind, price, goods, left: _remain, hasBadge: icon });
  }

  onClickBtnExchange() {
    if (!tapOffer(this.data)) return;
    if (this.data.buyCondition === BtnGotType.RMB) WXPayManager._ins.pay({ purchaseId: this.data.buyID[0] });
    else buyOffer(this.data);
  }
}
