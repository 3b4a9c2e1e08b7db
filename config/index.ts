/** The configuration file that the server hands out: the `tables` of every file here. Other tables stay empty. */
import { modulesIn } from './byPlace';
import { joinShares, type TableShare } from './tableShare';

const modules = await modulesIn<{ tables?: TableShare }>(new URL('.', import.meta.url));

export const configFile = joinShares(modules.flatMap(({ tables }) => tables ?? []));
