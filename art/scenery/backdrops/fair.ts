/** The winter fair, with a giant snowman among the stalls. */
import { light } from '../../style';
import { penguin } from '../beasts';
import { stall } from '../buildings';
import { curve, dice, ellipse, flat, oval, put, ridge, solid, stroke } from '../draw';
import { mover } from '../living';
import { falling, flake, glints, smoke } from '../moving';
import { pine } from '../nature';
import { patches } from '../terrain';
import { lamp, star } from '../things';
import { shade } from '../tint';

const night = '#7480d8';
const snow = '#e9effc';
const white = { tone: '#c9d4f4', rim: '#8f9fd8' };

/** A snowman three storeys tall. */
const giant = () =>
  stroke('M-150 -330Q-230 -350 -262 -420M-236 -372l-40 8M150 -330Q214 -300 236 -262', shade('#b98a68', 0.3), 19) +
  stroke('M-150 -330Q-230 -350 -262 -420M-236 -372l-40 8M150 -330Q214 -300 236 -262', '#b98a68', 12) +
  solid(ellipse(0, -120, 206, 168), snow, { cast: [34, 28], ...white }) +
  solid(ellipse(0, -330, 158, 132), snow, { cast: [28, 22], ...white }) +
  [-60, -130, -190].map((y) => solid(ellipse(-4, y, 14, 13), '#8d83b8', { cast: [3, 3] })).join('') +
  solid(ellipse(0, -500, 122, 108), snow, { cast: [22, 18], ...white }) +
  solid('M-126 -440Q0 -384 126 -440L132 -396Q0 -338 -132 -396Z', '#f58f8a', {
    cast: [6, 10],
    detail: stroke('M-96 -430v44M-40 -414v44M20 -410v44M76 -420v44', '#fff1de', 13),
  }) +
  solid('M44 -384L92 -398L104 -286L58 -280Z', '#f58f8a', {
    cast: [8, 4],
    detail: stroke('M40 -350L110 -362M44 -314L112 -324', '#fff1de', 13),
  }) +
  flat(ellipse(-44, -522, 13, 16), '#5b5a8c') +
  flat(ellipse(40, -522, 13, 16), '#5b5a8c') +
  flat(ellipse(-48, -528, 4.5), '#ffffff') +
  flat(ellipse(36, -528, 4.5), '#ffffff') +
  solid('M-10 -508L96 -478L-10 -478Q-20 -494 -10 -508Z', '#ffab6b', { cast: [3, 9] }) +
  stroke('M-46 -462Q-16 -440 22 -454', '#5b5a8c', 7);
const hat = () =>
  solid('M-134 -580Q0 -628 134 -580Q146 -562 120 -558Q0 -596 -120 -558Q-146 -562 -134 -580Z', '#8d83b8', {
    cast: [8, 8],
  }) +
  solid('M-84 -592V-700Q0 -726 84 -700V-592Q0 -620 -84 -592Z', '#8d83b8', {
    cast: [22, 4],
    detail: stroke('M-90 -612Q0 -640 90 -612', '#ffd36b', 20),
  });
const cone = () =>
  solid('M-26 -60H26L0 16Z', '#eebc84', {
    cast: [7, 3],
    detail: stroke('M-22 -40L12 6M22 -40L-12 6', shade('#eebc84', 0.24), 3.5),
  }) +
  solid(ellipse(0, -78, 31, 27), '#ffc2dc', { cast: [7, 7] }) +
  solid(ellipse(0, -112, 24, 22), '#d9f0d0', { cast: [5, 5] });

/** Where a lamp hangs on its string; `t` is its share of the way. */
const spot = ([from, to, sag]: (typeof strings)[number], t: number) => [
  from[0] + (to[0] - from[0]) * t,
  from[1] + (to[1] - from[1]) * t + sag * 4 * t * (1 - t),
];
const strings = [
  [[-10, 250], [200, 330], 46],
  [[200, 330], [560, 350], 60],
  [[560, 350], [760, 240], 46],
] as const;
const paints = ['#ffd36b', '#f7a3a8', '#a9e0c8', '#ffe9b0'];
const bulbs = (turn: number) =>
  strings
    .map((string, s) =>
      Array.from({ length: 8 }, (_, i) => {
        const [x, y] = spot(string, (i + 0.5) / 8).map((v, k) => Math.round(v - [375, 340][k]));
        const lit = (i + s + turn) % 2;
        return (
          (lit ? flat(ellipse(x, y + 9, 15), paints[i % 4], 'fill-opacity=".3"') : '') +
          flat(ellipse(x, y + 9, 7.5, 9), lit ? light(paints[i % 4], 0.35) : shade(paints[i % 4], 0.14))
        );
      }).join(''),
    )
    .join('');
