/** An invisible sheet that swallows all touches until everything that has raised it has lowered it again. */
import { BlockInput, Component, type Node } from '#engine';
import { addCover } from './cover';

export class InputBlock {
  private readonly node: Node;
  private readonly holders = new Set<object>();

  constructor(layer: Node, name: string) {
    this.node = addCover(layer, name);
    this.node.active = false;
    this.node.addComponent(BlockInput);
  }

  get active() {
    return this.holders.size > 0;
  }

  /** A holder that is a screen, or a component inside one, lets go when that screen closes. */
  raise(holder: object) {
    // A late answer may reach a screen that has closed: nobody would lower its block.
    if (holder instanceof Component && !(holder.isValid && holder.node.activeInHierarchy)) return;
    this.holders.add(holder);
    this.node.active = true;
  }

  lower(holder: object) {
    this.holders.delete(holder);
    this.node.active = this.active;
  }

  /** Lowers the sheet for all holders on a screen, and for those that were destroyed or taken out of the scene. */
  lowerWithin(screen: Node) {
    for (const holder of this.holders) {
      if (!(holder instanceof Component)) continue;
      if (holder.node.isUnder(screen) || !holder.isValid || !holder.node.activeInHierarchy) this.lower(holder);
    }
  }

  lowerAll() {
    this.holders.clear();
    this.node.active = false;
  }
}
