/** The hand that shows a newcomer where to begin. It disappears when any button is pressed. */
import { Button, Component, type Node } from '#engine';
import { createFingerAct } from '#game/module/effects/hints';

class Follow extends Component {
  target!: Node;

  override lateUpdate() {
    const { x, y, width, height } = this.target.worldBox;
    if (this.node.parent) this.node.position = this.node.parent.toLocal({ x: x + width / 2, y: y + height / 2 });
  }
}

export function pointAt(target: Node, screen: Node): Node {
  const hand = screen.addChild(createFingerAct('PvpFightSelHeroFinger'));
  hand.addComponent(Follow, { target });
  for (const { node } of screen.getComponentsInChildren(Button)) node.on('click', () => hand.destroy());
  return hand;
}
