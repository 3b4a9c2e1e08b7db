/** The real-name form. It closes only once the player is confirmed to be an adult. */
import { clock, type EditBox, type Label, type Node, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { isNameVerified, isNumberVerified, NumberStatus } from '#game/rules/identity';
import { confirmIdentity, type Verdict } from './account/identityService';

export enum VerifiedStatus {
  NotVerified,
  Minor,
  Adult,
}

const STORAGE_KEY = 'UserVerifiedKey';
const FAILURES = { error: 'VERIFY_ERROR', abort: 'VERIFY_ABORTED', timeout: 'ERROR_1' };

export class VertifyView extends BaseView {
  nameBox!: EditBox;
  codeBox!: EditBox;
  tipLab!: Node;
  errorNode!: Node;
  errorTipLab!: Label;

  private isAsking = false;

  static getVerifiedStatus(): VerifiedStatus {
    return Number.parseInt(storage.get(STORAGE_KEY) ?? '', 10) || VerifiedStatus.NotVerified;
  }

  async onClickVertify() {
    playClickSound();
    if (this.isAsking) return;
    const [name, idcard] = [this.nameBox.string, this.codeBox.string];
    if (!isNameVerified(name)) return this.showError('NAME_SMRZ_2');
    const status = isNumberVerified(idcard, clock.now());
    if (status !== NumberStatus.Adult)
      return this.showError(status === NumberStatus.Minor ? 'NAME_SMRZ_5' : 'NAME_SMRZ_3');
    this.isAsking = true;
    const verdict = await confirmIdentity({ idcard, name });
    this.isAsking = false;
    if (this.isOpen) this.onVerdict(verdict);
  }

  private onVerdict(verdict: Verdict) {
    if (verdict.kind === 'confirmed') {
      storage.set(STORAGE_KEY, String(VerifiedStatus.Adult));
      this.close();
      EventCenter.dispatchEvent(EventConst.VERTIFY_SUCCESS);
    } else if (verdict.kind === 'refused') {
      this.showError('NAME_SMRZ_5');
      Toast.show(verdict.message);
    } else Toast.show(i18n.t(FAILURES[verdict.kind]));
  }

  private showError(textKey: string) {
    this.tipLab.active = false;
    this.errorNode.active = true;
    write(this.errorTipLab, () => i18n.t(textKey));
  }
}
