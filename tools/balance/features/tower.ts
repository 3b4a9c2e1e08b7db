/** Climbs every tower that is open today, until a floor is lost. */
import { kingTimes, TOWER_FLOORS } from '#config/tower';
import type { Enemy } from '#game/data/records';
import type { Account } from '../Account';
import { fightWithMainTroop, isOutmatched, pickTeams } from '../fighting';
import { effort } from '../habits';
import type { Habit } from '.';

const [VISIT, SKIP] = [effort(2, 1), effort(3, 2)];

/** The day on which each account last climbed: after a lost floor it comes back only on another day. */
const lastClimbs = new WeakMap<Account, number>();

export const habit: Habit = {
  name: 'tower',
  beforeLeaving(account) {
    if (!account.hasUnlocked('tower') || lastClimbs.get(account) === account.day) return;
    lastClimbs.set(account, account.day);
    for (const tower of TOWER_FLOORS.keys()) {
      if (canClimb(account, tower)) account.spend(VISIT);
      for (let floors = 0; canClimb(account, tower) && climb(account, tower, floors > 0); floors++);
    }
  },
};

function canClimb(account: Account, tower: number) {
  const { cleared, energy } = account.player.tower;
  if (cleared[tower] >= TOWER_FLOORS[tower].length) return false;
  if (tower === 0) return account.hasUnlocked('tower') && energy > 0;
  const isOpen = kingTimes[tower].openTime.includes(new Date(account.now).getDay() || 7);
  return account.hasUnlocked('sideTowers') && isOpen;
}

/** Returns whether the player got higher. Fights after the first begin by themselves. None uses a tower's blessing. */
function climb(account: Account, tower: number, byItself: boolean) {
  const type = tower + 1;
  if (account.call('tower_jump_check', { type }).jump) {
    account.call('tower_jump', { type });
    account.spend(SKIP);
    return true;
  }
  const id = account.player.tower.cleared[tower] + 1;
  const other = account.call<Enemy>('tower_fight_show', { type }).enemyHeroes;
  if (isOutmatched(account, pickTeams(account, 1)[0], other, 1)) return false;
  const { win, seconds, check } = fightWithMainTroop(account, other, Math.round(account.age));
  account.call('tower_fight_start', { type });
  account.sitThrough(seconds, byItself);
  const { flag } = account.call('tower_fight_finish', { type, id, win, check });
  if (flag) throw new Error(`The server doubted an honest win on floor ${id} of tower ${type}.`);
  return win;
}
