import type { GlTexture, TextureSource, WebGLRenderer } from 'pixi.js';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MiniGamePages } from './MiniGamePages';

interface Picture {
  width: number;
  height: number;
  onload(): void;
  onerror(): void;
}

/** The pictures that the app was asked for, in turn. */
const pictures: Picture[] = [];

vi.mock('./device', () => ({
  device: {
    createImage() {
      const picture = { width: 100, height: 100 } as Picture;
      pictures.push(picture);
      return picture;
    },
  },
}));

const renderer = {
  uid: 1,
  runners: { contextChange: new Set() },
  texture: {
    initSource(page: TextureSource) {
      page._gpuData[1] = { width: page.width, destroy() {} } as GlTexture;
    },
  },
};

let pages: MiniGamePages;
let page: TextureSource;

beforeEach(async () => {
  vi.useFakeTimers();
  pages = new MiniGamePages(renderer as unknown as WebGLRenderer);
  const adding = pages.add('page.png', { mipmaps: false });
  pictures.at(-1)?.onload();
  page = await adding;
});
afterEach(() => {
  vi.useRealTimers();
});

it('a frame waits for the freed pictures of a screen that comes back, but no longer than half a second in all', async () => {
  pages.expect(page);
  expect(pages.skipsFrame()).toBe(false);

  page.unload();
  pages.expect(page);
  expect(pages.skipsFrame()).toBe(true);
  pictures.at(-1)?.onload();
  await vi.advanceTimersByTimeAsync(300);
  page.unload();
  pages.expect(page);
  expect(pages.skipsFrame()).toBe(true);
  vi.advanceTimersByTime(200);
  expect(pages.skipsFrame()).toBe(false);
});

it('a freed picture that the app could not load is asked for again when it is next drawn', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  page.unload();
  pages.expect(page);
  // The renderer has drawn the page without its picture.
  page._gpuData[1] = { width: -1, destroy() {} } as GlTexture;
  pictures.at(-1)?.onerror();
  await vi.advanceTimersByTimeAsync(2000);
  expect(page._gpuData).toEqual({});
});
