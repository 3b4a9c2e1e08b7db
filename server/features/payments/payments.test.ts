/** The order flow, with the first top-up as what is sold. */
import { afterEach, expect, test } from 'vitest';
import { configFile } from '#config/index';
import { ErrorCode } from '#game/network/envelope';
import { setPayments } from '../../core/payments';
import { TestClient } from '../../testing/TestClient';
import { allProducts } from './sales';

const FIRST = { purchaseId: configFile.firstReward[0].buyID[0], id: 0, cid: [] };

const buyer = () => new TestClient({ preset: 'day1' });
const place = (client: TestClient) => String(client.call('pay_create_midas_order', FIRST).midasOrderId);
const pay = (client: TestClient, order: string) => String(client.call('paid_pay_by_rmb', { order }).receipt);

afterEach(() => setPayments());

test('every product has one price and one seller', () => {
  const keys = allProducts().map(({ key }) => key);
  expect(keys.toSorted()).toEqual(configFile.commodities.map(({ productKey }) => productKey).toSorted());
  expect(new Set(keys).size).toBe(keys.length);
});

test('nothing with a price is had for free, and nothing is sold while payments are off', () => {
  const client = new TestClient({ preset: 'day8' });
  for (const { productKey } of configFile.commodities.filter(({ commodityPrice }) => commodityPrice > 0)) {
    expect(client.send('vip_free', { pid: productKey }).errcode, productKey).toBe(ErrorCode.Refused);
  }
  setPayments('off');
  expect(client.send('pay_test', FIRST).errcode).toBe(ErrorCode.Refused);
  expect(client.send('pay_create_one_order', FIRST).errcode).toBe(ErrorCode.Refused);
});

test('an order is delivered only when paid, only to its buyer, and once, with its points', () => {
  const client = buyer();
  const order = place(client);
  expect(client.send('pay_reward', { order }).errcode).toBe(ErrorCode.Refused);
  expect(client.call('pay_check').orderNo).toEqual([]);
  // Some payments arrive late.
  client.passTime(3600);
  pay(client, order);
  expect(client.another('thief', 'day1').send('pay_reward', { order }).errcode).toBe(ErrorCode.Refused);
  expect(client.call('pay_reward', { order })).toMatchObject({
    rewards: { vipExp: 60 },
    vip: { cost: 6, firstPay: 1 },
  });
  expect(client.send('pay_reward', { order }).errcode).toBe(ErrorCode.Silent);
  expect(client.player.goods.vipExp).toBe(60);
});

test("an order's id, which the card in a chat shows to others, opens no account", () => {
  const client = buyer();
  client.token = place(client);
  expect(client.send('pay_check').errcode).toBe(ErrorCode.LoginAgain);
});

test('a second paid order for what is sold once brings diamonds', () => {
  const client = buyer();
  const orders = [place(client), place(client)];
  for (const order of orders) pay(client, order);
  expect(client.call('pay_check').orderNo).toEqual(orders);
  client.call('pay_reward', { order: orders[0] });
  expect(client.call('pay_reward', { order: orders[1] })).toMatchObject({
    vip: { cost: 12, firstPay: 1 },
    rewards: { diamond: 60 },
  });
});

test('a paid order outlasts any number of abandoned ones', () => {
  const client = buyer();
  const order = place(client);
  pay(client, order);
  for (let abandoned = 0; abandoned < 40; abandoned++) place(client);
  expect(client.call('pay_check').orderNo).toEqual([order]);
  expect(client.player.orders.length).toBeLessThan(40);
});

test("a store's receipt counts only if it is real, and only for its own product", () => {
  const client = buyer();
  client.call('pay_on_apple_create_order', FIRST);
  client.call('pay_on_apple_create_order', { ...FIRST, purchaseId: 'purchase2007' });
  const receipt = pay(client, FIRST.purchaseId);
  const dispatch = (order: string, proof: string) =>
    client.send('pay_on_apple_dispatch', { order, receipt: proof }).errcode;
  expect([dispatch(FIRST.purchaseId, 'forged'), dispatch('purchase2007', receipt)]).not.toContain(ErrorCode.Ok);
  expect(dispatch(FIRST.purchaseId, receipt)).toBe(ErrorCode.Ok);
});
