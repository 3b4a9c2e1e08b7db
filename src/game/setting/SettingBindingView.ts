/** Connects a guest's account to his Apple or Google account, so that he can log in with that too. */
import { storage } from '#engine';
import { EventConst } from '#game/base/EventConst';
import type { Choice } from '#game/common/widgets';
import { LOGIN_WAY_KEY } from '#game/data/Const';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { encodeContent } from '#game/network/encoding';
import { RequestLock } from '#game/network/RequestLock';
import { platform } from '#game/platform/Platform';
import { storeAccount } from './account/storeAccount';

export class SettingBindingView extends ClosableView {
  hasBind!: Choice;

  private readonly binding = new RequestLock();

  onOpen() {
    this.hasBind.chosen = !Global.isVisitor;
  }

  registerEvent() {
    this.listen(EventConst.TW_IOS_BINDING_SUCESS, this.bindPost);
    this.listen(EventConst.TW_ANDROID_BINDING_SUCESS, this.bindPost);
  }

  onClickBinding() {
    playClickSound();
    platform.bindStoreAccount?.();
  }

  private bindPost({ idToken, user = '' }: { idToken: string; user?: string }) {
    const { way, bindPath } = storeAccount();
    this.binding.postReq(bindPath, `idToken=${encodeContent(idToken)}&user=${encodeContent(user)}`, () => {
      Toast.show(i18n.t('SET_LAG_4'));
      Global.isVisitor = false;
      Global.lastLogin = way;
      storage.set(LOGIN_WAY_KEY, way);
      if (this.isOpen) this.hasBind.chosen = true;
    });
  }
}
