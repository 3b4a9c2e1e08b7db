/** What all figures are drawn with: smooth outlines, and shapes whose light and shadow meet at a hard edge. */
import { clip, flat, traced } from '../paint';
import { color, light, shade } from '../style';

export const ink = color.ink;
/** Outline widths in drawing units (a hero is 300 of them tall, 150 in battle). */
const LINE = 8;
export const THIN = 4.5;

const n = (value: number) => Math.round(value * 10) / 10;

const readPoints = (text: string) =>
  text.split(', ').map((point) => [...point.replace('^', '').split(' ').map(Number), Number(point.endsWith('^'))]);

/**
 * A smooth outline through points, written '0 -66, 44 -52^, …' with ^ for a sharp corner, or given as `[x, y]` with a
 * third value there. `open` leaves the ends apart.
 */
export function curve(outline: string | number[][], open = false) {
  const points = typeof outline === 'string' ? readPoints(outline) : outline;
  const count = points.length;
  const at = (i: number) => (open ? points[Math.max(0, Math.min(count - 1, i))] : points[(i + count) % count]);
  let d = `M${n(points[0][0])} ${n(points[0][1])}`;
  for (let i = 0; i < count - (open ? 1 : 0); i++) {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const leave = from[2] ? [0, 0] : [(to[0] - before[0]) / 6, (to[1] - before[1]) / 6];
    const arrive = to[2] ? [0, 0] : [(after[0] - from[0]) / 6, (after[1] - from[1]) / 6];
    d += `C${n(from[0] + leave[0])} ${n(from[1] + leave[1])} ${n(to[0] - arrive[0])} ${n(to[1] - arrive[1])} ${n(to[0])} ${n(to[1])}`;
  }
  return open ? d : `${d}Z`;
}

export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 1 ${n(rx * 2)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-rx * 2)} 0Z`;

/** A rectangle with round corners. */
export function slab(x: number, y: number, width: number, height: number, r = 8) {
  const c = Math.min(r, width / 2, height / 2);
  return `M${n(x + c)} ${n(y)}h${n(width - 2 * c)}a${c} ${c} 0 0 1 ${c} ${c}v${n(height - 2 * c)}a${c} ${c} 0 0 1 ${-c} ${c}h${n(2 * c - width)}a${c} ${c} 0 0 1 ${-c} ${-c}v${n(2 * c - height)}a${c} ${c} 0 0 1 ${c} ${-c}Z`;
}

let weight = 1;
/** Draws with a finer pen, so that a drawing that is enlarged afterwards has lines as wide as its neighbours'. */
export function finer<Drawn>(share: number, draw: () => Drawn) {
  const before = weight;
  weight = share;
  try {
    return draw();
  } finally {
    weight = before;
  }
}

const path = (d: string, width: number, tint: string) => traced(d, tint, n(width));
export const stroke = (d: string, width = THIN, tint = ink) => path(d, width * weight, tint);

/** A bent stick: a stroke with an outline of its own. */
export const rod = (d: string, width: number, fill: string, line = 6.5) =>
  path(d, width + 2 * line * weight, ink) + path(d, width, fill);

/**
 * The main kind of shape: base colour, a shadow with a hard edge along the lower right, ink outline.
 * `cut` is how far the lit tone slides towards the light; `on` is drawn on the surface, under the outline.
 */
export function toon(d: string, fill: string, { cut = [-9, -10], line = LINE, tone = shade(fill), on = '' } = {}) {
  const lit = `<path d="${d}" fill="${fill}" transform="translate(${cut[0]} ${cut[1]})"/>`;
  return clip(d, flat(d, tone) + lit + on) + stroke(d, line);
}

/** The shadow that one part throws on another. */
export const dim = (d: string) => `<path d="${d}" fill="#5a1f52" fill-opacity=".3"/>`;

/** A small part: one tone and an outline. */
export const bit = (d: string, fill: string, line = THIN) =>
  `<path d="${d}" fill="${fill}" stroke="${ink}" stroke-width="${n(line * weight)}" stroke-linejoin="round"/>`;

/** The highlight, shaped like a thick comma. */
export const spark = (x: number, y: number, length = 14, turn = -35, fill = '#ffffff') =>
  `<rect x="${n(-length / 2)}" y="-3.5" width="${n(length)}" height="7" rx="3.5" fill="${fill}" transform="translate(${n(x)} ${n(y)}) rotate(${turn})"/>`;

export const move = (x: number, y: number, content: string, turn = 0, sx = 1, sy = sx) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${n(turn)})` : ''}${sx !== 1 || sy !== 1 ? ` scale(${sx} ${sy})` : ''}">${content}</g>`;

export { clip, flat, light, shade };
