/** Chapter 3: sugar desert with a river of chocolate. */
import { put } from '../draw';
import { mover } from '../living';
import { flames, glints, shadows } from '../moving';
import { cactus, rock } from '../nature';
import { ants, cake, cane, cookie, cubes, lolly, sprinkles, sundae } from '../sweets';
import { bridge, type Chapter, dune, patch, river, strewn, winding } from '../terrain';

const ground = '#fee3ae';

export const sugar: Chapter = {
  ground,
  cliff: '#eeb08a',
  paving: '#fff8e8',
  way: winding,
  land: () =>
    put(560, 1120, patch(420, 330, '#ffd8a0', 4, 11)) +
    put(250, 820, patch(430, 180, '#ffd8a0', 6, 11)) +
    put(470, 290, patch(330, 160, '#ffd0bf', 8)) +
    strewn(5, 18, [dune(ground, 110), dune(ground, 150)]) +
    strewn(6, 12, [sprinkles(2, 30), sprinkles(5, 30)]) +
    river(
      [
        [-40, 520],
        [60, 524],
        [150, 530],
        [300, 566],
        [460, 578],
        [600, 560],
        [700, 510],
        [800, 500],
      ],
      46,
      '#d29c7c',
      '#fbc98f',
    ),
  bridges: () => put(160, 524, bridge(108, 78, '#f7c47c'), { turn: -4 }),
  things: () => [
    [560, 1180, cake(), { scale: 1 }],
    [700, 1200, lolly({ height: 190, candy: '#a9dcf2' })],
    [640, 1296, cookie(0.9)],
    [480, 1290, cubes(3)],
    [50, 1310, cactus({ height: 120 }), { scale: 0.9 }],
    [180, 1320, lolly({ height: 110, candy: '#c8e89c' })],
    [240, 1100, cubes(1)],
    [300, 1090, rock({ stone: '#f9c9a4', width: 70, height: 46 })],
    [250, 880, sundae(), { scale: 0.78 }],
    [420, 880, lolly({ height: 130, candy: '#c8e89c' })],
    [500, 870, cubes(3)],
    [60, 900, lolly({ height: 150, candy: '#cbb2f0' })],
    [700, 700, lolly({ height: 180 })],
    [40, 700, cactus({ height: 110, bloom: '#ffd36b' }), { scale: 0.8 }],
    [300, 520, cane({ height: 110 })],
    [448, 520, cane({ height: 110 }), { flip: true }],
    [560, 520, cookie(0.8)],
    [640, 500, cactus({ height: 120, hat: true }), { scale: 0.74 }],
    [520, 634, rock({ stone: '#f9c9a4', width: 70, height: 40 })],
    [40, 430, lolly({ height: 140, candy: '#ffd98c' })],
    [430, 350, sundae({ sauce: '#c9957c' }), { scale: 0.58 }],
    [270, 352, lolly({ height: 130 })],
    [200, 350, cubes(3), { scale: 0.9 }],
    [520, 340, lolly({ height: 110, candy: '#a9dcf2' })],
    [60, 230, cactus({ height: 130 }), { scale: 0.9 }],
    [200, 200, cookie(0.8)],
    [710, 200, lolly({ height: 150, candy: '#c8e89c' })],
  ],
  movers: () => [
    flames(
      'page',
      560,
      1180,
      [
        [-36, -175],
        [0, -171],
        [36, -175],
      ],
      { size: 0.8 },
    ),
    mover('lolly', 'page', 410, 1130, lolly({ height: 170 }), { sway: [1.8, 4.4] }),
    mover('cactus', 'page', 700, 1010, put(0, 0, cactus({ height: 120, hat: true }), { scale: 0.9 }), {
      sway: [2.4, 2.8],
    }),
    mover('ants', 'page', 560, 1300, put(0, 0, ants(), { scale: 0.8 }), { bob: [1.5, 0.6] }),
    glints(
      'page',
      [
        [480, 1250],
        [200, 302],
        [520, 826],
      ],
      { size: 13 },
    ),
    shadows(
      'page',
      [
        [120, 860],
        [520, 300],
      ],
      '#b0603c',
    ),
  ],
};
