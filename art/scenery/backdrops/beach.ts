/** The treasure beach, with holes all around a chest in which a crab lives. */
import { light } from '../../style';
import { box, curve, edge, ellipse, flat, oval, put, sized, sky, solid, stroke } from '../draw';
import { crab, miner } from '../folk';
import { mover } from '../living';
import { clouds, glints } from '../moving';
import { islet, rock } from '../nature';
import { patches } from '../terrain';
import { ship, star } from '../things';
import { shade } from '../tint';

const sand = '#fbe6b6';
const water = '#8fd8ee';
const leaf = '#93d69a';

const palm = (lean = 1) =>
  stroke(`M0 0C${lean * 10} -110 ${lean * 26} -220 ${lean * 76} -320`, edge('#d9a67c'), 39) +
  stroke(`M0 0C${lean * 10} -110 ${lean * 26} -220 ${lean * 76} -320`, '#d9a67c', 33) +
  [0.12, 0.3, 0.48, 0.66, 0.84]
    .map((t) => stroke(`M${lean * 76 * t ** 1.7 - 12} ${-320 * t}q13 9 26 0`, shade('#d9a67c', 0.26), 5))
    .join('');
const frond = (turn: number, long = 1) =>
  put(
    0,
    0,
    solid('M0 0C30 -44 110 -54 172 10C150 6 140 10 134 24C122 8 112 8 102 20C92 2 80 4 70 14C58 -4 24 -4 0 0Z', leaf, {
      cast: [6, 9],
    }) + stroke('M8 -6Q80 -36 150 -2', shade(leaf, 0.22), 4),
    { turn, scale: long },
  );
const crown = () =>
  [
    [-196, 0.9],
    [-28, 0.94],
    [-150, 1],
    [-70, 1],
    [18, 1],
    [162, 0.9],
  ]
    .map(([turn, long]) =>
      Math.abs(turn) > 90
        ? put(0, 0, frond(turn > 0 ? 180 - turn : -180 - turn, long), { flip: true })
        : frond(turn, long),
    )
    .join('') +
  [
    [-16, 12],
    [14, 14],
    [0, 26],
  ]
    .map(([x, y]) => solid(ellipse(x, y, 15), '#b98a68', { cast: [4, 4], width: 2.5 }))
    .join('');

/** A hole that treasure hunters have dug. */
const hole = (wide: number) =>
  solid(curve(oval(0, 0, wide, wide * 0.3, 11, 0.08, 3), true), '#c9a077', {
    cast: [0, -8],
    tone: '#a97f62',
    rim: shade(sand, 0.44),
  }) +
  solid(sized('M.6 .1C.7 -.5 1.1 -.5 1.5 .12Q1 .26 .6 .1Z', wide), sand, {
    cast: [wide * 0.14, 4],
    rim: shade(sand, 0.4),
  });

/** The open treasure chest, with a crab's curtains. */
const home = () =>
  solid('M-96 -62L-112 -150C-96 -196 96 -196 112 -150L96 -62Z', '#e2a868', {
    cast: [0, 10],
    detail: stroke('M-104 -104H104', '#ffd98a', 13),
  }) +
  flat('M-92 -66L-98 -128H98L92 -66Z', '#8a5f78') +
  solid('M-94 -128H-40C-42 -96 -62 -76 -90 -66ZM94 -128H40C42 -96 62 -76 90 -66Z', '#f7b4ac', {
    cast: [6, 3],
    width: 2.5,
  }) +
  [
    [-62, -66, 15],
    [-30, -62, 13],
    [34, -62, 14],
    [64, -66, 16],
  ]
    .map(([x, y, r]) => solid(ellipse(x, y, r, r * 0.8), '#ffd36b', { cast: [4, 4], width: 2.5 }))
    .join('');
const trunk = () =>
  solid('M-104 -70H104L94 4Q0 18 -94 4Z', '#e2a868', {
    cast: [22, 6],
    detail: stroke('M-66 -80V20M66 -80V20', '#ffd98a', 15),
  }) +
  solid(box(-18, -78, 36, 34, 7), '#ffe7a4', { cast: [5, 5] }) +
  flat(ellipse(0, -60, 5), '#8a5f78') +
  solid(ellipse(0, 20, 84, 10), '#9ad08a', { cast: [0, 3], width: 2.5 });

