/** The tables of the holiday event. */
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
  /** Seconds. */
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
  /** Of a pack without a product. */
  price: number;
  limitNum: number;
  /** It wears a badge. */
  super: number;
}

export interface HolidayTables {
  practiceDrawGoods: RingCellRow[];
  practiceLegendGoods: { id: number; type: string; num: number }[];
  practiceScoreRewards: ScoreGiftRow[];
  practiceTimeRewards: OnlineRewardRow[];
  practiceCostRewards: DailyTopUpRow[];
  practiceTasks: MissionRow[];
  practicePackages: HolidayPackRow[];
}
