/** What the scenery is drawn with: smooth lines, shadows with a hard edge, layers that repeat to the side. */
import { clip, flat, traced } from '../paint';
import { light, line, mix } from '../style';
import { shade } from './tint';

export { clip, flat };

export const screen = { width: 750, height: 1334 };
/** Places are painted this far above and below the page, for tall screens. */
export const overscan = 200;
/** Width after which every layer of a fight land repeats. */
export const repeatWidth = 1200;

/** The ground is painted down to this y, because taller screens show more of it. */
const floor = 1700;

const n = (value: number) => Math.round(value * 10) / 10;

/** Random numbers from 0 to 1. The same seed always gives the same numbers. */
export function dice(seed: number) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** Smooth line through the points `from` to `to`; the others only bend its ends. */
function smooth(
  points: number[][],
  from: number,
  to: number,
  at = (i: number) => points[Math.min(points.length - 1, Math.max(0, i))],
) {
  let d = `M${n(points[from][0])} ${n(points[from][1])}`;
  for (let i = from; i < to; i++) {
    const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    d += `C${n(b[0] + (c[0] - a[0]) / 6)} ${n(b[1] + (c[1] - a[1]) / 6)} ${n(c[0] - (e[0] - b[0]) / 6)} ${n(c[1] - (e[1] - b[1]) / 6)} ${n(c[0])} ${n(c[1])}`;
  }
  return d;
}

/** Smooth line through all points; `closed` joins the ends. */
export const curve = (points: number[][], closed = false) =>
  closed
    ? `${smooth(points, 0, points.length, (i) => points[(i + points.length) % points.length])}Z`
    : smooth(points, 0, points.length - 1);

/** Scales an outline that is given in shares of its width and height. `lean` pushes its top sideways. */
export function sized(d: string, width: number, height = width, lean = 0) {
  const sizes: Record<string, number[]> = { H: [width], V: [height], A: [width, height, 1, 1, 1, width, height] };
  return d.replace(/([A-Z])([^A-Z]*)/gi, (_, command: string, rest: string) => {
    const by = sizes[command.toUpperCase()] ?? [width, height];
    const values = (rest.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const push = (i: number) => (by.length === 2 && i % 2 === 0 ? -values[i + 1] * lean : 0);
    return command + values.map((value, i) => n(value * by[i % by.length] + push(i))).join(' ');
  });
}

/** Outline of a door or window with a round top; its sill is at x, y. */
export const arch = (x: number, y: number, width: number, height: number) =>
  `M${n(x - width / 2)} ${n(y)}V${n(y - height + width / 2)}A${n(width / 2)} ${n(width / 2)} 0 0 1 ${n(x + width / 2)} ${n(y - height + width / 2)}V${n(y)}Z`;

/** Closed outline of round bulges from point to point (clockwise): leaves, clouds, smoke. */
export function puff(points: number[][], roundness = 0.58) {
  let d = `M${n(points[0][0])} ${n(points[0][1])}`;
  points.forEach((from, i) => {
    const to = points[(i + 1) % points.length];
    const radius = n(Math.hypot(to[0] - from[0], to[1] - from[1]) * roundness);
    d += `A${radius} ${radius} 0 0 1 ${n(to[0])} ${n(to[1])}`;
  });
  return `${d}Z`;
}

/** Points on an oval, clockwise from the left; `wobble` makes it uneven in a repeatable way. */
export function oval(x: number, y: number, rx: number, ry: number, count: number, wobble = 0, seed = 1) {
  const roll = dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const angle = Math.PI + ((i + (roll() - 0.5) * wobble * 2) / count) * Math.PI * 2;
    const reach = 1 + (roll() - 0.5) * wobble;
    return [x + Math.cos(angle) * rx * reach, y + Math.sin(angle) * ry * reach];
  });
}

export const ellipse = (x: number, y: number, rx: number, ry = rx) =>
  `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x - rx)} ${n(y)}Z`;

/** Straight-sided shape with softened corners. */
export function rounded(points: number[][], radius: number) {
  const corners = points.map((here, i) => {
    const step = (to: number[]) => {
      const length = Math.hypot(to[0] - here[0], to[1] - here[1]) || 1;
      const r = Math.min(radius, length / 2);
      return `${n(here[0] + ((to[0] - here[0]) / length) * r)} ${n(here[1] + ((to[1] - here[1]) / length) * r)}`;
    };
    return `${step(points[(i + points.length - 1) % points.length])}Q${n(here[0])} ${n(here[1])} ${step(points[(i + 1) % points.length])}`;
  });
  return `M${corners.join('L')}Z`;
}

/** Rectangle with round corners; `lean` shifts its top sideways, `flare` widens the top. */
export const box = (x: number, y: number, width: number, height: number, radius = 6, { lean = 0, flare = 0 } = {}) =>
  rounded(
    [
      [x + lean - flare, y],
      [x + width + lean + flare, y],
      [x + width, y + height],
      [x, y + height],
    ],
    radius,
  );

