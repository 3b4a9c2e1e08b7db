/** The ground of a price goes with its icon: what costs nothing, or real money, has neither. */
import { Component, type Node, type Sprite } from '#engine';

export class PricePlate extends Component {
  plate!: Node;
  mark!: Sprite;

  override onEnable() {
    this.lateUpdate();
  }

  override lateUpdate() {
    this.plate.active = this.mark.node.active;
  }
}
