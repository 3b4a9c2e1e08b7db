/** A month of VIP is bought on every channel, through its stand-in payment system and the real server. */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { touches } from '#engine';
import { middleOf } from '#engine/locate';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { nextGeneration } from '#game/data/session';
import { VIP_MONTH, VIP_WEEK } from '#game/data/tables';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { ErrorCode } from '#game/network/envelope';
import { ServerMsg } from '#game/network/ServerMsg';
import { FakePlatform } from '#game/platform/FakePlatform';
import { miniGamePayments } from '#game/platform/miniGame/miniGamePayments';
import { appAdapter } from '#game/platform/native/appAdapter';
import { platform, usePlatform } from '#game/platform/Platform';
import { appCheckout, channelCheckout, miniGameCheckout, storeCheckout } from '#game/platform/standIn/checkout';
import { callFromApp, fakeApp } from '#game/platform/standIn/fakeApp';
import { ask } from '#game/platform/standIn/panel';
import { setPayments } from '#server/core/payments';
import { logIn } from '#tests/headless/logIn';
import { WXPayManager } from '../WXPayManager';
import { checkOrder } from './OrderPoll';
import { hideMask, isPaying } from './order';

vi.mock('#game/platform/standIn/panel');
afterEach(() => setPayments());

const manager = WXPayManager._ins;
const MONTH_SECONDS = 30 * 24 * 3600;
const CHANNELS = [
  'WX android',
  'WX ios',
  'QQ android',
  'QQ ios',
  'TT android',
  'TTAPP android',
  'TTAPP ios',
  'ONEAPP android',
  'TW android',
  'TW ios',
];

async function onChannel(channel: string) {
  const game = await logIn({ preset: 'day1', stage: { fps: 10 } });
  const [edition, system] = channel.split(' ');
  const os = system === 'ios' ? 'ios' : 'android';
  const calls: Record<string, unknown> = {};
  const note = (call: string, value?: unknown) => Object.assign(calls, { [call]: value });
  Object.assign(Global, {
    isTW: false,
    [`is${edition}`]: true,
    MainSceneOpen: true,
    WxSystemInfo: { SDKVersion: '3.0.0' },
  });

  if (Global.isWX || Global.isQQ || Global.isTT) {
    const payments = miniGamePayments(
      miniGameCheckout(note, () => manager.onForeground()),
      { toPay: channelCheckout(note) },
    );
    usePlatform(
      Object.assign(new FakePlatform(), { os, payments, copyText: (_link: string, done: () => void) => done() }),
    );
  } else {
    const checkout: Record<string, (value: string) => unknown> = Global.isTW
      ? storeCheckout(os, callFromApp)
      : appCheckout(callFromApp);
    const host = fakeApp(os, (_class, method, value) => {
      note(method, value);
      checkout[method.replace(':', '')]?.(String(value));
      return undefined;
    });
    usePlatform(appAdapter(host)).watchHost({ onPaymentClosed: hideMask });
    manager.watchStore();
  }

  return Object.assign(game, {
    calls,
    async buy(choice: string) {
      vi.mocked(ask).mockResolvedValue(choice);
      manager.pay({ purchaseId: VIP_MONTH });
      await game.stage.play(1);
      if (game.stage.isOpen(ViewType.CommonTipView)) {
        game.stage.tap('CommonTipView/confirm');
        manager.onForeground();
      }
      await game.stage.play(6);
    },
    async startAgain() {
      nextGeneration();
      hideMask();
      platform.queryProducts();
      manager.check();
      await game.stage.play(5);
    },
    /** The months of VIP that the server has booked, and those that the client shows. */
    deliveries: () => [game.records.vip, Data.VipData].map((vip) => Math.round((vip?.v ?? 0) / MONTH_SECONDS)),
    sent: (path: string) => game.line.sent.filter((request) => request.path === path),
  });
}

