/** The search that all lookups share. Rows are the tables' own objects: copy one before changing it. */
import { expected } from '../missing';

/** An id may come as a number or as its decimal text. */
export type Id = number | string;

type Keys<Row> = { [Field in keyof Row]?: Id };
type Rows<Row> = readonly Row[] | undefined;

export function sameId(a: unknown, b: Id | undefined): boolean {
  return b !== undefined && (a === b || (typeof a !== typeof b && String(a) === String(b)));
}

export function allRows<Row>(rows: Rows<Row>, keys: Keys<Row>): Row[] {
  return rows?.filter(matcher(keys)) ?? [];
}

/** For searches that may well find nothing: the level after the last, a hero not yet owned. */
export function findRow<Row>(rows: Rows<Row>, keys: Keys<Row>): Row | undefined {
  return rows?.find(matcher(keys));
}

/** For rows that the configuration should hold: a miss is warned of, unless the id is 0, which names nothing. */
export function expectRow<Row>(subject: string, rows: Rows<Row>, keys: Keys<Row>): Row | undefined {
  const row = findRow(rows, keys);
  if (row) return row;
  const ids = Object.values(keys);
  return ids.every(Boolean) ? expected(row, `${subject} row`, ids.join('-')) : undefined;
}

/** A range is [value] or [first, last], both ends included. */
export function inRange([first, last = first]: readonly number[] = [], value: number): boolean {
  return first <= value && value <= last;
}

function matcher<Row>(keys: Keys<Row>) {
  const fields = Object.keys(keys) as (keyof Row)[];
  return (row: Row) => fields.every((field) => sameId(row[field], keys[field]));
}
