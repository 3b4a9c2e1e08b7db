/** A snowy land with snowmen that do tricks. */
import { penguin } from '../beasts';
import { at, put, repeatWidth, ridge, sky, stroke } from '../draw';
import { mover } from '../living';
import { clouds, falling, flake, smoke } from '../moving';
import { crystals, peak, pine, rock, shadow } from '../nature';
import { igloo, snowman } from '../things';
import { bone, steps } from '../trifles';
import { floor } from './ground';

const snowy = '#e4f1fc';
const white = { cast: [30, -12], tone: '#cbdff5', rim: '#a3c2e6' };
const fir = (height: number, leaf = '#8fcabf') => pine({ height, leaf, snow: '#f9fdff' });

export const snow = {
  sky: () => sky('#98c9f2', '#f0f7fc'),
  far: () =>
    at(330, 560, peak({ width: 420, height: 300, lean: -3 })) +
    at(120, 566, peak({ width: 380, height: 210, lean: 4 })) +
    at(560, 566, peak({ width: 380, height: 230, lean: -3 })) +
    at(760, 566, peak({ width: 330, height: 170 })) +
    at(980, 560, peak({ width: 440, height: 290, lean: 3 }), { reach: 230 }) +
    ridge(
      [
        [0, 556],
        [260, 520],
        [520, 562],
        [800, 516],
        [1020, 556],
      ],
      '#dcebf9',
      white,
    ),
  middle: () =>
    ridge(
      [
        [0, 616],
        [220, 584],
        [460, 612],
        [700, 582],
        [960, 614],
      ],
      '#e2effb',
      white,
    ) +
    at(56, 634, fir(330)) +
    at(176, 640, fir(220, '#a0d5ca')) +
    at(590, 636, igloo()) +
    at(716, 640, fir(320)) +
    at(850, 636, crystals({ height: 170 })) +
    at(980, 640, fir(240, '#a0d5ca')) +
    at(1080, 636, fir(310)),
  ground: () =>
    floor({
      ground: snowy,
      road: '#fbfdff',
      seed: 12,
      lobe: 110,
      life: [steps('#dbe7f5'), bone(), steps('#dbe7f5'), steps('#dbe7f5')],
      texture: stroke('M-26 0Q-6 -12 10 -3Q18 2 28 0', '#bcd0ea', 4),
      marks: [
        crystals({ height: 44 }),
        rock({ stone: '#fbfeff', width: 80, height: 32 }),
        rock({ stone: '#fbfeff', width: 60, height: 26 }),
      ],
    }) +
    at(306, 666, shadow(80)) +
    at(420, 668, shadow(80) + snowman(), { scale: 0.8 }) +
    at(492, 662, shadow(50), { scale: 0.72 }),
  front: () =>
    [
      [30, 320],
      [400, 210],
      [740, 310],
      [1060, 200],
    ]
      .map(([x, width]) => at(x, 1346, rock({ stone: '#f6fbff', width, height: width * 0.32 })))
      .join(''),
  movers: () => [
    clouds(
      'sky',
      [
        [190, 190, 230],
        [600, 140, 250],
        [1010, 200, 210],
      ],
      ['#f7fbff'],
    ),
    smoke('middle', 638, 488, { fill: '#f7fbff' }),
    falling('middle', 'flake', flake, { count: 12, deep: 620, wide: repeatWidth }),
    mover('acrobat', 'ground', 306, 666, snowman({ upside: true }), { sway: [2.4, 2.6] }),
    mover('penguin', 'ground', 492, 662, put(0, 0, penguin(), { scale: 0.72, flip: true }), { sway: [4, 1.8] }),
  ],
};
