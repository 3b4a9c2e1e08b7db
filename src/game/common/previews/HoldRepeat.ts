/** A plus or minus button that steps while it is held, after a while by ten. */
import { callHandler, type Handler, type TouchEvent } from '#engine';
import { playClickSound } from '#game/module/clickSound';
import { RepeatingPress } from '#game/module/RepeatingPress';

const LARGE_STEP = 10;

export class HoldRepeat extends RepeatingPress {
  direction: 1 | -1 = 1;
  /** Seconds between two steps. */
  interval = 0.1;
  singleSteps = 50;
  /** Whether it starts again when a finger that has left the button comes back. */
  resumes = false;
  /** Called at each step with its amount, which is negative for a minus button. */
  stepped?: Handler<number>;

  /** The steps made in this press; 0 while the button rests. */
  #steps = 0;

  override onEnable() {
    super.onEnable();
    this.node.on('touchmove', this.onMove, this);
  }

  override onDisable() {
    super.onDisable();
    this.node.off('touchmove', this.onMove, this);
    this.onRelease();
  }

  protected onPress() {
    playClickSound();
    this.begin();
  }

  protected onRelease() {
    this.stopRepeating();
    this.#steps = 0;
  }

  protected onRepeat() {
    this.step();
  }

  /** A finger that only trembles on the button adds no steps. */
  private onMove({ location }: TouchEvent) {
    if (!this.node.containsWorldPoint(location)) this.onRelease();
    else if (this.resumes && this.#steps === 0) this.begin();
  }

  private begin() {
    this.#steps = 0;
    this.repeatEvery(this.interval);
    this.step();
  }

  private step() {
    this.#steps++;
    callHandler(this.stepped, this.node, this.direction * (this.#steps > this.singleSteps ? LARGE_STEP : 1));
  }
}
