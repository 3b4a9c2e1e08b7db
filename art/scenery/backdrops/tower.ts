/** The inside of the tower, with stairs that go on out of sight. */
import { light, mix } from '../../style';
import { box, edge, ellipse, flat, put, solid, stroke } from '../draw';
import { soul } from '../folk';
import { mover } from '../living';
import { dust, flames } from '../moving';
import { lantern, rug } from '../room';
import { shade } from '../tint';
import { snail } from '../trifles';

const wall = '#ded3ee';
const stone = '#f3e6d6';
const wood = '#c98f63';

/** The y of a line round the far wall, which is bent: the middle of the wall is farther away than its sides. */
const bend = (x: number, y: number) => y - 34 * ((x - 375) / 375) ** 2;
const turns = [760, 500, 262, 46];

/** One turn of the stairs, from the lower left to the upper right. It gets paler, the higher it is. */
const flight = (y: number, i: number) => {
  const fill = mix(stone, '#fffdf2', i * 0.24);
  const step = (k: number) => [-20 + k * 56, Math.round(bend(-20 + k * 56, y - k * 12.5))];
  const all = Array.from({ length: 15 }, (_, k) => step(k));
  const below = all.toReversed().map(([x, top]) => [x, top + 46]);
  const under = `M${[...all, ...below].map((spot) => spot.join(' ')).join('L')}Z`;
  return (
    flat(under, mix(shade(wall, 0.16), wall, i * 0.2), 'transform="translate(0 26)"') +
    solid(under, shade(fill, 0.14), { cast: [0, 14], tone: shade(fill, 0.24) }) +
    all.map(([x, top]) => solid(box(x - 3, top - 14, 62, 20, 4), fill, { cast: [0, 7], width: 2.5 })).join('')
  );
};

/** The boarded-up lift. */
const elevator = () =>
  solid('M-92 0V-150A92 92 0 0 1 92 -150V0Z', stone, { cast: [18, 0] }) +
  solid('M-66 0V-142A66 66 0 0 1 66 -142V0Z', '#b9a4cf', { cast: [-10, 0] }) +
  stroke('M0 0V-206', shade('#b9a4cf', 0.36), 5) +
  solid('M-40 -252A40 40 0 0 1 40 -252Z', '#fffaf0', { cast: [4, 4], rim: edge(wood) }) +
  stroke('M0 -254L26 -272', '#f2837f', 5) +
  put(
    0,
    -96,
    solid(box(-98, -13, 196, 26, 6), wood, { cast: [0, 8], detail: stroke('M-60 -2h30M10 3h34', shade(wood, 0.2), 4) }),
    { turn: 14 },
  ) +
  put(
    0,
    -92,
    solid(box(-98, -13, 196, 26, 6), light(wood, 0.15), {
      cast: [0, 8],
      detail: stroke('M-50 -2h24M20 3h30', shade(wood, 0.2), 4),
    }),
    {
      turn: -16,
    },
  );

/** Luggage that somebody has left in front of the lift. */
const luggage = () =>
  (
    [
      ['#dba878', 0, 116, 66],
      ['#8fb9e8', -68, 92, 46],
    ] as const
  )
    .map(
      ([fill, y, wide, high]) =>
        stroke(`M-14 ${y - high}v-10h28v10`, edge(fill), 7) +
        solid(box(-wide / 2, y - high, wide, high, 9), fill, {
          cast: [10, 7],
          detail: stroke(`M${-wide * 0.26} ${y}v${-high}M${wide * 0.26} ${y}v${-high}`, light(fill, 0.45), 8),
        }),
    )
    .join('');

const sconces = [
  [64, 640],
  [690, 560],
];
const sconce =
  solid('M-20 0H20L9 34Q0 40 -9 34Z', '#ffd36b', { cast: [7, 0] }) +
  solid(box(-9, -30, 18, 32, 4), '#fff5e2', { cast: [5, 0], width: 2.5 });

/** A lit window with the outline of a cat. */
const litWindow =
  solid('M-36 0V-80A36 36 0 0 1 36 -80V0Z', '#ffe59a', {
    cast: [9, 0],
    rim: edge(stone),
    detail:
      flat(`${ellipse(6, -12, 17, 16)}M-9 -20L-6 -38L4 -27ZM10 -27L19 -38L22 -20Z`, '#c98f63') +
      stroke('M0 0V-116M-36 -62H36', '#d9b08c', 5),
  }) + solid(box(-46, -5, 92, 15, 5), stone, { cast: [0, 6] });

const inner = () =>
  `<rect y="-20" width="750" height="1354" fill="${wall}"/>` +
  flat('M-10 -10H110Q40 500 90 1000H-10ZM760 -10H640Q710 500 660 1000H760Z', shade(wall, 0.08)) +
  flat('M-10 -10H50Q6 500 30 1000H-10ZM760 -10H700Q744 500 720 1000H760Z', shade(wall, 0.16)) +
  flat('M250 -10H500L560 800H190Z', light(wall, 0.3)) +
  Array.from({ length: 34 }, (_, i) => {
    const [x, y] = [((i * 173) % 700) + 20, 30 + ((i * 131) % 700)];
    return stroke(`M${x} ${Math.round(bend(x, y))}h34`, shade(wall, 0.13), 6);
  }).join('') +
  put(140, 650, litWindow) +
  put(578, 540, litWindow) +
  turns
    .toReversed()
    .map((y, i) => flight(y - 20, turns.length - 1 - i))
    .join('') +
  solid('M-10 846Q375 704 760 846V1800H-10Z', '#e9d9e6', { cast: [0, -14], tone: light('#e9d9e6', 0.5) }) +
  [
    [430, 70],
    [330, 46],
  ]
    .map(([rx, ry], i) => stroke(ellipse(375, 1010, rx - i * 20, ry * 2.3), shade('#e9d9e6', 0.1), 5))
    .join('') +
  stroke(
    'M375 776V850M160 826L210 890M590 826L540 890M40 1090H150M600 1090H720M200 1250L250 1150M550 1250L500 1150',
    shade('#e9d9e6', 0.1),
    5,
  ) +
  put(375, 806, elevator()) +
  rug(375, 1010, 270, 84, ['#8fa9e8', '#fff1da']) +
  sconces.map(([x, y]) => put(x, y, sconce)).join('') +
  put(560, 856, luggage());

/** How far the drawing of the hall is moved up, so that its rug lies where the fighters stand. */
const RISE = 190;

export const tower = {
  inner: () => put(0, -RISE, inner()),
  movers: () => [
    mover('lamp', 'inner', 375, -20 - RISE, lantern(120, '#ffe9a8'), { sway: [2, 5] }),
    sconces.map(([x, y], i) => flames('inner', x, y - 32 - RISE, undefined, { size: 1.1, name: `flame-${i + 1}` })),
    mover('snail', 'inner', 216, 668 - RISE, put(0, 0, snail(), { scale: 1.1 }), { bob: [1.5, 2.6] }),
    mover('climber', 'inner', 560, 356 - RISE, put(0, 0, soul(2), { scale: 0.8 }), { bob: [4, 1.8] }),
    dust('inner', [
      [320, 510],
      [430, 410],
      [370, 270],
      [300, 110],
    ]),
  ],
};
