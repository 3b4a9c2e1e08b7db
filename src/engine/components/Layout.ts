/** Lines up the active children in a row, a column or a grid. It follows changes by itself at the end of the frame. */
import { Component } from '../core/Component';
import type { Node } from '../core/Node';
import { watch } from '../core/watch';

export class Layout extends Component {
  /** A row leaves the children's y alone, a column their x. A grid fills the node's width, from the top. */
  type: 'row' | 'column' | 'grid' = 'row';
  gapX = 0;
  gapY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** The node takes the length of its content: a row its width, the others their height. */
  fitsContent = true;
  /** Puts the rows of a grid in the middle instead of at the left. */
  centersRows = false;
  /** Counts the children as large as they are scaled. Off, a child can pop without pushing its neighbours. */
  usesScale = false;

  #laidOut = Number.NaN;

  override onAttach() {
    const paddings = ['paddingLeft', 'paddingRight', 'paddingTop', 'paddingBottom'] as const;
    watch<Layout>(this, ['type', 'gapX', 'gapY', 'fitsContent', 'centersRows', 'usesScale', ...paddings], () => {
      this.#laidOut = Number.NaN;
    });
  }

  override onEnable() {
    this.updateLayout();
  }

  override lateUpdate() {
    if (this.fingerprint() !== this.#laidOut) this.updateLayout();
  }

  /** Lays out now, inner layouts first, so that sizes can be read in the same call. */
  updateLayout() {
    const children = this.node.children.filter(counts);
    for (const child of children) {
      const inner = child.getComponent(Layout);
      if (inner?.enabled) inner.updateLayout();
    }
    if (this.type === 'row') this.layOutRow(children);
    else this.layOutRows(this.type === 'column' ? children.map((child) => [child]) : this.wrap(children));
    this.#laidOut = this.fingerprint();
  }

  private layOutRow(children: Node[]) {
    if (this.fitsContent) this.node.width = this.paddingLeft + this.widthOfRow(children) + this.paddingRight;
    this.placeRow(children, this.node.left + this.paddingLeft);
  }

  private layOutRows(rows: Node[][]) {
    const { node } = this;
    const heights = rows.map((row) => Math.max(...row.map((child) => this.heightOf(child))));
    if (this.fitsContent) node.height = this.paddingTop + lengthOf(heights, this.gapY) + this.paddingBottom;
    let top = node.top - this.paddingTop;
    rows.forEach((row, index) => {
      for (const child of row) child.y = top - this.heightOf(child) * (1 - child.anchorY);
      top -= heights[index] + this.gapY;
      if (this.type !== 'grid') return;
      const indent = this.centersRows ? (this.room - this.widthOfRow(row)) / 2 : 0;
      this.placeRow(row, node.left + this.paddingLeft + indent);
    });
  }

  private wrap(children: Node[]) {
    const rows: Node[][] = [];
    for (const child of children) {
      const row = rows.at(-1);
      if (row && this.widthOfRow([...row, child]) <= this.room + 0.01) row.push(child);
      else rows.push([child]);
    }
    return rows;
  }

  private placeRow(row: Node[], left: number) {
    let x = left;
    for (const child of row) {
      child.x = x + this.widthOf(child) * child.anchorX;
      x += this.widthOf(child) + this.gapX;
    }
  }

  private get room() {
    return this.node.width - this.paddingLeft - this.paddingRight;
  }

  private widthOfRow(row: Node[]) {
    const widths = row.map((child) => this.widthOf(child));
    return lengthOf(widths, this.gapX);
  }

  private widthOf(child: Node) {
    return child.width * (this.usesScale ? Math.abs(child.scaleX) : 1);
  }

  private heightOf(child: Node) {
    return child.height * (this.usesScale ? Math.abs(child.scaleY) : 1);
  }

  /** Changes whenever the layout would; computed without allocating. */
  private fingerprint() {
    const { children, width, height } = this.node;
    let sum = mixIn(mixIn(0, width), height);
    for (let i = 0; i < children.length; i++) {
      const child = children[i];
      if (counts(child)) sum = mixIn(mixIn(mixIn(sum, child.view.uid), this.widthOf(child)), this.heightOf(child));
    }
    return sum;
  }
}

const counts = (child: Node) => child.active && child.isValid;
const mixIn = (sum: number, value: number) => (Math.imul(sum, 31) + ((value * 16) | 0)) & 0xfffffff;
const lengthOf = (sizes: number[], gap: number) =>
  sizes.reduce((sum, size) => sum + size, 0) + gap * Math.max(0, sizes.length - 1);
