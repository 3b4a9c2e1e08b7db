/** Shops and purchases. Times are seconds left. */
import type { MarketFields } from './deals';
import type { VipFields } from './vip';

export type ShopEntry = Partial<{
  uuid: number;
  /** The special's goods key and count, and how often it was bought. */
  name: string;
  num: number;
  hasBuy: number;
  /** The price of one piece, or of one draw. */
  price: number;
  buyType: number;
  /** Claims left that need no video, and claims left in all. */
  firstFree: number;
  remainCnt: number;
  /** The first element is what a claim gives. */
  rewardGoldNum: number[];
  rewardDiamondNum: number[];
  rewardExpNum: number[];
}>;

/** Points gathered and needed for a draw's bonus, which bonus it is, and the draws until a legendary is certain. */
export type DrawCounter =
  | `${'t' | 'eT' | 'aT'}rigger${'Need' | 'Idx'}`
  | 'triggerBoxCnt'
  | 'eTriggerCnt'
  | 'aTriggerBoxCnt'
  | `${'l' | 'e' | 'a'}Countdown`;

/** One of the general shop's tabs that take a mode's coins. */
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
