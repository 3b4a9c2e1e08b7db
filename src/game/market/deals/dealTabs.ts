/** The seven kinds of deals, and the rows of each. */
import { Data } from '#game/data/Data';
import type { CountById } from '#game/data/records';
import { type ChoiceDealRow, type DealRow, ShopType, UnlockKind } from '#game/data/tables';
import { isOffered } from '../offers';

export interface DealTab {
  name: string;
  mark: string;
  text: string;
  /** The hero who presents the tab. Left out for the specials, which show the chosen hero. */
  host?: number;
  /** Left out for a tab without a button. */
  shopType?: ShopType;
  rows(): (DealRow | ChoiceDealRow)[];
  /** How often each row was bought, by its id. */
  counts(): CountById | undefined;
  secondsLeft?(): number | undefined;
}

const bySort = (rows: DealRow[]) =>
  rows[0]?.sort === undefined ? rows : rows.toSorted((a, b) => (a.sort ?? 0) - (b.sort ?? 0));

export const STARTER: DealTab = {
  name: 'starter',
  mark: 'chestSilver',
  text: 'SHOP_FUFEI4',
  host: 303,
  shopType: ShopType.Starter,
  rows: () => bySort(Data.newbieConfig.filter(isOffered)),
  counts: () => Data.VipData.nd1?.hb,
};

export const DAILY: DealTab = {
  name: 'daily',
  mark: 'calendar',
  text: 'SHOP_FUFEI5',
  host: 102,
  shopType: ShopType.Daily,
  rows: () => bySort(Data.dailyConfig.filter(isOffered)),
  counts: () => Data.VipData.dd?.hb,
  secondsLeft: () => Data.VipData.dailyValidTime,
};

export const WEEKLY: DealTab = {
  name: 'weekly',
  mark: 'gift',
  text: 'SHOP_FUFEI6',
  host: 305,
  shopType: ShopType.Weekly,
  rows: () => Data.weeklyConfig.filter(isOffered),
  counts: () => Data.VipData.wd?.hb,
  secondsLeft: () => Data.VipData.weeklyValidTime,
};

const MONTHLY: DealTab = {
  name: 'monthly',
  mark: 'present',
  text: 'SHOP_FUFEI7',
  host: 206,
  rows: () => Data.monthlyConfig,
  counts: () => Data.VipData.md?.hb,
  secondsLeft: () => Data.VipData.monthlyValidTime,
};

export const SUMMONING: DealTab = {
  name: 'summoning',
  mark: 'legendScroll',
  text: 'SHOP_FUFEI8',
  host: 406,
  shopType: ShopType.Summoning,
  rows: () => Data.heroRecruitmentConfig,
  counts: () => Data.VipData.hr?.hb,
};

export const GEM_PACKS: DealTab = {
  name: 'gemPacks',
  mark: 'gemPile',
  text: 'SHOP_FUFEI9',
  host: 304,
  shopType: ShopType.GemPacks,
  rows: () =>
    Data.diamondConfig.map(({ id, buyID, diamond }) => ({
      id,
      buyID,
      limitNum: Number.POSITIVE_INFINITY,
      unlockCondition: UnlockKind.Open,
      unlockNum: 0,
      rewardType: ['diamond', 'vipExp'],
      rewardNum: [diamond, diamond],
    })),
  counts: () => Data.VipData.d,
};

export const SPECIALS: DealTab = {
  name: 'specials',
  mark: 'star',
  text: 'SHOP_SALE',
  shopType: ShopType.Specials,
  rows: () => Data.paySpecialOffersConfig.filter(isOffered),
  counts: () => Data.VipData.spo,
  secondsLeft: () => Data.VipData.sCountDown,
};

/** The tabs. Other screens name them by their position, from 1. */
export const DEAL_TABS = [STARTER, DAILY, WEEKLY, MONTHLY, SUMMONING, GEM_PACKS, SPECIALS];

export const purchasesLeft = (tab: DealTab, { id, limitNum }: DealRow) => limitNum - (tab.counts()?.[id] ?? 0);
