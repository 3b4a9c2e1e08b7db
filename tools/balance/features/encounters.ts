/** Before it leaves, frees the caged pet and beats the bat. */
import type { Enemy } from '#game/data/records';
import type { Account } from '../Account';
import { fightWithMainTroop } from '../fighting';
import { effort } from '../habits';
import type { Habit } from '.';

const BAT = effort(4, 17);

export const habit: Habit = {
  name: 'encounters',
  beforeLeaving(account) {
    if (account.shown.petsTrigger) rescue(account);
    if (!account.shown.bossTrigger) return;
    account.spend(BAT);
    account.call('pets_fight_boss', { win: true });
  },
};

function rescue(account: Account) {
  const captors = account.call<Enemy>('pets_fight_show').enemyHeroes;
  const { win, seconds, check } = fightWithMainTroop(account, captors, Math.floor(account.age));
  account.sitThrough(seconds);
  if (win && account.call('pets_fight_end', { win, check }).flag) throw new Error('The server doubted a rescue.');
}
