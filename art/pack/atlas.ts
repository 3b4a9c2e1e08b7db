/** Lays bitmaps out on pages. */
import { createRequire } from 'node:module';
import type * as MaxRects from 'maxrects-packer';
import type { PictureEntry } from '#engine/assets/manifest';
import type { Bitmap } from './bitmap';

// Node.js cannot see the named exports of this library's build.
const { MaxRectsPacker }: typeof MaxRects = createRequire(import.meta.url)('maxrects-packer');

const PAGE_SIZE = 2048;
/** All page widths that are tried. The library fills the width first, so a narrower page often has less empty space. */
const WIDTHS = [0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1].map((share) => share * PAGE_SIZE);
/** A picture's edge pixels are repeated this far around it, so that filtering never reads a neighbour. */
const BLEED = 2;

type Spot = { bitmap: Bitmap; x: number; y: number; width: number; height: number };

export interface Page {
  bitmap: Bitmap;
  frames: Map<Bitmap, PictureEntry['frame']>;
}

export const pageOfItsOwn = (bitmap: Bitmap): Page => ({
  bitmap,
  frames: new Map([[bitmap, [0, 0, bitmap.width, bitmap.height]]]),
});

export function layOut(bitmaps: Bitmap[]): Page[] {
  const fits = ({ width, height }: Bitmap) => Math.max(width, height) + 2 * BLEED <= PAGE_SIZE;
  const shared = tightest(bitmaps.filter(fits)).map(({ width, height, rects }) => {
    const page: Page = { bitmap: { width, height, pixels: Buffer.alloc(width * height * 4) }, frames: new Map() };
    for (const { bitmap, x, y } of rects) {
      paste(page.bitmap, bitmap, x + BLEED, y + BLEED);
      page.frames.set(bitmap, [x + BLEED, y + BLEED, bitmap.width, bitmap.height]);
    }
    return page;
  });
  return [...shared, ...bitmaps.filter((one) => !fits(one)).map(pageOfItsOwn)];
}

/** Packs bitmaps on as few pages as possible, and of those results takes the smallest. */
function tightest(bitmaps: Bitmap[]) {
  const widest = Math.max(0, ...bitmaps.map(({ width }) => width + 2 * BLEED));
  const layouts = WIDTHS.filter((width) => width >= widest).map((pageWidth) => {
    const packer = new MaxRectsPacker<Spot>(pageWidth, PAGE_SIZE, 0, { smart: true, pot: false, square: false });
    packer.addArray(
      bitmaps.map((bitmap) => {
        const [width, height] = [bitmap.width + 2 * BLEED, bitmap.height + 2 * BLEED];
        return { bitmap, x: 0, y: 0, width, height };
      }),
    );
    return packer.bins;
  });
  const area = (pages: { width: number; height: number }[]) =>
    pages.reduce((sum, { width, height }) => sum + width * height, 0);
  return layouts.sort((a, b) => a.length - b.length || area(a) - area(b))[0];
}

function paste(page: Bitmap, { width, height, pixels }: Bitmap, x: number, y: number) {
  const rowLength = width * 4;
  for (let row = -BLEED; row < height + BLEED; row++) {
    const from = Math.min(height - 1, Math.max(0, row)) * rowLength;
    const line = pixels.subarray(from, from + rowLength);
    const to = ((y + row) * page.width + x) * 4;
    page.pixels.fill(line.subarray(0, 4), to - BLEED * 4, to);
    page.pixels.set(line, to);
    page.pixels.fill(line.subarray(-4), to + rowLength, to + rowLength + BLEED * 4);
  }
}
