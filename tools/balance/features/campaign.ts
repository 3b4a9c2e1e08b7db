/** Goes on to the next chapter, and after the last to the next track. */
import { Track } from '#game/data/tables';
import { campaignPosition } from '#game/rules/campaign';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = { name: 'campaign', atLogin: goOn, afterWin: goOn };

function goOn(account: Account) {
  const { track, isFull, isClosed } = campaignPosition(account.shown.barrierInfo);
  if (!isClosed || (isFull && track === Track.Nightmare)) return;
  if (isFull) account.call(track === Track.Normal ? 'barrier_enter_hard' : 'barrier_enter_night');
  else account.call('barrier_next');
  account.spend(EFFORT.nextChapter);
}
