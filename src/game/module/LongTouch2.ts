/** Reports the start and the end of a press, for things that show only while they are held. */
import { callHandler, type Handler, type TouchEvent } from '#engine';
import { PressListener } from './PressListener';

export class LongTouch2 extends PressListener {
  startEvents: Handler<undefined>[] = [];
  /** Called at every release, also if the press began outside the node's box. */
  endEvents: Handler<undefined>[] = [];

  #isTouching = false;

  override onDisable() {
    super.onDisable();
    this.#isTouching = false;
  }

  protected onPress({ location }: TouchEvent) {
    if (this.#isTouching || !this.node.containsWorldPoint(location)) return;
    this.#isTouching = true;
    for (const handler of this.startEvents) callHandler(handler, this.node, undefined);
  }

  protected onRelease() {
    this.#isTouching = false;
    for (const handler of this.endEvents) callHandler(handler, this.node, undefined);
  }
}
