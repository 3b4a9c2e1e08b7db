/** Shops and purchases. Times are seconds left. */
import type { CountById, Dot, Open, Progress } from './common';

export type ShopEntry = Open<{
  uuid: number;
  num: number;
  price: number;
  buyType: number;
  firstFree: number;
  remainCnt: number;
}>;

export type ShopRecord = Open<{
  shopList: ShopEntry[];
  refreshTime: number;
  refreshCnt: number;
  epicScroll: number;
  legendScroll: number;
  shopDiamondCnt: number;
}>;

interface MonthCard {
  v: number;
  /** The cycle. */
  cy: number;
}

interface Deals {
  /** Pack id to count bought. */
  hb: CountById;
}

export type VipRecord = Open<{
  /** The player is a VIP while this is above 0. */
  v: number;
  /** Total spent. */
  cost: number;
  valdorLevel: number;
  valdorProgress: Progress;
  valdorDot: Dot;
  smc: MonthCard;
  bmc: MonthCard;
  smallCanGot: number;
  bigCanGot: number;
  dailyValidTime: number;
  weeklyValidTime: number;
  monthlyValidTime: number;
  sCountDown: number;
  firstPay: number;
  dd: Deals;
  wd: Deals;
  md: Deals;
  nd1: Deals;
  hr: Deals;
  spo: CountById;
  /** The time-limited gift packs on offer. */
  lp2: { id: number; pc: number; pv: number; uus: number[] }[];
}>;

export type PaymentRecord = Open<{ payment: number; countdown: number; PaymentDot: Dot }>;
