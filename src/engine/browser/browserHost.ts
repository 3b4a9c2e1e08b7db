/** Files, fonts, sound and storage in the browser. */
import { ImageSource } from 'pixi.js';
import { warnOnce } from '../core/errors';
import type { Host } from '../core/host';
import { memoryStorage } from '../core/storage';
import { openInput } from './input';
import { playSound } from './sound';

/** The pauses before the second and third attempt at a file. */
const RETRY_MS = [300, 1500];
/** Screens open in the order in which they were asked for, so one stalled file must not hold them up for good. */
const TIMEOUT_MS = 30_000;

async function download(address: string, attempt = 0): Promise<Blob> {
  try {
    const response = await fetch(address, { signal: AbortSignal.timeout(TIMEOUT_MS) });
    if (!response.ok) throw new Error(`${address} answered ${response.status}`);
    return await response.blob();
  } catch (error) {
    if (attempt >= RETRY_MS.length) throw error;
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS[attempt]));
    return download(address, attempt + 1);
  }
}

function deviceStorage() {
  try {
    localStorage.setItem('probe', '');
    localStorage.removeItem('probe');
    return localStorage;
  } catch (error) {
    warnOnce(`Options will not be kept: ${error}`);
    return memoryStorage();
  }
}

export function browserHost(assetFolder: string): Host {
  const addressOf = (file: string) => new URL(file, new URL(assetFolder, location.href)).href;
  return {
    draws: true,
    readText: async (file) => (await download(addressOf(file))).text(),
    async readImage(file) {
      const resource = await createImageBitmap(await download(addressOf(file)), { premultiplyAlpha: 'premultiply' });
      return new ImageSource({ resource, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
    },
    async addFont(family, file) {
      const bytes = await (await download(addressOf(file))).arrayBuffer();
      document.fonts.add(await new FontFace(family, bytes).load());
    },
    playSound: (file, options) => playSound(addressOf(file), options),
    openInput,
    storage: deviceStorage(),
  };
}
