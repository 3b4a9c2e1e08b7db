/** The answers that fill the store: the login's whole picture, and the keys that any later answer may carry. */
import type { LoginKeys, MergeKeys, WholeRecords } from '../declared';
import type { Dot } from './common';
import type { EnvConf, PlayerMerged } from './player';

/** Seconds left, by the slots of the store's lists of these names. */
export type VideoWaits = Record<'ADCDList' | 'RefreshCDList', Record<number, number>>;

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
  /** Only from a server that remembers them. */
  videoWaits?: VideoWaits;
}

/** What an action changed. An endpoint's own answer extends it. */
export type Changes = Partial<MergeKeys>;
