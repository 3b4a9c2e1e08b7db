/** What every page is built on: its measures, its quiet colours, joining and finding, light and shadow behind figures. */
import { channels, color, light, mix, shade } from '../style';
import { close } from './controls';
import { at, clip, disc, each, fill, label, rays, solid, stroke } from './draw';
import { paper, titled, veil } from './panels';

/** Notch above `top`; thumbs below `bottom`; nothing nearer to the sides than `side`. */
export const page = { width: 750, height: 1334, top: 60, side: 24, bottom: 1190 };
/** Second-rank text on paper, and the ground of decks and bars at the lower edge. */
export const muted = '#8a5a44';
export const plum = '#5a3a8c';

export const join = (...parts: (string | false | undefined | string[])[]) => parts.flat().filter(Boolean).join('');

/** Full background of a great moment: rays around a middle, the page's edges darker. */
export const burst = (paint: string, x = 375, y = 460) =>
  `<rect width="750" height="1334" fill="${paint}"/>` +
  rays(x, y, 1300, light(paint, 0.13), 18, 5) +
  fill(disc(x, y, 330), light(paint, 0.24), 'opacity=".55"') +
  fill(disc(x, y, 235), light(paint, 0.4), 'opacity=".5"') +
  fill('M0 1060Q375 960 750 1060V1334H0Z', shade(paint, 0.3));

/** What a figure stands in: its shadow on the ground. */
export const footing = (x: number, y: number, width = 60) =>
  fill(disc(x, y, width, width * 0.22), color.ink, 'opacity=".2"');

/** A face, drawn within 100 × 100, in a round window. */
export const roundHead = (face: string, size = 104, paint = color.blue) =>
  solid(disc(size / 2, size / 2, size / 2 - 3), color.yellow, { cut: 5, width: 5, rim: 4 }) +
  fill(disc(size / 2, size / 2, size / 2 - 12), light(paint, 0.45)) +
  clip(disc(size / 2, size / 2, size / 2 - 12), at(size * 0.05, size * 0.1, face, (size * 0.9) / 100)) +
  stroke(disc(size / 2, size / 2, size / 2 - 12), color.ink, 4);

/** Small lettering over pictures: light with an ink edge. Lines are divided by `\n`; y is the middle of the first. */
export const caption = (
  x: number,
  y: number,
  text: string,
  size = 20,
  { paint = color.white, ink = color.ink, anchor = 'middle', max = 0 } = {},
) =>
  each(text.split('\n'), (line, i) => {
    const letters = (tone: string) =>
      label(x, y + i * size * 0.98, line, size, { paint: tone, strong: true, anchor, max });
    const edge = `<text stroke="${ink}" stroke-width="${size * 0.28}" stroke-linejoin="round"`;
    return letters(ink).replace('<text', edge) + letters(paint);
  });

/** The same drawing without its colours: what is not open yet. */
export const greyed = (content: string) =>
  content.replace(/#[0-9a-f]{6}\b/gi, (hex) => {
    if (hex === color.ink) return hex;
    const [red, green, blue] = channels(hex);
    return mix('#4b4060', '#e4deec', (red * 0.3 + green * 0.59 + blue * 0.11) / 255);
  });

interface DialogShape {
  y: number;
  h: number;
  w?: number;
  name?: string;
  paint?: string;
  shut?: boolean;
  peek?: string;
}

/** A dialog over a darkened page; content is drawn from the panel's corner. `peek` looks over its edge; without a name there is no ribbon. */
export const dialog = ({ y, h, w = 650, name, paint = 'blue', shut = true, peek = '' }: DialogShape, content: string) =>
  veil() +
  at(
    (750 - w) / 2,
    y,
    at(0, 0, peek) +
      (name ? titled(w, h, name, paint) : paper(w, h)) +
      content +
      (shut ? at(w - 56, -26, close(72)) : ''),
  );
