/** The lands of the game on one hill. The title stands in the upper third, and heroes on the knoll below. */
import { light } from '../../style';
import { castleMasts, sleepyCastle } from '../buildings';
import { ellipse, flat, put, ridge, screen, sky, stroke } from '../draw';
import { mover } from '../living';
import { clouds, pennant, snores } from '../moving';
import { bush, flower, islet, tree, tuft } from '../nature';
import { balloon, sheep, sign } from '../things';
import { shade } from '../tint';

/** Wide wedges of sunlight from one point. */
const rays = (x: number, y: number, fill: string, count = 14, reach = 1300) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2 + 0.1;
    const side = (by: number) =>
      `${Math.round(x + Math.cos(angle + by) * reach)} ${Math.round(y + Math.sin(angle + by) * reach)}`;
    return flat(`M${x} ${y}L${side(-0.11)}L${side(0.11)}Z`, fill);
  }).join('');

/** A road in perspective, narrow at the gate and wide at the front. */
const nearing = (d: string, sand: string) => flat(d, sand) + stroke(d, shade(sand, 0.34), 3);

const land = () =>
  ridge(
    [
      [-20, 740],
      [130, 710],
      [300, 750],
      [520, 720],
      [760, 750],
      [1000, 740],
    ],
    '#c9f0c4',
    { rim: '#97cba4' },
  ) +
  ridge(
    [
      [-20, 850],
      [160, 800],
      [375, 730],
      [590, 800],
      [770, 860],
      [1000, 860],
    ],
    '#bdea9c',
    { rim: '#86c274' },
  ) +
  put(375, 756, sleepyCastle(), { scale: 0.98 }) +
  nearing(
    'M350 762C340 800 270 800 300 846C330 884 300 900 240 960H420C450 910 440 880 404 846C380 816 404 800 400 762Z',
    '#fbe9bf',
  ) +
  put(80, 856, tree({ height: 200, seed: 4 })) +
  put(180, 850, tree({ height: 130, seed: 6, leaf: '#b9e48f' })) +
  put(676, 866, tree({ height: 210, seed: 7 })) +
  put(574, 846, bush({ width: 100 })) +
  ridge(
    [
      [-20, 1000],
      [160, 948],
      [375, 930],
      [590, 948],
      [770, 1000],
      [1000, 1000],
    ],
    '#b3e581',
    { rim: '#79ba5f' },
  ) +
  nearing(
    `M246 936C240 990 150 1020 130 1110C110 1210 150 1260 130 ${screen.height + 40}Q116 1460 60 1560H750Q680 1470 640 ${screen.height + 40}C600 1240 560 1200 530 1120C500 1040 440 1010 426 933Z`,
    '#fbe9bf',
  ) +
  [
    [300, 990],
    [400, 1060],
    [250, 1120],
    [470, 1150],
    [340, 1210],
    [180, 1230],
    [520, 1260],
  ]
    .map(([x, y], i) => flat(ellipse(x, y, 22 + (i % 3) * 6, 8 + (i % 3) * 2), '#f1d8a6'))
    .join('') +
  put(668, 996, sign(), { scale: 1.1 }) +
  put(66, 1016, flower('#ffd0dc', '#ffb84d', 1.3)) +
  put(112, 1060, flower('#fff2b0', '#ffb84d', 1.2)) +
  put(612, 1100, tuft('#9ad670')) +
  put(60, 1160, tuft('#9ad670')) +
  put(690, 1130, flower('#ffd0dc', '#ffb84d', 1.2));

const front = () =>
  put(10, screen.height + 16, bush({ width: 380, leaf: '#98d672' })) +
  put(744, screen.height + 16, bush({ width: 400, leaf: '#98d672', seed: 5 }));

export const login = {
  sky: () => sky('#6fc5f9', '#fff4cf', { bands: 5, bottom: 820 }) + rays(375, 600, light('#b5e4f8', 0.35)),
  land,
  front,
  movers: () => [
    clouds('sky', [
      [100, 150, 240],
      [660, 210, 230],
      [40, 520, 190],
      [716, 560, 200],
    ]),
    mover(
      'islet',
      'sky',
      106,
      400,
      islet({ width: 176, depth: 110 }) + put(-24, 0, tree({ height: 110 })) + put(36, -4, sheep(), { scale: 0.6 }),
      {
        bob: [6, 6],
      },
    ),
    mover('balloon', 'sky', 648, 490, put(0, 0, balloon(), { scale: 0.94 }), { bob: [9, 8], sway: [2, 6.4] }),
    castleMasts.map(([x, y], i) =>
      pennant('land', 375 + x * 0.98, 756 + y * 0.98, '#ffd36b', { name: `flag-${i + 1}` }),
    ),
    snores('land', 482, 360),
  ],
};
