/** The library, with an owl and a bookworm. */
import { light } from '../../style';
import { box, dice, edge, flat, overscan, put, solid, stroke } from '../draw';
import { bookworm, owl } from '../folk';
import { mover } from '../living';
import { dust, flames } from '../moving';
import { candle, planks, rug, view } from '../room';
import { star } from '../things';
import { shade } from '../tint';

const wood = '#d9ab88';
const wall = '#f3dcc6';
const covers = ['#f5b5a2', '#a9cbee', '#b7dcab', '#d6c6ef', '#f9dc98', '#f5c8d3', '#aed5cf', '#ebc7a8'];

/** Row of books; some lean on their neighbours, some lie down. */
function row(wide: number, seed: number, high = 74) {
  const roll = dice(seed);
  let drawn = '';
  for (let x = 0; x < wide - 16; ) {
    const [thick, tall, fill] = [
      12 + Math.round(roll() * 10),
      high * (0.68 + roll() * 0.3),
      covers[Math.floor(roll() * covers.length)],
    ];
    if (roll() > 0.9 && x < wide - 66) {
      drawn += [0, 1, 2]
        .map((i) =>
          solid(box(x + 3 + i * 3, -15 - i * 15, 52 - i * 5, 14, 3), covers[(i * 3 + seed) % 8], {
            cast: [4, 3],
            width: 2.5,
          }),
        )
        .join('');
      x += 62;
    } else {
      const lean = roll() > 0.88 && x < wide - 44;
      drawn += put(
        x + thick / 2 + (lean ? 12 : 0),
        0,
        solid(box(-thick / 2, -tall, thick, tall, 3), fill, {
          cast: [4, 0],
          width: 2.5,
          detail: stroke(`M${-thick} ${-tall * 0.78}H${thick}`, light(fill, 0.5), 5),
        }),
        { turn: lean ? -11 : 0 },
      );
      x += thick + (lean ? 22 : 1);
    }
  }
  return drawn;
}

/** Bookcase as high as the room. */
const bookcase = (wide: number, rows: number, seed: number) =>
  solid(box(0, -rows * 98 - 20, wide, rows * 98 + 26, 8), wood, { cast: [0, 0] }) +
  flat(box(12, -rows * 98 - 8, wide - 24, rows * 98 + 4, 5), shade(wood, 0.12)) +
  Array.from(
    { length: rows },
    (_, i) =>
      put(16, -i * 98 - 8, row(wide - 32, seed + i * 7)) +
      solid(box(4, -i * 98 - 10, wide - 8, 14, 4), light(wood, 0.15), { cast: [0, 5], width: 2.5 }),
  ).join('');

const ladder = () =>
  stroke('M0 0L52 -600M70 0L112 -600', edge(wood), 15) +
  stroke('M0 0L52 -600M70 0L112 -600', light(wood, 0.25), 9) +
  Array.from(
    { length: 11 },
    (_, i) =>
      stroke(`M${5 + i * 4.6} ${-50 - i * 52}L${73 + i * 3.8} ${-50 - i * 52}`, edge(wood), 12) +
      stroke(`M${5 + i * 4.6} ${-50 - i * 52}L${73 + i * 3.8} ${-50 - i * 52}`, light(wood, 0.25), 7),
  ).join('');

const pile = (list: [wide: number, fill: string, shift: number][]) =>
  list
    .map(([wide, fill, shift], i) =>
      put(
        shift,
        -i * 24,
        solid(box(-wide / 2, -24, wide, 24, 5), fill, {
          cast: [9, 6],
          detail: flat(`M${wide * 0.3} -20H${wide}V-5H${wide * 0.3}Z`, '#fff6e4'),
        }),
      ),
    )
    .join('');
const open = () =>
  solid('M0 -8Q-40 -34 -92 -18V16Q-40 0 0 24Q40 0 92 16V-18Q40 -34 0 -8Z', '#fffaf0', {
    cast: [0, 8],
    tone: '#ead9dc',
    rim: '#a97f8a',
  }) + stroke('M0 -8V22M-76 -8Q-44 -18 -14 -2M-76 2Q-44 -8 -14 8M14 -2Q44 -18 76 -8M14 8Q44 -8 76 2', '#d3bfc6', 3.5);

const desk = () =>
  solid('M-196 -84H196L216 -48H-216Z', light(wood, 0.3), { cast: [0, 6] }) +
  solid(box(-216, -50, 432, 26, 7), wood, { cast: [0, 10] }) +
  solid('M-186 -26H186V72Q0 86 -186 72Z', wood, {
    cast: [30, 0],
    detail: stroke('M-60 -20V90M60 -20V90', shade(wood, 0.2), 5),
  }) +
  flat(star(0, 26, 26), '#ffd36b');

const room = () =>
  `<rect y="${-overscan}" width="750" height="${1334 + 2 * overscan}" fill="${wall}"/>` +
  flat(`M0 ${-overscan}H750V90H0Z`, shade(wall, 0.1)) +
  view(375, 470, 170, 330) +
  flat('M300 470H450L590 1010H210Z', '#fff6cf', 'fill-opacity=".4"') +
  planks(800, '#e9bf95') +
  put(-24, 806, bookcase(280, 7, 3)) +
  put(494, 806, bookcase(280, 7, 5)) +
  put(256, 806, bookcase(238, 2, 11)) +
  put(524, 836, ladder(), { scale: 1.02 }) +
  solid(box(-20, 34, 790, 52, 8), '#b98468', { cast: [0, 14] }) +
  flat('M320 800H430L650 1534H110Z', '#fff6cf', 'fill-opacity=".3"') +
  rug(375, 1010, 320, 92, ['#8fc7a8', '#fff1da']) +
  put(375, 936, desk()) +
  put(
    72,
    962,
    pile([
      [120, '#82b6ee', 0],
      [108, '#f79f86', 6],
      [112, '#ffd36b', -4],
      [92, '#cbb2f0', 3],
      [96, '#9ad08a', -6],
    ]),
  ) +
  put(
    690,
    960,
    pile([
      [116, '#f79f86', 0],
      [100, '#8fc7c0', -6],
      [90, '#f7b4c8', 4],
    ]),
  );

export const library = {
  room,
  desk: () =>
    put(270, 874, open()) +
    put(500, 866, candle(46)) +
    put(466, 874, candle(30)) +
    put(
      564,
      862,
      pile([
        [70, '#82b6ee', 0],
        [60, '#ffd36b', 3],
      ]),
    ),
  movers: () => [
    mover('worm', 'room', 282, 874, put(0, 0, bookworm(), { scale: 1.1 }), { sway: [6, 3.2] }),
    mover('owl', 'room', 384, 864, put(0, 0, owl(), { scale: 1.15 }), { sway: [1.4, 4.6] }),
    flames('desk', 500, 814, [
      [0, 0],
      [-34, 24],
    ]),
    mover('loose-book', 'room', 410, 236, put(0, 0, open(), { scale: 0.62 }), { bob: [12, 5], sway: [5, 6] }),
    mover('strayed-book', 'room', 316, 556, put(0, 0, open(), { scale: 0.55 }), {
      bob: [10, 6],
      sway: [6, 5],
      phase: 0.5,
    }),
    dust('room', [
      [330, 700],
      [410, 620],
      [440, 820],
    ]),
  ],
};
