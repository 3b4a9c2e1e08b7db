/** Things of the volcano's land. Foot at 0,0. */
import { box, curve, ellipse, flat, oval, puff, put, solid, stroke } from './draw';

export function volcanoPeak({ stone = '#dda7a8', lava = '#ff9f5e', plaster = true } = {}) {
  const cone = 'M-300 20C-200 -20 -150 -120 -80 -250Q0 -276 80 -250C150 -120 210 -20 300 20Z';
  const flow =
    flat(
      'M-84 -280H84V-232Q70 -190 56 -214Q44 -236 36 -170Q26 -120 8 -176Q-2 -216 -18 -196Q-34 -150 -50 -200Q-66 -226 -84 -216Z',
      lava,
    ) + stroke('M-48 -246Q-46 -226 -40 -206M14 -244Q20 -210 22 -170', '#ffd98a', 9);
  const ribs = stroke('M-120 -110Q-140 -60 -190 -20M-30 -90Q-36 -50 -60 -14M70 -130Q90 -70 120 -20', '#cb8f97', 6);
  const patch = put(
    112,
    -112,
    solid(box(-52, -17, 104, 34, 17), '#fbe3c0', { cast: [3, 4], detail: flat(box(-18, -20, 36, 40, 2), '#f2cb9e') }) +
      [-36, -28, 28, 36].map((x) => flat(ellipse(x, 0, 2.4), '#c99a78')).join(''),
    { turn: 52 },
  );
  return solid(cone, stone, { cast: [60, -4], detail: ribs + flow }) + (plaster ? patch : '');
}

export const lavaPool = () =>
  solid(curve(oval(0, 0, 96, 17, 11, 0.1, 4), true), '#ffad66', { cast: [0, -5], tone: '#f98a55' }) +
  stroke('M-52 -2h34M6 3h42', '#ffe08a', 5);

export const marshmallow = () =>
  stroke('M0 0L-46 -66', '#a97d62', 6) +
  put(
    -50,
    -72,
    solid(box(-17, -16, 34, 31, 10), '#fff8ef', {
      cast: [4, 5],
      detail: flat(
        puff([
          [-22, 4],
          [-8, 3],
          [6, 5],
          [22, 3],
          [22, 30],
          [-22, 30],
        ]),
        '#e6b27c',
      ),
    }),
    { turn: -35 },
  );
