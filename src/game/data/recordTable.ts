/** The table of all records: the `records` of every `…Shapes.ts`, found by its place. */
import type { RecordList, RecordRow, Records } from './declared';
import { keysOf, type Shape } from './shapes';

const files = import.meta.glob<object>('./*Shapes.ts', { eager: true, import: 'default' });

export const RECORDS: Record<keyof RecordList, RecordRow> = Object.assign({}, ...Object.values(files));

/** Where the value of an answer's key goes. */
export interface Place extends RecordRow {
  key: string;
  shape: Shape;
  /** The record's name in `Data`. */
  name: keyof RecordList;
  isField: boolean;
}

const placesOf = (kind: 'whole' | 'fields' | 'wholeAtLogin' | 'fieldsAtLogin'): Place[] =>
  keysOf(RECORDS).flatMap((name) =>
    Object.entries(RECORDS[name][kind] ?? {}).map(([key, shape]) => ({
      ...RECORDS[name],
      key,
      shape,
      name,
      isField: kind.startsWith('fields'),
    })),
  );

/** The places for the keys of any answer. Whole records come before the fields that may replace a part of them. */
export const PLACES = [...placesOf('whole'), ...placesOf('fields')];
export const LOGIN_PLACES = [...placesOf('wholeAtLogin'), ...PLACES, ...placesOf('fieldsAtLogin')];

/** What replaces a missing value: the old one. For `isLater` records it is an empty one, as no login corrects them. */
export function valueBefore({ key, isField, isLater }: Place, record: unknown): unknown {
  return isLater ? null : ((isField ? Reflect.get(Object(record), key) : record) ?? null);
}

/** The player's records as they are before a login. */
export const emptyRecords = (): Records =>
  Object.fromEntries(
    keysOf(RECORDS).map((name) => [name, 'empty' in RECORDS[name] ? structuredClone(RECORDS[name].empty) : {}]),
  ) as Records;
