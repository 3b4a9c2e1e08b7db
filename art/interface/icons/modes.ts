/** Ways to play, events and what stands in their menus. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { inset } from './inset';
import { glyphs } from './glyphs';
import { coin, gemAt } from './goods';

const { white, yellow, red, green, blue, violet, orange, ink, paper } = color;
const wood = '#b9713a';
const stone = '#d8cfe0';
const steel = '#cfdce8';
const teal = '#35d0c0';
const skin = '#ffcf9e';
const sign = (name, x, y, size) => at(x - size / 2, y - size / 2, glyphs[name](), size / 100);

const head = (x, y, cloth, size = 1) =>
  at(
    x,
    y,
    solid('M-30 40C-30 12 -16 4 0 4S30 12 30 40Z', cloth, { cut: 6 }) +
      solid(disc(0, -14, 21), skin, { cut: 5 }) +
      fill(disc(-7, -13, 3), ink) +
      fill(disc(8, -13, 3), ink) +
      stroke('M-5 -4Q1 1 7 -4', ink, 3),
    size,
  );
const pawn = (x, y, paint, size = 1) =>
  at(x, y, solid('M-22 38C-20 22 -10 18 -8 0H8C10 18 20 22 22 38Z', paint, { cut: 5 }) + solid(disc(0, -16, 17), paint, { cut: 5, rim: 3 }), size);
const sheet = (paint = paper) =>
  solid(soft([16, 6, 68, 6, 86, 24, 86, 94, 16, 94], 6), paint, { cut: 6 }) +
  solid(soft([66, 6, 86, 26, 66, 26], 4), shade(paint, 0.2), { cut: 0, width: 4.5 });
const tag = (paint, mark) =>
  at(
    50,
    50,
    solid(soft([-44, 0, -20, -30, 42, -30, 42, 30, -20, 30], 8), paint, { cut: 6, rim: 4 }) +
      solid(disc(-22, 0, 6.5), paper, { cut: 0, width: 4.5 }) +
      mark,
    1,
    -16,
  );

/** Where one plays. */
export const modes = {
  patrol: () =>
    solid(soft([44, 10, 88, 78, 6, 78], 6), '#5fb0a0', { cut: 7 }) +
    solid(soft([45, 30, 62, 78, 28, 78], 3), '#4a2a55', { cut: 0, width: 4.5 }) +
    rod('M58 92 92 84M60 84 92 93', wood, 6, 4) +
    solid('M76 42C80 56 92 60 92 74Q92 88 76 88T60 74C60 62 72 58 76 42Z', orange, { cut: 5 }) +
    fill(disc(76, 78, 7, 8), yellow),
  abyss: () =>
    inset(
      solid(soft([4, 62, 20, 44, 50, 38, 82, 44, 97, 62, 90, 84, 56, 95, 16, 86], 8), '#8b7ab0', { cut: 0, cutY: 8 }) +
        solid(soft([16, 62, 30, 52, 52, 48, 74, 52, 86, 64, 78, 76, 52, 82, 26, 76], 7), '#2b1b4d', { cut: 0, width: 4.5 }) +
        each([[60, 66], [74, 64]], ([x, y]) => fill(disc(x, y, 4.5, 5.5), yellow)) +
        rod('M28 72V6M50 74V6M28 18H50M28 36H50M28 54H50', '#d9935a', 6, 4),
      1,
      -1,
      2,
    ),
  elite: () =>
    inset(
      solid('M26 36C6 34 0 16 8 2C16 16 28 18 38 18ZM74 36C94 34 100 16 92 2C84 16 72 18 62 18Z', paper, { cut: 4 }) +
        solid('M14 52C14 28 30 16 50 16S86 28 86 52L80 84 60 95 54 68H46L40 95 20 84Z', '#5b5f8a', { cut: 8, rim: 4 }) +
        fill(soft([24, 50, 44, 58, 40, 68, 26, 64], 2) + soft([76, 50, 56, 58, 60, 68, 74, 64], 2), red) +
        solid(star(50, 33, 12), yellow, { cut: 0, width: 4.5 }),
      0.99,
      0,
      1,
    ),
  trial: () =>
    solid('M8 94V44C8 18 28 6 50 6S92 18 92 44V94Z', stone, { cut: 8 }) +
    solid('M24 94V48C24 32 36 24 50 24S76 32 76 48V94Z', '#3f7fd8', { cut: 0 }) +
    solid(disc(50, 50, 12), yellow, { cut: 0, width: 4.5 }) +
    solid('M44 56H56L60 82H40Z', yellow, { cut: 0, width: 4.5 }) +
    fill('M46 52H54L57 79H43Z', yellow) +
    stroke('M10 56H22M78 56H90M16 30 28 36M84 30 72 36', shade(stone, 0.4), 4.5),
  pinnacle: () =>
    inset(
      solid(soft([2, 92, 40, 26, 52, 44, 64, 34, 98, 92], 5), '#7f93c9', { cut: 8 }) +
        fill(soft([28, 50, 40, 28, 52, 46, 46, 52, 40, 46, 34, 54], 2), white) +
        rod('M40 28V4', wood, 5, 3.5) +
        solid('M43 4Q56 0 72 8 60 14 70 22 54 24 43 20Z', red, { cut: 3, width: 4.5 }) +
        solid('M4 94C-4 82 10 76 18 80C24 70 40 72 42 82C56 74 66 78 68 84C80 76 98 80 96 94Z', white, { cut: 4, deep: '#c6d2ec' }),
      0.98,
      1,
      3,
    ),
  hardMode: () =>
    inset(
      solid('M60 26C80 34 84 60 62 78C48 90 28 96 8 90C30 82 38 68 40 52C42 36 48 24 60 26Z', red, { cut: 7, rim: 4 }) +
        solid('M42 34C44 18 64 14 78 28Q70 38 62 32Q54 42 42 34Z', green, { cut: 3 }) +
        rod('M64 20C66 10 74 6 82 6', green, 6, 4),
      1,
      3,
      3,
    ),
  nightmareMode: () =>
    solid('M50 4C80 4 95 26 92 50C90 70 80 76 78 92Q70 98 64 90Q58 99 50 91Q42 99 36 90Q30 98 22 92C20 76 10 70 8 50C5 26 20 4 50 4Z', '#5b4a80', {
      cut: 8,
      rim: 4,
    }) +
    fill(soft([20, 34, 44, 48, 38, 60, 24, 54], 3) + soft([80, 34, 56, 48, 62, 60, 76, 54], 3), '#ffde5a') +
    stroke('M34 74 42 68 50 74 58 68 66 74', white, 5.5),
  sweep: () =>
    inset(
      at(
        54,
        46,
        rod('M0 -54V4', wood, 8, 5) +
          solid('M-14 2H14L28 48Q0 58 -28 48Z', yellow, { cut: 6, over: stroke('M-6 16 -12 50M6 16 12 50', shade(yellow, 0.45), 4.5) }) +
          solid(box(-16, -4, 32, 13, 5), red, { cut: 3 }),
        0.96,
        38,
      ) +
        each([[78, 82], [88, 66], [62, 92]], ([x, y]) => solid(disc(x, y, 5), '#e6d2b0', { cut: 0, width: 4 })),
      0.93,
      1,
      1,
    ),
  lineUp: () => inset(pawn(24, 50, blue, 0.86) + pawn(76, 50, green, 0.86) + pawn(50, 56, yellow, 1.06), 1, 0, -9),
  swapHeroes: () =>
    head(28, 60, blue, 0.78) +
    head(72, 60, red, 0.78) +
    rod('M26 22C36 8 60 8 70 18', yellow, 7, 4.5) +
    solid(soft([62, 26, 82, 28, 80, 6], 3), yellow, { cut: 0 }),
  statue: () =>
    solid(box(18, 72, 64, 22, 5), stone, { cut: 6 }) +
    solid('M22 72C20 52 34 46 42 44V34H58V44C66 46 80 52 78 72Z', yellow, { cut: 7, rim: 4 }) +
    solid(disc(50, 24, 20), yellow, { cut: 6, rim: 4 }) +
    stroke('M40 22H45M55 22H60M43 32Q50 37 57 32', shade(yellow, 0.6), 5) +
    fill(star(50, 83, 7), orange),
  summon: () =>
    solid(soft([48, 4, 78, 12, 70, 46, 40, 40], 5), violet, { cut: 4 }) +
    fill(star(59, 25, 10), yellow) +
    solid('M22 44H78L72 88Q50 96 28 88Z', '#5b4a80', { cut: 7, over: fill('M20 66H80V78H20Z', red) }) +
    solid(disc(50, 44, 44, 11), '#5b4a80', { cut: 0 }) +
    fill(disc(50, 44, 26, 5), ink) +
    solid(star(16, 18, 13, 5, 4, 1), yellow, { cut: 0, width: 4.5 }),
  nest: () =>
    solid('M50 14C66 14 76 36 76 52H24C24 36 34 14 50 14Z', '#fff1cf', { cut: 6 }) +
    fill(disc(42, 34, 5), teal) +
    fill(disc(58, 42, 6), teal) +
    solid('M4 50Q14 58 26 50T50 52T74 50T96 50C96 78 80 92 50 92S4 78 4 50Z', wood, { cut: 7 }) +
    stroke('M16 66 40 72M46 62 70 74M30 82 56 82M66 64 84 62', light(wood, 0.45), 5),
  paw: () =>
    inset(
      each(
        [[13, 36, 11], [35, 15, 12], [65, 15, 12], [87, 36, 11]],
        ([x, y, r]) => solid(disc(x, y, r, r * 1.15), '#e89a4f', { cut: 4 }),
      ) + solid('M50 38C70 38 90 60 88 78C86 94 68 94 50 90C32 94 14 94 12 78C10 60 30 38 50 38Z', '#e89a4f', { cut: 7, rim: 4 }),
      0.96,
      0,
      3,
    ),
  rescue: () =>
    inset(
      rod(disc(50, 9, 6), yellow, 4, 3.5) +
        solid('M10 88V46C10 22 28 14 50 14S90 22 90 46V88Z', '#fff1cf', { cut: 0 }) +
        solid(soft([30, 50, 30, 30, 46, 40], 4) + soft([70, 50, 70, 30, 54, 40], 4), '#e89a4f', { cut: 0 }) +
        solid(disc(50, 58, 22), '#e89a4f', { cut: 5 }) +
        fill(disc(42, 55, 3.5, 5), ink) +
        fill(disc(58, 55, 3.5, 5), ink) +
        stroke('M43 69Q50 62 57 69', ink, 4.5) +
        stroke('M24 20V86M76 20V86', ink, 6) +
        each([24, 76], (x) => solid(disc(x, 72, 9), '#e89a4f', { cut: 3 })) +
        solid(box(5, 82, 90, 13, 5), steel, { cut: 3 }),
      0.97,
      0,
      2,
    ),
  workshop: () =>
    solid(box(66, 8, 16, 36, 3), '#c4674c', { cut: 4 }) +
    solid(box(14, 44, 72, 50, 4), '#fbe3ac', { cut: 6 }) +
    solid(soft([2, 50, 26, 18, 74, 18, 98, 50], 5), '#7a6aa8', { cut: 5, rim: 4 }) +
    solid('M30 94V66H70V94Z', '#5d1f3f', { cut: 0, width: 4.5 }) +
    solid('M34 74H68C68 82 58 82 56 84V90H62V94H40V90H46V84C40 84 36 80 34 74Z', steel, { cut: 3, width: 4 }),
  storeroom: () =>
    solid(soft([4, 42, 50, 8, 96, 42, 96, 94, 4, 94], 5), red, { cut: 7 }) +
    stroke('M6 44 50 12 94 44', white, 5) +
    solid(box(20, 50, 60, 44, 3), wood, { cut: 4 }) +
    stroke('M22 52 78 92M78 52 22 92M50 52V92', light(wood, 0.5), 5) +
    solid(disc(50, 33, 8), paper, { cut: 0, width: 4.5 }),
  shelf: () =>
    solid(box(6, 6, 88, 88, 6), wood, { cut: 5 }) +
    fill('M14 14H86V46H14ZM14 56H86V86H14Z', '#5b3023') +
    solid(disc(32, 34, 11), violet, { cut: 4, width: 4.5 }) +
    solid(soft([56, 22, 74, 22, 78, 46, 52, 46], 3), yellow, { cut: 4, width: 4.5 }) +
    solid(box(20, 64, 22, 23, 3), green, { cut: 4, width: 4.5 }) +
    solid(disc(66, 76, 11), red, { cut: 4, width: 4.5 }) +
    solid(box(4, 45, 92, 11, 4), light(wood, 0.25), { cut: 0, cutY: 4, width: 4.5 }) +
    solid(box(4, 85, 92, 11, 4), light(wood, 0.25), { cut: 0, cutY: 4, width: 4.5 }),
  orders: () =>
    inset(
      solid(soft([12, 14, 86, 10, 90, 90, 16, 94], 5), '#ffe58a', { cut: 6 }) +
        stroke('M28 40 74 37M29 54 75 51M30 68 54 66', shade('#ffe58a', 0.45), 5.5) +
        solid(disc(50, 13, 11), red, { cut: 3, rim: 3 }) +
        rod('M58 74 68 84 88 58', green, 8, 4.5),
      1,
      -3,
      2,
    ),
  autoForge: () =>
    inset(
      solid(star(40, 60, 38, 29, 8, 4), steel, { cut: 5, rim: 4 }) +
        solid(disc(40, 60, 12), paper, { cut: 0 }) +
        at(70, 34, rod('M0 -4V42', wood, 9, 5) + solid(box(-28, -36, 56, 32, 7), '#8b7fd0', { cut: 6, rim: 3 }), 0.8, 34),
      0.93,
      -3,
      2,
    ),
  codex: () =>
    solid('M4 20Q28 8 50 22Q72 8 96 20V84Q72 74 50 88Q28 74 4 84Z', violet, { cut: 0 }) +
    solid('M10 16Q30 6 50 20V80Q30 68 10 76Z', paper, { cut: 0, width: 4.5 }) +
    solid('M90 16Q70 6 50 20V80Q70 68 90 76Z', paper, { cut: 5, width: 4.5 }) +
    sign('guard', 30, 42, 28) +
    stroke('M62 34 78 28M62 46 78 40M62 58 78 52', '#d9b67c', 5),
  portrait: () =>
    solid(box(10, 4, 80, 92, 10), yellow, { cut: 7, rim: 4 }) +
    solid(box(21, 15, 58, 70, 5), '#8fd8ff', { cut: 0, width: 4.5 }) +
    at(0, 8, head(50, 44, red, 0.76)) +
    fill(box(20, 80, 60, 6, 1), yellow),
};

