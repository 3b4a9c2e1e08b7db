/** The square of the statues, with the founder's unfinished one. */
import { light } from '../../style';
import { box, ellipse, flat, put, ridge, sky, solid, stroke } from '../draw';
import { miner, pigeon } from '../folk';
import { mover } from '../living';
import { clouds, pennant } from '../moving';
import { bush, pine } from '../nature';
import { pillar } from '../room';
import { pavingJoints } from '../terrain';
import { star } from '../things';
import { shade } from '../tint';

const stone = '#e6deee';
const paving = '#fbeed6';
const wood = '#c98f63';

/** The unfinished statue of the founder: only the boots. */
const boots = () =>
  [-1, 1]
    .map((side) =>
      put(
        side * 66,
        -96,
        solid(
          'M-44 0V-44C-44 -70 -34 -90 -36 -190Q0 -206 40 -190C40 -120 34 -80 46 -62C70 -54 92 -36 92 0Q20 12 -44 0Z',
          stone,
          {
            cast: [16, 10],
            detail: stroke(
              'M-40 -22H96M-36 -150Q0 -136 40 -150M-6 -60q14 10 30 2M-8 -84q12 8 26 2',
              shade(stone, 0.2),
              6,
            ),
          },
        ) +
          solid('M-36 -190L-26 -204L-12 -199L2 -212L16 -202L30 -207L40 -190Q0 -178 -36 -190Z', light(stone, 0.3), {
            cast: [3, 4],
          }),
        { flip: side < 0 },
      ),
    )
    .join('') +
  solid(box(-196, -104, 392, 40, 8), light(stone, 0.2), { cast: [0, 12] }) +
  solid('M-172 0V-66H172V0Z', stone, { cast: [30, 0] }) +
  solid(box(-78, -54, 156, 40, 8), '#ffd36b', { cast: [5, 6] }) +
  stroke('M-54 -40H54M-34 -27H34', shade('#ffd36b', 0.3), 5);

/** Scaffold round the part that is still missing. */
const scaffold = () =>
  [-214, 214].map((x) => stroke(`M${x} 0V-470`, shade(wood, 0.46), 13) + stroke(`M${x} 0V-470`, wood, 8)).join('') +
  stroke('M-214 -300L214 -420M-214 -60L-150 -120', shade(wood, 0.3), 6) +
  solid(box(-250, -338, 500, 22, 6), light(wood, 0.25), { cast: [0, 9] });

/** The podium of one of the first three players. */
const podium = (wide: number, high: number, medal: string) =>
  solid(`M${-wide} 0V${-high}H${wide}V0Q0 ${wide * 0.2} ${-wide} 0Z`, stone, { cast: [wide * 0.3, 0] }) +
  solid(ellipse(0, -high, wide * 1.08, wide * 0.26), light(stone, 0.5), { cast: [0, 5] }) +
  solid(star(0, -high * 0.36, 20), medal, { cast: [4, 4] });

const square = () =>
  ridge(
    [
      [-20, 520],
      [200, 500],
      [420, 510],
      [640, 496],
      [800, 516],
      [1000, 520],
    ],
    '#c2ea9c',
    { rim: '#8fc773' },
  ) +
  [36, 112, 640, 716].map((x, i) => put(x, 620, pine({ height: 330 - (i % 2) * 60, leaf: '#93d0a4' }))).join('') +
  [60, 180, 570, 690].map((x) => put(x, 700, pillar({ stone: '#f0e8f6', height: 250, wide: 46 }))).join('') +
  [
    [120, 230],
    [630, 230],
  ]
    .map(([x, wide]) => solid(box(x - wide / 2, 404, wide, 34, 7), '#f6f0fa', { cast: [0, 10] }))
    .join('') +
  put(120, 706, bush({ width: 130, leaf: '#a6dc92' })) +
  put(630, 706, bush({ width: 130, leaf: '#a6dc92', seed: 4 })) +
  solid('M-10 700H760V1500H-10Z', paving, { cast: [0, -10], tone: light(paving, 0.5) }) +
  pavingJoints([706, 800, 890, 1010, 1170], shade(paving, 0.09)) +
  flat(ellipse(390, 762, 270, 26), '#6b3f66', 'fill-opacity=".14"') +
  put(375, 760, scaffold()) +
  put(375, 760, boots());

const podiums = () =>
  (
    [
      [150, 986, 104, 70, '#dfe8f2'],
      [600, 986, 104, 50, '#e8b48a'],
      [375, 1010, 128, 104, '#ffd36b'],
    ] as const
  )
    .map(
      ([x, y, wide, high, medal]) =>
        flat(ellipse(x + 10, y + 14, wide * 1.2, 22), '#6b3f66', 'fill-opacity=".14"') +
        put(x, y, podium(wide, high, medal)),
    )
    .join('');

export const statues = {
  sky: () => sky('#86cffa', '#fdf3dc', { bottom: 560 }),
  square,
  podiums,
  movers: () => [
    clouds('sky', [
      [110, 170, 240],
      [600, 120, 220],
    ]),
    mover('mason', 'square', 470, 422, miner(), { sway: [3, 1.5] }),
    mover(
      'bucket',
      'square',
      250,
      444,
      stroke('M0 0V56M-17 66L0 52L17 66', '#a47b66', 4) +
        solid('M-20 64H20L14 98Q0 104 -14 98Z', '#aab4d0', { cast: [6, 0] }),
      { sway: [5, 3] },
    ),
    mover('pigeon', 'square', 300, 460, put(0, 0, pigeon('#c6d2ea'), { scale: 0.8 }), { bob: [2, 1.3] }),
    mover('visitor', 'podiums', 676, 1092, put(0, 0, pigeon('#e9cfe0'), { scale: 0.9, flip: true }), { bob: [2, 1.1] }),
    [
      [161, 290],
      [589, 290],
    ].map(([x, y], i) => pennant('square', x, y, i ? '#8fb9e8' : '#f58f8a', { size: 1.3, name: `flag-${i + 1}` })),
  ],
};
