/** The top-up event: milestones for the privilege points bought while it runs. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { rewardsOfRow } from '#game/rules/rewards';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { TimedEvent } from '../../player/events';
import { sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';

const TOP_UP: TimedEvent = new TimedEvent({
  name: 'topUp',
  calendar: 'topUp',
  unlock: 'topUp',
  owed: (player, at) => sumOf(...waiting(player, at).map(rewardsOfRow)),
});

const paid = (player: Player) => privilegePoints(TOP_UP.count(player, 'payment'));

function waiting(player: Player, at: number) {
  const taken = TOP_UP.taken(player, 'goals', at);
  return configFile.paymentRewards.filter(({ id, paymentAmount }) => paymentAmount <= paid(player) && !taken[id]);
}

function paymentInfo(player: Player, now: number) {
  const isOpen = TOP_UP.isOpen(player, now);
  return {
    payment: paid(player),
    gotInfo: TOP_UP.taken(player, 'goals', now),
    countdown: secondsUntil(TOP_UP.run(player, now).endsAt, now),
    PaymentDot: Number(isOpen && waiting(player, now).length > 0),
  };
}

export const keeper: Keeper = {
  events: [TOP_UP],
  opens: ['topUp'],
  records: (player, now) => ({ paymentInfo: paymentInfo(player, now) }),
};

export const handlers: Feature = {
  payment_show: ({ player, now }) => ({ paymentInfo: paymentInfo(player, now) }),

  payment_got_rewards(call) {
    const row = call.form.row('id', configFile.paymentRewards, 'id');
    const isReached = paid(call.player) >= row.paymentAmount;
    return { rewards: TOP_UP.claim(call, 'goals', { id: row.id, goods: rewardsOfRow(row), isReached }) };
  },
};
