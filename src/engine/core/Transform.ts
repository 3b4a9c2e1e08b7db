/** The place, size and look of a node, kept in a Pixi container. y points up in the node, but down in the container. */
import { Container } from 'pixi.js';
import { boundsOf, cornersOf, type Point, type Rect, rectContains } from './geometry';

const RADIANS = Math.PI / 180;

export abstract class Transform {
  /** For the engine's own components. */
  readonly view = new Container();
  abstract readonly parent: Transform | null;

  #width = 0;
  #height = 0;
  #anchorX = 0.5;
  #anchorY = 0.5;
  #angle = 0;
  #opacity = 255;

  get x() {
    return this.view.x;
  }
  set x(value) {
    this.view.x = value;
  }

  get y() {
    return 0 - this.view.y;
  }
  set y(value) {
    this.view.y = 0 - value;
  }

  get position(): Point {
    return { x: this.x, y: this.y };
  }
  set position({ x, y }) {
    this.setPosition(x, y);
  }

  setPosition(x: number, y: number) {
    this.view.position.set(x, 0 - y);
  }

  /** Sets both axes, and reads `scaleY`, which does not change when a node is mirrored. */
  get scale() {
    return this.view.scale.y;
  }
  set scale(value) {
    this.view.scale.set(value, value);
  }

  get scaleX() {
    return this.view.scale.x;
  }
  set scaleX(value) {
    this.view.scale.x = value;
  }

  get scaleY() {
    return this.view.scale.y;
  }
  set scaleY(value) {
    this.view.scale.y = value;
  }

  /** Degrees, counter-clockwise, never normalised. */
  get angle() {
    return this.#angle;
  }
  set angle(value) {
    this.#angle = value;
    this.view.rotation = -value * RADIANS;
  }

  /** 0 to 255; multiplies down to the children. */
  get opacity() {
    return this.#opacity;
  }
  set opacity(value) {
    this.#opacity = value;
    this.view.alpha = value / 255;
  }

  get width() {
    return this.#width;
  }
  set width(value) {
    this.setSize(value, this.#height);
  }

  get height() {
    return this.#height;
  }
  set height(value) {
    this.setSize(this.#width, value);
  }

  setSize(width: number, height: number) {
    if (width === this.#width && height === this.#height) return;
    this.#width = width;
    this.#height = height;
    this.resized();
  }

  get anchorX() {
    return this.#anchorX;
  }
  set anchorX(value) {
    this.setAnchor(value, this.#anchorY);
  }

  get anchorY() {
    return this.#anchorY;
  }
  set anchorY(value) {
    this.setAnchor(this.#anchorX, value);
  }

  setAnchor(x: number, y: number) {
    if (x === this.#anchorX && y === this.#anchorY) return;
    this.#anchorX = x;
    this.#anchorY = y;
    this.resized();
  }

  /** The left edge in the node's own space. */
  get left() {
    return 0 - this.#width * this.#anchorX;
  }

  /** The upper edge in the node's own space. */
  get top() {
    return this.#height * (1 - this.#anchorY);
  }

  /** The box in the node's own space. */
  get box(): Rect {
    return { x: this.left, y: this.top - this.#height, width: this.#width, height: this.#height };
  }

  get worldBox(): Rect {
    return boundsOf(cornersOf(this.box).map((corner) => this.toWorld(corner)));
  }

  containsWorldPoint(point: Point) {
    return rectContains(this.box, this.toLocal(point));
  }

  /** From the node's space (its anchor point by default) to the world, whose origin is the lower left corner. */
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    const outer = this.toParent(point);
    return this.parent ? this.parent.toWorld(outer) : outer;
  }

  /** From the world, or from the space of `from`, to the node's space. */
  toLocal(point: Point, from?: Transform): Point {
    const world = from ? from.toWorld(point) : point;
    const outer = this.parent ? this.parent.toLocal(world) : world;
    const { x, y } = turned(outer.x - this.x, outer.y - this.y, -this.#angle);
    return { x: x / this.scaleX, y: y / this.scaleY };
  }

  /** Size or anchor have changed. */
  protected abstract resized(): void;

  private toParent(point: Point): Point {
    const { x, y } = turned(point.x * this.scaleX, point.y * this.scaleY, this.#angle);
    return { x: x + this.x, y: y + this.y };
  }
}

function turned(x: number, y: number, degrees: number): Point {
  const cos = Math.cos(degrees * RADIANS);
  const sin = Math.sin(degrees * RADIANS);
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}