describe.each(CHANNELS)('%s', (channel) => {
  test('a cancelled payment brings nothing; one reported twice brings one delivery at once', async () => {
    const game = await onChannel(channel);
    await game.buy('Cancel');
    expect(UIView._ins.loadingMask.active).toBe(false);
    await game.startAgain();
    expect(game.deliveries()).toEqual([0, 0]);
    await game.buy('Pay, and say so twice');
    expect([...game.deliveries(), UIView._ins.loadingMask.active]).toEqual([1, 1, false]);
    await game.startAgain();
    expect(game.deliveries()).toEqual([1, 1]);
  });

  test('a payment that is late, and one that is never reported, are delivered by the next start', async () => {
    const game = await onChannel(channel);
    setPayments('late');
    await game.buy('Pay');
    await game.buy('Pay, and say nothing');
    await game.stage.play(5);
    await game.startAgain();
    expect(game.deliveries()).toEqual([2, 2]);
  });

  test('a double tap opens one payment page, and if the host never answers, the player can go on', async () => {
    const game = await onChannel(channel);
    const payment = vi.mocked(ask).mockClear().mockResolvedValue('Pay, and say nothing');
    await game.stage.open(ViewType.VipView);
    const month = middleOf(game.stage.find('VipView/month'));
    game.stage.tapAt(month);
    // The finger is down again when the order has been made.
    touches.start(month);
    await game.stage.play(0.4);
    touches.end(month);
    await game.stage.play(0.4);
    // As the rewards of an earlier purchase do.
    await game.stage.open(ViewType.AgeView);
    UIView._ins.destroyView(ViewType.AgeView);
    game.stage.tapAt(month);
    await game.stage.play(30);
    expect([payment.mock.calls.length, UIView._ins.loadingMask.active]).toEqual([1, false]);
    game.stage.tapAt(month);
    await game.stage.play(1);
    expect(payment).toHaveBeenCalledTimes(2);
  });
});

test.each([
  ['TW ios', ServerMsg.pay_on_apple_dispatch],
  ['TW android', ServerMsg.pay_on_google_dispatch],
])('%s keeps a purchase whose delivery is cut off, until the server has answered', async (channel, dispatch) => {
  const game = await onChannel(channel);
  game.line.next(dispatch, { forGood: 'cutRequest' });
  await game.buy('Pay');
  await game.settle();
  expect([game.deliveries(), game.calls['dispatchOver:']]).toEqual([[0, 0], undefined]);
  const attempts = game.sent(dispatch).length;
  await game.startAgain();
  await game.startAgain();
  expect([game.deliveries(), game.sent(dispatch).length]).toEqual([[1, 1], attempts + 1]);
});

test.each([
  ['TW ios', ServerMsg.pay_on_apple_dispatch],
  ['TW android', ServerMsg.pay_on_google_dispatch],
  ['TW android', ServerMsg.pay_on_google_create_order],
  ['WX android', ServerMsg.pay_reward],
])(
  '%s delivers a purchase once after the server has failed twice at %s; a retry by a store shows no second error',
  async (channel, url) => {
    const game = await onChannel(channel);
    const toast = vi.spyOn(Toast, 'show').mockClear();
    const fault = { refuse: ErrorCode.Fault };
    game.line.next(url, fault, fault);
    // Our server also lists the stores' orders in `pay_check`; others need not.
    const silence = { refuse: ErrorCode.Silent };
    if (Global.isTW) game.line.next(ServerMsg.pay_check, silence, silence, silence);
    await game.buy('Pay');
    expect([game.deliveries(), game.calls['dispatchOver:']]).toEqual([[0, 0], undefined]);
    for (const delivered of [0, 1, 1]) {
      await game.startAgain();
      expect(game.deliveries()).toEqual([delivered, delivered]);
    }
    expect(toast.mock.calls.filter(([text]) => text === 'Refused.')).toHaveLength(Global.isTW ? 1 : 2);
    expect(game.sent(url)).toHaveLength(3);
  },
);

