/** The one way to read an answer's own fields: say what they must look like, and get them typed. */
import { mendRecords, updateData, updateDataRewardEvents } from '#game/data/merge';
import type { Changes } from '#game/data/records';
import { asRecord, BrokenAnswer, type Fields, mend, misfits, type Shape } from '#game/data/shapes';
import type { SuccessHandler } from './Http';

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
  return (answer) => use(typeof expected === 'function' ? readWhole(answer, expected) : readFields(answer, expected));
}

function readWhole(answer: unknown, shape: Shape) {
  const whole = mend(shape, answer);
  if (!shape(whole)) throw new BrokenAnswer(['data']);
  return whole;
}

function readFields(answer: unknown, own: Record<string, Shape>) {
  const given = asRecord(answer);
  for (const [name, shape] of Object.entries(own)) given[name] = mend(shape, given[name]);
  const records = Object.fromEntries(Object.entries(given).filter(([name]) => !(name in own)));
  const broken = [...misfits(given, own), ...mendRecords(records)];
  if (broken.length === 0) return Object.assign(given, records);
  // What the server has done is done, also where the caller cannot tell the player about it.
  try {
    updateData(records);
  } finally {
    updateDataRewardEvents(records);
  }
  throw new BrokenAnswer(broken);
}
