/** The abyss, where souls queue before a slow clerk. */
import { light } from '../../style';
import { awning } from '../buildings';
import { box, curve, ellipse, flat, oval, put, sized, solid, stroke } from '../draw';
import { figure, imp, soul } from '../folk';
import { mover } from '../living';
import { bubbles, flames, snores } from '../moving';
import { patches } from '../terrain';
import { shade } from '../tint';

const cave = '#b283b4';
const ground = '#dcb0c6';
const lava = '#ffb070';

const teeth = (list: number[][], fill: string) =>
  list
    .map(([x, wide, long]) =>
      put(x, -10, solid(sized('M-1 0Q-.3 .5 0 1Q.3 .5 1 0Z', wide, long), fill, { cast: [wide * 0.3, 0] })),
    )
    .join('');

/** The queue folds back and forth between ropes: [y, size, where it begins, where it ends]. */
const rows = [
  [606, 0.5, 300, 690],
  [690, 0.68, 620, 90],
  [800, 0.9, 110, 450],
];
const waiting = rows.flatMap(([y, scale, from, to], row) => {
  const count = Math.round(Math.abs(to - from) / (scale * 82));
  return Array.from({ length: count + 1 }, (_, i) => ({
    x: Math.round(from + ((to - from) * i) / count),
    y,
    scale,
    hat: (i * 3 + row) % 7 < 4 ? (i * 3 + row) % 4 : 0,
  }));
});
/** Souls in the queue that hop impatiently. */
const restless = new Set(waiting.map(({ x }, i) => (x < 430 && i % 4 === 1 ? i : null)).filter((i) => i !== null));

const ropes = rows.slice(1).map(([y, scale]) => {
  const posts = [60, 220, 380, 540].map((x) => [x, y + 16 * scale]);
  return (
    posts
      .map(([x, at], i) =>
        i
          ? stroke(
              `M${posts[i - 1][0]} ${at - 52 * scale}Q${x - 80} ${at - 26 * scale} ${x} ${at - 52 * scale}`,
              '#f08f9c',
              7 * scale,
            )
          : '',
      )
      .join('') +
    posts
      .map(([x, at]) =>
        put(
          x,
          at,
          solid('M-5 0V-54H5V0Z', '#ffd36b', { cast: [3, 0], width: 2.5 }) +
            solid(ellipse(0, -58, 8), '#ffe7a4', { cast: [2, 2], width: 2.5 }),
          {
            scale,
          },
        ),
      )
      .join('')
  );
});

const booth = () =>
  solid('M-104 0V-250H104V0Z', '#8d6590', { cast: [-14, 0] }) +
  put(10, -70, imp(), { scale: 1.12 }) +
  solid(box(-122, -84, 244, 92, 8), '#d99a86', {
    cast: [16, 0],
    detail: stroke('M-44 -70V14M44 -70V14', shade('#d99a86', 0.2), 5),
  }) +
  solid(box(-134, -96, 268, 24, 8), '#f3c3a4', { cast: [0, 9] }) +
  [-112, 112].map((x) => solid(box(x - 8, -262, 16, 180, 4), '#d99a86', { cast: [5, 0] })).join('') +
  awning(-134, 134, -262, 44, ['#f08f9c', '#fff1e0'], 7) +
  solid(box(-64, -352, 128, 84, 12), '#6d4a78', { cast: [6, 8] }) +
  figure('3', 0, -288, 62, '#ffd36b') +
  put(
    -78,
    -96,
    solid('M-22 0Q-20 -24 0 -24Q20 -24 22 0Z', '#ffd36b', { cast: [5, 3], width: 2.5 }) +
      solid(ellipse(0, -27, 4.5), '#fff0c0', { cast: [1, 1], width: 2 }),
  );

const machine = () =>
  solid(box(-18, -110, 36, 112, 6), '#a98cc0', { cast: [9, 0] }) +
  solid('M-46 4Q0 -18 46 4Z', '#a98cc0', { cast: [8, 3] }) +
  solid(box(-72, -250, 144, 156, 26), '#f07f8c', { cast: [14, 12] }) +
  solid(box(-48, -228, 96, 44, 10), '#fff1e0', { cast: [0, 5] }) +
  stroke('M-26 -206H26', '#f07f8c', 7) +
  solid(box(-44, -160, 88, 18, 8), '#6d4a78', { cast: [0, -4] });

