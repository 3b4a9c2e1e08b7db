/** What the subscription's, the privileges' and the offers' fields of `vip` must look like. */
import type { GiftOffer, VipFields } from './records';
import { amount, each, type Fields, listOf, mapOf, mark, pairOf, recordWith } from './shapes';

export const VIP_FIELDS: Fields<VipFields> = {
  ...each(['v', 'cost', 'valdorLevel', 'firstPay'], amount),
  ...each(['diamond', 'epicBox', 'legendBox', 'valdorFull', 'valdorDot'], mark),
  valdorProgress: pairOf(amount),
  valdorGot: mapOf(mark),
  lp2: listOf(recordWith<GiftOffer>({ ...each(['id', 'pv', 'pc'], amount), uus: listOf(amount) })),
};
