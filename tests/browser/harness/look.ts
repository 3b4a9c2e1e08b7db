/** What the page looks like, to the pixel. */
import sharp from 'sharp';
import { expect } from 'vitest';
import { drawFrame } from './frames';
import type { Game } from './index';

/** Stops the game, and gives a check that the page, or so much of its foot, looks in the very next frame as it does now. */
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
  // A browser's two ways of decoding round differently.
  return async () => expect((await pixels()).some((value, at) => Math.abs(value - before[at]) > 8)).toBe(false);
}
