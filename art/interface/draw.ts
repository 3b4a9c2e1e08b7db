/** Shapes and lettering that the kit, the icons and the screens are drawn with. */
import type { Font } from 'fontkit';
import { fontFiles, openFont, type Typeface } from '../fonts';
import { clip, flat as fill, times, traced } from '../paint';
import { color, font, light, line, shade } from '../style';

const n = (value: number) => Math.round(value * 100) / 100;

/** Moves a drawing from 0,0 to x,y, and can scale and turn it. */
export const at = (x: number, y: number, content: string, scale = 1, turn = 0) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${n(scale * 100) / 100})`}">${content}</g>`;
export const flip = (content: string) => `<g transform="scale(-1 1)">${content}</g>`;
/** Draws one thing for each entry of a list. */
export const each = <const T>(list: readonly T[], draw: (item: T, index: number) => string) => list.map(draw).join('');

/** Path data of a box with full, candy-like corners. Its sides are straight, so it can be stretched as a nine-slice. */
export function box(x: number, y: number, w: number, h: number, radius = 24) {
  const r = Math.min(radius, w / 2, h / 2);
  const c = r * 0.34;
  const [a, b] = [x + w, y + h];
  return `M${n(x + r)} ${n(y)}H${n(a - r)}C${n(a - c)} ${n(y)} ${n(a)} ${n(y + c)} ${n(a)} ${n(y + r)}V${n(b - r)}C${n(a)} ${n(b - c)} ${n(a - c)} ${n(b)} ${n(a - r)} ${n(b)}H${n(x + r)}C${n(x + c)} ${n(b)} ${n(x)} ${n(b - c)} ${n(x)} ${n(b - r)}V${n(y + r)}C${n(x)} ${n(y + c)} ${n(x + c)} ${n(y)} ${n(x + r)} ${n(y)}Z`;
}

export const disc = (x: number, y: number, rx: number, ry = rx) =>
  `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x - rx)} ${n(y)}Z`;

/** A polygon with round corners. Points are x, y, x, y …; `radius` is a number, or a list with one a corner. */
export function soft(points: number[], radius: number | number[] = 6) {
  const corners: number[][] = [];
  for (let i = 0; i < points.length; i += 2) corners.push([points[i], points[i + 1]]);
  const towards = ([ax, ay]: number[], [bx, by]: number[], r: number) => {
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const share = Math.min(r, length / 2) / length;
    return [ax + (bx - ax) * share, ay + (by - ay) * share];
  };
  return `${corners
    .map((corner, i) => {
      const r = typeof radius === 'number' ? radius : radius[i];
      const from = towards(corner, corners[(i + corners.length - 1) % corners.length], r);
      const to = towards(corner, corners[(i + 1) % corners.length], r);
      return `${i ? 'L' : 'M'}${n(from[0])} ${n(from[1])}Q${n(corner[0])} ${n(corner[1])} ${n(to[0])} ${n(to[1])}`;
    })
    .join('')}Z`;
}

export function starPoints(x: number, y: number, outer: number, inner: number, tips = 5, turn = -90) {
  return Array.from({ length: tips * 2 }, (_, i) => {
    const angle = ((turn + (i * 180) / tips) * Math.PI) / 180;
    const r = i % 2 ? inner : outer;
    return [x + Math.cos(angle) * r, y + Math.sin(angle) * r];
  }).flat();
}
export const star = (x: number, y: number, outer: number, inner = outer * 0.54, tips = 5, round = outer * 0.16) =>
  soft(starPoints(x, y, outer, inner, tips), round);

export { clip, fill, times };

export const stroke = (d: string, paint = color.ink, width = line.inner, more = '') => traced(d, paint, width, more);

/** A rectangle around an outline and its control points. It keeps clipped layers small, which makes drawing fast. */
function reach(d: string) {
  const [xs, ys]: number[][] = [[], []];
  let [x, y] = [0, 0];
  for (const [, command, rest] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*)/g)) {
    const values = (rest.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const kind = command.toUpperCase();
    const [dx, dy] = command === kind ? [0, 0] : [x, y];
    const size = { H: 1, V: 1, C: 6, Q: 4, S: 4, A: 7 }[kind] ?? 2;
    for (let i = 0; i + size <= values.length; i += size) {
      const part = values.slice(i, i + size);
      if (kind === 'H') x = part[0] + dx;
      else if (kind === 'V') y = part[0] + dy;
      else {
        const pairs = kind === 'A' ? part.slice(5) : part;
        const swell = kind === 'A' ? Math.max(part[0], part[1]) * 2 : 0;
        for (let j = 0; j < pairs.length; j += 2) {
          [x, y] = [pairs[j] + dx, pairs[j + 1] + dy];
          xs.push(x - swell, x + swell);
          ys.push(y - swell, y + swell);
        }
      }
      xs.push(x);
      ys.push(y);
    }
  }
  return [Math.min(...xs) - 20, Math.min(...ys) - 20, Math.max(...xs) + 20, Math.max(...ys) + 20].map(Math.round);
}

export interface SolidOptions {
  cut?: number;
  cutY?: number;
  width?: number;
  deep?: string;
  rim?: number;
  ink?: string;
  /** A drawing on top, inside the outline. */
  over?: string;
}

/**
 * The main kind of shape: base colour, a shadow with a hard edge at the lower right, ink outline.
 * `cut` is how far the shadow reaches in; `rim` adds a lit edge at the upper left.
 */
