/** Rewards, step by step, for what the player tops up while the event runs. */
import type { Label } from '#engine';
import { jumpToMarketNormalView } from '#game/common/jumps';
import { Data } from '#game/data/Data';
import { write } from '#game/i18n/i18nUtil';
import { formatTimeUnit } from '#game/i18n/timeFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import type { AccruedEntry } from './AccruedItem';

export class AccruedView extends ClosableView {
  list!: BaseList<AccruedEntry>;
  RemainLab!: Label;

  onOpen() {
    this.list.setDataProviderDelay(this.getList());
    this.updateRemain();
    this.schedule(this.updateRemain, 1);
  }

  registerEvent() {
    this.follow(['paymentInfo'], this.refreshList);
  }

  onClickBtnGo() {
    playClickSound();
    jumpToMarketNormalView();
    this.close();
  }

  private refreshList() {
    this.list.refreshItems(this.getList());
  }

  private getList(): AccruedEntry[] {
    const { payment, gotInfo } = Data.PaymentData;
    return Data.paymentRewardsConfig.map((row) => ({
      ...row,
      _total: row.paymentAmount,
      _now: payment,
      _gotInfo: gotInfo,
    }));
  }

  private updateRemain() {
    write(this.RemainLab, () => formatTimeUnit(Data.PaymentData.countdown * 1000));
  }
}
