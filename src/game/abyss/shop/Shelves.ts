/** The grid of the general shop; its cells come one after another. */
import { Component, easing, instantiate, type Node, type ScrollView, tween } from '#engine';
import { BaseItem } from '#game/module/BaseItem';

const COLUMNS = 4;
const GAP = 10;
const MARGIN = { left: 36, top: 6, bottom: 30 };
const APART_SECONDS = 0.03;

export class Shelves extends Component {
  scroll!: ScrollView;

  /** Shows new cells, one after another. Cells of the last call that are still to come are dropped. */
  fill<T>(template: Node, entries: readonly T[]) {
    const { content, viewport } = this.scroll;
    this.unscheduleAll();
    content.destroyChildren();
    content.active = true;
    const rows = Math.ceil(entries.length / COLUMNS);
    content.height = Math.max(viewport.height, MARGIN.top + rows * (template.height + GAP) + MARGIN.bottom);
    this.scroll.scrollToTop();
    for (const [i, entry] of entries.entries())
      this.scheduleOnce(() => this.add(template, entry, i), i * APART_SECONDS);
  }

  /** Hides the old goods while the new ones are loading, so that nobody buys them. */
  set isCovered(isCovered: boolean) {
    this.scroll.content.active = !isCovered;
  }

  private add<T>(template: Node, entry: T, index: number) {
    const cell = Object.assign(instantiate(template), { name: `slot${index + 1}`, scale: 0.7 });
    cell.x = MARGIN.left + (index % COLUMNS) * (cell.width + GAP) + cell.width / 2;
    cell.y = -(MARGIN.top + Math.floor(index / COLUMNS) * (cell.height + GAP) + cell.height / 2);
    const item = cell.getComponent<BaseItem<T>>(BaseItem);
    if (item) item.data = entry;
    this.scroll.content.addChild(cell);
    tween(cell).to(0.16, { scale: 1 }, easing.backOut).start();
  }
}
