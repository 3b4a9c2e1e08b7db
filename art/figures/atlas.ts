/** Puts all parts of a skeleton on one picture, and writes the text file that says where each part lies. */
import type { SkeletonFiles } from '../pack/bundle';
import { png, svg } from '../style';
import { type Box, shape } from './shape';

/** A drawing with the box around it, and its size on the page in pixels. */
export interface Piece {
  name: string;
  content: string;
  box: Box;
  w: number;
  h: number;
}

export interface Page {
  width: number;
  height: number;
  places: Map<Piece, [x: number, y: number]>;
}

const GAP = 4;
/** A drawing cropped to what it paints, or undefined if it paints nothing. `density` is in pixels per drawing unit. */
export function pieceOf(name: string, content: string, density: number): Piece | undefined {
  const box = shape(content)?.box;
  return box && { name, content, box, w: Math.ceil(box.width * density), h: Math.ceil(box.height * density) };
}

/** Lays pieces out in rows, the highest first, on the smallest page. Returns nothing if a side would exceed `most`. */
export function pack(pieces: Piece[], most: number): Page | undefined {
  const sorted = [...pieces].sort((a, b) => b.h - a.h);
  let best: Page | undefined;
  for (let width = 256; width <= most; width += 32) {
    let [x, y, row] = [GAP, GAP, 0];
    const places: Page['places'] = new Map();
    for (const piece of sorted) {
      if (x + piece.w + GAP > width) [x, y, row] = [GAP, y + row + GAP, 0];
      places.set(piece, [x, y]);
      x += piece.w + GAP;
      row = Math.max(row, piece.h);
    }
    const height = Math.ceil((y + row + GAP) / 4) * 4;
    const fits = height <= most && sorted.every(({ w }) => w + 2 * GAP <= width);
    if (fits && (!best || width * height < best.width * best.height)) best = { width, height, places };
  }
  return best;
}

/** Draws a skeleton's page and lists its regions. `density` is in pixels per drawing unit. */
export function printPage(id: string, { width, height, places }: Page, density: number): Omit<SkeletonFiles, 'json'> {
  const drawn = [...places].map(
    ([{ box, content }, [x, y]]) =>
      `<g transform="translate(${x} ${y}) scale(${density}) translate(${-box.x} ${-box.y})">${content}</g>`,
  );
  const regions = [...places].map(([piece, [x, y]]) => `${piece.name}\nbounds: ${x},${y},${piece.w},${piece.h}\n`);
  return {
    atlas: `${id}.png\nsize: ${width},${height}\nfilter: Linear,Linear\npma: false\n${regions.join('')}`,
    png: png(svg(width, height, drawn.join(''))),
  };
}
