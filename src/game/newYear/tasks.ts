/** The tasks of the New Year event, with what the record says of each. */
import { Data } from '#game/data/Data';
import { isGiven } from '#game/data/shapes';
import type { FestivalTaskRow } from '#game/data/tables';

export enum TaskTab {
  Daily,
  Achievements,
}

export interface Task extends FestivalTaskRow {
  curSel: TaskTab;
  nowCnt: number;
  canGet: boolean;
  got: boolean;
}

export const taskRows = (tab: TaskTab) =>
  tab === TaskTab.Daily ? Data.snowDailyTasksConfig : Data.snowTotalTasksConfig;

/** The tasks of a tab. Those that can be claimed come first, and the claimed ones last. */
export function tasksOf(curSel: TaskTab): Task[] {
  const { rabbitDCondition, rabbitTCondition, rabbitDGot, rabbitTGot } = Data.DEggData;
  const [counts, claims] = curSel === TaskTab.Daily ? [rabbitDCondition, rabbitDGot] : [rabbitTCondition, rabbitTGot];
  return taskRows(curSel)
    .map((row) => {
      const nowCnt = counts?.[row.taskCond] ?? 0;
      return { ...row, curSel, nowCnt, canGet: nowCnt >= row.taskNum[0], got: isGiven(claims?.[row.id]) };
    })
    .sort((a, b) => Number(a.got) - Number(b.got) || Number(b.canGet) - Number(a.canGet) || a.id - b.id);
}