test('a store purchase whose order is refused without a word is not used up, and is delivered by the next start', async () => {
  const game = await onChannel('TW android');
  game.line.next(ServerMsg.pay_on_google_create_order, { refuse: ErrorCode.Silent });
  await game.buy('Pay');
  expect([game.deliveries(), UIView._ins.loadingMask.active]).toEqual([[0, 0], false]);
  await game.startAgain();
  expect(game.deliveries()).toEqual([1, 1]);
});

test('once Google has used up a purchase the player can buy again, although the store never says that it has closed', async () => {
  const game = await onChannel('TW android');
  platform.watchHost({ onPaymentClosed() {} });
  await game.buy('Pay');
  expect([game.deliveries(), isPaying()]).toEqual([[1, 1], false]);
});

test('a store purchase whose data comes as a record, not as a text, is reported to the server too', async () => {
  const game = await onChannel('TW android');
  const originalJson = { productId: VIP_MONTH };
  callFromApp('googlePaySuccess', JSON.stringify({ originalJson, signature: 'proof' }));
  await game.stage.play(1);
  const [{ body }] = game.sent(ServerMsg.pay_on_google_create_order);
  expect(new URLSearchParams(body).get('data')).toBe(JSON.stringify(originalJson));
});

test('a poll asks four times and then gives up', async () => {
  const game = await onChannel('WX android');
  const toast = vi.spyOn(Toast, 'show');
  setPayments('late');
  await game.buy('Pay');
  expect(game.sent(ServerMsg.pay_check_midas_order)).toHaveLength(4);
  expect(toast).toHaveBeenCalledWith(expect.stringContaining('delayed'));
});

test('slow answers deliver their own order, and only once, although the poll of another has begun', async () => {
  const game = await onChannel('ONEAPP android');
  await game.buy('Pay, and say nothing');
  vi.mocked(ask).mockResolvedValue('Cancel');
  manager.pay({ purchaseId: VIP_WEEK });
  await game.settle();
  const [unpaid, paid] = game.player.orders;
  game.line.next(ServerMsg.pay_check_one_order, { delay: 3000 });
  checkOrder(paid.orderId);
  // In this time the poll asks twice.
  await game.stage.play(2.5);
  checkOrder(unpaid.orderId);
  await game.stage.play(6);
  expect([...game.deliveries(), game.sent(ServerMsg.pay_reward).length]).toEqual([1, 1, 1]);
});

test("the payment card that is sent to a chat does not contain the player's login token", async () => {
  const chat = await onChannel('WX ios');
  await chat.buy('Cancel');
  expect(JSON.stringify(chat.calls)).toContain(VIP_MONTH);
  expect(JSON.stringify(chat.calls)).not.toContain(Data.PlayerData.token);
});

test("the publisher's app gets the bill as the server wrote it, and logs the payment in yuan", async () => {
  const game = await onChannel('TTAPP ios');
  const bill = { product_id: '1001', total_amount: 648 };
  const change = (order: { clientRequest?: object }) => ({
    ...order,
    clientRequest: { ...order.clientRequest, ...bill },
  });
  game.line.next(ServerMsg.pay_create_movaro_order, { change });
  await game.buy('Pay');
  expect(JSON.parse(String(game.calls['pay:']))).toMatchObject(bill);
  expect(JSON.parse(String(game.calls['payLog:']))).toMatchObject({ amount: 6, payment_channel: 'Apple Store' });
});

test.each([
  ['', true],
  [JSON.stringify([VIP_MONTH]), false],
])("Apple's purchases are reported for attribution, except those in the list '%s'", async (list, isReported) => {
  const game = await onChannel('TW ios');
  Data.envConf.payNotReportAF = list;
  Global.shopProductConf = [
    { productKey: VIP_MONTH, formattedPrice: 'NT$290', priceAmountMicros: 290, priceCurrencyCode: 'TWD' },
  ];
  await game.buy('Pay');
  expect([game.calls['dispatchOver:'], Object.values(game.calls).includes('290')]).toEqual([VIP_MONTH, isReported]);
});
