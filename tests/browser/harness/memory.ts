/** What a page holds in memory, counted at the browser's own functions and not by the engine. */
import type { Page } from 'playwright-core';
import type { Game } from './Game';
import type { PlayOptions } from './index';

/** The most bytes that the game may hold, with a real phone's pixels. */
export const MEMORY = {
  textures: { home: 120e6, anywhere: 200e6 },
  decoded: 40e6,
  /** What twenty more rounds of opening and closing screens may add to the heap, as compiled code. */
  heapGrowth: 4e6,
};

declare global {
  interface Window {
    pictureMemory(): { textures: number; mostDecoded: number; keptDecoded: number };
  }
}

/** A screen with three pixels a point, and an account a week old, for which the day's offer opens over home. */
export const PHONE = {
  realPhone: true,
  preset: 'day8',
  showsOffer: true,
  beforeLoad: countPictures,
} satisfies PlayOptions;

/** Textures are all that the game puts on the graphics card: pictures, texts and render targets. */
function countPictures(page: Page) {
  return page.addInitScript(() => {
    const gl = WebGL2RenderingContext.prototype;
    const { texImage2D, generateMipmap, deleteTexture, renderbufferStorage, deleteRenderbuffer } = gl;
    const textures = new Map<unknown, { bytes: number; share: number }>();
    // Safari keeps an image element decoded beside its texture, unless the upload leaves the colour profile aside.
    let keptDecoded = 0;
    gl.texImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      const bytes = Number(values[3]) * Number(values[4]) * 4;
      if (values[1] === 0) textures.set(this.getParameter(this.TEXTURE_BINDING_2D), { bytes, share: 1 });
      const hasProfile = this.getParameter(this.UNPACK_COLORSPACE_CONVERSION_WEBGL) !== this.NONE;
      if (hasProfile && values.at(-1) instanceof HTMLImageElement) keptDecoded += bytes;
      Reflect.apply(texImage2D, this, values);
    };
    gl.generateMipmap = function (target) {
      const texture = textures.get(this.getParameter(this.TEXTURE_BINDING_2D));
      if (texture) texture.share = 4 / 3;
      generateMipmap.call(this, target);
    };
    gl.deleteTexture = function (texture) {
      textures.delete(texture);
      deleteTexture.call(this, texture);
    };
    gl.renderbufferStorage = function (target, format, width, height) {
      textures.set(this.getParameter(this.RENDERBUFFER_BINDING), { bytes: width * height * 4, share: 1 });
      renderbufferStorage.call(this, target, format, width, height);
    };
    gl.deleteRenderbuffer = function (buffer) {
      textures.delete(buffer);
      deleteRenderbuffer.call(this, buffer);
    };

    // A bitmap that has been closed has no size.
    const bitmaps: ImageBitmap[] = [];
    const decode = window.createImageBitmap;
    let mostDecoded = 0;
    window.createImageBitmap = async (...values: unknown[]) => {
      const bitmap: ImageBitmap = await Reflect.apply(decode, window, values);
      bitmaps.push(bitmap);
      const decoded = bitmaps.reduce((sum, { width, height }) => sum + width * height * 4, 0);
      mostDecoded = Math.max(mostDecoded, decoded);
      return bitmap;
    };

    window.pictureMemory = () => ({
      textures: [...textures.values()].reduce((sum, { bytes, share }) => sum + bytes * share, 0),
      mostDecoded,
      keptDecoded,
    });
  });
}

export const pictureMemory = (game: Game) => game.page.evaluate(() => window.pictureMemory());

/** How much the heap grows in twenty rounds through a page and its dialogs, once all of them have been seen. */
export async function heapGrowth(game: Game, rounds = 20) {
  const session = await game.page.context().newCDPSession(game.page);
  const heapAfter = async (count: number) => {
    for (let round = 0; round < count; round++) await game.page.evaluate(openAndClose);
    await game.page.waitForTimeout(500);
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize;
  };
  const before = await heapAfter(5);
  const after = await heapAfter(rounds);
  return { after, growth: after - before };
}

async function openAndClose() {
  for (const path of ['hero/HeroView', 'main/OnhookPreviewView', 'setting/SettingView'] as const) {
    await window.game.open(path);
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    window.game.UIView._ins.destroyView(path);
  }
}
