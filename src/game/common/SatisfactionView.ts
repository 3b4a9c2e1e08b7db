/** Asks whether the player likes the game, and leads one who does to the store's rating. */
import { Const, Rating } from '#game/data/Const';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { saveClientData } from '#game/network/clientData';
import { platform } from '#game/platform/Platform';

const RECLICK_SECONDS = 1;

export class SatisfactionView extends ClosableView {
  /** It comes up by itself, above every block: a tap that was meant for what lay there would answer it for good. */
  onOpen() {
    this.guard('answer', RECLICK_SECONDS);
  }

  onClickBtnSure() {
    if (!this.guard('answer', RECLICK_SECONDS)) return;
    playClickSound();
    platform.rateApp();
    saveClientData(Const.SATISFACTION_RECORD, Rating.Answered, () => Global.isTW && this.close());
  }

  onClickBtnNot() {
    if (!this.guard('answer', RECLICK_SECONDS)) return;
    playClickSound();
    this.close();
    Toast.show(i18n.t('EXP_04'));
    saveClientData(Const.SATISFACTION_RECORD, Rating.Answered);
  }
}
