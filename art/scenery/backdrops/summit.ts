/** The pinnacle's arena from close by, with a stone that is wide enough for all ten fighters. */
import { put } from '../draw';
import { goat } from '../folk';
import { mover } from '../living';
import { clouds, pennant } from '../moving';
import { cloudBank, peak } from '../nature';
import { mast, needle, pinnacle, stage } from './pinnacle';

const masts = [
  [262, 628],
  [488, 628],
];

/** The jury stands between the flags: at the sides, the pets and the edge of the screen would hide it. */
const JURY = { judge: { x: 338, y: 522 }, doubter: { x: 418, y: 544 } };

export const summit = {
  sky: pinnacle.sky,
  far: () =>
    put(150, 560, peak({ width: 420, height: 290, stone: '#b9bfe8', lean: 4 })) +
    put(610, 560, peak({ width: 380, height: 220, stone: '#c6c6ec', lean: -3 })) +
    put(390, 560, peak({ width: 300, height: 160, stone: '#cfcdf0' })) +
    cloudBank(520, '#eceafa', 2) +
    cloudBank(566, '#ffffff', 3) +
    put(JURY.judge.x, 640, needle(640 - JURY.judge.y, 46)) +
    put(JURY.doubter.x, 640, needle(640 - JURY.doubter.y, 44)),
  stage: () =>
    cloudBank(606, '#e3e3f8', 4) +
    cloudBank(660, '#f7f6fe', 5) +
    put(375, 806, stage(), { scale: 1.62 }) +
    masts.map(([at, down]) => put(at, down, mast())).join(''),
  front: () =>
    cloudBank(1130, '#dde2f8', 2) +
    cloudBank(1178, '#ffffff', 7) +
    cloudBank(1236, '#e6e9fb', 3) +
    cloudBank(1300, '#d3d9f5', 5),
  movers: () => [
    clouds('sky', [
      [120, 150, 230],
      [430, 330, 190],
    ]),
    mover('judge', 'far', JURY.judge.x, JURY.judge.y + 2, put(0, 0, goat(7), { scale: 0.62 }), { bob: [3, 2.4] }),
    mover('doubter', 'far', JURY.doubter.x, JURY.doubter.y + 2, put(0, 0, goat(2), { scale: 0.62 }), {
      bob: [3, 2.8],
      phase: 0.5,
    }),
    masts.map(([at, down], i) =>
      pennant('stage', at, down - 150, i % 2 ? '#f58f8a' : '#8fb9e8', { size: 1.3, name: `flag-${i + 1}` }),
    ),
  ],
};
