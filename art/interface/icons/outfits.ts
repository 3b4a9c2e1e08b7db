/** What heroes wear: shape by class and place, colours by set. Every icon fills a field of 100 × 100. */

import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { glyphs } from './glyphs';
import { inset } from './inset';

const { ink, paper } = color;
const wood = '#b9713a';

/** The colours of each set of equipment, from plain to splendid: metal or cloth, trim, jewel. */
export const sets: [string, string, string][] = [
  ['#c08552', '#e8d3a8', '#9fb0c2'],
  ['#a9b3c6', '#b9713a', '#48aef5'],
  ['#cfdce8', '#f2524b', '#ffc431'],
  ['#6fa8e8', '#ffffff', '#ffc431'],
  ['#7fc46a', '#ffe08a', '#f2524b'],
  ['#9b78e0', '#ffc431', '#7ad544'],
  ['#ffb43d', '#f2524b', '#48aef5'],
  ['#ef6a55', '#ffe08a', '#35d0c0'],
  ['#35c4b8', '#5a3a8c', '#ff8fb5'],
  ['#6a6f96', '#ff8a2b', '#ffc431'],
  ['#ff8fb5', '#ffffff', '#9b62e8'],
  ['#fff0c0', '#ffb43d', '#f2524b'],
  ['#5a4a86', '#7ff0e0', '#ff5c9e'],
];

export const boot = (paint: string, trim: string, tall = 8) =>
  solid(`M26 ${tall}H64V50C74 54 94 58 94 76V86H24V62Z`, paint, { cut: 8, rim: 4 }) +
  solid(box(18, 80, 80, 14, 5), shade(paint, 0.5), { cut: 0 }) +
  solid(box(20, tall - 2, 50, 17, 7), trim, { cut: 4 });

