/** A swamp at dusk, with a crocodile that takes a bath. */
import { crocodile, duck } from '../beasts';
import { at, ellipse, flat, put, ridge, sky } from '../draw';
import { mover } from '../living';
import { bubbles, clouds, fireflies, watcher } from '../moving';
import { lily, mushroom, pool, reeds, rock, snag, tuft } from '../nature';
import { blooms, frog, snail } from '../trifles';
import { floor } from './ground';

const mud = '#bfd49a';
const bark = '#b598ae';

export const swamp = {
  sky: () =>
    sky('#b9bfea', '#eef3cf') +
    flat(ellipse(530, 220, 74), '#fbf8d6') +
    flat(ellipse(508, 200, 14, 10), '#eceabf') +
    flat(ellipse(556, 240, 19, 14), '#eceabf'),
  far: () =>
    [60, 250, 420, 640, 830, 1030]
      .map((x, i) => at(x, 566, snag({ wood: '#bfc8dc', height: 250 + ((i * 71) % 110) }), { flip: i % 2 === 1 }))
      .join('') +
    ridge(
      [
        [0, 546],
        [300, 524],
        [600, 556],
        [900, 526],
      ],
      '#c3dcb6',
      { rim: '#98bf9a' },
    ),
  middle: () =>
    ridge(
      [
        [0, 596],
        [260, 612],
        [560, 588],
        [860, 610],
      ],
      '#b3d29c',
      { rim: '#88b184' },
    ) +
    at(84, 636, snag({ wood: bark, height: 380 })) +
    at(412, 632, mushroom({ cap: '#c3a6e6', height: 150 })) +
    at(332, 636, mushroom({ cap: '#c3a6e6', height: 80 })) +
    at(590, 636, snag({ wood: bark, height: 310 }), { flip: true }) +
    at(900, 636, snag({ wood: bark, height: 350 })) +
    at(1060, 636, reeds('#a9cc7c')),
  ground: () =>
    floor({
      ground: mud,
      road: '#e6e4b6',
      seed: 15,
      life: [frog(), blooms('#f0f0c0'), snail('#c3a6e6'), blooms('#f0f0c0'), frog('#b8cf92')],
      marks: [tuft('#a5cb80'), rock({ stone: '#bcc4b6', width: 56, height: 30 }), tuft('#a5cb80')],
    }) +
    at(268, 658, crocodile()) +
    at(560, 1090, pool(330, 74, '#a6d9c8', '#aecb86')) +
    at(500, 1088, lily()) +
    at(620, 1100, lily('#a6d48c', ''), { scale: 0.8 }) +
    at(150, 1190, pool(240, 56, '#a6d9c8', '#aecb86')),
  front: () =>
    [40, 110, 690, 1000].map((x, i) => at(x, 1346, reeds('#9cc46f'), { scale: 1.3 + (i % 2) * 0.4 })).join(''),
  movers: () => [
    clouds(
      'sky',
      [
        [230, 220, 280],
        [600, 290, 190],
        [900, 190, 260],
      ],
      ['#dfe2f6', '#c4c9ec'],
    ),
    fireflies('middle', [
      [210, 440],
      [300, 520],
      [470, 420],
      [680, 470],
      [960, 440],
      [1100, 500],
    ]),
    watcher('middle', 84, 636, 380, bark),
    mover('reeds', 'middle', 716, 636, reeds('#a9cc7c'), { sway: [2.4, 4] }),
    mover('duck', 'ground', 208, 630, put(0, 0, duck(), { scale: 0.9 }), { bob: [2, 2.6], sway: [4, 5.2] }),
    bubbles('ground', 640, 1086, '#c9ecd9'),
  ],
};
