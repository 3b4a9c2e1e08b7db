/** Files, fonts, sound and storage in the browser. */
import type { WebGLRenderer } from 'pixi.js';
import { needsMipmaps } from '../assets/PageMemory';
import { deviceStorage } from '../core/deviceStorage';
import type { Host } from '../core/host';
import { BrowserPages } from './BrowserPages';
import { download } from './download';
import { openInput } from './inputField';
import { playSound, prepareSound } from './sound';

export function browserHost(
  assetFolder: string,
  renderer: WebGLRenderer,
  onDownloadFailed?: (address: string) => void,
) {
  const pages = new BrowserPages(renderer);
  const addressOf = (file: string) => new URL(file, new URL(assetFolder, location.href)).href;
  const read = (file: string) =>
    download(addressOf(file)).catch((error) => {
      // If a picture from another site fails, such as a player's portrait, the player's connection may still be good.
      if (addressOf(file) !== file) onDownloadFailed?.(addressOf(file));
      throw error;
    });
  return {
    draws: true,
    renderer,
    pages,
    readText: async (file) => (await read(file)).text(),
    readImage: async (file, { isShownSmall }) => pages.add(await read(file), { mipmaps: needsMipmaps(isShownSmall) }),
    prepareImage: (image) => pages.prepare(image),
    saveMemory: (isSaving) => pages.save(isSaving),
    async addFont(family, file) {
      const bytes = await (await read(file)).arrayBuffer();
      // Each font file has one weight, which the browser is not to thicken.
      document.fonts.add(await new FontFace(family, bytes, { weight: '1 1000' }).load());
      return family;
    },
    playSound: (file, options) => playSound(addressOf(file), options),
    prepareSound: (file) => prepareSound(addressOf(file)),
    openInput,
    storage: deviceStorage(),
  } satisfies Host & { pages: BrowserPages };
}
