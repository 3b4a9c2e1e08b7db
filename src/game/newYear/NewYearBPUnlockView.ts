/** All that the luxury track of the treasure way holds, and its price. */
import type { Label } from '#engine';
import { sumEntries } from '#game/common/events';
import { checkWindowOpen } from '#game/common/festival/record';
import { getPriceLabById } from '#game/common/utils/prices';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { WXPayManager } from '#game/common/WXPayManager';
import { Data } from '#game/data/Data';
import { ISLAND_PASS } from '#game/data/tables';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

const PRIVILEGE_POINTS = 680;

export class NewYearBPUnlockView extends ClosableView {
  price!: Label;
  scoreLab!: Label;
  list!: BaseList<GoodsEntry>;

  onOpen() {
    const track = Data.snowBattlePassesConfig.map((row) => ({ icon: row.payRewardType, num: row.payRewardNum }));
    this.price.string = getPriceLabById(ISLAND_PASS);
    this.scoreLab.string = `x${Data.constConfig.rabbitIntegral}`;
    this.list.setDataProvider([...sumEntries(track), { icon: 'vipExp', num: PRIVILEGE_POINTS }]);
  }

  registerEvent() {
    // Closes after the purchase, even if its answer never came.
    this.follow(['snow'], () => Boolean(Data.DEggData.rabbit) && this.close());
  }

  onClickBtnBuy() {
    playClickSound();
    if (!checkWindowOpen('battleCountDown')) return;
    WXPayManager._ins.pay({ purchaseId: ISLAND_PASS });
    this.close();
  }
}

/** Handles a tap on any button that leads to this offer. */
export function offerLuxury() {
  playClickSound();
  if (!Data.DEggData.rabbit) UIView._ins.showView(ViewType.NewYearBPUnlockView, LayerType.uiLayer);
}
