/** Animals and guards that stand about in the scenery. Foot at 0,0. */
import { light } from '../style';
import { ellipse, flat, solid, stroke } from './draw';
import { shade } from './tint';

export const eye = (x: number, y: number, r: number) =>
  flat(ellipse(x, y, r, r * 1.15), '#ffffff') + flat(ellipse(x + r * 0.2, y + r * 0.1, r * 0.5, r * 0.62), '#3b1d2e');

/** Rubber duck. */
export const duck = (yellow = '#ffe07a') =>
  solid(
    'M-26 -14C-34 -26 -30 -32 -24 -30C-14 -22 -6 -24 0 -26C-8 -38 2 -52 16 -50C30 -48 34 -34 26 -26C34 -12 22 0 2 0C-14 0 -22 -4 -26 -14Z',
    yellow,
    { cast: [5, 6], width: 2.5 },
  ) +
  solid('M26 -40Q44 -40 42 -34Q36 -28 26 -32Z', '#ffab6b', { cast: [0, 3], width: 2.5 }) +
  eye(18, -39, 3.6);

/** Crocodile in the bath; its duck sits 60 behind and 30 above. */
export const crocodile = (skin = '#a8cf9a') =>
  flat(ellipse(10, 0, 130, 16), '#a9d0b4') +
  solid('M-96 0Q-84 -34 -50 -34Q-30 -52 -8 -34Q30 -30 60 -24Q92 -34 104 -16Q108 -2 96 0Z', skin, {
    cast: [4, 8],
    detail: stroke('M0 -10Q50 -4 104 -10', '#6f9a72', 3),
  }) +
  solid('M-22 -34A14 14 0 0 1 6 -34Z', skin, { cast: [3, 3] }) +
  eye(-7, -38, 7) +
  flat('M24 -7l5 9l5 -9ZM46 -6l5 9l5 -9ZM70 -7l5 9l5 -9Z', '#ffffff');

export const penguin = () =>
  solid('M-24 0L-6 -6L8 -6L26 0Q0 12 -24 0Z', '#ffb067', { cast: [3, 4], width: 2.5 }) +
  solid('M-28 -6C-38 -40 -28 -84 0 -84C28 -84 38 -40 28 -6Q0 4 -28 -6Z', '#7f93c2', { cast: [7, 3] }) +
  solid('M-19 -6C-26 -34 -20 -66 2 -66C22 -66 26 -34 19 -6Q0 0 -19 -6Z', '#fffaf0', { cast: [5, 0], width: 2.5 }) +
  eye(-7, -62, 4.5) +
  eye(10, -62, 4.5) +
  solid('M-5 -54H9L2 -44Z', '#ffb067', { cast: [2, 2], width: 2 });

/** The bird that lives in the guard's helmet, 118 above his feet. */
export const nestling = () =>
  solid('M-12 -8C-16 -26 12 -30 12 -10Z', '#f9b6a4', { cast: [4, 3], width: 2.5 }) +
  solid('M11 -18L20 -14L11 -11Z', '#ffc257', { cast: [1, 1], width: 2 }) +
  flat(ellipse(5, -17, 2), '#3b1d2e');

/** A suit of armour with a nest in its helmet. */
export const guard = (steel = '#c9d6e6') =>
  stroke('M34 2V-148', '#b98a68', 7) +
  solid('M34 -146C20 -150 22 -172 34 -184C46 -172 48 -150 34 -146Z', '#e4ecf5', { cast: [5, 3], width: 2.5 }) +
  solid('M-19 0V-34H-3V0ZM3 0V-34H19V0Z', steel, { cast: [5, 0] }) +
  solid('M-26 -32C-30 -62 -28 -84 0 -86C28 -84 30 -62 26 -32Q0 -24 -26 -32Z', steel, {
    cast: [12, 4],
    detail: stroke('M0 -90V-26', '#9fb3cc', 3.5),
  }) +
  solid('M20 -78L38 -66L36 -52L18 -62Z', steel, { cast: [3, 3] }) +
  solid('M-22 -84V-106C-22 -128 22 -128 22 -106V-84Q0 -78 -22 -84Z', steel, { cast: [9, 2] }) +
  flat('M-14 -108H18V-100H-14ZM-2 -100H4V-88H-2Z', '#6c5a7c') +
  solid('M-24 -118Q0 -106 24 -118L18 -128H-18Z', '#dcae6c', { cast: [0, 4], width: 2.5 });

/** A cat that sleeps curled up. */
export const napper = (fur = '#f9c58d') =>
  solid('M-62 0C-72 -30 -44 -54 0 -54C46 -54 70 -32 64 -6C60 8 -54 10 -62 0Z', fur, {
    cast: [10, 8],
    detail: stroke('M-4 -60q-8 16 0 26M20 -60q-6 18 4 28M42 -54q-4 14 6 24', shade(fur, 0.2), 6),
  }) +
  solid('M60 -16C76 -2 60 12 20 10C-6 10 -20 8 -34 2C-24 -6 10 -2 34 -6C46 -8 52 -12 60 -16Z', light(fur, 0.2), {
    cast: [4, 4],
  }) +
  solid('M-76 -8C-82 -26 -78 -46 -72 -54L-58 -42Q-48 -45 -38 -42L-24 -54C-18 -40 -18 -22 -24 -8Q-50 6 -76 -8Z', fur, {
    cast: [6, 6],
  }) +
  stroke('M-68 -22q6 6 12 0M-42 -22q6 6 12 0M-52 -13q3 3 6 0', '#8a5a5a', 3.5) +
  flat(ellipse(-49, -16, 3.6, 2.6), '#e88a8a');
