/** The page of the day's bonuses: for time online, one after another, and for what has been topped up. */
import type { Label, Node } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import { Data } from '#game/data/Data';
import type { BaseContent } from '#game/module/BaseContent';
import type { MaskProgress } from '#game/module/MaskProgress';
import { boxLook, showContents } from '../boxes';
import { HolidayPage } from '../HolidayPage';
import { type BonusEntry, NationalDaySignItem } from './NationalDaySignItem';
import { topUpFill } from './topUpBar';

export class NationalDaySignNode extends HolidayPage {
  TimeRewards!: BaseContent<BonusEntry>;
  PayRewards!: BaseContent<BonusEntry>;
  PayProgress!: MaskProgress;
  PayTipScore!: Node;
  PayTipScoreLab!: Label;
  tip!: GoodsTipBox;

  protected override onShow() {
    this.updateView();
    this.listen(EventConst.NATIONAL_UPDATE_REMAIN, this.countDown);
    this.listen(EventConst.NATIONAL_SHOW_GIFT_RWD_TIP, this.showRwdTip);
  }

  protected override onHide() {
    this.tip.hide();
  }

  protected override updateView() {
    const { timeReward, costReward, todayPay } = Data.PracticeData;
    const [online, topUps] = [Data.practiceTimeRewardsConfig, Data.practiceCostRewardsConfig];
    const next = [online.find(({ id }) => !timeReward[id]), topUps.find(({ money }) => money > todayPay)];
    this.TimeRewards.setData(
      online.map((row) => ({ ...row, _got: Boolean(timeReward[row.id]), _isNext: next.includes(row) })),
    );
    this.PayRewards.setData(
      topUps.map((row, i) => {
        const _got = Boolean(costReward[row.id]);
        return { ...row, icon: boxLook(i, topUps.length), _got, _isNext: !_got && next.includes(row) };
      }),
    );
    this.initProgress();
  }

  private initProgress() {
    const { todayPay } = Data.PracticeData;
    const fill = topUpFill(
      todayPay,
      Data.practiceCostRewardsConfig.map(({ money }) => money),
    );
    this.PayProgress.Progress = fill;
    this.PayTipScore.x = fill * this.PayProgress.node.width;
    this.PayTipScoreLab.string = String(todayPay);
  }

  private countDown() {
    for (const item of this.TimeRewards.node.getComponentsInChildren(NationalDaySignItem)) item.updateTime();
  }

  private showRwdTip(index: number) {
    const row = Data.practiceCostRewardsConfig[index];
    showContents(this.tip, this.PayRewards.node.children[index], row, Data.PracticeData.costReward);
  }
}
