/** The goals that lead a new player through the normal track, with a list for each chapter. */
import type { NoviceChapterRow, NoviceTaskRow } from '#game/data/tables';
import type { TableShare } from './tableShare';

type Goal = [section: number, goods: string, count: number];

const HERO = 'STATUE_TASK_2';
const CHOICE = 'STATUE_TASK_3';
const SCROLLS = 'STATUE_TASK_4';

const onTheWay: Goal[] = [
  [4, 'diamond', 30],
  [8, 'hang_gold_2', 1],
  [12, 'hang_exp_2', 1],
];
const withScrolls = { prize: SCROLLS, goals: [...onTheWay, [15, 'legendScroll', 2]] satisfies Goal[] };
const withChoice = { prize: CHOICE, goals: [...onTheWay, [15, 'prop1', 1]] satisfies Goal[] };

const CHAPTERS: { prize: string; goals: Goal[] }[] = [
  {
    prize: HERO,
    // The tutorial claims the first two.
    goals: [
      [3, 'diamond', 30],
      [4, 'diamond', 30],
      [7, 'epicScroll', 1],
      [10, 'legendScroll', 1],
      [15, 'hero_406', 1],
    ],
  },
  { prize: SCROLLS, goals: [[5, 'legendScroll', 10], ...withScrolls.goals.slice(1)] },
  ...[withScrolls, withChoice, withScrolls, withScrolls, withScrolls, withChoice],
];

const noviceChapterShow: NoviceChapterRow[] = CHAPTERS.map(({ prize }, index) => ({
  id: index + 1,
  webShow: index === 0 ? 1 : 2 + ((index - 1) % 3),
  des1: 'STATUE_TASK_1',
  conditionNum: index + 1,
  des2: prize,
}));

const noviceBarrierTask = CHAPTERS.flatMap(({ goals }, index) =>
  goals.map(([section, rewardType, rewardNum]): NoviceTaskRow => {
    const map = index + 1;
    const conditionNum: [number, number] = [map, section];
    const row = { display: map, levelType: 0, conditionNum, des: 'STATUE_TASK_GK', rewardType, rewardNum };
    return { uuid: map * 100 + section, ...row };
  }),
);

export const tables: TableShare = { noviceChapterShow, noviceBarrierTask };
