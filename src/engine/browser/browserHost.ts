/** Files, fonts, sound and storage in the browser. */
import { ImageSource } from 'pixi.js';
import { warnOnce } from '../core/errors';
import type { Host } from '../core/host';
import { memoryStorage } from '../core/storage';
import { download } from './download';
import { openInput } from './input';
import { playSound } from './sound';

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

export function browserHost(assetFolder: string, onDownloadFailed?: () => void): Host {
  const addressOf = (file: string) => new URL(file, new URL(assetFolder, location.href)).href;
  const read = (file: string) =>
    download(addressOf(file)).catch((error) => {
      // A picture from another site, such as a player's portrait, says nothing about the line.
      if (addressOf(file) !== file) onDownloadFailed?.();
      throw error;
    });
  return {
    draws: true,
    readText: async (file) => (await read(file)).text(),
    async readImage(file) {
      const resource = await createImageBitmap(await read(file), { premultiplyAlpha: 'premultiply' });
      return new ImageSource({ resource, alphaMode: 'premultiplied-alpha', autoGenerateMipmaps: true });
    },
    async addFont(family, file) {
      const bytes = await (await read(file)).arrayBuffer();
      document.fonts.add(await new FontFace(family, bytes).load());
    },
    playSound: (file, options) => playSound(addressOf(file), options),
    openInput,
    storage: deviceStorage(),
  };
}
