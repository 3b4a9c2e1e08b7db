/** The day's orders: how they are drawn, replaced by others for a scroll, filled and paid. */
import { ORDER_GRADES, ORDERS_A_DAY, orders, refreshTickets } from '#config/smithy';
import { wareRow } from '#config/smithyWares';
import type { SmithyOrder } from '#game/data/records';
import { SmithyOrderKind } from '#game/data/tables';
import { pickWeighted, type Random } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { refuse, refuseSilently } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { charge, grant } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { NO_ORDER, ORDER_FINISHED, ORDER_GONE, ORDER_UNFINISHED } from './refusals';
import { onceUnlocked } from './state';

const UNCLAIMED = {
  title: { en: 'Daily Orders', zh: '每日订单', tw: '每日訂單', id: 'Pesanan Harian' },
  content: {
    en: 'Here is the pay that you did not claim for your completed orders.',
    zh: '这是你已完成但尚未领取的订单报酬。',
    tw: '這是你已完成但尚未領取的訂單報酬。',
    id: 'Ini bayaran pesanan yang sudah selesai tetapi belum kamu klaim.',
  },
};

const rowOf = ({ uuid }: SmithyOrder) => orders[uuid - 1];
const isComplete = (order: SmithyOrder) => order.count >= rowOf(order).typeNum;

/** No two orders ask for the same ware, so that it is clear which one a delivery is for. */
function drawOrder(random: Random, others: SmithyOrder[]): SmithyOrder {
  const free = orders.filter(({ equip }) => others.every((other) => rowOf(other).equip !== equip));
  return { uuid: pickWeighted(random, free, ({ star }) => ORDER_GRADES[star - 1].odds).uuid, count: 0, got: 0 };
}

/** Replaces the orders when the day is over. Complete ones that were not claimed are paid by mail. */
export function renewOrders(player: Player, now: number, random: Random) {
  const { smithy } = player;
  const owed = smithy.orders.filter((order) => isComplete(order) && !order.got);
  const cast = owed.reduce((sum, order) => sum + rowOf(order).rewardNum, 0);
  if (cast > 0) sendMail(player, { ...UNCLAIMED, rewards: { cast } }, now);
  smithy.orders = [];
  smithy.skipsQuestion = false;
  while (smithy.orders.length < ORDERS_A_DAY) smithy.orders.push(drawOrder(random, smithy.orders));
}

/** The open order that takes this ware. One for just this ware comes before one for its kind. */
export function orderFor({ smithy }: Player, uuid: number): SmithyOrder | undefined {
  const wanting = (type: SmithyOrderKind, equip?: number) =>
    smithy.orders.find((order) => !isComplete(order) && rowOf(order).type === type && rowOf(order).equip === equip);
  return wanting(SmithyOrderKind.OneWare, uuid) ?? wanting(SmithyOrderKind.AnyOfKind, wareRow(uuid)?.equipType);
}

/** Whether midnight removed the order for the forged ware. The client then fetches the new orders and forges on. */
export const hasNoOrder = ({ player }: Call) =>
  player.smithy.anvil !== null && !orderFor(player, player.smithy.anvil.uuid);

function orderNamedIn({ player, form }: Call<'id'>): SmithyOrder {
  const id = form.int('id');
  return player.smithy.orders.find(({ uuid }) => uuid === id) ?? refuse(ORDER_GONE);
}

export const handlers = onceUnlocked({
  smithy_order_deliver({ player }) {
    const { uuid } = player.smithy.anvil ?? refuseSilently('The anvil is empty.');
    (orderFor(player, uuid) ?? refuse(NO_ORDER)).count++;
    player.smithy.anvil = null;
  },

  smithy_order_reward(call) {
    const { player } = call;
    const order = orderNamedIn(call);
    if (order.got) refuseSilently('Claimed already.');
    if (!isComplete(order)) refuse(ORDER_UNFINISHED);
    order.got = 1;
    addDeed(player, 'order');
    return { rewards: grant(player, { cast: rowOf(order).rewardNum }) };
  },

  smithy_order_refresh(call) {
    const { player, form, random } = call;
    const { smithy } = player;
    const order = orderNamedIn(call);
    if (isComplete(order)) refuse(ORDER_FINISHED);
    charge(player, { refresh: 1 });
    smithy.skipsQuestion = form.flag('notip');
    Object.assign(order, drawOrder(random, smithy.orders));
  },

  smithy_buy_refresh({ player }) {
    charge(player, { diamond: refreshTickets.diamond });
    return { rewards: grant(player, { refresh: refreshTickets.num }) };
  },
});
