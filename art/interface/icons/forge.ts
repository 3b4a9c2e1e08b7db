/** Things that only the workshop forges. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, solid, spark, star, stroke, times } from '../draw';

const { ink, white, yellow, red, orange } = color;
const steel = '#cfdce8';
const wood = '#b9713a';
const paint = {
  dough: '#e9a23b',
  pasta: '#ffd36b',
  pan: '#6d6685',
  robe: '#8f7be8',
  icing: '#ff8fb5',
  sausage: '#d9654e',
  china: '#8fd0f5',
};

const onionRing = () =>
  rod(disc(50, 52, 31), paint.dough, 22, 5) +
  stroke('M24 36Q34 20 52 20', light(paint.dough, 0.55), 6) +
  stroke('M70 74Q62 82 48 83', shade(paint.dough), 7) +
  each(
    [
      [30, 66, 20],
      [76, 40, -30],
      [64, 23, 60],
      [40, 80, 10],
    ],
    ([x, y, turn]) => at(x, y, stroke('M-3 0H3', shade(paint.dough, 0.45), 4), 1, turn),
  );

/** A necklace of macaroni. */
const pasta = () =>
  stroke('M14 10C10 62 34 84 50 84S90 62 86 10', ink, 9) +
  stroke('M14 10C10 62 34 84 50 84S90 62 86 10', red, 4) +
  each(
    [
      [16, 34, 82],
      [25, 60, 56],
      [42, 79, 22],
      [60, 79, -22],
      [76, 60, -56],
      [84, 34, -82],
    ],
    ([x, y, turn]) =>
      at(
        x,
        y,
        solid(box(-12, -9, 24, 18, 7), paint.pasta, { cut: 4, width: 4.5 }) +
          stroke('M-4 -4V4M4 -4V4', shade(paint.pasta), 3),
        1,
        turn,
      ),
  ) +
  solid(star(50, 86, 13), orange, { cut: 3, width: 4 });

const fork = () =>
  at(
    44,
    56,
    rod('M0 4V46', wood, 10, 5) +
      solid('M-24 -50V-26C-24 -8 -14 2 0 4C14 2 24 -8 24 -26V-50H15V-26H5V-50H-5V-26H-15V-50Z', steel, { cut: 6 }) +
      spark(-13, -14, 8, -60, 4.5),
    0.94,
    42,
  );

const pan = () =>
  at(
    50,
    50,
    rod('M0 18V48', wood, 11, 5) +
      solid(disc(0, -14, 35), paint.pan, { cut: 7, rim: 5 }) +
      fill(disc(0, -14, 25), shade(paint.pan, 0.4)) +
      fill('M-16 -16C-18 -32 2 -36 8 -30C20 -32 22 -14 14 -6C8 4 -14 4 -16 -16Z', white) +
      solid(disc(1, -16, 8), yellow, { cut: 2, width: 3 }),
    1,
    -38,
  );

/** A bucket worn as a helmet. */
const bucket = () =>
  rod('M22 70Q50 112 78 70', steel, 5, 4) +
  solid('M26 12Q50 4 74 12L86 78Q50 94 14 78Z', '#a7b8cb', { cut: 9, rim: 5 }) +
  stroke('M18 62Q50 76 82 62', shade('#a7b8cb', 0.4), 5) +
  solid(box(28, 32, 44, 15, 7), '#4a3a58', { cut: 0, width: 4.5 }) +
  fill(disc(40, 40, 4) + disc(60, 40, 4), white);

const robe = () =>
  solid('M34 8Q50 20 66 8L92 26L84 56L74 50L80 94H20L26 50L16 56L8 26Z', paint.robe, { cut: 8 }) +
  stroke('M36 10 50 42 64 10', light(paint.robe, 0.6), 8) +
  stroke('M50 42V92', shade(paint.robe, 0.4), 4) +
  solid(box(22, 52, 56, 13, 5), yellow, { cut: 0, cutY: 4 }) +
  solid(box(42, 48, 16, 21, 5), yellow, { cut: 3, width: 4 });

const duck = () =>
  solid(
    'M12 52C20 58 26 56 34 54C28 46 26 38 26 32C26 18 38 8 52 8S78 18 78 32C78 42 74 48 70 54C86 58 92 66 90 74C86 90 70 94 50 94C24 94 8 80 12 52Z',
    yellow,
    { cut: 8, rim: 5 },
  ) +
  solid('M74 24 97 30Q94 44 74 42Z', orange, { cut: 3 }) +
  fill(disc(60, 28, 5, 7), ink) +
  stroke('M32 70Q46 84 62 72', shade(yellow, 0.35), 6);

const doughnut = () =>
  rod(disc(50, 52, 28), paint.dough, 28, 5) +
  stroke(disc(49, 49, 28), paint.icing, 19) +
  times(9, (i) =>
    at(49, 49, at(28, 0, stroke('M-3 -3 3 3', [white, yellow, color.blue][i % 3], 4.5), 1, i * 70), 1, i * 40),
  );

const sausages = () =>
  each(
    [
      [13, 22, 84],
      [25, 56, 56],
      [87, 22, -84],
      [75, 56, -56],
      [50, 78, 0],
    ],
    ([x, y, turn]) =>
      at(x, y, solid(box(-19, -10, 38, 20, 10), paint.sausage, { cut: 4, rim: 3, width: 4.5 }), 1, turn),
  );

const stormPot = () =>
  rod('M72 50C98 42 96 76 72 78', paint.china, 7, 4.5) +
  solid('M26 78C12 74 14 56 4 46L16 42C22 50 24 56 32 56Z', paint.china, { cut: 3 }) +
  solid(disc(50, 24, 8), yellow, { cut: 2, width: 4.5 }) +
  solid('M32 92C12 76 20 30 50 30S88 76 68 92Z', paint.china, { cut: 8, rim: 4 }) +
  solid('M55 42 39 66H50L45 84 63 58H52Z', yellow, { cut: 0, width: 4 });

const sock = () =>
  solid('M46 12H82V62C82 74 76 80 66 84L34 94C14 98 6 74 24 66L46 56Z', red, {
    cut: 7,
    over: stroke('M40 34H90M40 50H90', white, 8) + fill(disc(18, 84, 19), white),
  }) + solid(box(41, 5, 46, 17, 6), white, { cut: 3 });

export const forged = { onionRing, pasta, fork, pan, bucket, robe, duck, doughnut, sausages, stormPot, sock };
