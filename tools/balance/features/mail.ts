/** Claims what has come by mail, and deletes it. */
import { wordingIn } from '#server/core/Refusal';
import { EFFORT } from '../habits';
import type { Habit } from '.';

/** Some prizes come by mail. A word in the title tells which activity has earned them. */
const SENDERS = { Arena: 'arena', Legion: 'guild', Mining: 'mining' };

export const habit: Habit = {
  name: 'mail',
  atLogin(account) {
    if (!account.shown.mailDot) return;
    for (const [word, activity] of Object.entries(SENDERS)) {
      const mails = account.player.mailbox.mails.filter(
        ({ title, got }) => !got && wordingIn(title, 'en').includes(word),
      );
      for (const { id } of mails) account.during(activity, () => account.call('mail_get', { id }));
    }
    account.call('mail_get_all');
    account.call('mail_del_all');
    account.spend(EFFORT.idleChest);
  },
};
