import type { TablesOf } from '../declared';
import type { Rewards } from '../records';
import type { RewardColumns } from './heroes';

/** The product that opens the luxury track. */
export const MINING_PASS = 'purchase4013';

export interface MiningPassRow {
  /** The same as `level`. */
  id: number;
  level: number;
  /** Only the first goods of each reward are shown. */
  freeRewards: Rewards;
  specialRewards: Rewards;
  specialRewardType: string;
  specialRewardNum: number;
}

export interface MiningChestRow {
  rewardType: string;
  /** Each is "low:high". */
  rewardNumRange: string[];
}

export interface MiningRankRow extends RewardColumns {
  /** The first and the last rank. */
  ranking: number[];
}

const tables = {
  miningCircleBoxsConfig: { miningCircleBoxs: [] as MiningChestRow[] },
  miningConstsConfig: {
    miningConsts: {} as {
      hoeLimit: number;
      /** How many pickaxes have to be used for one chest. */
      loopBox: number;
      /** Diamonds for one level of the pass. */
      bpDiamonPurchase: number;
    },
  },
  miningPassRewardsConfig: { miningPassRewards: [] as MiningPassRow[] },
  miningRankRewardsConfig: { miningRankRewards: [] as MiningRankRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
