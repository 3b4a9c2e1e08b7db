/** What is spent and opened: heaps, coins of the modes, vouchers, scrolls, cards, boxes. Fields of 100 × 100. */
import { color, light, quality, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, starPoints, stroke, thin } from '../draw';
import { gear } from './gear';
import { glyphs, sign } from './glyphs';
import { chest, coin, cut, gemAt } from './goods';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, orange, ink, paper } = color;
const wood = '#c27a3e';
const silver = '#dbe6f2';
const parchment = '#fbe3ac';
const pink = '#ff5c9e';
const teal = '#35d0c0';
const asked = (x: number, y: number, size: number, paint = white) =>
  at(
    x,
    y,
    rod('M-12 -14C-12 -32 14 -32 14 -14C14 -4 0 -4 0 8', paint, 9, 4.5) +
      solid(disc(0, 24, 6.5), paint, { cut: 0, width: 4.5 }),
    size / 70,
  );

export { asked as question };

const heap = (one: (x: number, y: number) => string) =>
  each(
    [
      [24, 72],
      [76, 72],
      [50, 76],
      [36, 51],
      [65, 51],
      [50, 28],
    ],
    ([x, y]) => one(x, y),
  );

/** An open crate with something heaped in it. */
const crate = (goods: string) =>
  fill('M10 50H90V62H10Z', '#5b3023') +
  goods +
  solid(box(6, 54, 88, 40, 7), wood, { cut: 6 }) +
  stroke('M10 68H90M10 81H90', shade(wood, 0.35), 3.5) +
  each([12, 76], (x) => solid(box(x, 52, 12, 43, 3), light(wood, 0.25), { cut: 3, width: 4 }));

/** Coins of the modes: each has an edge of its own, so that they can be told apart without colour. */
const token = (edge: string, paint: string, mark: string, { ring = true } = {}) =>
  inset(
    at(2, 4, solid(edge, shade(paint, 0.45), { cut: 0 })) +
      at(
        -2,
        -2,
        solid(edge, paint, { cut: 5, rim: 5 }) + (ring ? fill(disc(50, 50, 30), shade(paint, 0.3)) : '') + mark,
      ),
    0.94,
    0,
    -1,
  );
const round = disc(50, 50, 43);
const polygon = (sides: number, turn = -90, r = 46) =>
  soft(starPoints(50, 50, r, r * Math.cos(Math.PI / sides), sides, turn), 5);

const voucher = (paint: string, goods: string) =>
  solid('M12 8H88V40A10 10 0 0 0 88 60V92H12V60A10 10 0 0 0 12 40Z', paint, { cut: 6, rim: 4 }) +
  stroke('M24 50H76', light(paint, 0.6), 4, 'stroke-dasharray="5 9"') +
  at(30, 9, goods, 0.4) +
  solid(disc(50, 74, 15), paper, { cut: 3, width: 4.5 }) +
  stroke('M50 66V74L57 78', red, 4.5);

const ticket = (paint: string, name: string) =>
  at(
    50,
    50,
    at(6, 8, solid(soft([-42, -24, 42, -24, 42, 24, -42, 24], 5), shade(paint, 0.3), { cut: 0 }), 1, 9) +
      solid('M-46 -26H46V-10A10 10 0 0 0 46 10V26H-46V10A10 10 0 0 0 -46 -10Z', paint, { cut: 5, rim: 4 }) +
      stroke('M24 -20V20', light(paint, 0.7), 4, 'stroke-dasharray="4 8"') +
      sign(name, -10, 0, 44),
    0.92,
    -14,
  );

/** A rolled scroll under a ribbon; the sign tells its use. */
const rolled = (ribbon: string, mark: string, paint = parchment) =>
  inset(
    at(
      50,
      52,
      solid(box(-22, -46, 44, 92, 9), paint, { cut: 7 }) +
        stroke('M10 -38V38', shade(paint, 0.25), 4) +
        solid(disc(0, -46, 22, 8), light(paint, 0.45), { cut: 0 }) +
        stroke('M-9 -46Q0 -52 8 -46', shade(paint, 0.35), 4) +
        solid(box(-26, -13, 52, 26, 5), ribbon, { cut: 4 }),
      1,
      34,
    ) + mark,
    0.94,
  );
