/** Random numbers that can be repeated, and the usual ways to draw with them. */
import { createHash } from 'node:crypto';

/** Uniform in [0, 1). */
export type Random = () => number;

/** Random numbers that are always the same for the same seeds: for results that must not change later. */
export function diceOf(...seeds: (string | number)[]): Random {
  let throws = 0;
  return () => createHash('sha256').update(`${seeds.join()} ${throws++}`).digest().readUInt32BE() / 2 ** 32;
}

export const between = (random: Random, least: number, most: number) => least + random() * (most - least);
export const pick = <T>(random: Random, choices: readonly T[]): T => choices[Math.floor(random() * choices.length)];

export function pickWeighted<T>(random: Random, choices: readonly T[], weightOf: (choice: T) => number): T {
  let rest = random() * choices.reduce((sum, choice) => sum + weightOf(choice), 0);
  for (const choice of choices) {
    rest -= weightOf(choice);
    if (rest < 0) return choice;
  }
  throw new Error('There is nothing to draw from.');
}

export function shuffled<T>(random: Random, items: readonly T[]): T[] {
  return items
    .map((item) => ({ item, order: random() }))
    .sort((a, b) => a.order - b.order)
    .map(({ item }) => item);
}
