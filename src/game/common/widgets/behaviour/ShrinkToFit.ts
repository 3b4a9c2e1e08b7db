/** Draws a row smaller where it has grown longer than its place. */
import { Component, type Node } from '#engine';

export class ShrinkToFit extends Component {
  max = 0;
  /** A node that holds the row and more. If it is set, all of it is drawn smaller, not just the row. */
  whole?: Node;

  override onAttach() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }

  private fit() {
    (this.whole ?? this.node).scale = Math.min(1, this.max / this.node.width);
  }
}
