/** The one way to read an answer's own fields: say what they must look like, and get them typed. */
import { readRecords, updateData } from '#game/data/merge';
import type { Changes } from '#game/data/records';
import { asRecord, BrokenAnswer, type Fields, Notes, type Shape } from '#game/data/shapes';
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

/** Parts that a value lacks are left empty. Parts that it has must be readable. */
function read(shape: Shape, given: unknown) {
  const notes = new Notes();
  const value = shape(given, undefined, notes);
  return { value, isSound: !notes.hasFaults && !notes.isUnusable };
}

function readWhole(answer: unknown, shape: Shape) {
  const { value, isSound } = read(shape, answer);
  if (!isSound) throw new BrokenAnswer(['data']);
  return value;
}

function readFields(answer: unknown, own: Record<string, Shape>) {
  const given = asRecord(answer);
  // An own field may be a record of the player. What it lacks stays as it is in the store.
  const broken = new Set(readRecords(given));
  for (const [name, shape] of Object.entries(own)) {
    const { value, isSound } = read(shape, given[name]);
    if (isSound) given[name] = value;
    else broken.add(name);
  }
  if (broken.size === 0) return given;
  // The server has made these changes, even if the caller cannot tell the player about them.
  updateData(given);
  throw new BrokenAnswer([...broken]);
}
