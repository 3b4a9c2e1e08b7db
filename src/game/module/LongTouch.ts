/** A button that repeats while it is held. */
import { callHandler, type Handler, type TouchEvent, tween } from '#engine';
import { RepeatingPress } from './RepeatingPress';

const SCALE_SECONDS = 0.01;

export class LongTouch extends RepeatingPress {
  /** Seconds between two calls. */
  touchInterval = 0.1;
  /** The handlers get the number of the call within this press, from 1. */
  longTouchEvents: Handler<number>[] = [];
  beginScale = 0.9;
  endScale = 1;

  #isTouching = false;
  #count = 0;
  /** Pressed, but still shrinking: the first call is yet to come. */
  #isDue = false;

  /** Ends the repeat of this press; the node stays small until the finger lifts. */
  interrupt() {
    this.#isTouching = false;
    this.#isDue = false;
    this.#count = 0;
    this.stopRepeating();
  }

  /** A hidden node gets no release: the repeat must not go on when it is shown again. */
  override onDisable() {
    super.onDisable();
    this.interrupt();
    this.node.scale = this.endScale;
  }

  protected onPress() {
    if (this.#isTouching) return;
    this.#isDue = true;
    this.node.stopTweens();
    tween(this.node)
      .to(SCALE_SECONDS, { scale: this.beginScale })
      .call(() => this.#isDue && this.begin())
      .start();
  }

  protected onRelease({ phase }: TouchEvent) {
    // On a slow frame a tap begins and ends before any time has passed.
    if (this.#isDue && phase === 'end') this.publish();
    this.interrupt();
    this.node.stopTweens();
    tween(this.node).to(SCALE_SECONDS, { scale: this.endScale }).start();
  }

  protected onRepeat() {
    this.publish();
  }

  private begin() {
    this.#isDue = false;
    this.#isTouching = true;
    this.repeatEvery(this.touchInterval);
    this.publish();
  }

  private publish() {
    const count = ++this.#count;
    for (const handler of this.longTouchEvents) callHandler(handler, this.node, count);
  }
}
