/** Fills the tables of the store from the configuration file. */
import { Data } from './Data';
import { warnMissing } from './missing';
import { isGiven, isRecord, listOf } from './shapes';
import { type ConfigFile, emptyConfigFile, FILE_KEY_OF_TABLE, type FileKey, holdsObject, tablesOf } from './tables';

/** Without these there is no game; an error page that happens to be JSON lacks them. */
const REQUIRED: readonly FileKey[] = ['constConfig', 'heroDetails', 'barrierConfig'];

/** Replaces every table and says true; a key that the file lacks leaves its table empty. A broken file changes nothing. */
export function loadTables(file: unknown): boolean {
  const given = isRecord(file) ? Object.fromEntries(Object.entries(file).filter(([, table]) => isGiven(table))) : {};
  const broken = Object.values(FILE_KEY_OF_TABLE).filter((key) => !isReadable(key, given[key]));
  for (const key of broken) warnMissing('readable table in the configuration file', key);
  if (broken.length > 0) return false;
  Object.assign(Data, tablesOf({ ...emptyConfigFile(), ...(given as Partial<ConfigFile>) }));
  return true;
}

function isReadable(key: FileKey, table: unknown): boolean {
  if (table === undefined) return !REQUIRED.includes(key);
  return holdsObject(key) ? isRecord(table) : listOf(isRecord)(table);
}