const wires = strings
  .map((string) => stroke(curve([0, 0.25, 0.5, 0.75, 1].map((t) => spot(string, t))), '#59569e', 4))
  .join('');

const sky = () => {
  const roll = dice(8);
  return (
    `<rect y="-200" width="750" height="1200" fill="${night}"/>` +
    (
      [
        [430, '#8290e2'],
        [330, '#94a2ec'],
        [230, '#abb8f4'],
      ] as const
    )
      .map(([r, fill]) => flat(curve(oval(375, 560, r * 1.15, r, 13, 0.05, 3), true), fill))
      .join('') +
    Array.from({ length: 34 }, () =>
      put(roll() * 750, roll() * 480, flat(star(0, 0, 4 + roll() * 6, 4, 0.36), '#fff6d0')),
    ).join('') +
    wires
  );
};
const square = () =>
  ridge(
    [
      [-20, 640],
      [170, 600],
      [375, 616],
      [590, 596],
      [780, 640],
      [1000, 640],
    ],
    '#c3cef4',
    { cast: [20, -10], tone: '#aebbec', rim: '#8f9fd8' },
  ) +
  [20, 96, 670, 740]
    .map((x, i) => put(x, 700, pine({ height: 300 - (i % 2) * 70, leaf: '#7fb7bd', snow: '#f3f7ff' })))
    .join('') +
  solid('M-10 800Q375 760 760 800V1540H-10Z', snow, { cast: [0, -14], tone: '#ffffff', rim: '#a3b0e2' }) +
  put(375, 850, giant()) +
  put(375, 850, hat());
const front = () =>
  flat(ellipse(110, 926, 160, 20), '#59569e', 'fill-opacity=".2"') +
  flat(ellipse(650, 926, 160, 20), '#59569e', 'fill-opacity=".2"') +
  put(
    98,
    920,
    stall({
      cloth: '#8fc7a8',
      back: '#ffe2a0',
      goods: (
        [
          [-50, cone(), { scale: 0.5 }],
          [0, cone(), { scale: 0.5 }],
          [50, cone(), { scale: 0.5 }],
        ] as const
      ).map(([x, d, how]) => [x, put(0, -8, d), how]),
    }),
    { scale: 1.12 },
  ) +
  put(652, 920, stall({ back: '#ffe2a0' }), { scale: 1.12 }) +
  put(256, 936, lamp('#6a6ab0')) +
  put(496, 936, lamp('#6a6ab0')) +
  patches(
    [
      [220, 1040, 150],
      [520, 1090, 190],
      [300, 1200, 170],
      [620, 1240, 140],
    ],
    '#d9e2f8',
  ) +
  [
    [300, 990],
    [340, 1002],
    [382, 992],
    [424, 1006],
    [466, 998],
  ]
    .map(([x, y]) => flat(ellipse(x, y, 9, 4.5), '#c6d2f2'))
    .join('');

export const fair = {
  sky,
  square,
  front,
  movers: () => [
    falling('square', 'flake', flake, { count: 12, deep: 820, seconds: 16 }),
    mover('ice-cream', 'square', 618, 586, put(0, 0, cone(), { scale: 1.15 }), { sway: [4, 3.4] }),
    mover('lights', 'sky', 375, 340, bulbs(0), { blink: { frames: [bulbs(1)], seconds: 0.9 } }),
    [
      [618, 0.6],
      [676, 0.68],
    ].map(([x, scale], i) =>
      mover(`seller-${i + 1}`, 'front', x, 834, put(0, 0, penguin(), { scale }), { sway: [4, 1.9], phase: i * 0.4 }),
    ),
    mover('guest', 'front', 300, 984, put(0, 0, penguin(), { scale: 0.8 }), { sway: [4, 1.6], phase: 0.2 }),
    smoke('front', 690, 700, { fill: '#f3f5ff' }),
    glints(
      'sky',
      [
        [90, 120],
        [330, 70],
        [640, 160],
        [520, 60],
      ],
      { size: 15, paint: '#fff6d0' },
    ),
  ],
};
