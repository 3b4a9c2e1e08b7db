/** The market hall: a cat has eaten the fish that it guarded, and a sheep sells wool. */
import { light } from '../../style';
import { napper } from '../beasts';
import { stall } from '../buildings';
import { clip, edge, ellipse, flat, overscan, put, solid, stroke } from '../draw';
import { crateOf } from '../farmyard';
import { pigeon } from '../folk';
import { mover } from '../living';
import { snores } from '../moving';
import { lantern, slabs } from '../room';
import { barrel, crate, sheep } from '../things';
import { shade } from '../tint';

const iron = '#8fc0b4';
const wall = '#f6ead2';

const pane = 'M95 700V430A280 280 0 0 1 655 430V700Z';
const rib = (r: number) => `M${375 - r} 760V430A${r} ${r} 0 0 1 ${375 + r} 430V760`;
const girder = (d: string, wide: number) =>
  stroke(d, edge(iron), wide + 6) +
  stroke(d, iron, wide) +
  stroke(d, light(iron, 0.5), wide * 0.24, 'transform="translate(-3 -3)"');

const fishbone = () =>
  stroke('M-34 0H26M-20 -11V11M-6 -14V14M8 -12V12', '#ffffff', 5) +
  solid('M24 -13Q48 -10 50 0Q48 10 24 13Z', '#ffffff', { cast: [3, 3], width: 2.5 }) +
  flat(ellipse(38, -2, 3), '#5b4056') +
  stroke('M-34 0L-46 -11M-34 0L-46 11', '#ffffff', 5);
const cheese = () =>
  solid('M-40 0V-26L26 -50Q44 -42 44 -26V0Z', '#ffd36b', {
    cast: [9, 5],
    detail: [
      [-14, -14, 7],
      [14, -26, 6],
      [24, -8, 8],
    ]
      .map(([x, y, r]) => flat(ellipse(x, y, r), shade('#ffd36b', 0.16)))
      .join(''),
  });
const jumper = (wool: string) =>
  solid('M-26 -50L-10 -54Q0 -46 10 -54L26 -50L40 -22L28 -14L24 -24V0H-24V-24L-28 -14L-40 -22Z', wool, {
    cast: [5, 5],
    width: 2.5,
    detail: stroke('M-30 -14H30', '#ffffff', 6),
  });

const hall = () =>
  girder(rib(330), 26) +
  girder(pane, 16) +
  stroke('M375 150V700M235 190V700M515 190V700M95 430H655M95 560H655', edge(iron), 12) +
  stroke('M375 150V700M235 190V700M515 190V700M95 430H655M95 560H655', iron, 7) +
  [0, 1, 2, 3, 4, 5, 6]
    .map((i) => put(375, 430, stroke('M290 0H320', edge(iron), 7), { turn: Math.round(180 + ((i + 0.5) / 7) * 180) }))
    .join('') +
  solid(ellipse(375, 246, 44), '#fffaf0', { cast: [5, 6], rim: edge(iron), width: 6 }) +
  stroke('M375 246V218M375 246L394 256', '#8a6a9c', 6) +
  slabs(760, '#f3dcc0') +
  put(
    375,
    800,
    stall({
      cloth: '#9ad08a',
      goods: [
        [-66, crateOf('#f58f8a')],
        [0, crateOf('#ffd36b')],
        [66, crateOf('#9ad08a')],
      ],
    }),
    { scale: 0.92 },
  ) +
  put(124, 900, stall({ cloth: '#8fb9e8' }), { scale: 1.18 }) +
  put(
    628,
    900,
    stall({
      goods: [
        [-54, jumper('#f7b4ac')],
        [56, jumper('#a9d3f0')],
      ],
    }),
    { scale: 1.18 },
  ) +
  put(30, 1010, barrel(), { scale: 1.3 }) +
  put(716, 1010, crate(), { scale: 1.2 }) +
  put(278, 872, barrel()) +
  put(278, 810, cheese(), { scale: 0.9 }) +
  put(130, 956, fishbone(), { turn: 12 }) +
  put(216, 986, fishbone(), { turn: -16 }) +
  put(160, 1030, fishbone(), { scale: 0.8, turn: 30 });

const shorn = () => sheep({ wool: '#f9d9d0' });

export const market = {
  sky: () =>
    `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${wall}"/>` +
    clip(pane, flat(pane, '#a9def7') + flat('M60 600Q240 540 420 590T700 570V720H60Z', '#c8edc2')),
  hall,
  movers: () => [
    (
      [
        [190, 150, '#ffe38a'],
        [560, 150, '#ffc9a0'],
      ] as const
    ).map(([x, length, glow], i) =>
      mover(`lantern-${i + 1}`, 'hall', x, -20, lantern(length, glow), { sway: [2, 4.4], phase: i * 0.4 }),
    ),
    mover('fishmonger', 'hall', 140, 812, napper(), { sway: [0.8, 4] }),
    snores('hall', 100, 752, { size: 0.8 }),
    mover('wool-seller', 'hall', 618, 826, put(0, 0, shorn(), { scale: 1.15 }), { sway: [2, 2.4] }),
    mover('pigeon', 'hall', 304, 428, put(0, 0, pigeon(), { scale: 0.8 }), { bob: [2, 1.3] }),
  ],
};
