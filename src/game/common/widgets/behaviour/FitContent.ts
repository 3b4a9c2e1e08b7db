/** Keeps a plate as wide as what stands on it. */
import { Component, type Node } from '#engine';

export class FitContent extends Component {
  /** A child that is anchored at its middle. */
  content!: Node;
  padding = 0;
  minWidth = 0;

  override onAttach() {
    this.content.on('resize', this.fit, this);
    this.fit();
  }

  private fit() {
    const { node, content } = this;
    node.width = Math.max(this.minWidth, content.width + this.padding * 2);
    content.x = node.left + node.width / 2;
  }
}
