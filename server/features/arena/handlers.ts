/** The arena's home: its ranking, the records, the badges' rewards and the defence. */
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { grant } from '../../player/goods';
import { goodsCounts } from '../../player/goodsCounts';
import { requireOwnPets } from '../../player/teamPets';
import { requireOwnTroops } from '../../player/troops';
import { requireUnlocked } from '../../player/unlocks';
import { historyOf } from './history';
import { arenaRecord } from './keeper';
import { shownLadder } from './ladder';
import { claimableBadges } from './state';

const NOT_CLAIMABLE = {
  en: 'This reward cannot be claimed.',
  zh: '该奖励当前无法领取',
  tw: '該獎勵目前無法領取',
  id: 'Hadiah ini tidak bisa diambil.',
};
const TOO_FEW = {
  en: 'Fewer than 5 heroes are deployed.',
  zh: '上阵英雄不足5名',
  tw: '上陣英雄不足5名',
  id: 'Hero yang diturunkan kurang dari 5.',
};

export const handlers: Feature = {
  arena_show({ player, now, world }) {
    requireUnlocked(player, 'arena');
    return {
      ...shownLadder(world, player, now),
      arenaInfo: { ...arenaRecord(player, now), ...goodsCounts(player).arenaInfo },
    };
  },

  arena_fight_record({ player, now, world }) {
    player.arena.hasNewRecord = false;
    return { record: historyOf(world, player.uid, now) };
  },

  arena_rank_reward({ player, form }) {
    const badge = form.int('id');
    const row = claimableBadges(player).find(({ id }) => id === badge) ?? refuse(NOT_CLAIMABLE);
    player.arena.claimed.push(badge);
    return { rewards: grant(player, rewardsOfRow(row)) };
  },

  arena_save_troop(call) {
    const { player, form } = call;
    const troop = form.ints('troop');
    requireUnlocked(player, 'arena');
    requireOwnTroops(player, troop);
    if (troop.includes(0)) refuse(TOO_FEW);
    player.arena.defence = { troop, pet: requireOwnPets(call)[0] };
  },
};
