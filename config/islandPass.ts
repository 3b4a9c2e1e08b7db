/** The pass of the New Year event, and the tasks that bring its points. */
import type { Rewards } from '#game/data/records';
import { type FestivalPassRow, type FestivalTaskRow, FestivalTask as Task } from '#game/data/tables';
import { commodity } from './commodities';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';

const PRICE = 68;
/** A player who does every task reaches the last level in eight or nine days. */
const LEVELS = 20;
const POINTS_A_LEVEL = 60;
const POINTS_OF_PURCHASE = 180;

/** Each track of the pass repeats its five rewards. */
const FREE: Rewards[] = [{ drumstick: 2 }, { hang_gold_4: 1 }, { year_5: 8 }, { diamond: 20 }, { year_3: 2 }];
const LUXURY: Rewards[] = [{ year_3: 8 }, { diamond: 300 }, { jewel: 1 }, { soulStone3: 50 }, { legendScroll: 2 }];

const TEXTS: Record<Task, string> = {
  [Task.LogIn]: 'CJ_HD59',
  [Task.DailyTasks]: 'CJ_HD60',
  [Task.BossDamage]: 'CJ_HD61',
  [Task.Golems]: 'CJ_HD62',
  [Task.Wishes]: 'CJ_HD64',
  [Task.Drumsticks]: 'CJ_HD63',
};

type Plan = [task: Task, target: number, points: number];

const DAILY: Plan[] = [
  [Task.LogIn, 1, 10],
  [Task.DailyTasks, 5, 20],
  [Task.Golems, 2, 20],
  [Task.Drumsticks, 4, 20],
  [Task.Wishes, 3, 20],
  [Task.BossDamage, 4000, 10],
];
const ACHIEVEMENTS: Plan[] = [
  [Task.Golems, 10, 40],
  [Task.Golems, 25, 60],
  [Task.Wishes, 20, 40],
  [Task.Wishes, 50, 60],
  [Task.Drumsticks, 20, 40],
  [Task.Drumsticks, 50, 60],
  [Task.BossDamage, 30_000, 40],
  [Task.BossDamage, 80_000, 60],
];

const tasksOf = (plans: Plan[]) =>
  plans.map(
    ([taskCond, target, rewardIntegral], index): FestivalTaskRow => ({
      id: index + 1,
      taskCond,
      taskNum: [target],
      describe: TEXTS[taskCond],
      rewardIntegral,
    }),
  );

const snowBattlePasses = upTo(LEVELS).map((level): FestivalPassRow => {
  const [[freeRewardType, freeRewardNum], [payRewardType, payRewardNum]] = [FREE, LUXURY].flatMap((track) =>
    Object.entries(track[(level - 1) % track.length]),
  );
  const taskIntegral = level * POINTS_A_LEVEL;
  return { id: level, level, taskIntegral, freeRewardType, freeRewardNum, payRewardType, payRewardNum };
});

export const tables: TableShare = {
  snowDailyTasks: tasksOf(DAILY),
  snowTotalTasks: tasksOf(ACHIEVEMENTS),
  snowBattlePasses,
  commodities: [commodity(4039, PRICE, 'mining_21')],
  constConfig: { rabbitIntegral: POINTS_OF_PURCHASE },
};
