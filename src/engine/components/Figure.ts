/** The runtime's figure, measured by what it shows. Its own measure is that of the hit shapes, to which filters would cut it. */
import { BoundingBoxAttachment, RegionAttachment, Spine, TextureAtlasRegion } from '@esotericsoftware/spine-pixi-v8';
import type { Point } from '../core/geometry';

/** A part with less opacity does not count for the outline. */
const FAINT = 0.3;
/** Along each edge, so that the outline has no gaps between the corners of a large part. */
const STEPS = 2;
const box: number[] = [];

const known = new WeakMap<RegionAttachment, readonly number[]>();

/** In percent of its box, with y down; none for a part that is too small to matter. */
function cornersOf(part: RegionAttachment): readonly number[] {
  let corners = known.get(part);
  if (!corners) {
    const [region] = part.sequence.regions;
    // Figures have no other notes of their own in their atlas.
    corners = (region instanceof TextureAtlasRegion && region.values?.flat()) || [];
    known.set(part, corners);
  }
  return corners;
}

export class Figure extends Spine {
  /** The corners of the bounding attachment in a slot, as posed now, with y up. */
  polygonOf(slotName: string): Point[] {
    const slot = this.skeleton.findSlot(slotName);
    const shape = slot?.appliedPose.attachment;
    if (!slot || !(shape instanceof BoundingBoxAttachment)) return [];
    const numbers = new Array<number>(shape.worldVerticesLength).fill(0);
    shape.computeWorldVertices(this.skeleton, slot, 0, numbers.length, numbers, 0, 2);
    return Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i], y: -numbers[2 * i + 1] }));
  }

  /**
   * How far the figure reaches from a point within it as posed now, in so many directions, counter-clockwise from the
   * right and with y up. Parts without `corners` in their atlas do not count.
   */
  reachAround(middle: Point, directions: number): number[] {
    const reach = new Array<number>(directions).fill(0);
    const turn = directions / (2 * Math.PI);
    for (const slot of this.skeleton.drawOrder.appliedPose) {
      const { attachment: part, color } = slot.appliedPose;
      if (!(part instanceof RegionAttachment) || !slot.bone.active || color.a < FAINT) continue;
      const corners = cornersOf(part);
      if (corners.length === 0) continue;
      part.computeWorldVertices(slot, part.getOffsets(slot.appliedPose), box, 0, 2);
      const [lowX, lowY, x0, y0, x1, y1] = box;
      let [fromX, fromY] = [0, 0];
      // Once round, from the last corner.
      for (let i = -2; i < corners.length; i += 2) {
        const at = i < 0 ? corners.length - 2 : i;
        const x = x0 + ((x1 - x0) * corners[at] + (lowX - x0) * corners[at + 1]) / 100 - middle.x;
        const y = -y0 - ((y1 - y0) * corners[at] + (lowY - y0) * corners[at + 1]) / 100 - middle.y;
        for (let step = 1; i >= 0 && step <= STEPS; step++) {
          const alongX = fromX + ((x - fromX) * step) / STEPS;
          const alongY = fromY + ((y - fromY) * step) / STEPS;
          const direction = Math.round(Math.atan2(alongY, alongX) * turn + directions) % directions;
          const distance = Math.sqrt(alongX * alongX + alongY * alongY);
          if (distance > reach[direction]) reach[direction] = distance;
        }
        fromX = x;
        fromY = y;
      }
    }
    return reach;
  }

  protected override updateBounds() {
    const { x, y, width, height } = this.skeleton.getBoundsRect();
    if (Number.isFinite(width)) this._bounds.set(x, y, x + width, y + height);
    else this._bounds.set(0, 0, 0, 0);
    this._boundsDirty = false;
  }
}
