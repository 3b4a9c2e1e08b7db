/** Files, fonts, sound and storage in the browser. */
import type { WebGLRenderer } from 'pixi.js';
import { PageMemory } from '../assets/PageMemory';
import { deviceStorage } from '../core/deviceStorage';
import type { Host } from '../core/host';
import { screen } from '../core/screen';
import { download } from './download';
import { openInput } from './inputField';
import { playSound, prepareSound } from './sound';

/** With at least this many pixels per design unit, only pictures that are shown far below their size need mipmaps. */
const FINE_SCREEN = 1.5;

export function browserHost(
  assetFolder: string,
  renderer: WebGLRenderer,
  onDownloadFailed?: (address: string) => void,
) {
  const pages = new PageMemory(renderer, {
    open: imageOf,
    decode: (file: Blob) => createImageBitmap(file, { premultiplyAlpha: 'premultiply' }),
  });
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
    readImage: async (file, { isShownSmall }) =>
      pages.add(await read(file), { mipmaps: isShownSmall || screen.resolution < FINE_SCREEN }),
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
  } satisfies Host & { pages: PageMemory<Blob> };
}

/** Not decoded yet: a browser decodes an image element when it is drawn, and drops the result when memory is short. */
function imageOf(file: Blob) {
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const image = new Image();
    image.onload = () => resolve(image);
    image.onerror = () => reject(new Error('The file is not a picture'));
    image.src = URL.createObjectURL(file);
  });
}
