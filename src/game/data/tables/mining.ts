/** The tables of the mining game. */
import type { Rewards } from '../records';
import type { RewardColumns } from './heroes';

/** The product that opens the luxury track. */
export const MINING_PASS = 'purchase4013';

export interface MiningPassRow {
  /** The same as `level`. */
  id: number;
  level: number;
  /** Of each only the first goods are shown. */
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

export interface MiningTables {
  miningConsts: {
    hoeLimit: number;
    /** Pickaxes for one chest. */
    loopBox: number;
    /** Diamonds for one level of the pass. */
    bpDiamonPurchase: number;
  };
  miningPassRewards: MiningPassRow[];
  miningCircleBoxs: MiningChestRow[];
  miningRankRewards: MiningRankRow[];
}
