/** Claims what has come by mail, and tidies up. */
import { SECONDS } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  atLogin(account) {
    if (!account.shown.mailDot) return;
    account.call('mail_get_all');
    account.call('mail_del_all');
    account.spend(SECONDS.idleChest);
  },
};
