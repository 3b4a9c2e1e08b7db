/** Asks for consent to the agreement and the privacy policy, before the game begins. */
import { director, type Node, reportError, storage } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { platform } from '#game/platform/Platform';
import { type LegalDocument, openLegalPage, openPublisherPage, showTexts } from './notices/documents';

/** The screen's data is the name of the Android store. On QQ there is none. */
export class UserAgreeView extends BaseView<string | undefined> {
  xiaomiLabel!: Node;
  panel!: Node;

  onOpen() {
    this.xiaomiLabel.active = this.data === 'xiaomi';
    if (this.xiaomiLabel.active) this.panel.height += this.xiaomiLabel.height;
  }

  onClickAgree() {
    storage.set('UserAgree', '1');
    playClickSound();
    this.close();
    if (!Global.isQQ) return EventCenter.dispatchEvent(EventConst.VERTIFY_SUCCESS);
    storage.set(`UserAgree_${Data.envConf.qqPrivateVersion}`, '1');
    director.loadScene('MainScene').catch((error) => reportError(error, 'Entering the game'));
  }

  onClickNoAgree() {
    if (Global.isQQ) platform.exit();
    else Toast.show(i18n.t('AGREE_NEEDED'));
  }

  onUserClick() {
    this.read('agreement');
  }

  onPrivacyClick() {
    this.read('privacy');
  }

  onXiaomiClick() {
    openLegalPage('xiaomiPrivacy');
  }

  private read(document: LegalDocument) {
    if (Global.isQQ) void showTexts(document);
    else openPublisherPage(document);
  }
}
