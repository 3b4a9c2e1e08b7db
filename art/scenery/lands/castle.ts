/** A castle yard with washing on a line, and a guard with a nest in his helmet. */
import { guard, nestling } from '../beasts';
import { at, box, ridge, sky, solid, stroke } from '../draw';
import { mover } from '../living';
import { clouds, pennant } from '../moving';
import { bush, flower, shadow, tuft } from '../nature';
import { banner, barrel, lamp, pane, tower, wall } from '../things';
import { blooms, lostSock, mole, snail } from '../trifles';
import { line, washing } from '../washing';
import { floor } from './ground';

const lawn = '#c9e9a8';
/** The two posts of the washing line. */
const posts: [number[], number[]] = [
  [134, 402],
  [616, 424],
];
const far = { stone: '#dfe4f1', roof: '#b3c8ee' };

export const castle = {
  sky: () => sky('#9ccdf7', '#fff2df'),
  far: () =>
    ridge(
      [
        [0, 500],
        [200, 460],
        [420, 490],
        [640, 450],
        [860, 490],
        [1040, 470],
      ],
      '#cdeacb',
      { rim: '#a3cfae' },
    ) +
    at(250, 576, tower({ ...far, height: 330, width: 84 })) +
    at(510, 576, tower({ ...far, height: 430, width: 104, mast: true, windows: 2 })) +
    at(960, 576, tower({ ...far, height: 350, width: 90, windows: 2 })) +
    at(0, 596, wall({ width: 1200, height: 130, stone: '#dbe0ee', endless: true }), { reach: 0 }),
  middle: () =>
    at(0, 652, wall({ width: 1200, height: 130, stone: '#f3e5d0', endless: true }), { reach: 0 }) +
    solid('M300 654V590A64 64 0 0 1 428 590V654Z', '#b9889a', {
      cast: [-14, 0],
      detail: stroke('M332 660V500M364 660V500M396 660V500M290 592H440M290 630H440', '#e0bfb8', 7),
    }) +
    at(74, 652, tower({ stone: '#f7ead8', roof: '#82b6ee', height: 420, width: 136, windows: 2, mast: true })) +
    at(672, 652, tower({ stone: '#f7ead8', roof: '#f79f86', height: 360, width: 126, windows: 2 })) +
    line(...posts) +
    at(246, 556, banner('#82b6ee'), { scale: 0.62 }) +
    at(482, 556, banner('#f79f86'), { scale: 0.62 }) +
    at(1000, 652, tower({ stone: '#f7ead8', roof: '#82b6ee', height: 430, width: 136, windows: 2 })) +
    pane(840, 620, 50, 70),
  ground: () =>
    floor({
      ground: lawn,
      road: '#fbf0da',
      seed: 21,
      low: '#bfe49c',
      life: [blooms(), lostSock(), blooms('#ffdfe8'), snail(), blooms(), mole()],
      stones: solid(box(-26, -9, 52, 18, 8), '#f2e2c6', { cast: [0, 4], rim: '#dcc4a4', width: 2.5 }),
      marks: [bush({ width: 54 }), tuft('#b0dc90'), flower()],
    }) +
    at(566, 670, shadow(60) + barrel()) +
    at(456, 666, shadow(50) + guard()) +
    at(210, 670, shadow(44) + lamp()) +
    at(1100, 670, barrel()),
  front: () =>
    [
      [30, 290],
      [740, 300],
      [1040, 190],
    ]
      .map(([x, width]) => at(x, 1344, bush({ width, leaf: '#a6d88c', seed: x + 2 })))
      .join(''),
  movers: () => [
    clouds('sky', [
      [200, 190, 240],
      [620, 150, 220],
      [1000, 170, 260],
    ]),
    pennant('far', 510, 104, '#f9bdb2', { name: 'far-flag' }),
    pennant('middle', 74, 190, '#f7a08f'),
    washing('middle', ...posts),
    mover('nestling', 'ground', 456, 548, nestling(), { bob: [3, 1.4] }),
  ],
};
