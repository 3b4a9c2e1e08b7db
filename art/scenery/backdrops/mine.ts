/** The crystal mine, cut open to show its galleries. */
import { light } from '../../style';
import { box, clip, curve, edge, ellipse, flat, put, ridge, sky, solid, stroke } from '../draw';
import { miner } from '../folk';
import { mover } from '../living';
import { clouds, flames, glints, snores } from '../moving';
import { bush, crystals, tree } from '../nature';
import { candle, painting } from '../room';
import { sheep } from '../things';
import { shade } from '../tint';

const earth = '#c9a0a6';
const room = '#f2dccb';
const wood = '#c98f63';
const steel = '#aab4d0';

/** Floors of the galleries; each is 200 high and ends at the shaft. */
const floors = [500, 780, 1060, 1340];
const shaft = { left: 574, right: 704, middle: 639 };

const gallery = (y: number, i: number) => {
  const [left, top] = [[54, 30, 62, 40][i], y - 200];
  return curve(
    [
      [left, y - 20],
      [left - 12, y - 110],
      [left + 30, top + 18],
      [left + 150, top - 8],
      [left + 300, top + 10],
      [left + 430, top - 4],
      [shaft.left + 30, top + 14],
      [shaft.left + 40, y - 90],
      [shaft.left + 30, y + 2],
      [420, y + 4],
      [240, y],
      [left + 40, y + 4],
    ],
    true,
  );
};

const prop = (x: number, y: number) =>
  [-1, 1].map((side) => solid(box(x + side * 62 - 9, y - 168, 18, 170, 5), wood, { cast: [6, 0] })).join('') +
  solid(box(x - 86, y - 186, 172, 22, 7), wood, { cast: [0, 7] });
const rails = (y: number, from: number, to: number) =>
  Array.from({ length: Math.floor((to - from) / 34) }, (_, i) =>
    solid(box(from + i * 34, y - 5, 20, 9, 3), wood, { cast: [0, 3], width: 2.5 }),
  ).join('') +
  stroke(`M${from - 8} ${y - 9}H${to}`, edge(steel), 8) +
  stroke(`M${from - 8} ${y - 9}H${to}`, steel, 4);

const cart = () =>
  put(-20, -52, crystals({ height: 64, fill: '#c9a2ff' })) +
  put(24, -50, crystals({ height: 50, fill: '#9fdcf6' })) +
  solid('M-60 -66H60L48 -12Q0 -4 -48 -12Z', steel, {
    cast: [14, 0],
    detail: stroke('M-64 -48H64', shade(steel, 0.2), 5),
  }) +
  [-30, 30]
    .map((x) => solid(ellipse(x, -9, 13), '#8d83a8', { cast: [3, 3] }) + flat(ellipse(x, -9, 4), '#ffe9c0'))
    .join('');

/** Hoist over the shaft; its wheel turns. */
const tower = () =>
  stroke('M-76 0L-22 -126M76 0L22 -126M-54 -54H54M-54 -54L36 -92', edge(wood), 17) +
  stroke('M-76 0L-22 -126M76 0L22 -126M-54 -54H54M-54 -54L36 -92', wood, 11);
const wheel = () =>
  stroke(ellipse(0, 0, 32), edge(steel), 13) +
  stroke(ellipse(0, 0, 32), steel, 8) +
  stroke('M-30 0H30M0 -30V30M-21 -21L21 21M21 -21L-21 21', steel, 5) +
  solid(ellipse(0, 0, 7), '#ffd36b', { cast: [2, 2], width: 2.5 });

const lift = () =>
  flat('M-46 -4V-118H46V-4Z', '#8e6d7c') +
  put(-2, -6, miner()) +
  solid(box(-54, -150, 108, 26, 8), steel, { cast: [0, 8] }) +
  solid(box(-54, -14, 108, 18, 6), steel, { cast: [0, 6] }) +
  stroke('M-48 -124V-14M48 -124V-14', edge(steel), 10) +
  stroke('M-48 -124V-14M48 -124V-14', steel, 5) +
  stroke('M-48 -40H48', steel, 6);

const armchair = () =>
  solid('M-56 -20V-96C-56 -134 56 -134 56 -96V-20Z', '#f4a9a0', { cast: [12, 8] }) +
  solid(box(-52, -44, 104, 40, 12), '#f4a9a0', { cast: [8, 8] }) +
  put(-4, -30, miner(), { scale: 0.92 }) +
  [-58, 58].map((x) => solid(box(x - 17, -66, 34, 66, 14), '#f7bdb2', { cast: [6, 6] })).join('');

