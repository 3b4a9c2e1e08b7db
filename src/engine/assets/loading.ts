/** Keeps track of loads: their order, their cache, and whether any is still under way. */

/** Thrown when a download fails because of the connection. The file itself may exist. */
export class DownloadFailed extends Error {}

/** The pauses before the second and third attempt. */
const RETRY_MS = [300, 1500];

/** Makes up to three attempts to fetch a file. */
export async function inAttempts<File>(address: string, fetch: () => Promise<File>, attempt = 0): Promise<File> {
  try {
    return await fetch();
  } catch (error) {
    if (attempt >= RETRY_MS.length) throw new DownloadFailed(`${address} did not come: ${error}`);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS[attempt]));
    return inAttempts(address, fetch, attempt + 1);
  }
}

/** An attempt is given up after this long without a byte. */
const SILENCE_MS = 8000;

/** When any download last received something. On a slow line a file may only be waiting for those before it. */
let lastArrival = 0;

export function noteArrival() {
  lastArrival = performance.now();
}

/** For a host that may not report arrivals. Until it has, a slow download cannot be told from a stalled one. */
export function awaitFirstArrival() {
  lastArrival = Number.POSITIVE_INFINITY;
}

/** Aborts the load, and fails, once no download has received anything for a long time. */
export function abortIfStalled<T>(load: (signal: AbortSignal) => Promise<T>) {
  const start = performance.now();
  const aborter = new AbortController();
  return new Promise<T>((resolve, reject) => {
    const watch = setInterval(() => {
      if (performance.now() - Math.max(start, lastArrival) <= SILENCE_MS) return;
      clearInterval(watch);
      aborter.abort();
      reject(new Error('Stalled'));
    }, 1000);
    load(aborter.signal)
      .then(resolve, reject)
      .finally(() => clearInterval(watch));
  });
}

/** How long a component waits before it asks again for a file that did not come. */
export const ASK_AGAIN_SECONDS = 2;

const POLL_MS = 50;

const pending = new Set<Promise<unknown>>();
/** Loads from other sites, such as portraits. They may never end, so nothing in the game waits for them. */
const foreign = new Set<Promise<unknown>>();
let lastInLine: Promise<unknown> = Promise.resolve();
let lastEnd = 0;

export const isAddress = (path: string) => /^https?:/.test(path);

/** `file` tells apart what comes from another site. */
export function trackLoad<T>(load: Promise<T>, file = ''): Promise<T> {
  const loads = isAddress(file) ? foreign : pending;
  const forget = () => {
    loads.delete(load);
    if (loads === pending) lastEnd = performance.now();
  };
  loads.add(load);
  load.then(forget, forget);
  return load;
}

/** Settles like `load`, but never before the loads that were passed to this function earlier. */
export function inOrder<T>(load: Promise<T>): Promise<T> {
  const turn = Promise.allSettled([lastInLine, load]).then(() => load);
  lastInLine = turn;
  return trackLoad(turn);
}

export const pendingLoads = (): Promise<unknown>[] => [...pending, ...foreign];

/**
 * Sounds that can wait load only after no picture has been loading for `forMs`, which is longer than the usual gap
 * between two pictures.
 */
export const FREE_LINE = { forMs: 600, atMostMs: 10_000 };

/** How long no load has been under way. */
const quietForMs = () => (pending.size > 0 ? 0 : performance.now() - lastEnd);

/** Waits until no load has been under way for a while, but not for ever. */
export async function whenQuiet({ forMs, atMostMs }: { forMs: number; atMostMs: number }) {
  const end = performance.now() + atMostMs;
  do await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  while (quietForMs() < forMs && performance.now() < end);
}

/** Loads each key once. A load that failed is tried anew when it is next asked for. */
export class LoadCache<T> {
  private readonly loads = new Map<string, Promise<T>>();
  private readonly loaded = new Map<string, T>();

  constructor(private readonly fetch: (key: string) => Promise<T>) {}

  peek(key: string) {
    return this.loaded.get(key);
  }

  load(key: string): Promise<T> {
    let load = this.loads.get(key);
    if (!load) {
      load = trackLoad(this.fetch(key), key);
      load.then(
        (value) => this.loaded.set(key, value),
        () => this.loads.delete(key),
      );
      this.loads.set(key, load);
    }
    return load;
  }
}
