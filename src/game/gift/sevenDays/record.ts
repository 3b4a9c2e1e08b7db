/** The record of the seven days. It is not in the store: answers bring it, and only its screen keeps it. */
import type { SevenDayRecord, SevenDayState, SevenDayTaskState } from '#game/data/records';
import { amount, each, listOf, mapOf, mark, optional, pairOf, recordWith } from '#game/data/shapes';

const task = recordWith<SevenDayTaskState>({ id: amount, canGot: mark, hasGot: mark, progress: pairOf(amount) });
const day = recordWith<SevenDayState>({ ...each(['unlock', 'full', 'dot'], mark), tasks: listOf(task) });

export const sevenDay = recordWith<SevenDayRecord>({
  valid: optional(amount),
  days: mapOf(day),
  taskScore: amount,
  scoreRewardGot: mapOf(mark),
});

export interface SevenDaysData {
  sevenDay?: SevenDayRecord;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    SevenDaysView: SevenDaysData;
  }
}
