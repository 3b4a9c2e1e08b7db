/** Claims the campaign's goals, and goes on to the next chapter. */
import { SECONDS } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  afterWin(account) {
    while (account.shown.barrierInfo.enable) {
      account.call('barrier_task_reward', { id: account.shown.barrierInfo.taskId });
      account.spend(SECONDS.goal);
    }
    if (!account.shown.barrierInfo.next) return;
    account.call('barrier_next');
    account.spend(SECONDS.nextChapter);
  },
};
