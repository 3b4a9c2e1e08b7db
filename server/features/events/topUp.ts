/** The top-up event: milestones for the privilege points bought while it runs. */
import { privilegePoints } from '#config/commodities';
import { configFile } from '#config/index';
import { rewardsOfRows } from '#game/rules/rewards';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { TimedEvent } from '../../player/events';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';

const TOP_UP: TimedEvent = new TimedEvent({
  name: 'topUp',
  calendar: 'topUp',
  unlock: 'topUp',
  owed: (player, at) => rewardsOfRows(waiting(player, at)),
});

const paid = (player: Player) => privilegePoints(TOP_UP.count(player, 'payment'));

const reached = (player: Player) =>
  configFile.paymentRewards.filter(({ paymentAmount }) => paymentAmount <= paid(player));

function waiting(player: Player, at: number) {
  const taken = TOP_UP.taken(player, 'goals', at);
  return reached(player).filter(({ id }) => !taken[id]);
}

function paymentInfo(player: Player, now: number) {
  return {
    payment: paid(player),
    gotInfo: TOP_UP.taken(player, 'goals', now),
    countdown: secondsUntil(TOP_UP.run(player, now).endsAt, now),
    PaymentDot: Number(waiting(player, now).length > 0),
  };
}

export const keeper: Keeper = {
  events: [TOP_UP],
  opens: ['topUp'],
  /** Sends nothing after the event's end, so that an open page keeps what it shows. */
  records: (player, now) => (TOP_UP.isOpen(player, now) ? { paymentInfo: paymentInfo(player, now) } : {}),
};

export const handlers: Feature = {
  payment_show: ({ player, now }) => ({ paymentInfo: paymentInfo(player, now) }),

  payment_got_rewards(call) {
    const { id } = call.form.row('id', configFile.paymentRewards, 'id');
    const due = TOP_UP.claimDue(call, 'goals', id, reached(call.player));
    return { rewards: grant(call.player, rewardsOfRows(due)) };
  },
};
