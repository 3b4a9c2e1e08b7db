/** Stands in for the payment systems. Like a real one, it tells the local server of a payment, and then the game. */
import { storage } from '#engine';
import { updateData } from '#game/data/merge';
import { text } from '#game/data/shapes';
import { encodeContent } from '#game/network/encoding';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import type { PayingHost } from '../miniGame/host';
import type { ChannelSdk } from '../miniGame/QQChannel';
import type { Device } from './Device';
import { ask } from './panel';

/** How often the game hears of the payment. */
const REPORTS = { Pay: 1, 'Pay, and say so twice': 2, 'Pay, and say nothing': 0 };
const UNFINISHED_KEY = 'standIn.unfinishedPurchases';
const FINISH_IN_BROWSER = 2;

type Answer = (callback: string, ...values: string[]) => void;

interface Listener {
  /** Called before the game hears of the payment. */
  charged?(receipt: string): void;
  paid(receipt: string): void;
  cancelled(): void;
}

async function takePayment(order: unknown, listener: Listener) {
  const choice = await ask('a payment.', ['Pay', 'Cancel', 'Pay, and say so twice', 'Pay, and say nothing']);
  if (choice === 'Cancel') return listener.cancelled();
  const onCharged = expecting({ receipt: text }, ({ receipt, ...records }) => {
    updateData(records);
    listener.charged?.(receipt);
    for (let report = 0; report < REPORTS[choice]; report++) listener.paid(receipt);
  });
  Http._ins.postReq(ServerMsg.paid_pay_by_rmb, `order=${encodeContent(String(order))}`, onCharged, listener.cancelled);
}

export function miniGameCheckout(note: Device['note'], comeBack: () => void): PayingHost {
  const request: PayingHost['requestGamePayment'] = ({ success, fail, ...fields }) => {
    note('requestPayment', fields);
    const order = fields.offerId ?? fields.prepayId ?? fields.customId;
    void takePayment(order, { paid: () => success?.({}), cancelled: () => fail?.({}) });
  };
  return {
    requestMidasPayment: request,
    requestGamePayment: request,
    openCustomerServiceConversation(card) {
      note('openCustomerServiceConversation', card);
      void takePayment(JSON.parse(card.sendMessagePath).Authorization, { paid: comeBack, cancelled: comeBack });
    },
  };
}

/** The payment is made at once, as if in the browser. The game asks after it when its page is shown again. */
export const channelCheckout =
  (note: Device['note']): ChannelSdk['toPay'] =>
  (record, callback) => {
    note('toPay', record);
    const paid = () => callback(FINISH_IN_BROWSER, `https://example.com/pay/${record.cpOrderID}`);
    void takePayment(record.cpOrderID, { paid, cancelled: () => callback(0, '') });
  };

export const appCheckout = (answer: Answer) => ({
  pay: (bill: string) =>
    takePayment(JSON.parse(bill).order_id, { paid: () => answer('paySuccess'), cancelled: () => answer('payFail') }),
});

/** Like a real store, it reports a purchase at every login until the game has finished it. */
export function storeCheckout(os: Device['os'], answer: Answer) {
  type Purchase = { productId: string; receipt: string };
  const unfinished = (): Purchase[] => JSON.parse(storage.get(UNFINISHED_KEY) ?? '[]');
  const keep = (purchases: Purchase[]) => storage.set(UNFINISHED_KEY, JSON.stringify(purchases));
  const signed = ({ productId, receipt }: Purchase) =>
    JSON.stringify({ originalJson: JSON.stringify({ productId }), signature: receipt });
  const report = (purchase: Purchase) =>
    os === 'ios'
      ? answer('twIOSPaySuccess', purchase.productId, purchase.receipt)
      : answer('googlePaySuccess', signed(purchase));

  return {
    pay: (productId: string) =>
      takePayment(productId, {
        charged: (receipt) => keep([...unfinished(), { productId, receipt }]),
        paid: (receipt) => report({ productId, receipt }),
        cancelled: () => answer('payFail'),
      }),
    queryHistory: () => void unfinished().forEach(report),
    dispatchOver: (product: string) => void keep(unfinished().filter(({ productId }) => productId !== product)),
    googleCreateOrderOver(): undefined {
      const [oldest, ...others] = unfinished();
      keep(others);
      if (oldest) answer('googleConsumeSuccess', signed(oldest));
      answer('googlePayOver');
    },
  };
}
