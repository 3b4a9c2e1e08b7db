/** The pictures on the cards of the summoning page. What moves on them is added in the game. */
import { at, box, clip, disc, each, fill, solid, spark, stroke } from '../../interface/draw';
import { backdrop, scene } from '../../scenery/place';
import { color, png, svg } from '../../style';
import { wishingWell } from './moments';

export const CARD_WIDTH = 702;

const windowOf = (h: number) => box(4, 4, CARD_WIDTH - 8, h - 14, 34);
const lines = (h: number) => stroke(windowOf(h), color.ink, 4) + stroke(box(0, 0, CARD_WIDTH, h, 38), color.ink, 6);
/** Each layer is clipped by itself: the renderer gives up on a group that shares its clip with a whole page. */
const framed = (h: number, ...layers: string[]) =>
  fill(box(0, 0, CARD_WIDTH, h, 38), '#c58a4e') + each(layers, (layer) => clip(windowOf(h), layer)) + lines(h);

/** Turns a page into pixels, and moves it up so that it begins at `top`. */
function cutOut(page: string, top: number) {
  const pixels = png(svg(750, 1334, page), 1.5);
  return `<image x="-24" y="${-top}" width="750" height="1334" href="data:image/png;base64,${pixels.toString('base64')}"/>`;
}

export const basicCard = (h: number) =>
  framed(h, cutOut(scene('meadow'), 572), fill('M0 0H370Q466 102 370 204H0Z', '#3b2360', 'opacity=".9"'));

export const heroicCard = (h: number) => framed(h, cutOut(backdrop('altar'), 460));

export const wishCard = (h: number) => framed(h, cutOut(scene('forest'), 560), at(356, 262, wishingWell(), 0.62));

export const shutCard = (h: number) =>
  framed(h, `${fill('M0 0H702V410H0Z', '#6d6590')}<g opacity=".3">${at(351, 330, wishingWell(), 0.82)}</g>`);

/** The ground that covers the feet of the figures on a tall card. */
export const deck = (h: number) => clip(windowOf(h), fill('M0 200Q351 166 702 200V410H0Z', '#43296e')) + lines(h);

/** The duck, with 0,0 where it meets the water. */
export const duck = () =>
  solid(
    'M-34 -4C-40 -18 -50 -20 -52 -28C-30 -26 -22 -16 -8 -18C-14 -26 -14 -48 8 -48C28 -48 32 -30 24 -20C36 -10 30 12 4 12H-14C-28 12 -32 6 -34 -4Z',
    color.yellow,
    { cut: 6, width: 5 },
  ) +
  solid('M26 -36 46 -32 28 -24Z', color.orange, { cut: 0, width: 4 }) +
  fill(disc(14, -35, 4), color.ink) +
  stroke('M-18 -6Q-6 4 8 -6', '#d98a1c', 4);

/** The meter's water, two whole waves wide, so that it can slosh. Its surface lies at y = 10. */
export function water() {
  const wave = (top: number) => `M0 ${top}Q31 ${top - 9} 62 ${top}T124 ${top}T186 ${top}T248 ${top}V170H0Z`;
  return fill(wave(10), '#37c3e6', 'opacity=".9"') + fill(wave(32), '#22a3cf');
}

/** The glass of the lucky meter, 124 × 150. */
export const jar = () =>
  stroke(box(7, 7, 110, 136, 30), color.ink, 6) +
  stroke(box(12, 12, 100, 126, 25), color.white, 3, 'opacity=".8"') +
  spark(24, 34, 20, -78, 6);
