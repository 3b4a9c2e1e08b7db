/** Rows of the summoning shop and of the general shop. */
import type { TablesOf } from '../declared';

/** The boxes of the summoning shop, by their `uuid` in `shopList`. */
export enum ShopBox {
  Gold = 101,
  Diamond = 102,
  EpicRecruit = 103,
  LegendRecruit = 104,
  Exp = 105,
  Wish = 106,
}

/** How a box or a special is paid. */
export enum BuyType {
  Diamond = 1,
  Gold = 2,
  Video = 3,
  Scroll = 5,
  Orb = 6,
}

/** The entries of `shopList` from 1 to this `uuid` are the general shop's specials. */
export const LAST_SPECIAL = 12;

export interface ShopBoxRow {
  uuid: number;
  /** The ways to pay for one draw. `price` has the price for each. */
  buyType: BuyType[];
  price: number[];
  /** The goods that the full progress bar gives, one after another. `additionalNum` has their counts. */
  additionalType: string[];
  additionalNum: number[];
}

export interface RecruitWeightRow {
  /** The odds as they are shown: common, rare, epic, legendary. */
  weight: string[];
}

export interface WishRateRow {
  icon: string;
  /** A text key. */
  describe: string;
  /** The odds as they are shown. */
  weight: string;
}

/** Goods that are sold for the coins of one mode. */
export interface CoinShopRow {
  id: number;
  goodsType: string;
  goodsNum: number;
  /** The goods key of the coin. */
  getType: string;
  price: number;
}

const tables = {
  shopConfig: { shop: [] as ShopBoxRow[] },
  specialSalesConfig: { specialSales: [] as { id: number; unlockingNum: number }[] },
  abyssShopsConfig: { abyssShops: [] as CoinShopRow[] },
  arenaShopsConfig: { arenaShops: [] as CoinShopRow[] },
  corpsHuntingShopsConfig: { corpsHuntingShops: [] as CoinShopRow[] },
  pinnacleShopsConfig: { pinnacleShops: [] as CoinShopRow[] },
  recruitWeightsConfig: { recruitWeights: [] as RecruitWeightRow[] },
  artifactBoxesConfig: { artifactBoxes: [] as WishRateRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
