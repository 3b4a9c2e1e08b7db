/** The guild's hunting ground, where the beast waits for the hunters. */
import { light } from '../../style';
import { eye } from '../beasts';
import { ellipse, flat, put, ridge, sky, solid, stroke } from '../draw';
import { beast } from '../folk';
import { mover } from '../living';
import { clouds, fireflies } from '../moving';
import { bush, flower, pine, tree, tuft } from '../nature';
import { shade } from '../tint';
import { bone } from '../trifles';

const grass = '#b9e29a';
const calm = '#cdeaa6';

const paw = (x: number, y: number, turn: number) =>
  put(
    x,
    y,
    flat(ellipse(0, 0, 17, 10), shade(calm, 0.12)) +
      [-15, -5, 6, 16].map((at, i) => flat(ellipse(at, -13 - (i % 3 ? 4 : 0), 4.6, 4), shade(calm, 0.12))).join(''),
    { turn },
  );

/** The beast's dish, with bones in it. */
const dish = () =>
  solid('M-88 -44H88L104 0Q0 22 -104 0Z', '#f58f8a', { cast: [18, 6], detail: stroke('M-20 -22h40', '#ffe0d4', 9) }) +
  solid(ellipse(0, -44, 88, 18), '#8d5f78', { cast: [0, -5] }) +
  put(-18, -36, bone(), { scale: 1.3 }) +
  put(34, -38, bone(), { scale: 1.1 });

/** Hunters disguised as a bush. */
const hunters = () =>
  bush({ width: 200, leaf: '#8fce8a', seed: 3 }) +
  put(
    -82,
    -30,
    solid('M-6 0L-2 -110H8L10 0Z', '#c98f63', { cast: [4, 0] }) +
      solid('M-34 -100C-36 -156 42 -156 40 -100C36 -60 -28 -60 -34 -100Z', '#fff6e6', {
        cast: [6, 6],
        detail: stroke(
          'M-30 -130L36 -76M-34 -104L12 -66M-10 -146L42 -104M36 -130L-30 -76M40 -104L-8 -66M16 -146L-36 -104',
          '#d9b894',
          3,
        ),
      }),
    {
      turn: -12,
    },
  );
const peeping = [
  [-38, -44],
  [36, -36],
]
  .map(([x, y]) => put(x, y, flat(ellipse(0, 0, 27, 14), '#5a7f62') + eye(-10, 0, 7) + eye(10, 0, 7)))
  .join('');

const wood = () =>
  sky('#8ed3e6', '#f4f7d0', { bottom: 520 }) +
  [20, 110, 190, 280, 370, 470, 560, 640, 730]
    .map((x, i) =>
      put(x, 560, pine({ leaf: i % 2 ? '#b5e2c6' : '#a5d8bc', wood: '#bccbb0', height: 300 + ((i * 67) % 130) })),
    )
    .join('') +
  ridge(
    [
      [-20, 540],
      [190, 520],
      [420, 536],
      [640, 518],
      [800, 536],
      [1000, 540],
    ],
    '#b3e0a6',
    { rim: '#86c08e' },
  ) +
  put(60, 650, tree({ height: 440, leaf: '#8fd29a', seed: 3 })) +
  put(700, 660, tree({ height: 470, leaf: '#97d79a', seed: 6 })) +
  put(190, 640, pine({ height: 290, leaf: '#86ccaa' })) +
  put(574, 640, pine({ height: 270, leaf: '#86ccaa' }));

const clearing = () =>
  ridge(
    [
      [-20, 650],
      [150, 628],
      [375, 636],
      [600, 626],
      [780, 650],
      [1000, 650],
    ],
    grass,
    { rim: '#7db86c' },
  ) +
  solid(ellipse(375, 900, 420, 190), calm, { cast: [0, -10], tone: light(calm, 0.5), rim: '#98ca7c' }) +
  [
    [170, 1010, -20],
    [236, 970, -14],
    [300, 1040, 4],
    [440, 1010, 12],
    [520, 1050, 20],
    [380, 970, 6],
  ]
    .map(([x, y, turn]) => paw(x, y, turn))
    .join('') +
  put(610, 906, dish()) +
  flat(ellipse(375, 808, 230, 34), '#4f7f5a', 'fill-opacity=".25"') +
  put(40, 1010, tuft('#9ad670', 1.2)) +
  put(700, 1090, flower('#ffd0dc', '#ffb84d', 1.2)) +
  put(90, 1120, flower('#fff2b0', '#ffb84d', 1.2)) +
  put(620, 1160, tuft('#9ad670')) +
  put(270, 1190, tuft('#9ad670')) +
  put(60, 1352, bush({ width: 330, leaf: '#8fce8a', seed: 4 })) +
  put(706, 1352, bush({ width: 300, leaf: '#8fce8a', seed: 6 })) +
  put(120, 872, hunters());

const landlord =
  solid('M-26 -8C-30 -36 22 -44 30 -18C44 -20 40 -4 26 -2C4 4 -22 4 -26 -8Z', '#ffd98a', { cast: [5, 4] }) +
  solid('M34 -20L48 -15L34 -11Z', '#f59e6c', { cast: [1, 1], width: 2.5 }) +
  eye(22, -20, 4);

export const hunt = {
  wood,
  clearing,
  movers: () => [
    clouds('wood', [
      [120, 110, 200],
      [600, 80, 220],
    ]),
    mover('beast', 'clearing', 375, 812, beast(), { sway: [1.3, 3.4] }),
    mover('bird', 'clearing', 376, 492, landlord, { bob: [2, 1.7] }),
    mover('hunters', 'clearing', 120, 872, peeping, {
      blink: { frames: [...Array(9).fill(peeping), ''], seconds: 0.4 },
    }),
    fireflies(
      'clearing',
      [
        [200, 1080],
        [560, 700],
        [660, 760],
        [90, 700],
      ],
      '#fdfbe0',
    ),
  ],
};
