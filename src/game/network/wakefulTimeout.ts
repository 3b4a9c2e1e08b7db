/** As a locked phone wakes, all timers that ran out meanwhile fire at once, ahead of the answers that have come. */
import { clock } from '#engine';

const LAST_STEP_MS = 1000;

/** Waits the last second only after the phone has woken, however long it slept. The returned function cancels it. */
export function wakefulTimeout(callback: () => void, ms: number): () => void {
  let timer = clock.setTimeout(() => {
    timer = clock.setTimeout(callback, LAST_STEP_MS);
  }, ms - LAST_STEP_MS);
  return () => clock.clear(timer);
}
