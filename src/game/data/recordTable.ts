/** The table of all records: the `records` of every `…Shapes.ts`, found by its place. */
import type { MergeKeys, RecordList, RecordRow, Records } from './declared';
import { keysOf, type Shape } from './shapes';

const files = import.meta.glob<object>('./*Shapes.ts', { eager: true, import: 'default' });

export const RECORDS: Record<keyof RecordList, RecordRow> = Object.assign({}, ...Object.values(files));

/** What any answer may bring, by its keys. */
export const ANSWER_SHAPES: Record<keyof MergeKeys, Shape> = Object.assign(
  {},
  ...Object.values(RECORDS).flatMap(({ whole, fields }) => [whole, fields]),
);

/** What the server owns, before a login. */
export const emptyRecords = (): Records =>
  Object.fromEntries(
    keysOf(RECORDS).map((name) => [name, 'empty' in RECORDS[name] ? structuredClone(RECORDS[name].empty) : {}]),
  ) as Records;