const ticket = () =>
  solid('M-36 0H36C40 40 22 60 34 104L18 94L4 108L-10 94L-26 106C-40 66 -30 40 -36 0Z', '#fffaf0', { cast: [6, 4] }) +
  figure('99998', 1, 50, 18);

const torches = [
  [62, 430],
  [700, 400],
];
const torch =
  solid('M-18 0H18L8 66Q0 72 -8 66Z', '#d99a86', { cast: [8, 0] }) +
  solid(box(-24, -8, 48, 15, 6), '#a98cc0', { cast: [5, 4] });

const hall = () =>
  `<rect width="750" height="1334" fill="${cave}"/>` +
  (
    [
      [360, 500, 440, 400, '#c795bb'],
      [370, 500, 350, 320, '#e0a8b8'],
      [380, 520, 266, 240, '#f3bfae'],
      [386, 540, 180, 160, '#fbd7ab'],
    ] as const
  )
    .map(([x, y, rx, ry, fill], i) => flat(curve(oval(x, y, rx, ry, 13, 0.12, i + 3), true), fill))
    .join('') +
  teeth(
    [
      [60, 80, 330],
      [190, 60, 200],
      [330, 50, 130],
      [470, 56, 170],
      [600, 70, 240],
      [710, 70, 360],
    ],
    shade(cave, 0.06),
  ) +
  flat('M-10 560Q200 530 420 548T760 540V700H-10Z', lava) +
  stroke('M-10 560Q200 530 420 548T760 540', shade(lava, 0.4), 4) +
  stroke('M120 574h80M330 566h60M520 572h90', '#ffe7a4', 6) +
  torches.map(([x, y]) => put(x, y, torch)).join('') +
  solid('M-10 604Q120 576 300 586T760 572V1500H-10Z', ground, { cast: [0, -12], tone: light(ground, 0.4) }) +
  waiting.map(({ x, y, scale, hat }, i) => (restless.has(i) ? '' : put(x, y, soul(hat), { scale }))).join('') +
  ropes.join('') +
  flat(ellipse(600, 836, 160, 20), '#6b3f66', 'fill-opacity=".18"') +
  put(590, 832, booth()) +
  flat(ellipse(112, 1042, 90, 16), '#6b3f66', 'fill-opacity=".18"') +
  put(110, 1036, machine(), { scale: 1.05 }) +
  patches(
    [
      [330, 930, 120],
      [600, 1010, 170],
      [300, 1130, 150],
      [560, 1210, 130],
    ],
    shade(ground, 0.07),
  ) +
  [
    [250, 1010],
    [470, 950],
    [420, 1090],
    [660, 1120],
    [180, 1230],
    [480, 1280],
  ]
    .map(([x, y]) => stroke(`M${x - 20} ${y}l14 7l12 -6l18 8`, shade(ground, 0.24), 4))
    .join('');

export const abyss = {
  hall,
  movers: () => [
    [...restless].map((i) =>
      mover(
        `soul-${i}`,
        'hall',
        waiting[i].x,
        waiting[i].y - 4,
        put(0, 0, soul(waiting[i].hat), { scale: waiting[i].scale }),
        {
          bob: [4, 1.1 + (i % 3) * 0.2],
          phase: (i % 5) / 5,
        },
      ),
    ),
    mover('ticket', 'hall', 110, 876, ticket(), { sway: [3, 3.6] }),
    snores('hall', 626, 690, { size: 0.8, paint: '#ffe9f2' }),
    bubbles('hall', 180, 566, '#ffc99a'),
    bubbles('hall', 400, 560, '#ffc99a', { name: 'blob' }),
    torches.map(([x, y], i) => flames('hall', x, y - 4, undefined, { size: 2, name: `torch-${i + 1}` })),
  ],
};
