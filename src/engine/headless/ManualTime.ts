/** Real time that only moves when a test says so. */
import type { ClockSource } from '../time/clock';

export class ManualTime implements ClockSource {
  private timers: { due: number; callback: () => void }[] = [];

  constructor(private time = Date.UTC(2026, 0, 5, 12)) {}

  now() {
    return Math.round(this.time);
  }

  after(ms: number, callback: () => void) {
    const timer = { due: this.now() + ms, callback };
    this.timers.push(timer);
    this.timers.sort((a, b) => a.due - b.due);
    return () => {
      this.timers = this.timers.filter((one) => one !== timer);
    };
  }

  /** Fires each timer at its own moment. */
  advance(ms: number) {
    const end = this.time + ms;
    while (this.timers.length > 0 && this.timers[0].due <= Math.round(end)) {
      const [timer] = this.timers.splice(0, 1);
      this.time = Math.max(this.time, timer.due);
      timer.callback();
    }
    this.time = end;
  }

  /** Passes the time at once, as on a device that slept: timers that were due meanwhile fire only at the end. */
  jump(ms: number) {
    this.time += ms;
    this.advance(0);
  }
}
