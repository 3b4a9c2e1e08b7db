/** The spare item nodes of a list. */
import { instantiate, type Node, NodePool } from '#engine';
import { BaseItem } from '../BaseItem';

export class ItemPool<TData> {
  private readonly spare = new NodePool();

  /** A spare item, or a new copy of the template; active, and the holder's last child. */
  take(template: Node, holder: Node) {
    const node = this.spare.get() ?? instantiate(template);
    const item = node.getComponent<BaseItem<TData>>(BaseItem);
    if (!item) throw new Error(`The list template ${template.name} carries no BaseItem`);
    node.active = true;
    node.parent = holder;
    return item;
  }

  /** Takes back the holder's items. Other children stay, and so does the template, hidden. */
  reclaim(template: Node, holder: Node) {
    template.active = false;
    for (const child of holder.children.toReversed()) {
      if (child === template || !child.getComponent(BaseItem)) continue;
      // The pool stops the node's tweens, perhaps in the middle of its appearance.
      child.opacity = template.opacity;
      child.scaleX = template.scaleX;
      child.scaleY = template.scaleY;
      this.spare.put(child);
    }
  }

  clear() {
    this.spare.clear();
  }
}
