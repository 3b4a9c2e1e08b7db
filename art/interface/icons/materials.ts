/** What the workshop works with. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, soft, solid, star, stroke } from '../draw';
import { inset } from './inset';

const { yellow, green, orange } = color;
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
};
