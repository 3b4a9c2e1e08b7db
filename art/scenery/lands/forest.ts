/** A mushroom wood with humming trees. */
import { at, put, ridge, sky } from '../draw';
import { hummer } from '../faces';
import { mover } from '../living';
import { clouds, fireflies, notes, watcher } from '../moving';
import { bush, mushroom, pine, shadow, snag, tree, tuft } from '../nature';
import { lamp, sign } from '../things';
import { blooms, mole, snail } from '../trifles';
import { floor } from './ground';

const moss = '#b3dea0';

export const forest = {
  sky: () => sky('#a2dfcd', '#f6f6d2'),
  far: () =>
    [40, 130, 215, 330, 420, 520, 640, 720, 815, 920, 1010, 1120]
      .map((x, i) =>
        at(x, 566, pine({ leaf: i % 2 ? '#bde6cf' : '#afdfc9', wood: '#c3d2b8', height: 260 + ((i * 67) % 130) })),
      )
      .join('') +
    ridge(
      [
        [0, 546],
        [240, 516],
        [480, 556],
        [720, 524],
        [960, 560],
      ],
      '#bfe6ba',
      { rim: '#95cba6' },
    ),
  middle: () =>
    ridge(
      [
        [0, 606],
        [200, 588],
        [420, 616],
        [640, 590],
        [900, 616],
        [1080, 594],
      ],
      '#a9dba0',
      { rim: '#7dbd8c' },
    ) +
    at(290, 634, mushroom({ height: 240, door: '#c98f63' })) +
    at(456, 640, pine({ height: 310, leaf: '#8bd0ab' })) +
    at(556, 636, mushroom({ height: 136, cap: '#fbc983' })) +
    at(684, 636, snag({ height: 320, wood: '#cba791' })) +
    at(800, 640, pine({ height: 340, leaf: '#8bd0ab' })) +
    at(930, 634, mushroom({ height: 190, cap: '#bda9e8' })) +
    at(1090, 636, tree({ height: 360, leaf: '#9bdca2', seed: 9 })),
  ground: () =>
    floor({
      ground: moss,
      road: '#efe2b8',
      seed: 6,
      life: [snail('#e2b7dd'), blooms('#e9f8ea'), blooms('#ffe4cf'), mole('#b89a7c'), blooms('#e9f8ea')],
      marks: [
        mushroom({ height: 40 }),
        tuft('#98d18e'),
        mushroom({ height: 30, cap: '#fbc983' }),
        tuft('#98d18e'),
        mushroom({ height: 36, cap: '#bda9e8' }),
      ],
    }) +
    at(392, 668, shadow(50) + lamp()) +
    at(860, 670, sign()),
  front: () =>
    [
      [20, 310],
      [390, 200],
      [740, 300],
      [1050, 210],
    ]
      .map(([x, width]) => at(x, 1342, bush({ width, leaf: '#90cf9a', seed: x + 1 })))
      .join('') +
    at(140, 1040, tuft('#8ccb88', 1.25)) +
    at(620, 1050, mushroom({ height: 58 })),
  movers: () => [
    clouds(
      'sky',
      [
        [230, 190, 230],
        [600, 130, 180],
        [960, 210, 260],
      ],
      ['#e9f8ea'],
    ),
    mover(
      'singer',
      'middle',
      76,
      636,
      tree({ height: 420, leaf: '#93d6a2', seed: 3 }) + put(16, -238, hummer('#4f8f74', 2)),
      { sway: [1.2, 5] },
    ),
    notes('middle', 168, 360),
    watcher('middle', 684, 636, 320, '#cba791'),
    fireflies(
      'middle',
      [
        [420, 470],
        [560, 430],
        [860, 460],
        [1010, 420],
      ],
      '#fdfbe0',
    ),
  ],
};
