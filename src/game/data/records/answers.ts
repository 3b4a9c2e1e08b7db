/** The answers that fill the store: the login's whole picture, and the keys that any later answer may carry. */

import type { ArenaRecord } from './arena';
import type { BackpackRecord } from './backpack';
import type { BarrierRecord } from './campaign';
import type { Dot } from './common';
import type { CorpsBossRecord, CorpsFields, CorpsRecord } from './corps';
import type { CounterpartRecord } from './elite';
import type {
  MonthlyActivityRecord,
  PaymentRecord,
  PracticeRecord,
  SevenDayDotInfo,
  WeeklyActivityRecord,
} from './events';
import type { FestivalRecord } from './festival';
import type { Hero, HeroRecord, TeamRecord } from './hero';
import type { ShopRecord, VipRecord } from './market';
import type { MiningRecord } from './mining';
import type { AbyssRecord, FamRecord } from './modes';
import type { NewYearBossFields } from './newYearBoss';
import type { NewZoneRecord, PerksRecord } from './perks';
import type { PetRecord } from './pets';
import type { EnvConf, PlayerAtLogin, PlayerMerged, TowerEnergy } from './player';
import type { SmithyFields } from './smithy';
import type { NoviceGoalRecord, SignRecord, StatueRecord } from './tasks';
import type { TowerRecord } from './tower';

/** Records that travel whole, under the same key at login and later. */
export interface WholeRecords {
  /** No screen reads it: each hero carries its own. */
  equip: object;
  barrierInfo: BarrierRecord;
  statueInfo: StatueRecord;
  teamInfo: TeamRecord;
  shop: ShopRecord;
  vip: VipRecord;
  abyss: AbyssRecord;
  sevenDayDotInfo: SevenDayDotInfo;
  arenaInfo: ArenaRecord;
  monthlyActivityInfo: MonthlyActivityRecord;
  weeklyActivityInfo: WeeklyActivityRecord;
  /** The hero collection. */
  illustrate: Hero[];
  counterpart: CounterpartRecord;
  sign: SignRecord;
  practice: PracticeRecord;
  tower: TowerRecord;
  corpsHuntingInfo: CorpsBossRecord;
  noviceGoalInfo: NoviceGoalRecord;
  paymentInfo: PaymentRecord;
  snow: FestivalRecord;
  fam: FamRecord;
  petsSysInfo: PetRecord;
}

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

/** Every key that `updateData` takes from an answer. */
export interface MergeKeys
  extends PlayerMerged,
    TowerEnergy,
    Omit<HeroRecord, 'hasGot' | 'hasNotGot' | 'troop' | 'resetScroll'>,
    WholeRecords,
    CorpsFields,
    SmithyFields,
    NewYearBossFields {
  valdorCurrency: number;
  backpack: Partial<BackpackRecord>;
  /** 1 opens the gift screen once. */
  packageShow: number;
  corps: CorpsRecord;
  legionCoin: number;
  miningInfo: MiningRecord;
  welfareInfo: PerksRecord;
  grandInfo: NewZoneRecord;
  fightCnt: number;
  shopDiamondCnt: number;
}

/** What an action changed. An endpoint's own answer extends it. */
export type Changes = Partial<MergeKeys>;
