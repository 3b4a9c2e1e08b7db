/**
 * The tutorial's narrator, who stands behind a counter. She is made from parts of the figures, with a finer pen, as
 * she is shown much larger. 0,0 is the middle of the counter's edge before her.
 */

import type { Motion } from '#game/common/scenery/sceneryData';
import { happy, mouths } from '../../figures/faces';
import {
  bit,
  clip,
  curve,
  dim,
  finer,
  flat,
  ink,
  light,
  move,
  oval,
  rod,
  shade,
  slab,
  spark,
  stroke,
  toon,
} from '../../figures/pen';
import { skulls } from '../../figures/skulls';
import { mover } from '../../scenery/living';

export const MOODS = ['default', 'talking', 'happy', 'sad'] as const;

type Mood = (typeof MOODS)[number];
type Point = [number, number];
type Draw = () => string;

/** `loop` is in seconds; `swing` and `lift` turn her curls. */
interface Bearing extends Record<'eyes' | 'brows' | 'near' | 'far', Draw> {
  loop: number;
  bob: number;
  swing: number;
  lift?: number;
  rings?: boolean;
  mouth: Draw[];
}

/** The size of the figures' drawing unit on the page, and a pen that makes lines as wide as the interface's. */
const size = 1.25;
const pen = 0.6;

const skin = '#ffd0ae';
const red = '#f4694f';
const cloth = '#3f8fe6';
const cream = '#fff5de';
const brass = '#ffc431';

/** A loose curl that hangs from its bobble. */
const tail = (side: number) => {
  const to = (points: number[][]) => curve(points.map(([x, y, sharp]) => [x * side, y, sharp]));
  return (
    toon(
      to([
        [4, -14],
        [34, -30],
        [60, -6],
        [62, 30],
        [44, 58],
        [54, 88, 1],
        [18, 74],
        [2, 44],
        [-6, 14],
      ]),
      red,
      {
        cut: [-6, -7],
        on: stroke(
          `M${side * 16} 2Q${side * 42} 6 ${side * 36} 40Q${side * 32} 56 ${side * 38} 70`,
          6,
          shade(red, 0.35),
        ),
      },
    ) +
    spark(side * 34, -12, 18, side * 24, light(red, 0.6)) +
    toon(oval(side * 2, 0, 12), brass, { line: 6, cut: [-3, -4] })
  );
};
const fringe = () =>
  toon(
    curve([
      [66, -10, 1],
      [70, -44],
      [44, -76],
      [2, -86],
      [-44, -76],
      [-76, -38],
      [-76, 6],
      [-62, 46, 1],
      [-50, 22],
      [-44, -12, 1],
      [-20, -28],
      [-4, -46],
      [-2, -33, 1],
      [20, -40],
      [35, -56],
      [42, -39, 1],
      [55, -33],
    ]),
    red,
    {
      cut: [-5, -7],
      on: stroke('M-4 -48Q8 -60 10 -74M35 -58Q37 -66 33 -74M-60 26Q-66 0 -56 -24', 6, shade(red, 0.35)),
    },
  ) + spark(-42, -50, 26, -42, light(red, 0.6));
const skull = () =>
  skulls.human(skin).art +
  `<g opacity=".5">${flat(oval(-21, 31, 14, 9), '#ff9a8d')}${flat(oval(51, 32, 6), '#ff9a8d')}</g>` +
  flat(
    [
      [-26, 27],
      [-17, 32],
      [-27, 37],
      [49, 30],
      [53, 35],
    ]
      .map(([x, y]) => oval(x, y, 2.3))
      .join(''),
    '#d97a5c',
  );
/** The pencil behind her ear. */
const pencil = () =>
  move(
    -52,
    -12,
    `${rod('M-26 22L8 -10', 10, '#7ad544', 5)}${bit('M22 -24L3 -15L13 -4Z', '#ffe3b8', 6)}${flat('M22 -24L14 -20L18 -16Z', ink)}`,
  );

