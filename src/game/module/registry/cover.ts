/** Nodes that are always as large as their parent. */
import { Node, Widget } from '#engine';

export function addCover(parent: Node, name: string) {
  const node = parent.addChild(new Node(name));
  node.addComponent(Widget, { all: 0 });
  return node;
}
