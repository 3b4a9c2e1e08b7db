/** A ribbon along the way that its node has just come, thinning out towards its end. */
import { Graphics } from 'pixi.js';
import type { Point } from '../core/geometry';
import { Visual } from './Visual';

export class MotionStreak extends Visual<Graphics> {
  color = '#ffffff';
  /** Its width at the node. */
  stroke = 24;
  /** Seconds after which a point of the way is gone. */
  fadeTime = 0.3;

  /** In world space, the newest last. */
  #way: (Point & { age: number })[] = [];

  override onAttach() {
    this.drawing = new Graphics();
  }

  override onEnable() {
    super.onEnable();
    this.reset();
  }

  /** Forgets the way, so that a jump leaves no line. */
  reset() {
    this.#way = [];
    this.drawing?.clear();
  }

  override lateUpdate(dt: number) {
    for (const point of this.#way) point.age += dt;
    this.#way = this.#way.filter(({ age }) => age < this.fadeTime);
    const now = this.node.toWorld();
    const last = this.#way.at(-1);
    if (last?.x !== now.x || last.y !== now.y) this.#way.push({ ...now, age: 0 });
    this.draw();
  }

  private draw() {
    const pen = this.drawing?.clear();
    const points = this.#way.map((point) => this.node.toLocal(point));
    for (let i = 1; i < points.length; i++) {
      const width = this.stroke * (1 - this.#way[i].age / this.fadeTime);
      pen?.moveTo(points[i - 1].x, -points[i - 1].y).lineTo(points[i].x, -points[i].y);
      pen?.stroke({ color: this.color, width, cap: 'round' });
    }
  }
}
