/** Cuts off the empty border of a drawing, which would take as much graphics memory as painted pixels. */
import type { PictureEntry } from '#engine/assets/manifest';
import type { Bitmap } from './bitmap';

/** Empty pixels that stay, so that edges are as smooth as before. */
const KEPT = 2;
/** A border smaller than this share of the picture is not cut off: its numbers in the manifest would cost more. */
const LEAST_SHARE = 0.05;

export interface Trimmed {
  bitmap: Bitmap;
  rim?: PictureEntry['rim'];
}

export function withoutRim(bitmap: Bitmap): Trimmed {
  const { width, height, pixels } = bitmap;
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[(y * width + x) * 4 + 3] === 0) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = y + 1;
    }
  }
  left = Math.max(0, left - KEPT);
  top = Math.max(0, top - KEPT);
  right = Math.min(width, right + KEPT);
  bottom = Math.min(height, bottom + KEPT);
  const isWorthIt = left < right && (right - left) * (bottom - top) < (1 - LEAST_SHARE) * width * height;
  if (!isWorthIt) return { bitmap };
  const rows = Array.from({ length: bottom - top }, (_, row) => {
    const start = (top + row) * width;
    return pixels.subarray((start + left) * 4, (start + right) * 4);
  });
  return {
    bitmap: { width: right - left, height: bottom - top, pixels: Buffer.concat(rows) },
    rim: [left, top, width - right, height - bottom],
  };
}
