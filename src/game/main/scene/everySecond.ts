/** Calls the main scene's countdowns every second, in real time. */
import { clock, guarded } from '#engine';

/** Called with the whole seconds since its last call: 1, or more after a sleep or in the background. */
type Ticker = (seconds: number) => void;

/** Starts the tickers. Returns the function that stops them. */
export function everySecond(...tickers: Ticker[]) {
  let countedUntil = clock.now();
  const id = clock.setInterval(() => {
    // The device's clock may have been set back.
    if (countedUntil > clock.now() + 1000) countedUntil = clock.now();
    const seconds = Math.round((clock.now() - countedUntil) / 1000);
    countedUntil += seconds * 1000;
    if (seconds > 0) for (const tick of tickers) guarded(() => tick(seconds), 'A ticker');
  }, 1000);
  return () => clock.clear(id);
}

/**
 * Counts a time down to 0, and returns whether it is running or has just ended. A missing record or field is left
 * alone.
 */
export function countDown<T extends object>(record: T | null | undefined, field: keyof T, seconds: number) {
  const left = record?.[field];
  if (!record || typeof left !== 'number' || left <= 0) return undefined;
  Object.assign(record, { [field]: Math.max(0, left - seconds) });
  return left > seconds ? 'running' : 'ended';
}
