/** Shapes and lettering that the kit, the icons and the screens are drawn with. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { color, font, light, line, shade } from '../style';

const n = (value) => Math.round(value * 100) / 100;

// ---- placing -------------------------------------------------------------

/** Content drawn from 0,0, put at x,y. */
export const at = (x, y, content, scale = 1, turn = 0) =>
  `<g transform="translate(${n(x)} ${n(y)})${turn ? ` rotate(${turn})` : ''}${scale === 1 ? '' : ` scale(${n(scale * 100) / 100})`}">${content}</g>`;
export const fade = (opacity, content) => `<g opacity="${opacity}">${content}</g>`;
export const flip = (content) => `<g transform="scale(-1 1)">${content}</g>`;
/** Draws one thing for each entry of a list. */
export const each = (list, draw) => list.map(draw).join('');
export const times = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

// ---- outlines (path data) ------------------------------------------------

/** A box with full, candy-like corners; its sides are straight, so it can be cut in nine. */
export function box(x, y, w, h, radius = 24) {
  const r = Math.min(radius, w / 2, h / 2);
  const c = r * 0.34;
  const [a, b] = [x + w, y + h];
  return `M${n(x + r)} ${n(y)}H${n(a - r)}C${n(a - c)} ${n(y)} ${n(a)} ${n(y + c)} ${n(a)} ${n(y + r)}V${n(b - r)}C${n(a)} ${n(b - c)} ${n(a - c)} ${n(b)} ${n(a - r)} ${n(b)}H${n(x + r)}C${n(x + c)} ${n(b)} ${n(x)} ${n(b - c)} ${n(x)} ${n(b - r)}V${n(y + r)}C${n(x)} ${n(y + c)} ${n(x + c)} ${n(y)} ${n(x + r)} ${n(y)}Z`;
}

export const disc = (x, y, rx, ry = rx) =>
  `M${n(x - rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x + rx)} ${n(y)}A${n(rx)} ${n(ry)} 0 1 1 ${n(x - rx)} ${n(y)}Z`;

/** A polygon whose corners are rounded; points as x, y, x, y …; `radius` is one for all or a list, one a corner. */
export function soft(points, radius = 6) {
  const corners = [];
  for (let i = 0; i < points.length; i += 2) corners.push([points[i], points[i + 1]]);
  const towards = ([ax, ay], [bx, by], r) => {
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const share = Math.min(r, length / 2) / length;
    return [ax + (bx - ax) * share, ay + (by - ay) * share];
  };
  return `${corners
    .map((corner, i) => {
      const r = radius[i] ?? radius;
      const from = towards(corner, corners[(i + corners.length - 1) % corners.length], r);
      const to = towards(corner, corners[(i + 1) % corners.length], r);
      return `${i ? 'L' : 'M'}${n(from[0])} ${n(from[1])}Q${n(corner[0])} ${n(corner[1])} ${n(to[0])} ${n(to[1])}`;
    })
    .join('')}Z`;
}

export function starPoints(x, y, outer, inner, tips = 5, turn = -90) {
  return Array.from({ length: tips * 2 }, (_, i) => {
    const angle = ((turn + (i * 180) / tips) * Math.PI) / 180;
    const r = i % 2 ? inner : outer;
    return [x + Math.cos(angle) * r, y + Math.sin(angle) * r];
  }).flat();
}
export const star = (x, y, outer, inner = outer * 0.54, tips = 5, round = outer * 0.16) => soft(starPoints(x, y, outer, inner, tips), round);

// ---- painting ------------------------------------------------------------

/** A name that depends on the content only, so equal drawings give equal files. */
function key(text) {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), 16777619);
  return `k${(hash >>> 0).toString(36)}`;
}

