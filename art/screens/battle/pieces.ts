/** What is shown over a fighter: the parts of its health bar, and the tag beside the damage of a skill. */
import { at, box, fill, solid, star } from '../../interface/draw';
import { icon } from '../../interface/icons';
import type { Picture } from '../../pack/bundle';
import { color, mix } from '../../style';

/** Pixels per unit: more than usual, because the pictures are small and get stretched. */
const density = 3;

/** A dark rim around an empty channel. */
export const barFrame = (height: number, rim: number, channel: string): Picture => ({
  width: 92,
  height,
  density,
  draw: () => fill(box(0, 0, 92, height, height / 2), color.ink) + fill(box(4, rim, 84, height - 2 * rim, 3), channel),
});

/** The frame of a health bar, with a rim in the colour of its side. */
export const sideFrame = (paint: string): Picture => ({
  width: 102,
  height: 23,
  density,
  draw: () =>
    fill(box(0, 0, 102, 23, 11.5), color.ink) +
    fill(box(2.5, 2.5, 97, 18, 9), paint) +
    fill(box(7, 6, 88, 11, 5), color.ink) +
    fill(box(9, 8, 84, 7, 3), '#6b4460'),
});

export const segment = (paint: string): Picture => ({
  width: 16,
  height: 7,
  density,
  draw: () => fill(box(0, 0, 16, 7, 2.5), paint) + fill(box(0, 0, 16, 2.5, 1.2), mix(paint, '#ffffff', 0.55)),
});

export const shieldFill: Picture = {
  width: 84,
  height: 5,
  density,
  draw: () => fill(box(0, 0, 84, 5, 2.5), '#d3f1ff'),
};

export const skillTag: Picture = {
  width: 76,
  height: 76,
  draw: () =>
    solid(star(38, 38, 34, 24, 9, 3), color.yellow, { cut: 3, width: 4.5 }) + at(18, 18, icon('lightning'), 0.4),
};
