/** Goods that make heroes, artifacts and pets stronger. Every icon fills a field of 100 × 100. */
import { camp, color, light, quality, shade } from '../../style';
import { at, box, clip, disc, each, fill, soft, solid, spark, star, stroke } from '../draw';
import { sign } from './glyphs';
import { piece } from './goods';
import { inset } from './inset';
import { question, turning } from './money';

const { white, yellow, red, green, blue, violet, orange, ink } = color;
const wood = '#c27a3e';
const glass = '#d9f2fb';
const teal = '#35d0c0';

/** A bar of cast iron; a sign pressed into it tells whose it is. */
const ingot = (paint: string, mark = '') =>
  solid(soft([14, 44, 86, 44, 97, 86, 3, 86], 7), paint, { cut: 8 }) +
  solid(soft([28, 20, 72, 20, 86, 44, 14, 44], 6), light(paint, 0.45), {
    cut: 0,
    over: fill('M0 38H100V46H0Z', light(paint, 0.15)),
  }) +
  (mark || spark(27, 58, 14, -72, 6)) +
  spark(40, 28, 10, 0, 5);
const irons = ['#a9b3c6', ...quality.slice(2, 5)];

const jar = (paint: string) => {
  const d = 'M24 26H76C92 36 94 52 92 70C90 88 78 95 50 95S10 88 8 70C6 52 8 36 24 26Z';
  return (
    solid(d, glass, { cut: 0, width: 0 }) +
    clip(
      d,
      fill('M0 62Q22 40 44 54T100 46V100H0Z', paint) +
        fill('M100 50V100H26Q78 94 84 50Z', shade(paint)) +
        each(
          [
            [30, 70, 9],
            [52, 78, 7],
            [66, 62, 8],
          ],
          ([x, y, r]) => fill(star(x, y, r, r * 0.36, 4, 1), light(paint, 0.75)),
        ),
    ) +
    stroke(d, ink, 5) +
    solid(box(22, 16, 56, 14, 6), glass, { cut: 0 }) +
    solid(box(28, 4, 44, 17, 6), wood, { cut: 4 }) +
    spark(22, 46, 14, -75, 6)
  );
};

/** A soul stone, with a sleeping face in it. */
const soul = (paint: string, mark = '') =>
  solid('M52 3C58 24 90 38 90 66C90 86 72 97 50 97S10 86 10 66C10 40 44 30 52 3Z', paint, { cut: 8, rim: 5 }) +
  (mark || stroke('M28 62Q35 69 42 62M58 62Q65 69 72 62', ink, 5.5) + fill(disc(50, 77, 5, 6), ink)) +
  spark(33, 40, 10, -50, 6);

const fragment = (paint: string, mark: string) => at(-4, -4, solid(piece, paint, { cut: 7, rim: 4 })) + mark;
/** A piece of an old vase. */
const sherd = (paint: string) => {
  const d = 'M32 18H68C70 34 94 40 95 64L80 56 70 80 56 62 44 90 32 64 17 76 5 58C8 40 30 34 32 18Z';
  return (
    solid(d, paint, { cut: 8, rim: 5 }) +
    clip(d, stroke('M4 54 18 42 32 54 46 42 60 54 74 42 88 54 98 46', light(paint, 0.65), 6)) +
    stroke(d, ink, 5) +
    solid(box(22, 7, 56, 16, 7), light(paint, 0.3), { cut: 0, cutY: 4 })
  );
};
/** An artifact that is hidden under a cloth. */
const covered = (paint: string) =>
  solid(box(14, 78, 72, 16, 6), wood, { cut: 4 }) +
  solid(
    'M50 5C66 5 72 16 72 28C72 44 92 66 92 84Q78 76 68 86Q58 76 50 86Q40 76 32 86Q22 76 8 84C8 66 28 44 28 28C28 16 34 5 50 5Z',
    paint,
    {
      cut: 8,
      rim: 4,
    },
  ) +
  question(50, 48, 44);
const shell = (paint: string) =>
  solid('M8 48 22 38 34 50 48 36 62 50 76 38 92 48C92 78 74 95 50 95S8 78 8 48Z', '#fff1cf', {
    cut: 8,
    over: each(
      [
        [28, 72, 10],
        [60, 64, 9],
        [76, 80, 9],
        [48, 88, 8],
      ],
      ([x, y, r]) => fill(disc(x, y, r), paint),
    ),
  }) + solid(star(50, 22, 20, 9, 4, 2), paint, { cut: 3 });
export const shells = [quality[1], quality[2], quality[3], quality[4], quality[5], '#ff7fc0', teal];

