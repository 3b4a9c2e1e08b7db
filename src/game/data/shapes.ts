/**
 * How an answer's values are read. Servers write the same thing in several ways, and leave things out; the game works
 * with values in one form, with nothing missing.
 */

/**
 * Reads one kind of value: `amount('50', before, notes)` is 50. Whatever was sent, a value of that kind is returned; a
 * record or list is corrected in place. The old value `before` replaces a missing or unreadable one. If `before` is
 * null, an empty value does: 0, '', [] or {}. If it is undefined, nothing can, and the notes call the value unusable.
 */
export type Shape<T = unknown> = (value: unknown, before: unknown, notes: Notes) => T;

/** What was wrong with a value. The caller of a shape passes new notes, and decides what follows from them. */
export class Notes {
  /** A part was missing or unreadable, and was replaced. The server may have another value. */
  hasGaps = false;
  /** Something was sent that is unreadable. */
  hasFaults = false;
  /** A part could not be replaced: the value must not be used. */
  isUnusable = false;
}

/** A shape for every field of `T`. */
export type Fields<T> = { [Name in keyof T]-?: Shape<T[Name]> };

/** An answer that cannot be used. It ends its request as failed, and the state is fetched anew. */
export class BrokenAnswer extends Error {
  constructor(fields: string[]) {
    super(`The answer has no readable ${fields.join(', ')}`);
  }
}