/** Occasions, offers and their tools. */
export const occasions = {
  sevenDays: () =>
    inset(
      solid(box(8, 14, 84, 80, 11), paper, { cut: 6 }) +
        solid('M8 38V25Q8 14 19 14H81Q92 14 92 25V38Z', blue, { cut: 0, cutY: 4 }) +
        rod('M30 6V22M70 6V22', steel, 6, 4) +
        rod('M36 52H64L48 82', red, 9, 4),
      1,
      0,
      2,
    ),
  wheel: () =>
    inset(
      solid(soft([34, 80, 66, 80, 78, 96, 22, 96], 4), wood, { cut: 4 }) +
        solid(disc(50, 48, 42), white, {
          cut: 0,
          over: each([0, 1, 2, 3, 4, 5, 6, 7], (i) => {
            const [a, b] = [i, i + 1].map((n) => (n * Math.PI) / 4);
            return fill(
              `M50 48L${50 + 60 * Math.cos(a)} ${48 + 60 * Math.sin(a)}L${50 + 60 * Math.cos(b)} ${48 + 60 * Math.sin(b)}Z`,
              [red, '#fff1cf', blue, yellow][i % 4],
            );
          }),
        }) +
        stroke(disc(50, 48, 42), ink, 5) +
        solid(disc(50, 48, 11), yellow, { cut: 3 }) +
        solid(soft([40, 1, 60, 1, 50, 22], 3), red, { cut: 2 }),
      0.97,
      0,
      1,
    ),
  ferrisWheel: () =>
    inset(
      rod('M50 46 26 94M50 46 74 94M18 94H82', steel, 6, 4) +
        rod(disc(50, 44, 32), '#ff8fb5', 5, 4) +
        stroke('M18 44H82M50 12V76M27 21 73 67M73 21 27 67', ink, 3.5) +
        each(
          [[50, 12, red], [82, 44, yellow], [50, 76, green], [18, 44, blue]],
          ([x, y, paint]) => solid(box(x - 11, y - 6, 22, 17, 6), paint, { cut: 4, width: 4.5 }),
        ) +
        solid(disc(50, 44, 8), yellow, { cut: 0 }),
      1,
      0,
      -2,
    ),
  circus: () =>
    inset(
      rod('M50 4V20', wood, 5, 3.5) +
        solid('M52 3 74 9 52 16Z', red, { cut: 0, width: 4 }) +
        solid('M50 18C60 36 78 46 96 50L88 94H12L4 50C22 46 40 36 50 18Z', paper, {
          cut: 0,
          over:
            fill('M50 14 34 52 30 96H12L4 50C22 46 40 36 50 14ZM50 14 66 52 70 96H88L96 50C78 46 60 36 50 14Z', red) +
            fill('M50 14 96 30 94 100H80L84 50Z', shade(red, 0.3)),
        }) +
        solid('M4 50Q12 60 20 50Q28 60 35 51Q42 62 50 52Q58 62 65 51Q72 60 80 50Q88 60 96 50Q72 42 50 18Q28 42 4 50Z', yellow, {
          cut: 4,
          width: 4.5,
        }) +
        fill('M42 94C42 78 46 72 50 70C54 72 58 78 58 94Z', ink),
      0.99,
      0,
      3,
    ),
  fireworks: () =>
    each([0, 1, 2, 3, 4, 5, 6, 7], (i) =>
      at(
        50,
        50,
        solid(
          `M0 -14C-3 -24 -${9 - (i % 2)} -30 -${9 - (i % 2)} -${39 - (i % 2) * 3}A9 8 0 0 1 ${9 - (i % 2)} -${39 - (i % 2) * 3}C${9 - (i % 2)} -30 3 -24 0 -14Z`,
          [red, yellow, '#35d0c0', yellow][i % 4],
          { cut: 3 },
        ),
        1,
        i * 45,
      ),
    ) + solid(star(50, 50, 13, 6), white, { cut: 0 }),
  mitten: () =>
    solid('M28 62C10 56 4 40 12 34S26 38 32 44C28 16 36 6 54 6S80 18 78 44V66H28Z', red, { cut: 7, rim: 4 }) +
    sign('snowflake', 56, 36, 30) +
    solid(box(22, 64, 62, 28, 11), white, { cut: 5, deep: '#c6d2ec' }),
  wishingWell: () =>
    solid(soft([6, 32, 50, 4, 94, 32], 5), red, { cut: 5 }) +
    rod('M18 34V62M82 34V62', wood, 7, 4) +
    rod('M50 30V46', steel, 4, 3) +
    solid(box(38, 42, 24, 17, 4), wood, { cut: 4, width: 4.5 }) +
    solid('M8 62H92L86 94H14Z', stone, { cut: 7 }) +
    stroke('M12 78H88M36 64V78M64 64V78M26 78V92M50 78V92M74 78V92', shade(stone, 0.4), 4.5) +
    solid(box(4, 57, 92, 12, 5), light(stone, 0.3), { cut: 0, cutY: 4, width: 4.5 }),
  firstGift: () =>
    inset(solid(star(50, 52, 48, 38, 10, 4), yellow, { cut: 6, rim: 4 }) + gemAt(50, 62, 46) + rod('M44 18 52 12V34', red, 7, 4), 0.99, 0, -2),
  discount: () =>
    tag(
      green,
      solid(disc(4, -12, 7), white, { cut: 0, width: 4 }) + solid(disc(26, 12, 7), white, { cut: 0, width: 4 }) + rod('M26 -16 4 16', white, 5, 3),
    ),
  doubled: () =>
    solid(star(50, 50, 48, 37, 11, 4), violet, { cut: 6, rim: 4 }) +
    rod('M24 42 42 60M42 42 24 60', white, 8, 4) +
    rod('M52 42C54 30 74 32 72 44C70 52 58 58 54 66H74', yellow, 8, 4),
  alarm: () =>
    inset(
      solid(disc(20, 22, 16), red, { cut: 4 }) +
        solid(disc(80, 22, 16), red, { cut: 4 }) +
        rod('M26 82 16 94M74 82 84 94', steel, 7, 4.5) +
        solid(disc(50, 54, 38), red, { cut: 7 }) +
        solid(disc(50, 54, 27), paper, { cut: 0, width: 4.5 }) +
        stroke('M50 38V54L62 62', ink, 6) +
        rod('M50 12V8', steel, 8, 4),
      0.96,
      0,
      -1,
    ),
  vip: () =>
    solid(soft([10, 16, 30, 32, 50, 4, 70, 32, 90, 16, 82, 62, 18, 62], 6), yellow, { cut: 6 }) +
    each([[30, 46, blue], [50, 42, red], [70, 46, blue]], ([x, y, paint]) => solid(disc(x, y, 6.5), paint, { cut: 2, width: 4 })) +
    solid('M4 62H96L86 78 96 94H4L14 78Z', violet, { cut: 5 }) +
    fill(star(50, 78, 10), yellow) +
    fill(star(27, 78, 7), light(violet, 0.6)) +
    fill(star(73, 78, 7), light(violet, 0.6)),
  pass: () =>
    each(
      [[6, 72, green], [28, 58, blue], [50, 44, violet], [72, 30, orange]],
      ([x, y, paint]) => solid(box(x, y, 22, 95 - y, 3), paint, { cut: 4, rim: 3 }),
    ) + solid(star(30, 26, 25), yellow, { cut: 5, rim: 3 }),
  exchange: () =>
    coin(28, 30, 23) +
    gemAt(74, 72, 50) +
    rod('M60 22H80V34M40 80H20V68', green, 7, 4.5) +
    solid(soft([69, 33, 93, 33, 81, 48], 3), green, { cut: 0 }) +
    solid(soft([8, 69, 32, 69, 20, 54], 3), green, { cut: 0 }),
  basket: () =>
    rod('M20 46C20 0 80 0 80 46', wood, 7, 4.5) +
    solid(disc(34, 42, 14), red, { cut: 4 }) +
    solid(disc(58, 38, 16), green, { cut: 4 }) +
    solid(disc(74, 46, 10), yellow, { cut: 3 }) +
    solid('M6 46H94L84 92Q50 98 16 92Z', '#e0a35a', { cut: 7 }) +
    stroke('M12 62H88M15 77H85M34 48 38 94M66 48 62 94', shade('#e0a35a', 0.4), 4.5) +
    solid(box(3, 42, 94, 12, 5), light('#e0a35a', 0.25), { cut: 0, cutY: 4, width: 4.5 }),
  bulb: () =>
    solid('M50 4C76 4 88 24 84 44C80 58 68 60 66 74H34C32 60 20 58 16 44C12 24 24 4 50 4Z', yellow, { cut: 7, rim: 5 }) +
    stroke('M42 72 38 50Q50 40 62 50L58 72', orange, 5) +
    solid(box(33, 72, 34, 14, 5), steel, { cut: 4 }) +
    solid(box(40, 84, 20, 12, 5), steel, { cut: 3 }),
  television: () =>
    inset(
      rod('M50 24 30 6M50 24 70 6', steel, 5, 4) +
        solid(box(5, 22, 90, 68, 13), '#7a6aa8', { cut: 6, rim: 4 }) +
        solid(box(15, 32, 56, 48, 9), '#bfeaff', { cut: 0, width: 4.5 }) +
        solid(soft([34, 42, 58, 56, 34, 70], 4), white, { cut: 0, width: 4.5 }) +
        fill(disc(83, 42, 5), yellow) +
        fill(disc(83, 58, 5), red),
      1,
      0,
      4,
    ),
  chart: () =>
    inset(
      solid(box(8, 54, 22, 38, 5), blue, { cut: 5, rim: 3 }) +
        solid(box(39, 32, 22, 60, 5), yellow, { cut: 5, rim: 3 }) +
        solid(box(70, 10, 22, 82, 5), red, { cut: 5, rim: 3 }) +
        rod('M4 92H96', wood, 5, 4),
      0.93,
      0,
      -3,
    ),

  pickaxe: () =>
    at(
      50,
      52,
      rod('M0 -34V48', wood, 10, 5) +
        solid('M-44 -14C-34 -44 34 -44 44 -14C24 -26 -24 -26 -44 -14Z', steel, { cut: 5 }) +
        solid(box(-11, -42, 22, 22, 5), yellow, { cut: 4 }),
      1,
      38,
    ),
  drill: () =>
    inset(
      at(
        48,
        46,
        solid(soft([-14, 6, 14, 6, 0, 58], 3), steel, { cut: 4, over: stroke('M-16 18 12 12M-12 30 10 22M-8 42 8 34', '#7f8fa8', 5) }) +
          solid(box(-20, -30, 40, 38, 8), orange, { cut: 6, rim: 4 }) +
          solid(box(-36, -44, 72, 16, 8), '#5f5a78', { cut: 4 }) +
          fill(disc(0, -11, 7), yellow),
        0.9,
        -38,
      ),
      1,
      10,
      8,
    ),
  dynamite: () =>
    rod('M60 24C62 6 78 8 82 16', wood, 5, 4) +
    solid(star(84, 16, 14, 7, 7, 1), yellow, { cut: 0, width: 4.5 }) +
    each(
      [[28, 54], [72, 54], [50, 58]],
      ([x, y]) =>
        solid(box(x - 13, y - 32, 26, 68, 7), red, { cut: 5, rim: 3 }) + solid(disc(x, y - 30, 12, 6), light(red, 0.5), { cut: 0, width: 4 }),
    ) +
    solid(box(10, 54, 80, 16, 4), yellow, { cut: 0, cutY: 5 }),
  fireBomb: () =>
    inset(
      solid('M50 2C56 16 70 14 72 28H40C38 18 48 14 50 2Z', orange, { cut: 0 }) +
        solid(disc(50, 60, 36), '#c94a3a', { cut: 8, rim: 4 }) +
        at(
          31,
          36,
          solid('M52 3C56 24 88 34 88 64C88 85 71 96 50 96S12 85 12 62C12 46 26 40 28 25C36 30 41 36 43 42C50 34 54 20 52 3Z', yellow, {
            cut: 0,
            width: 12,
          }),
          0.4,
        ),
      0.98,
      0,
      1,
    ),
  timeBomb: () =>
    inset(
      each([[24, 62], [76, 62]], ([x, y]) => solid(box(x - 13, y - 32, 26, 62, 6), red, { cut: 5 })) +
        solid(box(6, 70, 88, 12, 4), '#5f5a78', { cut: 0 }) +
        solid(disc(50, 48, 31), steel, { cut: 5 }) +
        solid(disc(50, 48, 21), paper, { cut: 0, width: 4.5 }) +
        stroke('M50 36V48L60 54', red, 5.5) +
        rod('M50 16C50 4 66 2 72 10', wood, 4.5, 3.5),
      1,
      0,
      3,
    ),
  fireBox: () =>
    inset(
      solid('M40 44C26 20 44 20 44 2C60 14 74 22 62 44Z', orange, { cut: 5 }) +
        fill('M46 44C40 30 50 30 50 18C58 28 60 34 56 44Z', yellow) +
        solid(box(10, 42, 80, 52, 7), '#c94a3a', { cut: 7, rim: 4 }) +
        stroke('M12 58H88M12 78H88', shade('#c94a3a', 0.4), 5) +
        solid(disc(50, 68, 13), yellow, { cut: 4 }),
      1,
      0,
      2,
    ),
  spirit: () =>
    solid('M50 4C70 16 86 32 84 56C82 80 68 96 50 96S18 80 16 56C14 32 30 16 50 4Z', '#9fe8d8', { cut: 8, rim: 5 }) +
    fill(disc(38, 54, 6, 9), ink) +
    fill(disc(62, 54, 6, 9), ink) +
    fill(disc(27, 68, 6, 4), '#ff9fb5') +
    fill(disc(73, 68, 6, 4), '#ff9fb5') +
    stroke('M44 70Q50 76 56 70', ink, 5) +
    solid(star(50, 30, 9, 4, 4, 1), yellow, { cut: 0, width: 4 }),
  octopus: () =>
    inset(
      each(
        [[14, 74, -18], [36, 82, -6], [64, 82, 6], [86, 74, 18]],
        ([x, y, turn]) => at(x, y, solid('M-11 -20C-14 8 -6 18 4 14C14 10 12 -4 11 -20Z', '#f0708f', { cut: 4 }), 1, turn),
      ) +
        solid('M50 4C82 4 94 28 88 50C84 66 76 74 74 78H26C24 74 16 66 12 50C6 28 18 4 50 4Z', '#f0708f', { cut: 8, rim: 5 }) +
        stroke('M24 34 42 42M76 34 58 42', ink, 7) +
        solid(disc(35, 50, 9), white, { cut: 0, width: 4 }) +
        solid(disc(65, 50, 9), white, { cut: 0, width: 4 }) +
        fill(disc(37, 51, 4), ink) +
        fill(disc(63, 51, 4), ink) +
        stroke('M42 68Q50 62 58 68', ink, 5),
      0.88,
    ),
  cannon: () =>
    inset(
      at(
        50,
        44,
        solid('M-34 -16C-48 -14 -48 14 -34 16L44 20V-20Z', '#6a6f96', { cut: 6, rim: 4 }) +
          solid(box(36, -25, 15, 50, 5), '#8a90b8', { cut: 4 }) +
          solid(disc(-44, 0, 7), '#6a6f96', { cut: 0 }),
        0.98,
        -24,
      ) +
        solid(disc(42, 74, 21), wood, { cut: 5 }) +
        solid(disc(42, 74, 8), yellow, { cut: 0, width: 4.5 }),
      0.93,
      -4,
      1,
    ),
  shovel: () =>
    at(
      50,
      50,
      rod('M0 -36V8', wood, 9, 5) +
        rod('M-13 -44H13', wood, 9, 5) +
        solid('M-20 4H20V28C20 44 8 52 0 56C-8 52 -20 44 -20 28Z', steel, { cut: 6, rim: 3 }),
      0.94,
      36,
    ),
  minecart: () =>
    each([[38, 30], [60, 26], [50, 38], [74, 36], [26, 38]], ([x, y], i) => gemAt(x, y, 30, i % 2 ? '#35d0c0' : undefined)) +
    solid('M6 38H94L82 76H18Z', '#8a90b8', { cut: 7, rim: 4 }) +
    stroke('M32 42 38 74M68 42 62 74', shade('#8a90b8', 0.4), 4.5) +
    each([30, 70], (x) => solid(disc(x, 80, 13), wood, { cut: 3 }) + fill(disc(x, 80, 4), yellow)),
};

