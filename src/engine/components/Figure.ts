/** The runtime's figure, measured by what it shows. Its own measure is that of the hit shapes, to which filters would cut it. */
import { Spine } from '@esotericsoftware/spine-pixi-v8';

export class Figure extends Spine {
  protected override updateBounds() {
    const { x, y, width, height } = this.skeleton.getBoundsRect();
    if (Number.isFinite(width)) this._bounds.set(x, y, x + width, y + height);
    else this._bounds.set(0, 0, 0, 0);
    this._boundsDirty = false;
  }
}
