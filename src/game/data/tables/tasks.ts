/** Rows of the quests, the statue and a new player's goals. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export interface QuestRow {
  id: number;
  /** The section that has to lie behind the player. */
  unlockCondition: [map: number, largeLevel: number];
}

/** A score box by its id, or a level of the statue. */
export interface PrizeRow extends RewardColumns {
  id: number;
}

export interface NoviceChapterRow {
  id: number;
  /** Which figure presents the chapter. */
  webShow: number;
  /** The headline, whose placeholder is `conditionNum`, and the line that names the prize. */
  des1: string;
  conditionNum: number;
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
