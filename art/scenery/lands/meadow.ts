/** Farmland with a sleeping hill. */
import { at, ellipse, flat, put, ridge, sky, solid } from '../draw';
import { sleeper } from '../faces';
import { haystack } from '../farmyard';
import { mover } from '../living';
import { clouds, grazer, smoke, snores } from '../moving';
import { bush, flower, shadow, tree, tuft } from '../nature';
import { cottage, fence, sails, sign, windmill } from '../things';
import { blooms, mole, snail } from '../trifles';
import { floor } from './ground';

const grass = '#c1e892';
const hair = { leaf: '#b4e0a4', wood: '#cdbb9f' };

/** The hill that sleeps; its foot is hidden by the land in front. */
const hill = () =>
  put(-52, -238, tree({ ...hair, height: 62, seed: 3 })) +
  put(46, -236, tree({ ...hair, height: 70, seed: 4 })) +
  put(-4, -248, tree({ ...hair, height: 84 })) +
  solid('M-290 40C-160 -40 -140 -140 -76 -222Q0 -286 76 -222C140 -140 170 -40 290 40Z', '#c6ebac', {
    cast: [26, 4],
    rim: '#98cb8c',
  }) +
  put(2, -166, sleeper('#6fae78', '#f9c9b4', 1.05));

export const meadow = {
  sky: () =>
    sky('#9cdaf8', '#eaf8ea') + flat(ellipse(612, 168, 62), '#fff3b8') + flat(ellipse(612, 168, 46), '#ffe58c'),
  far: () =>
    ridge(
      [
        [0, 470],
        [150, 440],
        [300, 490],
        [560, 500],
        [760, 440],
        [960, 410],
        [1100, 470],
      ],
      '#cdeec6',
      { rim: '#a5d3ae' },
    ) +
    ridge(
      [
        [0, 560],
        [200, 546],
        [420, 556],
        [620, 548],
        [860, 520],
        [1050, 560],
      ],
      '#c6ebac',
      { cast: [26, -4], rim: '#98cb8c' },
    ),
  middle: () =>
    ridge(
      [
        [0, 616],
        [150, 590],
        [330, 622],
        [560, 602],
        [780, 582],
        [1000, 612],
      ],
      '#b9e48f',
      { rim: '#8cc474' },
    ) +
    at(612, 622, windmill({ height: 270 })) +
    at(152, 626, cottage({ width: 156, height: 172 })) +
    at(26, 636, tree({ height: 270, seed: 2 })) +
    at(300, 640, haystack(), { scale: 0.8 }) +
    at(398, 642, bush({ width: 108, seed: 3 })) +
    at(716, 644, bush({ width: 150, seed: 4, berries: '#ff9d8c' })) +
    at(860, 636, tree({ height: 280, seed: 7 })) +
    at(960, 638, tree({ height: 200, seed: 8, leaf: '#b9e48f' })) +
    at(1090, 644, bush({ width: 130, seed: 6 })),
  ground: () =>
    at(452, 646, fence({ posts: 4 })) +
    floor({
      ground: grass,
      road: '#f6e7bb',
      seed: 3,
      life: [blooms(), mole(), blooms('#ffdfe8'), snail(), blooms(), blooms('#ffffff')],
      marks: [flower(), tuft('#a9dc7e'), flower('#ffd0dc'), tuft('#a9dc7e'), flower(), flower('#ffffff', '#ffd36b')],
    }) +
    at(512, 670, shadow(64) + sign()) +
    at(1010, 670, shadow(70)),
  front: () =>
    [
      [40, 300],
      [378, 190],
      [720, 310],
      [1030, 200],
    ]
      .map(([x, width]) => at(x, 1342, bush({ width, leaf: '#a2da78', seed: x })))
      .join('') +
    at(214, 1040, tuft('#9fd676', 1.25)) +
    at(650, 1052, tuft('#9fd676', 1.1)),
  movers: () => [
    clouds('sky', [
      [170, 220, 250],
      [480, 300, 170],
      [930, 190, 280],
    ]),
    mover('hill', 'far', 396, 640, hill(), { bob: [3, 5] }),
    snores('far', 470, 404),
    smoke('middle', 197, 440),
    mover('sails', 'middle', 612, 426, sails(), { turn: 9 }),
    grazer('middle', 614, 360, { scale: 0.95 }),
    grazer('ground', 1010, 670, { name: 'grazer' }),
  ],
};
