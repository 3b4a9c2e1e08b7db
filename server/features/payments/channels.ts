/** Each payment channel's endpoints: the same three steps, with other names and other data for the payment system. */
import { isRecord } from '#game/data/shapes';
import type { Call, Feature, Handler } from '../../core/Feature';
import { NOT_FOR_SALE } from '../../core/Product';
import { refuse } from '../../core/Refusal';
import {
  askedPurchase,
  deliverOnce,
  deliverPaid,
  findOrder,
  isPaid,
  notePayment,
  type Order,
  placeOrder,
} from './orders';
import { checkedPurchase, deliver, noteIncome } from './sales';

const STATUS = { open: 1, paid: 2 };
const COINS_PER_YUAN = 10;
const CENTS_PER_YUAN = 100;
const SANDBOX = 1;

export const handlers: Feature = {
  pay_test(call) {
    const purchase = askedPurchase(call);
    noteIncome(call, purchase);
    return { rewards: deliver(call, purchase) };
  },

  vip_free(call) {
    const purchase = checkedPurchase(call, call.form.text('pid'), { id: 0, cid: [] });
    return purchase.price === 0 ? { rewards: deliver(call, purchase) } : refuse(NOT_FOR_SALE);
  },

  /** What a payment system would tell the server. Here the stand-in hosts say it, and are believed. */
  paid_pay_by_rmb: (call) => ({ receipt: notePayment(call, call.form.text('order')) }),

  pay_check({ player, now }) {
    const owed = player.orders.filter((order) => isPaid(order, now) && !order.isDelivered);
    return { orderNo: owed.map(({ orderId }) => orderId).reverse() };
  },
  pay_reward: delivering('order'),

  pay_create_midas_order: ordering('midasOrderId', (order) => ({ ...coinsFor(order), offerId: order.orderId })),
  pay_check_midas_order: checking('midasOrderId'),

  pay_create_tt_order: ordering('zijieMiniOrderId', (order) => ({
    ...coinsFor(order),
    customId: order.orderId,
    extraInfo: order.key,
  })),
  pay_check_tt_order: checking('zijieMiniOrderId'),

  pay_on_qq_midas_create_order: ordering('midasOrderId', ({ orderId, price }) => ({
    prepayId: orderId,
    starCurrency: price * COINS_PER_YUAN,
    setEnv: SANDBOX,
  })),
  pay_on_qq_midas_check_order: checking('orderId'),
  pay_on_qq_midas_dispatch: delivering('orderId'),

  pay_on_qq_pexa_create_order: (call) => ({ midasOrderId: placeOrder(call).orderId }),
  pay_on_qq_pexa_check_order: checking('orderId'),
  pay_on_qq_pexa_dispatch: delivering('orderId'),

  pay_create_movaro_order: ordering('movaroAppOrderId', billFor),
  pay_check_movaro_order: checking('movaroAppOrderId'),

  pay_create_one_order: ordering('oneOrderId', billFor),
  pay_check_one_order: checking('oneOrderId'),

  pay_on_apple_create_order: (call) => void placeOrder(call),
  pay_on_apple_dispatch: (call) => deliverOnce(call, provenOrder(call, call.form.text('order'), 'receipt')),

  pay_on_google_can_pay: (call) => void placeOrder(call),
  pay_on_google_create_order: (call) => void googleOrder(call),
  pay_on_google_dispatch: (call) => deliverOnce(call, googleOrder(call)),
};

function ordering(idField: string, requestFor: (order: Order) => object): Handler {
  return (call) => {
    const order = placeOrder(call);
    return { [idField]: order.orderId, clientRequest: requestFor(order) };
  };
}

function checking<Field extends string>(idField: Field): Handler<Call<Field>> {
  return (call) => ({ status: isPaid(namedOrder(call, idField), call.now) ? STATUS.paid : STATUS.open });
}

function delivering<Field extends string>(idField: Field): Handler<Call<Field>> {
  return (call) => deliverPaid(call, namedOrder(call, idField));
}

function namedOrder<Field extends string>(call: Call<Field>, idField: Field) {
  const id = call.form.text(idField);
  return findOrder(call, ({ orderId }) => orderId === id);
}

/** A store's proof counts only if this server has issued it, for that product. */
function provenOrder<Field extends string>(call: Call<Field>, product: unknown, proofField: Field) {
  const proof = call.form.text(proofField);
  return findOrder(call, ({ key, payment }) => key === product && payment?.receipt === proof);
}

/** The store's purchase data is a JSON text, which the client encodes as JSON once more. */
function googleOrder(call: Call<'data'>) {
  return provenOrder(call, productIn(call.form.json('data')), 'sign');
}

function productIn(purchaseData: unknown) {
  try {
    const purchase: unknown = JSON.parse(String(purchaseData));
    return isRecord(purchase) ? purchase.productId : undefined;
  } catch {
    return undefined;
  }
}

function coinsFor({ price }: Order) {
  const buyQuantity = price * COINS_PER_YUAN;
  return { mode: 'game', env: SANDBOX, currencyType: 'CNY', platform: 'android', buyQuantity, zoneId: '1' };
}

function billFor({ orderId, key, price }: Order) {
  return { order_id: orderId, subject: key, product_id: key, total_amount: price * CENTS_PER_YUAN };
}
