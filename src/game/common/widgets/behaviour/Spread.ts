/** Spreads its children over the height of a taller screen. For a node that lies directly in a `Page`. */
import { Component, DESIGN_HEIGHT, type Node } from '#engine';

export class Spread extends Component {
  /** Where the children stand on the design's page. */
  readonly #homes = new Map<Node, number>();

  override onParentResize() {
    const { children, parent, y } = this.node;
    const growth = (parent?.height ?? DESIGN_HEIGHT) / DESIGN_HEIGHT;
    for (const child of children) {
      const home = this.#homes.get(child) ?? child.y;
      this.#homes.set(child, home);
      child.y = (y + home) * growth - y;
    }
  }
}
