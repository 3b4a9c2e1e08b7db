/** The guild's hall, with a fire, a table and a trophy. */
import { light } from '../../style';
import { napper } from '../beasts';
import { awning } from '../buildings';
import { box, edge, ellipse, flat, overscan, put, solid, stroke } from '../draw';
import { flags } from '../lands/ground';
import { mover } from '../living';
import { fire, flames, smoke, snores } from '../moving';
import { beam, candle, cup, mug, planks, roast, rug, view } from '../room';
import { banner, barrel } from '../things';
import { shade } from '../tint';

const wall = '#eed9c4';
const wood = '#c98f63';

const hearth = () =>
  solid('M-150 0V-250Q-150 -280 -120 -280H120Q150 -280 150 -250V0Z', '#d9cfdc', {
    cast: [24, 0],
    detail: stroke(
      'M-130 -60h40M-130 -130h30M100 -90h36M104 -170h30M-120 -200h44M60 -236h40',
      shade('#d9cfdc', 0.2),
      6,
    ),
  }) +
  solid('M-92 0V-120A92 92 0 0 1 92 -120V0Z', '#7d6079', { cast: [-16, 0] }) +
  solid(box(-176, -304, 352, 36, 8), wood, { cast: [0, 12] });

/** The trophy: a mimic's head that reads a newspaper. `look` turns its eyes. */
const trophy = (look = 2) =>
  solid('M-74 -40Q0 -84 74 -40Q84 40 0 86Q-84 40 -74 -40Z', wood, { cast: [10, 6] }) +
  solid('M-50 -6C-54 -50 54 -50 50 -6Z', '#e6ae72', { cast: [9, 6] }) +
  solid('M-48 14H48V40Q0 52 -48 40Z', '#e6ae72', { cast: [9, 0] }) +
  flat('M-48 -6H48V16H-48Z', '#8a4f62') +
  flat('M-44 -6l8 14l8 -14ZM-16 -6l8 14l8 -14ZM12 -6l8 14l8 -14Z', '#ffffff') +
  stroke(
    'M-34 -24a13 13 0 1 0 26 0a13 13 0 1 0 -26 0M8 -24a13 13 0 1 0 26 0a13 13 0 1 0 -26 0M-8 -26h16',
    '#6d5a78',
    4,
  ) +
  flat(ellipse(-21 + look, -22, 5), '#3b1d2e') +
  flat(ellipse(21 + look, -22, 5), '#3b1d2e');

const hall = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + overscan}" fill="${wall}"/>` +
  Array.from({ length: 22 }, (_, i) =>
    stroke(`M${((i * 173) % 720) + 10} ${130 + ((i * 97) % 560)}h34`, shade(wall, 0.13), 6),
  ).join('') +
  view(110, 470, 120, 230) +
  view(640, 470, 120, 230) +
  planks(800, '#e3b88c') +
  put(375, 806, hearth()) +
  beam(14, -overscan - 10, 840, 66, wood) +
  beam(736, -overscan - 10, 840, 66, wood) +
  solid(box(-20, 60, 790, 58, 8), wood, { cast: [0, 14] }) +
  solid('M40 56L180 -20H260L60 118ZM710 56L570 -20H490L690 118Z', light(wood, 0.12), { cast: [0, 8] }) +
  flags([60, 150], [690, 150], 40, ['#ffd36b', '#f79f86', '#82b6ee', '#9ad08a']) +
  rug(375, 900, 240, 46, ['#82b6ee', '#fff1da']) +
  put(390, 906, napper(), { scale: 1.1 }) +
  put(84, 950, barrel(), { scale: 1.5 }) +
  put(676, 950, barrel(), { scale: 1.3 }) +
  [110, 640].map((x) => solid(box(x - 26, 1090, 52, 180, 8), wood, { cast: [14, 0] })).join('') +
  solid('M74 990H676L730 1100H20Z', '#f3c795', {
    cast: [0, 0],
    detail: stroke('M220 990L190 1100M375 990V1100M530 990L560 1100', shade('#f3c795', 0.18), 4),
  }) +
  solid('M250 988H500L530 1102H220Z', '#8fd08a', { cast: [0, 0], rim: edge('#8fd08a') }) +
  awning(218, 532, 1100, 66, ['#8fd08a', '#fff1da'], 5) +
  solid(box(16, 1098, 206, 30, 8), '#dba878', { cast: [0, 10] }) +
  solid(box(528, 1098, 206, 30, 8), '#dba878', { cast: [0, 10] }) +
  put(375, 1062, roast()) +
  put(140, 1050, mug()) +
  put(196, 1070, mug()) +
  put(600, 1060, mug()) +
  put(556, 1030, candle(44)) +
  put(250, 1030, candle(30)) +
  put(660, 1050, cup());

const reader = (look: number) => put(0, 0, trophy(look), { scale: 1.25 });

export const guild = {
  hall,
  movers: () => [
    fire('hall', 375, 806),
    mover('trophy', 'hall', 375, 320, reader(2), {
      blink: { frames: [reader(2), reader(-5), reader(-5), reader(6)], seconds: 1.6 },
    }),
    [240, 510].map((x, i) =>
      mover(`banner-${i + 1}`, 'hall', x, 200, banner('#9ad08a', 76, 230), { sway: [1, 5], phase: i * 0.4 }),
    ),
    flames('hall', 556, 980, undefined, { name: 'flame-right' }),
    flames('hall', 250, 994, undefined, { name: 'flame-left' }),
    snores('hall', 300, 862, { size: 0.75, lean: -1 }),
    smoke('hall', 380, 984, { size: 0.6, name: 'steam' }),
  ],
};
