/** The banner that announces a new feature. It plays by itself, then hands over to a pointing finger. */
import { easing, type Label, type Node, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseView } from '#game/module/BaseView';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** The kinds of unlocking that lie behind a tab of the menu; all others have an entry on the home screen. */
const BEHIND_A_TAB = [1, 5, 8, 11, 12, 13];

export interface UnlockData {
  cfg: { key: string };
  unlockType: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    UnlockView: UnlockData;
  }
}

export class UnlockView extends BaseView<UnlockData> {
  banner!: Node;
  medal!: Node;
  sign!: Sprite;
  lab!: Label;

  onOpen() {
    const { banner, medal, lab } = this;
    SoundManager._ins.playEffect(SoundType.done);
    this.sign.path = `images/dialogs/unlock-${this.data.unlockType}`;
    i18nUtil.t(lab, 'HERO_BUFF_126', { 1: () => i18n.t(this.data.cfg.key) });
    for (const node of [banner, medal, lab.node]) node.stopTweens();
    banner.scaleY = medal.scale = lab.node.opacity = 0;
    tween(medal).delay(0.2).to(0.45, { scale: 1 }, easing.backOut).start();
    tween(lab.node)
      .delay(0.8)
      .to(0.3, { opacity: 255 }, easing.quintIn)
      .delay(0.5)
      .to(0.2, { opacity: 0 }, easing.quintIn)
      .start();
    tween(banner)
      .to(0.3, { scaleY: 1 }, easing.backOut)
      .delay(1.5)
      .to(0.16, { scaleY: 0 }, easing.quadIn)
      .call(() => this.handOver())
      .start();
  }

  private handOver() {
    const { unlockType } = this.data;
    if (BEHIND_A_TAB.includes(unlockType)) {
      EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_FUNC, unlockType);
    } else {
      UIView._ins.getViewComponent<{ updateUnlockFunc(): void }>(ViewType.MenuNode)?.updateUnlockFunc();
      EventCenter.dispatchEvent(EventConst.PLAY_UNLOCK_MAIN_FUNC, unlockType);
    }
    this.close();
  }
}