const seal = (paint: string, mark: string) => solid(star(54, 54, 25, 19, 9, 4), paint, { cut: 4 }) + mark;
const turning = (x: number, y: number, size: number, paint = white) =>
  at(
    x,
    y,
    rod('M17 8A19 19 0 1 1 13 -14', paint, 7, 4) + solid(soft([23, -24, 23, 0, 2, -8], 3), paint, { cut: 0, width: 4 }),
    size / 50,
  );

export { turning };

/** The back of a hero card. */
const card = (paint: string, mark = '') =>
  solid(box(-28, -40, 56, 80, 10), paint, { cut: 5, rim: 4 }) +
  solid(box(-19, -31, 38, 62, 6), shade(paint, 0.28), { cut: 0, width: 0 }) +
  (mark ||
    at(
      0,
      -3,
      fill('M-12 24C-14 8 -8 6 0 6S14 8 12 24Z', light(paint, 0.6)) + fill(disc(0, -6, 10), light(paint, 0.6)),
    ));
const fan = (paints: string[], mark: string) =>
  inset(
    each(paints, (paint, i) =>
      at(
        50 + (i - (paints.length - 1) / 2) * 17,
        54 + Math.abs(i - (paints.length - 1) / 2) * 4,
        card(paint, i === paints.length - 1 ? mark : ' '),
        0.92,
        (i - (paints.length - 1) / 2) * 15,
      ),
    ),
    paints.length > 2 ? 0.76 : 1,
    0,
    paints.length > 2 ? -8 : 0,
  );
const single = (paint: string) => at(50, 50, card(paint), 1.12, 7);

/** A chest that bites: found in the abyss. */
const mimic = (paint: string, metal: string) =>
  solid('M6 40C2 16 18 6 34 6H66C82 6 98 16 94 40L84 46H16Z', paint, { cut: 7, rim: 4 }) +
  fill('M12 44H88V64H12Z', '#5d1f3f') +
  fill(
    soft([16, 44, 30, 44, 23, 58], 1) +
      soft([34, 44, 48, 44, 41, 58], 1) +
      soft([52, 44, 66, 44, 59, 58], 1) +
      soft([70, 44, 84, 44, 77, 58], 1),
    white,
  ) +
  solid(box(8, 60, 84, 34, 8), paint, { cut: 7 }) +
  solid('M36 58H62C66 70 70 88 56 90S38 72 36 58Z', '#ff7f9c', { cut: 4 }) +
  solid(box(4, 37, 92, 10, 5), metal, { cut: 0, cutY: 4, width: 4.5 }) +
  each([33, 67], (x) => solid(disc(x, 24, 9), yellow, { cut: 0, width: 4.5 }) + fill(disc(x, 25, 3, 6), ink));

const present = (paint: string, ribbon: string) =>
  solid(box(10, 40, 80, 54, 7), paint, { cut: 7 }) +
  solid(box(40, 40, 20, 54, 2), ribbon, { cut: 3, width: 4.5 }) +
  solid(soft([50, 34, 22, 10, 10, 28], 8), ribbon, { cut: 3 }) +
  solid(soft([50, 34, 78, 10, 90, 28], 8), ribbon, { cut: 3 }) +
  solid(box(4, 28, 92, 18, 6), light(paint, 0.2), { cut: 0, cutY: 5 }) +
  solid(box(38, 26, 24, 22, 5), ribbon, { cut: 3, width: 4.5 });
const hatBox = (paint: string, ribbon: string) =>
  solid('M12 42H88V78C88 100 12 100 12 78Z', paint, {
    cut: 7,
    over: fill('M22 42H34V100H22ZM46 42H58V100H46ZM70 42H82V100H70Z', light(paint, 0.35)),
  }) +
  solid('M6 34C6 18 94 18 94 34V44C94 58 6 58 6 44Z', light(paint, 0.3), { cut: 0, cutY: 5 }) +
  solid(disc(50, 32, 44, 12), light(paint, 0.5), { cut: 0 }) +
  solid('M50 28C40 6 20 8 24 20S40 30 50 30S72 32 76 20S60 6 50 28Z', ribbon, { cut: 3 });
const barrel = (paint: string, metal: string, name: string) =>
  solid('M22 10H78C92 36 92 64 78 92H22C8 64 8 36 22 10Z', paint, {
    cut: 8,
    over: stroke('M36 8C28 36 28 64 36 94M64 8C72 36 72 64 64 94', shade(paint, 0.35), 4),
  }) +
  solid('M17 22H83L87 34H13Z', metal, { cut: 0, cutY: 4, width: 4.5 }) +
  solid('M13 68H87L83 80H17Z', metal, { cut: 0, cutY: 4, width: 4.5 }) +
  sign(name, 50, 51, 40);
