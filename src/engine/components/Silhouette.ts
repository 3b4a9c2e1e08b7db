/**
 * The shape of a skeleton as it is posed, filled with the node's colour. Behind the skeleton, and a little larger, it is a
 * rim.
 */
import { Mesh, MeshGeometry } from 'pixi.js';
import type { Point } from '../core/geometry';
import { type Figure, OUTLINE_CORNERS } from './Figure';
import { Visual } from './Visual';

/** More convex shapes than any figure is made of. */
const MOST_SHAPES = 64;

/** Triangles that fill each of the outlines. */
const fans = Uint32Array.from({ length: MOST_SHAPES * (OUTLINE_CORNERS - 2) * 3 }, (_, i) => {
  const triangle = Math.floor(i / 3);
  const first = Math.floor(triangle / (OUTLINE_CORNERS - 2)) * OUTLINE_CORNERS;
  return i % 3 === 0 ? first : first + (triangle % (OUTLINE_CORNERS - 2)) + (i % 3);
});

export class Silhouette extends Visual<Mesh<MeshGeometry>> {
  override onAttach() {
    const geometry = new MeshGeometry({
      positions: new Float32Array(MOST_SHAPES * OUTLINE_CORNERS * 2),
      indices: fans,
    });
    geometry.batchMode = 'batch';
    this.drawing = new Mesh({ geometry });
  }

  /** The corners of all its shapes, in the node's space; zeros for those that it doesn't need. */
  get points(): Point[] {
    const { positions = new Float32Array() } = this.drawing?.geometry ?? {};
    return Array.from({ length: positions.length / 2 }, (_, i) => ({ x: positions[2 * i], y: -positions[2 * i + 1] }));
  }

  /** `beyond` is how much larger it is, in the figure's own measure. */
  trace(figure: Figure, beyond: number) {
    const geometry = this.drawing?.geometry;
    if (!geometry) return;
    figure.outline(geometry.positions, beyond);
    geometry.getBuffer('aPosition').update();
  }
}
