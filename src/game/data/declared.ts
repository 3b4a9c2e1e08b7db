/**
 * What the features declare: the tables of the configuration file and the records of the player, each in one place.
 * The types of `Data`, of that file and of all answers follow from these two lists.
 */
import type { Shape } from './shapes';

/** Each file of `tables/` adds its tables: name in `Data` → key in the configuration file → value without a file. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface TableList {}
export type TablesOf<Own extends Record<string, Record<string, object>>> = Own;

type ValueOf<Of> = Of[keyof Of];
export type Tables = { [Name in keyof TableList]: ValueOf<TableList[Name]> };
export type ConfigFile = { [Name in keyof TableList as keyof TableList[Name]]: ValueOf<TableList[Name]> };

/** The file's values under the names that `Data` gives them. A table that the file lacks is empty. */
export function tablesOf(file: Partial<ConfigFile>, list: TableList): Tables {
  const entries = Object.entries<object>({ ...list }).map(([name, table]) => {
    const [[key, empty]] = Object.entries(table);
    return [name, Reflect.get(file, key) ?? structuredClone(empty)];
  });
  return Object.fromEntries(entries);
}

export interface RecordRow {
  /** The answer key that replaces the record, and what it must look like. */
  whole?: Record<string, Shape>;
  /** The answer keys that replace single fields of it. */
  fields?: Record<string, Shape>;
  /** Like `whole` and `fields`, but for keys that only a login answer has. */
  wholeAtLogin?: Record<string, Shape>;
  fieldsAtLogin?: Record<string, Shape>;
  /** A login may lack the record, which then is empty until an answer brings it. An answer with a broken one fails. */
  isLater?: boolean;
  /** How a later answer changes the record, if it doesn't replace it. */
  join?(old: never, given: never): unknown;
  /** The record's value before the first answer. Left out, it is an empty object. */
  empty?: unknown;
}

/** Each `…Shapes.ts` adds its records, by their names in `Data`. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface RecordList {}
export type RecordsOf<Own extends Record<string, RecordRow>> = Own;

type Shaped<S> = S extends Shape<infer T> ? T : never;
type Together<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;
type OfKind<Row, Kind extends keyof RecordRow> = Row extends { [Key in Kind]: infer Shapes } ? Shapes : never;
/** The answer keys of all records' `whole`, `fields` and so on, with the types of their values. */
type Keys<Kind extends keyof RecordRow, Shapes = Together<OfKind<ValueOf<RecordList>, Kind>>> = {
  [Key in keyof Shapes]: Shaped<Shapes[Key]>;
};

/** The part of `Data` that has the player's records. */
export type Records = {
  [Name in keyof RecordList]: RecordList[Name] extends { empty: infer Empty }
    ? Empty
    : Shaped<ValueOf<OfKind<RecordList[Name], 'whole'>>>;
};

/** Records that travel whole, under the same key at login and later. */
export type WholeRecords = Keys<'whole'>;

/** Every key that `updateData` takes from an answer. */
export type MergeKeys = WholeRecords & Keys<'fields'>;

/** The keys that only a login answer has. */
export type LoginKeys = Keys<'wholeAtLogin'> & Keys<'fieldsAtLogin'>;
