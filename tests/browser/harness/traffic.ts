/** How much a page has downloaded, and how much it may download. */
import { setTimeout as pause } from 'node:timers/promises';
import { endpoints } from '#game/network/endpoints';
import type { Game } from './Game';

/** The most bytes that the game may download, in any language. */
export const BUDGET = {
  firstScreen: { all: 650_000, scripts: 210_000 },
  home: { all: 3_200_000, scripts: 450_000, fonts: 250_000 },
  warmStart: 20_000,
};

export interface Fetched {
  path: string;
  /** The size of its body; 0 if it came from the browser's cache. */
  bytes: number;
  /** Milliseconds from the opening of the address. */
  startedAt: number;
  endedAt: number;
}

/** Sound is fetched after the pictures, and nobody waits for it. */
const isSound = ({ path }: Fetched) => path.includes('/audio/');
const isScript = ({ path }: Fetched) => path.endsWith('.js') && !path.includes('texts-');
export const isFont = ({ path }: Fetched) => path.endsWith('.woff2');

const QUIET_MS = 1000;

/** All that the page has fetched, once the music has come and nothing more is requested. */
export async function traffic(game: Game): Promise<Fetched[]> {
  const fetched = () =>
    game.page.evaluate(() => {
      /** Browsers count this much for the headers of any answer. */
      const headers = 300;
      return ['navigation', 'resource']
        .flatMap((type) => performance.getEntriesByType(type) as PerformanceResourceTiming[])
        .filter(({ name }) => name.startsWith('http'))
        .map(({ name, transferSize, startTime, responseEnd }) => ({
          path: new URL(name).pathname,
          bytes: Math.max(0, transferSize - headers),
          startedAt: startTime,
          endedAt: responseEnd,
        }));
    });
  await game.until(async () => (await fetched()).some(({ path }) => path.includes('audio/beijing')), 'music comes');
  await game.calm();
  for (let before = -1; before !== (await fetched()).length; await pause(QUIET_MS)) before = (await fetched()).length;
  return fetched();
}

export const total = (files: Fetched[]) => files.reduce((sum, { bytes }) => sum + bytes, 0);

/** Opens the game again. Art that is new to the player, such as a monster that appears by chance, is not counted. */
export async function warmStart(game: Game) {
  const seen = new Set((await traffic(game)).map(({ path }) => path));
  await game.page.goto(`${game.site.address}/?uname=tester`);
  await game.started();
  return total((await traffic(game)).filter(({ path }) => seen.has(path) || !path.startsWith('/assets/')));
}

/** The files that count towards each budget of a stage. The first screen's are those that come before the login. */
export function weigh(files: Fetched[], stage: 'firstScreen' | 'home') {
  const login = files.find(({ path }) => path === endpoints.user_login)?.startedAt ?? 0;
  const all = stage === 'home' ? files : files.filter((file) => file.startedAt < login && !isSound(file));
  const shares: Record<string, Fetched[]> = { all, scripts: all.filter(isScript), fonts: all.filter(isFont) };
  return Object.entries(BUDGET[stage]).map(([share, most]) => ({ share, most, files: shares[share] }));
}
