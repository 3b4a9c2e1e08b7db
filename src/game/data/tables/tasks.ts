/** Rows of the quests, the statue and a new player's goals. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export interface QuestRow {
  id: number;
  /** The section of the campaign that the player must have passed. */
  unlockCondition: [map: number, largeLevel: number];
}

/** The prize of a score box or of a level of the statue, for instance. */
export interface PrizeRow extends RewardColumns {
  id: number;
}

export interface NoviceChapterRow {
  id: number;
  /** Which figure presents the chapter. */
  webShow: number;
  /** The text key of the headline. Its placeholder is `conditionNum`. */
  des1: string;
  conditionNum: number;
  /** The text key of the line that names the prize. */
  des2: string;
}

const tables = {
  statueConfig: { statueGrade: [] as PrizeRow[] },
  noviceChapterShowConfig: { noviceChapterShow: [] as NoviceChapterRow[] },
  desktopRewardsConfig: { desktopRewards: [] as PrizeRow[] },
  taskConfig: { dailyTask: [] as QuestRow[] },
  taskScoreConfig: { dailyTaskScore: [] as PrizeRow[] },
  weeklyTaskConfig: { weeklyTask: [] as QuestRow[] },
  weeklyTaskScoreConfig: { weeklyTaskScore: [] as PrizeRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
