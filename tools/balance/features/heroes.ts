/** Buys every level and star within reach. */
import { lackingForLevel } from '../growing';
import { EFFORT } from '../habits';
import type { Habit } from '.';

export const habit: Habit = {
  name: 'heroes',
  grow(account) {
    const before = account.played;
    while (lackingForLevel(account).length === 0) {
      account.call('hero_new_levelUp');
      account.spend(EFFORT.again);
    }
    const heros = account.shown.heroes.filter((hero) => hero.dot).map((hero) => hero.uuid);
    if (heros.length > 0) {
      account.call('hero_new_batch_starUp', { heros });
      account.spend(EFFORT.star);
    }
    if (account.played === before) return false;
    account.spend(EFFORT.heroScreen);
    return true;
  },
};
