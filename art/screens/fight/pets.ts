/** A pet's window beside the score board, and the band that shows it when it uses a skill. */
import { at, clip, disc, fill, soft, solid, stroke } from '../../interface/draw';
import type { Picture } from '../../pack/bundle';
import { color, light, shade } from '../../style';

const SIZE = 104;
const pane = disc(SIZE / 2, SIZE / 2, SIZE / 2 - 10);
const square = (draw: () => string): Picture => ({ width: SIZE, height: SIZE, draw });

export const petWindow = (paint: string) =>
  square(
    () =>
      solid(disc(SIZE / 2, SIZE / 2, SIZE / 2 - 3), paint, { cut: 5, rim: 4, width: 5 }) +
      fill(pane, light(paint, 0.5)) +
      stroke(pane, color.ink, 4),
  );

export const petInWindow = (figure: () => string) =>
  square(() => clip(pane, at(SIZE / 2, SIZE * 0.83, figure(), 0.36)) + stroke(pane, color.ink, 4));

/** The band of the left side, which begins off the screen. */
export function skillBand(paint: string): Picture {
  const [w, h] = [480, 96];
  const shape = soft([-36, 0, w, 0, w - 34, h / 2, w, h, -36, h], 6);
  const shadow = soft([-36, 14, w + 34, 14, w + 2, h / 2 + 8, w + 34, h + 14, -36, h + 14], 6);
  const shine =
    stroke('M250 18h150M330 84h90', light(paint, 0.45), 7) +
    fill(disc(108, h / 2, 96), light(paint, 0.3)) +
    fill(disc(108, h / 2, 70), light(paint, 0.55));
  const band = () =>
    solid(shadow, shade(paint, 0.35), { cut: 0, width: 6 }) +
    solid(shape, paint, { cut: 0, cutY: 10, width: 6, rim: 4 }) +
    clip(shape, shine);
  return { width: 560, height: 116, draw: () => at(40, 3, band()) };
}
