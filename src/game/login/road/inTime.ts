/** A browser waits for a stalled file without end. */
import { clock } from '#engine';

export function inTime(load: Promise<void>, mostMs: number) {
  return new Promise<void>((resolve, reject) => {
    const timeout = clock.setTimeout(() => reject(new Error(`A screen took over ${mostMs / 1000} s to load`)), mostMs);
    load.then(resolve, reject).finally(() => clock.clear(timeout));
  });
}