/** By class (crusader, priest, ranger, mage): weapon, head, body, feet. Each takes metal, trim and jewel. */
export const outfits = [
  [
    (a: string, b: string, c: string) =>
      at(
        49,
        52,
        solid(soft([0, -56, 16, -36, 12, 16, -12, 16, -16, -36], 4), a, {
          cut: 0,
          over: fill('M0 -60H30V20H0Z', shade(a, 0.26)),
        }) +
          rod('M0 20V38', b, 9, 5) +
          solid(soft([-30, 8, 0, 14, 30, 8, 26, 26, -26, 26], 4), b, { cut: 4 }) +
          solid(disc(0, 44, 9), c, { cut: 3 }),
        1,
        40,
      ),
    (a: string, b: string, c: string) =>
      solid('M16 40C2 36 0 16 8 4C14 16 24 20 32 22ZM84 40C98 36 100 16 92 4C86 16 76 20 68 22Z', paper, { cut: 4 }) +
      solid('M14 60C12 28 30 14 50 14S88 28 86 60V84Q74 94 64 88V62H36V88Q26 94 14 84Z', a, { cut: 8, rim: 4 }) +
      solid(soft([42, 12, 58, 12, 58, 66, 50, 78, 42, 66], 4), b, { cut: 4, width: 4.5 }) +
      solid(disc(50, 30, 7), c, { cut: 0, width: 4 }),
    (a: string, b: string, c: string) =>
      solid(disc(16, 32, 14), b, { cut: 4 }) +
      solid(disc(84, 32, 14), b, { cut: 4 }) +
      solid('M24 12Q50 28 76 12L88 30V60Q84 90 50 96Q16 90 12 60V30Z', a, { cut: 8, rim: 4 }) +
      stroke('M50 42V92M18 62Q50 78 82 62', shade(a, 0.4), 5) +
      solid(soft([50, 28, 64, 42, 50, 58, 36, 42], 4), c, { cut: 4, width: 4.5 }),
    (a: string, b: string, c: string) =>
      at(
        -8,
        0,
        boot(a, b) +
          solid(soft([34, 30, 58, 30, 62, 58, 46, 66, 32, 56], 4), light(a, 0.4), { cut: 4, width: 4.5 }) +
          fill(disc(47, 46, 6), c),
      ),
  ],
  [
    (a: string, b: string, c: string) =>
      at(
        42,
        54,
        rod('M0 -10V46', wood, 10, 5) +
          solid('M0 12C-36 -8 -42 -30 -32 -44C-23 -55 -4 -50 0 -35C4 -50 23 -55 32 -44C42 -30 36 -8 0 12Z', a, {
            cut: 6,
            rim: 4,
          }) +
          solid(disc(0, -18, 9), c, { cut: 3, width: 4.5 }) +
          solid(box(-13, 10, 26, 10, 4), b, { cut: 0 }),
        0.98,
        32,
      ),
    (a: string, b: string, c: string) =>
      solid('M50 4C80 8 88 36 80 58L96 94H4L20 58C12 36 20 8 50 4Z', a, { cut: 8, rim: 4 }) +
      solid(disc(50, 42, 21, 24), '#4a2a55', { cut: 0 }) +
      stroke(disc(50, 42, 27, 30), b, 6) +
      solid(star(50, 76, 13), c, { cut: 0, width: 4.5 }),
    (a: string, b: string, c: string) =>
      solid('M34 6H66L96 40 82 54 72 44 82 94H18L28 44 18 54 4 40Z', a, { cut: 8, rim: 4 }) +
      solid(soft([40, 6, 60, 6, 62, 94, 38, 94], 3), b, { cut: 4, width: 4.5 }) +
      at(36, 34, glyphs.heal(), 0.28) +
      fill(disc(50, 78, 5), c),
    (a: string, b: string, c: string) =>
      solid('M6 80C2 50 20 40 36 46C52 52 58 36 76 40C96 44 99 66 95 82Z', a, { cut: 7, rim: 4 }) +
      solid(disc(28, 54, 18, 9), paper, { cut: 0, width: 4.5 }) +
      solid(box(4, 76, 93, 16, 7), b, { cut: 0, cutY: 5 }) +
      solid(disc(74, 36, 13), c, { cut: 4, rim: 3 }),
  ],
  [
    (a: string, b: string, c: string) =>
      at(
        57,
        41,
        stroke('M-28 -44V44', ink, 4) +
          rod('M-28 -44C24 -40 12 -14 22 0S24 40 -28 44', a, 12, 5) +
          solid(box(10, -13, 20, 26, 6), b, { cut: 3 }) +
          rod('M-42 0H38', '#f3dfb4', 5, 3.5) +
          solid(soft([34, -12, 54, 0, 34, 12], 3), c, { cut: 0 }),
        0.9,
        -42,
      ),
    (a: string, b: string, c: string) =>
      solid('M56 34C50 12 70 0 94 4C94 22 82 38 64 42Z', c, { cut: 4 }) +
      solid('M22 60C20 30 36 18 52 20S82 36 80 60Z', a, { cut: 7, rim: 4 }) +
      solid('M4 62C20 48 80 48 97 58C98 74 80 84 52 84S0 76 4 62Z', a, { cut: 7, rim: 3 }) +
      stroke('M24 56Q50 66 78 55', b, 8),
    (a: string, b: string, c: string) =>
      solid('M26 6 44 10 50 26 56 10 74 6 92 22 86 50 80 46V92Q50 99 20 92V46L14 50 8 22Z', a, { cut: 8, rim: 4 }) +
      stroke('M50 28V92', ink, 5) +
      stroke('M40 44 60 52M60 44 40 52M40 62 60 70M60 62 40 70', b, 5) +
      solid(box(18, 78, 64, 12, 4), b, { cut: 0, width: 4.5 }) +
      solid(disc(50, 84, 7), c, { cut: 0, width: 4 }),
    (a: string, b: string, c: string) =>
      at(-8, 0, boot(a, b, 4) + stroke('M34 36H58M34 50H58', b, 5) + solid(disc(46, 64, 7), c, { cut: 0, width: 4.5 })),
  ],
  [
    (a: string, b: string, c: string) =>
      at(
        50,
        50,
        rod('M0 -10V50', wood, 10, 5) +
          rod('M0 -8C-30 -14 -28 -50 2 -48C24 -46 24 -20 6 -20', a, 10, 5) +
          solid(disc(-1, -30, 11), c, { cut: 4, width: 4.5 }) +
          solid(box(-12, 4, 24, 10, 4), b, { cut: 0 }),
        0.98,
        30,
      ),
    (a: string, b: string, c: string) =>
      solid('M22 66C30 40 34 22 64 4C62 18 84 20 90 34C78 34 74 44 78 66Z', a, { cut: 7, rim: 4 }) +
      solid('M2 72C16 58 84 58 98 72C92 92 8 92 2 72Z', a, { cut: 6, rim: 3 }) +
      stroke('M24 62Q50 72 77 62', b, 9) +
      solid(star(50, 48, 12), c, { cut: 0, width: 4 }),
    (a: string, b: string, c: string) =>
      solid('M36 8H64L80 20 99 66 78 74 74 58 82 95H18L26 58 22 74 1 66 20 20Z', a, { cut: 8, rim: 4 }) +
      stroke('M36 10 50 34 64 10M18 88H82', b, 7) +
      each(
        [
          [50, 52, 11],
          [34, 74, 6],
          [66, 74, 6],
        ],
        ([x, y, r]) => fill(star(x, y, r), c),
      ),
    (a: string, b: string, c: string) =>
      solid(
        'M10 44C20 30 42 32 50 48C62 64 78 62 84 48C84 36 74 34 72 42C62 30 84 18 94 36C104 66 84 92 52 92H12Z',
        a,
        { cut: 8, rim: 4 },
      ) +
      solid(disc(28, 42, 20, 9), shade(a, 0.5), { cut: 0, width: 4.5 }) +
      solid(star(40, 72, 11), c, { cut: 0, width: 4 }) +
      solid(disc(72, 40, 6), b, { cut: 0, width: 4 }),
  ],
];
export const outfit = (role: number, set: number, slot: number) =>
  inset(outfits[role % 4][slot % 4](...sets[set % sets.length]), 0.93);
