/** Claims the gifts of the privilege levels that free points have brought. */
import { upTo } from '#config/numbers';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'privileges',
  grow(account) {
    const { valdorLevel = 0, valdorGot = {} } = account.shown.vip ?? {};
    const waiting = upTo(valdorLevel).filter((level) => !valdorGot[level]);
    for (const id of waiting) {
      account.call('valdor_got', { id });
      account.spend(EFFORT.goal);
    }
    return waiting.length > 0;
  },
};
