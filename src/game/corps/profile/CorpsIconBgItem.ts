/** One cloth or emblem on a strip of the banner picker. Its place, size and paleness follow from `progress`. */
import { lerp, type Sprite } from '#engine';
import { getCorpsIcon, getCorpsIconBg } from '#game/common/utils/guildEmblem';
import { BaseItem } from '#game/module/BaseItem';

/** The place, size and opacity of an item in the middle of the strip, and one, two … tenths of the strip further on. */
const X = [0, 68, 130, 188, 240, 268];
const SCALE = [1, 0.87, 0.75, 0.65, 0.56, 0.4];
const OPACITY = [255, 255, 255, 210, 153, 60];
/** How fast the picture follows `progress`, per second. If it is further away than `LONGEST_GLIDE`, it jumps. */
const FOLLOWING = 22;
const LONGEST_GLIDE = 0.3;

export class CorpsIconBgItem extends BaseItem<{ id: number; _isBg: boolean }> {
  picture!: Sprite;
  /** The item's place on the strip: 0 is its left end, 1 its right end. */
  progress = 0.5;
  index = 0;

  #shown = Number.POSITIVE_INFINITY;

  init(position: number, index = this.index) {
    this.progress = position > 1 ? position - 1 : position;
    this.index = index;
  }

  override onData() {
    const { id, _isBg } = this.data;
    this.picture.path = _isBg ? getCorpsIconBg(id) : getCorpsIcon(id);
  }

  override onDisable() {
    this.#shown = Number.POSITIVE_INFINITY;
  }

  override lateUpdate(dt: number) {
    const isNear = Math.abs(this.progress - this.#shown) <= LONGEST_GLIDE;
    this.#shown = isNear ? lerp(this.#shown, this.progress, Math.min(1, dt * FOLLOWING)) : this.progress;
    const tenths = Math.abs(this.#shown - 0.5) * 10;
    const before = Math.min(Math.floor(tenths), X.length - 2);
    const along = (keys: number[]) => lerp(keys[before], keys[before + 1], tenths - before);
    this.node.x = Math.sign(this.#shown - 0.5) * along(X);
    this.node.scale = along(SCALE);
    this.node.opacity = along(OPACITY);
  }
}
