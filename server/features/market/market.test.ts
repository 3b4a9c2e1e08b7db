/** What the market sells, and what it owes for it. */
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { MarketProduct } from '#game/data/tables';
import { runOf } from '../../core/calendar';
import { countOf, grant } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';

const DAY = 24 * 3600;
const order = (purchaseId: string, cid: number[] = []) => ({ purchaseId, id: 0, cid: `[${cid}]` });
const buy = (client: TestClient, key: string, cid?: number[]) => client.call('pay_test', order(key, cid));
const isSold = (client: TestClient, key: string, cid?: number[]) =>
  client.send('pay_test', order(key, cid)).errcode === 0;
const isRefused = (client: TestClient, ...request: Parameters<TestClient['send']>) =>
  client.send(...request).errcode !== 0;

const toSeasonsEnd = (client: TestClient) =>
  client.passTime((runOf('month', client.now).nextAt - client.now) / 1000 - 1);

/** Pays for an order; the function that it returns fetches the delivery. */
function payFor(client: TestClient, key: string, cid?: number[]) {
  const id = { order: String(client.call('pay_create_midas_order', order(key, cid)).midasOrderId) };
  client.call('paid_pay_by_rmb', id);
  return () => client.call('pay_reward', id).rewards;
}

test.each([
  ['dailyDeals', 1, 'dailyValidTime'],
  ['weeklyDeals', 7, 'weeklyValidTime'],
  ['monthlyDeals', 28, 'monthlyValidTime'],
  ['newbieDeals1', Number.POSITIVE_INFINITY, undefined],
] as const)('%s hold their limit for %d days, and count them down', (table, days, countdown) => {
  const client = new TestClient({ preset: 'day3' });
  client.passTime((runOf('month', client.now).nextAt - client.now) / 1000);
  if (countdown) expect(client.records.vip?.[countdown]).toBe(days * DAY);
  const { buyID, limitNum } = configFile[table][1];
  for (let bought = 0; bought < limitNum; bought++) buy(client, buyID[0]);
  client.passTime(Math.min(days, 60) * DAY - 1);
  expect(isSold(client, buyID[0])).toBe(false);
  client.passTime(1);
  expect(isSold(client, buyID[0])).toBe(Number.isFinite(days));
});

test.each([
  ['dailyDeals', 1],
  ['weeklyDeals', 3],
  ['monthlyDeals', 2],
  ['paySpecialOffers', 1],
  ['payValueCollections', 0],
] as const)('%s delivered after a restock count against the limit that held at their order', (table, index) => {
  const client = new TestClient({ preset: 'day3' });
  const row = configFile[table][index];
  const [key, cid] = [row.buyID[0], 'choiceId' in row ? [row.choiceId[0]] : []];
  toSeasonsEnd(client);
  const deliveries = Array.from({ length: row.limitNum + 1 }, () => payFor(client, key, cid));
  client.passTime(2);
  expect(deliveries.shift()?.()).toHaveProperty(row.rewardType[0], row.rewardNum[0]);
  const goods = Array.from({ length: row.limitNum }, () => buy(client, key, cid).rewards);
  const late = deliveries.map((fetch) => fetch());
  expect(late).toEqual([...goods.slice(1), { diamond: expect.any(Number) }]);
});

test('what is locked is not sold, what has a price is not free; cards and gems can be had from the start', () => {
  const client = new TestClient({ preset: 'guided' });
  const products = [...Object.values(MarketProduct), configFile.dailyDeals[1].buyID[0]];
  expect(products.filter((key) => isSold(client, key))).toEqual([MarketProduct.SmallCard, MarketProduct.BigCard]);
  expect(isRefused(client, 'vip_free', { pid: configFile.newbieDeals1[1].buyID[0] })).toBe(true);
  expect(client.records.battlePass?.battlePassDot).toBe(0);
  // The first purchase of each pack brings double.
  const pack = (index: number) => buy(client, configFile.buyDiamond[index].buyID[0]).rewards;
  expect([0, 0, 1].map(pack)).toEqual([
    { diamond: 120, vipExp: 60 },
    { diamond: 60, vipExp: 60 },
    { diamond: 600, vipExp: 300 },
  ]);

  const later = new TestClient({ preset: 'day1' });
  const forArtifacts = configFile.dailyDeals[4].buyID[0];
  expect([isSold(later, configFile.dailyDeals[1].buyID[0]), isSold(later, forArtifacts)]).toEqual([true, false]);
});

