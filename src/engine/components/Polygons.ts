/** Fills polygons with one colour: shapes that are too large to be pictures, such as rays and hills. */
import { Graphics } from 'pixi.js';
import type { Point } from '../core/geometry';
import { watch } from '../core/watch';
import { Visual } from './Visual';

export class Polygons extends Visual<Graphics> {
  /** The corners of each polygon, in the node's space. */
  outlines: Point[][] = [];
  color = '#ffffff';

  override onAttach() {
    this.drawing = new Graphics();
    watch<Polygons>(this, ['outlines', 'color'], () => this.draw());
    this.draw();
  }

  private draw() {
    this.drawing?.clear();
    for (const corners of this.outlines) this.drawing?.poly(corners.flatMap(({ x, y }) => [x, -y])).fill(this.color);
  }
}
