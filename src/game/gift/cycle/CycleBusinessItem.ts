/** One of the merchant's boxes, sold for diamonds. */
import { showDiamondShortage } from '#game/common/diamondShortage';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import type { CycleWareRow } from '#game/data/tables';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playAppear } from '#game/module/list/appear';
import { CrateItem } from '../Crate';
import { buyOffer, tapOffer } from './buying';
import type { ShopEntry } from './pages';

export class CycleBusinessItem extends CrateItem<ShopEntry<CycleWareRow & { des: string }>> {
  onData() {
    const { id, des, price, goodsType, goodsNum, _remain } = this.data;
    this.node.name = `offer${id}`;
    playAppear(this);
    this.buy.grey = _remain <= 0;
    this.picture.path = `images/gift/cycle/images/cycle_box_${id}`;
    this.goods.setData(rewardDataToList(goodsType, goodsNum));
    this.price.string = String(price);
    i18nUtil.t(this.title, des);
    i18nUtil.t(this.limit, 'HERO_BUFF_349', { 1: _remain });
  }

  onClickBtnBuy() {
    if (!tapOffer(this.data)) return;
    if (this.data.price > Data.PlayerData.diamond) showDiamondShortage();
    else buyOffer(this.data);
  }
}
