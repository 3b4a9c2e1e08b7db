/** Things of the farmland. Foot at 0,0. */
import { light } from '../style';
import { box, ellipse, flat, oval, puff, solid, stroke } from './draw';
import { shade } from './tint';

export const cabbage = (leaf = '#a3d97c') =>
  solid(puff(oval(0, -6, 11, 9, 6), 0.58), leaf, {
    cast: [3, 3],
    width: 2.5,
    detail: flat(ellipse(-2, -8, 4, 3), light(leaf, 0.5)),
  });

export function haystack(straw = '#f6d67c') {
  const d = 'M-62 0C-70 -30 -48 -80 0 -88C48 -80 70 -30 62 0Q0 14 -62 0Z';
  return (
    solid(d, straw, {
      cast: [14, 4],
      detail: stroke(
        'M-36 -20l-8 14M-8 -50l-7 16M20 -26l8 14M-30 -58l-7 10M34 -52l6 12M0 -14v12',
        shade(straw, 0.26),
        4,
      ),
    }) + stroke('M20 -78L58 -128M50 -134l-4 22M66 -122l-16 14', '#b98a68', 5)
  );
}

export const scarecrow = () =>
  stroke('M0 0V-70M-44 -74H44', '#b98a68', 8) +
  solid('M-46 -86L46 -86L50 -64L22 -62L24 -26Q0 -18 -24 -26L-22 -62L-50 -64Z', '#f08f84', {
    cast: [8, 4],
    detail: stroke('M-12 -90V-20M12 -90V-20', '#f9c0b4', 6),
  }) +
  solid(ellipse(0, -106, 22, 21), '#f8e0b0', {
    cast: [5, 5],
    detail: stroke('M-11 -112l6 6m0 -6l-6 6M5 -112l6 6m0 -6l-6 6M-8 -97q8 6 16 0', '#8a5f5a', 3),
  }) +
  solid('M-36 -120H36L22 -126L8 -152L-16 -148L-22 -126Z', '#dcae6c', { cast: [6, 3] });

/** A turnip that has been left in the ground too long. */
export const turnip = (skin = '#e7c4ea') =>
  [-24, 0, 22]
    .map((x, i) =>
      solid(
        `M${x * 0.4} -92C${x - 16} -120 ${x * 1.6 - 14} -146 ${x * 1.9} -${[148, 166, 142][i]}C${x * 1.6 + 16} -140 ${x + 12} -116 ${x * 0.4 + 5} -92Z`,
        '#9fd57a',
        { cast: [5, 3] },
      ),
    )
    .join('') +
  solid('M-64 0C-84 -52 -52 -100 0 -98C52 -100 84 -52 64 0Q0 16 -64 0Z', '#fdf3e4', {
    cast: [14, 6],
    detail: flat('M-90 -110H90V-58Q46 -40 0 -52Q-46 -40 -90 -58Z', skin),
  }) +
  stroke('M-34 -34l18 7M34 -34l-18 7', '#8a5f7a', 5) +
  flat(ellipse(-22, -20, 5, 6), '#6d4560') +
  flat(ellipse(22, -20, 5, 6), '#6d4560') +
  stroke('M-12 -4q12 -8 24 0', '#8a5f7a', 4.5);

export const crateOf = (fruit: string, wood = '#e2b888') =>
  [-16, 0, 16].map((x) => solid(ellipse(x, -30, 10), fruit, { cast: [2, 3], width: 2.5 })).join('') +
  solid(box(-30, -28, 60, 28, 4), wood, { cast: [5, 3], detail: stroke('M-32 -14H32', shade(wood, 0.25), 3) });

/** A red barn with a hay loft and a cow. */
export function barn({ board = '#f08f84', roof = '#c7b4d8', trim = '#fff3dd' } = {}) {
  return (
    solid('M-92 0V-84L-70 -128L0 -164L70 -128L92 -84V0Q0 12 -92 0Z', board, {
      cast: [24, 0],
      detail: [-66, -40, 40, 66].map((x) => stroke(`M${x} 4V-140`, shade(board, 0.16), 4)).join(''),
    }) +
    stroke('M-104 -80L-78 -134L0 -174L78 -134L104 -80', shade(roof, 0.46), 22) +
    stroke('M-104 -80L-78 -134L0 -174L78 -134L104 -80', roof, 16) +
    solid(box(-40, -66, 80, 68, 4), shade(board, 0.12), { cast: [0, 0], rim: trim, width: 6 }) +
    stroke('M-38 -64L38 0M38 -64L-38 0', trim, 6) +
    solid('M-22 -84V-106A22 22 0 0 1 22 -106V-84Z', '#8a5570', { cast: [0, 0], rim: trim, width: 5 }) +
    solid('M-15 -84C-18 -106 18 -106 15 -84Z', '#fffaf0', { cast: [4, 2], width: 2.5 }) +
    flat(ellipse(0, -87, 10, 5), '#fbc0bd') +
    flat(ellipse(-6, -96, 2.2, 2.8), '#3b1d2e') +
    flat(ellipse(7, -96, 2.2, 2.8), '#3b1d2e')
  );
}
