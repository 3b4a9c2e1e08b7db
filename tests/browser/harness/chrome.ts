/** Finds and starts a browser: the one named in CHROME_PATH, one on the PATH, or the one that comes with npm. */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { packagedChrome } from './packagedChrome';

const NAMES = ['google-chrome', 'google-chrome-stable', 'chromium', 'chromium-browser', 'chrome', 'chrome.exe'];
const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
  `${process.env.LOCALAPPDATA}\\Google\\Chrome\\Application\\chrome.exe`,
];
/** WebGL without a graphics card, and no connections that the browser opens by itself. */
const ARGS = [
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--ignore-gpu-blocklist',
  '--in-process-gpu',
  '--no-zygote',
  '--disable-quic',
];

export async function launchChrome(moreArgs: string[] = []): Promise<Browser> {
  return chromium.launch({ ...(await findChrome()), args: [...ARGS, ...moreArgs] });
}

/** The processor composes the page by itself. Through the emulated graphics card this would cost a sixth more. */
const PLAIN_PAGE = '--disable-gpu-compositing';

let shared: Promise<Browser> | undefined;
const forgetShared = () => {
  shared = undefined;
};

/** One browser for all tests of a process, closed with it: to start one takes as long as to start the game. */
export function sharedChrome(): Promise<Browser> {
  shared ??= launchChrome([PLAIN_PAGE]).then((browser) => browser.once('disconnected', forgetShared));
  shared.catch(forgetShared);
  return shared;
}

/** The first call may unpack the packaged browser: make it before tests run side by side. */
export async function findChrome(): Promise<{ executablePath: string; env?: NodeJS.ProcessEnv }> {
  const named = process.env.CHROME_PATH;
  if (named && !existsSync(named)) throw new Error(`CHROME_PATH names ${named}, which does not exist.`);
  const onPath = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)));
  const installed = named || [...onPath, ...USUAL_PLACES].find(existsSync);
  if (installed) return { executablePath: installed };
  if (process.platform !== 'linux') throw new Error('No Chrome found. Install it, or set CHROME_PATH to its program.');
  return packagedChrome();
}