const spade =
  solid(box(-5, -112, 10, 84, 4), '#c98f63', { cast: [3, 0] }) +
  solid(box(-18, -122, 36, 13, 6), '#c98f63', { cast: [3, 3], width: 2.5 }) +
  solid('M-20 -34H20V-6Q0 24 -20 -6Z', '#aab4d0', { cast: [7, 4] });

const sea = () =>
  flat('M-10 560H760V900H-10Z', water) +
  stroke('M-10 560H760', shade(water, 0.3), 4) +
  flat('M-10 560H760V590Q560 600 375 590T-10 596Z', shade(water, 0.08)) +
  stroke('M60 620h90M220 650h60M520 630h110M400 676h70M90 690h60M620 690h80', light(water, 0.6), 6) +
  put(640, 562, islet({ width: 170, depth: 10, top: '#b6e4b0' }), { scale: 0.9 }) +
  put(640, 556, palm(), { scale: 0.26 }) +
  put(660, 473, crown(), { scale: 0.3 });
const shore = () =>
  flat('M-10 734Q180 700 375 728T760 716V800H-10Z', '#ffffff') +
  solid('M-10 752Q180 718 375 746T760 734V1500H-10Z', sand, {
    cast: [0, -10],
    tone: shade(sand, 0.1),
    rim: shade(sand, 0.3),
  }) +
  put(620, 790, rock({ stone: '#d9cfdc', width: 120, height: 60 })) +
  flat(ellipse(110, 876, 90, 14), '#a97f4a', 'fill-opacity=".2"') +
  put(80, 876, palm()) +
  put(300, 832, hole(46)) +
  put(430, 996, hole(54)) +
  put(250, 930, hole(66)) +
  put(640, 960, hole(60)) +
  flat(ellipse(596, 868, 130, 16), '#a97f4a', 'fill-opacity=".2"') +
  put(590, 862, home()) +
  patches(
    [
      [110, 1050, 140],
      [520, 1100, 190],
      [260, 1210, 170],
      [640, 1260, 130],
    ],
    shade(sand, 0.06),
  ) +
  [
    [180, 1100],
    [430, 1040],
    [600, 1180],
    [330, 1270],
  ]
    .map(([x, y]) => stroke(`M${x - 30} ${y}q22 -14 40 -3q8 5 22 2`, shade(sand, 0.2), 4))
    .join('') +
  put(120, 1150, solid(star(0, 0, 25, 5, 0.5, 0.2), '#f9b09a', { cast: [5, 5] })) +
  put(
    664,
    1100,
    solid('M-22 6C-26 -24 26 -24 22 6Q0 14 -22 6Z', '#ffd9e2', {
      cast: [5, 4],
      width: 2.5,
      detail: stroke('M0 8V-20M-9 8L-16 -14M9 8L16 -14', '#f0a8bb', 3),
    }),
  );

export const beach = {
  sky: () =>
    sky('#7fd0fa', '#fff0f0', { bottom: 560 }) +
    flat(ellipse(600, 200, 70), '#fff6cf') +
    flat(ellipse(600, 200, 52), '#ffe27a'),
  sea,
  shore,
  chest: () => put(590, 862, trunk()),
  movers: () => [
    clouds('sky', [
      [130, 150, 230],
      [420, 300, 180],
    ]),
    mover('ship', 'sea', 400, 616, put(0, 0, ship(), { scale: 0.8 }), { bob: [4, 4.4], sway: [2, 5.4] }),
    mover('crown', 'shore', 154, 560, crown(), { sway: [2, 5] }),
    mover('tenant', 'shore', 588, 800, put(0, 0, crab(), { scale: 1.1 }), { bob: [4, 1.8] }),
    mover('digger', 'shore', 250, 944, miner(), { bob: [5, 1.3] }),
    mover('spade', 'chest', 196, 948, spade, { sway: [6, 1.3] }),
    glints(
      'sea',
      [
        [110, 640],
        [560, 660],
        [260, 690],
        [690, 620],
      ],
      { size: 14 },
    ),
  ],
};
