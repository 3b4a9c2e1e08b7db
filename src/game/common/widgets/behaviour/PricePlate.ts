/** Hides the plate behind a price together with its icon: what is free or costs real money has neither. */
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
