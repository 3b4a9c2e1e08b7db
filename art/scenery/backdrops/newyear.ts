/** A street on New Year's Eve, under fireworks. */
import { light, mix } from '../../style';
import { napper } from '../beasts';
import { awning } from '../buildings';
import { box, curve, dice, ellipse, flat, oval, overscan, put, solid, stroke } from '../draw';
import { flags } from '../lands/ground';
import { mover } from '../living';
import { glints, snores } from '../moving';
import { lantern } from '../room';
import { pavingJoints } from '../terrain';
import { door, pane, sheep, star } from '../things';
import { shade } from '../tint';

const night = '#7e6fd0';
const paving = '#d9c6ea';

/** House front; a row of them narrows the street. */
const house = (wide: number, high: number, wall: string, roof: string) =>
  solid(
    `M${-wide / 2 - 18} ${-high + 8}L${-wide * 0.3} ${-high - 96}H${wide * 0.3}L${wide / 2 + 18} ${-high + 8}Z`,
    roof,
    {
      cast: [14, 8],
      detail: stroke(
        [0, 1, 2]
          .map((row) => `M${-wide} ${-high - 14 - row * 28}${'q12 11 24 0'.repeat(Math.ceil(wide / 11))}`)
          .join(''),
        shade(roof, 0.2),
        3.5,
      ),
    },
  ) +
  solid(`M${-wide / 2} 0V${-high}H${wide / 2}V0Z`, wall, { cast: [20, 0] }) +
  [0.34, 0.62]
    .map((row) =>
      [-0.24, 0.24].map((x) => pane(x * wide, -high * row, wide * 0.2, high * 0.16, '#ffe9a0', '#fff6dc')).join(''),
    )
    .join('') +
  door(0, 0, wide * 0.26, high * 0.24, '#b98a9c');

/** Firework: a ring of drops round a star. */
const burst = (r: number, paint: string) =>
  Array.from({ length: 12 }, (_, i) =>
    put(
      0,
      0,
      stroke(`M0 ${-r * 0.46}V${-r * (i % 2 ? 0.78 : 0.98)}`, i % 2 ? light(paint, 0.5) : paint, r * 0.075) +
        flat(ellipse(0, -r * (i % 2 ? 0.9 : 1.12), r * 0.045), '#ffffff'),
      { turn: i * 30 },
    ),
  ).join('') + flat(star(0, 0, r * 0.26, 8, 0.5), '#fffbe0');
export const fireworks = (places: readonly (readonly [x: number, y: number, r: number, paint: string])[]) =>
  places.map(([x, y, r, paint], i) =>
    mover(`firework-${i + 1}`, 'sky', x, y, burst(r, paint), {
      blink: {
        frames: [burst(r * 1.12, mix(paint, '#ffffff', 0.3)), '', '', burst(r * 0.4, paint), burst(r * 0.8, paint)],
        seconds: 0.5,
      },
      phase: [0, 0.17, 0.84, 0.67][i],
    }),
  );
const rockets = [
  [150, 190, 120, '#ffb3c3'],
  [590, 150, 140, '#ffe08a'],
  [372, 120, 84, '#a9ecd4'],
  [700, 360, 80, '#bcd9ff'],
] as const;

/** A sheep that flies by on a rocket. */
const traveller = () =>
  stroke('M0 60V128', '#b98a68', 6) +
  flat('M-14 66Q-22 96 0 124Q22 96 14 66Z', '#ffb347') +
  flat('M-7 66Q-11 84 0 102Q11 84 7 66Z', '#fff0a6') +
  solid('M-24 68V-28C-24 -58 -8 -74 0 -84C8 -74 24 -58 24 -28V68Z', '#f58f8a', {
    cast: [9, 4],
    detail: stroke('M-30 4H30M-30 30H30', '#fff1de', 10),
  }) +
  solid('M-24 30L-44 74L-22 66ZM24 30L44 74L22 66Z', '#8fb9e8', { cast: [4, 4] }) +
  put(10, 8, sheep(), { scale: 0.82 });

