/** A person from the shoulders up, drawn around the neck. */
import { color } from '../../style';
import { at, disc, fill, solid, stroke } from '../draw';

const { ink } = color;
const skin = '#ffcf9e';

export const bust = (x: number, y: number, cloth: string, size = 1) =>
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
