/** What the page looks like, to the pixel. */
import sharp from 'sharp';
import { expect } from 'vitest';
import { drawFrame } from './frames';
import type { Game } from './index';

/** Stops the game. Returns a check that the next frame, or its lowest `footHeight` pixels, looks the same. */
export async function rememberLook({ page }: Game, footHeight = Number.POSITIVE_INFINITY) {
  const pixels = async () => {
    await drawFrame(page);
    const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
    const shown = Math.min(height, footHeight);
    return sharp(await page.screenshot({ clip: { x: 0, y: height - shown, width, height: shown } }))
      .raw()
      .toBuffer();
  };
  await page.evaluate('window.game.director.step = () => {}');
  const before = await pixels();
  // A browser decodes pictures in two ways, which round differently.
  return async () => expect((await pixels()).some((value, at) => Math.abs(value - before[at]) > 8)).toBe(false);
}
