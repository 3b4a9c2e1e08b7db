/** Rows of the weekly and monthly events, the seven days and the top-up event. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export enum CyclePageType {
  HeroRecruit = 1,
  RecruitShop,
  CrystalCollect,
  CrystalShop,
  Business,
  Artifact,
  RecruitBusiness,
  HeroChange,
  HeroCollect = 100,
  ArenaKing,
}

/** What a pack is paid with. */
export enum BtnGotType {
  RMB = 1,
  Diamond,
  Gold,
  Share,
  Free,
}

/** The goal's number is in a column that each table names differently. It fills the placeholder of `des`. */
export interface CycleGoalRow extends RewardColumns {
  id: number;
  des: string;
}

export interface CyclePackRow extends RewardColumns {
  id: number;
  name: string;
  buyCondition: BtnGotType;
  /** For a pack that costs money, the first entry is its product key. */
  buyID: string[];
  price: number;
  /** Not 0: the pack has a badge. */
  icon: number;
  /** Purchases per week; only the server reads it. */
  limitNum: number;
}

/** A merchant's box, or a trade for crystals. */
export interface CycleWareRow {
  id: number;
  price: number;
  goodsType: string[];
  goodsNum: number[];
  limitNum: number;
}

export interface SevenDayTaskRow extends RewardColumns {
  id: number;
  des: string;
  /** The placeholders of `des`. */
  conditionNum: number[];
  score: number;
  jump: number;
}

export interface SevenDayPrizeRow extends RewardColumns {
  id: number;
  score: number;
}

export interface PaymentRewardRow extends RewardColumns {
  id: number;
  paymentAmount: number;
}

const tables = {
  /** The tasks by day. */
  sevenDayConfig: { sevenDayConfig: {} as Record<string, SevenDayTaskRow[] | undefined> },
  sevenDayTaskScoreRewardsConfig: { sevenDayTaskScoreRewards: [] as SevenDayPrizeRow[] },
  monthlyArenaIntegralsConfig: { monthlyArenaIntegrals: [] as (CycleGoalRow & { arenaIntegral: number })[] },
  monthlyHeroIntegralsConfig: { monthlyHeroIntegrals: [] as (CycleGoalRow & { heroIntegral: number })[] },
  weeklyHeroRecruitsConfig: { weeklyHeroRecruits: [] as (CycleGoalRow & { round: number; recruitIntegral: number })[] },
  weeklyRecruitShopsConfig: { weeklyRecruitShops: [] as CyclePackRow[] },
  weeklyCrystalCollectsConfig: { weeklyCrystalCollects: [] as (CycleWareRow & { icon: number })[] },
  weeklyCrystalShopsConfig: { weeklyCrystalShops: [] as CyclePackRow[] },
  weeklyBlackMarketsConfig: { weeklyBlackMarkets: [] as (CycleWareRow & { des: string })[] },
  weeklyArtifactWishesConfig: { weeklyArtifactWishes: [] as (CycleGoalRow & { round: number; wishTime: number })[] },
  weeklyRecruitMarketsConfig: { weeklyRecruitMarkets: [] as (CycleWareRow & { des: string })[] },
  paymentRewardsConfig: { paymentRewards: [] as PaymentRewardRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
