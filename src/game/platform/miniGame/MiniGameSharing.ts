/** Shares the game into a chat of the host app. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Global } from '#game/data/Global';
import type { ShareContent, Sharing } from '../adapter';
import { endGame, type MiniGameHost } from './host';

export class MiniGameSharing implements Sharing {
  readonly isRewarded = Global.isWX;
  private onReturn?: () => void;

  constructor(private readonly host: MiniGameHost) {
    host.onShow(() => this.onReturn?.());
    if (!Global.isTT)
      host.onShareMessageToFriend?.((result) => EventCenter.dispatchEvent(EventConst.WX_SHARE_FRIEND, result));
  }

  offerInMenu(content: ShareContent) {
    this.host.showShareMenu({});
    this.host.onShareAppMessage(() => content);
  }

  open(content: ShareContent) {
    return new Promise<void>((resolve) => {
      this.onReturn = resolve;
      this.host.shareAppMessage({ ...content });
    });
  }

  ask({ title, message, confirm }: Parameters<Sharing['ask']>[0]) {
    return new Promise<boolean>((resolve) => {
      this.host.showModal({
        title,
        content: message,
        confirmText: confirm,
        success: (result) => resolve(result.confirm),
        fail: () => {
          resolve(false);
          if (!Global.isQQ) endGame(this.host);
        },
      });
    });
  }
}
