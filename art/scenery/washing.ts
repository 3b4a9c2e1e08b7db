/** The washing line and what hangs on it. */
import { ellipse, flat, solid, stroke } from './draw';
import { mover } from './living';

const shirt = (fill: string) =>
  solid('M-30 0L-12 -2Q0 8 12 -2L30 0L48 26L32 36L26 26V70H-26V26L-32 36L-48 26Z', fill, { cast: [6, 5] });
const pants = (fill: string) =>
  solid('M-32 0H32L40 44Q24 54 8 46L0 28L-8 46Q-24 54 -40 44Z', fill, {
    cast: [6, 5],
    detail: [
      [-18, 14],
      [16, 12],
      [-22, 36],
      [24, 34],
      [0, 8],
    ]
      .map(([x, y]) => flat(ellipse(x, y, 6), '#f58f8a'))
      .join(''),
  });
const sock = (fill: string) =>
  solid('M-10 0H10V34Q28 36 26 50Q10 58 -8 48Z', fill, {
    cast: [4, 4],
    detail: stroke('M-14 10H14M-14 22H14', '#ffffff', 5),
  });

const sag = 34;
const middle = (from: number[], to: number[]) => [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 + sag * 2];

export const line = (from: number[], to: number[]) =>
  stroke(`M${from.join(' ')}Q${middle(from, to).join(' ')} ${to.join(' ')}`, '#a47b86', 4);

/** The clothes on a line between these two points, which move in the wind. */
export function washing(layer: string, from: number[], to: number[]) {
  const bend = middle(from, to);
  const along = (t: number, k: number) =>
    Math.round((1 - t) ** 2 * from[k] + 2 * (1 - t) * t * bend[k] + t * t * to[k]);
  const pegs = [0.16, 0.4, 0.57, 0.66, 0.84];
  const hung = [shirt('#a9d3f0'), pants('#fff8ea'), sock('#f7c27f'), sock('#c9aee8'), shirt('#f7b4ac')];
  return hung.map((cloth, i) =>
    mover(`washing-${i + 1}`, layer, along(pegs[i], 0), along(pegs[i], 1), cloth, {
      sway: [4, 3.4],
      phase: ((i * 3) % 10) / 10,
    }),
  );
}
