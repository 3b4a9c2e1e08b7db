/** The runtime's figure, measured by what it shows. Its own measure is that of the hit shapes, to which filters would cut it. */
import { BoundingBoxAttachment, RegionAttachment, Spine, TextureAtlasRegion } from '@esotericsoftware/spine-pixi-v8';
import type { Point } from '../core/geometry';

/** A part with less opacity does not count for the outline. */
const FAINT = 0.3;
/** The outline of each part has so many corners. */
export const OUTLINE_CORNERS = 16;
const DIRECTIONS = Array.from({ length: OUTLINE_CORNERS }, (_, i) => {
  const angle = (2 * Math.PI * i) / OUTLINE_CORNERS;
  return [Math.cos(angle), Math.sin(angle)] as const;
});
const box: number[] = [];

type Corner = readonly [u: number, v: number];

const known = new WeakMap<RegionAttachment, readonly (readonly Corner[])[]>();

/**
 * The convex shapes that cover what a part paints: where each reaches furthest in every direction, as shares of the
 * part's box with y down. None if its atlas does not tell.
 */
function shapesOf(part: RegionAttachment) {
  let shapes = known.get(part);
  if (!shapes) {
    const [region] = part.sequence.regions;
    const notes = region instanceof TextureAtlasRegion ? region : undefined;
    const corners: Corner[][] = [];
    for (const [i, [u, v, nextU, nextV]] of (notes?.values ?? []).entries()) {
      if (notes?.names?.[i] === 'shape') corners.push([]);
      corners.at(-1)?.push([u / 100, v / 100], [nextU / 100, nextV / 100]);
    }
    const reach = ([u, v]: Corner, [x, y]: Corner) => u * part.width * x + v * part.height * y;
    shapes = corners.map((shape) =>
      DIRECTIONS.map((to) => shape.reduce((far, one) => (reach(one, to) > reach(far, to) ? one : far))),
    );
    known.set(part, shapes);
  }
  return shapes;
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
   * Writes the outlines of all parts as posed now, `beyond` them and rounded: `OUTLINE_CORNERS` points a shape, as x and
   * y of the drawing. What is too much for the list is left out, and zeros fill its end.
   */
  outline(into: Float32Array, beyond: number) {
    let at = 0;
    for (const slot of this.skeleton.drawOrder.appliedPose) {
      const { attachment: part, color } = slot.appliedPose;
      if (!(part instanceof RegionAttachment) || !slot.bone.active || color.a < FAINT) continue;
      const shapes = shapesOf(part);
      if (shapes.length === 0) continue;
      part.computeWorldVertices(slot, part.getOffsets(slot.appliedPose), box, 0, 2);
      const [lowX, lowY, x, y, farX, farY] = box;
      const [rightX, rightY, downX, downY] = [farX - x, farY - y, lowX - x, lowY - y];
      const toRight = beyond / (Math.hypot(rightX, rightY) || 1);
      const toDown = beyond / (Math.hypot(downX, downY) || 1);
      for (const shape of shapes) {
        if (at + 2 * OUTLINE_CORNERS > into.length) break;
        for (let i = 0; i < OUTLINE_CORNERS; i++) {
          const u = shape[i][0] + DIRECTIONS[i][0] * toRight;
          const v = shape[i][1] + DIRECTIONS[i][1] * toDown;
          into[at++] = x + rightX * u + downX * v;
          into[at++] = y + rightY * u + downY * v;
        }
      }
    }
    into.fill(0, at);
  }

  protected override updateBounds() {
    const { x, y, width, height } = this.skeleton.getBoundsRect();
    if (Number.isFinite(width)) this._bounds.set(x, y, x + width, y + height);
    else this._bounds.set(0, 0, 0, 0);
    this._boundsDirty = false;
  }
}
