/** The square of the city. Every house leads to a part of the game. */
import { light } from '../../style';
import { penguin } from '../beasts';
import {
  altarGate,
  arenaHouse,
  castleMasts,
  fountain,
  guildHouse,
  heroHouse,
  shopTent,
  sleepyCastle,
  swirl,
} from '../buildings';
import { curve, ellipse, flat, put, ridge, sky, stroke } from '../draw';
import { mover } from '../living';
import { clouds, glints, grazer, pennant, snores } from '../moving';
import { bush, flower, tree } from '../nature';
import { barrel, crate, lamp } from '../things';
import { shade } from '../tint';

/** Where the houses of the city stand: foot, and how high they reach, for a tap or a name. */
export const places = {
  guild: { x: 164, y: 600, height: 270 },
  arena: { x: 584, y: 590, height: 220 },
  heroes: { x: 150, y: 846, height: 200 },
  altar: { x: 606, y: 836, height: 210 },
  shop: { x: 548, y: 1104, height: 250 },
};

const paving = '#fae9c8';
const lanes = [
  [
    [375, 440],
    [378, 520],
    [375, 640],
  ],
  [
    [164, 590],
    [230, 640],
    [330, 690],
  ],
  [
    [584, 580],
    [520, 640],
    [420, 690],
  ],
  [
    [150, 846],
    [230, 856],
    [300, 850],
  ],
  [
    [606, 826],
    [520, 850],
    [440, 850],
  ],
  [
    [375, 950],
    [372, 1100],
    [380, 1400],
  ],
  [
    [375, 1150],
    [450, 1146],
    [548, 1104],
  ],
].map((points) => curve(points));

/** The square and its lanes, painted in layers so that they join without a seam. */
const ground = () => {
  const coat = (paint: string, more: number) =>
    flat(ellipse(375, 790 + (more ? 0 : 4), 236 + more, 176 + more), paint) +
    lanes.map((d) => stroke(d, paint, 78 + more * 2)).join('');
  const stones = [
    [300, 680],
    [440, 672],
    [236, 770],
    [510, 760],
    [286, 900],
    [460, 912],
    [372, 650],
    [378, 930],
    [200, 830],
    [550, 820],
    [366, 1010],
    [392, 1090],
    [360, 1180],
    [470, 1140],
    [380, 540],
    [250, 640],
    [500, 640],
  ]
    .map(([x, y], i) => flat(ellipse(x, y, 15 + (i % 3) * 4, 7 + (i % 3)), shade(paving, 0.09)))
    .join('');
  return (
    coat(shade(paving, 0.36), 4) +
    coat(paving, 0) +
    flat(ellipse(375, 800, 168, 116), light(paving, 0.55)) +
    stroke(ellipse(375, 800, 148, 100), shade(paving, 0.12), 5, 'stroke-dasharray="26 14"') +
    stones
  );
};

const land = () =>
  ridge(
    [
      [-20, 420],
      [200, 370],
      [420, 350],
      [640, 376],
      [800, 410],
      [1000, 420],
    ],
    '#c8edc2',
    { rim: '#97cba4' },
  ) +
  ridge(
    [
      [-20, 444],
      [200, 424],
      [420, 414],
      [640, 426],
      [800, 444],
      [1000, 444],
    ],
    '#c2ea9c',
    { rim: '#8fc773' },
  ) +
  ground() +
  Object.values(places)
    .map(({ x, y }) => flat(ellipse(x + 10, y + 2, 150, 17), '#6b8f4a', 'fill-opacity=".22"'))
    .join('') +
  put(375, 430, sleepyCastle(), { scale: 0.84 }) +
  put(30, 540, tree({ height: 190, seed: 3 })) +
  put(730, 560, tree({ height: 190, seed: 5 })) +
  put(300, 500, bush({ width: 90 })) +
  put(452, 500, bush({ width: 84, seed: 4, berries: '#ff9d8c' })) +
  put(places.guild.x, places.guild.y, guildHouse()) +
  put(places.arena.x, places.arena.y, arenaHouse()) +
  put(places.altar.x, places.altar.y, altarGate()) +
  put(places.heroes.x, places.heroes.y, heroHouse()) +
  put(375, 862, fountain(), { scale: 0.94 }) +
  put(252, 966, lamp(), { scale: 0.92 }) +
  put(498, 966, lamp(), { scale: 0.92 }) +
  put(places.shop.x, places.shop.y, shopTent()) +
  put(706, 1110, barrel()) +
  put(668, 1126, crate()) +
  put(90, 1090, tree({ height: 220, seed: 7 })) +
  put(206, 1112, bush({ width: 120, berries: '#ff9d8c' })) +
  put(150, 1190, flower('#ffd0dc')) +
  put(110, 1216, flower()) +
  put(40, 1350, bush({ width: 300, seed: 4 })) +
  put(720, 1350, bush({ width: 280, seed: 6 }));

export const city = {
  sky: () => sky('#86d0fa', '#f8f6e0', { bottom: 520 }),
  land,
  movers: () => [
    clouds('sky', [
      [110, 210, 230],
      [690, 220, 220],
    ]),
    castleMasts.map(([x, y], i) =>
      pennant('land', 375 + x * 0.84, 430 + y * 0.84, '#ffd36b', { size: 0.84, name: `flag-${i + 1}` }),
    ),
    snores('land', 504, 170, { size: 0.84 }),
    pennant('land', places.guild.x, places.guild.y - 276, '#9ad08a', { name: 'guild-flag' }),
    mover('swirl', 'land', places.altar.x, places.altar.y - 122, swirl(), { turn: 24 }),
    glints(
      'land',
      [
        [322, 826],
        [440, 822],
        [376, 770],
      ],
      { size: 14 },
    ),
    [
      [318, 1000, 0.62],
      [352, 1012, 0.5],
    ].map(([x, y, scale], i) =>
      mover(`penguin-${i + 1}`, 'land', x, y, put(0, 0, penguin(), { scale }), { sway: [4, 1.8], phase: i / 3 }),
    ),
    grazer('land', 250, 1180),
  ],
};