/** Both eyes, the near one first; `wet` when there is reason to cry. */
const sight = [
  [2, 6, 1],
  [46, 6, 0.84],
];
const gaze = (wet = false) =>
  sight
    .map(([x, y, wide], i) => {
      const white = oval(0, 0, 17, 23);
      const ball =
        flat(white, '#ffffff') +
        flat(oval(4, 2, 12.5, 17.5), ink) +
        flat(oval(4.5, 6, 9.5, 11.5), '#1f8f78') +
        flat(oval(5, 11, 7, 6), '#6fe0b0') +
        flat(oval(4, 3, 5, 7), ink);
      const shine =
        flat(oval(-1, -7, 5.5, 6.5), '#ffffff') +
        flat(oval(9, 9, wet ? 4 : 2.6), '#ffffff') +
        (wet ? flat(oval(-4, 12, 3), '#ffffff') : '');
      const lashes =
        stroke('M-16.5 -6A17 23 0 0 1 16.5 -6', 9) +
        (i ? stroke('M14 -14l7 -6', 5.5) : stroke('M-16 -9l-9 -4M-13 -16l-8 -8', 5.5));
      return move(x, y, clip(white, ball) + stroke(white, 4.5) + shine + lashes, 0, wide, 1);
    })
    .join('') +
  (wet
    ? bit(
        curve([
          [-20, 20, 1],
          [-11, 34],
          [-18, 43],
          [-27, 38],
          [-27, 30],
        ]),
        '#9fe0ff',
        5,
      )
    : '');
const lids = () =>
  sight.map(([x, y, wide]) => move(x, y, stroke('M-16 4Q0 16 16 4M-16 6l-8 4', 7), 0, wide, 1)).join('');
const brow = (d: string) => () => stroke(d, 7, '#a8382c');

/** The counter's bell, which she wears on her head. */
const bell = () =>
  toon('M-46 0Q-44 -48 0 -50Q44 -48 46 0Z', brass, {
    cut: [-8, -8],
    on: stroke('M-50 -14Q0 -4 50 -14', 6, shade(brass, 0.3)),
  }) +
  spark(-24, -28, 24, -56) +
  toon(slab(-56, -8, 112, 17, 8), cloth, { line: 7, cut: [0, -6] }) +
  toon(slab(-7, -62, 14, 14, 4), shade(brass, 0.3), { line: 6, cut: [-3, -2] }) +
  toon(oval(0, -66, 13, 9), brass, { line: 6, cut: [-3, -4] });
const ding = () => rod('M-32 -84Q-45 -76 -50 -62M32 -84Q45 -76 50 -62M-13 -94Q0 -98 13 -94', 7, '#ffe88f', 5);

const jacket = () =>
  toon(
    curve([
      [-26, -92],
      [28, -92],
      [48, -76],
      [56, -30],
      [62, 30, 1],
      [-62, 30, 1],
      [-56, -30],
      [-46, -76],
    ]),
    cloth,
    {
      on: stroke('M3 -90V40', 6) + dim(oval(4, -92, 50, 22)),
    },
  ) +
  [-38, -12].map((y) => bit(oval(-14, y, 6), brass, 4.5) + bit(oval(20, y, 6), brass, 4.5)).join('') +
  toon(
    curve([
      [-28, -96],
      [3, -80],
      [-5, -58, 1],
      [-38, -74],
    ]),
    cream,
    { line: 6, cut: [-3, -4] },
  ) +
  toon(
    curve([
      [33, -96],
      [4, -80],
      [12, -58, 1],
      [43, -74],
    ]),
    cream,
    { line: 6, cut: [-3, -4] },
  ) +
  toon(
    curve([
      [3, -70],
      [-18, -82, 1],
      [-20, -58, 1],
      [3, -66],
      [26, -58, 1],
      [24, -82, 1],
    ]),
    brass,
    { line: 6, cut: [-3, -4] },
  ) +
  bit(oval(3, -69, 6.5), light(brass, 0.3), 5);

