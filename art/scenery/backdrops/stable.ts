/** The reindeer's home, decorated only as high as it can reach. */

import { at, box, disc, each, fill, solid, stroke } from '../../interface/draw';
import { light, mix } from '../../style';
import { put } from '../draw';
import { glints } from '../moving';
import { pine } from '../nature';
import { star } from '../things';

const wall = '#7d8fdc';
const wood = '#c98f63';
const straw = '#f6dfa0';
const floor = 846;

const planks = () =>
  fill(`M0 -200H750V${floor}H0Z`, wall) +
  each(
    [0, 1, 2, 3, 4, 5, 6, 7],
    (i) =>
      (i % 2 ? fill(`M${i * 94} -200h94V${floor}h-94Z`, light(wall, 0.08)) : '') +
      stroke(`M${i * 94} -200V${floor}`, mix(wall, '#3b3a8c', 0.35), 3.5),
  ) +
  fill(disc(375, 560, 400, 380), light(wall, 0.28), 'opacity=".5"') +
  fill(disc(375, 560, 300, 290), light(wall, 0.4), 'opacity=".5"');

const pane = (x: number, y: number) =>
  at(
    x,
    y,
    [
      solid(box(-74, -84, 148, 168, 22), wood, { cut: 7, width: 3.5, ink: mix(wood, '#5a1f52', 0.5) }),
      fill(box(-58, -68, 116, 136, 12), '#35407f'),
      fill('M-58 36Q-20 12 20 28T58 24V68H-58Z', '#e9f1ff'),
      each(
        [
          [-34, -40],
          [14, -52],
          [36, -16],
          [-12, -8],
        ],
        ([a, b]) => fill(star(a, b, 6, 4, 0.36), '#fff6d0'),
      ),
      put(-26, 50, pine({ height: 78, leaf: '#6fa9b0', snow: '#f3f7ff' })),
      stroke('M0 -68V68M-58 0H58', wood, 9),
      fill('M-84 84Q-60 60 -30 76T30 74T84 84V98H-84Z', '#f3f8ff'),
    ].join(''),
  );

const spot = (t: number) => [-10 + 770 * t, 196 + 150 * t * (1 - t)];
const paints = ['#ffd36b', '#f7a3a8', '#a9e0c8', '#ffe9b0'];
const lamps = () =>
  stroke('M-10 196Q375 270 760 196', '#4a4a94', 5) +
  each([...Array(14).keys()], (i) => {
    const [x, y] = spot((i + 0.5) / 14);
    return (
      fill(disc(x, y + 14, 19), paints[i % 4], 'opacity=".3"') +
      fill(disc(x, y + 13, 8.5, 11), light(paints[i % 4], 0.3))
    );
  });

const room = () =>
  [
    planks(),
    pane(96, 716) + pane(654, 716),
    solid(`M-10 ${floor}Q375 ${floor - 24} 760 ${floor}V1540H-10Z`, straw, { cut: 0, width: 3.5, ink: '#c9a35c' }),
    each(
      [
        [80, 880],
        [210, 960],
        [560, 930],
        [690, 1010],
        [120, 1090],
        [420, 1060],
        [640, 1180],
        [260, 1230],
      ],
      ([x, y]) => stroke(`M${x} ${y}l34 -8M${x + 12} ${y + 10}l30 4`, '#dcb866', 4.5),
    ),
    lamps(),
  ].join('');

export const stable = {
  room,
  movers: () => [
    glints(
      'room',
      [
        [150, 300],
        [610, 330],
        [380, 130],
      ],
      { size: 14, paint: '#fff6d0' },
    ),
  ],
};