/** Whether the value is complete and readable. Parts that are written in another way are corrected in it, as always. */
export function fits<T>(shape: Shape<T>, value: unknown): value is T {
  const notes = new Notes();
  return shape(value, undefined, notes) === value && !notes.hasGaps && !notes.isUnusable;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isGiven(value: unknown): boolean {
  return value !== undefined && value !== null;
}

export const keysOf = <Of extends object>(record: Of) => Object.keys(record) as (keyof Of & string)[];

/** Servers send an empty answer in several ways, also as a word such as "success". */
export function asRecord(answer: unknown): Record<string, unknown> {
  if (isRecord(answer)) return answer;
  if (!isGiven(answer) || isEmptyList(answer) || isText(answer)) return {};
  throw new BrokenAnswer(['data']);
}

const isNumber = (value: unknown): value is number => Number.isFinite(value);
const isText = (value: unknown): value is string => typeof value === 'string';
const isTextOrNumber = (value: unknown): value is string | number => isText(value) || isNumber(value);
const isPair = (value: unknown): value is unknown[] => Array.isArray(value) && value.length === 2;
const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/** A number may come as text, and 0 and 1 as false and true. */
export const asNumber = (value: unknown) =>
  typeof value === 'boolean' || (isText(value) && value.trim()) ? Number(value) : value;
/** An id may come as its digits. */
export const asId = (value: unknown) => (String(Number(value)) === value ? Number(value) : value);

/** A shape for values that are right as they were sent, or after `rewrite`. */
function kind<T>(isRight: (value: unknown) => value is T, empty: () => T, rewrite = (it: unknown) => it): Shape<T> {
  return (value, before, notes) => {
    const rewritten = rewrite(value);
    if (isRight(rewritten)) return rewritten;
    if (before === undefined) notes.isUnusable = true;
    else notes.hasGaps = true;
    if (isGiven(value)) notes.hasFaults = true;
    return isRight(before) ? before : empty();
  };
}

export const anything: Shape = (value) => value;
export const amount = kind(isNumber, Number, asNumber);
export const text = kind(isText, String, (value) => (isNumber(value) ? String(value) : value));
/** An id or a picture. */
export const textOrNumber = kind(isTextOrNumber, Number, asId);
/** A record with any content. Unlike `record` below, it cannot be sent as an empty list. */
export const anyRecord = kind(isRecord, Object);
const record = kind(isRecord, Object, (value) => (isEmptyList(value) ? {} : value));
const list = kind<unknown[]>(Array.isArray, Array, (value) => (value === null ? [] : value));
const pair = kind(isPair, () => [null, null]);

export function oneOf<const T>(values: readonly T[]): Shape<T> {
  const isKnown = (value: unknown): value is T => values.some((known) => known === value);
  return kind(isKnown, () => values[0]);
}

const idOf = (entry: unknown) => Object(entry).uuid ?? Object(entry).id;

/** The part's old value. In a list it is found by its id: an answer may sort the list anew, and write ids as text. */
function partBefore(before: unknown, key: string, part: unknown): unknown {
  const id = idOf(part);
  const isSame = (old: unknown) => !isGiven(id) || String(idOf(old)) === String(id);
  const old = Array.isArray(before) && isGiven(id) ? before.find(isSame) : Reflect.get(Object(before), key);
  return isSame(old) ? (old ?? null) : null;
}

/** Reads a part of a record or list, and replaces it by what was read. */
function readPart(whole: object, key: string, shape: Shape, before: unknown, notes: Notes) {
  const part = Reflect.get(whole, key);
  const read = shape(part, partBefore(before, key, part), notes);
  if (read !== part) Reflect.set(whole, key, read);
}

/** A list, pair or map, whose parts all have the same shape. */
function uniform(whole: Shape<object>, entry: Shape): Shape {
  return (value, before, notes) => {
    const read = whole(value, before, notes);
    for (const key of Object.keys(read)) readPart(read, key, entry, before, notes);
    return read;
  };
}

export const listOf = <T>(entry: Shape<T>) => uniform(list, entry) as Shape<T[]>;
export const pairOf = <T>(entry: Shape<T>) => uniform(pair, entry) as Shape<[T, T]>;
/** A record with any keys, such as ids or goods keys, whose values all have this shape. */
export const mapOf = <T>(entry: Shape<T>) => uniform(record, entry) as Shape<Record<string, T>>;
/** Counts by goods key. */
export const rewards = mapOf(amount);

/** A record with at least these fields. With its type named, `recordWith<SignDay>({ … })`, none can be forgotten. */
export function recordWith<T>(fields: Fields<T>): Shape<T> {
  const shapes = Object.entries<Shape>(fields);
  return (value, before, notes) => {
    // The old record doesn't replace a missing one as a whole: each field decides for itself.
    const read = record(value, before === undefined ? undefined : null, notes);
    for (const [name, shape] of shapes) readPart(read, name, shape, before, notes);
    return read as T;
  };
}

/*
 * When a server leaves a value out, what stands there instead, and is that a gap?
 *
 *                       it had come before    it never came             a gap?
 *   amount              as it was             0                         yes
 *   needed(amount)      as it was             the record is unusable    yes
 *   lasting(amount)     as it was             undefined                 only if it had come
 *   spare(amount)       0                     0                         no
 *   optional(amount)    undefined             undefined                 no
 */

export function needed<T>(shape: Shape<T>): Shape<T> {
  return (value, before, notes) =>
    // Elsewhere null is an empty list. Here it is a missing value.
    isGiven(before) ? shape(value, before, notes) : shape(value ?? undefined, undefined, notes);
}

export function lasting<T>(shape: Shape<T>): Shape<T | undefined> {
  return (value, before, notes) => (isGiven(value) || isGiven(before) ? shape(value, before, notes) : undefined);
}

export function spare<T>(shape: Shape<T>): Shape<T> {
  return (value, before, notes) => (isGiven(value) ? shape(value, before, notes) : shape(null, null, new Notes()));
}

export function optional<T>(shape: Shape<T>): Shape<T | undefined> {
  return (value, before, notes) => (isGiven(value) ? shape(value, before, notes) : undefined);
}

/** 0 or 1. Many servers leave out what is not set. */
export const mark = spare(amount);

/** The same shape, but a value for which `isSuch` is false is unusable. */
export function refine<T>(shape: Shape<T>, isSuch: (value: T) => boolean): Shape<T> {
  return (value, before, notes) => {
    const read = shape(value, before, notes);
    if (!isSuch(read)) notes.isUnusable = true;
    return read;
  };
}

/** The same fields, each made `optional` or `lasting`. */
export function all<T>(kind: typeof optional | typeof lasting, fields: Fields<T>): Fields<Partial<T>> {
  return Object.fromEntries(Object.entries<Shape>(fields).map(([name, ifGiven]) => [name, kind(ifGiven)])) as Fields<T>;
}

/** Fields with these names, all of the same shape. */
export function each<Name extends string, T>(names: readonly Name[], shape: Shape<T>) {
  return Object.fromEntries(names.map((name) => [name, shape])) as Record<Name, Shape<T>>;
}
