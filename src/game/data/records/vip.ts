/** The part of the record `vip` for the subscription, the privilege levels and the offers. Times are seconds left. */
import type { CountById, Dot, Progress } from './common';

export interface GiftOffer {
  /** The id of the trigger that has started the offer; 0 for none. */
  id: number;
  /** The offer's packs, one for each price. */
  uus: number[];
  /** Seconds left. */
  pv: number;
  /** The offer's priority: the highest is shown first. */
  pc: number;
}

export interface VipFields {
  /** The player is a VIP while this is above 0. */
  v: number;
  /** The three daily claims: 1 while they can be made. */
  diamond: number;
  epicBox: number;
  legendBox: number;
  /** How much the player has spent in total. */
  cost: number;
  valdorLevel: number;
  valdorProgress: Progress;
  valdorFull: number;
  valdorDot: Dot;
  /** The claimed gifts by privilege level. */
  valdorGot: CountById;
  /** How many stages of the first top-up are bought. */
  firstPay: number;
  lp2: GiftOffer[];
}
