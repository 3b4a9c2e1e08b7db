/** Shown once to a new member, with what a guild is good for. */
import { easing, type Label, type Node, tween } from '#engine';
import { popOneByOne } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { BaseView } from '#game/module/BaseView';
import type { CorpsBanner } from './Banner';

const HOIST = { by: 190, seconds: 0.7 };
const SHOW_SECONDS = 1.3;

export class CorpsFirstInView extends BaseView {
  banner!: CorpsBanner;
  nameLab!: Label;
  gains: Node[] = [];
  closeButton!: Node;

  override onOpen() {
    const own = Data.CorpsData.corpsBasic;
    if (own) this.banner.show(own);
    this.nameLab.string = own?.name ?? '';
    this.closeButton.active = false;

    const { node: cloth } = this.banner;
    cloth.y -= HOIST.by;
    tween(cloth).by(HOIST.seconds, { y: HOIST.by }, easing.backOut).start();
    this.gains.forEach((gain, turn) => {
      Object.assign(gain, { scale: 2, opacity: 0 });
      tween(gain)
        .delay(0.5 + 0.2 * turn)
        .to(0.25, { scale: 1, opacity: 255 }, easing.backOut)
        .start();
    });
    this.scheduleOnce(this.showCloseButton, SHOW_SECONDS);
  }

  onClickClose() {
    this.close();
  }

  private showCloseButton() {
    this.closeButton.active = true;
    popOneByOne([this.closeButton]);
  }
}
