/** The mining pass: its two tracks, a level for diamonds, and the chest that repeats after the top. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { MINING_PASS } from '#game/data/tables';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { priceOf } from '../../player/events';
import { FESTIVALS } from '../../player/festivals';
import { charge, grant, sumOf } from '../../player/goods';
import { ENDED, NOT_REACHED, OWNED } from '../../player/refusals';
import { chestsDue, drawChest, isAtTop, MINING_EVENT, PASS_TRACKS } from './state';

const AT_THE_TOP = { en: 'This is the top level.', zh: '已达最高等级', tw: '已達最高等級', id: 'Ini level tertinggi.' };
const NEEDS_LUXURY = {
  en: 'Unlock the luxury rewards first.',
  zh: '请先解锁豪华奖励',
  tw: '請先解鎖豪華獎勵',
  id: 'Buka hadiah mewah dulu.',
};

export const keeper: Keeper = {
  products: [
    {
      key: MINING_PASS,
      check({ player, orderedAt, now }) {
        MINING_EVENT.requireRunning({ player, now: orderedAt });
        // The payment arrived after the round had closed, so there is no track left to unlock.
        if (now >= MINING_EVENT.run(player, orderedAt).closesAt) refuse(ENDED);
        if (player.mining.hasLuxury) refuse(OWNED);
      },
      deliver({ player }) {
        player.mining.hasLuxury = true;
        return { vipExp: privilegePoints(priceOf(MINING_PASS)) };
      },
    },
  ],
};

export const handlers: Feature = {
  mining_pass_reward(call) {
    const { player, form } = call;
    MINING_EVENT.requireOpen(call);
    const row = form.row('id', configFile.miningPassRewards, 'id');
    const track = form.oneOf('type', ['free', 'special']);
    if (track === 'special' && !player.mining.hasLuxury) refuse(NEEDS_LUXURY);
    const reached = configFile.miningPassRewards.filter(({ level }) => level <= player.mining.grade);
    const rewards = sumOf(...MINING_EVENT.claimDue(call, track, row.id, reached).map(PASS_TRACKS[track]));
    if (track === 'special') FESTIVALS.snow.notePaid(player, rewards);
    return { rewards: grant(player, rewards) };
  },

  mining_upgrade(call) {
    const { player } = call;
    MINING_EVENT.requireRunning(call);
    if (isAtTop(player)) refuse(AT_THE_TOP);
    charge(player, { diamond: configFile.miningConsts.bpDiamonPurchase });
    player.mining.grade++;
  },

  mining_circle_reward(call) {
    const { player, random } = call;
    MINING_EVENT.requireOpen(call);
    if (!player.mining.hasLuxury) refuse(NEEDS_LUXURY);
    if (chestsDue(player) === 0) refuse(NOT_REACHED);
    player.mining.hoesUsed -= configFile.miningConsts.loopBox;
    return { rewards: grant(player, drawChest(random)) };
  },
};
