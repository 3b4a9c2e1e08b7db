/** A sideways `ScrollView` that comes to rest on whole pages, each as wide as its window. */
import { clamp } from '../core/geometry';
import type { Node } from '../core/Node';
import { callHandler, type Handler } from '../prefab/handlers';
import { clock } from '../time/clock';
import type { TouchEvent } from '../touch/TouchEvent';
import { ScrollView } from './ScrollView';

/** A drag of this share of a page turns it. */
const TURNING_SHARE = 0.15;
/** A faster flick turns the page, however short it is. */
const FLICK_SPEED = 300;
const TURN_SECONDS = 0.3;
/** A touchpad sends turns of the wheel for a second after one swipe, at shorter intervals than this. */
const SWIPE_PAUSE_MS = 100;
const OTHER_DOT_OPACITY = 100;

export class PageView extends ScrollView {
  override vertical = false;
  override horizontal = true;
  /** Its children are the dots: one for each page is shown, the current one in full. */
  indicator?: Node;
  turned?: Handler<PageView>;

  #page = 0;
  #wheeledAt = Number.NEGATIVE_INFINITY;

  get page() {
    return this.#page;
  }

  get pageCount() {
    return Math.max(1, Math.round(this.content.width / this.viewport.width));
  }

  override onEnable() {
    super.onEnable();
    this.node.on('touchobserve', this.settle, this);
    this.scrollToPage(this.#page, 0);
  }

  override onDisable() {
    super.onDisable();
    this.node.off('touchobserve', this.settle, this);
  }

  /** Must also be called after pages have been added or removed. */
  scrollToPage(page: number, seconds = TURN_SECONDS) {
    const before = this.#page;
    this.#page = clamp(page, 0, this.pageCount - 1);
    this.scrollToOffset({ x: this.#page * this.viewport.width }, seconds);
    this.indicator?.children.forEach((dot, i) => {
      dot.active = i < this.pageCount;
      dot.opacity = i === this.#page ? 255 : OTHER_DOT_OPACITY;
    });
    if (this.#page !== before) callHandler(this.turned, this.node, this);
  }

  protected override onWheel(amount: number) {
    const now = clock.now();
    if (now - this.#wheeledAt > SWIPE_PAUSE_MS) this.scrollToPage(this.#page + Math.sign(amount));
    this.#wheeledAt = now;
  }

  private settle({ phase, location, startLocation, claimedBy }: TouchEvent) {
    if (phase === 'start' || phase === 'move') return;
    const dragged = claimedBy === this.node ? (startLocation.x - location.x) / this.node.worldBox.width : 0;
    const isFlicked = Math.abs(this.speed.x) > FLICK_SPEED;
    const turns = isFlicked ? this.speed.x * dragged > 0 : Math.abs(dragged) > TURNING_SHARE;
    this.scrollToPage(this.#page + (turns ? Math.sign(dragged) : 0));
  }
}