const sack = (paint: string, mark: string) =>
  solid('M30 28C2 44 2 94 28 94H72C98 94 98 44 70 28Z', paint, { cut: 8 }) +
  solid('M32 28C20 10 30 6 40 12Q50 2 60 12C70 6 80 10 68 28Z', light(paint, 0.2), { cut: 4 }) +
  rod('M30 29H70', yellow, 6, 4.5) +
  mark;

const purse = (paint: string, clasp: string) =>
  solid('M18 36C4 60 4 94 32 94H68C96 94 96 60 82 36Z', paint, { cut: 8, rim: 4 }) +
  rod('M18 36Q50 20 82 36', clasp, 9, 5) +
  solid(disc(42, 20, 9), clasp, { cut: 3 }) +
  solid(disc(58, 20, 9), clasp, { cut: 3 }) +
  solid(star(50, 66, 17), clasp, { cut: 3, width: 4.5 });

/** Boxes that differ only in their number take these shapes in turn. */
const wraps = [
  present,
  hatBox,
  (a: string, b: string) => barrel(a, b, 'sun'),
  (a: string, _b: string) => sack(a, sign('sun', 50, 64, 38)),
  (a: string, b: string) => chest(a, b, 'shut'),
  purse,
];
const pairs: [string, string][] = [
  [red, yellow],
  [blue, white],
  [violet, yellow],
  [green, red],
  [orange, '#fff0a8'],
  [pink, teal],
  [teal, violet],
];
export const anyBox = (n: number) => wraps[n % wraps.length](...pairs[n % pairs.length]);

