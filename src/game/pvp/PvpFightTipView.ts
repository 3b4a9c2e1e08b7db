/** Sells more challenges when none are left. */
import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';
import { blockingLock } from './requests';

export class PvpFightTipView extends ClosableView {
  TextBuy!: Label;
  RemainLab!: Label;

  onOpen() {
    const { buyDiamond = 0, buyNum = 0 } = Data.pinnacleBuyCntsConfig.at(0) ?? {};
    i18nUtil.t(this.TextBuy, 'KF_JDC_30', { 1: `<color=#4c80d0>${buyDiamond}</color>`, 2: buyNum });
    i18nUtil.t(this.RemainLab, 'KF_JDC_52', { 1: Data.PvpMainData.canBuyCnt ?? 0 });
  }

  registerEvent() {
    // Closes when a new day has brought free challenges.
    this.follow(['fightCnt'], () => Boolean(Data.PvpMainData.fightCnt) && this.close());
  }

  onClickBtnBuy() {
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    blockingLock().postReq(ServerMsg.pinnacle_buy_cnt, '', (answer) => {
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.PVP_UPDATE_FIGHT_CNT);
      if (this.isOpen) this.close();
    });
  }
}
