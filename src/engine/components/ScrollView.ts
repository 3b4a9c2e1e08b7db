/**
 * Lets the player drag `content` inside the content's parent, which usually carries a `Mask`. Offsets count from the
 * upper left, down and to the right. Code may also set the content's position itself.
 */
import { Component } from '../core/Component';
import { director } from '../core/director';
import { clamp, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { easing } from '../time/easing';
import { type Tween, tween } from '../time/tween';
import type { TouchEvent } from '../touch/TouchEvent';

/** The share of a drag that the content follows beyond its end. */
const RESISTANCE = 0.4;
/** How fast a fling dies down inside and beyond the ends, and how fast the content springs back: per second. */
const FRICTION = 3;
const BRAKE = 25;
const SPRING = 12;
/** How far beyond an end a fling carries the content. */
const SLACK = 120;
/** A fling gets the finger's speed over this time before it was lifted. */
const FLING_MS = 60;
/** Whoever touches a list that glides faster means to stop it, and not to press the row that is passing. */
const CATCH_SPEED = 100;
/** A notch of a mouse wheel is longer than this, and the content glides there. A touchpad's finer steps count at once. */
const FINE_STEP = 40;
/** The share of the way that such a glide makes: per second. */
const WHEEL_PACE = 20;

export class ScrollView extends Component {
  content!: Node;
  vertical = true;
  horizontal = false;
  /** Lets the content be pulled past its ends and spring back. */
  elastic = true;
  /** When the window grows or shrinks, what was in the middle stays there, as on a map. Lists keep their upper row. */
  keepsMiddle = false;

  #isDragging = false;
  #isGliding = false;
  #speed = { x: 0, y: 0 };
  /** Where the finger has lately been. */
  #trail: { time: number; location: Point }[] = [];
  #autoScroll?: Tween<Point>;
  /** How far the content still has to go for the wheel. */
  #wheelWay = 0;
  /** Where the last automatic scroll ends. */
  #aim: Point = { x: 0, y: 0 };
  /** The viewport's box when the content was last moved along with it. */
  #view?: { left: number; top: number; width: number; height: number };

  get offset(): Point {
    const { content, viewport } = this;
    return { x: viewport.left - content.x - content.left, y: content.y + content.top - viewport.top };
  }

  get maxOffset(): Point {
    const { content, viewport } = this;
    return { x: Math.max(0, content.width - viewport.width), y: Math.max(0, content.height - viewport.height) };
  }

  get viewport(): Node {
    return this.content.parent ?? this.node;
  }

  /** The speed of the last fling, in each direction of `offset`. */
  protected get speed(): Readonly<Point> {
    return this.#speed;
  }

  get isScrolling() {
    return this.#isDragging || this.#isGliding || this.#wheelWay !== 0 || this.#autoScroll?.done === false;
  }

  /** A touch now stops it, and reaches no row. */
  get isRunning() {
    const { overshoot } = this;
    const speed = Math.hypot(this.#speed.x, this.#speed.y) + SPRING * Math.hypot(overshoot.x, overshoot.y);
    return this.#isGliding && speed > CATCH_SPEED;
  }

  override onEnable() {
    this.node.on('touchobserve', this.onTouch, this);
    this.node.on('wheel', this.onWheel, this);
    this.viewport.on('resize', this.keepPlace, this);
    this.content.on('resize', this.springBack, this);
    this.keepPlace();
  }

  override onDisable() {
    this.node.off('touchobserve', this.onTouch, this);
    this.node.off('wheel', this.onWheel, this);
    this.viewport.off('resize', this.keepPlace, this);
    this.content.off('resize', this.springBack, this);
    // No release will come: what was pulled past an end springs back when it is shown again.
    if (this.#isDragging) {
      this.stopAutoScroll();
      this.#isGliding = true;
    }
    this.#isDragging = false;
  }

  override update() {
    if (this.#wheelWay !== 0) this.followWheel(1 - Math.exp(-WHEEL_PACE * director.frameTime));
    if (!this.#isGliding || this.#isDragging) return;
    const { offset, maxOffset } = this;
    const next = { x: this.glide('x', offset.x, maxOffset.x), y: this.glide('y', offset.y, maxOffset.y) };
    this.#isGliding = next.x !== offset.x || next.y !== offset.y;
    this.moveTo(next);
  }

  /** An axis that is left out stays as it is. */
  scrollToOffset(aim: Partial<Point>, seconds = 0) {
    this.stopAutoScroll();
    if (seconds <= 0) return this.jumpToOffset(aim);
    const { offset } = this;
    this.#aim = this.inRange(aim);
    this.#autoScroll = tween(offset, this.node)
      .to(seconds, this.#aim, easing.quintOut)
      .onUpdate(() => this.moveTo(offset))
      .start();
  }

  /** Moves the content at once, and lets a fling go on from there. */
  jumpToOffset(aim: Partial<Point>) {
    this.#autoScroll?.stop();
    this.moveTo(this.inRange(aim));
  }

  scrollToTop(seconds = 0) {
    this.scrollToOffset({ y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0) {
    this.scrollToOffset({ y: this.maxOffset.y }, seconds);
  }

  stopAutoScroll() {
    this.#autoScroll?.stop();
    this.#isGliding = false;
    this.#speed = { x: 0, y: 0 };
    this.#wheelWay = 0;
  }

  /** Follows a viewport that changes its size, as when a phone is turned. At its end, the content stays there. */
  private keepPlace() {
    const { content, viewport, maxOffset } = this;
    const { left, top, width, height } = viewport;
    const before = this.#view;
    this.#view = { left, top, width, height };
    if (!before || (width === before.width && height === before.height)) return;
    const isOnItsWay = this.#autoScroll?.done === false;
    this.#autoScroll?.stop();
    const offset = isOnItsWay
      ? this.#aim
      : { x: before.left - content.x - content.left, y: content.y + content.top - before.top };
    this.moveTo({
      x: this.placeAfter(offset.x, before.width - width, maxOffset.x),
      y: this.placeAfter(offset.y, before.height - height, maxOffset.y),
    });
    this.springBack();
  }

  /** `loss` is the length that the view has lost, and `max` the new greatest offset. */
  private placeAfter(offset: number, loss: number, max: number) {
    if (loss === 0 || offset <= 0) return offset;
    const isAtEnd = offset >= max - loss;
    return clamp(offset + (isAtEnd ? loss : this.keepsMiddle ? loss / 2 : 0), 0, max);
  }

  private inRange({ x, y }: Partial<Point>): Point {
    const { offset, maxOffset } = this;
    return {
      x: x === undefined ? offset.x : clamp(x, 0, maxOffset.x),
      y: y === undefined ? offset.y : clamp(y, 0, maxOffset.y),
    };
  }

  /** How far the content lies beyond its ends. */
  private get overshoot(): Point {
    const { offset } = this;
    const { x, y } = this.inRange(offset);
    return { x: this.horizontal ? offset.x - x : 0, y: this.vertical ? offset.y - y : 0 };
  }

  private springBack() {
    const { x, y } = this.overshoot;
    this.#isGliding ||= x !== 0 || y !== 0;
  }

  private onTouch(event: TouchEvent) {
    const { phase, time, location } = event;
    if (phase === 'start') {
      this.stopAutoScroll();
      this.#trail = [];
    }
    this.#trail.push({ time, location });
    while (this.#trail.length > 2 && time - this.#trail[1].time >= FLING_MS) this.#trail.shift();
    if (phase === 'move') {
      this.#isDragging ||= this.isMeantForMe(event) && event.claim(this.node);
      if (this.#isDragging) this.drag(event);
    } else if (phase !== 'start') {
      // A touch that the system takes away flings nothing.
      if (this.#isDragging && (phase === 'end' || event.releasedOutside)) this.fling();
      this.#isDragging = false;
      this.#isGliding = true;
    }
  }

  private fling() {
    const [from, to] = [this.#trail[0], this.#trail[this.#trail.length - 1]];
    const seconds = Math.max(to.time - from.time, 8) / 1000;
    this.#speed = {
      x: this.horizontal ? (from.location.x - to.location.x) / seconds : 0,
      y: this.vertical ? (to.location.y - from.location.y) / seconds : 0,
    };
  }

  protected onWheel(amount: number) {
    const isFine = this.#wheelWay === 0 && Math.abs(amount) <= FINE_STEP;
    const way = this.#wheelWay + amount;
    this.stopAutoScroll();
    const axis = this.vertical ? 'y' : 'x';
    const from = this.offset[axis];
    this.#wheelWay = clamp(from + way, 0, this.maxOffset[axis]) - from;
    if (isFine) this.followWheel(1);
  }

  /** Counts from where the content is now: on the way, a chat that is read upwards gets longer at its top. */
  private followWheel(share: number) {
    const { offset } = this;
    const step = Math.abs(this.#wheelWay) < 1 ? this.#wheelWay : this.#wheelWay * share;
    this.#wheelWay -= step;
    offset[this.vertical ? 'y' : 'x'] += step;
    this.moveTo(this.inRange(offset));
  }

  /** Decides by the drag's main direction, so that a horizontal list can lie in a vertical one. */
  private isMeantForMe({ location, startLocation, hasStrayed }: TouchEvent) {
    const across = Math.abs(location.x - startLocation.x);
    const along = Math.abs(location.y - startLocation.y);
    return hasStrayed && (along >= across ? this.vertical : this.horizontal);
  }

  private drag({ delta }: TouchEvent) {
    const { offset, maxOffset } = this;
    const follow = (axis: 'x' | 'y', step: number) => {
      const free = offset[axis] + step;
      const held = clamp(free, 0, maxOffset[axis]);
      if (!this.elastic || free === held) return held;
      return offset[axis] + step * RESISTANCE;
    };
    this.moveTo({
      x: this.horizontal ? follow('x', -delta.x) : offset.x,
      y: this.vertical ? follow('y', delta.y) : offset.y,
    });
  }

  /** One frame of coasting and springing back, on unscaled time. */
  private glide(axis: 'x' | 'y', at: number, max: number) {
    if (!(axis === 'x' ? this.horizontal : this.vertical)) return at;
    const dt = director.frameTime;
    const overshoot = at - clamp(at, 0, max);
    const speed = this.#speed[axis] * Math.exp(-(overshoot === 0 ? FRICTION : BRAKE) * dt);
    this.#speed[axis] = Math.abs(speed) < 10 || Math.abs(overshoot) >= SLACK ? 0 : speed;
    const pull = Math.abs(overshoot) < 0.5 ? overshoot : overshoot * (1 - Math.exp(-SPRING * dt));
    const next = at + this.#speed[axis] * dt - (Math.abs(pull) < 1e-6 ? 0 : pull);
    const slack = this.elastic ? Math.max(SLACK, Math.abs(overshoot)) : 0;
    return clamp(next, -slack, max + slack);
  }

  private moveTo({ x, y }: Point) {
    const { content, viewport } = this;
    content.setPosition(viewport.left - content.left - x, viewport.top - content.top + y);
    this.node.emit('scroll', this.node);
  }
}
