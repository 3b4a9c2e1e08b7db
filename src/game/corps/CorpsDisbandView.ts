/** Disbands the guild, once its leader has typed its exact name. */
import type { EditBox } from '#engine';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { RequestLock } from '#game/network/RequestLock';
import { confirmFirst, quitCorps } from './corpsActions';
import { awaitKeyboard } from './typing';

export class CorpsDisbandView extends ClosableView {
  nameBox!: EditBox;

  readonly #quitting = new RequestLock();

  onEditEnd() {
    awaitKeyboard(this.nameBox);
  }

  onClickBtnDisband() {
    playClickSound();
    if (this.nameBox.string === Data.CorpsData.corpsBasic?.name)
      confirmFirst('LEGION_32', {}, () => quitCorps(this.#quitting));
    else Toast.show(i18n.t('LEGION_55'));
  }
}
