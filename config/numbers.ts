/** Small tools for tables that come from formulas. */

/** The numbers from `first` to `last`. */
export const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

export const toDecimals = (value: number, places: number) => Number(value.toFixed(places));

/** Rounds to `digits` leading digits, so that prices and rewards are easy to read: 1234 becomes 1200. */
export const roundOff = (value: number, digits = 2) => Math.round(Number(value.toPrecision(digits)));

/** Points of a curve, x to y. */
export type Curve = Record<number, number>;

/** The curve's value at x. Between two points it grows by the same factor with every step. */
export function interpolateGrowth(curve: Curve, x: number): number {
  const logs = Object.entries(curve).map(([at, value]) => [at, Math.log(value)]);
  return Math.exp(interpolate(Object.fromEntries(logs), x));
}

/** The curve's value at x: straight between its points, level beyond its ends. */
export function interpolate(curve: Curve, x: number): number {
  const points = Object.keys(curve).map(Number);
  const from = points.findLast((point) => point <= x) ?? points[0];
  const to = points.find((point) => point > x) ?? from;
  return to === from ? curve[from] : curve[from] + ((curve[to] - curve[from]) * (x - from)) / (to - from);
}
