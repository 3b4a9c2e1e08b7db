/** Shows of its node's subtree only what lies inside the node's box. Touches are cut off likewise. */
import { Graphics } from 'pixi.js';
import { Component } from '../core/Component';
import type { Point } from '../core/geometry';
import { watch } from '../core/watch';

export class Mask extends Component {
  /** Half the size makes a circle. */
  radius = 0;

  #shape?: Graphics;

  override onAttach() {
    watch<Mask>(this, ['radius'], () => this.onResize());
  }

  override onEnable() {
    this.#shape = new Graphics();
    this.node.addDrawing(this.#shape);
    this.node.view.mask = this.#shape;
    this.onResize();
  }

  override onDisable() {
    this.node.view.mask = null;
    if (this.#shape) this.node.removeDrawing(this.#shape);
    this.#shape = undefined;
  }

  override onResize() {
    const { left, top, width, height } = this.node;
    // An empty shape would mask nothing.
    const [w, h] = [Math.max(width, 0.01), Math.max(height, 0.01)];
    this.#shape?.clear().roundRect(left, -top, w, h, this.radius).fill('#ffffff');
  }

  override admitsTouch(point: Point) {
    return this.node.containsWorldPoint(point);
  }
}
