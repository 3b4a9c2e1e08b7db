/** How a purchase works in the publisher's app and in the Android stores' apps. */
import { Global } from '#game/data/Global';
import { currentGeneration, isCurrentGeneration } from '#game/data/session';
import { anyRecord, text } from '#game/data/shapes';
import { expecting } from '#game/network/expecting';
import { ServerMsg } from '#game/network/ServerMsg';
import { platform } from '#game/platform/Platform';
import type { AppPayments } from '#game/platform/payments';
import { checkOrder } from './OrderPoll';
import { coverOpening, createOrder, type PurchaseRequest, showMask } from './order';

const CENTS_PER_YUAN = 100;

export function payInApp(host: AppPayments, request: PurchaseRequest) {
  if (Global.isTTAPP) payPublisher(host, request);
  else oneAndroidPay(host, request);
}

function payPublisher(host: AppPayments, request: PurchaseRequest) {
  const onCreated = expecting({ movaroAppOrderId: text, clientRequest: anyRecord }, (order) => {
    whenPaid(() => {
      checkOrder(order.movaroAppOrderId);
      host.payLog(payLogOf(order.clientRequest));
    });
    if (platform.os === 'ios') showMask();
    else coverOpening();
    host.pay(order.clientRequest);
  });
  createOrder(ServerMsg.pay_create_movaro_order, request, onCreated);
}

function oneAndroidPay(host: AppPayments, request: PurchaseRequest) {
  const onCreated = expecting({ oneOrderId: text, clientRequest: anyRecord }, (order) => {
    whenPaid(() => checkOrder(order.oneOrderId));
    coverOpening();
    host.pay(order.clientRequest);
  });
  createOrder(ServerMsg.pay_create_one_order, request, onCreated);
}

/** The host's report names no order, so it counts for the last one. */
function whenPaid(action: () => void) {
  const generation = currentGeneration();
  platform.watchHost({ onPaid: () => isCurrentGeneration(generation) && action() });
}

function payLogOf({ subject, product_id, total_amount }: Record<string, unknown>) {
  const yuan = Math.round(Number(total_amount) / CENTS_PER_YUAN);
  return {
    content_type: subject,
    content_name: subject,
    content_id: product_id,
    content_num: 1,
    payment_channel: platform.os === 'ios' ? 'Apple Store' : 'android',
    currency: 'RMB',
    is_success: 'yes',
    currency_amount: yuan,
    amount: yuan,
    growth_deepevent: 1,
  };
}
