/** A recycling column whose items set their own height in `onData`. Depths count from the edge at which it starts. */
import { Component, clamp, type Node, type ScrollView } from '#engine';
import type { BaseItem } from './BaseItem';
import { ItemPool } from './list/ItemPool';
import { viewCornerIn } from './list/viewCorner';

export enum VerticalDirection {
  TOP_TO_BOTTOM,
  BOTTOM_TO_TOP,
}

export class ExBaseList<TData = unknown> extends Component {
  item!: Node;
  scrollView!: ScrollView;
  /** Holds the items: the scroll view's content, or a node inside it. */
  content!: Node;
  top = 0;
  bottom = 0;
  spacing = 0;
  /** Draws earlier entries over later ones. */
  isBack = false;
  verticalDirection = VerticalDirection.TOP_TO_BOTTOM;

  listData: TData[] = [];

  readonly #pool = new ItemPool<TData>();
  /** In the order of their entries, without a gap. */
  #live: BaseItem<TData>[] = [];
  /** The depths at which the entries laid so far begin, and the one at which the next entry will begin. */
  #depths: number[] = [];
  #passedAt = Number.NaN;

  get items() {
    return this.#live.map((item) => item.node);
  }

  override onLoad() {
    this.item.active = false;
  }

  init() {
    this.#pool.reclaim(this.item, this.content);
    this.#live = [];
    this.#depths = [this.isDownward ? this.top : this.bottom];
    this.content.anchorY = this.isDownward ? 1 : 0;
    this.content.height = 0;
  }

  /** Lays entries until they fill two views, and at least `keepCount` of them; shows entry 0. */
  setDataProvider(list: TData[], keepCount = 0, minHeight = 0) {
    this.scrollView.stopAutoScroll();
    this.build(list, keepCount, minHeight);
    this.jumpToDepth(0);
  }

  /** Rebuilds and keeps the scroll position. New entries before those in view don't move them. */
  replaceAll(list: TData[], minHeight = 0) {
    const depth = this.#live.length > 0 ? this.viewDepth : 0;
    const first = this.#live.find(({ itemID }) => this.#depths[itemID + 1] > depth);
    const hidden = first ? depth - this.#depths[first.itemID] : 0;
    const index = first?.itemID ? list.indexOf(first.data) : -1;
    const aim = () => (index > 0 ? this.#depths[index] + hidden : depth);
    this.build(list, 0, minHeight);
    this.layUntil(() => this.nextIndex > index && this.reach >= aim() + this.viewHeight);
    this.jumpToDepth(aim());
  }

  /** Shows new values in place, for entries that have kept their heights. */
  refreshItems(list: TData[]) {
    if (list.length !== this.listData.length) return this.replaceAll(list);
    this.listData = list;
    for (const item of this.#live) item.data = list[item.itemID];
  }

  /** Brings the entry to the start of the view, as far as the list reaches. */
  scrollToIndex(index: number) {
    if (this.#live.length === 0) return;
    this.scrollView.stopAutoScroll();
    const entry = clamp(index, 0, this.listData.length - 1);
    this.layUntil(() => this.nextIndex > entry && this.reach >= this.#depths[entry] + this.viewHeight);
    this.jumpToDepth(entry === 0 ? 0 : this.#depths[entry]);
  }

  override lateUpdate() {
    if (this.scrollView.content.y !== this.#passedAt) this.recycle();
  }

  override onDetach() {
    this.#pool.clear();
  }

  private get isDownward() {
    return this.verticalDirection === VerticalDirection.TOP_TO_BOTTOM;
  }

  private get viewHeight() {
    return this.scrollView.viewport.height;
  }

  private get viewDepth() {
    const { y } = viewCornerIn(this.content, this.scrollView);
    return this.isDownward ? -y : y - this.viewHeight;
  }

  private get nextIndex() {
    return (this.#live.at(-1)?.itemID ?? -1) + 1;
  }

  /** The depth up to which the live items lie. */
  private get reach() {
    return this.#depths[this.nextIndex];
  }

  /** Moves as many items as the view needs; a new one is made only when none is out of sight. */
  private recycle() {
    this.#passedAt = this.scrollView.content.y;
    const live = this.#live;
    if (live.length === 0) return;
    const near = this.viewDepth;
    const far = near + this.viewHeight;
    while (this.nextIndex < this.listData.length && this.reach < far + this.viewHeight) {
      const isFirstPassed = this.#depths[live[0].itemID + 1] <= near;
      if (isFirstPassed) this.moveFirstToEnd();
      // Some length must always lie ahead, or the scroll view would take the last item laid for the end.
      else if (this.reach < far + this.viewHeight / 2) this.append(this.newItem());
      else break;
    }
    while (live[0].itemID > 0 && this.#depths[live[0].itemID] > near) {
      const index = live[0].itemID - 1;
      const item = (this.#depths[this.nextIndex - 1] >= far && live.pop()) || this.newItem();
      live.unshift(item);
      this.bind(item, index);
    }
  }

  private build(list: TData[], keepCount: number, minHeight: number) {
    this.listData = list;
    this.init();
    for (let index = 0; index < list.length; index++) {
      if (this.content.height >= 2 * this.viewHeight && index >= keepCount) break;
      this.append(this.newItem());
    }
    this.content.height = Math.max(this.content.height, this.#depths[0], minHeight);
  }

  private layUntil(isEnough: () => boolean) {
    while (this.nextIndex < this.listData.length && !isEnough()) this.moveFirstToEnd();
  }

  private moveFirstToEnd() {
    this.append(this.#live[0]);
    this.#live.shift();
  }

  private newItem() {
    return this.#pool.take(this.item, this.content);
  }

  private append(item: BaseItem<TData>) {
    const index = this.nextIndex;
    this.#live.push(item);
    this.bind(item, index);
    const end = this.#depths[index] + item.node.height;
    this.#depths[index + 1] = end + this.spacing;
    const endMargin = this.isDownward ? this.bottom : this.top;
    const isLast = index === this.listData.length - 1;
    this.content.height = Math.max(this.content.height, end + (isLast ? endMargin : this.spacing));
  }

  private bind(item: BaseItem<TData>, index: number) {
    const { node } = item;
    item.itemID = index;
    item.data = this.listData[index];
    const depth = this.#depths[index];
    node.y = this.isDownward ? -depth - node.top : depth + node.height - node.top;
    node.zIndex = this.isBack ? this.listData.length - index : index;
  }

  private jumpToDepth(depth: number) {
    this.scrollView.jumpToOffset({ y: this.isDownward ? depth : this.scrollView.maxOffset.y - depth });
    this.recycle();
  }
}