/** Her hands, drawn upwards from the wrist. */
const hands = {
  open: (thumb = -1) => {
    const to = (points: number[][]) => curve(points.map(([x, y]) => [x * -thumb, y]));
    return (
      toon(
        to([
          [-13, 4],
          [-17, -12],
          [-12, -34],
          [0, -42],
          [12, -36],
          [17, -14],
          [12, 4],
        ]),
        skin,
        { line: 6.5, cut: [-4, -4], on: stroke('M-4 -40V-25M5 -40V-25', 4, shade(skin, 0.4)) },
      ) +
      toon(
        to([
          [-12, -4],
          [-24, -14],
          [-30, -28],
          [-20, -32],
          [-11, -20],
        ]),
        skin,
        { line: 6, cut: [-2, -3] },
      )
    );
  },
  point: () =>
    toon(slab(-6, -60, 16, 48, 8), skin, { line: 6.5, cut: [-4, -3] }) +
    toon(
      curve([
        [-15, 2],
        [-18, -14],
        [-8, -26],
        [10, -25],
        [18, -12],
        [13, 4],
      ]),
      skin,
      { line: 6.5, cut: [-4, -4] },
    ) +
    stroke('M-13 -11Q-2 -18 7 -10', 4.5),
  fist: () =>
    toon(
      curve([
        [-14, 3],
        [-18, -14],
        [-8, -27],
        [9, -27],
        [18, -14],
        [13, 4],
      ]),
      skin,
      { line: 6.5, cut: [-4, -4] },
    ) + stroke('M-7 -26V-16M3 -27V-17', 4.5),
};
/** A sleeve from the shoulder at 0,0 over the elbow to the wrist, and the hand at its end. */
const arm = ([elbow, wrist]: [Point, Point], hand: string, turn = 0) => {
  const [dx, dy] = [wrist[0] - elbow[0], wrist[1] - elbow[1]];
  const short = 1 - 14 / Math.hypot(dx, dy);
  const way = `M0 0Q${elbow} ${elbow[0] + dx * short} ${elbow[1] + dy * short}`;
  const cuff = (Math.atan2(dx, -dy) * 180) / Math.PI;
  return (
    move(...wrist, hand, turn) +
    rod(way, 27, shade(cloth), 7) +
    move(-2.5, -3.5, stroke(way, 19 / pen, cloth)) +
    move(...wrist, toon(slab(-18, -4, 36, 15, 6), cream, { line: 6, cut: [-3, -4] }), cuff)
  );
};

/** Her fingers around the edge of the board that she holds. */
const fingers = () =>
  [-2, 11, 24].map((y) => toon(slab(-46, y, 20, 13, 6.5), skin, { line: 6, cut: [-2, -3] })).join('');
const board = () =>
  toon(slab(-36, -48, 72, 96, 8), '#c9803f', { line: 7, cut: [-4, -5] }) +
  bit(slab(-27, -36, 54, 80, 4), '#fffdf6', 4.5) +
  [-18, 2, 22].map((y) => stroke(`M-19 ${y}l5 6l9 -12`, 7, '#5fbf3a') + stroke(`M3 ${y}H18`, 7, '#cdbd9f')).join('') +
  toon(slab(-15, -56, 30, 17, 6), '#b9c6d8', { line: 6, cut: [-3, -4] });

const calm = brow('M-13 -27Q2 -37 16 -30M35 -30Q47 -37 58 -29');
/** How many drawings of her mouth and eyes a movement has; while she talks, the mouths repeat. */
const steps = 16;
const speaking = [mouths.grin, mouths.oh, mouths.smile, mouths.shout];

