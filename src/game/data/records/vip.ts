/** The share of the record `vip` that is about the subscription, the privilege levels and the offers. Times are seconds left. */
import type { CountById, Dot, Progress } from './common';

export interface GiftOffer {
  /** Its trigger; 0 for none. */
  id: number;
  /** Its packs, one for each price. */
  uus: number[];
  pv: number;
  /** Its rank among the offers: the highest is shown first. */
  pc: number;
}

export interface VipFields {
  /** The player is a VIP while this is above 0. */
  v: number;
  /** Today's three claims: 1 while it waits. */
  diamond: number;
  epicBox: number;
  legendBox: number;
  /** Total spent. */
  cost: number;
  valdorLevel: number;
  valdorProgress: Progress;
  valdorFull: number;
  valdorDot: Dot;
  /** By level, whether its gift is claimed. */
  valdorGot: CountById;
  /** Stages of the first top-up that are bought. */
  firstPay: number;
  lp2: GiftOffer[];
}
