/** What the foot of the home screen looks like, to the pixel. */
import sharp from 'sharp';
import { expect } from 'vitest';
import { drawFrame } from './frames';
import type { Game } from './index';

const HEIGHT = 60;

/** Stops what moves on the menu, and gives a check that it looks in the very next frame as it does now. */
export async function rememberMenu({ page }: Game) {
  const pixels = async () => {
    await drawFrame(page);
    const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
    return sharp(await page.screenshot({ clip: { x: 0, y: height - HEIGHT, width, height: HEIGHT } }))
      .raw()
      .toBuffer();
  };
  await page.evaluate('window.game.director.timeScale = 0');
  const before = await pixels();
  // A browser's two ways of decoding round differently.
  return async () => expect((await pixels()).some((value, at) => Math.abs(value - before[at]) > 8)).toBe(false);
}
