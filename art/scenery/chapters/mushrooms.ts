/** Chapter 2: a mushroom forest that hums. */
import { put } from '../draw';
import { hummer } from '../faces';
import { mover } from '../living';
import { fireflies, notes, shadows, watcher } from '../moving';
import { bush, lily, mushroom, pine, pool, snag, tree } from '../nature';
import { blades, type Chapter, mirrored, patch, speck, strewn } from '../terrain';
import { lamp, sign } from '../things';

const ground = '#aedca6';
const [dark, pale] = ['#8fd09f', '#9bdaa6'];

export const mushrooms: Chapter = {
  ground,
  cliff: '#d3ab95',
  paving: '#f0e2b8',
  way: mirrored,
  land: () =>
    put(200, 1110, patch(410, 320, '#a0d59e', 4, 11)) +
    put(500, 820, patch(430, 180, '#a0d59e', 6, 11)) +
    put(280, 290, patch(340, 160, '#a0d59e', 8)) +
    strewn(8, 50, [blades(ground), speck('#c4e9bb', 9), blades(ground), speck('#f9cfae', 4)]) +
    put(370, 556, pool(310, 104, '#a3e0da', '#dfe0ae')),
  things: () => [
    [196, 1150, mushroom({ height: 220, door: '#c98f63' })],
    [60, 1180, mushroom({ height: 120, cap: '#fbc983', door: '#a97d62' })],
    [326, 1140, mushroom({ height: 96, cap: '#bda9e8' })],
    [290, 1250, mushroom({ height: 60, cap: '#fbc983' })],
    [110, 1250, lamp(), { scale: 0.6 }],
    [200, 1240, bush({ width: 90, leaf: '#8fc592' })],
    [40, 1320, pine({ height: 150, leaf: pale })],
    [250, 1318, pine({ height: 120, leaf: dark })],
    [140, 1324, pine({ height: 170, leaf: dark })],
    [700, 1290, tree({ height: 190, leaf: dark })],
    [600, 1318, pine({ height: 130, leaf: pale })],
    [50, 1020, pine({ height: 170, leaf: dark })],
    [420, 1080, pine({ height: 130, leaf: pale })],
    [300, 880, snag({ height: 150, wood: '#cba791' })],
    [380, 890, mushroom({ height: 56 })],
    [600, 880, mushroom({ height: 90, cap: '#bda9e8' })],
    [700, 930, pine({ height: 180, leaf: dark })],
    [640, 900, pine({ height: 120, leaf: pale })],
    [36, 720, pine({ height: 180, leaf: dark })],
    [230, 870, bush({ width: 80, leaf: '#8fc592' })],
    [300, 556, lily()],
    [420, 570, lily('#a6d48c', ''), { scale: 0.8 }],
    [510, 600, mushroom({ height: 80, cap: '#fbc983' })],
    [220, 590, sign(), { scale: 0.74 }],
    [90, 560, pine({ height: 170, leaf: pale })],
    [40, 600, pine({ height: 130, leaf: dark })],
    [712, 640, tree({ height: 180, leaf: dark, seed: 9 })],
    [712, 420, pine({ height: 170, leaf: pale })],
    [300, 352, mushroom({ height: 180, cap: '#bda9e8', door: '#c98f63' })],
    [404, 352, mushroom({ height: 90 })],
    [216, 344, mushroom({ height: 70, cap: '#fbc983' })],
    [470, 340, pine({ height: 130, leaf: dark })],
    [540, 330, pine({ height: 160, leaf: pale })],
    [700, 200, pine({ height: 190, leaf: dark })],
    [620, 180, pine({ height: 130, leaf: pale })],
    [40, 210, tree({ height: 180, leaf: dark, seed: 2 })],
    [40, 430, pine({ height: 130, leaf: pale })],
  ],
  movers: () => [
    mover(
      'singer',
      'page',
      450,
      886,
      tree({ height: 190, leaf: pale, seed: 3 }) + put(0, -118, hummer('#4f8f74', 0.9)),
      { sway: [1.4, 4.6] },
    ),
    notes('page', 500, 790, { size: 0.8 }),
    watcher('page', 300, 880, 150, '#cba791'),
    fireflies(
      'page',
      [
        [210, 1050],
        [560, 560],
        [330, 250],
        [640, 800],
      ],
      '#fdfbe0',
    ),
    shadows('page', [
      [200, 700],
      [620, 220],
    ]),
  ],
};
