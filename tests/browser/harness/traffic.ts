/** What a page has cost the player's line, and what it may cost. */
import { setTimeout as pause } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import type { Game } from './Game';

export const BUDGET = { firstScreen: 1_000_000, home: 4_000_000 };

const TEXT = /\.(js|json|html|css|atlas|svg)$|\/$/;
const QUIET_MS = 1000;

/** As a server that compresses text sends it. */
export const wireSize = (path: string, bytes: Uint8Array) => (TEXT.test(path) ? gzipSync(bytes) : bytes).length;

/** Path → bytes, of all that the page has fetched by the time it asks for no more. */
export async function traffic(game: Game): Promise<Map<string, number>> {
  const entries = () =>
    game.page.evaluate(() =>
      [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')].map((entry) => ({
        path: new URL(entry.name).pathname,
        size: (entry as PerformanceResourceTiming).encodedBodySize,
      })),
    );
  for (let before = -1; before !== (await entries()).length; await pause(QUIET_MS)) before = (await entries()).length;

  const sizes = new Map<string, number>();
  for (const { path, size } of await entries()) {
    // The game server compresses by itself; the files' server of the tests does not.
    const file = /^\/(assets\/|code\/|$)/.test(path) && (await (await fetch(game.site.address + path)).arrayBuffer());
    sizes.set(path, file ? wireSize(path, new Uint8Array(file)) : size + (sizes.get(path) ?? 0));
  }
  return sizes;
}

export const total = (sizes: Map<string, number>) => [...sizes.values()].reduce((sum, size) => sum + size, 0);