export const money = {
  goldPile: () =>
    inset(
      heap((x, y) => coin(x, y, 19)),
      1,
      -1,
      -3,
    ),
  goldBox: () =>
    crate(
      each(
        [
          [26, 46],
          [74, 46],
          [50, 44],
          [38, 28],
          [63, 28],
        ],
        ([x, y]) => coin(x, y, 17),
      ),
    ),
  gemPile: () => heap((x, y) => gemAt(x, y, 42)),
  gemBox: () =>
    crate(
      each(
        [
          [26, 44],
          [74, 44],
          [50, 42],
          [38, 24],
          [63, 24],
        ],
        ([x, y]) => gemAt(x, y, 42),
      ),
    ),
  experienceBox: () =>
    crate(
      solid('M12 56C18 38 30 38 38 24S46 6 52 6S62 24 68 34S82 42 88 56Z', teal, { cut: 6 }) +
        solid(star(50, 34, 15, 6, 4, 1), '#fff6c9', { cut: 0, width: 4.5 }),
    ),
  gearBox: () =>
    crate(
      at(50, 8, thin(gear.sword(), 1.6), 0.52, 8) +
        at(2, 12, thin(gear.helmet(), 1.6), 0.48, -10) +
        at(30, 6, thin(gear.shield(), 1.6), 0.52),
    ),

  silver: () =>
    token(disc(50, 50, 43), silver, solid(box(35, 35, 30, 30, 5), '#7f8fa8', { cut: 0 }) + spark(26, 26, 12, -45, 6), {
      ring: false,
    }),
  ironOre: () =>
    solid(soft([5, 74, 18, 40, 44, 10, 74, 22, 95, 60, 82, 90, 24, 92], 8), '#7c88a6', { cut: 8 }) +
    each(
      [
        [33, 59, 16],
        [60, 36, 15],
        [69, 69, 14],
      ],
      ([x, y, r]) =>
        solid(soft([x - r, y + 4, x, y - r, x + r, y - 3, x, y + r], 3), '#dfe8f6', { cut: 3, width: 4.5 }),
    ),
  arenaCoin: () =>
    token(
      star(50, 50, 47, 41, 12, 4),
      '#f0763f',
      at(
        50,
        50,
        each([-42, 42], (turn) =>
          at(
            0,
            0,
            solid(soft([0, -27, 7, -18, 6, 10, -6, 10, -7, -18], 2), white, { cut: 0, width: 4 }) +
              rod('M-11 12H11M0 14V23', yellow, 5, 3.5),
            1,
            turn,
          ),
        ),
      ),
    ),
  abyssCoin: () => token(polygon(8, -67.5), violet, sign('evil', 50, 50, 52)),
  guildCoin: () =>
    token(
      'M50 4C62 13 76 15 89 13C91 52 79 78 50 95C21 78 9 52 11 13C24 15 38 13 50 4Z',
      green,
      sign('valor', 50, 48, 46),
    ),
  pinnacleCoin: () =>
    token(
      polygon(6),
      blue,
      fill(soft([26, 66, 44, 34, 53, 50, 60, 40, 76, 66], 3), white) + fill('M44 36 37 48 44 46 50 50Z', '#bfe3ff'),
    ),
  passPoint: () => solid(star(50, 53, 49, 29, 5, 6), orange, { cut: 6, rim: 4 }) + sign('valor', 50, 51, 44),
  luckyCoin: () => token(round, red, asked(50, 50, 44, '#fff0a8')),

  voucherExperience: () => voucher(teal, glyphs.valor()),
  voucherGold: () => voucher(orange, coin(50, 50, 42)),
  voucherGem: () => voucher('#c46be0', cut(pink)),
  ticketArena: () => ticket(red, 'guard'),
  ticketElite: () => ticket(violet, 'deadly'),
  secretKey: () =>
    inset(
      at(
        50,
        50,
        rod('M0 2V42M0 28H15M0 40H20', yellow, 10, 5) +
          solid('M-25 -30C-25 -52 25 -52 25 -30C25 -18 18 -14 17 -2H-17C-18 -14 -25 -18 -25 -30Z', '#c9a6ff', {
            cut: 5,
            rim: 4,
          }) +
          each([-10, 10], (x) => fill(disc(x, -28, 6, 7), ink)) +
          stroke('M-6 -10V-4M6 -10V-4', ink, 4),
        1,
        38,
      ),
      0.97,
      -4,
      -4,
    ),

  epicScroll: () => rolled(violet, seal(violet, fill(star(54, 54, 13), '#f1dcff'))),
  legendScroll: () =>
    rolled(
      orange,
      seal(orange, fill(soft([43, 47, 49, 53, 54, 43, 59, 53, 65, 47, 63, 63, 45, 63], 1), '#fff6c9')) +
        solid(star(18, 24, 13, 5, 4, 1), yellow, { cut: 0, width: 4.5 }),
      '#ffd56a',
    ),
  speedScroll: () =>
    rolled(
      blue,
      seal(
        blue,
        at(
          38,
          37,
          solid(soft([62, 2, 12, 56, 42, 56, 33, 98, 88, 39, 57, 39], 5), yellow, { cut: 0, width: 13 }),
          0.33,
        ),
      ),
    ),
  refreshScroll: () => rolled(green, seal(green, turning(54, 55, 25))),
  resetScroll: () => rolled(red, seal(red, `<g transform="translate(108 0) scale(-1 1)">${turning(54, 55, 25)}</g>`)),

  cardWhite: () => single(quality[1]),
  cardBlue: () => single(quality[2]),
  cardViolet: () => single(quality[3]),
  cardGold: () => single(quality[4]),
  cardRed: () => single(quality[5]),
  cardsEpic: () => fan([quality[3], quality[4]], asked(0, -2, 44)),
  cardsAll: () => fan([quality[2], quality[3], quality[4], quality[5]], asked(0, -2, 44)),

  chestRare: () => chest(blue, silver, 'shut'),
  chestEpic: () => chest(violet, yellow, 'shut'),
  chestLegend: () =>
    chest(orange, '#fff0a8', 'shut') +
    at(
      30,
      -4,
      solid(soft([8, 28, 30, 46, 50, 12, 70, 46, 92, 28, 84, 86, 16, 86], 6), yellow, { cut: 7, width: 11 }),
      0.4,
    ),
  chestAbyss: () => mimic('#8a63d8', silver),
  chestAbyssLarge: () => mimic('#e0563f', yellow),
  present: () => present(green, red),
  barrel: () => barrel(wood, silver, 'deadly'),
  moneyBox: () =>
    inset(
      solid(box(22, 74, 14, 20, 5), pink, { cut: 3 }) +
        solid(box(60, 74, 14, 20, 5), pink, { cut: 3 }) +
        solid(
          'M6 56C6 30 28 20 52 20C64 20 68 14 78 14L80 30C88 36 90 44 96 46V64H88C82 80 66 84 48 84C22 84 6 76 6 56Z',
          pink,
          { cut: 8, rim: 4 },
        ) +
        fill(disc(76, 46, 4.5), ink) +
        stroke('M36 31H56', ink, 6) +
        coin(46, 12, 12),
      0.98,
      -1,
      3,
    ),
  purse: () => purse(green, yellow),
};
