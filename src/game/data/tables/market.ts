/** The rows of what the market sells. */

import type { TablesOf } from '../declared';
import type { UnlockKind } from './campaign';

export interface Gated {
  unlockCondition: UnlockKind;
  unlockNum: number;
}

export enum ShopType {
  Starter = 1,
  GrowthFund = 2,
  TowerFund = 3,
  Pass = 4,
  MonthCards = 5,
  GemPacks = 6,
  Daily = 7,
  Weekly = 8,
  Summoning = 10,
  Specials = 11,
}

/** When a part of the market opens. */
export interface PayOpenRow extends Gated {
  shopType: ShopType;
}

export interface DealRow extends Gated {
  id: number;
  /** Holds one product key. */
  buyID: string[];
  /** How often it can be bought in a period. */
  limitNum: number;
  rewardType: string[];
  rewardNum: number[];
  sort?: number;
}

/** A deal that also holds one of several options; both lists are empty where it has none. */
export interface ChoiceDealRow extends DealRow {
  choiceId: number[];
  choiceNum: number[];
}

export interface GemPackRow {
  id: number;
  buyID: string[];
  diamond: number;
}

export interface FundRow extends Gated {
  id: number;
  round: number;
  /** The chapter or floor to clear. */
  num: number;
  rewardType: string;
  rewardNum: number;
}

export interface MonthCardRow {
  /** The card's level. */
  cycle: number;
  /** The gems that the card gives in one term, all together. */
  diamondNum: number;
  rewardType: string[];
  rewardNum: number[];
  dayRewardType: string[];
  dayRewardNum: number[];
}

/** One level of a cycle of the pass. */
export interface PassRow {
  rewardCycle: number;
  seasonId: number;
  unlocking: number;
  ordinaryRewardType: string[];
  ordinaryRewardNum: number[];
  highRewardType: string[];
  highRewardNum: number[];
}

/** The product keys that are in no table. */
export const MarketProduct = {
  GrowthFund: 'purchase2001',
  TowerFund: 'purchase2002',
  Pass: 'purchase2003',
  SmallCard: 'purchase2004',
  BigCard: 'purchase2005',
} as const;

const tables = {
  diamondConfig: { buyDiamond: [] as GemPackRow[] },
  growPackageConfig: { growPackage: [] as FundRow[] },
  towerPackageConfig: { towerPackage: [] as FundRow[] },
  smallMonthConfig: { smallMonthCards: [] as MonthCardRow[] },
  bigMonthConfig: { bigMonthCards: [] as MonthCardRow[] },
  newbieConfig: { newbieDeals1: [] as DealRow[] },
  heroRecruitmentConfig: { heroRecruitmentDeals: [] as DealRow[] },
  dailyConfig: { dailyDeals: [] as DealRow[] },
  weeklyConfig: { weeklyDeals: [] as DealRow[] },
  monthlyConfig: { monthlyDeals: [] as DealRow[] },
  battlePassConfig: { battlePass: [] as PassRow[] },
  payOpenConditionsConfig: { payOpenConditions: [] as PayOpenRow[] },
  paySpecialOffersConfig: { paySpecialOffers: [] as ChoiceDealRow[] },
  payValueCollectionsConfig: { payValueCollections: [] as ChoiceDealRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
