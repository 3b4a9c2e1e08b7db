/** The one store: the configuration tables, the player's records and what screens hand to each other. */
import { emptyClientState, emptyRecords } from './playerState';
import type { EnvConf } from './records';
import { emptyConfigFile, tablesOf } from './tables';

export { CorpsMemberPost, PrivilegeAddType } from './Const';

/** Tables are empty until the configuration file has come. A merge replaces records: read them anew, don't keep them. */
export const Data = {
  ...tablesOf(emptyConfigFile()),
  ...emptyRecords(),
  ...emptyClientState(),
  envConf: {} as EnvConf,
  /** No file fills it: monsters are rows of `heroCfg`. */
  monsterCfg: [] as { id: number }[],
  rankCfg: null as unknown,
};
