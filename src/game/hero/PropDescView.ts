/** What an attribute does: a note that hangs below its line. */
import type { Label, Node } from '#engine';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { actTip } from '#game/module/effects/motions';

interface PropDescData {
  /** The height at which its tip points, from the middle of the screen. */
  posY: number;
  /** The text key of the explanation. */
  propDesc: string;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    PropDescView: PropDescData;
  }
}

export class PropDescView extends ClosableView<PropDescData> {
  bgNode!: Node;
  text!: Label;

  onOpen() {
    i18nUtil.t(this.text, this.data.propDesc);
    this.bgNode.y = this.data.posY;
    actTip(this.bgNode);
  }
}
