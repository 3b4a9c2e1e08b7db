/** After each of the first chapters, a hand points at the button that leads to the next one. */
import type { Node, Point } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { BaseView } from '#game/module/BaseView';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

declare module '#game/module/ViewType' {
  interface ViewData {
    FingerShow: Point;
  }
}

export class FingerShow extends BaseView<Point> {
  fingerNode!: Node;

  onOpen() {
    this.fingerNode.position = this.data;
  }

  registerEvent() {
    this.listen(EventConst.VIEW_CHANGED, this.leaveWithHome);
  }

  /** Closes the hand together with the home screen, or it would point at another tab. */
  private leaveWithHome() {
    if (!UIView._ins.isShow(ViewType.BattleView)) this.close();
  }
}
