/** Asks whether the player likes the game, and leads one who does to the store's rating. */
import { Const, Rating } from '#game/data/Const';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { saveClientData } from '#game/network/clientData';
import { platform } from '#game/platform/Platform';

export class SatisfactionView extends ClosableView {
  onClickBtnSure() {
    playClickSound();
    platform.rateApp();
    saveClientData(Const.SATISFACTION_RECORD, Rating.Answered, () => Global.isTW && this.close());
  }

  onClickBtnNot() {
    playClickSound();
    this.close();
    Toast.show(i18n.t('EXP_04'));
    saveClientData(Const.SATISFACTION_RECORD, Rating.Answered);
  }
}