const flask = (d: string, liquid: string, level: number, cap: string, mark = '') =>
  solid(d, glass, { cut: 0, width: 0 }) +
  clip(
    d,
    fill(`M0 ${level}Q25 ${level - 9} 50 ${level}T100 ${level - 2}V100H0Z`, liquid) +
      fill(`M100 ${level - 4}V100H30Q80 94 84 ${level}Z`, shade(liquid)),
  ) +
  stroke(d, ink, 5) +
  cap +
  mark;
const cork = (x: number, y: number, w = 24) => solid(box(x - w / 2, y, w, 17, 5), wood, { cut: 4 });

export const stock = {
  castIron: () => ingot(irons[0], question(50, 64, 32)),
  castIronBlue: () => ingot(irons[1]),
  castIronViolet: () => ingot(irons[2]),
  castIronGold: () => ingot(irons[3]),
  castIronCrusader: () => ingot('#ef6a45', sign('guard', 50, 65, 36)),
  castIronPriest: () => ingot('#4fb85a', sign('heal', 50, 65, 34)),
  castIronRanger: () => ingot('#3d9bee', sign('snipe', 50, 65, 36)),
  castIronMage: () => ingot('#9460e0', sign('thunder', 50, 65, 38)),
  remould: () =>
    inset(
      solid('M10 60H90L80 92Q50 99 20 92Z', '#8d86a8', { cut: 7 }) +
        solid(disc(50, 60, 42, 13), orange, { cut: 0 }) +
        fill(disc(48, 58, 26, 6), yellow) +
        turning(50, 26, 52),
      0.98,
      0,
      2,
    ),
  dustBlue: () => jar(quality[2]),
  dustViolet: () => jar(quality[3]),
  dustGold: () => jar(quality[4]),
  dustRed: () => jar(quality[5]),
  soulWhite: () => soul(quality[1]),
  soulBlue: () => soul(quality[2]),
  soulViolet: () => soul(quality[3]),
  soulGold: () => soul(quality[4]),
  soulRed: () => soul(quality[5]),
  swapStone: () =>
    solid(disc(50, 50, 45), blue, { cut: 7, rim: 5, over: fill('M50 0C74 0 74 50 50 50S26 100 50 100H0V0Z', orange) }) +
    solid(star(30, 38, 13), yellow, { cut: 0, width: 4.5 }) +
    solid(star(70, 62, 13), white, { cut: 0, width: 4.5 }),
  jewel: () =>
    solid(soft([30, 8, 70, 8, 94, 32, 94, 68, 70, 92, 30, 92, 6, 68, 6, 32], 4), '#3fcf8e', { cut: 8 }) +
    solid(soft([38, 28, 62, 28, 74, 40, 74, 60, 62, 72, 38, 72, 26, 60, 26, 40], 3), '#8cf0bf', { cut: 5, width: 4 }) +
    stroke('M30 9 38 28M70 9 62 28M93 32 74 40M93 68 74 60M70 91 62 72M30 91 38 72M7 68 26 60M7 32 26 40', ink, 3.5) +
    spark(40, 40, 9, -45, 6),

  heroPieceAny: () => fragment(quality[2], question(46, 60, 38)),
  heroPieceEpic: () => fragment(quality[3], question(46, 60, 38, yellow)),
  relicPieceBlue: () => sherd(quality[2]),
  relicPieceViolet: () => sherd(quality[3]),
  relicPieceGold: () => sherd(quality[4]),
  relicPieceRed: () => sherd(quality[5]),
  relicWhite: () => covered('#a9b3c6'),
  relicBlue: () => covered(quality[2]),
  relicViolet: () => covered(quality[3]),
  relicGold: () => covered(quality[4]),
  relicRed: () => covered(quality[5]),
  factions: () =>
    solid(disc(50, 50, 46), white, {
      cut: 0,
      over: each(
        [
          [0, 0, camp[1]],
          [50, 0, camp[2]],
          [50, 50, camp[3]],
          [0, 50, camp[4]],
        ],
        ([x, y, paint]) => fill(`M${x} ${y}h50v50h-50Z`, paint),
      ),
    }) +
    stroke('M50 5V95M5 50H95', ink, 5) +
    solid(disc(50, 50, 17), '#fff1cf', { cut: 4 }) +
    fill(star(50, 50, 10), orange),

  eggShellViolet: () => shell(shells[2]),
  eggShellGold: () => shell(shells[3]),
  eggShellRed: () => shell(shells[4]),
  eggShellPink: () => shell(shells[5]),
  eggShellTeal: () => shell(shells[6]),
  petEgg: () =>
    solid('M50 8C70 8 85 38 85 60C85 80 70 93 50 93S15 80 15 60C15 38 30 8 50 8Z', '#ffe1a8', { cut: 8 }) +
    fill('M30 52 40 60 50 50 60 60 72 50V64H30Z', ink) +
    fill(disc(42, 58, 5), yellow) +
    fill(disc(62, 58, 5), yellow) +
    stroke('M20 52 30 62 40 54 50 64 60 54 70 64 81 52', ink, 5) +
    each(
      [
        [36, 28, 6],
        [60, 34, 7],
        [48, 80, 7],
      ],
      ([x, y, r]) => fill(disc(x, y, r), '#f2a03d'),
    ),
  petExperience: () =>
    solid(disc(50, 50, 45), '#e0a35a', { cut: 7, rim: 5 }) +
    fill(disc(50, 62, 17, 14), '#fff1cf') +
    each(
      [
        [28, 46],
        [42, 32],
        [58, 32],
        [72, 46],
      ],
      ([x, y]) => fill(disc(x, y, 7.5, 9), '#fff1cf'),
    ),

  heroElixir: () =>
    flask(
      'M40 18H60V34C72 40 78 46 78 58V84Q78 95 66 95H34Q22 95 22 84V58C22 46 28 40 40 34Z',
      green,
      50,
      cork(50, 4),
      solid(star(50, 70, 17), yellow, { cut: 3, width: 4.5 }),
    ),
  revivalPotion: () =>
    inset(
      each(
        [1, -1],
        (side) =>
          `<g transform="translate(50 0) scale(${side} 1)">${solid('M20 30C26 24 38 10 47 12C51 22 50 30 46 34C50 42 46 50 40 50C40 58 32 62 20 58Z', white, { cut: 4, deep: '#c6d2ec' })}</g>`,
      ) +
        flask(
          'M42 18H58V32C72 28 82 38 80 54C78 72 62 82 50 94C38 82 22 72 20 54C18 38 28 28 42 32Z',
          '#ff6f91',
          50,
          cork(50, 4, 22),
          spark(31, 50, 10, -60, 6),
        ),
      0.94,
      0,
      1,
    ),
  mightPotion: () =>
    flask(
      'M38 18H62L58 40 92 84Q94 95 82 95H18Q6 95 8 84L42 40Z',
      orange,
      62,
      cork(50, 4, 28),
      sign('power', 50, 74, 32),
    ),
  doublePotion: () =>
    at(
      -6,
      6,
      flask('M38 18H62V36C80 42 90 54 90 68C90 86 74 95 50 95S10 86 10 68C10 54 20 42 38 36Z', violet, 56, cork(50, 4)),
      0.7,
      -8,
    ) +
    at(
      38,
      20,
      flask(
        'M38 18H62V36C80 42 90 54 90 68C90 86 74 95 50 95S10 86 10 68C10 54 20 42 38 36Z',
        '#ff6fb0',
        56,
        cork(50, 4),
      ),
      0.7,
      8,
    ),
  crownCushion: () =>
    solid('M8 62Q4 52 16 56Q50 64 84 56Q96 52 92 62Q98 76 92 90Q96 98 84 94Q50 88 16 94Q4 98 8 90Q2 76 8 62Z', violet, {
      cut: 7,
    }) +
    solid(soft([20, 20, 36, 34, 50, 8, 64, 34, 80, 20, 75, 62, 25, 62], 5), yellow, { cut: 6 }) +
    solid(disc(50, 48, 7), red, { cut: 2, width: 4.5 }),
  bread: () =>
    at(
      50,
      52,
      solid('M-44 8C-48 -20 -24 -28 0 -28S48 -20 44 8C44 24 36 26 0 26S-44 24 -44 8Z', '#e39a4b', { cut: 8, rim: 5 }) +
        stroke('M-20 -16 -12 4M0 -19 8 2M20 -16 27 4', '#fff0c9', 6),
      1,
      -14,
    ),
  monthCard: () =>
    inset(
      at(
        50,
        50,
        solid(box(-45, -30, 90, 60, 9), '#3d9bee', { cut: 6, rim: 4 }) +
          fill('M-42 -16H42V-4H-42Z', shade('#3d9bee', 0.45)) +
          solid(star(-24, 14, 11), yellow, { cut: 0, width: 4 }) +
          stroke('M-4 14H30', white, 6),
        1,
        -12,
      ),
      0.95,
    ),
  monthCardLarge: () =>
    inset(
      at(
        50,
        50,
        solid(box(-45, -30, 90, 60, 9), yellow, { cut: 6, rim: 4 }) +
          fill('M-42 -16H42V-4H-42Z', shade(yellow, 0.45)) +
          at(
            -38,
            0,
            solid(soft([8, 28, 30, 46, 50, 12, 70, 46, 92, 28, 84, 86, 16, 86], 6), red, { cut: 0, width: 14 }),
            0.28,
          ) +
          stroke('M-4 14H30', white, 6),
        1,
        -12,
      ),
      0.95,
    ),
};