/** A treasure chest that the diggers have just missed. */
const buried = () =>
  put(
    306,
    850,
    solid('M-42 0V-30C-42 -56 42 -56 42 -30V0Q0 8 -42 0Z', '#e2b06c', {
      cast: [10, 5],
      detail: stroke('M-46 -24H46', '#ffd98a', 8),
    }) + solid(box(-9, -34, 18, 20, 5), '#ffe7a4', { cast: [3, 3], width: 2.5 }),
    { turn: -9 },
  );

const stones = [
  [36, 250, 26],
  [500, 250, 18],
  [150, 540, 24],
  [460, 548, 30],
  [60, 836, 22],
  [520, 822, 20],
  [160, 1112, 28],
  [440, 1104, 20],
  [726, 420, 20],
  [730, 700, 26],
  [722, 1000, 22],
  [728, 1230, 18],
]
  .map(([x, y, r], i) =>
    solid(ellipse(x, y, r, r * 0.72), i % 2 ? shade(earth, 0.12) : light(earth, 0.25), {
      cast: [r * 0.3, r * 0.24],
      width: 2.5,
    }),
  )
  .join('');

const below = () =>
  ridge(
    [
      [-20, 196],
      [180, 184],
      [420, 200],
      [640, 190],
      [800, 198],
      [1000, 196],
    ],
    '#bfe896',
    { rim: '#86c274' },
  ) +
  ridge(
    [
      [-20, 226],
      [120, 218],
      [260, 234],
      [430, 220],
      [600, 232],
      [800, 222],
      [1000, 228],
    ],
    earth,
    { cast: [0, -12], tone: shade(earth, 0.2) },
  ) +
  stones +
  buried() +
  stroke(`M${shaft.left} 206V1400M${shaft.right} 206V1400`, edge(earth), 4) +
  floors
    .map((y, i) => {
      const d = gallery(y, i);
      return (
        flat(d, shade(room, 0.1)) +
        clip(
          d,
          `<g transform="translate(0 12)">${flat(d, room)}</g>` +
            [
              [140, 60, 18],
              [330, 96, 22],
              [470, 50, 16],
            ]
              .map(([x, up, r]) => flat(ellipse(x + i * 12, y - up, r * 1.3, r), shade(room, 0.05)))
              .join(''),
        ) +
        stroke(d, edge(earth), 4)
      );
    })
    .join('') +
  flat(`M${shaft.left + 2} 208H${shaft.right - 2}V1400H${shaft.left + 2}Z`, '#b591a0') +
  Array.from({ length: 14 }, (_, i) =>
    stroke(`M${shaft.right - 26} ${260 + i * 80}h18M${shaft.left + 10} ${296 + i * 80}h14`, shade('#b591a0', 0.2), 4),
  ).join('') +
  floors
    .slice(0, 3)
    .map((y, i) => prop([220, 430, 430][i], y) + rails(y, 70, 560))
    .join('') +
  put(104, 492, crystals({ height: 120, fill: '#c9b2ff' })) +
  put(500, 492, crystals({ height: 84, fill: '#9fdcf6' })) +
  put(110, 772, crystals({ height: 96, fill: '#ffc2dc' })) +
  put(530, 1052, crystals({ height: 76, fill: '#9fdcf6' })) +
  stroke(`M${shaft.middle} 76V1400`, '#8d6f78', 5) +
  put(shaft.middle, 206, tower()) +
  put(60, 200, tree({ height: 130 })) +
  put(180, 200, bush({ width: 90 })) +
  put(380, 198, sheep(), { scale: 0.8 }) +
  painting(120, 930, 60, 66, '#cfe8f6', put(-2, 24, sheep(), { scale: 0.7 })) +
  put(330, 1051, candle(60));

export const mine = {
  sky: () => sky('#8fd0f8', '#f4f6e0', { bottom: 240 }),
  below,
  movers: () => [
    clouds('sky', [
      [150, 90, 170],
      [460, 70, 150],
    ]),
    mover('wheel', 'below', shaft.middle, 76, wheel(), { turn: 30 }),
    mover('lift', 'below', shaft.middle, 800, lift(), { bob: [250, 26] }),
    mover('cart', 'below', 330, 768, cart(), { sway: [1, 1.4] }),
    mover('armchair', 'below', 214, 1052, armchair(), { sway: [0.8, 4] }),
    snores('below', 246, 950, { size: 0.8 }),
    flames('below', 330, 985),
    glints(
      'below',
      [
        [96, 400],
        [510, 430],
        [122, 694],
        [530, 1000],
      ],
      { size: 16 },
    ),
  ],
};
