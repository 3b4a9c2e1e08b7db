/** The smithy. Its fire is a dragon, who is paid in sausages. */
import { light } from '../../style';
import { box, ellipse, flat, overscan, put, solid, stroke } from '../draw';
import { dragon } from '../folk';
import { mover } from '../living';
import { flame, glints, smoke } from '../moving';
import { beam, shelf, slabs, view } from '../room';
import { banner, barrel } from '../things';
import { shade } from '../tint';

const wall = '#f0d6c0';
const wood = '#c98f63';
const stone = '#d8c8d6';
const steel = '#b4bfda';

const forge = () =>
  solid('M-146 -250L-92 -440V-1020H92V-440L146 -250Z', stone, {
    cast: [30, 0],
    detail: stroke('M-70 -330h34M30 -390h40M-84 -470h30M10 -540h44M-60 -620h36M20 -700h30', shade(stone, 0.18), 6),
  }) +
  solid('M-196 0V-226Q-196 -256 -166 -256H166Q196 -256 196 -226V0Z', stone, {
    cast: [26, 0],
    detail: stroke(
      'M-180 -50h32M-178 -120h26M-180 -190h38M148 -80h34M152 -160h30M-60 -236h40M60 -232h44',
      shade(stone, 0.18),
      6,
    ),
  }) +
  solid('M-136 0V-104A136 104 0 0 1 136 -104V0Z', '#7d6079', { cast: [-16, 0] }) +
  flat(ellipse(0, -4, 128, 20), '#f79a5c') +
  put(-22, -8, dragon(), { scale: 0.82 }) +
  [
    [-112, 14],
    [-74, 17],
    [-34, 14],
    [8, 18],
    [52, 14],
    [92, 17],
  ]
    .map(([x, r]) => solid(ellipse(x, -4, r * 1.3, r), '#9a7288', { cast: [5, 5], width: 2.5 }))
    .join('') +
  solid(box(-214, -276, 428, 34, 9), wood, { cast: [0, 12] });

/** The anvil, horn to the left, with a broken piece on top. */
const anvil = () =>
  solid('M-92 4V-74H92V4Q0 24 -92 4Z', '#d9a679', {
    cast: [22, 0],
    detail: stroke('M-60 -40v30M-20 -50v46M34 -44v36M66 -50v40', shade('#d9a679', 0.2), 4),
  }) +
  solid(ellipse(0, -74, 92, 17), '#f3cf9f', { cast: [0, 0] }) +
  solid(
    'M-148 -186H112V-158C82 -154 62 -142 58 -124V-106H78V-78H-74V-106H-54V-124C-62 -150 -112 -156 -148 -186Z',
    steel,
    { cast: [14, 8] },
  ) +
  stroke('M-112 -176H96', light(steel, 0.7), 6) +
  solid('M-40 -204H92L124 -195L92 -186H-40Z', '#ffb56e', { cast: [0, 4] }) +
  stroke('M-30 -199H88', '#fff0b8', 4) +
  solid(box(-54, -216, 14, 42, 6), '#ffd36b', { cast: [3, 3] }) +
  solid(box(-96, -203, 44, 16, 6), wood, { cast: [0, 5] });

const tools = {
  hammer:
    solid(box(-5, 0, 10, 78, 4), wood, { cast: [3, 0], width: 2.5 }) +
    solid(box(-26, 66, 52, 30, 7), steel, { cast: [7, 6] }),
  tongs:
    stroke('M-10 0Q-16 44 6 66Q18 84 4 104M10 0Q16 44 -6 66Q-18 84 -4 104', shade(steel, 0.46), 11) +
    stroke('M-10 0Q-16 44 6 66Q18 84 4 104M10 0Q16 44 -6 66Q-18 84 -4 104', steel, 6),
  horseshoe:
    stroke('M-20 62C-34 20 -22 4 0 4C22 4 34 20 20 62', shade(steel, 0.46), 17) +
    stroke('M-20 62C-34 20 -22 4 0 4C22 4 34 20 20 62', steel, 11),
};
const helmet = (metal: string) =>
  solid('M-32 0V-30C-32 -66 32 -66 32 -30V0Q0 8 -32 0Z', metal, { cast: [8, 4] }) +
  flat('M-22 -34H26V-24H-22ZM-3 -24H5V-6H-3Z', '#6c5a7c') +
  solid('M-4 -54C-10 -78 14 -84 24 -70C14 -70 10 -62 8 -52Z', '#f58f8a', { cast: [3, 3], width: 2.5 });
