/** The golden fish that grants wishes, and its well, whose rim is at 0,0. */

import { eyes, happy } from '../../figures/faces';
import { bit, clip, curve, finer, flat, move, oval, rod, spark, stroke, toon } from '../../figures/pen';
import { color, light, shade } from '../../style';

const gold = '#ffbe3b';
const belly = '#fff0c4';
const fin = '#ff8f4a';
const stone = '#c8bce0';
const roof = '#e8604f';
const timber = '#b9794d';

const tail = toon(
  curve([
    [86, -60, 1],
    [146, -128],
    [196, -132],
    [176, -84],
    [200, -36],
    [150, -34],
    [92, -34, 1],
  ]),
  fin,
  { cut: [-8, -8], on: stroke('M112 -62L174 -108M114 -52L178 -56', 5, shade(fin, 0.3)) },
);
const crown = move(
  -14,
  -186,
  toon('M-42 10L-50 -34L-24 -14L0 -46L24 -14L50 -34L42 10Q0 20 -42 10Z', color.yellow, { cut: [-7, -6] }) +
    bit(oval(0, -6, 8, 9), color.red, 5),
  -6,
);
/** The fish's fins, holding the wish stone that it has been paid with. */
const hands = move(
  -42,
  2,
  [
    toon('M0 -34L12 -12L36 -10L18 8L24 32L0 18L-24 32L-18 8L-36 -10L-12 -12Z', '#ff8fc0', { cut: [-6, -7], line: 7 }) +
      spark(-8, -10, 14, -40),
    toon(
      curve([
        [-74, 34, 1],
        [-70, -4],
        [-38, -10],
        [-22, 10],
        [-40, 40, 1],
      ]),
      fin,
      { cut: [-5, -6], on: stroke('M-62 26L-40 2', 5, shade(fin, 0.3)) },
    ),
    toon(
      curve([
        [74, 34, 1],
        [70, -4],
        [38, -10],
        [22, 10],
        [40, 40, 1],
      ]),
      fin,
      { cut: [-5, -6], on: stroke('M62 26L40 2', 5, shade(fin, 0.3)) },
    ),
  ].join(''),
);

const fish = (granted: boolean) =>
  [
    tail,
    toon(
      curve([
        [-40, -164, 1],
        [6, -204],
        [66, -186],
        [86, -130, 1],
      ]),
      fin,
      { cut: [-7, -8], on: stroke('M10 -164L20 -196M44 -152L60 -180', 5, shade(fin, 0.3)) },
    ),
    toon(
      curve([
        [-130, -80],
        [-112, -150],
        [-40, -178],
        [46, -162],
        [102, -100],
        [104, -30],
        [60, 40],
        [-60, 44],
        [-116, -10],
      ]),
      gold,
      {
        cut: [-14, -16],
        on: [
          flat(
            curve([
              [-150, -30],
              [-70, -20],
              [20, -44],
              [60, 10],
              [40, 80],
              [-140, 80],
            ]),
            belly,
          ),
          [
            [34, -120],
            [66, -92],
            [34, -82],
            [74, -50],
          ]
            .map(([x, y]) => stroke(`M${x - 14} ${y}q14 16 28 0`, 5, shade(gold, 0.26)))
            .join(''),
        ].join(''),
      },
    ),
    spark(-88, -138, 34, -38),
    granted
      ? happy(undefined, [
          [-84, -92, 1.5],
          [-8, -96, 1.5],
        ])
      : [
          [-84, -92],
          [-8, -96],
        ]
          .map(([x, y]) => move(x, y, eyes.round({ iris: '#e8791c', lid: gold, sight: [[0, 0, 1]] }), 0, 1.35))
          .join(''),
    flat(oval(-112, -58, 16, 10), '#ff9c7a') + flat(oval(26, -62, 16, 10), '#ff9c7a'),
    stroke('M-70 -52Q-46 -34 -22 -54', 7),
    crown,
    hands,
  ].join('');

/** The joints between the well's stones. */
const joints =
  'M-230 42Q0 76 230 42M-230 84Q0 118 230 84M-120 16v44M-20 24v42M90 20v40M-160 52v44M-66 64v42M44 64v42M140 54v42M-110 98v44M0 108v44M96 100v44';
const posts = toon('M-196 -20L-176 -330H-150L-166 -20ZM196 -20L176 -330H150L166 -20Z', timber, { cut: [-6, -4] });
const wall = [
  toon(
    curve([
      [-214, -8, 1],
      [0, 26],
      [214, -8, 1],
      [196, 124, 1],
      [0, 156],
      [-196, 124, 1],
    ]),
    stone,
    { cut: [-18, -10], on: stroke(joints, 5, shade(stone, 0.24)) },
  ),
  toon(
    curve([
      [-228, -30, 1],
      [0, 8],
      [228, -30, 1],
      [222, 6, 1],
      [0, 44],
      [-222, 6, 1],
    ]),
    light(stone, 0.4),
    { cut: [-10, -8] },
  ),
].join('');

const water =
  toon(oval(0, -26, 214, 40), '#7fd3f0', { cut: [-4, -10], line: 7 }) +
  stroke('M-150 -30q20 -10 40 0M104 -36q20 -10 40 0M-96 -6q16 8 34 2', 6, '#d8f4ff');
const canopy = [
  toon(
    curve([
      [-236, -300, 1],
      [-120, -398],
      [0, -430],
      [120, -398],
      [236, -300, 1],
      [0, -326],
    ]),
    roof,
    {
      cut: [-14, -12],
      on: stroke('M-150 -306Q-80 -380 -6 -440M150 -306Q80 -380 6 -440M0 -320V-440', 6, shade(roof, 0.28)),
    },
  ),
  bit(oval(0, -432, 17, 17), color.yellow, 7),
  rod('M-236 -300Q0 -338 236 -300', 12, light(roof, 0.35)),
].join('');

/** The well with the fish, which is `granted` once no grand prize is left. */
export const wishingWell = ({ granted = false } = {}) =>
  finer(0.82, () =>
    [
      posts,
      water,
      move(0, -30, clip('M-260 -420H260V26Q0 60 -260 26Z', fish(granted)), 0, 1.06),
      stroke('M-150 -2Q0 34 150 -2', 7, '#d8f4ff'),
      wall,
      canopy,
    ].join(''),
  );
