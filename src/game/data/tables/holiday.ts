import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

/** One cell of the ring; its `id` is its number. */
export interface RingCellRow {
  id: number;
  latticeType: string;
  num: number;
  latticeQuality: number;
}

export interface ScoreGiftRow extends RewardColumns {
  id: number;
  round: number;
  /** Hunts, counted over all rounds. */
  score: number;
}

export interface OnlineRewardRow {
  id: number;
  /** The seconds that the player has to be online. */
  time: number;
  rewardType: string;
  rewardNum: number;
}

export interface DailyTopUpRow extends RewardColumns {
  id: number;
  money: number;
}

export interface MissionRow extends RewardColumns {
  id: number;
  /** A text key. */
  taskType: string;
}

export interface HolidayPackRow extends RewardColumns {
  id: number;
  name: string;
  buyID: string[];
  /** The price of a pack that has no product. */
  price: number;
  limitNum: number;
  /** Not 0: the pack has a badge. */
  super: number;
}

const tables = {
  practiceCostRewardsConfig: { practiceCostRewards: [] as DailyTopUpRow[] },
  practiceDrawGoodsConfig: { practiceDrawGoods: [] as RingCellRow[] },
  practicePackagesConfig: { practicePackages: [] as HolidayPackRow[] },
  practiceScoreRewardsConfig: { practiceScoreRewards: [] as ScoreGiftRow[] },
  practiceTasksConfig: { practiceTasks: [] as MissionRow[] },
  practiceTimeRewardsConfig: { practiceTimeRewards: [] as OnlineRewardRow[] },
  practiceLegendGoodsConfig: { practiceLegendGoods: [] as { id: number; type: string; num: number }[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
