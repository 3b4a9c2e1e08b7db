/** Hatches the free eggs, redeems shells, merges what can be merged, and raises the shrine. */
import { EGGS, petsExchanges } from '#config/petBoard';
import { pets } from '#config/pets';
import { gradeOfExchange } from '#game/data/tables';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

const rankOf = (petId: number) => pets.find(({ uuid }) => uuid === petId)?.petRank ?? 0;

export const habit: Habit = {
  name: 'pets',
  grow(account) {
    const before = account.played;
    for (let request = nextStep(account); request; request = nextStep(account)) {
      account.call(...request);
      account.spend(EFFORT.level);
    }
    return account.played > before;
  },
};

function nextStep(account: Account): Parameters<Account['call']> | undefined {
  const record = account.shown.petsSysInfo;
  if (!record || !account.hasUnlocked('pets')) return undefined;
  const ranks = record.pets.map(rankOf);
  const from = ranks.findIndex((rank, place) => rank > 0 && ranks.indexOf(rank) < place);
  const stranger = record.pets.find((petId) => petId > 0 && !record.click[petId]);
  if (stranger) return ['pets_sys_pic_click', { pid: stranger }];
  if (from >= 0) return ['pets_sys_merge_move', { from: from + 1, to: ranks.indexOf(ranks[from]) + 1 }];
  if (record.egg > 0 && ranks.includes(0)) return ['pets_sys_hatch'];
  const offer = petsExchanges.findLast((row) => (record.pieces[gradeOfExchange(row)] ?? 0) >= row.purchaseNum);
  if (offer && ranks.includes(0)) return ['pets_sys_hatch_exchange', { id: offer.id }];
  if (!record.sFull && record.sProgress[0] >= record.sProgress[1]) return ['pets_sys_statue_levelUp'];
  return record.fraction >= EGGS.perBox ? ['pets_sys_open_box'] : undefined;
}
