/** A strip that turns under the finger. Five of its items show, and the one in the middle is chosen. */
import { clamp, type TouchEvent } from '#engine';
import { BaseContent } from '#game/module/BaseContent';
import { CorpsIconBgItem } from './CorpsIconBgItem';

const SHOWN = 5;
/** How many items show on each side of the middle one. */
const REACH = 2;
const RIGHT_END = 0.999;
const LOCK_SECONDS = 0.2;

export class CorpsChangeIconComponent extends BaseContent<CorpsIconBgItem['data']> {
  #items: CorpsIconBgItem[] = [];
  #centre = 0;
  #isLocked = false;
  #onCentre?: (centre: number) => void;

  override onLoad() {
    this.node.on('touchmove', this.onDrag, this);
    this.node.on('touchend', this.onRelease, this);
    this.node.on('touchcancel', this.onRelease, this);
  }

  setDataProvider(list: CorpsIconBgItem['data'][], centre = 0, onCentre?: (centre: number) => void) {
    this.setData(list);
    this.#items = this._items.filter((item) => item instanceof CorpsIconBgItem);
    this.#centre = centre;
    this.#onCentre = onCentre;
    for (const [index, item] of this.#items.entries()) item.init(0, index);
    this.snap();
  }

  private onDrag({ delta }: TouchEvent) {
    if (this.#isLocked) return;
    if (this.takeCentre()) {
      this.snap();
      this.#isLocked = true;
      return this.scheduleOnce(this.unlock, LOCK_SECONDS);
    }
    // An item that leaves at the right end comes back at the left. None leaves at the left end.
    for (const item of this.#items)
      item.progress = clamp((item.progress + delta.x / this.node.width) % 1, 0, RIGHT_END);
  }

  private onRelease() {
    this.takeCentre();
    this.snap();
    this.unlock();
  }

  private unlock() {
    this.unschedule(this.unlock);
    this.#isLocked = false;
  }

  /** Chooses the item nearest to the middle, and tells the owner. Returns whether it is another than before. */
  private takeCentre() {
    const gap = ({ progress }: CorpsIconBgItem) => Math.abs(progress - 0.5);
    const nearest = this.#items.filter(({ node }) => node.active).sort((a, b) => gap(a) - gap(b))[0];
    if (!nearest || nearest.index === this.#centre) return false;
    this.#centre = nearest.index;
    this.#onCentre?.(nearest.index);
    return true;
  }

  private snap() {
    const { length } = this.#items;
    for (const item of this.#items) {
      const after = (item.index - this.#centre + length) % length;
      const offset = after <= REACH ? after : after - length;
      item.node.active = Math.abs(offset) <= REACH;
      item.progress = clamp(0.5 + offset / SHOWN, 0, RIGHT_END);
    }
  }
}
