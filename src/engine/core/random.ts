/** The only source of random numbers, so that a test can fix them with a seed. */

/** Gives numbers from 0 up to, but not including, 1. */
export type RandomSource = () => number;

/** Mulberry32: small, fast and the same on every machine. */
export function seededRandom(seed: number): RandomSource {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

let source: RandomSource = Math.random;

export const random = {
  use(next: RandomSource) {
    source = next;
  },
  next: () => source(),
  between: (min: number, max: number) => min + source() * (max - min),
  /** A whole number from `min` to `max`, both included. */
  int: (min: number, max: number) => min + Math.floor(source() * (max - min + 1)),
  pick: <T>(choices: readonly T[]): T => choices[Math.floor(source() * choices.length)],
};
