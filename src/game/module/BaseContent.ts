/** A short list without scrolling, which reuses its children. A `Layout` on the same node arranges them. */
import { Component, easing, instantiate, type Node, tween } from '#engine';
import { BaseItem } from './BaseItem';

const POP_STAGGER = 0.03;
const POP_SECONDS = 0.2;

export class BaseContent<TData = unknown> extends Component {
  /** The template. If it is a child of this node it also serves as an item. */
  item!: Node;
  _data: readonly TData[] = [];
  /** The items bound since the last `setData`. */
  _items: BaseItem<TData>[] = [];

  /** The scales to return to: a pop that interrupts another finds the node at a scale in between. */
  readonly #restingScales = new WeakMap<Node, number>();

  /** With a delay, missing children come one by one. A second call does not cancel those still to come. */
  setData(list: readonly TData[], delay = 0) {
    this._data = list;
    this._items = [];
    const children = this.node.children.filter((child) => child.isValid);
    for (const surplus of children.slice(list.length)) surplus.active = false;
    for (const [index, entry] of list.entries()) {
      if (!children[index] && delay) this.createItem(entry, index, index * delay);
      else this.bind(children[index] ?? this.addChild(), entry, index);
    }
  }

  createItem(entry: TData, index: number, delay: number) {
    this.scheduleOnce(() => this.bind(this.addChild(), entry, index), delay);
  }

  /** Pops all children in, the first one first, or shrinks them out, the last one first. */
  actBaseListShow(show: boolean, startDelay = 0, onDone?: () => void) {
    const children = show ? this.node.children : this.node.children.toReversed();
    if (children.length === 0) onDone?.();
    for (const [turn, child] of children.entries()) {
      const scale = this.#restingScales.get(child) ?? child.scale;
      this.#restingScales.set(child, scale);
      child.stopTweens();
      child.scale = show ? 0 : scale;
      // An inactive node's tween would stand still.
      if (!child.active) Object.assign(child, { scale: 0, active: true });
      tween(child)
        .delay(startDelay + POP_STAGGER * turn)
        .to(POP_SECONDS, { scale: show ? scale : 0 }, show ? easing.backOut : easing.sineIn)
        .set({ scale })
        .call(() => {
          this.#restingScales.delete(child);
          child.active = show;
          if (turn === children.length - 1) onDone?.();
        })
        .start();
    }
  }

  override onDisable() {
    this.unscheduleAll();
  }

  private addChild() {
    return this.node.addChild(instantiate(this.item));
  }

  private bind(child: Node, entry: TData, index: number) {
    child.active = true;
    const item = child.getComponent<BaseItem<TData>>(BaseItem);
    if (!item) return;
    item.itemID = index;
    item.data = entry;
    this._items.push(item);
  }
}