test("a special holds the chosen hero, and only one of its own row's options", () => {
  const client = new TestClient({ preset: 'day3' });
  const [, fragments, , card] = configFile.paySpecialOffers;
  for (const cid of [[], [0], [card.choiceId[0]]]) expect(isSold(client, fragments.buyID[0], cid)).toBe(false);
  expect(buy(client, fragments.buyID[0], [fragments.choiceId[4]]).rewards).toMatchObject({ fragment_302: 6 });
});

test('a fund pays all cleared chapters once after it is bought, and then opens its next round', () => {
  const client = new TestClient({ preset: 'day3' });
  const claim = (id: number) => !isRefused(client, 'package_grow_got', { id });
  expect(claim(1)).toBe(false);
  buy(client, MarketProduct.GrowthFund);
  expect(isSold(client, MarketProduct.GrowthFund)).toBe(false);
  const [first, second, third] = configFile.growPackage.map(({ rewardNum }) => rewardNum);
  expect(client.call('package_grow_got', { id: 2 }).rewards).toEqual({ diamond: first + second + third });
  expect([1, 4, 5].map(claim)).toEqual([false, false, false]);
  client.call('barrier_next');
  expect(client.call('package_grow_got', { id: 4 })).toMatchObject({
    rewards: { diamond: 1800 },
    vip: { gr: 2, gp: 1 },
  });
  buy(client, MarketProduct.GrowthFund);
  expect(claim(5)).toBe(false);
  expect(isRefused(client, 'package_tower_got', { id: 10 })).toBe(true);
});

test('a month card pays exactly thirty days, by claim or by mail, however long the player is away', () => {
  const client = new TestClient({ preset: 'day3' });
  const claim = () => !isRefused(client, 'vip_card_got', { type: 'smc' });
  const mailed = () =>
    client.player.mailbox.mails
      .filter(({ title }) => JSON.stringify(title).includes('Membership'))
      .map((mail) => mail.rewards.diamond);
  expect(claim()).toBe(false);
  expect(buy(client, MarketProduct.SmallCard).rewards).toEqual({ diamond: 300, vipExp: 300 });
  expect([claim(), claim()]).toEqual([true, false]);
  // The card was bought at noon and runs to the end of its last day.
  expect(client.records.vip?.smc?.v).toBe(29.5 * DAY);
  client.passTime(2 * DAY);
  expect([claim(), mailed()]).toEqual([true, [40]]);
  client.passTime(90 * DAY);
  expect(client.call('vip_show_vip').vip).toMatchObject({ smc: { v: 0, cy: 1 }, smallCanGot: 0 });
  expect([claim(), mailed()]).toEqual([false, [27 * 40, 40]]);
  buy(client, MarketProduct.SmallCard);
  expect(client.call('vip_card_got', { type: 'smc' }).rewards?.diamond).toBe(45);
});

test('the pass pays each track of all reached levels once; a new season mails the unclaimed rest and starts from zero', () => {
  const client = new TestClient({ preset: 'day1' });
  client.edit((player) => grant(player, { season: 130 }));
  const claim = (id: number) => client.send('battle_pass_got', { id }).data?.rewards;
  expect(client.records.battlePass).toMatchObject({ nextGrade: 2, remainScore: 10, fullScore: 120, battlePassDot: 1 });
  expect([1, 1, 3].map(claim)).toEqual([{ diamond: 40 }, undefined, undefined]);
  expect(buy(client, MarketProduct.Pass).vip?.bp).toBe(1);
  expect(isSold(client, MarketProduct.Pass)).toBe(false);
  expect([1, 1].map(claim)).toEqual([{ hang_gold_4: 1, diamond: 120, epicScroll: 1 }, undefined]);
  expect(client.records.battlePass?.battlePassDot).toBe(0);
  client.edit((player) => grant(player, { season: 110 }));

  client.passTime(28 * DAY);
  expect(client.call('battle_pass_show').battlePass).toMatchObject({ seasonGrade: 2, seasonNum: 2, nextGrade: 1 });
  expect([client.records.vip?.bp, countOf(client.player, 'season')]).toEqual([0, 0]);
  expect(client.player.mailbox.mails.map(({ rewards }) => rewards)).toContainEqual({ diamond: 80, fragment_408: 5 });
});

test("a pass that is delivered after its season pays that season's levels, once", () => {
  const client = new TestClient({ preset: 'day1' });
  toSeasonsEnd(client);
  client.edit((player) => grant(player, { season: 130 }));
  const deliveries = [payFor(client, MarketProduct.Pass), payFor(client, MarketProduct.Pass)];
  client.passTime(2);
  expect(deliveries.map((fetch) => fetch())).toEqual([
    { hang_gold_4: 1, epicScroll: 1, diamond: 120 },
    { diamond: 680 },
  ]);
  expect(isSold(client, MarketProduct.Pass)).toBe(true);
});
