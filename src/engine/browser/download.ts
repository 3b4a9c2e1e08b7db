/** Fetches a file over a line that may be slow, cut or stalled. */
import { inAttempts } from '../assets/loading';

/** An attempt is given up after this long without a byte. */
const SILENCE_MS = 8000;

/** When any download last received something. On a slow line a file may only be waiting for those before it. */
let lastArrival = 0;

export const download = (address: string) =>
  inAttempts(address, () => abortIfStalled((signal) => fetchWhole(address, signal)));

/** Aborts the load, and fails, once no download has received anything for a long time. */
export function abortIfStalled<T>(load: (signal: AbortSignal) => Promise<T>) {
  const start = performance.now();
  const aborter = new AbortController();
  return new Promise<T>((resolve, reject) => {
    const watch = setInterval(() => {
      if (performance.now() - Math.max(start, lastArrival) <= SILENCE_MS) return;
      clearInterval(watch);
      aborter.abort(new Error('Stalled'));
      reject(aborter.signal.reason);
    }, 1000);
    load(aborter.signal)
      .then(resolve, reject)
      .finally(() => clearInterval(watch));
  });
}

async function fetchWhole(address: string, signal: AbortSignal) {
  // Requests to the game server go ahead of pictures that still wait for a connection.
  const response = await fetch(address, { signal, priority: 'low' });
  if (!response.ok || !response.body) throw new Error(`Status ${response.status}`);
  const reader = response.body.getReader();
  const parts: BlobPart[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    lastArrival = performance.now();
    parts.push(part.value);
  }
  return new Blob(parts);
}