/** People and papers. */
export const people = {
  addFriend: () => head(40, 54, blue, 1.08) + solid(disc(78, 74, 19), green, { cut: 5, rim: 3 }) + stroke('M68 74H88M78 64V84', white, 7),
  leader: () =>
    solid('M6 40C20 10 80 10 94 40Q74 54 50 54T6 40Z', blue, { cut: 6, rim: 4 }) +
    solid('M16 44Q50 62 84 44L86 64Q50 82 14 64Z', white, { cut: 0, cutY: 5, deep: '#c6d2ec' }) +
    solid('M20 66Q50 82 80 66C82 84 64 92 50 92S18 84 20 66Z', '#3b2a5e', { cut: 0 }) +
    solid(star(50, 34, 14), yellow, { cut: 3, width: 4.5 }),
  deputy: () =>
    solid('M8 46C18 16 82 16 92 46V58H8Z', green, { cut: 6, rim: 4 }) +
    solid('M4 58Q50 44 96 58Q90 80 50 74T4 58Z', shade(green, 0.2), { cut: 0, cutY: 5 }) +
    solid(star(50, 38, 11), white, { cut: 0, width: 4.5 }),
  invite: () =>
    solid(box(6, 24, 88, 64, 9), '#ff9fb5', { cut: 6 }) +
    solid('M8 28Q50 74 92 28Q88 24 84 24H16Q12 24 8 28Z', light('#ff9fb5', 0.4), { cut: 0, cutY: 4 }) +
    at(30, 34, solid('M50 93C8 65 1 42 7 25C15 5 42 7 50 25C58 7 85 5 93 25C99 42 92 65 50 93Z', red, { cut: 6, width: 11 }), 0.4),
  openMail: () =>
    solid(soft([6, 44, 50, 10, 94, 44, 94, 92, 6, 92], 7), paper, { cut: 0 }) +
    solid(box(20, 18, 60, 56, 4), white, { cut: 0, width: 4.5 }) +
    stroke('M32 32H68M32 44H68', '#d9b67c', 5) +
    solid('M6 46 50 74 94 46V84Q94 92 86 92H14Q6 92 6 84Z', '#ffe7b8', { cut: 5 }),
  form: () => sheet() + head(38, 46, violet, 0.5) + stroke('M62 42H74M30 74H72M30 84H56', '#d9b67c', 5),
  rules: () =>
    sheet() +
    stroke('M30 38H58M30 52H72M30 66H72M30 80H54', '#d9b67c', 5.5) +
    solid(disc(78, 78, 17), blue, { cut: 4 }) +
    stroke('M78 76V86', white, 6) +
    fill(disc(78, 68, 3.5), white),
  records: () =>
    sheet('#fbe3ac') +
    at(
      51,
      58,
      each([-42, 42], (turn) =>
        at(
          0,
          0,
          solid(soft([0, -34, 9, -24, 8, 10, -8, 10, -9, -24], 2), white, { cut: 0, width: 4.5 }) + rod('M-14 13H14M0 16V28', red, 6, 4),
          1,
          turn,
        ),
      ),
    ),
  privacy: () =>
    sheet() + rod('M40 58V48C40 34 62 34 62 48V58', steel, 7, 4) + solid(box(30, 54, 42, 30, 7), yellow, { cut: 5 }) + fill(disc(51, 68, 5), ink),
  giftCode: () =>
    solid('M4 26H96V42A9 9 0 0 0 96 60V76H4V60A9 9 0 0 0 4 42Z', '#35c4b8', { cut: 6, rim: 4 }) +
    rod('M38 36 32 66M54 36 48 66M28 44H58M26 58H56', white, 5, 3) +
    solid(star(76, 51, 12), yellow, { cut: 0, width: 4.5 }),
  headset: () =>
    inset(
      rod('M14 58V48C14 0 86 0 86 48V58', steel, 8, 5) +
        solid(box(4, 48, 24, 34, 10), blue, { cut: 5 }) +
        solid(box(72, 48, 24, 34, 10), blue, { cut: 5 }) +
        rod('M84 82C82 94 68 92 58 92', steel, 5, 4) +
        solid(disc(52, 91, 8), red, { cut: 0, width: 4.5 }),
      0.99,
      0,
      -2,
    ),
  megaphone: () =>
    inset(
      at(
        50,
        50,
        solid(box(-14, 8, 16, 34, 6), orange, { cut: 4 }) +
          solid('M-36 -14 28 -36V36L-36 14Z', red, { cut: 7, rim: 4 }) +
          solid(box(-46, -17, 20, 34, 7), paper, { cut: 4 }) +
          solid(disc(28, 0, 10, 37), light(red, 0.4), { cut: 0 }),
        0.94,
        -16,
      ) + rod('M90 22 98 14M92 44H99', yellow, 5, 3),
      0.96,
      -4,
    ),
  siren: () =>
    inset(
      solid('M22 72V46C22 26 34 16 50 16S78 26 78 46V72Z', red, { cut: 7, rim: 5 }) +
        fill(disc(50, 50, 11, 14), light(red, 0.65)) +
        solid(box(10, 70, 80, 22, 7), '#5f6a96', { cut: 5 }) +
        rod('M50 2V4M10 22 14 25M90 22 86 25', yellow, 7, 4),
      0.97,
      0,
      5,
    ),
  forbidden: () => solid(disc(50, 50, 45), red, { cut: 7, rim: 5 }) + solid(box(20, 39, 60, 22, 8), white, { cut: 0, width: 4.5 }),
  stamp: () =>
    solid(disc(50, 18, 15), wood, { cut: 4 }) +
    solid(soft([42, 28, 58, 28, 62, 52, 38, 52], 3), wood, { cut: 4 }) +
    solid(box(20, 50, 60, 22, 6), red, { cut: 6, rim: 3 }) +
    solid(box(12, 80, 76, 13, 5), paper, { cut: 0 }) +
    stroke('M30 87 36 90 46 83M56 87H74', '#4fae2c', 4.5),
  smiley: () =>
    solid(disc(50, 50, 45), yellow, { cut: 7, rim: 5 }) +
    fill(disc(34, 40, 6, 8), ink) +
    fill(disc(66, 40, 6, 8), ink) +
    solid('M22 56Q50 64 78 56C76 78 64 84 50 84S24 78 22 56Z', '#a8325a', { cut: 0, width: 4.5 }) +
    fill('M32 76Q50 64 68 76Q60 82 50 82T32 76Z', '#ff8fb5'),
  sulky: () =>
    solid(disc(50, 50, 45), '#8fb0e8', { cut: 7, rim: 5 }) +
    stroke('M24 32 42 38M76 32 58 38', ink, 6) +
    fill(disc(34, 48, 6, 7), ink) +
    fill(disc(66, 48, 6, 7), ink) +
    stroke('M34 76Q50 62 66 76', ink, 7),
  signpost: () =>
    inset(
      rod('M50 8V94', wood, 9, 5) +
        solid(soft([14, 14, 78, 14, 94, 28, 78, 42, 14, 42], 5), green, { cut: 5, rim: 3 }) +
        solid(soft([22, 48, 86, 48, 86, 74, 22, 74, 6, 61], 5), yellow, { cut: 5, rim: 3 }) +
        stroke('M26 28H66M34 61H72', white, 5),
      0.93,
      0,
      -1,
    ),
  nameTag: () =>
    inset(
      rod('M50 32 30 4M50 32 70 4', red, 6, 4) +
        solid(box(8, 30, 84, 62, 11), white, { cut: 0, deep: '#c6d2ec' }) +
        solid('M8 54V42Q8 30 19 30H81Q92 30 92 42V54Z', red, { cut: 0 }) +
        stroke('M26 74C34 62 38 84 46 72S58 80 74 70', ink, 5.5) +
        solid(box(38, 24, 24, 13, 5), steel, { cut: 3, width: 4.5 }),
      1,
      0,
      4,
    ),
  phone: () =>
    solid(box(22, 4, 56, 92, 12), '#5f5a78', { cut: 6, rim: 4 }) +
    solid(box(30, 16, 40, 62, 4), '#8fd8ff', { cut: 0, width: 4 }) +
    sign('power', 50, 46, 32) +
    fill(disc(50, 87, 4.5), white),
  cloud: () => solid('M24 82C2 84 -2 56 18 52C18 28 46 20 56 38C74 26 92 42 84 58C102 62 98 84 78 82Z', white, { cut: 7, deep: '#c6d2ec' }),
};
