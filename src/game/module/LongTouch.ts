// A button that repeats while it is held.

import { callHandler, type Handler, type TouchEvent, tween } from '#engine';
import { PressListener } from './PressListener';

const SCALE_SECONDS = 0.01;

export class LongTouch extends PressListener {
  /** Seconds between two calls. */
  touchInterval = 0.1;
  /** They get the number of the call within this press, from 1. */
  longTouchEvents: Handler<number>[] = [];
  beginScale = 0.9;
  endScale = 1;

  #isTouching = false;
  #count = 0;

  /** Ends the repeat of this press; the node stays small until the finger lifts. */
  interrupt() {
    this.#isTouching = false;
    this.#count = 0;
    this.unschedule(this.publish);
  }

  /** A hidden node gets no release: the repeat must not go on when it is shown again. */
  override onDisable() {
    super.onDisable();
    this.interrupt();
    this.node.scale = this.endScale;
  }

  protected onPress({ location }: TouchEvent) {
    if (this.#isTouching) return;
    // Asked before the node shrinks, or a press near its edge would miss it.
    const isInside = this.node.containsWorldPoint(location);
    this.node.stopTweens();
    tween(this.node)
      .to(SCALE_SECONDS, { scale: this.beginScale })
      .call(() => isInside && this.begin())
      .start();
  }

  protected onRelease() {
    this.interrupt();
    this.node.stopTweens();
    tween(this.node).to(SCALE_SECONDS, { scale: this.endScale }).start();
  }

  private begin() {
    this.#isTouching = true;
    this.schedule(this.publish, this.touchInterval);
    this.publish();
  }

  private publish() {
    const count = ++this.#count;
    for (const handler of this.longTouchEvents) callHandler(handler, this.node, count);
  }
}
