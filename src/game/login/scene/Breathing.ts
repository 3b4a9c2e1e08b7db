/** Brings a still figure to life: it breathes and sways on its feet, each at a pace of its own. */
import { Component, random } from '#engine';

const SQUASH = 0.018;
const SWAY_DEGREES = 0.9;

export class Breathing extends Component {
  private readonly pace = random.between(2.4, 3.6);
  private phase = random.between(0, 2 * Math.PI);

  update(dt: number) {
    this.phase += dt * this.pace;
    const breath = Math.sin(this.phase) * SQUASH;
    this.node.scaleX = 1 - breath / 2;
    this.node.scaleY = 1 + breath;
    this.node.angle = Math.sin(this.phase / 2) * SWAY_DEGREES;
  }
}
