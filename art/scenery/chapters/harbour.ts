/** Chapter 4: a frozen harbour. */
import { penguin } from '../beasts';
import { curve, oval, put, solid } from '../draw';
import { mover } from '../living';
import { falling, flake, smoke } from '../moving';
import { crystals, pine, rock } from '../nature';
import { blades, bridge, type Chapter, mirrored, patch, river, speck, strewn } from '../terrain';
import { barrel, cottage, crate, igloo, ship, sign, snowman, tower } from '../things';

const ground = '#e6f2fc';
const fir = (height: number) => pine({ height, snow: '#f9fdff', leaf: '#8fcabf' });
const floe = (width: number, seed: number) =>
  solid(curve(oval(0, 0, width / 2, width * 0.17, 8, 0.3, seed), true), '#f6fbff', {
    cast: [0, 8],
    tone: '#c3daf2',
    rim: '#93b4dc',
  });

export const harbour: Chapter = {
  ground,
  cliff: '#b3d3f0',
  paving: '#fff9ec',
  way: mirrored,
  land: () =>
    put(200, 1120, patch(410, 320, '#d8e9f9', 4, 11)) +
    put(280, 290, patch(340, 170, '#d8e9f9', 8)) +
    strewn(4, 40, [speck('#cfe2f5', 10), blades('#c6daf0'), speck('#ffffff', 8)]) +
    river(
      [
        [-40, 816],
        [140, 826],
        [330, 822],
        [480, 818],
        [560, 800],
      ],
      132,
      '#a3d7f2',
      '#ffffff',
    ) +
    put(120, 852, floe(90, 2)) +
    put(470, 856, floe(80, 5)) +
    put(330, 776, floe(70, 3)) +
    river(
      [
        [-40, 520],
        [150, 560],
        [300, 572],
        [460, 566],
        [600, 530],
        [700, 524],
        [800, 520],
      ],
      46,
      '#a3d7f2',
      '#ffffff',
    ),
  bridges: () => put(590, 524, bridge(108), { turn: 4 }) + put(144, 820, bridge(172), { turn: -3 }),
  things: () => [
    [120, 1160, cottage({ roof: '#8fb4ea', wall: '#fbf3ea' }), { scale: 0.92 }],
    [290, 1150, igloo(), { scale: 0.8 }],
    [60, 1270, barrel(), { scale: 0.8 }],
    [110, 1282, crate(), { scale: 0.8 }],
    [230, 1260, snowman(), { scale: 0.62 }],
    [430, 1100, fir(130)],
    [40, 1040, fir(160)],
    [700, 1300, fir(190)],
    [600, 1320, rock({ stone: '#bfd0ea', snow: '#fbfeff', width: 90, height: 44 })],
    [692, 890, tower({ height: 230, width: 80, stone: '#fff5ee', roof: '#f58f86', windows: 2 }), { scale: 0.9 }],
    [560, 900, penguin(), { scale: 0.7 }],
    [606, 892, penguin(), { scale: 0.6 }],
    [712, 1040, fir(130)],
    [712, 660, fir(130)],
    [40, 640, fir(150)],
    [250, 520, igloo(), { scale: 0.66 }],
    [656, 452, sign(), { scale: 0.66 }],
    [90, 500, crystals({ height: 100 })],
    [320, 350, crystals({ height: 170 })],
    [426, 352, crystals({ height: 90, fill: '#cfd0fa' })],
    [222, 350, crystals({ height: 110, fill: '#cfd0fa' })],
    [520, 340, fir(130)],
    [712, 400, fir(160)],
    [690, 210, fir(190)],
    [40, 230, fir(180)],
    [40, 430, rock({ stone: '#bfd0ea', snow: '#fbfeff', width: 90, height: 50 })],
    [600, 190, rock({ stone: '#bfd0ea', snow: '#fbfeff', width: 100, height: 56 })],
  ],
  movers: () => [
    mover('ship', 'page', 270, 866, put(0, 0, ship(), { scale: 0.66 }), { bob: [3, 4], sway: [2, 5] }),
    mover('boat', 'page', 440, 846, put(0, 0, ship({ stripe: '#8fb9e8' }), { scale: 0.4, flip: true }), {
      bob: [3, 3.4],
      sway: [3, 4.4],
    }),
    mover('acrobat', 'page', 300, 1256, put(0, 0, snowman({ upside: true }), { scale: 0.5 }), { sway: [3, 2.6] }),
    [
      [380, 0.7],
      [430, 0.62],
      [476, 0.56],
    ].map(([x, scale], i) =>
      mover(`penguin-${i + 1}`, 'page', x, 520, put(0, 0, penguin(), { scale }), { sway: [4, 1.8], phase: i * 0.3 }),
    ),
    smoke('page', 327, 1036, { size: 0.7 }),
    falling('page', 'flake', flake, { count: 10, deep: 1370, seconds: 26 }),
  ],
};