/** Her moods, in the order of her animations. An arm is given by its elbow and wrist, the hand and its turn. */
export const moods: Record<Mood, Bearing> = {
  default: {
    loop: 2.4,
    bob: 2,
    swing: 3,
    eyes: gaze,
    brows: calm,
    mouth: [mouths.smile],
    near: () =>
      arm(
        [
          [-38, 26],
          [-34, 50],
        ],
        hands.fist(),
        30,
      ),
    far: () =>
      arm(
        [
          [22, 46],
          [50, 24],
        ],
        hands.open(),
        42,
      ),
  },
  talking: {
    loop: 2.4,
    bob: 3,
    swing: 5,
    eyes: gaze,
    brows: brow('M-13 -31Q2 -43 16 -36M35 -31Q47 -39 58 -31'),
    mouth: Array(steps).fill(speaking).flat().slice(0, steps),
    near: () =>
      arm(
        [
          [-38, 26],
          [-34, 50],
        ],
        hands.fist(),
        30,
      ),
    far: () =>
      arm(
        [
          [34, 42],
          [52, 4],
        ],
        hands.point(),
        10,
      ),
  },
  happy: {
    loop: 0.6,
    bob: 5,
    swing: 9,
    lift: 14,
    rings: true,
    eyes: () => happy(),
    brows: brow('M-12 -29Q2 -41 16 -33M35 -33Q47 -40 58 -30'),
    mouth: [mouths.grin],
    near: () =>
      arm(
        [
          [-44, 18],
          [-56, -24],
        ],
        hands.open(1),
        -16,
      ),
    far: () =>
      arm(
        [
          [42, 18],
          [60, -24],
        ],
        hands.open(),
        16,
      ),
  },
  sad: {
    loop: 3.6,
    bob: 1.5,
    swing: 2,
    lift: -14,
    eyes: () => gaze(true),
    brows: brow('M-14 -22Q0 -35 14 -40M37 -40Q49 -36 59 -24'),
    mouth: [() => stroke('M15 45Q28 34 42 43', 6)],
    near: () =>
      arm(
        [
          [-24, 40],
          [14, 44],
        ],
        hands.fist(),
        70,
      ),
    far: () =>
      arm(
        [
          [24, 40],
          [-8, 46],
        ],
        hands.fist(),
        -70,
      ),
  },
};

/** Her parts as movers, from back to front, in units of the page. */
export function parts(mood: Mood) {
  const { loop, bob, swing, lift = 0, rings, eyes, brows, mouth, near, far } = moods[mood];
  const hugs = mood === 'sad';
  const part = (name: string, x: number, y: number, draw: Draw | Draw[], motion: Motion = {}) => {
    const drawn = (one: Draw) => finer(pen, () => move(0, 0, one(), 0, size));
    const [first, ...frames] = [draw].flat().map(drawn);
    return mover(name, 'assistant', x * size, y * size, first, {
      ...motion,
      ...(frames.length ? { blink: { frames, seconds: loop / (frames.length + 1) } } : {}),
    });
  };
  const head: Motion = { bob: [bob, loop] };
  const on = (name: string, x: number, y: number, draw: Draw | Draw[], motion?: Motion) =>
    part(name, 4 + x, -146 + y, draw, { ...head, ...motion });
  const hang = (side: number) => () => move(0, 0, tail(side), -side * lift);
  const hold = part('board', hugs ? 4 : -62, hugs ? -12 : -24, () =>
    hugs ? move(0, 0, board(), 3) : move(0, 0, board() + fingers(), -10),
  );
  const arms = {
    near: part('arm-near', -44, -66, near, { sway: [hugs ? 0 : swing / 2, loop] }),
    far: part('arm-far', 44, -66, far, { sway: [hugs ? 0 : -swing, loop] }),
  };
  return [
    on('tail-far', 58, -34, () => move(0, 0, hang(1)(), 0, 0.86), { sway: [-swing, loop] }),
    ...(hugs ? [] : [arms.far]),
    part('body', 0, 0, jacket),
    on('head', 0, 0, skull),
    on('mouth', 0, 0, mouth),
    on('eyes', 0, 0, eyes === gaze ? [...Array(steps - 1).fill(gaze), lids] : eyes),
    on('hair', 0, 0, () => fringe() + brows() + pencil()),
    on('tail-near', -64, -26, hang(-1), { sway: [swing, loop] }),
    on('bell', -4, -72, () => move(0, 0, bell() + (rings ? ding() : ''), hugs ? -16 : -8), { sway: [swing / 3, loop] }),
    ...(hugs ? [hold, arms.far, arms.near] : rings ? [arms.near] : [arms.near, hold]),
  ];
}
