/** Floats to and fro around the place where it was put. */
import { Component, easing, tween } from '#engine';

export class Drift extends Component {
  reach = 14;
  seconds = 3.2;

  override onLoad() {
    const { x } = this.node;
    tween(this.node)
      .to(this.seconds, { x: x + this.reach }, easing.sineInOut)
      .to(this.seconds, { x: x - this.reach }, easing.sineInOut)
      .repeatForever()
      .start();
  }
}
