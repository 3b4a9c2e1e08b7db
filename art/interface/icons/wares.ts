/** The workshop's goods, its scrap and its tools. Every icon fills a field of 100 × 100. */

import { color, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { inset } from './inset';
import { boot, outfits, sets } from './outfits';

const { yellow, orange, ink } = color;
const wood = '#b9713a';

const hoop = (paint: string) =>
  rod(disc(50, 62, 27), paint, 12, 5) + stroke('M72 50A25 25 0 0 1 38 85', shade(paint, 0.35), 5);
const cord = (paint: string) => rod('M12 8C14 42 34 54 50 56S86 42 88 8', paint, 7, 4.5);
/** The kinds of wares that the workshop forges, each with several shapes. */
const kinds: Record<string, ((a: string, b: string, c: string) => string)[]> = {
  ring: [
    (a: string, _b: string, c: string) =>
      hoop(a) + solid(soft([50, 42, 26, 20, 37, 5, 63, 5, 74, 20], 4), c, { cut: 6, rim: 4 }),
    (a: string, b: string, c: string) =>
      hoop(a) + solid(disc(50, 26, 22), b, { cut: 5 }) + solid(disc(50, 26, 12), c, { cut: 3, width: 4.5 }),
    (a: string, b: string, c: string) =>
      hoop(a) + solid(box(28, 8, 44, 32, 7), b, { cut: 5 }) + fill(star(50, 24, 11), c),
    (a: string, _b: string, c: string) =>
      hoop(a) + solid('M50 44C20 28 24 6 38 8Q48 8 50 18Q52 8 62 8C76 6 80 28 50 44Z', c, { cut: 5, rim: 4 }),
    (a: string, b: string, c: string) =>
      hoop(a) + each([-1, 0, 1], (i) => solid(disc(50 + i * 20, 26 + Math.abs(i) * 8, 11), i ? b : c, { cut: 3 })),
  ],
  necklace: [
    (a: string, _b: string, c: string) =>
      cord(a) + solid(disc(50, 68, 26), a, { cut: 5 }) + solid(disc(50, 68, 15), c, { cut: 5, width: 4.5 }),
    (_a: string, b: string, c: string) =>
      cord(b) + solid('M50 96C18 78 22 52 37 54Q48 54 50 64Q52 54 63 54C78 52 82 78 50 96Z', c, { cut: 6, rim: 4 }),
    (a: string, _b: string, c: string) =>
      stroke('M12 10C16 70 84 70 88 10', ink, 4) +
      each(
        [
          [14, 22],
          [22, 42],
          [36, 56],
          [64, 56],
          [78, 42],
          [86, 22],
        ],
        ([x, y]) => solid(disc(x, y, 9), a, { cut: 3, width: 4.5 }),
      ) +
      solid(disc(50, 66, 15), c, { cut: 5, rim: 3 }),
    (a: string, _b: string, c: string) =>
      cord(a) + at(50, 70, solid(soft([0, -26, 20, -4, 0, 26, -20, -4], 4), c, { cut: 6, rim: 4 })),
    (a: string, b: string, c: string) =>
      cord(b) + solid(star(50, 70, 28), c, { cut: 5, rim: 4 }) + solid(disc(50, 70, 9), a, { cut: 0, width: 4.5 }),
  ],
  weapon: [
    outfits[0][0],
    outfits[2][0],
    outfits[3][0],
    (a: string, b: string, c: string) =>
      at(
        48,
        52,
        rod('M0 -40V48', wood, 10, 5) +
          solid(
            'M4 -42C28 -54 44 -40 44 -18C44 2 34 10 24 14C24 0 16 -8 4 -12ZM-4 -42C-28 -54 -44 -40 -44 -18C-44 2 -34 10 -24 14C-24 0 -16 -8 -4 -12Z',
            a,
            { cut: 6 },
          ) +
          solid(disc(0, -26, 9), c, { cut: 0 }) +
          solid(box(-9, 22, 18, 14, 4), b, { cut: 0 }),
        0.94,
        24,
      ),
    (a: string, b: string, c: string) =>
      at(
        50,
        50,
        rod('M0 -8V48', wood, 11, 5) +
          solid(box(-34, -44, 68, 38, 9), a, { cut: 7, rim: 4 }) +
          solid(box(-10, -47, 20, 44, 4), b, { cut: 4, width: 4.5 }) +
          fill(disc(0, -25, 5), c),
        0.96,
        32,
      ),
    (a: string, b: string, c: string) =>
      at(
        50,
        50,
        rod('M0 -20V52', wood, 8, 5) +
          solid(soft([0, -54, 17, -24, 8, -8, -8, -8, -17, -24], 4), a, { cut: 5, rim: 3 }) +
          solid(soft([-16, -8, 16, -8, 10, 10, -10, 10], 4), b, { cut: 3 }) +
          fill(disc(0, -26, 5), c),
        1,
        42,
      ),
    (a: string, b: string, c: string) =>
      at(
        50,
        50,
        solid('M-10 14C-30 -10 -20 -46 20 -54C4 -34 8 -10 10 14Z', a, { cut: 6, rim: 4 }) +
          rod('M0 20V42', b, 9, 5) +
          solid(box(-20, 10, 40, 12, 6), b, { cut: 3 }) +
          solid(disc(0, 46, 7), c, { cut: 0 }),
        0.98,
        34,
      ),
  ],
  armour: [
    outfits[0][2],
    outfits[0][1],
    (a: string, b: string, c: string) =>
      solid('M50 5C62 14 76 16 90 15C92 54 80 82 50 96C20 82 8 54 10 15C24 16 38 14 50 5Z', b, { cut: 5 }) +
      solid('M50 18C60 25 70 27 79 27C79 54 70 74 50 84C30 74 21 54 21 27C30 27 40 25 50 18Z', a, {
        cut: 6,
        width: 4.5,
      }) +
      solid(star(50, 50, 17), c, { cut: 3, width: 4.5 }),
    outfits[0][3],
    outfits[2][2],
    (a: string, b: string, c: string) =>
      solid(
        'M28 92V62C16 54 8 40 16 34S28 42 32 46V18C32 8 44 8 46 16C48 6 62 8 61 18C66 10 78 14 76 26V62Q74 68 74 92Z',
        a,
        { cut: 8 },
      ) +
      solid(box(20, 74, 62, 19, 7), b, { cut: 4 }) +
      solid(disc(52, 54, 9), c, { cut: 0, width: 4.5 }) +
      stroke('M46 20V38M61 22V38', ink, 4),
    (a: string, b: string, c: string) =>
      solid(disc(50, 50, 45), a, { cut: 7, rim: 5 }) +
      stroke(disc(50, 50, 31), b, 7) +
      solid(disc(50, 50, 15), c, { cut: 4 }),
  ],
  magic: [
    (a: string, b: string, c: string) =>
      solid(soft([26, 76, 74, 76, 84, 95, 16, 95], 5), b, { cut: 4 }) +
      solid(disc(50, 44, 37), a, { cut: 8, rim: 5 }) +
      solid(star(50, 44, 18, 7, 4, 1), c, { cut: 0 }),
    (a: string, b: string, c: string) =>
      solid(soft([14, 14, 78, 8, 88, 78, 24, 92], 8), a, { cut: 7, rim: 4 }) +
      stroke('M28 14 38 88', b, 7) +
      solid(disc(60, 46, 14), c, { cut: 4 }),
    (a: string, b: string, c: string) =>
      at(
        50,
        50,
        rod('M0 -20V46', b, 9, 5) + solid(star(0, -28, 25, 12), a, { cut: 4, rim: 3 }) + fill(disc(0, -28, 6), c),
        1,
        38,
      ),
    (a: string, _b: string, c: string) =>
      solid(soft([50, 4, 88, 28, 88, 72, 50, 96, 12, 72, 12, 28], 8), a, { cut: 8, rim: 5 }) +
      rod('M50 28V72M50 44 66 32M50 58 34 46', c, 6, 3.5),
    (a: string, b: string, c: string) =>
      solid('M40 8H60V34C78 42 88 54 88 68C88 86 72 95 50 95S12 86 12 68C12 54 22 42 40 34Z', a, { cut: 8, rim: 5 }) +
      solid(box(34, 5, 32, 14, 5), b, { cut: 3 }) +
      fill(star(50, 66, 15), c),
    (a: string, b: string, c: string) =>
      at(
        50,
        52,
        solid('M-14 42C-40 0 -30 -40 0 -50C30 -40 40 0 14 42Z', a, { cut: 7, rim: 4 }) +
          stroke('M0 -44V44M-24 -6 0 10 24 -6', b, 5) +
          solid(disc(0, -16, 8), c, { cut: 0, width: 4.5 }),
        1,
        24,
      ),
  ],
};
export const forged: Record<number, string> = { 1: 'ring', 2: 'necklace', 3: 'weapon', 4: 'armour', 5: 'magic' };
/** The n-th ware of a kind. Shapes and colours repeat at different intervals, so that neighbours differ in both. */
export const ware = (kind: string, n: number) =>
  inset(kinds[kind][n % kinds[kind].length](...sets[(n * 3) % sets.length]), 0.93);

/** What comes out when forging fails. */
export const scrap = {
  bentSword: () =>
    at(
      0,
      0,
      rod('M24 76 14 90', wood, 10, 5) +
        solid(soft([10, 58, 40, 88, 34, 94, 4, 64], 4), yellow, { cut: 3 }) +
        solid('M26 62C48 52 38 34 56 30C72 26 76 34 94 14C92 44 80 50 64 50C54 54 58 70 38 74Z', '#b5a9b9', { cut: 6 }),
    ),
  crackedPot: () =>
    solid('M24 20H76L70 36C92 48 94 92 66 94H34C6 92 8 48 30 36Z', '#c9876a', { cut: 8 }) +
    solid(soft([18, 8, 82, 8, 80, 24, 20, 24], 5), '#c9876a', { cut: 3 }) +
    stroke('M56 26 46 44 60 56 48 74', ink, 5.5) +
    fill(soft([66, 52, 78, 58, 70, 70], 2), ink),
  brokenRing: () =>
    inset(
      rod('M66 38A29 29 0 1 1 34 38', '#b5a9b9', 12, 5) +
        solid(soft([34, 24, 44, 6, 56, 10, 50, 28, 40, 34], 4), '#b5a9b9', { cut: 4 }) +
        solid(soft([66, 14, 80, 10, 82, 26, 70, 30], 3), '#b5a9b9', { cut: 3 }),
      0.96,
      0,
      -3,
    ),
  meltedLump: () =>
    solid('M8 84C4 72 18 70 20 56C24 30 38 18 52 22S66 40 76 44S80 66 90 70S98 90 84 92H20Q10 92 8 84Z', '#9c8fa8', {
      cut: 8,
      rim: 4,
    }) + stroke('M34 54 44 60M44 54 34 60M58 56 68 62M68 56 58 62M42 76Q52 70 62 76', ink, 5),
  burntBoot: () =>
    at(
      -8,
      0,
      boot('#6b5a66', '#9c8fa8') +
        stroke('M76 40C70 30 82 28 76 16M90 44C84 34 96 30 90 20', '#b5a9b9', 5) +
        fill(disc(44, 48, 8), ink),
    ),
};

/** The colour of a tool's metal at each tier. */
const tiers = ['#9aa4b5', '#d98a52', '#dbe6f2', '#6fb4f0', '#a878e8', '#ffb43d', '#f2625a', '#5fe0d0'];
const tools = [
  (a: string) =>
    at(
      45,
      54,
      rod('M0 -8V48', wood, 12, 5) +
        solid(soft([-38, -44, 26, -44, 44, -26, 26, -6, -38, -6], 6), a, { cut: 7, rim: 4 }) +
        solid(box(-10, -48, 20, 46, 4), yellow, { cut: 4, width: 4.5 }),
      0.96,
      34,
    ),
  (a: string) =>
    rod('M30 94C34 66 62 48 58 24C56 12 44 10 38 18M70 94C66 66 38 48 42 24C44 12 56 10 62 18', a, 10, 5) +
    solid(disc(50, 52, 9), yellow, { cut: 3 }) +
    solid(box(38, 3, 24, 18, 4), orange, { cut: 4 }),
  (a: string) =>
    at(
      50,
      50,
      rod('M-9 -34V-52M9 -34V-52', wood, 9, 4.5) +
        solid(soft([-8, 20, 8, 20, 5, 54, -5, 54], 3), yellow, { cut: 3 }) +
        solid('M0 34C-30 26 -52 -2 -42 -24C-34 -40 34 -40 42 -24C52 -2 30 26 0 34Z', '#c4674c', {
          cut: 0,
          over: stroke(
            'M-46 -14 -34 -10M-46 2 -32 0M-38 18 -24 10M46 -14 34 -10M46 2 32 0M38 18 24 10',
            shade('#c4674c', 0.5),
            4.5,
          ),
        }) +
        solid('M0 28C-22 20 -36 0 -30 -18C-24 -32 24 -32 30 -18C36 0 22 20 0 28Z', a, { cut: 6, rim: 4, width: 4.5 }) +
        fill(star(0, -4, 13), ink),
      0.96,
      -32,
    ),
  (a: string) =>
    solid(box(34, 3, 32, 28, 4), a, { cut: 4 }) +
    solid('M10 94V56C10 34 26 24 50 24S90 34 90 56V94Z', a, { cut: 8, rim: 4 }) +
    solid('M26 94V66C26 50 74 50 74 66V94Z', '#5d1f3f', { cut: 0, width: 4.5 }) +
    solid('M50 56C54 68 66 72 66 82Q66 94 50 94T34 82C34 72 46 70 50 56Z', orange, { cut: 0, width: 4 }) +
    fill(disc(50, 84, 7), yellow) +
    stroke('M16 46H34M66 46H84M22 36H36', shade(a, 0.4), 4.5),
];
export const tool = (number: number, tier: number) =>
  inset(tools[(number - 1) % 4](tiers[(tier - 1) % tiers.length]), 0.92);
