/** The answers that fill the store: the login's whole picture, and the keys that any later answer may carry. */
import type { MergeKeys, WholeRecords } from '../declared';
import type { BackpackRecord } from './backpack';
import type { Dot } from './common';
import type { HeroRecord } from './hero';
import type { EnvConf, PlayerAtLogin, PlayerMerged } from './player';

/** Seconds left, by the slots of the store's lists of these names. */
export type VideoWaits = Record<'ADCDList' | 'RefreshCDList', Record<number, number>>;

export interface LoginAnswer extends PlayerAtLogin, PlayerMerged, WholeRecords {
  configUrl: string;
  /** This login created the account. */
  newUser: boolean;
  changWei?: object;
  envConf: EnvConf;
  rankConfig?: unknown;
  rankInfo?: unknown;
  newHero: HeroRecord;
  backpack: BackpackRecord;
  /** Activity uuid to seconds before it opens. */
  actOpens: Record<string, number>;
  caveDot: Dot;
  smithyPackageDot: Dot;
  bread: number;
  shopDiamondCnt: number;
  /** Only from a server that remembers them. */
  videoWaits?: VideoWaits;
}

/** What an action changed. An endpoint's own answer extends it. */
export type Changes = Partial<MergeKeys>;
