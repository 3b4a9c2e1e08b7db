/** What `schedule` and `scheduleOnce` of a component start. */
import type { Component } from '../core/Component';
import { Job, scheduler, TIME_TOLERANCE } from './scheduler';

export class Timer extends Job {
  readonly kind = 'timer';
  private elapsed = 0;

  constructor(
    readonly owner: Component,
    readonly callback: (dt: number) => void,
    private readonly interval: number,
    private readonly mode: 'once' | 'repeat',
  ) {
    super();
  }

  get node() {
    return this.owner.node;
  }

  get isOrphaned() {
    return !this.owner.isValid;
  }

  get isFrozen() {
    return !this.owner.life.running;
  }

  /** A timer without an interval fires in the next frame, even when some time of this frame is left. */
  override get waitsForFrame() {
    return this.interval <= 0;
  }

  advance(dt: number) {
    if (this.interval <= 0) {
      this.fire(dt, 0);
      return;
    }
    this.elapsed += dt;
    while (this.elapsed >= this.interval - TIME_TOLERANCE && !this.done && !this.isFrozen && !this.isOrphaned) {
      this.elapsed -= this.interval;
      this.fire(this.interval, this.elapsed);
    }
  }

  private fire(dt: number, timeLeft: number) {
    this.done = this.mode === 'once';
    scheduler.fire(this, this.callback, this.owner, dt, timeLeft);
  }
}
