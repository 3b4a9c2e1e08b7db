/** An order's life on every channel: placed, paid, delivered once. */
import { randomUUID } from 'node:crypto';
import { DAY_MS } from '../../core/calendar';
import type { Call } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { NOT_FOR_SALE } from '../../core/Product';
import { payments } from '../../core/payments';
import { refuse, refuseSilently } from '../../core/Refusal';
import { checkedPurchase, deliver, noteIncome, type Purchase } from './sales';

/** The delay of late payments: longer than a client keeps asking about its order. */
const LATE_MS = 10_000;
/** How many finished orders are kept. */
const KEPT = 30;

const NO_SUCH_ORDER = {
  en: 'There is no such order.',
  zh: '订单不存在',
  tw: '訂單不存在',
  id: 'Pesanan tidak ditemukan.',
};
const NOT_PAID = {
  en: 'This order is not paid.',
  zh: '订单尚未支付',
  tw: '訂單尚未付款',
  id: 'Pesanan belum dibayar.',
};

export interface Order extends Purchase {
  orderId: string;
  /** When the payment system confirms the payment, and its proof of purchase. */
  payment?: { at: number; receipt: string };
  isDelivered?: boolean;
}

declare module '../../player/Player' {
  interface FeatureState {
    /** The player's orders, the newest first. */
    orders: Order[];
  }
}

export const keeper: Keeper = { start: () => ({ orders: [] }) };

const isOwed = (order: Order) => order.payment !== undefined && !order.isDelivered;

export const isPaid = ({ payment }: Order, now: number) => payment !== undefined && payment.at <= now;

/** What the request asks to buy. Refuses what is not for sale or costs nothing. */
export function askedPurchase(call: Call<'cid' | 'id' | 'purchaseId'>): Purchase {
  const { form } = call;
  const key = form.text('purchaseId');
  const choice = { id: form.int('id'), cid: form.ints('cid') };
  if (payments === 'off') refuse(NOT_FOR_SALE);
  const purchase = checkedPurchase(call, key, choice);
  return purchase.price > 0 ? purchase : refuse(NOT_FOR_SALE);
}

export function placeOrder(call: Call): Order {
  const order = { ...askedPurchase(call), orderId: randomUUID() };
  call.player.orders = [order, ...call.player.orders].filter((kept, index) => index < KEPT || isOwed(kept));
  return order;
}

export function findOrder({ player }: Call, matches: (order: Order) => boolean): Order {
  return player.orders.find(matches) ?? refuse(NO_SUCH_ORDER);
}

/** `name` is the order's id. The app stores only know the product's key, which stands for the newest unpaid order. */
export function notePayment(call: Call, name: string): string {
  const { now } = call;
  const order = findOrder(
    call,
    ({ orderId, key, payment, orderedAt }) =>
      (orderId === name || (key === name && !payment)) && now - orderedAt < DAY_MS,
  );
  if (!order.payment) {
    order.payment = { at: payments === 'late' ? now + LATE_MS : now, receipt: randomUUID() };
    noteIncome(call, order);
  }
  return order.payment.receipt;
}

export function deliverPaid(call: Call, order: Order) {
  return isPaid(order, call.now) ? deliverOnce(call, order) : refuse(NOT_PAID);
}

export function deliverOnce(call: Call, order: Order) {
  if (order.isDelivered) refuseSilently('Delivered already.');
  order.isDelivered = true;
  return { rewards: deliver(call, order) };
}
