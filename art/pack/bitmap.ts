/** Turns drawings and picture files into pixels, and pixels into WebP. */
import sharp from 'sharp';
import { render, svg } from '../style';
import type { Picture } from './bundle';

/** Pixels per design unit: sharp on a phone, while the files are about half as large as they would be with 2. */
const DENSITY = 1.5;
const LOSSY = { quality: 75, alphaQuality: 90, smartSubsample: true, effort: 4 };
const LOSSLESS = { lossless: true, effort: 4 };

/** Pixels as RGBA, with colours that are not multiplied by alpha. */
export interface Bitmap {
  width: number;
  height: number;
  pixels: Buffer;
}

function pixelSize({ width, height, density = DENSITY }: Picture) {
  return { width: Math.max(1, Math.round(width * density)), height: Math.max(1, Math.round(height * density)) };
}

export function drawPicture(picture: Picture): Bitmap {
  const { width, height } = pixelSize(picture);
  const content = `<g transform="scale(${width / picture.width} ${height / picture.height})">${picture.draw()}</g>`;
  const { pixels } = render(svg(width, height, content));
  // The renderer multiplies colours by alpha; picture files don't.
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = at; channel < at + 3; channel++) pixels[channel] = Math.round((pixels[channel] * 255) / alpha);
  }
  return { width, height, pixels };
}

/** With `replacing`, the file is scaled to the size of that picture, so that no screen's layout moves. */
export async function decode(file: Uint8Array, replacing?: Picture): Promise<Bitmap> {
  const image = sharp(file).toColourspace('srgb').ensureAlpha();
  if (replacing) image.resize({ ...pixelSize(replacing), fit: 'fill' });
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  return { width: info.width, height: info.height, pixels: data };
}

export function encode({ width, height, pixels }: Bitmap, kind: 'lossy' | 'lossless'): Promise<Buffer> {
  return sharp(pixels, { raw: { width, height, channels: 4 } })
    .webp(kind === 'lossy' ? LOSSY : LOSSLESS)
    .toBuffer();
}
