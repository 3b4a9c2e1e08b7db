/** The subscription, the privilege levels, the first top-up and the gift packs. */
import { expect, test } from 'vitest';
import { ENERGY } from '#config/energy';
import { GIFT_PACKS } from '#config/giftPacks';
import { configFile } from '#config/index';
import { placeAt } from '#config/par';
import { VIP } from '#config/vip';
import type { Rewards } from '#game/data/records';
import { ShopBox, VIP_MONTH, VIP_WEEK } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { heroRecord } from '#game/rules/heroRecord';
import { clearUpTo } from '../../player/campaign';
import { grant } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';

const HOUR = 3600;
const DAY = 24 * HOUR;

const order = (purchaseId: string, id = 0, cid: number[] = []) => ({ purchaseId, id, cid });
const isRefused = (client: TestClient, ...request: Parameters<TestClient['send']>) =>
  client.send(...request).errcode !== ErrorCode.Ok;

test('VIP terms add up, the claims come once a day, and everything ends with the term', () => {
  expect(isRefused(new TestClient(), 'pay_test', order(VIP_WEEK))).toBe(true);
  const client = new TestClient({ preset: 'day1' });
  expect(isRefused(client, 'vip_got', { type: 1 })).toBe(true);
  client.call('pay_test', order(VIP_WEEK));
  expect(client.call('pay_test', order(VIP_MONTH)).vip?.v).toBe(37 * DAY);
  expect(client.call('vip_got', { type: 1 }).rewards).toEqual({ diamond: VIP.dailyGems });
  expect(VIP.epicBox).toContainEqual(client.call('vip_got', { type: 2 }).rewards);
  expect(client.call('vip_got', { type: 3 }).vipDot).toBe(0);
  expect(isRefused(client, 'vip_got', { type: 2 })).toBe(true);
  client.passTime(DAY + 1);
  expect(client.call('vip_show')).toMatchObject({ validDay: 36, vipDot: 1, vip: { epicBox: 1 } });
  client.passTime(36 * DAY);
  expect(isRefused(client, 'vip_got', { type: 1 })).toBe(true);
});

test('VIP and the privilege level add their shares to the patrol', () => {
  const client = new TestClient({ preset: 'day1' });
  client.call('pay_test', order(VIP_WEEK));
  client.passTime(10 * HOUR);
  const before = client.player.goods.gold;
  const { gold, 'vip@gold': vip, 'vld@gold': level }: Rewards = client.call('hangup_rewards_got').rewards ?? {};
  expect([vip / gold, level / gold]).toEqual([expect.closeTo(0.2), expect.closeTo(0.04)]);
  expect(client.player.goods.gold).toBe(before + gold + vip + level);
  const quick = client.call('hangup_rewards_quick_got', { diamond: true }).rewards ?? {};
  expect([quick['vip@exp'] / quick.exp, quick['vld@exp'] / quick.exp]).toEqual([
    expect.closeTo(0.5),
    expect.closeTo(0.07),
  ]);
});

test('points raise the privilege level, which strengthens the heroes, adds boxes and stamina, and brings one gift', () => {
  const client = new TestClient({ preset: 'day1' });
  const boxes = () => client.records.shop?.shopList?.find(({ uuid }) => uuid === ShopBox.Gold)?.remainCnt ?? 0;
  const [power, boxesBefore] = [client.records.heroes[0].power, boxes()];
  client.edit((player) => grant(player, { vipExp: 630 }));
  expect(client.records.vip).toMatchObject({ valdorLevel: 3, valdorProgress: [30, 400], valdorDot: 1 });
  expect(client.records.heroes[0].power).toBeGreaterThan(power);
  expect([4, 3, 3, 2].map((id) => isRefused(client, 'valdor_got', { id }))).toEqual([true, false, true, false]);
  expect(client.call('valdor_got', { id: 1 }).vip?.valdorDot).toBe(0);
  client.edit((player) => grant(player, { vipExp: 1_000_000 }));
  expect(client.records.vip).toMatchObject({ valdorLevel: 12, valdorFull: 1 });
  expect(boxes()).toBe(boxesBefore + 4);
  expect(client.records.maxEnergy).toBe(ENERGY.most + 55);
  expect(client.call('valdor_got', { id: 12 }).rewards).toMatchObject({ diamond: 12 * 50 });
});

test('the packs of the first top-up are sold in their order, and bring enough cards for the stars that they promise', () => {
  const client = new TestClient();
  client.edit((player) => clearUpTo(player, placeAt(18)));
  expect(isRefused(client, 'pay_test', order(configFile.firstReward[1].buyID[0]))).toBe(true);
  for (const { buyID, stars } of configFile.firstReward) {
    client.call('pay_test', order(buyID[0]));
    expect(isRefused(client, 'pay_test', order(buyID[0]))).toBe(true);
    const hero = client.player.heroes[client.player.heroes.length - 1];
    expect(heroRecord(configFile, hero, 1)).toMatchObject({ star: stars - 1, dot: 1 });
  }
});

test("a boss's new offer is announced, except the first, which the home screen opens by itself", () => {
  const client = new TestClient();
  const isAnnounced = ({ trigger }: (typeof GIFT_PACKS)[number]) => {
    client.edit(({ gifts }) => Object.assign(gifts, { since: { [trigger.id]: client.now }, isQuiet: false }));
    return client.records.packageShow;
  };
  expect(GIFT_PACKS.slice(0, 2).map(isAnnounced)).toEqual([0, 1]);
});

function offered() {
  const client = new TestClient({ preset: 'day1' });
  client.edit(({ gifts }) => Object.assign(gifts.since, { 1: client.now }));
  const [, pack] = GIFT_PACKS[0].packs;
  const cid = [pack.choiceId1[1], pack.choiceId2[0]];
  return { client, pack, cid, packOrder: order(pack.buyID[0], pack.uuid, cid) };
}

test('only one pack of an offer can be bought, at its own price and with its own choice of goods', () => {
  const { client, pack, cid, packOrder } = offered();
  const bad = [
    { cid: [] },
    { cid: [cid[0]] },
    { cid: cid.toReversed() },
    { cid: [...cid, cid[0]] },
    { id: GIFT_PACKS[1].packs[1].uuid },
    { purchaseId: GIFT_PACKS[0].packs[0].buyID[0] },
  ];
  for (const change of bad)
    expect(isRefused(client, 'pay_test', { ...packOrder, ...change }), JSON.stringify(change)).toBe(true);
  const { rewards, vip } = client.call('pay_test', packOrder);
  expect(rewards).toEqual({
    diamond: pack.rewardNum[0],
    fragment_106: pack.choiceNum1[1],
    legendScroll: pack.choiceNum2[0],
    vipExp: 300,
  });
  expect(vip?.lp2).toEqual([]);
  expect(isRefused(client, 'pay_test', packOrder)).toBe(true);
});

test('an offer runs out, but an order placed in time still brings its pack', () => {
  const { client, packOrder } = offered();
  const { oneOrderId } = client.call<{ oneOrderId: string }>('pay_create_one_order', packOrder);
  expect(client.records.vip?.lp2).toMatchObject([{ pv: 2 * HOUR }]);
  client.passTime(2 * HOUR);
  expect(client.records.vip?.lp2).toEqual([]);
  expect(isRefused(client, 'pay_test', packOrder)).toBe(true);
  client.call('paid_pay_by_rmb', { order: oneOrderId });
  expect(client.call('pay_reward', { order: oneOrderId }).rewards).toHaveProperty('legendScroll');
});