const stage = () =>
  solid('M-196 -40V-330H196V-40Z', '#8d6ab0', { cast: [0, 0] }) +
  [-150, -90, -30, 30, 90, 150].map((x) => stroke(`M${x} -300V-50`, shade('#8d6ab0', 0.2), 8)).join('') +
  flat('M-110 -44L-60 -300H60L110 -44Z', '#fff3c4', 'fill-opacity=".28"') +
  [-1, 1]
    .map((side) =>
      put(
        side * 150,
        0,
        solid('M-54 -330H40C36 -240 -10 -200 -14 -130Q-20 -80 -54 -48Z', '#f58f8a', {
          cast: [10, 0],
          detail: stroke('M-32 -330Q-34 -200 -40 -60M-8 -330Q-14 -240 -26 -190', shade('#f58f8a', 0.2), 5),
        }),
        { flip: side > 0 },
      ),
    )
    .join('') +
  awning(-214, 214, -346, 54, ['#f58f8a', '#fff1de'], 9) +
  solid(star(0, -362, 34), '#ffd36b', { cast: [6, 6] }) +
  solid('M-214 -50H214L236 -20H-236Z', '#f0c896', { cast: [0, 8] }) +
  solid(box(-238, -22, 476, 64, 8), '#c98f7c', {
    cast: [0, 14],
    detail:
      flags([-230, -12], [0, -4], 10, ['#ffd36b', '#a9ecd4']) + flags([0, -4], [230, -12], 10, ['#ffd36b', '#ffb3c3']),
  });

const sky = () => {
  const roll = dice(12);
  return (
    `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${night}"/>` +
    (
      [
        [470, '#8c7dda'],
        [360, '#9f90e6'],
        [250, '#b9a9f0'],
      ] as const
    )
      .map(([r, fill]) => flat(curve(oval(375, 640, r * 1.1, r, 13, 0.05, 5), true), fill))
      .join('') +
    Array.from({ length: 30 }, () =>
      put(roll() * 750, roll() * 520, flat(star(0, 0, 4 + roll() * 5, 4, 0.36), '#fff3c4')),
    ).join('')
  );
};
const street = () =>
  put(190, 716, house(150, 190, '#d9c2ea', '#a88fdc')) +
  put(566, 716, house(160, 210, '#d3c6ee', '#b58fcf')) +
  put(60, 800, house(210, 330, '#f3d9de', '#9a86dc')) +
  put(706, 800, house(210, 360, '#efdcd2', '#e59aa8')) +
  solid(`M-10 760H760V${1354 + overscan}H-10Z`, paving, { cast: [0, -12], tone: light(paving, 0.5) }) +
  pavingJoints([766, 838, 920, 1040, 1200], shade(paving, 0.1)) +
  flat(ellipse(375, 876, 270, 26), '#59468f', 'fill-opacity=".2"') +
  put(375, 836, stage()) +
  stroke('M-10 236Q190 330 375 262T760 226', '#59468f', 4);

const scraps = () => {
  const roll = dice(3);
  return Array.from({ length: 34 }, (_, i) =>
    put(
      roll() * 750,
      900 + roll() * 400,
      flat('M-7 -4H7V4H-7Z', ['#ffd36b', '#ffb3c3', '#a9ecd4', '#bcd9ff', '#f58f8a'][i % 5]),
      {
        turn: Math.round(roll() * 180),
      },
    ),
  ).join('');
};

export const newyear = {
  sky,
  street,
  floor: scraps,
  movers: () => [
    fireworks(rockets),
    mover('traveller', 'sky', 326, 640, put(0, 0, traveller(), { turn: 14, scale: 0.8 }), {
      rise: {
        path: [
          [0, 0],
          [60, -240],
          [130, -480],
          [210, -760],
        ],
        seconds: 16,
      },
      phase: 0.36,
    }),
    (
      [
        [96, 266, 22, '#ffc9a0'],
        [262, 296, 14, '#ffe38a'],
        [492, 262, 14, '#ffb3c3'],
        [650, 238, 24, '#c8e89c'],
      ] as const
    ).map(([x, y, length, glow], i) =>
      mover(`lantern-${i + 1}`, 'street', x, y, put(0, 0, lantern(length, glow), { scale: 0.8 }), {
        sway: [3, 4.2],
        phase: i * 0.24,
      }),
    ),
    mover('singer', 'street', 384, 800, napper(), { sway: [0.8, 4] }),
    snores('street', 336, 740, { size: 0.9 }),
    glints(
      'floor',
      [
        [180, 1000],
        [560, 1080],
        [330, 1190],
      ],
      { size: 13, paint: '#fff6d0' },
    ),
  ],
};
