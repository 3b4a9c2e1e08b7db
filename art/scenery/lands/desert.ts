/** A desert of sugar, with ants. */
import { at, ellipse, flat, ridge, sky, stroke } from '../draw';
import { mover } from '../living';
import { clouds, glints } from '../moving';
import { cactus, rock, shadow } from '../nature';
import { ants, cookie, cubes, lolly, sprinkles, sundae } from '../sweets';
import { steps } from '../trifles';
import { floor } from './ground';

const sugar = '#fde2b0';

export const desert = {
  sky: () =>
    sky('#ffcf9f', '#fff6d4') + flat(ellipse(196, 200, 84), '#fff6cf') + flat(ellipse(196, 200, 64), '#ffe994'),
  far: () =>
    ridge(
      [
        [0, 490],
        [130, 400],
        [260, 350],
        [400, 470],
        [560, 500],
        [760, 420],
        [920, 370],
        [1060, 450],
      ],
      '#ffd9b8',
      { cast: [70, -4], rim: '#ecb495', tone: '#fbc5a6' },
    ) +
    ridge(
      [
        [0, 556],
        [240, 516],
        [440, 566],
        [680, 506],
        [900, 562],
        [1080, 532],
      ],
      '#ffe2b6',
      { cast: [50, -6], rim: '#eabf8e', tone: '#fbce9e' },
    ),
  middle: () =>
    at(500, 596, sundae(), { scale: 1.35, reach: 200 }) +
    ridge(
      [
        [0, 596],
        [220, 616],
        [420, 578],
        [660, 612],
        [900, 576],
        [1090, 616],
      ],
      '#ffdfa6',
      { cast: [40, -8], rim: '#e2b47c', tone: '#f9ca8e' },
    ) +
    at(300, 640, lolly({ height: 150, candy: '#a9dcf2' })) +
    at(800, 638, cactus({ height: 210, bloom: '#ffd36b' })) +
    at(930, 640, cookie(1.6)) +
    at(1070, 640, rock({ stone: '#f7c7a2', width: 150, height: 96 })),
  ground: () =>
    floor({
      ground: sugar,
      road: '#fff4d8',
      seed: 9,
      brink: 'soft',
      life: [steps('#f5d7a6'), cubes(1), sprinkles(5, 46), steps('#f5d7a6'), sprinkles(2, 46)],
      texture: stroke('M-30 0Q-8 -14 10 -3Q18 2 32 0', '#e8bf85', 4),
      marks: [cubes(1), sprinkles(1, 40), cubes(2), sprinkles(3, 40), cubes(1)],
    }) + at(400, 668, shadow(90) + cubes(3), { scale: 1.2 }),
  front: () =>
    [
      [30, 280],
      [400, 190],
      [740, 270],
      [1050, 190],
    ]
      .map(([x, width]) => at(x, 1346, rock({ stone: '#fbd3a2', width, height: width * 0.36 })))
      .join(''),
  movers: () => [
    clouds(
      'sky',
      [
        [520, 160, 260],
        [960, 250, 200],
      ],
      ['#fff6e8', '#ffdcbc'],
    ),
    mover('lolly', 'middle', 70, 634, lolly({ height: 270 }), { sway: [1.4, 4.6] }),
    mover('cactus', 'middle', 196, 640, cactus({ height: 180, hat: true }), { sway: [2.2, 2.8] }),
    mover('green-lolly', 'middle', 704, 640, lolly({ height: 230, candy: '#c8e89c' }), {
      sway: [1.4, 5.2],
      phase: 0.4,
    }),
    mover('ants', 'ground', 520, 668, ants(), { drift: 9 }),
    glints(
      'ground',
      [
        [388, 640],
        [424, 612],
        [404, 650],
      ],
      { size: 14 },
    ),
  ],
};