const shield = (fill: string) =>
  solid('M-34 -74Q0 -86 34 -74C38 -38 22 -12 0 0C-22 -12 -38 -38 -34 -74Z', fill, {
    cast: [8, 6],
    detail: stroke('M0 -90V4M-40 -48H40', light(fill, 0.5), 7),
  });

/** Sword that stands in a barrel. */
const hilt = (grip: string) =>
  solid('M-7 0V-52H7V0Z', light(steel, 0.4), { cast: [5, 0], width: 2.5 }) +
  solid(box(-5, -88, 10, 32, 4), grip, { cast: [3, 0], width: 2.5 }) +
  solid(box(-22, -62, 44, 11, 5), '#ffd36b', { cast: [3, 3], width: 2.5 }) +
  solid(ellipse(0, -92, 8), '#ffd36b', { cast: [2, 2], width: 2.5 });

const room = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${wall}"/>` +
  Array.from({ length: 22 }, (_, i) =>
    stroke(`M${((i * 173) % 720) + 10} ${130 + ((i * 97) % 560)}h34`, shade(wall, 0.13), 6),
  ).join('') +
  view(118, 410, 100, 190) +
  slabs(806, '#e6cfc4') +
  put(375, 812, forge()) +
  stroke('M58 500H154', shade(wood, 0.4), 12) +
  stroke('M58 500H154', wood, 7) +
  shelf(610, 296, 164, wood, [
    [-38, helmet(steel)],
    [38, helmet('#f3cf8a')],
  ]) +
  shelf(616, 478, 164, wood, [
    [-38, shield('#8fb9e8')],
    [40, shield('#f58f8a')],
  ]) +
  beam(14, -overscan - 10, 840, 66, wood) +
  beam(736, -overscan - 10, 840, 66, wood) +
  solid(box(-20, 50, 790, 56, 8), wood, { cast: [0, 14] }) +
  put(
    640,
    884,
    [
      [-16, -18],
      [2, 2],
      [16, 20],
    ]
      .map(([x, turn], i) => put(x, -40, hilt(['#f58f8a', '#8fb9e8', '#9ad08a'][i]), { turn }))
      .join('') + barrel(),
    {
      scale: 1.3,
    },
  ) +
  put(
    112,
    902,
    solid('M-86 0L-98 -66H98L86 0Q0 12 -86 0Z', wood, {
      cast: [16, 6],
      detail: stroke('M-100 -24H100', '#a9b2bf', 8),
    }) + solid(ellipse(0, -66, 98, 18), '#a5dcf2', { cast: [0, -5] }),
  ) +
  flat(ellipse(375, 1078, 190, 26), '#6b3f66', 'fill-opacity=".16"') +
  put(375, 1070, anvil(), { scale: 1.08 });

const breath = (size: number, lean: number) => put(0, 0, flame(size, lean), { turn: 78 });

export const workshop = {
  room,
  movers: () => [
    mover('breath', 'room', 446, 726, breath(1.9, 0), {
      blink: { frames: [breath(2.2, 4), breath(1.7, -4), breath(2.1, 2)], seconds: 0.2 },
    }),
    mover(
      'sausage',
      'room',
      566,
      830,
      stroke('M0 0L-44 -96', '#a97d62', 6) +
        put(-48, -106, solid(box(-34, -12, 68, 24, 12), '#e58f6e', { cast: [4, 6] }), { turn: 14 }),
      {
        sway: [2, 3.2],
      },
    ),
    Object.entries(tools).map(([name, drawing], i) =>
      mover(name, 'room', 76 + i * 32, 502, put(0, 0, drawing, { scale: 0.66 }), { sway: [3, 3.4], phase: i * 0.3 }),
    ),
    smoke('room', 130, 822, { size: 1.1, fill: '#fffaf4', name: 'steam' }),
    glints(
      'room',
      [
        [330, 846],
        [440, 838],
        [486, 872],
        [388, 826],
      ],
      { size: 16, paint: '#ffb347', name: 'spark', seconds: 0.3 },
    ),
    mover('banner', 'room', 226, 150, banner('#f79f86', 66, 150), { sway: [1.2, 5] }),
  ],
};
