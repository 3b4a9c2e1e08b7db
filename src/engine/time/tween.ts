/** Changes numbers over game time: `tween(node).to(0.3, { x: 10 }, easing.backOut).delay(0.1).call(done).start()`. */
import { Component } from '../core/Component';
import { lerp, type Point } from '../core/geometry';
import { Node } from '../core/Node';
import { type Easing, easing } from './easing';
import { Job, scheduler } from './scheduler';
import { instant, parallel, RUNNING, repeated, type Step, sequence, timed } from './steps';

type Numbers<T> = { [K in keyof T as T[K] extends number | undefined ? K : never]?: number };

export class Tween<T extends object> extends Job {
  readonly kind = 'tween';
  private steps: Step[] = [];
  private whole?: Step;
  private afterStep?: (target: T) => void;

  constructor(
    private readonly target: T,
    readonly node: Node | null,
    private readonly outer?: Tween<T>,
  ) {
    super();
  }

  to(seconds: number, values: Numbers<T>, ease: Easing = easing.linear) {
    return this.change(seconds, values, ease, (_, value) => value);
  }

  by(seconds: number, values: Numbers<T>, ease: Easing = easing.linear) {
    return this.change(seconds, values, ease, (from, value) => from + value);
  }

  /** Moves along a cubic Bézier curve from where the target stands. */
  bezierTo(this: Tween<T & Point>, seconds: number, bend1: Point, bend2: Point, end: Point, ease = easing.linear) {
    const { target } = this;
    return this.add(
      timed(seconds, ease, () => {
        const { x, y } = target;
        return (share) => {
          target.x = bezier(x, bend1.x, bend2.x, end.x, share);
          target.y = bezier(y, bend1.y, bend2.y, end.y, share);
        };
      }),
    );
  }

  set(values: Partial<T>) {
    return this.add(instant(() => Object.assign(this.target, values)));
  }

  delay(seconds: number) {
    return this.add(timed(seconds, easing.linear));
  }

  call(callback: () => void) {
    return this.add(instant((timeLeft) => scheduler.fire(this, callback, undefined, 0, timeLeft)));
  }

  /**
   * Runs the tracks side by side: `.parallel((t) => t.by(1, { y: 60 }), (t) => t.delay(0.5).to(0.5, { opacity: 0 }))`.
   */
  parallel(...tracks: ((track: Tween<T>) => unknown)[]) {
    const built = tracks.map((build) => {
      const track = new Tween(this.target, this.node, this);
      build(track);
      this.scales ||= track.scales;
      return track.joined();
    });
    return this.add(parallel(built));
  }

  /** Plays all steps so far, `times` times in total. */
  repeat(times: number) {
    this.steps = [repeated(this.joined(), times)];
    return this;
  }

  repeatForever() {
    return this.repeat(Number.POSITIVE_INFINITY);
  }

  /** Called whenever `to` or `by` have set new values. */
  onUpdate(callback: (target: T) => void) {
    this.afterStep = callback;
    return this;
  }

  start() {
    scheduler.add(this);
    return this;
  }

  stop() {
    this.done = true;
  }

  get isOrphaned() {
    return this.node !== null && !this.node.isValid;
  }

  get isFrozen() {
    return this.node !== null && (!this.node.activeInHierarchy || this.node.tweensPaused);
  }

  advance(dt: number) {
    if (!this.whole) {
      this.whole = this.joined();
      this.whole.begin();
    }
    if (this.whole.advance(dt) !== RUNNING) this.done = true;
  }

  private get isCut(): boolean {
    return this.outer?.isCut ?? (this.done || this.isOrphaned);
  }

  private joined() {
    return sequence(this.steps, () => this.isCut);
  }

  private add(step: Step) {
    this.steps.push(step);
    return this;
  }

  private change(seconds: number, values: Numbers<T>, ease: Easing, aim: (from: number, value: number) => number) {
    const target = this.target as Record<string, number>;
    const entries = Object.entries(values as Record<string, number>);
    const keys = entries.map(([key]) => key);
    this.scales ||= keys.some((key) => key.startsWith('scale'));
    return this.add(
      timed(seconds, ease, () => {
        const from = keys.map((key) => target[key]);
        const to = entries.map(([, value], i) => aim(from[i], value));
        return (share) => {
          for (let i = 0; i < keys.length; i++) target[keys[i]] = share === 1 ? to[i] : lerp(from[i], to[i], share);
          (this.afterStep ?? this.outer?.afterStep)?.(this.target);
        };
      }),
    );
  }
}

/** A tween of a node or component freezes and dies with that node; one of a plain object with `owner`, if given. */
export function tween<T extends object>(target: T, owner?: Node): Tween<T> {
  const node = target instanceof Node ? target : target instanceof Component ? target.node : null;
  return new Tween(target, owner ?? node);
}

function bezier(a: number, b: number, c: number, d: number, t: number) {
  const u = 1 - t;
  return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
}
