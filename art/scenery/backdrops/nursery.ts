/** The nursery, in which eggs are hatched. */
import { light } from '../../style';
import { duck, eye } from '../beasts';
import { box, edge, ellipse, flat, put, solid, stroke } from '../draw';
import { haystack } from '../farmyard';
import { egg, nest } from '../folk';
import { mover } from '../living';
import { glints } from '../moving';
import { beam, planks, rug, view } from '../room';
import { sheep, star } from '../things';
import { shade } from '../tint';

const wall = '#fdebc8';
const wood = '#dfae80';

/** Warming lamp on a cord. */
const lamp = (length: number) =>
  stroke(`M0 0V${length}`, '#a47b66', 4) +
  solid(ellipse(0, length + 24, 15, 12), '#fff3b0', { cast: [3, 3], width: 2.5 }) +
  solid(`M-40 ${length + 24}C-38 ${length - 14} 38 ${length - 14} 40 ${length + 24}Z`, '#f58f8a', { cast: [9, 5] });

/** A stone with a painted face, in a nest like the eggs. */
const pebble = () =>
  solid('M-36 -24C-38 -60 -8 -70 14 -64C40 -58 44 -24 34 -6Q0 4 -34 -6Z', '#c3c6d6', { cast: [9, 7] }) +
  eye(-10, -38, 7) +
  eye(14, -36, 7) +
  stroke('M-8 -20q10 7 20 0', '#8a7a92', 3.5) +
  solid('M0 -66L-20 -78L-18 -56ZM0 -66L20 -80L20 -56Z', '#f7a3c0', { cast: [3, 3], width: 2.5 }) +
  solid(ellipse(0, -66, 6), '#f7a3c0', { cast: [1, 1], width: 2.5 });

/** Lockers with a nest in each. The hatching egg in the second one is a mover. */
const cells = [
  [148, 400],
  [148, 610],
  [602, 400],
  [602, 610],
];
const locker =
  solid(box(-92, -170, 184, 182, 14), '#f0c896', { cast: [0, 0], width: 3 }) +
  solid(box(-78, -156, 156, 156, 10), '#c9957c', { cast: [-12, -8] }) +
  flat('M-30 -140L-74 -12H74L30 -140Z', '#fff0b4', 'fill-opacity=".55"') +
  put(0, 0, nest('#edcb86'), { scale: 1.18 });

const cradle = () =>
  solid('M-150 -86Q0 -40 150 -86C156 0 90 30 0 30C-90 30 -156 0 -150 -86Z', '#edcb86', {
    cast: [22, 10],
    detail: stroke(
      'M-120 -50l40 16M-60 -34l50 6M10 -30l50 -6M70 -44l44 -16M-96 -14l34 14M-30 4l46 2M40 0l40 -12',
      shade('#edcb86', 0.24),
      6,
    ),
  }) + stroke('M-148 -82l-30 -16M146 -82l30 -18M-136 -60l-34 4', '#edcb86', 9);
const giant = () => put(0, 0, egg('#fdf1ff', '#c9a2ff'), { scale: 3.1 });

/** Toy that hangs over the nest. */
const mobile = () =>
  stroke('M0 0V70M-96 92Q0 50 96 92M-96 92V130M96 92V118M0 70V150', edge(wood), 4) +
  put(-96, 168, sheep(), { scale: 0.7 }) +
  solid(star(0, 176, 26), '#ffd36b', { cast: [5, 5] }) +
  solid('M110 120C84 124 78 160 108 170C92 174 70 164 72 142C74 124 92 114 110 120Z', '#a9d3f0', { cast: [4, 3] });

const room = () =>
  `<rect width="750" height="1334" fill="${wall}"/>` +
  Array.from({ length: 40 }, (_, i) =>
    put(
      40 + (i % 8) * 96 + (Math.floor(i / 8) % 2) * 48,
      130 + Math.floor(i / 8) * 130,
      flat(star(0, 0, 11), light(wall, 0.6)),
    ),
  ).join('') +
  view(375, 566, 160, 250) +
  `<rect x="0" y="760" width="750" height="50" fill="${wood}"/>` +
  stroke('M0 760H750', shade(wood, 0.46), 4) +
  planks(808, '#f6d5a8') +
  cells.map(([x, y]) => put(x, y, locker)).join('') +
  [
    [148, 388],
    [602, 598],
  ]
    .map(([x, y], i) => put(x, y, egg(['#e3f5d0', '#ffe3ea'][i], ['#9ad08a', '#f7a3c0'][i]), { scale: 1.1 }))
    .join('') +
  put(602, 388, pebble(), { scale: 1.05 }) +
  cells
    .map(([x, y]) =>
      put(x, y, solid('M-59 -22Q0 -4 59 -22C64 0 36 8 0 8C-36 8 -64 0 -59 -22Z', '#edcb86', { cast: [8, 5] })),
    )
    .join('') +
  beam(14, -10, 830, 66, '#cf9668') +
  beam(736, -10, 830, 66, '#cf9668') +
  solid(box(-20, 40, 790, 52, 8), '#cf9668', { cast: [0, 14] }) +
  put(84, 930, haystack(), { scale: 1.2 }) +
  put(690, 940, haystack('#f3cf72'), { scale: 1.05 }) +
  rug(375, 900, 250, 50, ['#9ad08a', '#fff1da']) +
  [
    [180, 1060],
    [560, 1100],
    [300, 1180],
    [470, 1010],
    [120, 1240],
    [640, 1240],
  ]
    .map(([x, y], i) => put(x, y, stroke('M-14 3L12 -5M-4 -7L16 3', '#e3b868', 4), { turn: i * 40 }))
    .join('');

export const nursery = {
  room,
  nest: () => put(375, 900, cradle()),
  movers: () => [
    mover('mobile', 'room', 375, 80, mobile(), { sway: [2.4, 6] }),
    mover('early-egg', 'room', 148, 594, put(0, 0, egg('#d9ecff', '#8fb9e8', { awake: true }), { scale: 1.1 }), {
      sway: [5, 1.6],
    }),
    cells.map(([x, y], i) => mover(`lamp-${i + 1}`, 'room', x, y - 176, lamp(10), { sway: [2, 3.8], phase: i * 0.27 })),
    mover('large-egg', 'room', 375, 884, giant(), { sway: [1.2, 3.6] }),
    mover('hen', 'room', 372, 652, put(0, 0, duck(), { scale: 1.3 }), { bob: [2, 1.8] }),
    glints(
      'room',
      [
        [440, 700],
        [300, 780],
      ],
      { size: 16 },
    ),
  ],
};
