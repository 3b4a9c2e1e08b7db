/** The post office, with a pigeon in every pigeonhole. */
import { light } from '../../style';
import { awning } from '../buildings';
import { box, edge, ellipse, flat, overscan, put, solid, stroke } from '../draw';
import { pigeon } from '../folk';
import { mover } from '../living';
import { bell, slabs } from '../room';
import { shade } from '../tint';

const wall = '#fbe9c9';
const wood = '#dba878';
const red = '#f4a39b';

const letter = (fill = '#fffaf0', wide = 60) =>
  solid(box(-wide / 2, -wide * 0.66, wide, wide * 0.66, 4), fill, {
    cast: [5, 5],
    width: 2.5,
    detail: stroke(
      `M${-wide / 2} ${-wide * 0.64}L0 ${-wide * 0.26}L${wide / 2} ${-wide * 0.64}`,
      shade(fill, 0.28),
      3.5,
    ),
  }) + flat(ellipse(0, -wide * 0.28, wide * 0.08), red);
const parcel = (wide: number, high: number, paper = '#e2b888', band = red) =>
  solid(box(-wide / 2, -high, wide, high, 5), paper, {
    cast: [wide * 0.14, 6],
    detail: stroke(`M0 ${-high}V0M${-wide / 2} ${-high * 0.55}H${wide / 2}`, band, 9),
  }) +
  solid(
    `M0 ${-high}C-26 ${-high - 24} -30 ${-high + 2} 0 ${-high}C26 ${-high - 24} 30 ${-high + 2} 0 ${-high}Z`,
    band,
    { cast: [3, 3], width: 2.5 },
  );

/** The pigeonholes, column by column, row by row. */
const grid = { left: 92, top: 250, wide: 114, high: 112, columns: 5, rows: 4 };
const hole = (column: number, row: number) => [
  grid.left + (column + 0.5) * grid.wide,
  grid.top + (row + 1) * grid.high - 14,
];
/** The pigeons in their holes: column, row and colour of the coat. */
const staff = [
  [0, 0, '#c6d2ea'],
  [2, 0, '#e9cfe0'],
  [4, 1, '#c6d2ea'],
  [1, 1, '#d9d3c6'],
  [3, 2, '#c9dfd0'],
  [0, 3, '#e9cfe0'],
  [2, 2, '#c6d2ea'],
  [4, 3, '#d9d3c6'],
] as const;
const lively = 4;
function bird([column, row, coat]: (typeof staff)[number], i: number) {
  const [x, y] = hole(column, row);
  return [x, y, put(0, 0, pigeon(coat, i % 3 === 1 ? '#fffaf0' : ''), { scale: 0.88, flip: i % 2 === 1 })] as const;
}

const wallOfPost = () =>
  solid(box(grid.left - 22, grid.top - 24, grid.columns * grid.wide + 44, grid.rows * grid.high + 44, 12), wood, {
    cast: [12, 10],
  }) +
  Array.from({ length: grid.columns * grid.rows }, (_, i) => {
    const [column, row] = [i % grid.columns, Math.floor(i / grid.columns)];
    const [x, y] = hole(column, row);
    const empty = !staff.some(([c, r]) => c === column && r === row);
    return (
      solid(box(x - 49, y - 92, 98, 98, 9), '#a97f86', { cast: [-9, -7], width: 2.5 }) +
      (empty
        ? (
            [
              [-18, -8, '#fffaf0'],
              [4, 5, '#d9ecfb'],
              [14, 14, '#ffe3dc'],
            ] as const
          )
            .slice(0, 1 + (i % 3))
            .map(([at, turn, fill]) => put(x + at, y + 2, letter(fill, 50), { turn }))
            .join('')
        : '')
    );
  }).join('') +
  staff
    .slice(lively)
    .map((one, i) => {
      const [x, y, drawn] = bird(one, i + lively);
      return put(x, y, drawn);
    })
    .join('');

