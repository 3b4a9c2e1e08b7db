/** Shops and purchases. Times are seconds left. */
import type { MarketFields } from './deals';
import type { VipFields } from './vip';

export type ShopEntry = Partial<{
  uuid: number;
  /** The goods key of a special. */
  name: string;
  /** How many pieces one purchase gives. */
  num: number;
  /** 1 once it is bought. */
  hasBuy: number;
  /** The price of one piece, or of one draw. */
  price: number;
  buyType: number;
  /** How many claims without a video are left. */
  firstFree: number;
  /** How many claims are left in total. */
  remainCnt: number;
  /** The first element is what a claim gives. */
  rewardGoldNum: number[];
  rewardDiamondNum: number[];
  rewardExpNum: number[];
}>;

/** For each kind of draw: points gathered and needed for a bonus, which bonus it is, draws until a sure legendary. */
export type DrawCounter =
  | `${'t' | 'eT' | 'aT'}rigger${'Need' | 'Idx'}`
  | 'triggerBoxCnt'
  | 'eTriggerCnt'
  | 'aTriggerBoxCnt'
  | `${'l' | 'e' | 'a'}Countdown`;

/** The stock of a tab of the general shop whose goods cost the coins of one mode. */
export interface CoinShopStock {
  /** Its keys are the rows bought since the last restock. */
  gotInfo: Record<string, unknown>;
  remainFreshCnt: number;
  /** Paid restocks so far. */
  diamondCnt: number;
  valid: number;
  valdorCurrency?: number;
}

export type ShopRecord = Partial<
  Record<DrawCounter, number> & {
    shopList: ShopEntry[];
    /** How ten recruits and ten wishes are paid. */
    buyType10: number;
    price10: number;
    aBuyType10: number;
    aPrice10: number;
    luckyValue: number;
    luckyCeil: number;
    refreshTime: number;
    refreshCnt: number;
    epicScroll: number;
    legendScroll: number;
    shopDiamondCnt: number;
  }
>;

export type VipRecord = Partial<VipFields & MarketFields>;
