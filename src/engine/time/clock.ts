/** Real time in milliseconds: never scaled, never frozen. Tests replace its source with one that they move by hand. */
import { guarded } from '../core/errors';

export interface ClockSource {
  now(): number;
  /** Returns a function that cancels the call. */
  after(ms: number, callback: () => void): () => void;
}

const systemTime: ClockSource = {
  now: () => Date.now(),
  after(ms, callback) {
    const id = setTimeout(callback, ms);
    return () => clearTimeout(id);
  },
};

let source = systemTime;
let lastId = 0;
const cancellers = new Map<number, () => void>();

export const clock = {
  /** Timers of the former source are cancelled. */
  use(next: ClockSource) {
    for (const id of [...cancellers.keys()]) clock.clear(id);
    source = next;
  },

  now: () => source.now(),

  setTimeout(callback: () => void, ms: number): number {
    const id = ++lastId;
    const fire = () => {
      cancellers.delete(id);
      guarded(callback, 'A timeout');
    };
    cancellers.set(id, source.after(ms, fire));
    return id;
  },

  /** Keeps its beat without drift; beats missed while the device slept are skipped. */
  setInterval(callback: () => void, ms: number): number {
    const id = ++lastId;
    let due = source.now() + ms;
    const fire = () => {
      const now = source.now();
      due += ms;
      if (due <= now || due > now + 2 * ms) due = now + ms;
      cancellers.set(id, source.after(due - now, fire));
      guarded(callback, 'An interval');
    };
    cancellers.set(id, source.after(ms, fire));
    return id;
  },

  /** Cancels a timeout or an interval. */
  clear(id: number | undefined) {
    if (id === undefined) return;
    cancellers.get(id)?.();
    cancellers.delete(id);
  },

  get timerCount() {
    return cancellers.size;
  },
};
