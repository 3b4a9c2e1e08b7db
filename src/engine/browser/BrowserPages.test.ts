import type { WebGLRenderer } from 'pixi.js';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { BrowserPages } from './BrowserPages';

/** An image element whose picture takes 40 MB once decoded. */
class Picture {
  width = 4000;
  height = 2500;
  onload?: () => void;
  set src(_: string) {
    queueMicrotask(() => this.onload?.());
  }
}

beforeEach(() => {
  vi.stubGlobal('Image', Picture);
  vi.useFakeTimers({ toFake: ['performance'] });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('when a screen comes back and saves memory, pictures of other screens are freed, but not its own', async () => {
  const managedTextures: object[] = [];
  const renderer = { uid: 1, texture: { managedTextures }, runners: { contextChange: new Set() } };
  const pages = new BrowserPages(renderer as unknown as WebGLRenderer);
  const [home, shop, fight] = await Promise.all([1, 2, 3].map(() => pages.add(new Blob(), { mipmaps: false })));
  managedTextures.push(home, shop, fight);
  const isOnCard = () => [home, shop, fight].map((page) => 1 in page._gpuData);
  const draw = (page: typeof home) => {
    vi.advanceTimersByTime(5000);
    page._gpuData[1] = { destroy() {} } as never;
    page._gcLastUsed = performance.now();
  };
  for (const page of [home, shop, fight]) draw(page);
  vi.advanceTimersByTime(5000);

  pages.save(true);
  pages.trim();
  expect(isOnCard()).toEqual([true, true, true]);
  draw(home);
  pages.trim();
  expect(isOnCard()).toEqual([true, false, true]);
});
