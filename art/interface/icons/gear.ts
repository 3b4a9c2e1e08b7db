/** Arms, armour, tools and honours. Every icon fills a field of 100 × 100. */
import { color, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, stroke } from '../draw';

const steel = '#cfdce8';
const wood = '#b9713a';
const leather = '#c5793f';

const fist = (paint: string) =>
  solid(
    'M14 40C12 24 24 20 32 24C34 12 50 12 54 20C60 12 74 14 76 24C86 22 92 30 90 42V66C90 84 76 94 54 94S14 80 14 60Z',
    paint,
    { cut: 8 },
  ) + stroke('M33 26V48M54 22V48M75 26V46M20 62C30 50 50 56 62 56', color.ink, 4.5);

/** Stands upright around 0,0, its tip at the top; `longer` stretches the blade. */
export const blade = (metal = steel, grip = color.red, longer = 0) =>
  solid(soft([0, -52 - longer, 12, -38 - longer, 11, 16, -11, 16, -12, -38 - longer], 4), metal, {
    cut: 0,
    over: fill(`M0 ${-60 - longer}H30V20H0Z`, shade(metal, 0.24)),
  }) +
  rod('M0 20V36', grip, 9, 4.5) +
  solid(box(-24, 12, 48, 13, 6), color.yellow, { cut: 0, cutY: 4 }) +
  solid(disc(0, 42, 8), color.yellow, { cut: 3, width: 4.5 }) +
  spark(-5, -30, 16, 90, 4.5);

const hammer = () =>
  rod('M0 -8V44', wood, 11, 5) +
  solid(box(-34, -42, 68, 38, 9), '#9fb0c2', { cut: 7, rim: 4 }) +
  solid(box(-9, -45, 18, 44, 4), color.yellow, { cut: 4, width: 4 });
const axe = () =>
  rod('M0 -40V46', wood, 10, 5) +
  solid('M4 -38C26 -50 40 -40 42 -18C42 0 34 8 24 14C24 0 16 -8 4 -8Z', steel, { cut: 7 }) +
  spark(26, -32, 12, 25);
const bow = () =>
  stroke('M-30 -38 -30 38', color.ink, 4) +
  rod('M-30 -38C20 -34 30 -14 30 0S20 34 -30 38', wood, 11, 5) +
  rod('M-40 0H32', '#f3dfb4', 5, 3.5) +
  solid(soft([30, -12, 50, 0, 30, 12], 3), steel, { cut: 0, width: 4 }) +
  solid(soft([-46, -9, -30, 0, -46, 9, -36, 0], 2), color.red, { cut: 0, width: 4 });

