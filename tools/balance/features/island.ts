/** Spends the drumsticks on the New Year's board, stops the roulette anywhere, and enhances whenever it can. */
import { configFile } from '#config/index';
import { DrumstickBuyType } from '#game/data/tables';
import type { Account } from '../Account';
import { watchVideo } from '../growing';
import { EFFORT, effort } from '../habits';
import type { Habit } from '.';

const TURN = effort(2, 4);

export const habit: Habit = {
  name: 'island',
  atLogin(account) {
    if (!account.hasUnlocked('festival') || !hasTime(account)) return;
    if (account.call('beast_show').beastSettlement?.lastLevel) account.call('beast_read');
    if (account.shown.beastInfo?.drumstickBuyLimit[DrumstickBuyType.Ad]) {
      watchVideo(account, 'beast_buy_drumstick');
    }
    while (playTurn(account)) enhance(account);
  },
};

/** Whether the event lasts long enough for another turn and all that may follow it. */
const hasTime = ({ shown: { snow } }: Account) => snow?.theme === 'island' && (snow.battleCountDown ?? 0) > 60;

function playTurn(account: Account) {
  const board = account.shown.beastInfo;
  if (!board?.drumstick || board.beastLife === 0 || !hasTime(account)) return false;
  account.call('beast_run', { id: 1 });
  account.spend(TURN);
  if (account.shown.beastInfo?.beastLevel !== board.beastLevel) {
    account.call('beast_got_reward');
    account.spend(EFFORT.goal);
  }
  return true;
}

function enhance(account: Account) {
  const price = configFile.beastDrawingConsumes[account.shown.beastInfo?.updateTime ?? 0];
  if (!price || account.count('drawing') < price.drawing) return;
  account.call('beast_prop_upgrade');
  account.spend(EFFORT.goal);
}
