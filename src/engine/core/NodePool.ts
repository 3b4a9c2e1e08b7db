/** Keeps nodes that are needed again and again, off the tree. */
import type { Node } from './Node';

export class NodePool {
  private readonly spare: Node[] = [];

  get size() {
    return this.spare.length;
  }

  get(): Node | null {
    return this.spare.pop() ?? null;
  }

  put(node: Node) {
    if (!node.isValid || this.spare.includes(node)) return;
    node.stopTweens();
    node.parent = null;
    this.spare.push(node);
  }

  clear() {
    for (const node of this.spare.splice(0)) node.destroy();
  }
}