export const gear = {
  sword: () => at(49, 53, blade(), 1.08, 42),
  shield: () =>
    solid('M50 5C62 14 76 16 90 15C92 54 80 82 50 96C20 82 8 54 10 15C24 16 38 14 50 5Z', color.yellow, { cut: 6 }) +
    solid('M50 18C60 25 70 27 79 27C79 54 70 74 50 84C30 74 21 54 21 27C30 27 40 25 50 18Z', color.blue, {
      cut: 0,
      width: 4,
      over: fill('M50 0H100V100H50Z', shade(color.blue)),
    }) +
    solid(star(50, 50, 17), color.yellow, { cut: 3, width: 4 }),
  helmet: () =>
    solid('M46 16C40 0 70 0 84 14C92 24 90 40 84 44C80 28 66 20 46 16Z', color.red, { cut: 5 }) +
    solid('M12 58C10 26 30 14 50 14S90 26 88 58V84Q76 92 66 88V60H34V88Q24 92 12 84Z', steel, { cut: 8 }) +
    solid(soft([43, 20, 57, 20, 58, 66, 50, 76, 42, 66], 4), color.yellow, { cut: 4, width: 4 }) +
    spark(26, 34, 12, -55, 6),
  armor: () =>
    solid('M26 10Q50 26 74 10L94 24Q94 42 82 46V88Q50 98 18 88V46Q6 42 6 24Z', steel, { cut: 8 }) +
    stroke('M50 40V88M26 62Q50 72 74 62', shade(steel, 0.4), 4) +
    solid(soft([50, 30, 64, 42, 50, 56, 36, 42], 4), color.red, { cut: 4, width: 4 }) +
    spark(21, 28, 10, -50),
  boots: () =>
    solid('M30 8H62V50C74 54 92 56 92 74V86H26V60Z', leather, { cut: 8 }) +
    solid(box(22, 80, 74, 13, 5), shade(leather, 0.5), { cut: 0 }) +
    solid(box(24, 6, 44, 17, 7), color.paper, { cut: 4 }) +
    stroke('M46 40H60M46 52H62', color.paper, 4),
  ring: () =>
    solid(`${disc(50, 62, 33)}${disc(50, 62, 19)}`.replace(/Z$/, 'Z'), color.yellow, { cut: 0, width: 0 }) +
    rod(disc(50, 62, 26), color.yellow, 11, 5) +
    stroke('M72 50A25 25 0 0 1 38 84', '#d98a1e', 5) +
    solid(soft([50, 40, 28, 20, 38, 6, 62, 6, 72, 20], 4), color.red, { cut: 6, rim: 4 }),
  amulet: () =>
    rod('M14 8C16 44 34 54 50 56S84 44 86 8', color.yellow, 6, 4) +
    solid(disc(50, 68, 26), color.yellow, { cut: 5 }) +
    solid(disc(50, 68, 15), color.green, { cut: 5, width: 4 }) +
    spark(44, 62, 5),
  bow: () => at(49, 52, bow(), 0.86, -45),
  staff: () =>
    at(
      50,
      50,
      rod('M0 -14V48', wood, 10, 5) +
        solid('M0 -6C-26 -10 -30 -34 -18 -46C-18 -32 -12 -24 0 -24S18 -32 18 -46C30 -34 26 -10 0 -6Z', color.yellow, {
          cut: 4,
        }) +
        solid(disc(0, -36, 12), color.violet, { cut: 4, rim: 3 }),
      0.98,
      35,
    ),
  hammer: () => at(52, 50, hammer(), 0.96, 35),
  axe: () => at(44, 52, axe(), 0.98, 20),
  anvil: () =>
    solid('M4 26H92C92 44 76 46 66 48C62 58 64 66 74 72V88H26V72C36 66 36 58 32 50C16 48 6 40 4 26Z', '#7f8fa8', {
      cut: 8,
      rim: 4,
    }) +
    solid(box(18, 80, 64, 14, 5), wood, { cut: 4 }) +
    solid(star(72, 14, 13, 5, 4, 1), color.yellow, { cut: 0, width: 4 }),
  battle: () =>
    at(
      50,
      50,
      each(
        [-1, 1],
        (side) =>
          `<g transform="scale(${side} 1) rotate(42) translate(0 2)">${blade(steel, side > 0 ? color.blue : color.red)}</g>`,
      ),
      0.92,
    ),
  trophy: () =>
    rod('M26 22C4 18 4 50 32 50M74 22C96 18 96 50 68 50', color.yellow, 8, 4.5) +
    solid(box(42, 58, 16, 22, 3), color.yellow, { cut: 4 }) +
    solid('M22 8H78C80 42 70 66 50 66S20 42 22 8Z', color.yellow, { cut: 8, rim: 5 }) +
    solid(box(24, 76, 52, 18, 6), wood, { cut: 5 }) +
    fill(star(50, 34, 14), '#fff6c9'),
  medal: () =>
    solid(soft([18, 6, 44, 6, 58, 46, 36, 52], 3), color.red, { cut: 4 }) +
    solid(soft([56, 6, 82, 6, 64, 52, 42, 46], 3), color.blue, { cut: 4 }) +
    solid(disc(50, 66, 28), color.yellow, { cut: 6, rim: 4 }) +
    solid(star(50, 66, 15), '#fff6c9', { cut: 3, width: 3.5 }),
  flag: () =>
    rod('M22 10V92', wood, 8, 5) +
    solid('M26 12C44 2 58 24 92 12L80 34 92 58C62 68 46 46 26 56Z', color.red, { cut: 7 }) +
    fill(star(52, 34, 12), '#fff6c9'),
  crown: () =>
    solid(soft([8, 28, 30, 46, 50, 12, 70, 46, 92, 28, 84, 86, 16, 86], 6), color.yellow, { cut: 7 }) +
    each(
      [
        [8, 26],
        [50, 12],
        [92, 26],
      ],
      ([x, y]) => solid(disc(x, y, 7.5), color.red, { cut: 3, width: 4.5 }),
    ) +
    stroke('M18 74H82', '#d98a1e', 5) +
    solid(disc(50, 62, 8), color.blue, { cut: 3, width: 4 }) +
    spark(27, 58, 8, -80),
  star: () => solid(star(50, 53, 48, 27), color.yellow, { cut: 7, rim: 5 }),
  violetStar: () => solid(star(50, 53, 48, 27), '#b478ff', { cut: 7, rim: 5 }),
  heart: () =>
    solid('M50 92C8 64 2 42 8 26C16 6 42 8 50 26C58 8 84 6 92 26C98 42 92 64 50 92Z', color.red, { cut: 8 }) +
    spark(26, 30, 13, -45, 7),
  lightning: () => solid(soft([60, 4, 14, 56, 42, 56, 34, 96, 86, 40, 56, 40], 6), color.yellow, { cut: 5, rim: 4 }),
  fire: () =>
    solid(
      'M52 4C56 24 86 34 86 64C86 84 70 95 50 95S14 84 14 62C14 46 26 40 28 26C36 30 40 36 42 42C50 34 54 20 52 4Z',
      color.orange,
      { cut: 8 },
    ) +
    solid('M52 46C54 58 68 60 68 74C68 84 60 90 50 90S32 84 32 74C32 66 38 62 40 56C46 58 50 54 52 46Z', color.yellow, {
      cut: 0,
      width: 0,
    }),
  skull: () =>
    solid(
      'M50 6C78 6 92 24 92 46C92 60 84 66 76 70V86Q64 94 50 94T24 86V70C16 66 8 60 8 46C8 24 22 6 50 6Z',
      color.paper,
      { cut: 8 },
    ) +
    fill(disc(33, 48, 11, 13), color.ink) +
    fill(disc(67, 48, 11, 13), color.ink) +
    fill(soft([50, 60, 57, 72, 43, 72], 3), color.ink) +
    stroke('M40 82V92M50 83V94M60 82V92', color.ink, 4) +
    spark(28, 24, 12, -35),
  target: () =>
    solid(disc(50, 50, 44), color.red, { cut: 6 }) +
    fill(disc(50, 50, 30), color.paper) +
    fill(disc(50, 50, 17), color.red) +
    at(62, 38, rod('M0 0 -12 12', wood, 5, 3) + rod('M0 0 22 -22', '#f3dfb4', 6, 4)),
  fist: () => fist('#ffcf9e'),
  fists: () => at(0, 4, fist('#d98e5c'), 0.62) + at(42, -4, fist('#b9793f'), 0.6) + at(16, 22, fist('#ffcf9e'), 0.78),
  wing: () =>
    solid(
      'M10 22C40 2 80 10 94 30C90 42 82 46 76 46C80 56 70 64 60 62C62 74 50 80 42 74C36 88 20 84 18 70C10 56 8 40 10 22Z',
      '#fff6e6',
      {
        cut: 7,
      },
    ) + stroke('M76 46Q60 48 46 40M60 62Q48 62 38 52', color.ink, 4),
};
