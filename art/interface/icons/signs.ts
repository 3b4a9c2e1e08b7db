/** Signs on controls: thick white or coloured strokes with an ink edge. Field of 100 × 100. */
import { color, shade } from '../../style';
import { at, box, disc, fill, flip, rod, soft, solid, spark, stroke } from '../draw';

const steel = '#cfdce8';
const white = color.white;
const sign = (d: string, paint = white, width = 17) => rod(d, paint, width, 5);
const sheet = (d: string, paint = white) =>
  solid(d, paint, { cut: 5, deep: paint === white ? '#d5dff0' : shade(paint) });
const right = () => sheet(soft([10, 36, 46, 36, 46, 12, 92, 50, 46, 88, 46, 64, 10, 64], 7));
const chevron = (x: number) => soft([x, 14, x + 40, 50, x, 86], 7);
const hand =
  'M34 92C18 78 8 66 12 58S26 58 32 64V16C32 4 50 4 50 16V44C54 38 64 40 65 46C70 42 78 46 78 52C84 50 90 54 90 62C90 80 82 86 80 92Z';

export const signs = {
  clock: () =>
    solid(disc(50, 52, 42), color.paper, { cut: 6 }) +
    stroke(disc(50, 52, 33), color.paperEdge, 3) +
    stroke('M50 30V52L65 62', color.red, 8) +
    fill(disc(50, 52, 6), color.ink) +
    rod('M50 6V9', steel, 10, 4),
  lock: () =>
    rod('M30 48V32C30 8 70 8 70 32V48', steel, 10, 5) +
    solid(box(14, 44, 72, 50, 12), color.yellow, { cut: 8, rim: 4 }) +
    fill(disc(50, 64, 8), color.ink) +
    fill('M46.5 64H53.5L56 82H44Z', color.ink),
  unlock: () =>
    rod('M30 48V28C30 4 70 4 70 24', steel, 10, 5) +
    solid(box(14, 44, 72, 50, 12), color.green, { cut: 8, rim: 4 }) +
    fill(disc(50, 64, 8), color.ink) +
    fill('M46.5 64H53.5L56 82H44Z', color.ink),
  pause: () => sheet(box(18, 14, 24, 72, 9)) + sheet(box(58, 14, 24, 72, 9)),
  play: () => sheet(soft([20, 8, 90, 50, 20, 92], 12)),
  skip: () => sheet(chevron(12)) + sheet(chevron(44)) + sheet(box(82, 14, 13, 72, 5)),
  speed1: () => sheet(chevron(30)),
  speed2: () => sheet(chevron(10)) + sheet(chevron(48)),
  auto: () =>
    rod('M84 42A36 36 0 0 0 20 32M16 58A36 36 0 0 0 80 68', white, 11, 4.5) +
    sheet(soft([4, 24, 34, 18, 24, 48], 4)) +
    sheet(soft([96, 76, 66, 82, 76, 52], 4)),
  refresh: () => rod('M80 62A33 33 0 1 1 74 28', white, 12, 5) + sheet(soft([92, 8, 92, 46, 56, 34], 5)),
  replay: () =>
    flip(at(-100, 0, rod('M80 62A33 33 0 1 1 74 28', white, 12, 5) + sheet(soft([92, 8, 92, 46, 56, 34], 5)))),
  arrowRight: right,
  arrowLeft: () => flip(at(-100, 0, right())),
  arrowUp: () => at(0, 100, right(), 1, -90),
  arrowDown: () => at(100, 0, right(), 1, 90),
  rise: () => solid(soft([36, 92, 36, 50, 12, 50, 50, 6, 88, 50, 64, 50, 64, 92], 7), color.green, { cut: 6, rim: 4 }),
  fall: () => solid(soft([36, 8, 36, 50, 12, 50, 50, 94, 88, 50, 64, 50, 64, 8], 7), color.red, { cut: 6, rim: 4 }),
  back: () => rod('M58 18 26 50 58 82M28 50H82', white, 15, 5),
  search: () =>
    rod('M62 62 86 86', '#b9713a', 13, 5) +
    solid(disc(42, 42, 34), steel, { cut: 5 }) +
    solid(disc(42, 42, 22), '#bfeaff', { cut: 0, width: 4.5 }) +
    spark(34, 34, 9),
  plus: () => sign('M50 20V80M20 50H80'),
  minus: () => sign('M20 50H80'),
  check: () => sign('M18 54 40 76 82 26', color.green),
  cross: () => sign('M24 24 76 76M76 24 24 76'),
  info: () =>
    solid(disc(50, 50, 44), color.blue, { cut: 7, rim: 5 }) +
    solid(disc(50, 28, 8), white, { cut: 0, width: 3.5 }) +
    rod('M50 48V74', white, 12, 3.5),
  warning: () =>
    solid(soft([50, 4, 98, 90, 2, 90], 14), color.yellow, { cut: 6, rim: 4 }) +
    fill(soft([43, 32, 57, 32, 54, 62, 46, 62], 3), color.ink) +
    fill(disc(50, 73, 6.5), color.ink),
  trash: () =>
    solid(soft([18, 28, 82, 28, 74, 94, 26, 94], 7), steel, { cut: 7 }) +
    stroke('M38 44 41 80M50 44V80M62 44 59 80', shade(steel, 0.5), 5) +
    rod('M38 14Q50 4 62 14', steel, 6, 4) +
    solid(box(10, 16, 80, 16, 7), color.red, { cut: 0, cutY: 5 }),
  share: () => sheet('M56 8 94 42 56 76V56C34 54 20 64 8 88C6 50 26 30 56 28Z'),
  pencil: () =>
    at(
      50,
      50,
      solid(box(-13, -32, 26, 56, 2), color.yellow, { cut: 6 }) +
        solid(soft([-13, 24, 13, 24, 0, 48], 3), '#fbe3ac', { cut: 0 }) +
        fill('M-5 38H5L0 47Z', color.ink) +
        solid(box(-13, -48, 26, 18, 7), '#ff8fb5', { cut: 4 }),
      0.96,
      40,
    ),
  eye: () =>
    solid('M4 50C22 20 78 20 96 50C78 80 22 80 4 50Z', white, { cut: 0, cutY: 6, deep: '#d5dff0' }) +
    solid(disc(50, 49, 19), color.blue, { cut: 0, width: 4.5 }) +
    fill(disc(50, 49, 9), color.ink) +
    fill(disc(44, 42, 5), white),
  exit: () =>
    solid(box(10, 8, 50, 84, 8), '#b9713a', { cut: 5 }) +
    solid(box(20, 18, 30, 74, 4), '#4a2a55', { cut: 0, width: 4 }) +
    at(30, 22, right(), 0.62),
  finger: () =>
    solid(hand, white, { cut: 7, deep: '#d5dff0' }) +
    stroke('M50 44V58M65 48V60M78 54V62', color.ink, 4) +
    spark(39, 22, 10, 90),
};
