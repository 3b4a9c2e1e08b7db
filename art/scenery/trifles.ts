/** Small things for calm ground, where they are in nobody's way. Foot at 0,0. */
import { ellipse, flat, oval, puff, put, solid, stroke } from './draw';
import { shade } from './tint';

const dot = (x: number, y: number, r = 2.2) => flat(ellipse(x, y, r, r * 1.2), '#5b4056');

export const snail = (shell = '#f6bfa2') =>
  solid('M-26 0Q-20 -9 0 -8Q16 -8 18 -24Q28 -26 30 -14Q30 0 16 1Z', '#f7e6c4', { cast: [3, 3], width: 2.5 }) +
  stroke('M21 -24L18 -33M26 -24L30 -32', shade('#f7e6c4', 0.4), 2.5) +
  dot(24, -17) +
  solid(ellipse(-4, -16, 15, 14), shell, { cast: [4, 4], width: 2.5 }) +
  stroke('M-2 -8A9 8 0 1 1 3 -19A5 5 0 1 1 -5 -15', shade(shell, 0.3), 2.5);

/** A mole that looks out of its hill. */
export const mole = (earth = '#cfa57f') =>
  solid('M-17 -8C-22 -50 22 -50 17 -8Z', '#a58fa8', { cast: [4, 3], width: 2.5 }) +
  dot(-7, -29) +
  dot(8, -29) +
  solid(ellipse(1, -21, 6, 4.5), '#f6a9ac', { cast: [1, 1], width: 2 }) +
  solid(
    `${puff(
      [
        [-38, 2],
        [-26, -10],
        [-10, -13],
        [8, -12],
        [24, -11],
        [38, 2],
      ],
      0.56,
    ).replace(/A[^A]*Z$/, '')}Q0 8 -38 2Z`,
    earth,
    { cast: [5, 4], width: 2.5 },
  );

/** Clover or small flowers in a loose group. */
export const blooms = (petal = '#fff6d8', heart = '#ffcf6b') =>
  [
    [-24, 0],
    [-4, -9],
    [16, 2],
    [30, -7],
    [4, 8],
  ]
    .map(([x, y]) => flat(puff(oval(x, y, 6, 5, 5), 0.62), petal) + flat(ellipse(x, y, 2.6, 2.2), heart))
    .join('');

/** Footprints. */
export const steps = (ground: string) =>
  [
    [-60, 6],
    [-42, -6],
    [-22, 7],
    [-4, -5],
    [14, 8],
    [30, -4],
    [44, 10],
  ]
    .map(([x, y], i) => put(x, y, flat(ellipse(0, 0, 7, 3.6), shade(ground, 0.13)), { turn: i * 5 - 12 }))
    .join('');

export const frog = (skin = '#a9d68a') =>
  solid('M-20 0C-26 -14 -14 -22 0 -22C14 -22 26 -14 20 0Q0 4 -20 0Z', skin, { cast: [4, 4], width: 2.5 }) +
  [-9, 9].map((x) => solid(ellipse(x, -23, 6), skin, { cast: [1, 1], width: 2.5 }) + dot(x, -23)).join('') +
  stroke('M-9 -10Q0 -4 9 -10', shade(skin, 0.4), 2.5);

/** A sock that fell off the washing line, where the other one still hangs. */
export const lostSock = (wool = '#a9d3f0') =>
  put(
    0,
    -8,
    solid('M-24 -7H4Q10 -18 20 -14Q26 -2 16 6Q8 10 -24 8Z', wool, {
      cast: [3, 4],
      width: 2.5,
      detail: stroke('M-18 -10V12M-10 -10V12', '#ffffff', 4),
    }),
    {
      turn: 8,
    },
  );

export const bone = (fill = '#fff6ea') => {
  const d =
    'M-18 -4H18C18 -13 31 -13 29 -5C38 -1 33 9 26 7C22 13 15 10 18 4H-18C-15 10 -22 13 -26 7C-33 9 -38 -1 -29 -5C-31 -13 -18 -13 -18 -4Z';
  return put(0, -8, solid(d, fill, { cast: [2, 4], width: 2.5 }), { turn: -14 });
};
