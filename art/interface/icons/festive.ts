/** The goods of festivals. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, stroke } from '../draw';
import { inset } from './inset';

const { white, yellow, red, green, blue, violet, ink } = color;
const wood = '#c27a3e';

/** Snow festival and New Year, in the order of their numbers. */
export const festive = {
  blueprint: () =>
    solid(soft([14, 18, 86, 18, 86, 86, 14, 86], 4), '#3f7fd8', { cut: 5 }) +
    stroke('M28 66V44L50 30 72 44V66ZM42 66V52H58V66', white, 4.5) +
    solid(box(6, 8, 88, 16, 8), light('#3f7fd8', 0.4), { cut: 0, cutY: 5 }) +
    solid(box(6, 78, 88, 16, 8), light('#3f7fd8', 0.4), { cut: 0, cutY: 5 }),
  wishStone: () =>
    solid(disc(50, 58, 40, 36), '#ff9fd0', { cut: 8, rim: 5 }) +
    solid(star(50, 58, 22), '#fff6c9', { cut: 4, width: 4.5 }) +
    solid(star(80, 16, 14, 5, 4, 1), yellow, { cut: 0 }) +
    solid(star(24, 14, 9, 3.5, 4, 1), yellow, { cut: 0, width: 4 }),
  jingleBell: () =>
    solid(soft([50, 26, 24, 6, 14, 30], 6), red, { cut: 3 }) +
    solid(soft([50, 26, 76, 6, 86, 30], 6), red, { cut: 3 }) +
    solid(disc(50, 60, 35), yellow, { cut: 8, rim: 5 }) +
    stroke('M17 62H83M50 62V82', ink, 6) +
    fill(disc(50, 82, 6), ink) +
    solid(disc(50, 25, 9), red, { cut: 3 }),
  stocking: () =>
    solid('M34 12H74V54C74 62 70 66 62 72L38 92C20 100 4 82 16 68L34 54Z', red, { cut: 7 }) +
    solid('M16 68C24 66 38 78 38 92C20 100 4 82 16 68Z', green, { cut: 4 }) +
    solid(box(26, 6, 56, 22, 10), white, { cut: 0, cutY: 5, deep: '#c6d2ec' }) +
    solid(star(54, 44, 10), yellow, { cut: 0, width: 4 }),
  candyCane: () => {
    const d = 'M62 90V36C62 12 26 12 26 36V42';
    return inset(
      stroke(d, ink, 30) +
        stroke(d, white, 20) +
        stroke(d, red, 20, 'stroke-dasharray="12 14" stroke-linecap="butt"').replace('stroke-linecap="round" ', '') +
        solid(soft([62, 66, 84, 54, 88, 78], 4), green, { cut: 3 }) +
        solid(soft([62, 66, 40, 54, 36, 78], 4), green, { cut: 3 }) +
        solid(disc(62, 66, 8), red, { cut: 2 }),
      0.96,
      0,
      -4,
    );
  },
  deerGrass: () =>
    each(
      [
        [-34, '#5fb83a'],
        [34, '#5fb83a'],
        [-14, green],
        [14, green],
      ],
      ([turn, paint]) => at(50, 78, solid('M-8 0C-14 -30 -6 -56 4 -70C12 -50 14 -26 8 0Z', paint, { cut: 4 }), 1, turn),
    ) +
    rod('M26 74Q50 84 74 74', red, 9, 4.5) +
    solid('M32 80H68L74 95H26Z', green, { cut: 4 }),
  snowGlobe: () =>
    solid(disc(50, 44, 40), '#bfeaff', { cut: 7, over: fill('M0 62Q50 50 100 62V100H0Z', white) }) +
    solid(soft([50, 16, 68, 62, 32, 62], 4), green, { cut: 4 }) +
    each(
      [
        [26, 34],
        [74, 32],
        [66, 16],
        [34, 18],
      ],
      ([x, y]) => fill(disc(x, y, 4), white),
    ) +
    solid('M18 74H82L90 95H10Z', red, { cut: 0, cutY: 6 }),
  gingerbread: () =>
    solid(
      'M34 44 12 38Q0 50 12 58L32 62 26 88Q34 100 46 92L50 80 54 92Q66 100 74 88L68 62 88 58Q100 50 88 38L66 44Z',
      '#c9803f',
      { cut: 6 },
    ) +
    solid(disc(50, 27, 23), '#c9803f', { cut: 6 }) +
    fill(disc(42, 24, 3.5), white) +
    fill(disc(58, 24, 3.5), white) +
    stroke('M41 33Q50 41 59 33M14 48 20 50M86 48 80 50M32 86 42 88M68 86 58 88', white, 4.5) +
    fill(disc(50, 56, 4.5), red) +
    fill(disc(50, 70, 4.5), green),
  bauble: () =>
    solid(box(38, 6, 24, 20, 5), yellow, { cut: 4 }) +
    solid(disc(50, 58, 37), violet, { cut: 8, rim: 5, over: fill('M0 48Q50 62 100 48V66Q50 80 0 66Z', yellow) }) +
    spark(32, 38, 12, -50, 7),
  lantern: () =>
    inset(
      rod('M50 4V14M50 82V97M38 84V92M62 84V92', yellow, 5, 3.5) +
        solid(disc(50, 48, 43, 31), red, {
          cut: 7,
          rim: 5,
          over: stroke('M34 10C20 36 20 60 34 90M66 10C80 36 80 60 66 90M50 10V90', shade(red, 0.35), 4),
        }) +
        solid(box(30, 10, 40, 13, 5), yellow, { cut: 3 }) +
        solid(box(30, 73, 40, 13, 5), yellow, { cut: 3 }),
      0.93,
    ),
  rocket: () =>
    inset(
      at(
        50,
        46,
        rod('M0 30V58', wood, 6, 4) +
          solid(box(-16, -26, 32, 58, 5), blue, {
            cut: 5,
            over: fill('M-20 -8 20 -22V-6L-20 8ZM-20 20 20 6V22L-20 36Z', yellow),
          }) +
          solid(soft([0, -56, 23, -22, -23, -22], 4), red, { cut: 5 }),
        0.94,
        30,
      ) +
        solid(star(20, 24, 14, 5, 4, 1), yellow, { cut: 0, width: 4.5 }) +
        solid(star(84, 78, 10, 4, 4, 1), yellow, { cut: 0, width: 4 }),
      0.97,
    ),
  redEnvelope: () =>
    at(
      50,
      50,
      solid(box(-30, -42, 60, 84, 8), red, { cut: 6 }) +
        solid('M-30 -36Q-30 -42 -22 -42H22Q30 -42 30 -36V-20Q0 6 -30 -20Z', light(red, 0.15), { cut: 0, cutY: 5 }) +
        solid(disc(0, -6, 13), yellow, { cut: 4, rim: 3 }),
      1,
      8,
    ),
  dumpling: () =>
    inset(
      solid('M4 62C6 34 26 20 50 20S94 34 96 62C90 84 70 90 50 90S10 84 4 62Z', '#fff3dc', { cut: 8 }) +
        stroke('M8 56Q16 34 26 46Q32 26 42 40Q50 22 58 40Q68 26 74 46Q84 34 92 56', ink, 5) +
        fill(disc(40, 64, 4), ink) +
        fill(disc(60, 64, 4), ink) +
        stroke('M45 72Q50 77 55 72', ink, 4.5) +
        rod('M36 12Q30 6 36 0M60 12Q54 6 60 0', white, 4, 2.5),
      1,
      0,
      6,
    ),
};
