/** A button whose moves and ends also reach its ancestors, so that something around it can follow the same finger. */
import { Button, type TouchEvent } from '#engine';

export class TouchButton extends Button {
  override transition: Button['transition'] = 'none';
  override pressedScale = 1.2;

  /** Stays set while the finger strays; only the look follows the finger. */
  #isHeld = false;

  protected override onTouchStart(event: TouchEvent) {
    super.onTouchStart(event);
    this.#isHeld = this.isPressed;
  }

  protected override onTouchMove({ location }: TouchEvent) {
    if (this.#isHeld && this.interactable) this.setPressed(this.node.containsWorldPoint(location));
  }

  protected override onTouchEnd(event: TouchEvent) {
    this.setPressed(this.#isHeld && this.interactable);
    this.#isHeld = false;
    this.finish(event);
  }

  protected override onTouchCancel(event: TouchEvent) {
    if (event.releasedOutside) return this.onTouchEnd(event);
    this.#isHeld = false;
    super.onTouchCancel(event);
  }
}
