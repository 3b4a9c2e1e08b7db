/** Sells this season's pass, and shows the sum of all its rewards. */
import type { Label } from '#engine';
import { sumEntries } from '#game/common/events';
import { getPriceLabById } from '#game/common/utils/prices';
import { type GoodsEntry, rewardDataToList } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import { MarketProduct } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { ownsPass } from './pass/paidTrack';

const PRIVILEGE_POINTS = 680;

export class MarketBpBuyView extends ClosableView {
  price!: Label;
  list!: BaseList<GoodsEntry>;

  onOpen() {
    this.price.string = getPriceLabById(MarketProduct.Pass);
    this.list.setDataProvider([...paidRewards(), { icon: 'vipExp', num: PRIVILEGE_POINTS }]);
  }

  registerEvent() {
    // Closes after the purchase, even if its answer never came.
    this.follow(['vip', 'battlePass'], () => ownsPass() && this.close());
  }

  /** Starts the payment. The dialog closes when the pass has been delivered. */
  onClickBuy() {
    playClickSound();
    WXPayManager._ins.pay({ purchaseId: MarketProduct.Pass });
  }
}

function paidRewards() {
  const levels = Data.battlePassConfig.filter((row) => row.rewardCycle === Data.PlayerData.battlePass.seasonNum);
  return sumEntries(levels.flatMap((row) => rewardDataToList(row.highRewardType, row.highRewardNum)));
}
