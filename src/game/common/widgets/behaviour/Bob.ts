/** Floats up and back without end. */
import { Component, easing, tween } from '#engine';

export class Bob extends Component {
  height = 10;
  /** The time for the way up, and again for the way back. */
  seconds = 1;
  /** So that neighbours don't float in step. */
  delay = 0;

  override start() {
    this.scheduleOnce(this.begin, this.delay);
  }

  private begin() {
    tween(this.node)
      .by(this.seconds, { y: this.height }, easing.sineInOut)
      .by(this.seconds, { y: -this.height }, easing.sineInOut)
      .repeatForever()
      .start();
  }
}
