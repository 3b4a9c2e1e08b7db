/** The one way to read an answer's own fields: say what they must look like, and get them typed. */

import type { Changes } from '#game/data/records';
import { ANSWER_SHAPES } from '#game/data/recordTable';
import { allOptional, BrokenAnswer, type Fields, isEmptyList, isRecord, misfits, type Shape } from '#game/data/shapes';
import type { SuccessHandler } from './Http';

const CHANGES = allOptional(ANSWER_SHAPES);

/** The endpoint's own fields, and whichever records the request has changed. */
export type Answer<Own> = Own & Omit<Changes, keyof Own>;

/**
 * A success handler that runs only for a sound answer; any other takes the request's failure path.
 * `expecting({ rewards }, (answer) => …)`. An answer that is no record of changes is given as one shape:
 * `expecting(listOf(text), (names) => …)`.
 */
export function expecting<Whole>(shape: Shape<Whole>, use: (answer: NoInfer<Whole>) => void): SuccessHandler;
export function expecting<Own>(fields: Fields<Own>, use: (answer: Answer<NoInfer<Own>>) => void): SuccessHandler;
export function expecting(expected: Shape | Record<string, Shape>, use: SuccessHandler): SuccessHandler {
  return (answer) => {
    const broken = typeof expected === 'function' ? (expected(answer) ? [] : ['data']) : brokenFields(answer, expected);
    if (broken.length > 0) throw new BrokenAnswer(broken);
    use(answer);
  };
}

function brokenFields(answer: unknown, own: Record<string, Shape>): string[] {
  if (isEmptyList(answer)) return misfits({}, own);
  if (!isRecord(answer)) return ['data'];
  return misfits(answer, { ...CHANGES, ...own });
}
