/** The configuration file that the server hands out: the `tables` of every file here. Other tables stay empty. */
import { tablesOf } from '#game/data/declared';
import { modulesIn } from './byPlace';
import { joinShares, TABLES, type TableShare } from './tableShare';

const modules = await modulesIn<{ tables?: TableShare }>(new URL('.', import.meta.url));

export const configFile = joinShares(modules.flatMap(({ tables }) => tables ?? []));

/** The same tables in the form of the client's `Data`, which fights read. */
export const tables = tablesOf(configFile, TABLES);
