/** Floats up and back without end. */
import { Component, easing, tween } from '#engine';

export class Bob extends Component {
  height = 10;
  /** Each way. */
  seconds = 1;

  override start() {
    tween(this.node)
      .by(this.seconds, { y: this.height }, easing.sineInOut)
      .by(this.seconds, { y: -this.height }, easing.sineInOut)
      .repeatForever()
      .start();
  }
}
