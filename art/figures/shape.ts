/** Measures what is painted of a part: its box for the atlas, and its hull for standing and lying on the ground. */
import { Resvg } from '@resvg/resvg-js';
import { svg } from '../style';

export type Box = Record<'x' | 'y' | 'width' | 'height', number>;

interface Shape {
  box: Box;
  hull: number[][];
}

const ROOM = 640;

/** Convex hull of points sorted by y (monotone chain). */
function hull(points: number[][]) {
  const side = (list: number[][]) => {
    const chain: number[][] = [];
    for (const p of list) {
      while (chain.length > 1) {
        const [a, b] = chain.slice(-2);
        if ((b[0] - a[0]) * (p[1] - a[1]) - (b[1] - a[1]) * (p[0] - a[0]) > 0) break;
        chain.pop();
      }
      chain.push(p);
    }
    return chain.slice(0, -1);
  };
  return [...side(points), ...side([...points].reverse())];
}

function measure(art: string): Shape | undefined {
  const side = ROOM / 2;
  const { pixels } = new Resvg(svg(ROOM, ROOM, `<g transform="translate(${side} ${side})">${art}</g>`), {
    fitTo: { mode: 'zoom', value: 0.5 },
    font: { loadSystemFonts: false },
  }).render();
  const cells = new Uint32Array(pixels.buffer, pixels.byteOffset, side * side);
  let [left, top, right, bottom] = [side, side, -1, -1];
  const edge: number[][] = [];
  for (let y = 0; y < side; y++) {
    const row = cells.subarray(y * side, (y + 1) * side);
    const first = row.findIndex((cell) => cell !== 0);
    if (first < 0) continue;
    const last = row.findLastIndex((cell) => cell !== 0);
    edge.push([first * 2 - side, y * 2 - side], ...(last > first ? [[last * 2 - side, y * 2 - side]] : []));
    left = Math.min(left, first);
    right = Math.max(right, last);
    top = Math.min(top, y);
    bottom = y;
  }
  if (right < 0) return undefined;
  if (left === 0 || top === 0 || right === side - 1 || bottom === side - 1) throw new Error('A part is too large');
  const box = {
    x: left * 2 - side - 1,
    y: top * 2 - side - 1,
    width: (right - left + 1) * 2 + 2,
    height: (bottom - top + 1) * 2 + 2,
  };
  return { box, hull: edge.length > 2 ? hull(edge) : edge };
}

const known = new Map<string, Shape | undefined>();
/** The painted box and hull of a part, in drawing units around its joint; undefined for an empty part. */
export function shape(art: string | undefined) {
  if (!art) return undefined;
  if (!known.has(art)) known.set(art, measure(art));
  return known.get(art);
}
