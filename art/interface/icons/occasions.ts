/** Events, offers and their games. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { coin, gemAt } from './goods';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, orange, ink, paper } = color;
const wood = '#b9713a';
const stone = '#d8cfe0';
const steel = '#cfdce8';
const tag = (paint: string, mark: string) =>
  at(
    50,
    50,
    solid(soft([-44, 0, -20, -30, 42, -30, 42, 30, -20, 30], 8), paint, { cut: 6, rim: 4 }) +
      solid(disc(-22, 0, 6.5), paper, { cut: 0, width: 4.5 }) +
      mark,
    1,
    -16,
  );

export const occasions = {
  sevenDays: () =>
    inset(
      solid(box(8, 14, 84, 80, 11), paper, { cut: 6 }) +
        solid('M8 38V25Q8 14 19 14H81Q92 14 92 25V38Z', blue, { cut: 0, cutY: 4 }) +
        rod('M30 6V22M70 6V22', steel, 6, 4) +
        rod('M36 52H64L48 82', red, 9, 4),
      1,
      0,
      2,
    ),
  wheel: () =>
    inset(
      solid(soft([34, 80, 66, 80, 78, 96, 22, 96], 4), wood, { cut: 4 }) +
        solid(disc(50, 48, 42), white, {
          cut: 0,
          over: each([0, 1, 2, 3, 4, 5, 6, 7], (i) => {
            const [a, b] = [i, i + 1].map((n) => (n * Math.PI) / 4);
            return fill(
              `M50 48L${50 + 60 * Math.cos(a)} ${48 + 60 * Math.sin(a)}L${50 + 60 * Math.cos(b)} ${48 + 60 * Math.sin(b)}Z`,
              [red, '#fff1cf', blue, yellow][i % 4],
            );
          }),
        }) +
        stroke(disc(50, 48, 42), ink, 5) +
        solid(disc(50, 48, 11), yellow, { cut: 3 }) +
        solid(soft([40, 1, 60, 1, 50, 22], 3), red, { cut: 2 }),
      0.97,
      0,
      1,
    ),
  circus: () =>
    inset(
      rod('M50 4V20', wood, 5, 3.5) +
        solid('M52 3 74 9 52 16Z', red, { cut: 0, width: 4 }) +
        solid('M50 18C60 36 78 46 96 50L88 94H12L4 50C22 46 40 36 50 18Z', paper, {
          cut: 0,
          over:
            fill('M50 14 34 52 30 96H12L4 50C22 46 40 36 50 14ZM50 14 66 52 70 96H88L96 50C78 46 60 36 50 14Z', red) +
            fill('M50 14 96 30 94 100H80L84 50Z', shade(red, 0.3)),
        }) +
        solid(
          'M4 50Q12 60 20 50Q28 60 35 51Q42 62 50 52Q58 62 65 51Q72 60 80 50Q88 60 96 50Q72 42 50 18Q28 42 4 50Z',
          yellow,
          {
            cut: 4,
            width: 4.5,
          },
        ) +
        fill('M42 94C42 78 46 72 50 70C54 72 58 78 58 94Z', ink),
      0.99,
      0,
      3,
    ),
  wishingWell: () =>
    solid(soft([6, 32, 50, 4, 94, 32], 5), red, { cut: 5 }) +
    rod('M18 34V62M82 34V62', wood, 7, 4) +
    rod('M50 30V46', steel, 4, 3) +
    solid(box(38, 42, 24, 17, 4), wood, { cut: 4, width: 4.5 }) +
    solid('M8 62H92L86 94H14Z', stone, { cut: 7 }) +
    stroke('M12 78H88M36 64V78M64 64V78M26 78V92M50 78V92M74 78V92', shade(stone, 0.4), 4.5) +
    solid(box(4, 57, 92, 12, 5), light(stone, 0.3), { cut: 0, cutY: 4, width: 4.5 }),
  discount: () =>
    tag(
      green,
      solid(disc(4, -12, 7), white, { cut: 0, width: 4 }) +
        solid(disc(26, 12, 7), white, { cut: 0, width: 4 }) +
        rod('M26 -16 4 16', white, 5, 3),
    ),
  doubled: () =>
    solid(star(50, 50, 48, 37, 11, 4), violet, { cut: 6, rim: 4 }) +
    rod('M24 42 42 60M42 42 24 60', white, 8, 4) +
    rod('M52 42C54 30 74 32 72 44C70 52 58 58 54 66H74', yellow, 8, 4),
  vip: () =>
    solid(soft([10, 16, 30, 32, 50, 4, 70, 32, 90, 16, 82, 62, 18, 62], 6), yellow, { cut: 6 }) +
    each(
      [
        [30, 46, blue],
        [50, 42, red],
        [70, 46, blue],
      ],
      ([x, y, paint]) => solid(disc(x, y, 6.5), paint, { cut: 2, width: 4 }),
    ) +
    solid('M4 62H96L86 78 96 94H4L14 78Z', violet, { cut: 5 }) +
    fill(star(50, 78, 10), yellow) +
    fill(star(27, 78, 7), light(violet, 0.6)) +
    fill(star(73, 78, 7), light(violet, 0.6)),
  pass: () =>
    each(
      [
        [6, 72, green],
        [28, 58, blue],
        [50, 44, violet],
        [72, 30, orange],
      ],
      ([x, y, paint]) => solid(box(x, y, 22, 95 - y, 3), paint, { cut: 4, rim: 3 }),
    ) + solid(star(30, 26, 25), yellow, { cut: 5, rim: 3 }),
  exchange: () =>
    coin(28, 30, 23) +
    gemAt(74, 72, 50) +
    rod('M60 22H80V34M40 80H20V68', green, 7, 4.5) +
    solid(soft([69, 33, 93, 33, 81, 48], 3), green, { cut: 0 }) +
    solid(soft([8, 69, 32, 69, 20, 54], 3), green, { cut: 0 }),
  chart: () =>
    inset(
      solid(box(8, 54, 22, 38, 5), blue, { cut: 5, rim: 3 }) +
        solid(box(39, 32, 22, 60, 5), yellow, { cut: 5, rim: 3 }) +
        solid(box(70, 10, 22, 82, 5), red, { cut: 5, rim: 3 }) +
        rod('M4 92H96', wood, 5, 4),
      0.93,
      0,
      -3,
    ),

  pickaxe: () =>
    at(
      50,
      52,
      rod('M0 -34V48', wood, 10, 5) +
        solid('M-44 -14C-34 -44 34 -44 44 -14C24 -26 -24 -26 -44 -14Z', steel, { cut: 5 }) +
        solid(box(-11, -42, 22, 22, 5), yellow, { cut: 4 }),
      1,
      38,
    ),
  drill: () =>
    inset(
      at(
        48,
        46,
        solid(soft([-14, 6, 14, 6, 0, 58], 3), steel, {
          cut: 4,
          over: stroke('M-16 18 12 12M-12 30 10 22M-8 42 8 34', '#7f8fa8', 5),
        }) +
          solid(box(-20, -30, 40, 38, 8), orange, { cut: 6, rim: 4 }) +
          solid(box(-36, -44, 72, 16, 8), '#5f5a78', { cut: 4 }) +
          fill(disc(0, -11, 7), yellow),
        0.9,
        -38,
      ),
      1,
      10,
      8,
    ),
  dynamite: () =>
    rod('M60 24C62 6 78 8 82 16', wood, 5, 4) +
    solid(star(84, 16, 14, 7, 7, 1), yellow, { cut: 0, width: 4.5 }) +
    each(
      [
        [28, 54],
        [72, 54],
        [50, 58],
      ],
      ([x, y]) =>
        solid(box(x - 13, y - 32, 26, 68, 7), red, { cut: 5, rim: 3 }) +
        solid(disc(x, y - 30, 12, 6), light(red, 0.5), { cut: 0, width: 4 }),
    ) +
    solid(box(10, 54, 80, 16, 4), yellow, { cut: 0, cutY: 5 }),
  fireBomb: () =>
    inset(
      solid('M50 2C56 16 70 14 72 28H40C38 18 48 14 50 2Z', orange, { cut: 0 }) +
        solid(disc(50, 60, 36), '#c94a3a', { cut: 8, rim: 4 }) +
        at(
          31,
          36,
          solid(
            'M52 3C56 24 88 34 88 64C88 85 71 96 50 96S12 85 12 62C12 46 26 40 28 25C36 30 41 36 43 42C50 34 54 20 52 3Z',
            yellow,
            {
              cut: 0,
              width: 12,
            },
          ),
          0.4,
        ),
      0.98,
      0,
      1,
    ),
  timeBomb: () =>
    inset(
      each(
        [
          [24, 62],
          [76, 62],
        ],
        ([x, y]) => solid(box(x - 13, y - 32, 26, 62, 6), red, { cut: 5 }),
      ) +
        solid(box(6, 70, 88, 12, 4), '#5f5a78', { cut: 0 }) +
        solid(disc(50, 48, 31), steel, { cut: 5 }) +
        solid(disc(50, 48, 21), paper, { cut: 0, width: 4.5 }) +
        stroke('M50 36V48L60 54', red, 5.5) +
        rod('M50 16C50 4 66 2 72 10', wood, 4.5, 3.5),
      1,
      0,
      3,
    ),
  fireBox: () =>
    inset(
      solid('M40 44C26 20 44 20 44 2C60 14 74 22 62 44Z', orange, { cut: 5 }) +
        fill('M46 44C40 30 50 30 50 18C58 28 60 34 56 44Z', yellow) +
        solid(box(10, 42, 80, 52, 7), '#c94a3a', { cut: 7, rim: 4 }) +
        stroke('M12 58H88M12 78H88', shade('#c94a3a', 0.4), 5) +
        solid(disc(50, 68, 13), yellow, { cut: 4 }),
      1,
      0,
      2,
    ),
  spirit: () =>
    solid('M50 4C70 16 86 32 84 56C82 80 68 96 50 96S18 80 16 56C14 32 30 16 50 4Z', '#9fe8d8', { cut: 8, rim: 5 }) +
    fill(disc(38, 54, 6, 9), ink) +
    fill(disc(62, 54, 6, 9), ink) +
    fill(disc(27, 68, 6, 4), '#ff9fb5') +
    fill(disc(73, 68, 6, 4), '#ff9fb5') +
    stroke('M44 70Q50 76 56 70', ink, 5) +
    solid(star(50, 30, 9, 4, 4, 1), yellow, { cut: 0, width: 4 }),
  cannon: () =>
    inset(
      at(
        50,
        44,
        solid('M-34 -16C-48 -14 -48 14 -34 16L44 20V-20Z', '#6a6f96', { cut: 6, rim: 4 }) +
          solid(box(36, -25, 15, 50, 5), '#8a90b8', { cut: 4 }) +
          solid(disc(-44, 0, 7), '#6a6f96', { cut: 0 }),
        0.98,
        -24,
      ) +
        solid(disc(42, 74, 21), wood, { cut: 5 }) +
        solid(disc(42, 74, 8), yellow, { cut: 0, width: 4.5 }),
      0.93,
      -4,
      1,
    ),
  shovel: () =>
    at(
      50,
      50,
      rod('M0 -36V8', wood, 9, 5) +
        rod('M-13 -44H13', wood, 9, 5) +
        solid('M-20 4H20V28C20 44 8 52 0 56C-8 52 -20 44 -20 28Z', steel, { cut: 6, rim: 3 }),
      0.94,
      36,
    ),
  minecart: () =>
    each(
      [
        [38, 30],
        [60, 26],
        [50, 38],
        [74, 36],
        [26, 38],
      ],
      ([x, y], i) => gemAt(x, y, 30, i % 2 ? '#35d0c0' : undefined),
    ) +
    solid('M6 38H94L82 76H18Z', '#8a90b8', { cut: 7, rim: 4 }) +
    stroke('M32 42 38 74M68 42 62 74', shade('#8a90b8', 0.4), 4.5) +
    each([30, 70], (x) => solid(disc(x, 80, 13), wood, { cut: 3 }) + fill(disc(x, 80, 4), yellow)),
};
