/** The arena on the summit, with its jury of goats. */
import { light } from '../../style';
import { box, ellipse, flat, put, sized, sky, solid, stroke } from '../draw';
import { goat } from '../folk';
import { mover } from '../living';
import { clouds, pennant } from '../moving';
import { cloud, cloudBank, peak } from '../nature';
import { shade } from '../tint';

const rock = '#cbb0cf';
const floor = '#f4e4d8';
const [rx, ry] = [350, 122];

/** A needle of rock on which a goat stands. */
export const needle = (height: number, wide = 60) =>
  solid(sized('M-1 0C-.9 -.4 -.36 -.6 -.56 -1Q0 -1.06 .6 -.98C.4 -.6 1 -.3 1 0Z', wide, height), rock, {
    cast: [wide * 0.5, 0],
    detail: stroke(`M-10 ${-height * 0.7}l14 40M-20 ${-height * 0.4}l10 46`, shade(rock, 0.2), 5),
  });

export const mast = () =>
  solid(box(-6, -150, 12, 154, 5), '#b98a68', { cast: [4, 0] }) + solid('M-18 4Q0 -12 18 4Z', rock, { cast: [4, 2] });

const masts = [
  [70, 850],
  [206, 806],
  [544, 806],
  [680, 850],
];

/** The stage around 0,0: a flat stone, its edge, and the mountain below it. */
export const stage = () =>
  solid('M-300 60C-280 190 -190 230 -210 500H220C180 240 290 180 304 60Z', rock, {
    cast: [70, 0],
    detail: stroke(
      'M-195 140q40 40 30 110M-75 180q20 60 -10 140M95 170q40 50 20 120M185 130q-10 50 20 90',
      shade(rock, 0.2),
      7,
    ),
  }) +
  solid(`M${-rx} 0V40A${rx} ${ry} 0 0 0 ${rx} 40V0Z`, shade(floor, 0.14), { cast: [60, 0] }) +
  [-270, -170, -60, 60, 170, 270]
    .map((at, i) =>
      stroke(`M${at} ${Math.round(ry * Math.sqrt(1 - (at / rx) ** 2)) + 6}v${26 + (i % 2) * 4}`, shade(floor, 0.3), 5),
    )
    .join('') +
  solid(ellipse(0, 0, rx, ry), floor, { cast: [0, -8], tone: light(floor, 0.6) }) +
  [0.84, 0.36].map((share) => stroke(ellipse(0, 2, rx * share, ry * share), shade(floor, 0.12), 8)).join('') +
  stroke('M0 -97V-42M0 44V100', shade(floor, 0.12), 8) +
  [
    [-175, -20],
    [185, 30],
    [-75, 80],
    [95, -50],
  ]
    .map(([at, down]) => stroke(`M${at - 18} ${down}l14 6l10 -7l14 5`, shade(floor, 0.2), 4))
    .join('');

export const pinnacle = {
  sky: () =>
    sky('#8fbcf7', '#ffe6ef', { bottom: 760 }) +
    flat(ellipse(560, 220, 78), '#fff6d8') +
    flat(ellipse(560, 220, 60), '#ffe79a'),
  far: () =>
    put(150, 700, peak({ width: 420, height: 330, stone: '#b9bfe8', lean: 4 })) +
    put(610, 700, peak({ width: 380, height: 250, stone: '#c6c6ec', lean: -3 })) +
    put(390, 700, peak({ width: 300, height: 190, stone: '#cfcdf0' })) +
    cloudBank(664, '#eceafa', 2) +
    cloudBank(710, '#ffffff', 3) +
    put(92, 800, needle(210)) +
    put(634, 800, needle(260, 66)) +
    put(500, 790, needle(120, 44)),
  stage: () =>
    cloudBank(762, '#e3e3f8', 4) +
    cloudBank(812, '#f7f6fe', 5) +
    put(375, 900, stage()) +
    masts.map(([at, down]) => put(at, down, mast())).join(''),
  front: () => cloudBank(1180, '#dde2f8', 2) + cloudBank(1222, '#ffffff', 7),
  movers: () => [
    clouds('sky', [
      [120, 150, 230],
      [430, 330, 190],
    ]),
    mover('judge', 'far', 634, 542, goat(7), { bob: [3, 2.4] }),
    mover('doubter', 'far', 92, 592, goat(2), { bob: [3, 2.8], phase: 0.5 }),
    mover('kid', 'far', 500, 672, put(0, 0, goat(), { scale: 0.6 }), { bob: [5, 1.2] }),
    masts.map(([at, down], i) =>
      pennant('stage', at, down - 150, i % 2 ? '#8fb9e8' : '#f58f8a', { size: 1.3, name: `flag-${i + 1}` }),
    ),
    mover('low-cloud', 'stage', 260, 1204, cloud(280, '#ffffff', '#d5dcf6'), { drift: 7 }),
  ],
};
