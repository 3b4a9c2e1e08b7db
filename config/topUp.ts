/** The milestones of the top-up event, by the ¥ paid while it runs. */
import type { Rewards } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { privilegePoints } from './commodities';
import type { TableShare } from './tableShare';

/** The reward of a step is worth about as much as the gems that the money since the step before buys. */
const STEPS: [yuan: number, goods: Rewards][] = [
  [6, { epicScroll: 1 }],
  [30, { legendScroll: 1, diamond: 50 }],
  [68, { jewel: 1, hang_gold_6: 1, hang_exp_6: 1 }],
  [128, { legendScroll: 2, substitutionStone: 2 }],
  [328, { prop1: 1, legendScroll: 3, diamond: 400 }],
  [648, { hero_205: 1, jewel: 5, diamond: 700 }],
  [1296, { hero_106: 2, legendScroll: 10, diamond: 1500 }],
];

export const tables: TableShare = {
  paymentRewards: STEPS.map(([yuan, goods], i) => ({
    id: i + 1,
    paymentAmount: privilegePoints(yuan),
    ...rewardColumns(goods),
  })),
};
