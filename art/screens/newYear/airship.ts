/** The Airship, a blown-up pufferfish with a crew. The middle of its belly is at 0,0, and it looks to the left. */
import { dizzy, eyes } from '../../figures/faces';
import { head, recipeOf } from '../../figures/index';
import { bit, clip, curve, finer, flat, move, oval, rod, spark, stroke, toon } from '../../figures/pen';
import { color, light, shade } from '../../style';

const join = (...parts: string[]) => parts.join('');
const skin = '#f2684f';
const belly = '#ffeccb';
const fin = '#ffb52e';
const wood = '#b9794d';

const body = curve([
  [-214, 6],
  [-192, -76],
  [-112, -132],
  [10, -146],
  [124, -118],
  [200, -54],
  [232, -2],
  [192, 56],
  [112, 104],
  [-6, 124],
  [-126, 108],
  [-196, 66],
]);
const spike = (x: number, y: number, turn: number, size = 1) =>
  move(x, y, toon('M-17 8L-3 -34Q0 -40 3 -34L17 8Z', belly, { cut: [-5, 0], line: 7 }), turn, size);

const plaster = (x: number, y: number, turn: number, size = 1) =>
  move(
    x,
    y,
    join(
      toon('M-34 -14H34Q44 -14 44 0T34 14H-34Q-44 14 -44 0T-34 -14Z', '#ffd9a8', {
        cut: [-3, -5],
        line: 6,
        on: stroke('M-12 -14V14M12 -14V14', 3, '#d9a066'),
      }),
      flat(oval(-3, -3, 2.4), '#c98a55'),
      flat(oval(4, 4, 2.4), '#c98a55'),
    ),
    turn,
    size,
  );
const patch = (x: number, y: number, turn: number, paint = '#8fb9e8') =>
  move(
    x,
    y,
    toon('M-30 -28H28L32 26L-26 30Z', paint, { cut: [-4, -5], line: 5.5 }) +
      stroke('M-38 -14l14 2M-38 10l14 2M26 -14l14 -2M28 12l14 -2M-12 -36l2 14M12 -36l0 14M-10 22l0 14M12 20l2 14', 4),
    turn,
  );
const leak = (x: number, y: number, turn: number, size = 1) =>
  move(
    x,
    y,
    bit('M-14 -10L-2 -16L12 -12L16 2L4 12L-12 10Z', '#7a2440', 5) +
      move(
        14,
        -22,
        toon('M-16 8C-32 6 -32 -14 -16 -14C-14 -32 14 -32 18 -16C36 -18 38 6 20 8Z', '#ffffff', {
          tone: '#dfe6f7',
          cut: [-4, -6],
          line: 5,
        }),
      ),
    turn,
    size,
  );
const bruise = flat(oval(-152, -20, 40, 42), '#b0467c');

const sight = [
  [-152, -22, 1],
  [-68, -22, 1],
];
const angry = (y = 0) => stroke(`M-186 ${-66 + y}L-130 ${-44 + y}M-94 ${-44 + y}L-34 ${-68 + y}`, 15, '#7a2440');
const stare = (iris: string) =>
  sight.map(([x, y]) => move(x, y, eyes.round({ iris, lid: skin, sight: [[0, 0, 1]] }), 0, 1.62)).join('');

const grin = () => {
  const gap = curve([
    [-182, 32],
    [-140, 42],
    [-84, 42],
    [-36, 28, 1],
    [-46, 70],
    [-104, 90],
    [-162, 74],
  ]);
  const tooth = (x: number, y: number, w: number, down = true) =>
    flat(`M${x} ${y}h${w}l${-w / 2} ${down ? 22 : -20}Z`, '#ffffff') +
    stroke(`M${x} ${y}l${w / 2} ${down ? 22 : -20}l${w / 2} ${down ? -22 : 20}`, 4);
  return (
    clip(
      gap,
      flat(gap, '#7a1f3d') +
        flat(oval(-104, 88, 40, 22), '#ff7a86') +
        [-168, -138, -108, -78].map((x) => tooth(x, 36, 26)).join('') +
        tooth(-142, 84, 24, false) +
        tooth(-88, 86, 24, false),
    ) + stroke(gap, 7)
  );
};
const frown = () => stroke('M-160 66Q-108 30 -50 64', 9) + bit('M-124 46l8 -18l10 16Z', '#ffffff', 4);

export const propeller = () =>
  toon(
    curve([
      [262, -6],
      [246, -44],
      [262, -84],
      [280, -46],
    ]),
    '#c9d3dc',
    { cut: [-4, -4], line: 7 },
  ) +
  toon(
    curve([
      [262, 6],
      [246, 44],
      [262, 84],
      [280, 46],
    ]),
    '#c9d3dc',
    { cut: [-4, -4], line: 7 },
  ) +
  toon(oval(263, 0, 13, 14), color.red, { cut: [-3, -4], line: 7 });

const tailFins = () =>
  toon(
    curve([
      [150, -92, 1],
      [196, -166],
      [244, -158],
      [226, -96],
      [212, -40, 1],
    ]),
    fin,
    { cut: [-8, -6], on: stroke('M176 -96L214 -150M196 -76L232 -132', 5, shade(fin, 0.3)) },
  ) +
  toon(
    curve([
      [146, 82, 1],
      [192, 150],
      [240, 140],
      [224, 84],
      [212, 30, 1],
    ]),
    fin,
    { cut: [-8, -6], on: stroke('M174 84L212 134M196 66L230 116', 5, shade(fin, 0.3)) },
  );

