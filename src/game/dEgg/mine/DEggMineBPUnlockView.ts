/** Sells the luxury track of the mining pass. */
import type { Label } from '#engine';
import { sumEntries } from '#game/common/events';
import { getPriceLabById } from '#game/common/utils/prices';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import { MINING_PASS } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';

export class DEggMineBPUnlockView extends ClosableView {
  list!: BaseList<GoodsEntry>;
  PriceLab!: Label;

  onOpen() {
    const track = Data.miningPassRewardsConfig.map((row) => ({
      icon: row.specialRewardType,
      num: row.specialRewardNum,
    }));
    this.list.setDataProvider(sumEntries(track));
    this.PriceLab.string = getPriceLabById(MINING_PASS);
  }

  registerEvent() {
    // Closes after the purchase, even if its answer never came.
    this.follow(['miningInfo'], () => Boolean(Data.DEggMineData.unlockSpecial) && this.close());
  }

  onClickBtnBuy() {
    playClickSound();
    WXPayManager._ins.pay({ purchaseId: MINING_PASS });
    this.close();
  }
}
