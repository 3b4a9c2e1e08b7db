/** A rule ties a pattern of picture paths to the function that draws them. */
import type { Margins } from '#engine/assets/manifest';
import type { Picture } from '../../pack/bundle';
import { at } from '../draw';

/** A single number scales a drawing of 100 × 100 to that size. Otherwise the drawing is made in this size. */
export type Size = number | [width: number, height: number, slice?: Margins];

/** The path lies under `images/`. Each star in it stands for a number, which `draw` gets. */
export type Rule = [
  path: string,
  draw: (...numbers: number[]) => string,
  size?: Size,
  ...numbersOfEachStar: number[][],
];

/** The n-th entry, from 1. After the last one it begins again. */
export const nthOf = <T>(list: readonly T[], n: number) => list[(((n - 1) % list.length) + list.length) % list.length];

export function picturesOf([pattern, draw, size = 100, ...stars]: Rule): [string, Picture][] {
  const combinations = stars.reduce<number[][]>(
    (soFar, star) => soFar.flatMap((numbers) => star.map((one) => [...numbers, one])),
    [[]],
  );
  return combinations.map((numbers) => [
    numbers.reduce((path, one) => path.replace('*', String(one)), `images/${pattern}`),
    typeof size === 'number'
      ? { width: size, height: size, draw: () => at(0, 0, draw(...numbers), size / 100) }
      : { width: size[0], height: size[1], slice: size[2], draw: () => draw(...numbers) },
  ]);
}
