/** The answers that fill the store: that of the login, and the keys that any later answer may have. */
import type { LoginKeys, MergeKeys, WholeRecords } from '../declared';
import type { Dot } from './common';
import type { EnvConf, PlayerMerged } from './player';

export interface LoginAnswer extends LoginKeys, PlayerMerged, WholeRecords {
  configUrl: string;
  /** This login created the account. */
  newUser: boolean;
  changWei?: object;
  envConf: EnvConf;
  rankConfig?: unknown;
  rankInfo?: unknown;
  smithyPackageDot: Dot;
  shopDiamondCnt: number;
}

/** What an action changed. An endpoint's own answer extends it. */
export type Changes = Partial<MergeKeys>;
