/** Draws a row smaller where it has grown longer than its place. */
import { Component } from '#engine';

export class Squeeze extends Component {
  max = 0;

  override onAttach() {
    this.node.on('resize', this.fit, this);
    this.fit();
  }

  private fit() {
    this.node.scale = Math.min(1, this.max / this.node.width);
  }
}
