/** Counts down in its node's label, on real time. */
import { Component, clock, Label } from '#engine';
import { write } from '#game/i18n/i18nUtil';
import { formatTime } from '#game/i18n/timeFormat';

export class Countdown extends Component {
  format: (seconds: number) => string = (seconds) => formatTime(seconds * 1000, true);

  #endsAt = 0;
  #shownSeconds = 0;
  #isRunning = false;
  #onEnd?: () => void;

  /** Time goes on while the node is hidden; `onEnd` then waits until it is shown again. */
  run(seconds: number, onEnd?: () => void) {
    this.#endsAt = clock.now() + seconds * 1000;
    this.#onEnd = onEnd;
    this.#isRunning = true;
    this.write(Math.max(0, Math.ceil(seconds)));
  }

  stop() {
    this.#isRunning = false;
  }

  override update() {
    if (!this.#isRunning) return;
    // A device clock that is set back must not add time.
    this.#endsAt = Math.min(this.#endsAt, clock.now() + this.#shownSeconds * 1000);
    const seconds = Math.max(0, Math.ceil((this.#endsAt - clock.now()) / 1000));
    if (seconds !== this.#shownSeconds) this.write(seconds);
    if (seconds > 0) return;
    this.stop();
    this.#onEnd?.();
  }

  private write(seconds: number) {
    this.#shownSeconds = seconds;
    const label = this.getComponent(Label);
    if (label) write(label, () => this.format(seconds));
  }
}
