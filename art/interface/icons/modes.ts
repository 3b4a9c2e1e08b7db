/** Ways to play and what stands in their menus. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { bust } from './bust';
import { sign } from './glyphs';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, orange, ink, paper } = color;
const wood = '#b9713a';
const stone = '#d8cfe0';
const steel = '#cfdce8';
const teal = '#35d0c0';

const pawn = (x: number, y: number, paint: string, size = 1) =>
  at(
    x,
    y,
    solid('M-22 38C-20 22 -10 18 -8 0H8C10 18 20 22 22 38Z', paint, { cut: 5 }) +
      solid(disc(0, -16, 17), paint, { cut: 5, rim: 3 }),
    size,
  );

export const modes = {
  patrol: () =>
    solid(soft([44, 10, 88, 78, 6, 78], 6), '#5fb0a0', { cut: 7 }) +
    solid(soft([45, 30, 62, 78, 28, 78], 3), '#4a2a55', { cut: 0, width: 4.5 }) +
    rod('M58 92 92 84M60 84 92 93', wood, 6, 4) +
    solid('M76 42C80 56 92 60 92 74Q92 88 76 88T60 74C60 62 72 58 76 42Z', orange, { cut: 5 }) +
    fill(disc(76, 78, 7, 8), yellow),
  abyss: () =>
    inset(
      solid(soft([4, 62, 20, 44, 50, 38, 82, 44, 97, 62, 90, 84, 56, 95, 16, 86], 8), '#8b7ab0', { cut: 0, cutY: 8 }) +
        solid(soft([16, 62, 30, 52, 52, 48, 74, 52, 86, 64, 78, 76, 52, 82, 26, 76], 7), '#2b1b4d', {
          cut: 0,
          width: 4.5,
        }) +
        each(
          [
            [60, 66],
            [74, 64],
          ],
          ([x, y]) => fill(disc(x, y, 4.5, 5.5), yellow),
        ) +
        rod('M28 72V6M50 74V6M28 18H50M28 36H50M28 54H50', '#d9935a', 6, 4),
      1,
      -1,
      2,
    ),
  elite: () =>
    inset(
      solid('M26 36C6 34 0 16 8 2C16 16 28 18 38 18ZM74 36C94 34 100 16 92 2C84 16 72 18 62 18Z', paper, { cut: 4 }) +
        solid('M14 52C14 28 30 16 50 16S86 28 86 52L80 84 60 95 54 68H46L40 95 20 84Z', '#5b5f8a', { cut: 8, rim: 4 }) +
        fill(soft([24, 50, 44, 58, 40, 68, 26, 64], 2) + soft([76, 50, 56, 58, 60, 68, 74, 64], 2), red) +
        solid(star(50, 33, 12), yellow, { cut: 0, width: 4.5 }),
      0.99,
      0,
      1,
    ),
  trial: () =>
    solid('M8 94V44C8 18 28 6 50 6S92 18 92 44V94Z', stone, { cut: 8 }) +
    solid('M24 94V48C24 32 36 24 50 24S76 32 76 48V94Z', '#3f7fd8', { cut: 0 }) +
    solid(disc(50, 50, 12), yellow, { cut: 0, width: 4.5 }) +
    solid('M44 56H56L60 82H40Z', yellow, { cut: 0, width: 4.5 }) +
    fill('M46 52H54L57 79H43Z', yellow) +
    stroke('M10 56H22M78 56H90M16 30 28 36M84 30 72 36', shade(stone, 0.4), 4.5),
  pinnacle: () =>
    inset(
      solid(soft([2, 92, 40, 26, 52, 44, 64, 34, 98, 92], 5), '#7f93c9', { cut: 8 }) +
        fill(soft([28, 50, 40, 28, 52, 46, 46, 52, 40, 46, 34, 54], 2), white) +
        rod('M40 28V4', wood, 5, 3.5) +
        solid('M43 4Q56 0 72 8 60 14 70 22 54 24 43 20Z', red, { cut: 3, width: 4.5 }) +
        solid('M4 94C-4 82 10 76 18 80C24 70 40 72 42 82C56 74 66 78 68 84C80 76 98 80 96 94Z', white, {
          cut: 4,
          deep: '#c6d2ec',
        }),
      0.98,
      1,
      3,
    ),
  nightmareMode: () =>
    solid(
      'M50 4C80 4 95 26 92 50C90 70 80 76 78 92Q70 98 64 90Q58 99 50 91Q42 99 36 90Q30 98 22 92C20 76 10 70 8 50C5 26 20 4 50 4Z',
      '#5b4a80',
      {
        cut: 8,
        rim: 4,
      },
    ) +
    fill(soft([20, 34, 44, 48, 38, 60, 24, 54], 3) + soft([80, 34, 56, 48, 62, 60, 76, 54], 3), '#ffde5a') +
    stroke('M34 74 42 68 50 74 58 68 66 74', white, 5.5),
  sweep: () =>
    inset(
      at(
        54,
        46,
        rod('M0 -54V4', wood, 8, 5) +
          solid('M-14 2H14L28 48Q0 58 -28 48Z', yellow, {
            cut: 6,
            over: stroke('M-6 16 -12 50M6 16 12 50', shade(yellow, 0.45), 4.5),
          }) +
          solid(box(-16, -4, 32, 13, 5), red, { cut: 3 }),
        0.96,
        38,
      ) +
        each(
          [
            [78, 82],
            [88, 66],
            [62, 92],
          ],
          ([x, y]) => solid(disc(x, y, 5), '#e6d2b0', { cut: 0, width: 4 }),
        ),
      0.93,
      1,
      1,
    ),
  lineUp: () => inset(pawn(24, 50, blue, 0.86) + pawn(76, 50, green, 0.86) + pawn(50, 56, yellow, 1.06), 1, 0, -9),
  swapHeroes: () =>
    bust(28, 60, blue, 0.78) +
    bust(72, 60, red, 0.78) +
    rod('M26 22C36 8 60 8 70 18', yellow, 7, 4.5) +
    solid(soft([62, 26, 82, 28, 80, 6], 3), yellow, { cut: 0 }),
  statue: () =>
    solid(box(18, 72, 64, 22, 5), stone, { cut: 6 }) +
    solid('M22 72C20 52 34 46 42 44V34H58V44C66 46 80 52 78 72Z', yellow, { cut: 7, rim: 4 }) +
    solid(disc(50, 24, 20), yellow, { cut: 6, rim: 4 }) +
    stroke('M40 22H45M55 22H60M43 32Q50 37 57 32', shade(yellow, 0.6), 5) +
    fill(star(50, 83, 7), orange),
  summon: () =>
    solid(soft([48, 4, 78, 12, 70, 46, 40, 40], 5), violet, { cut: 4 }) +
    fill(star(59, 25, 10), yellow) +
    solid('M22 44H78L72 88Q50 96 28 88Z', '#5b4a80', { cut: 7, over: fill('M20 66H80V78H20Z', red) }) +
    solid(disc(50, 44, 44, 11), '#5b4a80', { cut: 0 }) +
    fill(disc(50, 44, 26, 5), ink) +
    solid(star(16, 18, 13, 5, 4, 1), yellow, { cut: 0, width: 4.5 }),
  nest: () =>
    solid('M50 14C66 14 76 36 76 52H24C24 36 34 14 50 14Z', '#fff1cf', { cut: 6 }) +
    fill(disc(42, 34, 5), teal) +
    fill(disc(58, 42, 6), teal) +
    solid('M4 50Q14 58 26 50T50 52T74 50T96 50C96 78 80 92 50 92S4 78 4 50Z', wood, { cut: 7 }) +
    stroke('M16 66 40 72M46 62 70 74M30 82 56 82M66 64 84 62', light(wood, 0.45), 5),
  paw: () =>
    inset(
      each(
        [
          [13, 36, 11],
          [35, 15, 12],
          [65, 15, 12],
          [87, 36, 11],
        ],
        ([x, y, r]) => solid(disc(x, y, r, r * 1.15), '#e89a4f', { cut: 4 }),
      ) +
        solid('M50 38C70 38 90 60 88 78C86 94 68 94 50 90C32 94 14 94 12 78C10 60 30 38 50 38Z', '#e89a4f', {
          cut: 7,
          rim: 4,
        }),
      0.96,
      0,
      3,
    ),
  rescue: () =>
    inset(
      rod(disc(50, 9, 6), yellow, 4, 3.5) +
        solid('M10 88V46C10 22 28 14 50 14S90 22 90 46V88Z', '#fff1cf', { cut: 0 }) +
        solid(soft([30, 50, 30, 30, 46, 40], 4) + soft([70, 50, 70, 30, 54, 40], 4), '#e89a4f', { cut: 0 }) +
        solid(disc(50, 58, 22), '#e89a4f', { cut: 5 }) +
        fill(disc(42, 55, 3.5, 5), ink) +
        fill(disc(58, 55, 3.5, 5), ink) +
        stroke('M43 69Q50 62 57 69', ink, 4.5) +
        stroke('M24 20V86M76 20V86', ink, 6) +
        each([24, 76], (x) => solid(disc(x, 72, 9), '#e89a4f', { cut: 3 })) +
        solid(box(5, 82, 90, 13, 5), steel, { cut: 3 }),
      0.97,
      0,
      2,
    ),
  workshop: () =>
    solid(box(66, 8, 16, 36, 3), '#c4674c', { cut: 4 }) +
    solid(box(14, 44, 72, 50, 4), '#fbe3ac', { cut: 6 }) +
    solid(soft([2, 50, 26, 18, 74, 18, 98, 50], 5), '#7a6aa8', { cut: 5, rim: 4 }) +
    solid('M30 94V66H70V94Z', '#5d1f3f', { cut: 0, width: 4.5 }) +
    solid('M34 74H68C68 82 58 82 56 84V90H62V94H40V90H46V84C40 84 36 80 34 74Z', steel, { cut: 3, width: 4 }),
  storeroom: () =>
    solid(soft([4, 42, 50, 8, 96, 42, 96, 94, 4, 94], 5), red, { cut: 7 }) +
    stroke('M6 44 50 12 94 44', white, 5) +
    solid(box(20, 50, 60, 44, 3), wood, { cut: 4 }) +
    stroke('M22 52 78 92M78 52 22 92M50 52V92', light(wood, 0.5), 5) +
    solid(disc(50, 33, 8), paper, { cut: 0, width: 4.5 }),
  shelf: () =>
    solid(box(6, 6, 88, 88, 6), wood, { cut: 5 }) +
    fill('M14 14H86V46H14ZM14 56H86V86H14Z', '#5b3023') +
    solid(disc(32, 34, 11), violet, { cut: 4, width: 4.5 }) +
    solid(soft([56, 22, 74, 22, 78, 46, 52, 46], 3), yellow, { cut: 4, width: 4.5 }) +
    solid(box(20, 64, 22, 23, 3), green, { cut: 4, width: 4.5 }) +
    solid(disc(66, 76, 11), red, { cut: 4, width: 4.5 }) +
    solid(box(4, 45, 92, 11, 4), light(wood, 0.25), { cut: 0, cutY: 4, width: 4.5 }) +
    solid(box(4, 85, 92, 11, 4), light(wood, 0.25), { cut: 0, cutY: 4, width: 4.5 }),
  orders: () =>
    inset(
      solid(soft([12, 14, 86, 10, 90, 90, 16, 94], 5), '#ffe58a', { cut: 6 }) +
        stroke('M28 40 74 37M29 54 75 51M30 68 54 66', shade('#ffe58a', 0.45), 5.5) +
        solid(disc(50, 13, 11), red, { cut: 3, rim: 3 }) +
        rod('M58 74 68 84 88 58', green, 8, 4.5),
      1,
      -3,
      2,
    ),
  autoForge: () =>
    inset(
      solid(star(40, 60, 38, 29, 8, 4), steel, { cut: 5, rim: 4 }) +
        solid(disc(40, 60, 12), paper, { cut: 0 }) +
        at(
          70,
          34,
          rod('M0 -4V42', wood, 9, 5) + solid(box(-28, -36, 56, 32, 7), '#8b7fd0', { cut: 6, rim: 3 }),
          0.8,
          34,
        ),
      0.93,
      -3,
      2,
    ),
  codex: () =>
    solid('M4 20Q28 8 50 22Q72 8 96 20V84Q72 74 50 88Q28 74 4 84Z', violet, { cut: 0 }) +
    solid('M10 16Q30 6 50 20V80Q30 68 10 76Z', paper, { cut: 0, width: 4.5 }) +
    solid('M90 16Q70 6 50 20V80Q70 68 90 76Z', paper, { cut: 5, width: 4.5 }) +
    sign('guard', 30, 42, 28) +
    stroke('M62 34 78 28M62 46 78 40M62 58 78 52', '#d9b67c', 5),
  portrait: () =>
    solid(box(10, 4, 80, 92, 10), yellow, { cut: 7, rim: 4 }) +
    solid(box(21, 15, 58, 70, 5), '#8fd8ff', { cut: 0, width: 4.5 }) +
    at(0, 8, bust(50, 44, red, 0.76)) +
    fill(box(20, 80, 60, 6, 1), yellow),
};
