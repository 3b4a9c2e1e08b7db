/** Holds its node at margins from the parent's edges. Two opposite margins stretch it. Margins may be tweened. */
import { Component } from '../core/Component';
import { boundsOf, cornersOf } from '../core/geometry';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';

export class Widget extends Component {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /** The margin of all four sides that have none of their own. */
  all?: number;
  /** Aligns to this node instead of the parent, and follows it from frame to frame. */
  target?: Node;

  #isAligning = false;

  override onAttach() {
    watch<Widget>(this, ['top', 'bottom', 'left', 'right', 'all', 'target'], () => this.updateAlignment());
    this.updateAlignment();
  }

  override onResize() {
    this.updateAlignment();
  }

  override onParentResize() {
    this.updateAlignment();
  }

  override lateUpdate() {
    if (this.target?.isValid) this.updateAlignment();
  }

  updateAlignment() {
    const { node, target, all } = this;
    const { parent } = node;
    if (!parent || !this.enabled || this.#isAligning) return;
    const { top = all, bottom = all, left = all, right = all } = this;
    const area = target ? boundsOf(cornersOf(target.box).map((corner) => parent.toLocal(corner, target))) : parent.box;

    this.#isAligning = true;
    node.setSize(
      left !== undefined && right !== undefined ? area.width - left - right : node.width,
      top !== undefined && bottom !== undefined ? area.height - top - bottom : node.height,
    );
    this.#isAligning = false;

    if (left !== undefined) node.x = area.x + left - node.left;
    else if (right !== undefined) node.x = area.x + area.width - right - node.width - node.left;
    if (top !== undefined) node.y = area.y + area.height - top - node.top;
    else if (bottom !== undefined) node.y = area.y + bottom + node.height - node.top;
  }
}
