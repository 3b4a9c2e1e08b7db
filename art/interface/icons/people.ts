/** What players do with each other, and contact with the studio. Every icon fills a field of 100 × 100. */
import { color, light, shade } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, star, stroke } from '../draw';
import { bust } from './bust';
import { sign } from './glyphs';

const { white, yellow, red, green, blue, violet, ink, paper } = color;
const wood = '#b9713a';
const steel = '#cfdce8';

const sheet = (paint = paper) =>
  solid(soft([16, 6, 68, 6, 86, 24, 86, 94, 16, 94], 6), paint, { cut: 6 }) +
  solid(soft([66, 6, 86, 26, 66, 26], 4), shade(paint, 0.2), { cut: 0, width: 4.5 });

export const people = {
  addFriend: () =>
    bust(40, 54, blue, 1.08) +
    solid(disc(78, 74, 19), green, { cut: 5, rim: 3 }) +
    stroke('M68 74H88M78 64V84', white, 7),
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
    at(
      30,
      34,
      solid('M50 93C8 65 1 42 7 25C15 5 42 7 50 25C58 7 85 5 93 25C99 42 92 65 50 93Z', red, { cut: 6, width: 11 }),
      0.4,
    ),
  openMail: () =>
    solid(soft([6, 44, 50, 10, 94, 44, 94, 92, 6, 92], 7), paper, { cut: 0 }) +
    solid(box(20, 18, 60, 56, 4), white, { cut: 0, width: 4.5 }) +
    stroke('M32 32H68M32 44H68', '#d9b67c', 5) +
    solid('M6 46 50 74 94 46V84Q94 92 86 92H14Q6 92 6 84Z', '#ffe7b8', { cut: 5 }),
  form: () => sheet() + bust(38, 46, violet, 0.5) + stroke('M62 42H74M30 74H72M30 84H56', '#d9b67c', 5),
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
          solid(soft([0, -34, 9, -24, 8, 10, -8, 10, -9, -24], 2), white, { cut: 0, width: 4.5 }) +
            rod('M-14 13H14M0 16V28', red, 6, 4),
          1,
          turn,
        ),
      ),
    ),
  privacy: () =>
    sheet() +
    rod('M40 58V48C40 34 62 34 62 48V58', steel, 7, 4) +
    solid(box(30, 54, 42, 30, 7), yellow, { cut: 5 }) +
    fill(disc(51, 68, 5), ink),
  forbidden: () =>
    solid(disc(50, 50, 45), red, { cut: 7, rim: 5 }) + solid(box(20, 39, 60, 22, 8), white, { cut: 0, width: 4.5 }),
  stamp: () =>
    solid(disc(50, 18, 15), wood, { cut: 4 }) +
    solid(soft([42, 28, 58, 28, 62, 52, 38, 52], 3), wood, { cut: 4 }) +
    solid(box(20, 50, 60, 22, 6), red, { cut: 6, rim: 3 }) +
    solid(box(12, 80, 76, 13, 5), paper, { cut: 0 }) +
    stroke('M30 87 36 90 46 83M56 87H74', '#4fae2c', 4.5),
  phone: () =>
    solid(box(22, 4, 56, 92, 12), '#5f5a78', { cut: 6, rim: 4 }) +
    solid(box(30, 16, 40, 62, 4), '#8fd8ff', { cut: 0, width: 4 }) +
    sign('power', 50, 46, 32) +
    fill(disc(50, 87, 4.5), white),
  cloud: () =>
    solid('M24 82C2 84 -2 56 18 52C18 28 46 20 56 38C74 26 92 42 84 58C102 62 98 84 78 82Z', white, {
      cut: 7,
      deep: '#c6d2ec',
    }),
};
