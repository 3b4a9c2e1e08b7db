/** Takes the video's tickets, fights for as long as a fight is free or a ticket is left, and claims the badges. */
import { arenaRankRewards } from '#config/arena';
import type { ArenaOffer, Side } from '#game/data/records';
import type { Account } from '../Account';
import { fightWithMainTroop } from '../fighting';
import { watchVideo } from '../growing';
import { EFFORT, effort } from '../habits';
import type { Habit } from '.';

const SEARCH = effort(1, 3);

export const habit: Habit = {
  name: 'arena',
  beforeLeaving(account) {
    if (!account.hasUnlocked('arena')) return;
    const { type, videoTickCnt } = account.call('arena_show').arenaInfo ?? {};
    if (type !== 1) return;
    if (videoTickCnt) watchVideo(account, 'arena_ticket');
    while (account.shown.arenaInfo.type === 1 && fight(account));
    const { bestBadge, claimed } = account.player.arena;
    for (const { id, rewardType } of arenaRankRewards) {
      if (id > bestBadge || claimed.includes(id) || rewardType.length === 0) continue;
      account.call('arena_rank_reward', { id });
      account.spend(EFFORT.goal);
    }
  },
};

/** Returns false if no free fight and no ticket is left. */
function fight(account: Account) {
  const { enemyHeroes, fightCost } = account.call<ArenaOffer>('arena_fight_show');
  if (fightCost > account.shown.arenaInfo.arenaTickets) return false;
  const { mine, win, seconds, check } = fightWithMainTroop(account, enemyHeroes, Math.round(account.age));
  account.call('arena_fight_cost');
  account.spend(SEARCH);
  account.sitThrough(seconds);
  const all = ({ heroes }: Side) => Object.fromEntries(heroes.map(({ uuid }) => [uuid, 1]));
  const standing = win ? { bld: all(mine), ebd: {} } : { bld: {}, ebd: all(enemyHeroes) };
  const { flag } = account.call('arena_fight_end', { win, ...standing, check });
  if (flag) throw new Error('The server doubted an honest win in the arena.');
  return true;
}
