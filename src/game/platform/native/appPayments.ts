/** The payment calls of the apps. Their answers are in `purchaseCallbacks.ts`. */
import type { AppPayments, StorePayments } from '../payments';
import { ACTIVITY, APP_CONTROLLER, type NativeHost, STORE_BILLING } from './host';

export function appPayments(host: NativeHost): AppPayments {
  const send = (method: string) => (record: object) => {
    if (host.os === 'ios') host.call(APP_CONTROLLER, `${method}:`, JSON.stringify(record));
    else host.call(ACTIVITY, method, JSON.stringify(record));
  };
  return { kind: 'app', pay: send('pay'), payLog: send('payLog') };
}

export function storePayments(host: NativeHost): StorePayments {
  return {
    kind: 'store',
    pay: (key) => (host.os === 'ios' ? host.call(APP_CONTROLLER, 'pay:', key) : host.call(STORE_BILLING, 'pay', key)),
    googleCreateOrderOver: () => host.call(STORE_BILLING, 'googleCreateOrderOver'),
    dispatchOver: (key) => host.call(APP_CONTROLLER, 'dispatchOver:', key),
    afPayLog: ({ priceAmountMicros, priceCurrencyCode }) =>
      host.call(APP_CONTROLLER, 'afPayLog:code:', String(priceAmountMicros), String(priceCurrencyCode)),
  };
}
