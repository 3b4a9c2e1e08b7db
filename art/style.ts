/** Colours, line widths and the few helpers that every drawing uses. */
import { Resvg } from '@resvg/resvg-js';
import { crop } from './crop';
import { fontFiles } from './fonts';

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

/** The colours of the qualities 1 to 5. */
export const quality = ['', '#c9d3dc', '#48aef5', '#9b62e8', '#ff9a2b', '#f2524b'];
/** The colours of the camps 1 to 4. */
export const camp = ['', '#ff8a2b', '#48aef5', '#7ad544', '#9b62e8'];

/** Outline widths at the size a thing is shown on the 750-wide page. */
export const line = { figure: 5, inner: 2.5, control: 5, icon: 5, scenery: 3 };

export const channels = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** Mixes two colours: 0 gives the first, 1 the second. */
export function mix(from: string, to: string, share: number) {
  const [a, b] = [channels(from), channels(to)];
  return `#${a
    .map((v, i) =>
      Math.round(v + (b[i] - v) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** A colour's shadow tone: darker and a step towards warm violet. Greens go towards blue, or they would turn brown. */
export function shade(hex: string, amount = 0.28) {
  const [red, green, blue] = channels(hex);
  const fresh = Math.min(1, Math.max(0, (green - Math.max(red, blue)) / 60));
  return mix(hex, mix('#5a1f52', '#0c4f66', fresh), amount);
}
/** The lit tone of a colour. */
export const light = (hex: string, amount = 0.4) => mix(hex, '#fffbe8', amount);

const drawingFonts = [fontFiles.title, fontFiles.text, fontFiles.strong, fontFiles.simplified];

export const font = { title: 'Titan One', text: 'Baloo 2', chinese: 'ZCOOL KuaiLe' };

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** The renderer stops at clipped or see-through groups far off the canvas, so they are left out first. */
const trimmed = (source: string) =>
  source.replace(
    /^(<svg[^>]* width="([\d.]+)" height="([\d.]+)"[^>]*>)(.*)<\/svg>$/s,
    (_, open: string, width: string, height: string, content: string) =>
      `${open}${crop(content, [0, 0, Number(width), Number(height)])}</svg>`,
  );

/** Draws a vector picture, and returns its `width`, `height` and `pixels`. A `scale` of 2 doubles its size. */
export const render = (source: string, scale = 1) =>
  new Resvg(trimmed(source), {
    fitTo: { mode: 'zoom', value: scale },
    // Fonts are loaded only for pictures with text, as that takes longer than drawing most pictures.
    font: {
      fontFiles: source.includes('<text') ? drawingFonts : [],
      loadSystemFonts: false,
      defaultFontFamily: font.text,
    },
  }).render();

/** Draws a vector picture as a PNG file. */
export const png = (source: string, scale = 1) => render(source, scale).asPng();