const horn = () =>
  stroke('M-44 0A30 30 0 1 1 16 0A30 30 0 1 1 -44 0M-14 -30H50', edge('#ffd36b'), 19) +
  stroke('M-44 0A30 30 0 1 1 16 0A30 30 0 1 1 -44 0M-14 -30H50', '#ffd36b', 13) +
  solid('M44 -38L84 -58V-2L44 -22Z', '#ffd36b', { cast: [4, 6] });

const counter = () =>
  solid(box(40, 880, 670, 190, 12), red, {
    cast: [22, 0],
    detail: [0, 1, 2, 3].map((i) => stroke(box(72 + i * 158, 908, 132, 130, 12), light(red, 0.4), 6)).join(''),
  }) + solid(box(12, 846, 726, 46, 13), '#f6c993', { cast: [0, 14] });
const scales = () =>
  solid('M-52 0L-40 -16H40L52 0Z', '#8fa9c9', { cast: [6, 4] }) +
  solid(box(-34, -74, 68, 60, 12), '#a9c3de', { cast: [8, 6] }) +
  solid(ellipse(0, -44, 21), '#fffaf0', { cast: [3, 3], width: 2.5 }) +
  stroke('M0 -44L12 -56', '#f2837f', 4) +
  solid(box(-58, -90, 116, 14, 6), '#8fa9c9', { cast: [0, 5] });

const room = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + overscan}" fill="${wall}"/>` +
  [0, 1, 2, 3, 4, 5, 6].map((i) => flat(`M${i * 110} ${-overscan}h55V800h-55Z`, light(wall, 0.4))).join('') +
  awning(-10, 760, 96, 62, [red, '#fff5de'], 11) +
  solid(box(-20, 40, 790, 62, 8), wood, { cast: [0, 14] }) +
  put(385, 84, solid(ellipse(-10, -14, 62, 48), '#fff5de', { cast: [6, 7] }) + put(-2, -2, horn(), { scale: 0.66 })) +
  wallOfPost() +
  slabs(806, '#f0d3bd');

/** The letters and parcels on the counter. */
const desk = () =>
  counter() +
  put(118, 850, scales()) +
  put(118, 760, parcel(76, 50)) +
  put(284, 850, bell(), { scale: 0.72 }) +
  put(598, 850, parcel(130, 84, '#e8c69a', '#8fb9e8')) +
  put(612, 766, parcel(84, 54)) +
  put(
    430,
    848,
    [0, 1, 2, 3, 4]
      .map((i) =>
        put(
          i % 2 ? 3 : -3,
          -i * 7,
          solid(box(-40, -8, 80, 9, 3), i % 2 ? '#fffaf0' : '#ffe3dc', { cast: [4, 3], width: 2.5 }),
        ),
      )
      .join(''),
  );
const legs = stroke('M-26 0V26H-40M26 0V26H40', shade('#e2b888', 0.46), 8);

export const post = {
  room,
  desk,
  movers: () => [
    staff.slice(0, lively).map((one, i) => {
      const [x, y, drawn] = bird(one, i);
      return mover(`pigeon-${i + 1}`, 'room', x, y, drawn, { bob: [2.5, 1.1 + i * 0.2], phase: i * 0.23 });
    }),
    mover('airmail', 'room', 560, 222, put(0, 0, letter('#fffaf0', 56), { turn: -10 }), {
      rise: {
        path: [
          [0, 0],
          [-110, -14],
          [-240, 12],
          [-400, -10],
        ],
        seconds: 11,
      },
      phase: 0.3,
    }),
    mover('runaway', 'desk', 620, 1148, put(0, -26, legs + parcel(112, 82)), { sway: [4, 1.2], bob: [2, 0.6] }),
    mover('clerk', 'desk', 500, 848, put(0, 0, pigeon('#b8c6e2'), { scale: 1.15, flip: true }), { bob: [2, 1.7] }),
  ],
};
