/** Draws a row smaller where it has grown longer than its place. */
import { Component, type Node } from '#engine';

export class ShrinkToFit extends Component {
  max = 0;
  /** The node to draw smaller instead of the row alone. */
  whole?: Node;

  override onAttach() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }

  private fit() {
    (this.whole ?? this.node).scale = Math.min(1, this.max / this.node.width);
  }
}
