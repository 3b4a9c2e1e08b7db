/** A button whose moves and ends also reach its ancestors, so that something around it can follow the same finger. */
import { Button, type TouchEvent } from '#engine';

export class TouchButton extends Button {
  override transition: Button['transition'] = 'none';
  override pressedScale = 1.2;

  protected override onTouchMove(event: TouchEvent) {
    this.follow(event);
  }

  protected override onTouchEnd(event: TouchEvent) {
    this.finish(event);
  }

  protected override onTouchCancel(event: TouchEvent) {
    if (event.releasedOutside) this.finish(event);
    else super.onTouchCancel(event);
  }
}
