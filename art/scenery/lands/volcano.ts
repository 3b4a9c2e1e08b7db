/** A land with a volcano that wears a plaster. */
import { at, ridge, sky, stroke } from '../draw';
import { mover } from '../living';
import { bubbles, clouds, smoke } from '../moving';
import { rock, shadow, snag } from '../nature';
import { lavaPool, marshmallow, volcanoPeak } from '../peaks';
import { bone, steps } from '../trifles';
import { floor } from './ground';

const ash = '#d8b3c0';
const basalt = '#b797c4';

export const volcano = {
  sky: () => sky('#f7b09c', '#ffedb8'),
  far: () =>
    at(410, 576, volcanoPeak(), { reach: 330 }) +
    at(1010, 576, volcanoPeak({ plaster: false }), { scale: 0.6, reach: 330 }) +
    ridge(
      [
        [0, 536],
        [240, 560],
        [520, 532],
        [820, 564],
        [1040, 528],
      ],
      '#ecc0b8',
      { rim: '#cd938f' },
    ),
  middle: () =>
    ridge(
      [
        [0, 604],
        [240, 586],
        [500, 616],
        [760, 588],
        [1000, 612],
      ],
      '#dfb0b4',
      { rim: '#bd848f' },
    ) +
    at(54, 640, rock({ stone: basalt, width: 200, height: 220 })) +
    at(170, 644, rock({ stone: '#c6a8cf', width: 120, height: 96 })) +
    at(286, 636, snag({ wood: '#b08a9c', height: 220 })) +
    at(690, 644, rock({ stone: basalt, width: 230, height: 170 })) +
    at(576, 646, rock({ stone: '#c6a8cf', width: 110, height: 74 })) +
    at(850, 640, snag({ wood: '#b08a9c', height: 270 }), { flip: true }) +
    at(1050, 644, rock({ stone: basalt, width: 210, height: 190 })),
  ground: () =>
    floor({
      ground: ash,
      road: '#f7dfcd',
      seed: 18,
      brink: 'crag',
      life: [bone('#f9e6e2'), steps('#cfaabb'), steps('#cfaabb'), bone('#f9e6e2')],
      texture: stroke('M-24 -6L-8 2L4 -5L20 4M-8 2L-12 14', '#b98aa2', 4),
      marks: [rock({ stone: '#cda6c4', width: 58, height: 34 }), rock({ stone: '#cda6c4', width: 44, height: 26 })],
    }) +
    at(440, 664, lavaPool()) +
    at(520, 662, shadow(30)) +
    at(560, 1080, lavaPool(), { scale: 1.2 }) +
    at(120, 1160, lavaPool(), { scale: 0.8 }),
  front: () =>
    [
      [30, 270],
      [400, 170],
      [740, 280],
      [1040, 180],
    ]
      .map(([x, width]) => at(x, 1346, rock({ stone: '#bd9cc6', width, height: width * 0.42 })))
      .join(''),
  movers: () => [
    clouds(
      'sky',
      [
        [120, 220, 220],
        [700, 180, 230],
        [1010, 280, 240],
      ],
      ['#fbd9c8', '#f0b9b0'],
    ),
    smoke('far', 420, 316, { size: 2.4, fill: '#f3cbd0' }),
    bubbles('ground', 440, 652, '#ffc27a'),
    bubbles('ground', 560, 1066, '#ffc27a', { size: 1.2, name: 'blob' }),
    mover('marshmallow', 'ground', 520, 662, marshmallow(), { sway: [3, 3.6] }),
  ],
};
