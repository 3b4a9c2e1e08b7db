/** The one page of a skeleton: where its parts lie, the picture, and the text that tells the runtime. */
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
/** A smaller part, in drawing units, never makes a figure's outline. */
const LEAST_PART = 16;
/** One corner is enough where a part reaches furthest in each of these directions. */
const DIRECTIONS = Array.from({ length: 16 }, (_, i) => [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)]);

/** Nothing for a drawing that paints nothing. `density` is pixels a drawing unit. */
export function pieceOf(name: string, content: string, density: number): Piece | undefined {
  const box = shape(content)?.box;
  return box && { name, content, box, w: Math.ceil(box.width * density), h: Math.ceil(box.height * density) };
}

/** Rows of falling height; the page is as wide as gives the least area. Nothing if a side would exceed `most`. */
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

/**
 * The corners of what a part paints, in percent of its box with y down. The format holds two of them a line; the first
 * line of each convex shape is called `shape`.
 */
function cornersOf({ content, box }: Piece): string {
  if (Math.max(box.width, box.height) < LEAST_PART) return '';
  const lines = (shape(content)?.slices ?? []).flatMap((slice) => {
    const corners = DIRECTIONS.map(([x, y]) => {
      const far = slice.reduce((best, one) => (one[0] * x + one[1] * y > best[0] * x + best[1] * y ? one : best));
      return [((far[0] - box.x) / box.width) * 100, ((far[1] - box.y) / box.height) * 100].map(Math.round).join();
    });
    const different = [...new Set(corners)];
    return different.flatMap((corner, i) =>
      i % 2 === 0 ? `${i === 0 ? 'shape' : 'more'}: ${[corner, different[i + 1] ?? corner].join()}\n` : [],
    );
  });
  return lines.join('');
}

/** `density` is pixels a drawing unit. With `hasCorners` the engine can tell the figure's outline. */
export function printPage(
  id: string,
  { width, height, places }: Page,
  density: number,
  hasCorners = false,
): Omit<SkeletonFiles, 'json'> {
  const drawn = [...places].map(
    ([{ box, content }, [x, y]]) =>
      `<g transform="translate(${x} ${y}) scale(${density}) translate(${-box.x} ${-box.y})">${content}</g>`,
  );
  const regions = [...places].map(
    ([piece, [x, y]]) =>
      `${piece.name}\nbounds: ${x},${y},${piece.w},${piece.h}\n${hasCorners ? cornersOf(piece) : ''}`,
  );
  return {
    atlas: `${id}.png\nsize: ${width},${height}\nfilter: Linear,Linear\npma: false\n${regions.join('')}`,
    png: png(svg(width, height, drawn.join(''))),
  };
}
