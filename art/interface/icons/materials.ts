/** What the workshop works with. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { inset } from './inset';

const { yellow, red, green, orange, ink } = color;
const wood = '#c27a3e';
const steel = '#dbe6f2';
const teal = '#35d0c0';

/** The smith's materials in the order of their numbers. */
export const materials = {
  copperOre: () =>
    solid(soft([8, 70, 24, 34, 52, 16, 80, 32, 94, 68, 74, 90, 26, 90], 9), '#9a8f9c', { cut: 8 }) +
    each(
      [
        [34, 54, 11],
        [60, 42, 9],
        [66, 70, 12],
      ],
      ([x, y, r]) => solid(disc(x, y, r), '#f08a4b', { cut: 3, width: 4.5 }),
    ),
  coal: () =>
    solid(soft([6, 78, 18, 50, 44, 52, 54, 84, 36, 94, 12, 94], 6), '#5f5a78', { cut: 6, rim: 3 }) +
    solid(soft([48, 88, 54, 54, 82, 50, 96, 76, 86, 94, 58, 95], 6), '#5f5a78', { cut: 6, rim: 3 }) +
    solid(soft([24, 48, 34, 16, 62, 10, 78, 36, 64, 58, 38, 62], 6), '#716b8e', { cut: 7, rim: 4 }) +
    fill(disc(48, 36, 6), orange),
  hide: () =>
    solid(
      soft(
        [
          30, 6, 70, 6, 72, 24, 92, 16, 94, 38, 78, 46, 80, 66, 95, 78, 80, 94, 62, 82, 50, 94, 38, 82, 20, 94, 5, 78,
          20, 66, 22, 46, 6, 38, 8, 16, 28, 24,
        ],
        9,
      ),
      '#d9935a',
      { cut: 7, rim: 4 },
    ) +
    each(
      [
        [40, 36, 7],
        [62, 48, 8],
        [42, 62, 6],
      ],
      ([x, y, r]) => fill(disc(x, y, r), shade('#d9935a', 0.35)),
    ),
  log: () =>
    inset(
      solid('M20 26H76C92 26 92 76 76 76H20Z', '#a5683c', { cut: 0, cutY: 8 }) +
        stroke('M44 40H70M52 60H78', shade('#a5683c', 0.4), 5) +
        solid(disc(22, 51, 17, 25), '#f3cf94', { cut: 0 }) +
        stroke(disc(22, 51, 7, 12), '#b9713a', 4) +
        solid('M60 24C58 10 74 4 84 6C84 18 74 26 60 24Z', green, { cut: 3 }),
      1,
      4,
      9,
    ),
  horn: () =>
    solid('M6 60C30 62 58 46 78 5C97 40 90 82 46 96C26 98 6 82 6 60Z', '#f7e6c8', { cut: 8 }) +
    stroke('M24 60Q30 80 46 92M46 50Q54 68 72 78M62 32Q70 46 86 52', shade('#f7e6c8', 0.35), 5),
  spool: () =>
    inset(
      solid(box(18, 8, 64, 17, 7), wood, { cut: 4 }) +
        solid('M28 24H72Q82 50 72 78H28Q18 50 28 24Z', red, { cut: 6 }) +
        stroke('M26 38 76 32M23 52 78 46M24 66 77 60', light(red, 0.5), 4) +
        solid(box(18, 76, 64, 17, 7), wood, { cut: 4 }) +
        rod('M74 62C92 64 84 84 96 84', red, 4, 3),
      1,
      -8,
    ),
  cloth: () =>
    solid('M24 22H90V84Q72 94 58 84T24 86Z', '#8f7be8', { cut: 7 }) +
    each(
      [
        [52, 46],
        [74, 62],
        [44, 70],
        [76, 34],
      ],
      ([x, y]) => fill(star(x, y, 7), yellow),
    ) +
    solid(box(8, 8, 26, 82, 12), light('#8f7be8', 0.3), { cut: 6 }) +
    solid(disc(21, 16, 13, 7), light('#8f7be8', 0.55), { cut: 0, width: 4.5 }),
  bone: () =>
    at(
      50,
      50,
      solid(
        'M-26 -8C-28 -24 -48 -22 -46 -8C-56 0 -48 18 -38 14C-32 20 -24 16 -24 9H24C24 16 32 20 38 14C48 18 56 0 46 -8C48 -22 28 -24 26 -8Z',
        '#fff3dc',
        { cut: 6 },
      ),
      1,
      -38,
    ),
  honeycomb: () =>
    each(
      [
        [50, 27],
        [28, 66],
        [72, 66],
      ],
      ([x, y]) =>
        solid(soft([x, y - 25, x + 22, y - 12, x + 22, y + 12, x, y + 25, x - 22, y + 12, x - 22, y - 12], 4), yellow, {
          cut: 5,
          rim: 4,
        }) + fill(disc(x, y, 10), shade(yellow, 0.3)),
    ) + solid('M50 50C56 62 60 68 60 74A10 10 0 0 1 40 74C40 68 44 62 50 50Z', orange, { cut: 3, width: 4.5 }),
  goo: () =>
    solid('M12 90C2 86 4 74 14 72C10 40 26 18 50 18S90 40 86 72C98 74 98 86 88 90Q50 99 12 90Z', '#8fdc5a', {
      cut: 8,
      rim: 5,
    }) +
    fill(disc(38, 54, 5, 7), ink) +
    fill(disc(62, 54, 5, 7), ink) +
    stroke('M42 68Q50 74 58 68', ink, 5) +
    solid(disc(80, 16, 8), '#8fdc5a', { cut: 3 }),
  scale: () =>
    inset(
      each(
        [
          [74, 62],
          [26, 62],
          [50, 34],
        ],
        ([x, y]) =>
          solid(
            `M${x - 24} ${y - 26}Q${x} ${y - 36} ${x + 24} ${y - 26}C${x + 28} ${y + 4} ${x + 16} ${y + 20} ${x} ${y + 32}C${x - 16} ${y + 20} ${x - 28} ${y + 4} ${x - 24} ${y - 26}Z`,
            teal,
            { cut: 6, rim: 4 },
          ) + stroke(`M${x} ${y - 16}V${y + 12}`, shade(teal, 0.35), 5),
      ),
      0.95,
      0,
      1,
    ),
  crystals: () =>
    solid(soft([18, 88, 6, 48, 20, 30, 38, 46, 42, 88], 3), '#8fd3ff', { cut: 6 }) +
    solid(soft([60, 88, 66, 40, 82, 26, 95, 46, 86, 88], 3), '#8fd3ff', { cut: 6 }) +
    solid(soft([32, 90, 30, 28, 50, 4, 70, 28, 70, 90], 3), '#b9e6ff', { cut: 8 }) +
    stroke('M50 8V86M32 30 50 40 68 30', '#5fb2ec', 4) +
    solid(box(8, 82, 84, 13, 6), '#8d86a8', { cut: 0, cutY: 4 }),
  nails: () =>
    inset(
      each(
        [
          [30, -24],
          [70, 24],
          [50, 0],
        ],
        ([x, turn]) =>
          at(
            x,
            50,
            solid(soft([-6, -30, 6, -30, 5, 30, 0, 44, -5, 30], 2), '#a9b9ca', { cut: 4 }) +
              solid(box(-16, -42, 32, 14, 5), steel, { cut: 0, cutY: 4 }),
            1,
            turn,
          ),
      ),
      0.92,
    ),
  seashell: () =>
    solid(
      'M50 94C34 86 34 80 20 74C2 54 4 30 18 20C24 8 40 4 50 6S76 8 82 20C96 30 98 54 80 74C66 80 66 86 50 94Z',
      '#ffb0a0',
      { cut: 7, rim: 4 },
    ) + stroke('M50 84V20M44 82 24 32M56 82 76 32', shade('#ffb0a0', 0.35), 5),
  oilCan: () =>
    inset(
      rod('M66 46 96 22', steel, 7, 4.5) +
        rod('M22 48C2 46 2 78 22 78', steel, 7, 4.5) +
        solid('M20 40H70L78 92H14Z', orange, { cut: 7, rim: 4 }) +
        solid(soft([34, 12, 56, 12, 68, 40, 22, 40], 5), steel, { cut: 5 }) +
        fill('M46 54C52 64 56 68 56 74A10 10 0 0 1 36 74C36 68 40 64 46 54Z', '#fff0c0'),
      0.93,
      -1,
      -2,
    ),
  starIron: () =>
    solid(star(50, 52, 47, 27), '#7f93c9', { cut: 7, rim: 5 }) +
    fill(disc(40, 50, 6), '#566a9f') +
    fill(disc(62, 62, 5), '#566a9f') +
    fill(disc(56, 40, 4), '#566a9f') +
    solid(star(84, 18, 12, 4, 4, 1), yellow, { cut: 0, width: 4.5 }),
};
