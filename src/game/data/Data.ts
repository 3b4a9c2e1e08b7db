/** The one store: the configuration tables, the player's records, and values that one screen leaves for another. */
import { tablesOf } from './declared';
import { emptyClientState } from './playerState';
import type { EnvConf } from './records';
import { emptyRecords } from './recordTable';
import { TABLES } from './tableList';

export { CorpsMemberPost, PrivilegeAddType } from './Const';

/** Tables are empty until the configuration file has come. Merges replace records: read them anew, don't keep them. */
export const Data = {
  ...tablesOf({}, TABLES),
  ...emptyRecords(),
  ...emptyClientState(),
  envConf: {} as EnvConf,
  /** The rewards that the player chose, by pack id and price tier. Kept over logins, so that nobody chooses twice. */
  ChooseGiftData: {} as Record<number, Record<number, number[] | undefined> | undefined>,
  /** No file fills it: monsters are rows of `heroCfg`. */
  monsterCfg: [] as { id: number }[],
  rankCfg: null as unknown,
};
