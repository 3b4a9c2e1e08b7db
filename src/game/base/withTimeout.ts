/** Time limits for loads: a browser waits for a stalled file for ever. */
import { clock } from '#engine';

/** Fails like the load, or when the time is over. */
export function withTimeout(load: Promise<unknown>, mostMs: number) {
  return new Promise<void>((resolve, reject) => {
    const timeout = clock.setTimeout(() => reject(new Error(`A load took over ${mostMs / 1000} s`)), mostMs);
    load.then(() => resolve(), reject).finally(() => clock.clear(timeout));
  });
}

/** For loads that the caller can do without: it never fails. */
export const waitAtMost = (load: Promise<unknown>, mostMs: number) => withTimeout(load, mostMs).catch(() => {});
