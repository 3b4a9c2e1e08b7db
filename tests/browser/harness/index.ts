/** Starts the game in a real browser against a local server of its own. See tests/README.md. */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Language } from '#game/i18n/wording';
import type { Player } from '#server/player/Player';
import { launchChrome } from './chrome';
import { Finger } from './Finger';
import { Game } from './Game';
import { REPOSITORY, type SiteOptions, startSite } from './site';

export type { Game };

export const WINDOWS = {
  phone: { width: 750, height: 1334 },
  /** More than twice as high as wide, which the game takes for a phone with a notch. */
  tall: { width: 750, height: 1624 },
  desktop: { width: 1440, height: 810 },
};

export interface PlayOptions extends SiteOptions {
  window?: keyof typeof WINDOWS;
  /** Half as wide and high: a quarter of the pixels to draw, for long runs. */
  small?: boolean;
  language?: Language;
  account?: string;
  /** Stays on the login screen instead of logging in at once. */
  staysOut?: boolean;
  /** Gives the account its state before the first login. */
  setUp?(player: Player): void;
  /** Leaves a picture of every step in screenshots/steps/<name>/. */
  name?: string;
  /** Frames a second. Without a graphics card each one costs a lot. */
  frameRate?: number;
}

/** The caller closes the game. In a test, `play` from `./play` does that by itself. */
export async function launchGame(options: PlayOptions = {}): Promise<Game> {
  const { account = 'tester', language = 'en', frameRate = 15 } = options;
  const { width, height } = WINDOWS[options.window ?? 'phone'];
  const zoom = options.small ? 0.5 : 1;
  const stepsFolder = options.name && `steps/${options.name.replace(/\W+/g, '-').slice(0, 80)}`;
  if (stepsFolder) rmSync(join(REPOSITORY, 'screenshots', stepsFolder), { recursive: true, force: true });

  const browser = await launchChrome();
  const site = await startSite(options);
  const close = async () => {
    await browser.close();
    await site.close();
  };
  try {
    if (options.setUp) site.server.edit(account, options.setUp);
    const page = await browser.newPage({ viewport: { width: width * zoom, height: height * zoom }, hasTouch: true });
    await page.addInitScript(pagePreparation(language, frameRate));
    const finger = new Finger(await page.context().newCDPSession(page));
    const game = new Game(page, site, finger, { account, stepsFolder, close });
    // The name of a server whose requests are enciphered; without an address of its own it is this one.
    const query = new URLSearchParams({ uname: account, ...(options.cipher && { server: 'movaro_test' }) });
    if (options.staysOut) query.delete('uname');
    await page.goto(`${site.address}/?${query}`, { timeout: 120_000 });
    await game.started();
    return game;
  } catch (error) {
    await close();
    throw error;
  }
}

/** `__name` is a helper that the TypeScript loader puts into functions, also into those that are sent to the page. */
function pagePreparation(language: Language, frameRate: number): string {
  return `
    globalThis.__name = (value) => value;
    if (!localStorage.getItem('language')) localStorage.setItem('language', '${language}');
    {
      const nativeFrame = requestAnimationFrame.bind(window);
      const waiting = new Map();
      let lastId = 0;
      window.requestAnimationFrame = (callback) => (waiting.set(++lastId, callback), lastId);
      window.cancelAnimationFrame = (id) => waiting.delete(id);
      const frame = (time) => {
        setTimeout(() => nativeFrame(frame), ${1000 / frameRate - 8});
        for (const [id, callback] of [...waiting]) if (waiting.delete(id)) callback(time);
      };
      nativeFrame(frame);
    }`;
}
