/** What is really painted of a part: its box for the atlas, its hull for standing and lying on the ground. */
import { Resvg } from '@resvg/resvg-js';
import { svg } from '../style';

export type Box = Record<'x' | 'y' | 'width' | 'height', number>;

interface Shape {
  box: Box;
  hull: number[][];
  /** Convex shapes that cover what is painted and little else. */
  slices: number[][][];
}

/** A part that leaves more of its hull empty, such as a bow, is cut into so many slices, whichever way fits it better. */
const SOLID = 0.9;
const SLICES = 4;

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

function area(corners: number[][]) {
  const twice = corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);
  return Math.abs(twice) / 2;
}

const covered = (shapes: number[][][]) => shapes.reduce((sum, corners) => sum + area(corners), 0);

/** `ends` are the first and last point of each line across the axis. Neighbours share a line. */
function slicesOf(ends: number[][], axis: number) {
  const places = ends.map((end) => end[axis]);
  const [from, to] = [Math.min(...places), Math.max(...places)];
  const step = (to - from) / SLICES;
  return Array.from({ length: SLICES }, (_, i) => {
    const within = ends.filter((end) => end[axis] >= from + i * step - 2 && end[axis] <= from + (i + 1) * step + 2);
    return hull(within.toSorted((a, b) => a[1] - b[1] || a[0] - b[0]));
  }).filter(({ length }) => length > 2);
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
  const columns = new Map<number, [top: number, bottom: number]>();
  let painted = 0;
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
    for (let x = first; x <= last; x++) {
      if (row[x] === 0) continue;
      painted++;
      columns.set(x, [columns.get(x)?.[0] ?? y, y]);
    }
  }
  if (right < 0) return undefined;
  if (left === 0 || top === 0 || right === side - 1 || bottom === side - 1) throw new Error('A part is too large');
  const box = {
    x: left * 2 - side - 1,
    y: top * 2 - side - 1,
    width: (right - left + 1) * 2 + 2,
    height: (bottom - top + 1) * 2 + 2,
  };
  const whole = edge.length > 2 ? hull(edge) : edge;
  const upright = [...columns].flatMap(([x, ends]) => ends.map((y) => [x * 2 - side, y * 2 - side]));
  const isSolid = painted * 4 > SOLID * area(whole);
  const cuts = isSolid ? [[whole]] : [slicesOf(edge, 1), slicesOf(upright, 0)];
  const [slices] = cuts.toSorted((one, other) => covered(one) - covered(other));
  return { box, hull: whole, slices };
}

const known = new Map<string, Shape | undefined>();
/** In drawing units around the joint; nothing for an empty part. */
export function shape(art: string | undefined) {
  if (!art) return undefined;
  if (!known.has(art)) known.set(art, measure(art));
  return known.get(art);
}
