/** Icons that only the entries on the home screen need. */
import { color } from '../../style';
import { at, box, disc, each, fill, rod, soft, solid, spark, star, stroke, title } from '../draw';
import { sign } from './glyphs';

const balloon = ([x, y, paint]: readonly [number, number, string]) =>
  stroke(`M${x} ${y + 24}Q${x + (50 - x) * 0.2} ${y + 44} 50 92`, color.ink, 4) +
  solid(`M${x - 6} ${y + 30}L${x} ${y + 22}L${x + 6} ${y + 30}Z`, paint, { cut: 0, width: 4 }) +
  solid(disc(x, y, 21, 25), paint, { cut: 6 }) +
  spark(x - 8, y - 10, 7, -50);

export const doors = {
  /** Opens the seven-day event. */
  seven: () => solid(star(50, 52, 48, 27, 5, 8), color.yellow, { cut: 7, rim: 4 }) + title(50, 55, '7', 44),
  /** Opens the festival of a new zone. */
  balloons: () =>
    each(
      [
        [26, 38, color.blue],
        [74, 40, color.green],
        [50, 30, color.red],
      ],
      balloon,
    ),
  mitten: () =>
    solid('M28 62C10 56 4 40 12 34S26 38 32 44C28 16 36 6 54 6S80 18 78 44V66H28Z', color.red, { cut: 7, rim: 4 }) +
    sign('snowflake', 56, 36, 30) +
    solid(box(22, 64, 62, 28, 11), color.white, { cut: 5, deep: '#c6d2ec' }),
  island: () =>
    solid(disc(50, 84, 45, 12), color.blue, { cut: 0, cutY: 4 }) +
    solid('M14 82Q24 62 50 62T86 82Q50 92 14 82Z', '#ffe0a0', { cut: 0, cutY: 5 }) +
    rod('M50 74Q44 56 54 38', '#b9713a', 8, 4.5) +
    each([-1, 1], (side) =>
      at(
        54,
        38,
        `<g transform="scale(${side} 1)">${solid('M0 0Q14 -22 38 -8Q42 4 36 14Q26 -2 0 0Z', color.green, { cut: 0, cutY: 5 })}</g>`,
      ),
    ) +
    solid('M54 40Q34 8 54 14Q74 8 54 40Z', color.green, { cut: 5 }) +
    solid(disc(49, 44, 6), '#b9713a', { cut: 2, width: 4 }),
  /** Opens the holiday event. */
  cake: () =>
    rod('M50 14V36', color.blue, 7, 4.5) +
    solid('M50 2Q60 12 50 20Q40 12 50 2Z', color.yellow, { cut: 0, width: 4 }) +
    solid(box(12, 36, 76, 54, 12), '#ffe7c0', { cut: 7 }) +
    stroke('M14 68H86', '#ff8fc0', 7) +
    solid('M12 48Q12 34 26 34H74Q88 34 88 48Q88 58 80 58T70 50T60 60T48 52T36 62T24 52T12 48Z', '#ff8fc0', {
      cut: 0,
      cutY: 4,
    }),
  /** Opens the perks hub. */
  piggy: () =>
    each([30, 66], (x) => solid(box(x - 7, 74, 16, 18, 5), '#f58fb0', { cut: 0, width: 4.5 })) +
    solid(soft([58, 26, 74, 12, 78, 34], 4), '#f58fb0', { cut: 0 }) +
    solid(disc(48, 54, 40, 31), '#ffadc6', { cut: 7 }) +
    solid(disc(82, 56, 11, 13), '#ffc9d9', { cut: 0, width: 4.5 }) +
    fill(disc(79, 56, 2.6, 4) + disc(86, 56, 2.6, 4), color.ink) +
    fill(disc(66, 42, 4.5), color.ink) +
    rod('M36 30H54', color.ink, 3, 1) +
    solid(disc(45, 13, 13), color.yellow, { cut: 4, rim: 3 }),
};
