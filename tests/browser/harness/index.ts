/** Starts the game in a real browser against a local server of its own. See tests/README.md. */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import type { Language } from '#game/i18n/wording';
import { endpoints } from '#game/network/endpoints';
import type { Player } from '#server/player/Player';
import type { PresetName } from '#server/player/presets';
import { skipTutorial } from '#server/testing/skipTutorial';
import { launchChrome } from './chrome';
import { Finger } from './Finger';
import { drawOnlyForPictures } from './frames';
import { Game } from './Game';
import { sendPicturesLate } from './latePictures';
import { allowFasterFrames, setClockAhead } from './pace';
import { REPOSITORY, type Site, type SiteOptions, START_TIME, startSite } from './site';

export type { Game };

export const WINDOWS = {
  phone: { width: 750, height: 1334 },
  /** More than twice as high as wide, which the game takes for a phone with a notch. */
  tall: { width: 750, height: 1624 },
  desktop: { width: 1440, height: 810 },
};

const REAL_PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 };

export interface PlayOptions extends SiteOptions {
  window?: keyof typeof WINDOWS;
  language?: Language;
  account?: string;
  /** The first login is refused; a tap on `loginNode` goes on. */
  stopAtLogin?: boolean;
  /** The page's path on the site. By default the game's own page. */
  path?: string;
  /** Plays an edition against its stand-in host: the page options `edition`, `os`, `store` and so on. */
  host?: Record<string, string>;
  preset?: PresetName;
  /** Gives the account its state before the first login, on top of the preset. */
  setUp?(player: Player): void;
  /** Lets the day's offer open by itself, as for a player. */
  showsOffer?: boolean;
  /** Leaves a picture of a failure in screenshots/steps/<name>/, and of every step if STEP_PICTURES is set. */
  name?: string;
  /** A real phone's size and resolution, in place of `window`. */
  realPhone?: boolean;
  /** A second player: a window of its own in that game's browser, on that game's server. */
  beside?: Game;
  /** A browser that stays open when the game is closed. By default the game has one of its own. */
  browser?: Browser;
  /** Runs before the page's address is opened. */
  beforeLoad?(page: Page, site: Site): Promise<unknown>;
}

/** The caller closes the game. In a test, `play` from `./play` does that by itself. */
export async function launchGame(options: PlayOptions = {}): Promise<Game> {
  const { account = 'tester' } = options;
  const stepsFolder = options.name && `steps/${options.name.replace(/\W+/g, '-').slice(0, 80)}`;
  if (stepsFolder) rmSync(join(REPOSITORY, 'screenshots', stepsFolder), { recursive: true, force: true });

  const browser = options.browser ?? options.beside?.page.context().browser() ?? (await launchChrome());
  const site = options.beside?.site ?? (await startSite(options));
  let page: Page | undefined;
  const close = async () => {
    await page?.close();
    if (options.beside) return;
    if (!options.browser) await browser.close();
    await site.close();
  };
  try {
    if (options.preset) site.server.seed(account, options.preset);
    else site.server.edit(account, skipTutorial);
    if (options.setUp) site.server.edit(account, options.setUp);
    const device = options.realPhone ? REAL_PHONE : { viewport: WINDOWS[options.window ?? 'phone'] };
    page = await browser.newPage({ ...device, hasTouch: true });
    await prepare(page, site, options);
    const finger = new Finger(await page.context().newCDPSession(page));
    const game = new Game(page, site, finger, { account, stepsFolder, close });
    if (options.stopAtLogin) site.line.next(endpoints.user_login, { refuse: 40001 });
    const query = new URLSearchParams({ uname: account, ...options.host });
    // This server wants its requests enciphered. It has no address of its own here, so they go to the site's.
    if (options.cipher) query.set('server', 'movaro_test');
    await page.goto(`${new URL(options.path ?? '', site.address)}?${query}`, { timeout: 120_000 });
    // An edition may first wait for a tap or an agreement.
    if (!options.host) await game.started();
    return game;
  } catch (error) {
    await close();
    throw error;
  }
}

/** Adds what has to run in the page before the game does. */
async function prepare(page: Page, site: Site, { language = 'en', showsOffer, realPhone, beforeLoad }: PlayOptions) {
  // The TypeScript loader puts calls of `__name` into functions, also into those that are sent to the page.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript((choice) => localStorage.setItem('language', localStorage.language ?? choice), language);
  await setClockAhead(page, site.pageClockLead);
  if (!showsOffer)
    await page.addInitScript((day) => localStorage.setItem('firstShowDay', `${day}`), new Date(START_TIME).getDate());
  // Comes first, so that a skipped draw sends no picture. With a real phone's pixels memory is measured, so there
  // pictures are sent as usual.
  if (!realPhone) await sendPicturesLate(page);
  await drawOnlyForPictures(page);
  await allowFasterFrames(page);
  await beforeLoad?.(page, site);
}