export function solid(
  d: string,
  paint: string,
  {
    cut = 7,
    cutY = cut,
    width = line.icon,
    deep = shade(paint),
    rim = 0,
    ink = color.ink,
    over = '',
  }: SolidOptions = {},
) {
  const [left, top, right, bottom] = reach(d);
  const around = `M${left} ${top}H${right}V${bottom}H${left}Z${d}`;
  const inside = [
    cut || cutY
      ? `<path d="${around}" fill-rule="evenodd" fill="${deep}" transform="translate(${-cut} ${-cutY})"/>`
      : '',
    rim
      ? `<path d="${around}" fill-rule="evenodd" fill="${light(paint, 0.55)}" transform="translate(${rim} ${rim})"/>`
      : '',
    over,
  ].join('');
  return `${fill(d, paint)}${inside && clip(d, inside)}${width ? stroke(d, ink, width) : ''}`;
}

/** A thick line with an ink outline, for handles, bars and ropes. */
export const rod = (d: string, paint: string, width = 10, ink = line.icon) =>
  `${stroke(d, color.ink, width + ink * 2)}${stroke(d, paint, width)}`;

/** A shape's one small highlight. */
export const spark = (x: number, y: number, length = 10, turn = -45, width = 5) =>
  `<path d="M${n(-length / 2)} 0H${n(length / 2)}" transform="translate(${n(x)} ${n(y)}) rotate(${turn})" stroke="#fffdf2" stroke-width="${width}" stroke-linecap="round"/>`;

/** The same drawing with finer lines: for icons that are shown much larger than usual. */
export const thin = (content: string, share: number) =>
  content.replace(/stroke-width="([\d.]+)"/g, (_, width: string) => `stroke-width="${n(Number(width) * share)}"`);

/** Rays behind a prize. */
export const rays = (x: number, y: number, radius: number, paint: string, count = 14, turn = 0) => {
  const wedge = (i: number) => {
    const [a, b] = [0, 0.5].map((s) => ((turn + ((i + s) * 360) / count) * Math.PI) / 180);
    return `M${x} ${y}L${n(x + Math.cos(a) * radius)} ${n(y + Math.sin(a) * radius)}L${n(x + Math.cos(b) * radius)} ${n(y + Math.sin(b) * radius)}Z`;
  };
  return fill(times(count, wedge), paint);
};

const opened = new Map<Typeface, Font>();

/** The width of a character at size 1. */
function advance(sign: string, face: Typeface) {
  const typeface = opened.get(face) ?? openFont(fontFiles[face]);
  opened.set(face, typeface);
  return typeface.glyphForCodePoint(sign.codePointAt(0) ?? 0).advanceWidth / typeface.unitsPerEm;
}

/** The width of a line of text. Chinese characters are all as wide as high. */
export const measure = (text: string | number, size: number, face: Typeface = 'text') =>
  [...String(text)].reduce((sum, char) => sum + (char > '\u2e80' ? 1 : advance(char, face)), 0) * size;

const escaped = (text: string | number) => String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;');
const fitted = (text: string | number, size: number, face: Typeface, max: number) =>
  max ? Math.min(size, (size * max) / measure(text, size, face)) : size;

/** Big lettering with an ink outline; y is the middle of the capitals. Shrinks to `max` width. */
export function title(
  x: number,
  y: number,
  text: string | number,
  size = 40,
  { paint = color.white, anchor = 'middle', ink = color.ink, max = 0, edge = 0.2, drop = 0.07, turn = 0 } = {},
) {
  const s = n(fitted(text, size, 'title', max));
  const base = n(y + s * 0.355);
  const letters = (dy: number, more: string) =>
    `<text x="${n(x)}" y="${n(base + dy)}" font-family="${font.title}, ${font.chinese}" font-size="${s}" text-anchor="${anchor}" ${more}>${escaped(text)}</text>`;
  // Chinese characters get a thinner pen: a little bolder, with a thinner outline.
  const chinese = /[\u2e80-\uffff]/.test(String(text));
  const pen = (paint: string, width: number) =>
    `stroke="${paint}" stroke-width="${n(s * width)}" stroke-linejoin="round" fill="${paint}"`;
  const outline = pen(ink, chinese ? edge * 0.9 : edge);
  const drawn = `${drop ? letters(s * drop, outline) : ''}${letters(0, outline)}${letters(0, chinese ? pen(paint, 0.045) : `fill="${paint}"`)}`;
  return turn ? `<g transform="rotate(${turn} ${n(x)} ${n(y)})">${drawn}</g>` : drawn;
}

/** Plain text, ink on paper; y is the middle of the small letters' height. */
export function label(
  x: number,
  y: number,
  text: string | number,
  size = 26,
  { paint = color.ink, anchor = 'start', strong = false, max = 0 } = {},
) {
  const s = n(fitted(text, size, strong ? 'strong' : 'text', max));
  return `<text x="${n(x)}" y="${n(y + s * 0.32)}" font-family="${font.text}" font-weight="${strong ? 800 : 600}" font-size="${s}" fill="${paint}" text-anchor="${anchor}">${escaped(text)}</text>`;
}

export function wrap(text: string, size: number, width: number, face: Typeface = 'text') {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = lines.at(-1) ? `${lines.at(-1)} ${word}` : word;
    if (measure(longer, size, face) > width && lines.at(-1)) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}
/** Text broken into lines; y is the middle of the first line. */
export const paragraph = (
  x: number,
  y: number,
  text: string,
  width: number,
  size = 26,
  options: Parameters<typeof label>[4] = {},
) =>
  each(wrap(text, size, width, options.strong ? 'strong' : 'text'), (words, i) =>
    label(x, y + i * size * 1.28, words, size, options),
  );
