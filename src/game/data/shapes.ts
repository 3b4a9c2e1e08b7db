/** Tests of what an answer's values look like, so that a broken answer is turned away before any of it is stored. */

export type Shape = (value: unknown) => boolean;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function isGiven(value: unknown): boolean {
  return value !== undefined && value !== null;
}

export const anything: Shape = () => true;
export const amount: Shape = Number.isFinite;
export const text: Shape = (value) => typeof value === 'string';
export const mark: Shape = (value) => amount(value) || typeof value === 'boolean';
export const textOrNumber: Shape = (value) => text(value) || amount(value);
export const recordOrList: Shape = (value) => typeof value === 'object' && value !== null;

export function listOf(entry: Shape): Shape {
  return (value) => Array.isArray(value) && value.every(entry);
}

/** A record with at least these fields. */
export function recordWith(fields: Record<string, Shape>): Shape {
  return (value) => isRecord(value) && misfits(value, fields).length === 0;
}

export function optional(shape: Shape): Shape {
  return (value) => !isGiven(value) || shape(value);
}

/** The names of the fields that are not as they should be. */
export function misfits(record: Record<string, unknown>, fields: Record<string, Shape>): string[] {
  return Object.keys(fields).filter((name) => !fields[name](record[name]));
}

/** The same shape for each of the names. */
export function each<Name extends string>(names: readonly Name[], shape: Shape) {
  return Object.fromEntries(names.map((name) => [name, shape])) as Record<Name, Shape>;
}
