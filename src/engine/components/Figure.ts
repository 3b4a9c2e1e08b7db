/** A drawn skeleton. Its bounds are those of its pictures, not of its hit shapes, or filters would cut parts off. */
import { BoundingBoxAttachment, Spine } from '@esotericsoftware/spine-pixi-v8';
import type { Point } from '../core/geometry';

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

  protected override updateBounds() {
    const { x, y, width, height } = this.skeleton.getBoundsRect();
    if (Number.isFinite(width)) this._bounds.set(x, y, x + width, y + height);
    else this._bounds.set(0, 0, 0, 0);
    this._boundsDirty = false;
  }
}
