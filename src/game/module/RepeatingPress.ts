/** The base of buttons that act again and again while they are held, however late the frames come. */
import { clock } from '#engine';
import { PressListener } from './PressListener';

export abstract class RepeatingPress extends PressListener {
  #msApart = 0;
  /** When the next repeat is due; nothing while the button rests. */
  #dueAt?: number;
  #lastFrameAt = 0;

  protected abstract onRepeat(): void;

  override update() {
    // A release may be reported two frames late: the button was held for certain only until the last frame.
    const heldUntil = this.#lastFrameAt;
    this.#lastFrameAt = clock.now();
    if (this.#dueAt === undefined || heldUntil < this.#dueAt) return;
    // At most one repeat per frame, so that the player sees each before the next.
    this.#dueAt = Math.max(this.#dueAt + this.#msApart, heldUntil);
    this.onRepeat();
  }

  /** Repeats the action until `stopRepeating`. */
  protected repeatEvery(seconds: number) {
    this.#msApart = 1000 * seconds;
    this.#dueAt = clock.now() + this.#msApart;
  }

  protected stopRepeating() {
    this.#dueAt = undefined;
  }
}
