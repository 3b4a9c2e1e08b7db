/** Gives many numbered keys the same wordings. */
import type { Texts, Wordings } from './wording';

export const numberedTexts = (family: string, first: number, last: number, wordings: Wordings): Texts =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, index) => [`${family}${first + index}`, wordings]));
