/** Fills the node's box with one colour: veils, plates, plain bars. */
import { Graphics } from 'pixi.js';
import { watch } from '../core/watch';
import { Visual } from './Visual';

export class Fill extends Visual<Graphics> {
  color = '#ffffff';
  /** 0 to 1; unlike the node's opacity it does not reach the children. */
  alpha = 1;
  radius = 0;

  override onAttach() {
    this.drawing = new Graphics();
    watch<Fill>(this, ['color', 'alpha', 'radius'], () => this.onResize());
    this.onResize();
  }

  override onResize() {
    const { left, top, width, height } = this.node;
    this.drawing?.clear();
    if (width <= 0 || height <= 0) return;
    this.drawing?.roundRect(left, -top, width, height, this.radius).fill({ color: this.color, alpha: this.alpha });
  }
}
