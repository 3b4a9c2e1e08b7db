/** Tests of what an answer's values look like. Each also tells the compiler the type of a value that passes. */

export type Shape<T = unknown> = (value: unknown) => value is T;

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

export const anything = (_value: unknown): _value is unknown => true;
export const amount = (value: unknown): value is number => Number.isFinite(value);
export const text = (value: unknown): value is string => typeof value === 'string';
/** 0 or 1; false and true do as well. */
export const mark = (value: unknown): value is number => amount(value) || typeof value === 'boolean';
export const textOrNumber = (value: unknown): value is string | number => text(value) || amount(value);
export const recordOrList = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function oneOf<const T>(values: readonly T[]): Shape<T> {
  return (value): value is T => values.some((known) => known === value);
}

export function listOf<T>(entry: Shape<T>): Shape<T[]> {
  return (value): value is T[] => Array.isArray(value) && value.every(entry);
}

export function pairOf<T>(entry: Shape<T>): Shape<[T, T]> {
  return (value): value is [T, T] => Array.isArray(value) && value.length === 2 && value.every(entry);
}

/** Any keys, such as ids or goods keys, each with such a value. */
export function mapOf<T>(entry: Shape<T>): Shape<Record<string, T>> {
  return (value): value is Record<string, T> =>
    isEmptyList(value) || (isRecord(value) && Object.values(value).every(entry));
}

/** A record with at least these fields. With its type named, `recordWith<SignDay>({ … })`, none can be forgotten. */
export function recordWith<T>(fields: Fields<T>): Shape<T> {
  return (value): value is T => isRecord(value) && misfits(value, fields).length === 0;
}

/** Left out or null. */
export function optional<T>(shape: Shape<T>): Shape<T | undefined> {
  return (value): value is T | undefined => !isGiven(value) || shape(value);
}

export function allOptional<T>(fields: Fields<T>): Fields<Partial<T>> {
  return Object.fromEntries(Object.entries<Shape>(fields).map(([name, shape]) => [name, optional(shape)])) as Fields<T>;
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
