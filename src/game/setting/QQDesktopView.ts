/** A reward, once, for a shortcut on the phone's home screen. */
import type { Label } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { getDesktopRewardsConfig } from '#game/data/lookups/corps';
import { updateData } from '#game/data/merge';
import { rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { Toast } from '#game/module/Toast';
import { saveClientData } from '#game/network/clientData';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';
import { Shortcut, shortcutOf } from '#game/rules/shortcut';

export class QQDesktopView extends ClosableView {
  RewardList!: BaseContent;
  BtnLabel!: Label;

  private readonly claim = new RequestLock();

  onOpen() {
    const row = getDesktopRewardsConfig(1);
    if (!row) return;
    this.RewardList.setData(rewardDataToList(row.rewardType, row.rewardNum));
    this.refreshButton();
  }

  onClickBtnSure() {
    playClickSound();
    if (!Global.isQQ) return;
    if (shortcutOf(Data.PlayerData) === Shortcut.None) platform.saveAppToDesktop?.(() => this.onAdded());
    else this.claimReward();
  }

  private onAdded() {
    Toast.show(i18n.t('DESKTOP_ADDED'));
    markShortcut(Shortcut.Added);
    if (this.isOpen) this.refreshButton();
  }

  private claimReward() {
    const onClaimed = expecting({ rewards }, (answer) => {
      updateData(answer);
      // This comes before the event, by which the home screen removes its button.
      markShortcut(Shortcut.Claimed);
      EventCenter.dispatchEvent(EventConst.UPDATE_BARRIER);
      showRewardCommon(answer.rewards, true, false);
      if (this.isOpen) this.close();
    });
    this.claim.postReq(ServerMsg.desktop_reward, '', onClaimed);
  }

  private refreshButton() {
    i18nUtil.t(this.BtnLabel, shortcutOf(Data.PlayerData) === Shortcut.None ? 'DESKTOP_ADD' : 'COMMON_GET_RWD');
  }
}

/** Changes the store at once, without waiting for the server. */
function markShortcut(step: Shortcut) {
  saveClientData(Const.QQ_DESKTOP, step);
  Data.PlayerData.clientData[Const.QQ_DESKTOP] = step;
}
