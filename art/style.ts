/** Colours, line widths and the few helpers that every drawing uses. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';
import { crop } from './crop';

export const color = {
  ink: '#3b1d2e',
  paper: '#fff5de',
  paperDeep: '#f3dfb4',
  paperEdge: '#d9b67c',
  white: '#ffffff',
  yellow: '#ffc431',
  blue: '#48aef5',
  green: '#7ad544',
  red: '#f2524b',
  violet: '#9b62e8',
  orange: '#ff8a2b',
  plum: '#5a3a8c',
  brown: '#8a5a44',
  night: '#2b1b4d',
};

/** Index 1 to 5. */
export const quality = [null, '#c9d3dc', '#48aef5', '#9b62e8', '#ff9a2b', '#f2524b'];
/** Index 1 to 4. */
export const camp = [null, '#ff8a2b', '#48aef5', '#7ad544', '#9b62e8'];

/** Outline widths at the size a thing is shown on the 750-wide page. */
export const line = { figure: 5, inner: 2.5, control: 5, icon: 5, scenery: 3 };

const channels = (hex) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** Mixes two colours: 0 gives the first, 1 the second. */
export function mix(from, to, share) {
  const [a, b] = [channels(from), channels(to)];
  return `#${a.map((v, i) => Math.round(v + (b[i] - v) * share).toString(16).padStart(2, '0')).join('')}`;
}

/** The shadow tone of a colour: darker, a step towards warm violet. Green would turn to mud on that way, so it steps towards the sea. */
export function shade(hex, amount = 0.28) {
  const [red, green, blue] = channels(hex);
  const fresh = Math.min(1, Math.max(0, (green - Math.max(red, blue)) / 60));
  return mix(hex, mix('#5a1f52', '#0c4f66', fresh), amount);
}
/** The lit tone of a colour. */
export const light = (hex, amount = 0.4) => mix(hex, '#fffbe8', amount);

const find = createRequire(import.meta.url).resolve;
const fontFiles = [
  '@expo-google-fonts/titan-one/400Regular/TitanOne_400Regular.ttf',
  '@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf',
  '@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
].map((file) => find(file));

export const font = { title: 'Titan One', text: 'Baloo 2', chinese: 'ZCOOL KuaiLe' };

export const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** The renderer stops at clipped or see-through groups far off the canvas, so they are left out first. */
const trimmed = (source) =>
  source.replace(/^(<svg[^>]* width="([\d.]+)" height="([\d.]+)"[^>]*>)(.*)<\/svg>$/s,
    (all, open, width, height, content) => `${open}${crop(content, [0, 0, Number(width), Number(height)])}</svg>`);

/** Draws a vector picture: its `width`, `height` and `pixels`; `scale` 2 doubles them. */
export const render = (source, scale = 1) =>
  new Resvg(trimmed(source), {
    fitTo: { mode: 'zoom', value: scale },
    // Loading the fonts takes longer than drawing most pictures.
    font: { fontFiles: source.includes('<text') ? fontFiles : [], loadSystemFonts: false, defaultFontFamily: font.text },
  }).render();

/** The same as PNG bytes. */
export const png = (source, scale = 1) => render(source, scale).asPng();

export const dataUrl = (file) => `data:image/png;base64,${readFileSync(file).toString('base64')}`;
