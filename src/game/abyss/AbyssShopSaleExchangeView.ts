/** The dialog that sells a chest, with all goods that can be chosen from it. */
import type { GoodsRecord } from '#game/common/cells';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { getGoodsPropInfoByType } from '#game/data/lookups/goods';
import type { BaseList } from '#game/module/BaseList';
import { BuyDialog } from './shop/BuyDialog';

export class AbyssShopSaleExchangeView extends BuyDialog {
  exchangeList!: BaseList<GoodsRecord>;

  onOpen() {
    super.onOpen();
    const chest = getGoodsPropInfoByType(this.data.goodsType);
    this.exchangeList.setDataProvider(rewardDataToList(chest?.boxGoods, chest?.basicsNum));
  }
}
