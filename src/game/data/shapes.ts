/**
 * What an answer's values look like. A shape tests a value, tells the compiler its type, and can mend it: servers
 * write the same thing in several ways, and leave things out.
 */

export interface Shape<T = unknown> {
  (value: unknown): value is T;
  /** See `mend`. */
  mend?: Mend;
}

type Mend = (value: unknown, before: unknown) => unknown;

/** A shape for every field of `T`. */
export type Fields<T> = { [Name in keyof T]-?: Shape<T[Name]> };

/** An answer that cannot be used. It ends its request as failed, and the state is fetched anew. */
export class BrokenAnswer extends Error {
  constructor(fields: string[]) {
    super(`The answer has no readable ${fields.join(', ')}`);
  }
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isGiven(value: unknown): boolean {
  return value !== undefined && value !== null;
}

export const keysOf = <Of extends object>(record: Of) => Object.keys(record) as (keyof Of & string)[];

/** Some servers write an empty record as an empty list. */
export const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/** An answer without anything is sent in several ways, also as a word such as "success". */
export function asRecord(answer: unknown): Record<string, unknown> {
  if (isRecord(answer)) return answer;
  if (!isGiven(answer) || isEmptyList(answer) || isText(answer)) return {};
  throw new BrokenAnswer(['data']);
}

/**
 * How often something had to be filled in, and how often something was there that could not be read. `gapsIn` are the
 * answer keys with gaps, until a request clears them.
 */
export const mended = { gaps: 0, faults: 0, gapsIn: new Set<string>() };

/**
 * The value as its shape would have it: a number written as text is a number, `null` for a list is an empty list, `[]`
 * for a record is an empty record. Records and lists are mended in place. What is missing or cannot be read stays as it
 * was `before`, or is empty if `before` is null; without `before` it stays as it is, and the shape will refuse it.
 */
export const mend = (shape: Shape, value: unknown, before?: unknown): unknown =>
  shape.mend ? shape.mend(value, before) : filled(value, shape, before);

function filled(value: unknown, fits: (value: unknown) => boolean, before: unknown, empty?: unknown) {
  if (fits(value) || before === undefined) return value;
  if (isGiven(value)) mended.faults++;
  mended.gaps++;
  return before ?? empty;
}

const idOf = (entry: unknown) => Object(entry).uuid ?? Object(entry).id;

/** What stood at that place, or in a list the same hero or entry: an answer may sort it anew, and write ids as text. */
function sameIn(before: unknown, key: string, part: unknown): unknown {
  const id = idOf(part);
  const isSame = (old: unknown) => !isGiven(id) || String(idOf(old)) === String(id);
  const old = Array.isArray(before) && isGiven(id) ? before.find(isSame) : Reflect.get(Object(before), key);
  return isSame(old) ? (old ?? null) : null;
}

function mendParts(whole: object, shapeOf: (key: string) => Shape, before: unknown, keys = Object.keys(whole)) {
  for (const key of keys) {
    const part = Reflect.get(whole, key);
    const better = mend(shapeOf(key), part, before === undefined ? undefined : sameIn(before, key, part));
    if (better !== part) Reflect.set(whole, key, better);
  }
  return whole;
}

const shape = <T>(test: (value: unknown) => value is T, mend: Mend): Shape<T> =>
  Object.assign((value: unknown): value is T => test(value), { mend });

const isNumber = (value: unknown): value is number => Number.isFinite(value);
const isText = (value: unknown): value is string => typeof value === 'string';

export const anything = (_value: unknown): _value is unknown => true;
export const amount = shape(isNumber, (value, before) => {
  const isWrittenOut = typeof value === 'boolean' || (isText(value) && value.trim());
  return filled(isWrittenOut ? Number(value) : value, isNumber, before, 0);
});
/** 0 or 1; some servers write false and true, and many leave out what is not set. */
export const mark = spare(amount);
export const text = shape(isText, (value, before) =>
  filled(isNumber(value) ? String(value) : value, isText, before, ''),
);
/** An id or a picture. An id may come as its digits, which become a number. */
export const textOrNumber: Shape<string | number> = shape(
  (value) => isText(value) || isNumber(value),
  (value, before) => filled(String(Number(value)) === value ? Number(value) : value, textOrNumber, before, 0),
);

export function oneOf<const T>(values: readonly T[]): Shape<T> {
  const isKnown = (value: unknown): value is T => values.some((known) => known === value);
  return shape(isKnown, (value, before) => filled(value, isKnown, before, values[0]));
}

export function listOf<T>(entry: Shape<T>): Shape<T[]> {
  return shape(
    (value): value is T[] => Array.isArray(value) && value.every(entry),
    (value, before) => {
      const list = value === null ? [] : filled(value, Array.isArray, before, []);
      return Array.isArray(list) ? mendParts(list, () => entry, before) : list;
    },
  );
}

export function pairOf<T>(entry: Shape<T>): Shape<[T, T]> {
  const isPair = (value: unknown): value is unknown[] => Array.isArray(value) && value.length === 2;
  return shape(
    (value): value is [T, T] => isPair(value) && value.every(entry),
    (value, before) => {
      const pair = filled(value, isPair, before, [null, null]);
      return isPair(pair) ? mendParts(pair, () => entry, before) : pair;
    },
  );
}

/** Any keys, such as ids or goods keys, each with such a value. */
export function mapOf<T>(entry: Shape<T>): Shape<Record<string, T>> {
  return shape(
    (value): value is Record<string, T> => isRecord(value) && Object.values(value).every(entry),
    (value, before) => {
      const map = filled(isEmptyList(value) ? {} : value, isRecord, before, {});
      return isRecord(map) ? mendParts(map, () => entry, before) : map;
    },
  );
}

/** A record with at least these fields. With its type named, `recordWith<SignDay>({ … })`, none can be forgotten. */
export function recordWith<T>(fields: Fields<T>): Shape<T> {
  const shapes: Record<string, Shape> = fields;
  return shape(
    (value): value is T => isRecord(value) && misfits(value, shapes).length === 0,
    (value, before) => {
      const record = filled(isEmptyList(value) ? {} : value, isRecord, before === undefined ? undefined : null, {});
      return isRecord(record) ? mendParts(record, (name) => shapes[name], before, Object.keys(shapes)) : record;
    },
  );
}

/** Left out; null is mended to that. */
export function optional<T>(ifGiven: Shape<T>): Shape<T | undefined> {
  return shape(
    (value): value is T | undefined => !isGiven(value) || ifGiven(value),
    (value, before) => (isGiven(value) ? mend(ifGiven, value, before) : undefined),
  );
}

/** It may never come. Once it has, an answer that lacks it leaves it as it was. */
export function lasting<T>(ifGiven: Shape<T>): Shape<T | undefined> {
  return shape(optional(ifGiven), (value, before) =>
    isGiven(value) || isGiven(before) ? mend(ifGiven, value, before) : undefined,
  );
}

/** Servers may leave it out. It is then empty, whatever it was before, and nothing is missing. */
export function spare<T>(ifGiven: Shape<T>): Shape<T> {
  return shape(ifGiven, (value, before) => {
    if (isGiven(value)) return mend(ifGiven, value, before);
    const { gaps } = mended;
    const empty = mend(ifGiven, value, null);
    mended.gaps = gaps;
    return empty;
  });
}

/** The same shape, where some of its values will not do. */
export const such = <T>(of: Shape<T>, isSuch: (value: T) => boolean): Shape<T> =>
  shape(
    (value): value is T => of(value) && isSuch(value),
    (value, before) => mend(of, value, before),
  );

/** Nothing can stand in for it: an answer without it cannot be used. */
export function needed<T>(ifGiven: Shape<T>): Shape<T> {
  return shape(ifGiven, (value, before) => {
    if (isGiven(before)) return mend(ifGiven, value, before);
    if (!isGiven(value)) return value;
    const sent = mend(ifGiven, value);
    // In place, which fills the gaps in its parts.
    if (before === null && sent instanceof Object) mend(ifGiven, sent, before);
    return sent;
  });
}

/** Each of the fields is `optional`, or `lasting`. */
export function all<T>(kind: typeof optional | typeof lasting, fields: Fields<T>): Fields<Partial<T>> {
  return Object.fromEntries(Object.entries<Shape>(fields).map(([name, ifGiven]) => [name, kind(ifGiven)])) as Fields<T>;
}

/** The same shape for each of the names. */
export function each<Name extends string, T>(names: readonly Name[], shape: Shape<T>) {
  return Object.fromEntries(names.map((name) => [name, shape])) as Record<Name, Shape<T>>;
}

/** The names of the fields that are not as they should be. */
export function misfits(record: Record<string, unknown>, fields: Record<string, Shape>): string[] {
  return Object.keys(fields).filter((name) => !fields[name](record[name]));
}

/** Goods key to count. */
export const rewards = mapOf(amount);
