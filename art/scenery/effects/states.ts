/**
 * What a buff looks like on its holder. All loop; `t` runs from 0 to 1. Each has a colour and a motion of its own, and
 * leaves the face free. 0,0 is the anchor that the effect is drawn for: above the head, the body's middle or the feet.
 */
import { flat, times } from '../../paint';
import { color } from '../../style';
import { sized } from '../draw';
import {
  arrow,
  cloudlet,
  disc,
  during,
  flame,
  hoop,
  inked,
  move,
  plus,
  pop,
  shard,
  spot,
  streak,
  turnOf,
  twinkle,
} from './shapes';

const wave = (t: number) => Math.sin(turnOf(t));
const line = (d: string, paint: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
const cord = (d: string, paint: string, width: number) => line(d, color.ink, width + 10) + line(d, paint, width);
const lit = (shape: (r: number) => string, r: number, paint: string, light: string) =>
  inked(shape(r), paint, 5) + flat(shape(r * 0.52), light);
const drop = (r: number) => sized('M0 -1.7C.5 -.9 1 -.5 1 .1A1 1 0 0 1 -1 .1C-1 -.5 -.5 -.9 0 -1.7Z', r);

/** Things that appear one after another at their places, move down by `way` and disappear. */
const stream = (t: number, places: number[][], way: number, draw: (i: number) => string) =>
  times(places.length, (i) => {
    const age = (t + i / places.length) % 1;
    const scale = pop(during(age, 0, 0.25)) * (1 - during(age, 0.75, 1));
    return move(places[i][0], places[i][1] + way * age, draw(i), { scale });
  });

/** Places round the figure, beside its face. */
const FLANKS = [
  [-84, 10],
  [78, 40],
  [-50, 70],
  [92, -20],
  [20, 84],
];
const raised = (places: number[][], by: number) => places.map(([x, y]) => [x, y - by]);

// The letters of a sleeping figure, above its head.

export const sleep = (t: number) =>
  times(3, (i) => {
    const age = (t + i / 3) % 1;
    const scale = (0.6 + age * 0.8) * pop(during(age, 0, 0.2)) * (1 - during(age, 0.85, 1));
    return move(-30 + age * 90, 60 - age * 90, cord('M-15 -16H15L-15 16H15', '#cfe3ff', 10), { scale, turn: -12 });
  });

export const fear = (t: number) =>
  move(
    wave(t * 2) * 5,
    0,
    inked('M-36 44V-6A36 38 0 0 1 36 -6V44L24 32L12 44L0 32L-12 44L-24 32Z', '#e6dcff', 6) +
      move(-14, -8, flat(disc(7, 10), color.ink)) +
      move(14, -8, flat(disc(7, 10), color.ink)) +
      move(0, 16, flat(disc(8, 9 + wave(t) * 3), color.ink)),
    { turn: wave(t) * 10 },
  );

const skull = (paint: string) =>
  inked('M-18 34V22C-46 12 -42 -36 0 -36C42 -36 46 12 18 22V34Z', paint, 6) +
  move(-14, -2, flat(disc(9, 10), color.ink)) +
  move(14, -2, flat(disc(9, 10), color.ink)) +
  line('M-6 24V32M6 24V32', color.ink, 4);

export const curse = (t: number) =>
  move(
    0,
    12 + wave(t) * 5,
    move(0, 0, inked(flame(42), color.violet, 6), { turn: wave(t + 0.25) * 9 }) + skull('#eadcff'),
    {
      scale: 0.85,
    },
  );

export const toxic = (t: number) =>
  stream(
    t,
    [
      [-52, 40],
      [50, 30],
    ],
    -60,
    () => inked(disc(14), '#a6d934', 5),
  ) + move(0, 12 + wave(t) * 5, skull('#c6ee62'));

export const weak = (t: number) =>
  stream(
    t,
    [
      [-52, -10],
      [52, -10],
      [0, -30],
    ],
    70,
    () => move(0, 0, lit(arrow, 28, color.violet, '#d9c2ff'), { turn: 180 }),
  );

export const bomb = (t: number) =>
  move(
    0,
    12,
    cord('M14 -30Q22 -52 38 -46', '#e8c48f', 6) +
      inked(disc(34), t < 0.5 ? '#5d5478' : color.red, 6) +
      line('M-20 -6A21 21 0 0 1 -6 -20', color.white, 7) +
      move(42, -48, inked(twinkle(20), color.yellow, 4), { turn: t * 90, scale: 1 + wave(t * 2) * 0.25 }),
    { scale: 1 + wave(t) * 0.08 },
  );

export const rage = (t: number) =>
  move(
    0,
    16,
    times(4, (i) => move(0, 0, cord('M10 -36Q12 -12 36 -10', color.red, 12), { turn: i * 90 })),
    { scale: 1 + wave(t) * 0.16, turn: 12 },
  );

// A shield round the body.

export const shield = (t: number) =>
  move(
    0,
    -48,
    `<path d="${disc(128, 158)}" fill="#8fdcff" fill-opacity=".12" stroke="${color.ink}" stroke-width="14"/>` +
      line(disc(128, 158), '#7fd0ff', 7) +
      line('M-98 -52A104 132 0 0 1 -44 -118', color.white, 15) +
      line('M100 44A106 134 0 0 1 50 116', '#d9f4ff', 9) +
      move(84, -104, inked(twinkle(26), color.white, 4), { scale: Math.max(0, wave(t)) }),
    { scale: 1 + wave(t) * 0.02, wide: 1 - wave(t) * 0.02 },
  );

export const burn = (t: number) =>
  [
    [-76, 30, 30],
    [72, 44, 28],
    [-34, 78, 27],
    [28, 84, 23],
  ]
    .map(([x, y, r], i) =>
      move(x, y, inked(flame(r), '#ff6a2b', 5) + move(0, 5, flat(flame(r * 0.58), color.yellow)), {
        scale: 1 + wave(t + i * 0.3) * 0.22,
        wide: 1 - wave(t + i * 0.3) * 0.1,
        turn: wave(t + i * 0.3 + 0.25) * 9,
      }),
    )
    .join('') + stream(t, raised(FLANKS.slice(0, 2), 70), -90, () => inked(flame(12), color.yellow, 4));

/** A ring of flames round a hero with a burning shield; the middle stays free. */
export const blaze = (t: number) =>
  times(6, (i) => {
    const side = i % 2 ? 1 : -1;
    const fire = inked(flame(34), '#ff6a2b', 5) + move(0, 6, flat(flame(20), color.yellow));
    return move(side * [84, 108, 96][i >> 1], -110 + (i >> 1) * 84, fire, {
      scale: 1 + wave(t + i * 0.37) * 0.2,
      turn: side * 14,
    });
  });

export const poison = (t: number) =>
  stream(t, FLANKS, -110, (i) => inked(disc(i % 2 ? 18 : 25), '#a6d934', 5) + move(-6, -7, flat(disc(6), '#f1ffc4'))) +
  move(-66, 52 + wave(t) * 6, skull('#c6ee62'), { scale: 0.7 });

const snowflake = (r: number) => {
  const d = times(3, (i) => `M${spot(turnOf(i / 6), r).join(' ')}L${spot(turnOf(i / 6), -r).join(' ')}`);
  return cord(d, '#d3f1ff', 8);
};

export const frost = (t: number) =>
  stream(t, raised(FLANKS, 80), 90, (i) => move(0, 0, snowflake(i % 2 ? 18 : 25), { turn: i * 20 + t * 60 }));

const crest = (r: number) => sized('M0 -1L.86 -.7V0C.86 .5 .4 .86 0 1.06C-.4 .86 -.86 .5 -.86 0V-.7Z', r);

/** Small shields circle the waist; those behind the figure are not drawn. */
export const guard = (t: number) =>
  times(3, (i) => {
    const angle = (Math.PI * (t + i)) / 3;
    const [x, y] = spot(angle, 104, 0.3);
    const scale = Math.min(1, 0.15 + Math.sin(angle) * 2);
    return move(x, 22 + y, lit(crest, 33, '#8fa6c9', color.white), { scale });
  });

export const haste = (t: number) =>
  times(4, (i) => {
    const run = (t + i * 0.37) % 1;
    const gust = inked(streak(Math.PI, 0, 120 * (1 - run * 0.6), 20), i % 2 ? color.white : '#7ff0dc', 4.5);
    return run < 0.88 ? move([-40, 40, -56, 10][i] - run * 60, [-20, 56, 20, 88][i], gust) : '';
  });

export const wound = (t: number) =>
  move(
    0,
    30,
    times(3, (i) => move(i * 22 - 22, 0, inked(streak(2.1, -44, 44, 17), color.red, 4.5))),
    {
      scale: 1 + wave(t) * 0.07,
    },
  ) + stream(t, raised(FLANKS.slice(0, 3), 20), 70, () => lit(drop, 16, color.red, '#ff9a90'));

export const regen = (t: number) => stream(t, FLANKS, -110, (i) => lit(plus, i % 2 ? 19 : 25, color.green, '#d6ffb0'));

// A block of ice round the figure, drawn from its feet up.

export const ice = (t: number) =>
  `<path d="M-104 14L-116 -190L-70 -286L48 -300L112 -214L104 14Z" fill="#a8e6ff" fill-opacity=".3" stroke="${color.ink}" stroke-width="7" stroke-linejoin="round"/>` +
  line('M-92 -176L-58 -258M-90 -120V-140', color.white, 13) +
  [-110, -64, 62, 108]
    .map((x, i) => move(x * 0.86, 20, inked(shard(i % 3 ? 62 : 96, 40), '#d3f1ff', 5), { turn: -90 + x * 0.2 }))
    .join('') +
  move(88, -226, inked(twinkle(28), color.white, 4), { scale: Math.max(0, wave(t)) });

const leaf = inked('M0 0Q18 -24 44 -8Q24 18 0 0Z', color.green, 4.5);

export const vines = (t: number) =>
  [-1, 1]
    .map((side) =>
      move(
        0,
        8,
        cord('M-74 0C-110 -50 -20 -34 36 -58S96 -110 70 -128', '#4fa83d', 15) +
          move(70, -128, leaf, { turn: -70 + wave(t) * 16 }) +
          move(-80, -22, leaf, { turn: 200 - wave(t) * 14 }),
        { wide: side, scale: 1 + wave(t) * side * 0.04 },
      ),
    )
    .join('');

/** The half of a ring on the ground that lies before the feet. */
const footRing = (paint: string, t: number) =>
  move(0, 0, cord('M-92 -10A96 30 0 1 0 92 -10', paint, 11), { scale: 1 + wave(t) * 0.05 });

export const might = (t: number) =>
  footRing(color.orange, t) +
  stream(t, raised(FLANKS.slice(0, 4), 70), -130, (i) => lit(arrow, i % 2 ? 24 : 30, color.orange, '#ffe28a'));

export const holy = (t: number) =>
  footRing(color.yellow, t) +
  stream(t, raised(FLANKS, 120), -120, (i) => inked(twinkle(i % 2 ? 22 : 30), '#fff6c4', 4));

const bolt = (t: number, frame: number) =>
  (t < 0.6
    ? move(
        0,
        0,
        inked(
          'M-8 -300H44L10 -200H52L-2 -100H30L-26 6L-14 -76H-50L-16 -176H-52Z',
          frame % 2 ? color.white : color.yellow,
          6,
        ),
        {
          wide: frame % 2 ? -1 : 1,
        },
      )
    : '') +
  move(0, 0, hoop(50 + 70 * t, 26 * (1 - t), color.yellow, { squash: 0.3 })) +
  [-44, 48, 0]
    .map((x, i) => cloudlet(x, -296 - (i > 1 ? 6 : 0), i > 1 ? 40 : 32, '#8f86b5', '#655b8f', i + 1))
    .join('');

export const thunder = (t: number, frame: number) => move(0, 0, bolt(t, frame), { scale: 0.88 });

// On the ground, under the figures. The game stretches these over the part of the battlefield that they affect.

export const lava = (t: number) =>
  inked(disc(300, 86), '#d8432f', 6) +
  flat(disc(268, 68), color.orange) +
  stream(
    t,
    [
      [-190, 10],
      [60, 40],
      [200, -4],
      [-70, -24],
      [-90, 44],
      [110, -30],
    ],
    -16,
    () => lit((r) => disc(r, r * 0.8), 24, color.yellow, '#fff6c4'),
  );

const aura = (paint: string, light: string) => (t: number) =>
  flat(disc(240, 76), paint, 'fill-opacity=".3"') +
  cord(disc(240, 76), paint, 10) +
  line(disc(60 + 170 * t, 19 + 54 * t), light, 12 * (1 - t) + 2) +
  times(6, (i) => move(...spot(turnOf((i + t) / 6), 240, 76 / 240), inked(twinkle(22), light, 4)));

export const goodAura = aura(color.green, '#eaffd0');
export const badAura = aura(color.violet, '#eadcff');

// Sparkles on a weapon or a shield.

export const glint = (t: number) =>
  times(3, (i) =>
    move(...spot(turnOf(i / 3), 34), lit(twinkle, 38, color.yellow, color.white), {
      scale: Math.max(0, wave(t + i / 3)),
    }),
  );

/** The sheep that a figure has been turned into. It trots on the spot and looks to the right. */
export function sheep(t: number) {
  const leg = (x: number, phase: number) =>
    move(x, -46, cord('M0 0V38', '#6b5570', 13), { turn: wave(t + phase) * 20 });
  const eye = (x: number) =>
    move(x, -6, inked(disc(12, 14), color.white, 4) + move(x / 4, 2, flat(disc(5), color.ink)));
  const head =
    move(-34, -14, inked(disc(20, 10), '#8a7190', 5), { turn: -24 + wave(t) * 12 }) +
    inked(disc(38, 42), '#8a7190', 6) +
    eye(-10) +
    eye(17) +
    move(8, 30, inked('M-8 0V10A8 8 0 0 0 8 10V0Z', '#ff8fa8', 4)) +
    cloudlet(-2, -42, 25, color.white, '#e3d8ec', 3);
  const trunk =
    cloudlet(-84, -108, 20, color.white, '#e3d8ec', 2) + cloudlet(-10, -98, 70, color.white, '#e3d8ec', 5, 6);
  return (
    leg(-46, 0) + leg(26, 0.5) + move(0, -Math.abs(wave(t)) * 9, trunk + move(56, -132, head, { turn: wave(t) * 6 }))
  );
}
