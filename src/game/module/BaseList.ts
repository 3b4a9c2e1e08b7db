/** The recycling list: a row, a column or a grid that shows any number of entries with a small ring of items. */
import { Component, clamp, type Node, type ScrollView, Widget } from '#engine';
import { BaseItem } from './BaseItem';
import { ItemPool } from './list/ItemPool';
import { ListGeometry, ListLayoutType } from './list/ListGeometry';
import { viewCornerIn } from './list/viewCorner';

export { ListLayoutType };

/** How much longer than the view the ring of items is. */
const BUFFER_ZONE = 1000;
const APPEAR_INTERVAL = 0.05;

export class BaseList<TData = unknown> extends Component {
  layoutType = ListLayoutType.VERTICAL;
  scrollView!: ScrollView;
  /** Holds the items; the scroll view's content if left out. */
  selfContent?: Node;
  /** The template, anchored in its middle. All items have its size. */
  item!: Node;
  /** Draws earlier entries over later ones. */
  isBack = false;
  /** The gap in a row or a column. */
  spacing = 10;
  /** The gaps in a grid. */
  spacingX = 0;
  spacingY = 0;
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  /** A grid is filled row by row and scrolls up and down; if false, column by column and sideways. */
  startAxisIsHorizontal = true;
  /** Centres the lines of a grid instead of packing them from the margin. */
  isCentered = false;

  listData: TData[] = [];
  /** The nodes of the live items. */
  items: Node[] = [];

  readonly #pool = new ItemPool<TData>();
  #live: BaseItem<TData>[] = [];
  #geometry?: ListGeometry;
  #isSort = false;
  #ringSize = 0;
  /** Kept apart from `listData`, which a screen may have changed in place. */
  #builtLength = -1;
  /** Where the content stood at the last recycling pass. */
  #passedAt = Number.NaN;
  /** Set while items are being added one by one. */
  #slowBuild?: { onDone?: () => void };

  get content() {
    return this.scrollView.content;
  }

  override onLoad() {
    this.init();
  }

  /** Measures anew; for screens that have replaced the template. */
  init() {
    this.scrollView.getComponent(Widget)?.updateAlignment();
    this.item.active = false;
    this.#geometry = new ListGeometry(this, this.scrollView.viewport, this.item);
    return this.#geometry;
  }

  /** Builds the list and shows its start. With `isSort`, `items` is kept in the order of the entries. */
  setDataProvider(list: TData[], isSort = false) {
    this.prepare(list, isSort);
    this.scrollView.scrollToOffset({ x: 0, y: 0 });
    this.fillRing();
  }