/** The line colour that belongs to a fill. */
export const edge = (fill: string) => shade(fill, 0.46);

/** A stroke with round ends. */
export const stroke = (d: string, paint: string, width = line.scenery, more = '') => traced(d, paint, width, more);

/**
 * The main kind of shape: base colour, a shadow with a hard edge at the lower right, thin coloured outline.
 * `cast` is how far the light part is pushed up and left; `detail` is drawn inside the outline.
 */
export function solid(
  d: string,
  fill: string,
  { cast = [9, 7], tone = shade(fill, 0.2), rim = edge(fill), width = line.scenery, detail = '' } = {},
) {
  const lit = `<path d="${d}" fill="${fill}" transform="translate(${-cast[0]} ${-cast[1]})"/>`;
  return flat(d, tone) + clip(d, lit + detail) + (width ? stroke(d, rim, width) : '');
}

export interface Placing {
  scale?: number;
  flip?: boolean;
  turn?: number;
}

/** A drawing and where its foot stands. */
export type Thing = [x: number, y: number, drawing: string, how?: Placing];

/** A drawing on a shelf or a counter. */
export type Ware = readonly [x: number, drawing: string, how?: Placing];

/** Moves, scales, turns or flips a drawing. */
export const put = (x: number, y: number, content: string, { scale = 1, flip = false, turn = 0 }: Placing = {}) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${turn})` : ''}${scale !== 1 || flip ? ` scale(${flip ? -scale : scale} ${scale})` : ''}">${content}</g>`;

/** Like `put`, for layers that repeat: what reaches over one edge is drawn again at the other. */
export function at(x: number, y: number, content: string, { reach = 170, ...how }: Placing & { reach?: number } = {}) {
  const wide = reach * (how.scale ?? 1);
  let drawn = put(x, y, content, how);
  if (x - wide < 0) drawn += put(x + repeatWidth, y, content, how);
  if (x + wide > repeatWidth) drawn += put(x - repeatWidth, y, content, how);
  return drawn;
}

interface StripOptions {
  /** Makes the line from the points `from` to `to`. */
  draw?: (points: number[][], from: number, to: number) => string;
  /** The details inside the shape, given its outline. */
  detail: (line: string) => string;
  rim?: string;
  width?: number;
}

type RidgeOptions = Omit<StripOptions, 'detail'> & { cast?: number[]; tone?: string; detail?: string };

/**
 * The ground below a line, for layers that repeat. It is exactly as wide as the layer, so that copies laid side by
 * side neither overlap nor leave a gap. The first point has to be at x = 0.
 */
export function strip(
  points: number[][],
  fill: string,
  { draw = smooth, detail, rim = edge(fill), width = line.scenery }: StripOptions,
) {
  const beside = Math.min(3, points.length);
  const next =
    (by: number) =>
    ([x, y]: number[]) => [x + by, y];
  const all = [
    ...points.slice(-beside).map(next(-repeatWidth)),
    ...points,
    ...points.slice(0, beside).map(next(repeatWidth)),
  ];
  const top = draw(all, beside, beside + points.length);
  return (
    flat(`${top}h1V${floor}H0Z`, fill) +
    clip(`${top}h1V${floor}H0Z`, detail(draw(all, 0, all.length - 1))) +
    (width ? stroke(top, rim, width) : '')
  );
}

/** A hill: light on the left, shadow where the line falls to the right. */
export const ridge = (
  points: number[][],
  fill: string,
  { cast = [34, -10], tone = shade(fill, 0.12), detail = '', ...how }: RidgeOptions = {},
) =>
  strip(points, tone, {
    rim: edge(fill),
    ...how,
    detail: (top) =>
      `<path d="${top}V${floor}H${-repeatWidth}Z" fill="${fill}" transform="translate(${-cast[0]} ${-cast[1]})"/>${detail}`,
  });

/** Sky in flat bands with scalloped edges, from top colour to horizon colour. */
export function sky(from: string, to: string, { bands = 4, top = -200, bottom = 760 } = {}) {
  let drawn = `<rect x="0" y="${top}" width="${repeatWidth + 1}" height="${floor - top}" fill="${from}"/>`;
  for (let i = 1; i < bands; i++) {
    const y = (bottom / bands) * i;
    const [length, lift] = i % 2 ? [300, 18] : [200, -13];
    const wave = [];
    for (let x = 0; x < repeatWidth; x += length) wave.push([x, y - lift], [x + length * 0.5, y + lift]);
    drawn += ridge(wave, mix(from, to, i / (bands - 1)), { cast: [0, 0], width: 0 });
  }
  return drawn;
}

/** A round shape's one small highlight. */
export const spark = (x: number, y: number, size: number, fill: string, turn = -35) =>
  `<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${n(size * 0.5)}" fill="${light(fill, 0.65)}" transform="rotate(${turn} ${x} ${y})"/>`;
