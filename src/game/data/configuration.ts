/** Fills the tables of the store from the configuration file. */
import { Data } from './Data';
import { warnMissing } from './missing';
import { isGiven, isRecord, listOf } from './shapes';
import { emptyConfigFile, FILE_KEY_OF_TABLE, type FileKey, holdsObject, tablesOf } from './tables';

/** Without these there is no game; an error page that happens to be JSON lacks them. */
const REQUIRED: readonly FileKey[] = ['constConfig', 'heroDetails', 'barrierConfig'];

/**
 * Replaces every table and says true; one that the file lacks or that cannot be read stays empty.
 * A file without a readable required table changes nothing.
 */
export function loadTables(file: unknown): boolean {
  const given = isRecord(file) ? file : {};
  const keys = Object.values(FILE_KEY_OF_TABLE).filter((key) => isGiven(given[key]) || REQUIRED.includes(key));
  const broken = keys.filter((key) => !isReadable(key, given[key]));
  for (const key of broken) warnMissing('readable table in the configuration file', key);
  if (broken.some((key) => REQUIRED.includes(key))) return false;
  const readable = keys.filter((key) => !broken.includes(key)).map((key) => [key, given[key]]);
  Object.assign(Data, tablesOf({ ...emptyConfigFile(), ...Object.fromEntries(readable) }));
  return true;
}

function isReadable(key: FileKey, table: unknown): boolean {
  return holdsObject(key) ? isRecord(table) : listOf(isRecord)(table);
}
