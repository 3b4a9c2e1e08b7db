/** The artifacts, in the order of their numbers. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, stroke } from '../draw';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, orange, ink, paper } = color;
const wood = '#b9713a';
const steel = '#dbe6f2';
const teal = '#35d0c0';
const pink = '#ff8fb5';

export const relics = {
  goblet: () =>
    rod('M50 56V82', yellow, 10, 5) +
    solid(disc(50, 88, 28, 8), yellow, { cut: 0, cutY: 4 }) +
    solid('M16 12H84C88 44 74 64 50 64S12 44 16 12Z', yellow, { cut: 8, rim: 5 }) +
    solid(disc(50, 13, 34, 8), '#a8325a', { cut: 0 }) +
    each(
      [
        [30, 36, red],
        [50, 42, blue],
        [70, 36, red],
      ],
      ([x, y, paint]) => solid(disc(x, y, 6.5), paint, { cut: 2, width: 4 }),
    ),
  oilLamp: () =>
    inset(
      rod('M78 46C98 38 98 70 76 68', yellow, 7, 4.5) +
        solid('M4 38C20 36 26 48 40 44Q58 36 76 44C88 60 74 80 54 80H46C28 80 22 56 4 46Z', yellow, {
          cut: 7,
          rim: 4,
        }) +
        solid('M36 44Q56 26 72 44Z', yellow, { cut: 3 }) +
        solid(disc(54, 27, 6), red, { cut: 2 }) +
        solid(box(32, 78, 42, 14, 5), yellow, { cut: 0, cutY: 4 }) +
        solid('M8 32C-4 20 14 14 8 2C24 10 24 26 8 32Z', '#c9b6ff', { cut: 0, width: 4.5 }),
      0.98,
      -1,
      3,
    ),
  warHorn: () =>
    inset(
      solid('M4 54C20 72 52 70 60 26L96 24C98 84 36 112 2 68Z', '#f7e6c8', { cut: 8 }) +
        stroke('M26 64 22 82M44 56 50 80', yellow, 9) +
        solid(soft([0, 50, 12, 46, 14, 70, 0, 74], 4), yellow, { cut: 3 }) +
        solid(disc(78, 24, 21, 9), yellow, { cut: 0 }) +
        fill(disc(78, 24, 12, 4), ink),
      0.93,
      0,
      -2,
    ),
  crystalBall: () =>
    solid(soft([24, 74, 76, 74, 88, 95, 12, 95], 6), violet, { cut: 5 }) +
    solid(disc(50, 44, 38), '#bfeaff', { cut: 8, deep: '#7fc0f2' }) +
    fill('M30 44Q50 22 70 44Q50 66 30 44Z', white) +
    fill(disc(50, 44, 9), violet) +
    fill(disc(50, 44, 4), ink) +
    spark(28, 24, 12, -45, 6),
  drum: () =>
    inset(
      solid('M12 28H88V74C88 98 12 98 12 74Z', red, {
        cut: 7,
        over: stroke('M12 40 28 82 44 46 58 86 72 46 88 78', yellow, 5),
      }) +
        solid(disc(50, 28, 39, 17), paper, { cut: 0, width: 5 }) +
        stroke(disc(50, 28, 28, 10), '#e2c690', 3.5) +
        rod('M60 22 92 4', wood, 6, 4) +
        solid(disc(58, 23, 8), white, { cut: 2, width: 4.5 }),
      1,
      -4,
      4,
    ),
  mask: () =>
    solid(soft([50, 2, 68, 20, 60, 30, 40, 30, 32, 20], 3), green, { cut: 3 }) +
    solid('M18 22Q50 12 82 22C86 56 78 96 50 97S14 56 18 22Z', wood, { cut: 8, rim: 4 }) +
    solid(disc(34, 46, 10, 8), white, { cut: 0, width: 4.5 }) +
    solid(disc(66, 46, 10, 8), white, { cut: 0, width: 4.5 }) +
    fill(disc(36, 47, 4), ink) +
    fill(disc(64, 47, 4), ink) +
    solid(box(33, 68, 34, 16, 6), white, { cut: 0, width: 4.5 }) +
    stroke('M44 70V82M56 70V82', ink, 4) +
    stroke('M24 32 40 36M76 32 60 36M50 48V60', yellow, 5),
  compass: () =>
    inset(
      solid(disc(50, 10, 9), yellow, { cut: 0 }) +
        solid(disc(50, 56, 39), yellow, { cut: 7, rim: 5 }) +
        solid(disc(50, 56, 27), paper, { cut: 0, width: 4.5 }) +
        at(
          50,
          56,
          solid(soft([0, -24, 8, 0, -8, 0], 1), red, { cut: 0, width: 4 }) +
            solid(soft([0, 24, 8, 0, -8, 0], 1), steel, { cut: 0, width: 4 }) +
            fill(disc(0, 0, 3.5), ink),
          1,
          32,
        ),
      0.98,
      0,
      2,
    ),
  mirror: () =>
    at(
      50,
      50,
      rod('M0 18V46', pink, 11, 5) +
        solid(disc(0, -14, 32, 34), pink, { cut: 6, rim: 4 }) +
        solid(disc(0, -14, 21, 23), '#bfeaff', { cut: 0, width: 4.5 }) +
        stroke('M-10 -10 6 -26M-2 -2 10 -14', white, 5) +
        solid(disc(0, -48, 5), yellow, { cut: 0, width: 4 }),
      1,
      30,
    ),
  teapot: () =>
    inset(
      rod('M20 46C0 44 2 74 24 72', blue, 8, 5) +
        solid('M74 54C84 50 82 34 97 32C94 52 92 70 74 76Z', blue, { cut: 4 }) +
        solid('M14 62C14 40 30 30 48 30S82 40 82 62C82 82 66 92 48 92S14 82 14 62Z', blue, {
          cut: 8,
          rim: 5,
          over: fill(disc(48, 64, 15), white),
        }) +
        fill(star(48, 64, 10), orange) +
        solid('M28 36Q48 16 68 36Z', light(blue, 0.3), { cut: 3 }) +
        solid(disc(48, 18, 7), yellow, { cut: 2 }),
      0.95,
      2,
      -1,
    ),
  goldenDuck: () =>
    solid('M10 58C18 66 30 62 40 58C30 46 30 14 58 14C80 14 84 34 76 48C90 56 94 92 50 92C20 92 8 78 10 58Z', yellow, {
      cut: 8,
      rim: 5,
    }) +
    solid(soft([78, 28, 98, 30, 94, 42, 76, 42], 4), orange, { cut: 3 }) +
    fill(disc(64, 30, 5), ink) +
    stroke('M34 70Q50 84 64 68', shade(yellow, 0.5), 5.5),
  musicBox: () =>
    inset(
      solid(soft([14, 50, 22, 6, 94, 14, 86, 52], 6), wood, { cut: 4 }) +
        fill(soft([24, 46, 30, 14, 84, 20, 78, 48], 3), '#ffb0cf') +
        rod('M50 52V24', yellow, 4, 3) +
        solid(soft([50, 12, 66, 48, 34, 48], 3), white, { cut: 3, width: 4 }) +
        solid(disc(50, 16, 7), '#ffd6ae', { cut: 0, width: 4 }) +
        solid(box(10, 48, 78, 46, 7), wood, { cut: 7, rim: 4 }) +
        solid(star(49, 71, 12), yellow, { cut: 0, width: 4 }) +
        rod('M90 70H98V60', steel, 5, 3.5),
      1,
      -6,
    ),
  quill: () =>
    solid('M30 74C22 36 50 4 92 4C96 36 72 70 40 76Z', '#a5e6c4', { cut: 7 }) +
    stroke('M16 94Q40 48 76 20M48 60 46 42M60 46 78 48', ink, 4.5) +
    solid('M4 78H44V88Q44 96 36 96H12Q4 96 4 88Z', violet, { cut: 4 }) +
    solid(box(8, 68, 32, 13, 5), steel, { cut: 0 }),
  scales: () =>
    inset(
      rod('M50 14V88M14 26H86', yellow, 7, 4.5) +
        solid(disc(50, 14, 9), yellow, { cut: 2 }) +
        solid(box(28, 84, 44, 12, 5), yellow, { cut: 0, cutY: 4 }) +
        stroke('M16 28 4 58M16 28 32 58M84 28 68 44M84 28 96 44', ink, 4) +
        solid('M2 56H36C36 76 2 76 2 56Z', orange, { cut: 4 }) +
        solid('M64 42H98C98 62 64 62 64 42Z', orange, { cut: 4 }),
      0.96,
    ),
  spyglass: () =>
    inset(
      at(
        50,
        50,
        solid(box(-48, -10, 34, 20, 4), yellow, { cut: 4 }) +
          solid(box(-20, -14, 36, 28, 4), wood, { cut: 5 }) +
          solid(box(10, -20, 38, 40, 6), yellow, { cut: 6, rim: 3 }) +
          solid(disc(46, 0, 8, 20), '#bfeaff', { cut: 0, width: 4.5 }),
        1,
        -36,
      ),
      0.98,
      -3,
      4,
    ),
  dice: () =>
    at(
      36,
      60,
      solid(box(-30, -30, 60, 60, 12), white, { cut: 8, deep: '#c6d2ec' }) +
        each(
          [
            [-14, -14],
            [14, 14],
            [0, 0],
            [-14, 14],
            [14, -14],
          ],
          ([x, y]) => fill(disc(x, y, 5.5), ink),
        ),
      1,
      -12,
    ) +
    at(
      72,
      30,
      solid(box(-22, -22, 44, 44, 10), red, { cut: 6 }) +
        each(
          [
            [-9, -9],
            [9, 9],
          ],
          ([x, y]) => fill(disc(x, y, 4.5), white),
        ),
      1,
      18,
    ),
  lyre: () =>
    inset(
      stroke('M40 30V76M50 30V78M60 30V76', '#fff0c0', 4) +
        rod('M32 90C0 70 14 44 22 34S20 10 8 14M68 90C100 70 86 44 78 34S80 10 92 14', yellow, 11, 5) +
        rod('M20 30H80', wood, 8, 4.5) +
        solid(box(26, 76, 48, 19, 8), wood, { cut: 5 }) +
        stroke('M40 34V76M50 34V76M60 34V76', ink, 3.5),
      0.93,
      0,
      -2,
    ),
  horseshoe: () =>
    solid('M12 12 34 8C24 34 24 68 50 70S76 34 66 8L88 12C104 50 92 96 50 96S-4 50 12 12Z', '#9fb0c8', {
      cut: 8,
      rim: 4,
    }) +
    each(
      [
        [18, 34],
        [22, 62],
        [38, 82],
        [62, 82],
        [78, 62],
        [82, 34],
      ],
      ([x, y]) => fill(disc(x, y, 4), ink),
    ),
  candelabra: () =>
    inset(
      rod('M50 34V86M16 44C16 66 84 66 84 44', yellow, 7, 4.5) +
        solid(box(28, 84, 44, 12, 5), yellow, { cut: 0, cutY: 4 }) +
        each(
          [
            [16, 30],
            [50, 20],
            [84, 30],
          ],
          ([x, y]) =>
            solid(box(x - 7, y, 14, 22, 3), paper, { cut: 3 }) +
            solid(
              `M${x} ${y - 20}C${x + 10} ${y - 8} ${x + 8} ${y} ${x} ${y}S${x - 10} ${y - 8} ${x} ${y - 20}Z`,
              orange,
              { cut: 0, width: 4.5 },
            ),
        ),
      0.97,
      0,
      2,
    ),
  cauldron: () =>
    rod('M22 86 18 96M78 86 82 96', ink, 7, 0) +
    solid('M12 40H88C100 70 82 92 50 92S0 70 12 40Z', '#6a6f96', { cut: 8, rim: 4 }) +
    solid(disc(50, 40, 42, 12), green, { cut: 0 }) +
    solid(disc(36, 34, 11), '#b6f08a', { cut: 3, width: 4.5 }) +
    solid(disc(60, 28, 8), '#b6f08a', { cut: 2, width: 4.5 }) +
    solid(disc(46, 11, 7), '#b6f08a', { cut: 2, width: 4.5 }),
  pocketWatch: () =>
    inset(
      rod('M50 20C50 4 80 0 94 14', yellow, 5, 3.5) +
        solid(box(42, 12, 16, 14, 4), yellow, { cut: 0 }) +
        solid(disc(50, 58, 37), yellow, { cut: 7, rim: 4 }) +
        solid(disc(50, 58, 26), white, { cut: 0, width: 4.5 }) +
        stroke('M50 42V58L40 68', ink, 5.5) +
        each(
          [
            [50, 38],
            [70, 58],
            [50, 78],
            [30, 58],
          ],
          ([x, y]) => fill(disc(x, y, 2.5), ink),
        ),
      0.99,
      -5,
      1,
    ),
  fan: () =>
    inset(
      each([-60, -36, -12, 12, 36, 60], (turn, i) =>
        at(50, 78, solid('M-4 0 -15 -62Q0 -78 15 -62L4 0Z', i % 2 ? red : '#ffb0a0', { cut: 4, width: 6 }), 0.82, turn),
      ) + solid(disc(50, 78, 9), yellow, { cut: 2 }),
      0.9,
      0,
      -4,
    ),
  clover: () =>
    inset(
      rod('M50 54C52 76 60 86 72 94', '#4fae2c', 7, 4.5) +
        each([0, 90, 180, 270], (turn) =>
          at(
            50,
            44,
            solid('M0 0C-30 -14 -26 -42 -10 -42Q-2 -42 0 -34Q2 -42 10 -42C26 -42 30 -14 0 0Z', green, {
              cut: 4,
              rim: 3,
            }),
            0.98,
            turn + 45,
          ),
        ),
      0.98,
      0,
      -2,
    ),
  umbrella: () =>
    inset(
      rod('M50 44V84C50 98 72 96 70 82', wood, 7, 4.5) +
        solid('M4 54C6 24 28 10 50 10S94 24 96 54Q84 44 74 54Q62 44 50 54Q38 44 26 54Q16 44 4 54Z', violet, {
          cut: 6,
          rim: 4,
        }) +
        stroke('M50 12C38 26 28 40 26 52M50 12C62 26 72 40 74 52', ink, 4) +
        solid(disc(50, 8, 5), yellow, { cut: 0, width: 4 }),
      0.97,
      0,
      -1,
    ),
  goldenSock: () =>
    solid('M32 8H74V50C74 60 70 66 62 72L38 92C20 100 2 82 14 68L32 52Z', yellow, { cut: 8, rim: 5 }) +
    solid(box(26, 5, 54, 18, 8), teal, { cut: 0, cutY: 4 }) +
    stroke('M34 36H72M34 48H72', orange, 6) +
    solid(soft([44, 62, 58, 56, 60, 70, 48, 74], 3), red, { cut: 0, width: 4 }) +
    solid(star(86, 40, 12, 4.5, 4, 1), yellow, { cut: 0, width: 4.5 }),
};
