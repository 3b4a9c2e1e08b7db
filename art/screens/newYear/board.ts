/** The pieces of the board game: cells, roulette and wheel of upgrades. Each lies around 0,0 unless it has a size. */
import { at, box, clip, disc, each, fill, soft, solid, star, stroke, times } from '../../interface/draw';
import { color, light, mix } from '../../style';

const CELL = { w: 92, h: 74, lip: 10 };
const FRAME = '#a3376a';
const bulb = (x: number, y: number, index: number) => fill(disc(x, y, 6.8), index % 2 ? '#fff6c9' : color.yellow);

export function tile(face: string, deep: string) {
  const { w, h, lip } = CELL;
  const whole = box(2, 2, w - 4, h + lip - 4, 24);
  return at(
    -w / 2,
    -h / 2,
    fill(whole, deep) +
      fill(box(2, 2, w - 4, h - 4, 24), light(face, 0.75)) +
      fill(box(2, 7, w - 4, h - 9, 24), face) +
      stroke(box(13, 14, w - 26, h - 27, 15), mix(face, deep, 0.3), 3) +
      stroke(whole, color.ink, 5),
  );
}

const sole = (x: number, y: number) => fill(disc(x, y, 9, 12), '#e8791c') + fill(disc(x, y - 19, 8, 5), '#e8791c');

/** Marks a cell on the way of a turn. */
export const footprints = () =>
  stroke(box(8 - CELL.w / 2, 8 - CELL.h / 2, CELL.w - 16, CELL.h - 16, 18), color.yellow, 8) +
  sole(-13, 14) +
  sole(13, 2);

export const stepStar = () =>
  solid(star(0, 0, 92, 72, 12, 10), color.yellow, { cut: 12, width: 7, rim: 7 }) + fill(disc(0, 0, 56), '#fff3c4');

/** The frame of the roulette, 732 × 158. */
export const rouletteFrame = () =>
  solid(box(3, 3, 726, 152, 46), FRAME, { cut: 0, cutY: 12, width: 6, rim: 5 }) +
  times(18, (i) => bulb(26 + i * 40, 24, i) + bulb(26 + i * 40, 137, i + 1));

export const pointer = () =>
  solid(soft([-26, -28, 26, -28, 26, -2, 0, 28, -26, -2], [9, 9, 9, 3, 9]), color.red, { cut: 6, width: 6, rim: 5 });

/** The wheel of upgrades, in six parts. The first is at the top. */
export function wheel() {
  const r = 232;
  const point = (turns: number, radius: number) =>
    [Math.sin(turns * 2 * Math.PI) * radius, -Math.cos(turns * 2 * Math.PI) * radius] as const;
  const border = (part: number) => point((part - 0.5) / 6, r * 1.3).join(' ');
  const paints = ['#ffc3b0', '#ffe08a', '#bfe3ff'];
  const parts =
    each([...paints, ...paints], (paint, i) => fill(`M0 0L${border(i)}L${border(i + 1)}Z`, paint)) +
    times(6, (i) => stroke(`M0 0L${border(i)}`, color.ink, 5));
  return (
    solid(disc(0, 0, r + 30), FRAME, { cut: 0, width: 6 }) +
    times(18, (i) => bulb(...point(i / 18, r + 15), i)) +
    clip(disc(0, 0, r), parts) +
    stroke(disc(0, 0, r), color.ink, 6)
  );
}

/** 96 × 96: a piece of the ground behind a band of the league's ranking. An open end runs out of the picture. */
export function bandPiece(paint: string, deep: string, ends: { top: boolean; bottom: boolean }) {
  const [from, to] = [ends.top ? 3 : -60, ends.bottom ? 93 : 156];
  const outline = box(3, from, 90, to - from, 32);
  return fill(outline, paint) + stroke(outline, deep, 4);
}
