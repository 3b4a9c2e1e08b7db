/** One touch from press to release, as the nodes on its way see it. Points are in world space. */
import type { Point } from '../core/geometry';
import type { Node } from '../core/Node';
import { clock } from '../time/clock';

export type TouchPhase = 'start' | 'move' | 'end' | 'cancel';

/** No finger keeps quite still during a tap: one that has moved less than this has tapped, and dragged nothing. */
const SLOP = 20;

export const isNear = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) <= SLOP;

export class TouchEvent {
  phase: TouchPhase = 'start';
  location: Point;
  /** The way since the last event. */
  delta: Point = { x: 0, y: 0 };
  /** On a cancel: the finger was lifted, but outside the target. */
  releasedOutside = false;
  stopped = false;
  /** The node that has taken this touch for itself. */
  claimedBy: Node | null = null;

  constructor(
    /** The node on which the touch began; it keeps getting the moves. */
    public target: Node,
    readonly startLocation: Point,
    /** The `clock`'s time when the finger did this. In a slow frame the game handles it later. */
    public time = clock.now(),
  ) {
    this.location = startLocation;
  }

  get hasStrayed() {
    return !isNear(this.location, this.startLocation);
  }

  /** Whether the finger has left the target, and not only the target the finger by shrinking or sliding away. */
  get isOutside() {
    return this.hasStrayed && !this.target.containsWorldPoint(this.location);
  }

  /** Keeps this phase from bubbling further. */
  stopPropagation() {
    this.stopped = true;
  }

  /** Takes the touch for a drag: the target, if it is another node, gets a cancel. The first claim holds. */
  claim(node: Node) {
    this.claimedBy ??= node;
    return this.claimedBy === node;
  }
}