  /** Adds one item every `interval` seconds. A later build ends this one and calls its `onDone` at once. */
  setDataProviderDelay(list: TData[], isSort = false, interval = APPEAR_INTERVAL, onDone?: () => void) {
    this.prepare(list, isSort);
    this.scrollView.scrollToOffset({ x: 0, y: 0 });
    const count = this.#ringSize;
    const build = { onDone };
    this.#slowBuild = build;
    for (let index = 0; index < count; index++) {
      const add = () => {
        if (this.#slowBuild !== build) return;
        this.addItem(index, list[index], { isAppearing: true });
        if (index === count - 1) this.endSlowBuild();
      };
      this.scheduleOnce(add, (interval || APPEAR_INTERVAL) * index);
    }
    if (count === 0) this.endSlowBuild();
  }

  /** Rebuilds and keeps the scroll offset, as far as the new list reaches. */
  replaceAll(list: TData[]) {
    const { offset } = this.scrollView;
    this.prepare(list, this.#isSort);
    this.scrollView.jumpToOffset(offset);
    this.fillRing();
  }

  /** Redraws all without moving the view. While the length stays, each entry keeps its node. */
  refreshItems(list: TData[]) {
    if (this.#slowBuild || list.length !== this.#builtLength) return this.replaceAll(list);
    this.listData = list;
    for (const item of this.#live) if (item.itemID < list.length) item.data = list[item.itemID];
  }

  refreshItem(index: number, entry: TData) {
    this.listData[index] = entry;
    const item = this.getItemByIndex(index)?.getComponent(BaseItem);
    if (item) item.data = entry;
  }

  getItemByIndex(index: number) {
    if (index >= this.listData.length) return null;
    return this.#live.find((item) => item.itemID === index)?.node ?? null;
  }

  getAllItems() {
    return this.items;
  }

  scrollToIndex(index: number, seconds = 0) {
    const last = Math.max(0, this.listData.length - 1);
    this.scrollView.scrollToOffset(this.getOffsetOfIndex(clamp(index, 0, last)), seconds);
    this.recycle();
  }

  getOffsetOfIndex(index: number) {
    return this.geometry.offset(index);
  }

  getScrollViewOffset() {
    return this.scrollView.offset;
  }

  /** In a column: the first entry that begins below the view's upper edge. */
  getFirstShowItemIndex() {
    if (this.layoutType !== ListLayoutType.VERTICAL) return 0;
    const edge = viewCornerIn(this.holder, this.scrollView).y;
    const below = this.#live.filter(({ node }) => node.y + node.top < edge);
    return below.length > 0 ? Math.min(...below.map((item) => item.itemID)) : 0;
  }

  /** With `fill`: the length to which to pad a list so that it shows whole lines and at least one full view. */
  getOnceScrollPageItemCnt(list: readonly unknown[], fill = false) {
    const geometry = this.init();
    const page = geometry.cellsCovering();
    if (this.layoutType !== ListLayoutType.GIRD) return fill ? page : Math.min(page, list.length);
    return fill ? Math.max(page, geometry.lineCount(list.length) * geometry.cellsPerLine) : list.length;
  }

  /** Call it before switching to another template. */
  deleteAllItems() {
    this.endSlowBuild();
    this.scrollView.stopAutoScroll();
    for (const child of this.holder.children) if (child !== this.item) child.destroy();
    this.#pool.clear();
    this.#live = [];
    this.items = [];
    this.#builtLength = -1;
  }

  /** After the scroll view has moved, so that no frame shows a gap. */
  override lateUpdate() {
    if (this.content.x + this.content.y !== this.#passedAt) this.recycle();
  }

  override onDetach() {
    this.#pool.clear();
  }

  private get holder() {
    return this.selfContent ?? this.content;
  }

  private get geometry() {
    return this.#geometry ?? this.init();
  }

  private endSlowBuild() {
    const build = this.#slowBuild;
    this.#slowBuild = undefined;
    build?.onDone?.();
  }

  private prepare(list: TData[], isSort: boolean) {
    this.endSlowBuild();
    const geometry = this.init();
    const { holder } = this;
    const { viewport } = this.scrollView;
    this.listData = list;
    this.#builtLength = list.length;
    this.#isSort = isSort;
    this.#ringSize = Math.min(list.length, geometry.cellsCovering(BUFFER_ZONE));
    this.#live = [];
    this.items = [];
    this.#pool.reclaim(this.item, holder);
    const extent = geometry.extent(list.length);
    if (geometry.isVertical) holder.setSize(viewport.width, extent);
    else holder.setSize(extent, viewport.height);
    for (const node of [this.content, holder])
      node.setAnchor(geometry.isVertical ? 0.5 : 0, geometry.isVertical ? 1 : 0.5);
  }

  private fillRing() {
    const first = this.firstOfRing();
    for (let index = first; index < first + this.#ringSize; index++) this.addItem(index, this.listData[index]);
  }

  private addItem(index: number, entry: TData, { isAppearing = false } = {}) {
    const item = this.#pool.take(this.item, this.holder);
    this.#live.push(item);
    this.items.push(item.node);
    this.#passedAt = Number.NaN;
    item.isAppearing = isAppearing;
    this.bind(item, index, entry);
    item.isAppearing = false;
  }

  /** Items that have fallen out of the ring jump by whole ring lengths, however far the content has moved. */
  private recycle() {
    this.#passedAt = this.content.x + this.content.y;
    const size = this.#ringSize;
    if (size === 0 || size >= this.#builtLength) return;
    const first = this.firstOfRing();
    let hasMoved = false;
    for (const item of this.#live) {
      const index = item.itemID - size * Math.floor((item.itemID - first) / size);
      if (index === item.itemID) continue;
      this.bind(item, index, this.listData[index]);
      hasMoved = true;
    }
    if (!hasMoved || !this.#isSort) return;
    this.#live.sort((a, b) => a.itemID - b.itemID);
    this.items = this.#live.map((item) => item.node);
  }

  private firstOfRing() {
    const { geometry } = this;
    const { x, y } = viewCornerIn(this.holder, this.scrollView);
    const middle = (geometry.isVertical ? -y : x) + geometry.along.view / 2;
    return geometry.firstOfRing(middle, this.#ringSize, this.#builtLength);
  }

  /** The cells of a grid's last line that have no entry are hidden. */
  private bind(item: BaseItem<TData>, index: number, entry: TData | undefined) {
    const { node } = item;
    node.position = this.geometry.position(index);
    node.zIndex = this.isBack ? this.#builtLength - index : 0;
    node.active = entry !== undefined;
    item.itemID = index;
    if (entry !== undefined) item.data = entry;
  }
}
