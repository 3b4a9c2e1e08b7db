/** Celebrates the beginning of the subscription. It closes by itself. */
import { easing, type Node, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { BaseView } from '#game/module/BaseView';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';

const SECONDS = 1.8;

export class VipOpenView extends BaseView {
  crown!: Node;
  banner!: Node;

  onOpen() {
    const { crown, banner } = this;
    SoundManager._ins.playEffect(SoundType.done);
    const { y } = crown;
    tween(Object.assign(crown, { y: y + 500, scale: 1.6 }))
      .to(0.6, { y, scale: 1 }, easing.backOut)
      .start();
    tween(Object.assign(banner, { opacity: 0 }))
      .delay(0.8)
      .to(0.3, { opacity: 255 }, easing.quintIn)
      .start();
    tween(this.node)
      .delay(SECONDS - 0.2)
      .to(0.2, { opacity: 0 }, easing.quintIn)
      .call(() => this.onClickClose())
      .start();
  }

  onClickClose() {
    this.close();
    EventCenter.dispatchEvent(EventConst.CHECK_UNLOCK);
  }
}