/** Content seen only inside an outline. */
export function clip(d, content) {
  const id = key(d);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

export const fill = (d, paint, more = '') => `<path d="${d}" fill="${paint}" ${more}/>`;
export const stroke = (d, paint = color.ink, width = line.inner, more = '') =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round" ${more}/>`;

/** A frame that surely holds an outline (control points count, too): keeps clipped layers small, which keeps drawing fast. */
function reach(d) {
  const [xs, ys] = [[], []];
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

/**
 * The look in one call: base colour, a shadow cut along the form at the lower right, an ink outline.
 * `cut` is how far the shadow reaches in; `rim` adds a lit edge at the upper left.
 */
export function solid(d, paint, { cut = 7, cutY = cut, width = line.icon, deep = shade(paint), rim = 0, ink = color.ink, over = '' } = {}) {
  const [left, top, right, bottom] = reach(d);
  const around = `M${left} ${top}H${right}V${bottom}H${left}Z${d}`;
  const inside = [
    cut || cutY ? `<path d="${around}" fill-rule="evenodd" fill="${deep}" transform="translate(${-cut} ${-cutY})"/>` : '',
    rim ? `<path d="${around}" fill-rule="evenodd" fill="${light(paint, 0.55)}" transform="translate(${rim} ${rim})"/>` : '',
    over,
  ].join('');
  return `${fill(d, paint)}${inside && clip(d, inside)}${width ? stroke(d, ink, width) : ''}`;
}

/** A thick line with an ink outline around it: handles, bars of signs, ropes. */
export const rod = (d, paint, width = 10, ink = line.icon) => `${stroke(d, color.ink, width + ink * 2)}${stroke(d, paint, width)}`;

/** The one small highlight. */
export const spark = (x, y, length = 10, turn = -45, width = 5) =>
  `<path d="M${n(-length / 2)} 0H${n(length / 2)}" transform="translate(${n(x)} ${n(y)}) rotate(${turn})" stroke="#fffdf2" stroke-width="${width}" stroke-linecap="round"/>`;

/** The same drawing with finer lines: for icons that are shown much larger than usual. */
export const thin = (content, share) => content.replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${n(width * share)}"`);

/** Rays behind something won. */
export const rays = (x, y, radius, paint, count = 14, turn = 0) => {
  const wedge = (i) => {
    const [a, b] = [0, 0.5].map((s) => ((turn + ((i + s) * 360) / count) * Math.PI) / 180);
    return `M${x} ${y}L${n(x + Math.cos(a) * radius)} ${n(y + Math.sin(a) * radius)}L${n(x + Math.cos(b) * radius)} ${n(y + Math.sin(b) * radius)}Z`;
  };
  return fill(times(count, wedge), paint);
};

// ---- lettering -----------------------------------------------------------

const find = createRequire(import.meta.url).resolve;
const faces = {
  title: '@expo-google-fonts/titan-one/400Regular/TitanOne_400Regular.ttf',
  text: '@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf',
  strong: '@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
};

/** Reads the advance widths out of a font file, so that lines can be fitted and broken. */
function widths(file) {
  const data = readFileSync(find(file));
  const tables = {};
  for (let i = 0; i < data.readUInt16BE(4); i++) {
    const entry = 12 + i * 16;
    tables[data.toString('latin1', entry, entry + 4)] = data.readUInt32BE(entry + 8);
  }
  const em = data.readUInt16BE(tables.head + 18);
  const known = data.readUInt16BE(tables.hhea + 34);
  let map = 0;
  for (let i = 0; i < data.readUInt16BE(tables.cmap + 2); i++) {
    const sub = tables.cmap + data.readUInt32BE(tables.cmap + 8 + i * 8);
    if (data.readUInt16BE(sub) === 4) map = sub;
  }
  const segments = data.readUInt16BE(map + 6) / 2;
  const glyph = (code) => {
    for (let i = 0; i < segments; i++) {
      const end = map + 14 + i * 2;
      if (data.readUInt16BE(end) < code) continue;
      const start = end + segments * 2 + 2;
      if (data.readUInt16BE(start) > code) return 0;
      const delta = data.readUInt16BE(start + segments * 2);
      const offset = start + segments * 4;
      const range = data.readUInt16BE(offset);
      if (!range) return (code + delta) & 0xffff;
      return (data.readUInt16BE(offset + range + (code - data.readUInt16BE(start)) * 2) + delta) & 0xffff;
    }
    return 0;
  };
  const cache = new Map();
  return (char) => {
    if (!cache.has(char)) cache.set(char, data.readUInt16BE(tables.hmtx + Math.min(glyph(char.codePointAt(0)), known - 1) * 4) / em);
    return cache.get(char);
  };
}
const advance = Object.fromEntries(Object.entries(faces).map(([name, file]) => [name, widths(file)]));

/** Width of a line; face is title, text or strong. Chinese signs all fill a square. */
export const measure = (text, size, face = 'text') =>
  [...String(text)].reduce((sum, char) => sum + (char > '\u2e80' ? 1 : advance[face](char)), 0) * size;

const escape = (text) => String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;');
const fitted = (text, size, face, max) => (max ? Math.min(size, (size * max) / measure(text, size, face)) : size);

/** Big lettering with an ink outline; y is the middle of the capitals. Shrinks to `max` width. */
export function title(
  x,
  y,
  text,
  size = 40,
  { paint = color.white, anchor = 'middle', ink = color.ink, max = 0, edge = 0.2, drop = 0.07, turn = 0 } = {},
) {
  const s = n(fitted(text, size, 'title', max));
  const base = n(y + s * 0.355);
  const letters = (dy, more) =>
    `<text x="${n(x)}" y="${n(base + dy)}" font-family="${font.title}, ${font.chinese}" font-size="${s}" text-anchor="${anchor}" ${more}>${escape(text)}</text>`;
  // Chinese signs are drawn with a thinner pen: a little fatter, and with less line around them.
  const chinese = /[\u2e80-\uffff]/.test(text);
  const pen = (paint, width) => `stroke="${paint}" stroke-width="${n(s * width)}" stroke-linejoin="round" fill="${paint}"`;
  const outline = pen(ink, chinese ? edge * 0.9 : edge);
  const drawn = `${drop ? letters(s * drop, outline) : ''}${letters(0, outline)}${letters(0, chinese ? pen(paint, 0.045) : `fill="${paint}"`)}`;
  return turn ? `<g transform="rotate(${turn} ${n(x)} ${n(y)})">${drawn}</g>` : drawn;
}

/** Plain text, ink on paper; y is the middle of the small letters' height. */
export function label(x, y, text, size = 26, { paint = color.ink, anchor = 'start', strong = false, max = 0 } = {}) {
  const s = n(fitted(text, size, strong ? 'strong' : 'text', max));
  return `<text x="${n(x)}" y="${n(y + s * 0.32)}" font-family="${font.text}" font-weight="${strong ? 800 : 600}" font-size="${s}" fill="${paint}" text-anchor="${anchor}">${escape(text)}</text>`;
}

export function wrap(text, size, width, face = 'text') {
  const lines = [''];
  for (const word of text.split(' ')) {
    const longer = lines.at(-1) ? `${lines.at(-1)} ${word}` : word;
    if (measure(longer, size, face) > width && lines.at(-1)) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  return lines;
}
/** Text broken into lines; y is the middle of the first line. */
export const paragraph = (x, y, text, width, size = 26, options = {}) =>
  each(wrap(text, size, width, options.strong ? 'strong' : 'text'), (words, i) => label(x, y + i * size * 1.28, words, size, options));
