/** Fills the tables of the store from the configuration file. */
import { BLANK_ROWS } from './blankRows';
import { Data } from './Data';
import { type ConfigFile, tablesOf } from './declared';
import { warnMissing } from './missing';
import { asId, isGiven, isRecord } from './shapes';
import { TABLES } from './tableList';

const EMPTY_FILE: object = Object.assign({}, ...Object.values(TABLES));
/** The game cannot run without these tables. An error page that happens to be JSON lacks them. */
const REQUIRED: readonly string[] = ['constConfig', 'heroDetails', 'barrierConfig'] satisfies (keyof ConfigFile)[];

/** Whether the table has the same form as its empty value: a list of rows, or a single record. */
const isTable = (table: unknown, empty: unknown) =>
  Array.isArray(table) === Array.isArray(empty) && [table].flat().every(isRecord);

/**
 * Replaces every table and returns true. A table that is missing or unreadable becomes empty.
 * A file without a readable required table changes nothing.
 */
export function loadTables(file: unknown): boolean {
  const given = isRecord(file) ? file : {};
  const broken = Object.keys(EMPTY_FILE)
    .filter((key) => isGiven(given[key]) || REQUIRED.includes(key))
    .filter((key) => !isTable(given[key], Reflect.get(EMPTY_FILE, key)));
  for (const key of broken) warnMissing('readable table in the configuration file', key);
  if (broken.some((key) => REQUIRED.includes(key))) return false;
  for (const [key, table] of Object.entries(given)) {
    const blanks = Object.entries(BLANK_ROWS[key] ?? {});
    for (const row of [table].flat()) {
      if (!isRecord(row)) continue;
      // Features compare these ids with the ids in the player's records.
      for (const id of ['id', 'uuid']) if (id in row) row[id] = asId(row[id]);
      for (const [column, blank] of blanks) row[column] ??= blank;
    }
  }
  Object.assign(Data, tablesOf({ ...given, ...Object.fromEntries(broken.map((key) => [key, undefined])) }, TABLES));
  return true;
}
