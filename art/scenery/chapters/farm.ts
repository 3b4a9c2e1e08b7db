/** Chapter 1: farmland with overgrown turnips. */
import { duck } from '../beasts';
import { put } from '../draw';
import { barn, cabbage, haystack, scarecrow, turnip } from '../farmyard';
import { mover } from '../living';
import { grazer, shadows, smoke } from '../moving';
import { bush, flower, tree, tuft } from '../nature';
import { blades, bridge, type Chapter, field, patch, river, strewn, winding } from '../terrain';
import { cottage, fence, sails, sheep, sign, windmill } from '../things';

const ground = '#c5ea99';

export const farm: Chapter = {
  ground,
  paving: '#f8e8bd',
  way: winding,
  land: () =>
    put(560, 1110, patch(420, 330, '#b9e48a', 4, 11)) +
    put(250, 830, patch(430, 170, '#b9e48a', 6, 11)) +
    put(470, 290, patch(330, 150, '#b9e48a', 8)) +
    strewn(3, 40, [
      blades(ground),
      flower('#ffffff', '#ffd36b', 0.7),
      blades(ground),
      flower('#ffd0dc', '#ffb84d', 0.7),
    ]) +
    put(560, 1240, field(250, 110, '#fbe08c', { rows: 6 })) +
    put(330, 850, field(230, 104, '#e2bd90', { rows: 5, plant: cabbage() })) +
    river(
      [
        [-40, 520],
        [60, 524],
        [150, 530],
        [300, 560],
        [460, 574],
        [600, 560],
        [700, 510],
        [800, 500],
      ],
      46,
    ) +
    put(330, 310, field(190, 90, '#d4bbea', { rows: 5 })),
  bridges: () => put(160, 524, bridge(108), { turn: -4 }),
  things: () => [
    [600, 1130, barn(), { scale: 1 }],
    [424, 1092, cottage({ roof: '#82b6ee' }), { scale: 0.72 }],
    [476, 1254, scarecrow(), { scale: 0.9 }],
    [690, 1170, haystack(), { scale: 0.7 }],
    [510, 1166, sheep(), { scale: 0.62 }],
    [330, 1130, tree({ height: 130, seed: 5 })],
    [60, 1300, tree({ height: 170 })],
    [160, 1316, bush({ width: 90 })],
    [712, 1330, tree({ height: 150, seed: 8 })],
    [236, 1110, bush({ width: 70, seed: 3, berries: '#ff9d8c' })],
    [36, 976, tree({ height: 160, seed: 4 })],
    [120, 880, windmill({ height: 200 }), { scale: 0.86 }],
    [120, 712, sheep(), { scale: 0.6 }],
    [480, 800, tree({ height: 110, seed: 9 })],
    [712, 690, tree({ height: 170, seed: 6 })],
    [700, 1010, sign(), { scale: 0.86 }],
    [40, 690, bush({ width: 80, seed: 5 })],
    [260, 510, tree({ height: 96, seed: 2 })],
    [560, 524, cottage(), { scale: 0.62 }],
    [470, 506, bush({ width: 70, seed: 8 })],
    [666, 470, tree({ height: 130, seed: 7 })],
    [40, 420, tree({ height: 160, seed: 3 })],
    [470, 350, turnip(), { scale: 0.96 }],
    [392, 356, turnip(), { scale: 0.46 }],
    [538, 332, turnip(), { scale: 0.42 }],
    [120, 340, fence({ posts: 5 }), { scale: 0.66 }],
    [180, 262, tree({ height: 130, seed: 12 })],
    [50, 230, tree({ height: 180, seed: 10 })],
    [712, 200, tree({ height: 160, seed: 11 })],
    [240, 180, sheep(), { scale: 0.62 }],
    [650, 620, tuft('#a8db7a'), { scale: 0.8 }],
  ],
  movers: () => [
    mover('sails', 'page', 120, 756, put(0, 0, sails(), { scale: 0.86 }), { turn: 9 }),
    [
      [400, 566, 0.62],
      [340, 572, 0.4],
      [300, 568, 0.4],
    ].map(([x, y, scale], i) =>
      mover(`duck-${i + 1}`, 'page', x, y, put(0, 0, duck(), { scale }), {
        bob: [3, 2.4],
        sway: [3, 4.8],
        phase: i * 0.2,
      }),
    ),
    grazer('page', 500, 862, { scale: 0.66, flip: true }),
    smoke('page', 586, 414, { size: 0.6 }),
    shadows('page', [
      [80, 320],
      [560, 980],
    ]),
  ],
};
