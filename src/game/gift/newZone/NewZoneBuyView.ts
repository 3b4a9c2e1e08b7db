/** Sells the luxury pack, and shows all that its days hold. */
import type { Label } from '#engine';
import { getPriceLabById } from '#game/common/utils/prices';
import { type GoodsEntry, rewardObjectToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { rewardsOfRows } from '#game/rules/rewards';

const POINTS: GoodsEntry = { icon: 'vipExp', num: 680 };

export class NewZoneBuyView extends ClosableView {
  static readonly BuyId = 'purchase1102';

  list!: BaseList<GoodsEntry>;
  price!: Label;

  onOpen() {
    this.price.string = getPriceLabById(NewZoneBuyView.BuyId);
    this.list.setDataProvider([...rewardObjectToList(rewardsOfRows(Data.grandGiftsConfig)), POINTS]);
  }

  registerEvent() {
    // Closes after the purchase, even if its answer never came.
    this.follow(['grandInfo'], () => Boolean(Data.NewZoneData.giftInfo.unlock) && this.close());
  }

  onClickBuy() {
    playClickSound();
    if (Data.NewZoneData.giftInfo.countdown <= 0) return Toast.show(i18n.t('activity_national39'));
    WXPayManager._ins.pay({ purchaseId: NewZoneBuyView.BuyId });
    this.close();
  }
}
