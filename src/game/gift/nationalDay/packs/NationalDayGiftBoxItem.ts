/** One pack in the dialog that sells treasure maps. */
import { getPriceLabById } from '#game/common/utils/prices';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { CrateItem } from '../../Crate';
import { boxPath } from '../boxes';
import { type PackEntry, takePack } from './packs';

export class NationalDayGiftBoxItem extends CrateItem<PackEntry> {
  onData() {
    const { id, icon, buyID, _remain, rewardType, rewardNum } = this.data;
    this.node.name = `offer${id}`;
    this.buy.grey = _remain <= 0;
    this.picture.path = boxPath(icon);
    this.goods.setData(rewardDataToList(rewardType, rewardNum));
    this.price.string = getPriceLabById(buyID[0]);
    i18nUtil.t(this.limit, 'SHOP_FUFEI11', { 1: _remain });
  }

  onClickBtnBuy() {
    takePack(this.data);
  }
}
