/** Holds a scaled picture at margins from its parent's edges; the scale sets how large its corners are. */
import { Component } from '#engine';

/** Left, top, right, bottom; negative ones reach beyond the parent. */
export type Insets = readonly [number, number, number, number];

export class Stretch extends Component {
  insets: Insets = [0, 0, 0, 0];

  override onParentResize() {
    const { node } = this;
    const { parent } = node;
    if (!parent) return;
    const [left, top, right, bottom] = this.insets;
    const width = Math.max(0, parent.width - left - right);
    const height = Math.max(0, parent.height - top - bottom);
    node.setSize(width / node.scale, height / node.scale);
    node.setPosition(parent.left + left + width / 2, parent.top - top - height / 2);
  }
}