const flipper = () =>
  toon(
    curve([
      [22, -8, 1],
      [84, -34],
      [120, -4],
      [104, 42],
      [56, 40],
      [18, 24, 1],
    ]),
    fin,
    { cut: [-7, -8], on: stroke('M46 6L104 -4M44 16L100 24', 5, shade(fin, 0.3)) },
  );

/** The three monsters in the gondola. */
const crew = ['wick', 'gloop', 'snatch'];
const gondola = () => {
  const hull = curve([
    [-118, 182, 1],
    [0, 192],
    [122, 182, 1],
    [104, 236],
    [60, 252],
    [-56, 252],
    [-100, 236],
  ]);
  return join(
    rod('M-100 186L-130 92M-34 188L-42 108M38 188L44 106M106 184L132 84', 6, '#e8c89a', 5),
    crew.map((id, i) => move(-64 + i * 64, 162, head(recipeOf(id)), 0, 0.72)).join(''),
    toon(hull, wood, {
      cut: [-9, -9],
      on: stroke('M-130 210Q0 222 130 210M-120 230Q0 242 120 230', 4.5, shade(wood, 0.3)),
    }),
    rod('M-122 184Q0 196 126 184', 12, light(wood, 0.4)),
    [-58, 0, 58].map((x) => bit(oval(x, 220, 12, 12), '#ffe08a', 6)).join(''),
  );
};

const cap = () =>
  move(
    -4,
    -142,
    join(
      toon(
        curve([
          [-52, 6],
          [-62, -30],
          [-30, -50],
          [34, -50],
          [66, -30],
          [54, 6],
          [0, 14],
        ]),
        '#ffffff',
        { tone: '#cfd8ee', cut: [-8, -8] },
      ),
      toon(
        curve([
          [-54, 4],
          [0, 12],
          [56, 4],
          [56, 22],
          [0, 32],
          [-54, 22],
        ]),
        '#37517e',
        { cut: [-6, -5] },
      ),
      toon(
        curve([
          [-62, 24, 1],
          [0, 32],
          [40, 26, 1],
          [16, 46],
          [-40, 46],
        ]),
        '#26334f',
        { cut: [-5, -4], line: 7 },
      ),
      bit(oval(-4, -12, 13, 13), color.yellow, 6) + stroke('M-4 -20v15M-11 -10q7 9 14 0', 3.6, '#8a5a1f'),
    ),
    -5,
    0.94,
  );

/** The Airship's body by damage: `wear` is 0 for new, 1 scratched, 2 patched, 3 leaking. */
export const hull = (wear: number) =>
  finer(0.8, () =>
    join(
      rod('M226 0H262', 13, '#8a97a8'),
      tailFins(),
      [
        [-166, -112, -42],
        [-96, -136, -20],
        [88, -132, 18],
        [150, -106, 34],
        [-204, -50, -68],
        [-152, 104, -150, 0.9],
        [-84, 120, -168, 0.9],
        [96, 112, 160, 0.9],
        [160, 84, 142, 0.9],
      ]
        .filter((_, i) => !(wear > 1 && i === 2) && !(wear > 2 && i % 3 === 1))
        .map(([x, y, turn, size]) => spike(x, y, turn, size))
        .join(''),
      wear > 2 ? move(0, 0, gondola(), 4) : gondola(),
      toon(body, skin, {
        cut: [-16, -18],
        on: join(
          flat(
            curve([
              [-236, 40],
              [-150, 26],
              [0, 60],
              [140, 52],
              [240, 4],
              [240, 160],
              [-240, 160],
            ]),
            belly,
          ),
          flat(
            curve([
              [-140, 108],
              [0, 126],
              [130, 90],
              [232, 0],
              [250, 60],
              [200, 150],
              [-150, 150],
            ]),
            shade(belly, 0.16),
          ),
          stroke('M-40 -142C60 -120 160 -80 230 -6M-10 -160C-60 -150 -120 -150 -190 -84', 5, shade(skin, 0.24)),
          [
            [30, -96, 17],
            [92, -84, 12],
            [60, -54, 10],
            [134, -50, 14],
            [6, -52, 9],
          ]
            .map(([x, y, r]) => flat(oval(x, y, r, r * 0.84), shade(skin, 0.2)))
            .join(''),
          wear > 1 ? bruise : '',
        ),
      }),
      spark(-136, -104, 54, -30) + spark(-92, -122, 14, -20),
      wear > 0 ? plaster(70, -84, 24) : '',
      wear > 1 ? patch(164, 10, -16) + plaster(-6, 96, -8, 0.8) : '',
      wear > 2 ? leak(28, -128, 6, 1.1) + leak(182, -40, 40) + patch(86, 74, 10, '#a9d68a') : '',
      wear > 2
        ? sight.map(([x, y]) => move(x, y, dizzy(undefined, [[0, 0, 1]]), 0, 1.9)).join('')
        : stare(wear > 1 ? '#ff8a2b' : '#ffc431'),
      wear > 2 ? '' : angry(wear > 1 ? 4 : 0),
      wear > 1 ? frown() : grin(),
      flipper(),
      cap(),
    ),
  );

export const airship = ({ wear = 0 } = {}) => hull(wear) + finer(0.8, propeller);
