/** The registry of named count-down clocks. The main scene advances it once a frame, by real time. */
import { clock } from '#engine';
import { DEFAULT_TICK_MS, TimerClock } from './TimerClock';

const clockMap = new Map<string, TimerClock>();
let lastTime: number | undefined;
/** The clocks of the pass under way; kept between frames so that a frame allocates nothing. */
const pass: TimerClock[] = [];

export class TimerManager {
  static running = false;

  /** Creates or restarts the clock. An existing clock keeps its owners and the interval it was made with. */
  static addClock(id: string, seconds = 0, intervalMs = DEFAULT_TICK_MS, repeat = 1, totalSeconds = -1, speed = 1) {
    const timer = clockMap.get(id) ?? register(id, seconds > 0 ? Math.min(intervalMs, 1000 * seconds) : intervalMs);
    if (seconds >= 0) {
      TimerManager.start();
      timer.start(seconds, repeat, totalSeconds, speed);
    } else {
      console.warn('[TimerManager]addClock seconds不允许小于0.');
    }
    return timer;
  }

  static getClock(id: string, create = false): TimerClock | undefined {
    return clockMap.get(id) ?? (create ? register(id, DEFAULT_TICK_MS) : undefined);
  }

  static removeClock(id: string) {
    clockMap.get(id)?.stop();
    clockMap.delete(id);
  }

  static removeAllClock() {
    for (const id of clockMap.keys()) TimerManager.removeClock(id);
    // Nothing advances the registry during a login: that gap must not be charged to the next player's clocks.
    lastTime = undefined;
  }

  static start() {
    TimerManager.running = true;
  }

  /** Without an id, `stop`, `pause` and `resume` act on the whole registry. */
  static stop(id?: string) {
    if (id === undefined) TimerManager.running = false;
    else clockMap.get(id)?.stop();
  }

  static pause(id?: string) {
    if (id === undefined) TimerManager.running = false;
    else clockMap.get(id)?.pause();
  }

  static resume(id?: string) {
    if (id !== undefined) {
      clockMap.get(id)?.resume();
    } else if (!TimerManager.running) {
      TimerManager.running = true;
      lastTime = clock.now();
    }
  }

  static update() {
    const now = clock.now();
    // A device clock that is set back must not add time to a count-down.
    const elapsed = Math.max(0, now - (lastTime ?? now));
    lastTime = now;
    if (!TimerManager.running) return;
    pass.length = 0;
    for (const timer of clockMap.values()) pass.push(timer);
    for (const timer of pass) timer.update(elapsed, TimerManager.checkActive);
  }

  /** Lets the registry rest while no clock runs. */
  static checkActive() {
    if ([...clockMap.values()].some((timer) => timer.running)) TimerManager.resume();
    else TimerManager.pause();
  }
}

function register(id: string, intervalMs: number) {
  const timer = new TimerClock(id, intervalMs, unregister);
  clockMap.set(id, timer);
  return timer;
}

/** A clock that was replaced must not take its successor with it. */
function unregister(timer: TimerClock) {
  if (clockMap.get(timer.id) === timer) clockMap.delete(timer.id);
}
