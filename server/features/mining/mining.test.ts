import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import { hoesForLevel, MINING } from '#config/mining';
import { worthOf } from '#config/worth';
import type { MiningFind, MiningRecord, RankedPlayer } from '#game/data/records';
import { MINING_PASS } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { DEPTH_ROW, dig, GirdType, MineTool, VISIBLE_ROWS } from '#game/rules/mining';
import { rewardsOfRow } from '#game/rules/rewards';
import { diceOf, pick } from '../../core/dice';
import { grant, sumOf } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import { secondsToEvent } from '../../testing/eventDates';
import { gridOf, openCells } from '../../testing/mining';
import { type Fields, TestClient } from '../../testing/TestClient';
import { newBoard, scrolled } from './ground';

const DAY = 24 * 3600;
const TOP = configFile.miningPassRewards.length;

function inTheMine() {
  const client = new TestClient({ preset: 'day8' });
  client.passTime(secondsToEvent('snow', client.now));
  client.logIn();
  return client;
}
const shown = (client: TestClient) => client.call<{ miningInfo: MiningRecord }>('mining_show').miningInfo;
const strike = (client: TestClient) =>
  client.call('mining_play', { prop: 'hoe', pos: openCells(client.player.mining.map, MineTool.Hoe).at(-1) ?? [] });
const buyLuxury = (client: TestClient) => client.send('pay_test', { purchaseId: MINING_PASS, id: 0, cid: [] });
const setPass = (client: TestClient, pass: object) => client.edit((player) => Object.assign(player.mining, pass));

test('whatever is dug, the floors stay in order, the visible part stays full and a pickaxe can go deeper', () => {
  const random = diceOf('digs');
  let map = newBoard('a');
  for (let turn = 0; turn < 5000; turn++) {
    const tool = pick(random, [MineTool.Hoe, MineTool.Hoe, MineTool.Bit, MineTool.Bomb]);
    const { grid, scroll } = dig(gridOf(map), tool, pick(random, openCells(map, tool)));
    expect(map.length - scroll).toBeGreaterThanOrEqual(VISIBLE_ROWS);
    map = scrolled(
      map.map(({ li }, row) => ({ li, ld: grid[row] })),
      scroll,
      'a',
    );
    expect(map.at(-1)?.li).toBe(map[0].li + map.length - 1);
    expect(openCells(map, MineTool.Hoe).at(-1)?.[0]).toBe(VISIBLE_ROWS - 1);
  }
  expect(map[0].li).toBeGreaterThan(1000);
});

test('a bomb brings every find that it digs out, also below the visible part, and does not count for the pass', () => {
  const client = inTheMine();
  client.edit(({ mining: { map } }) => {
    for (const { ld } of map) for (const [column, code] of ld.entries()) ld[column] = code && GirdType.Stone;
    map[5].ld[4] = GirdType.Prop_Drill;
    map[7].ld[2] = GirdType.Mine_Glod;
  });
  const before = client.player.goods;
  const { posRewardInfo } = client.call<{ posRewardInfo: MiningFind[] }>('mining_play', { prop: 'bomb', pos: [5, 2] });
  expect(posRewardInfo).toMatchObject([
    { landId: GirdType.Prop_Drill, position: [5, 4], rewards: { bit: 1 } },
    { landId: GirdType.Mine_Glod, position: [7, 2], rewards: { gold: idleHours(client.player, 'gold', 4 / 60) } },
  ]);
  expect(client.player.goods).toEqual(sumOf(before, { bomb: -1 }, ...posRewardInfo.map(({ rewards }) => rewards)));
  expect(shown(client).upgradeHoeCount).toBe(0);
});

test.each<[string, Parameters<TestClient['send']>[0], Fields]>([
  ['a dark cell', 'mining_play', { prop: 'hoe', pos: [6, 5] }],
  ['a pickaxe in the air', 'mining_play', { prop: 'hoe', pos: [0, 0] }],
  ['a bomb in the earth', 'mining_play', { prop: 'bomb', pos: [6, 2] }],
  ['a cell beside the board', 'mining_play', { prop: 'hoe', pos: [0, 6] }],
  ['a tool that is used up', 'mining_play', { prop: 'bit', pos: [0, 0] }],
  ['the reward of a level that is not reached', 'mining_pass_reward', { id: TOP + 1, type: 'free' }],
  ['a luxury reward without the luxury track', 'mining_pass_reward', { id: 1, type: 'special' }],
  ['a chest without the luxury track', 'mining_circle_reward', {}],
  ['the purchase of a level beyond the top', 'mining_upgrade', {}],
])('%s is refused and changes nothing', (_, endpoint, fields) => {
  const client = inTheMine();
  client.edit((player) => Object.assign(player.goods, { bit: 0, diamond: 999 }));
  setPass(client, { grade: TOP, hoesUsed: 500 });
  const { mining, goods } = client.player;
  expect(client.send(endpoint, fields).errcode).not.toBe(ErrorCode.Ok);
  expect(client.player).toMatchObject({ mining, goods });
  expect(client.serverLog.filter((line) => line.startsWith('Fault'))).toEqual([]);
});

test('pickaxes refill up to the limit, counted from the first one that is used', () => {
  const client = inTheMine();
  const period = DAY / MINING.hoesADay;
  expect(shown(client)).toMatchObject({ hoe: MINING.hoeLimit, hoeRemainSecond: 0 });
  client.edit((player) => Object.assign(player.mining.map[6].ld, { 2: GirdType.Stone }));
  client.passTime(1000);
  expect(client.call('mining_play', { prop: 'hoe', pos: [6, 2] }).miningInfo?.hoeRemainSecond).toBe(period);
  client.call('mining_play', { prop: 'hoe', pos: [6, 2] });
  client.passTime(period + 10);
  expect(shown(client)).toMatchObject({ hoe: MINING.hoeLimit - 1, hoeRemainSecond: period - 10 });
  client.passTime(DAY);
  expect(shown(client)).toMatchObject({ hoe: MINING.hoeLimit, hoeRemainSecond: 0 });
});

test('used pickaxes and diamonds raise the pass level, each reward is paid once, and a chest fills beyond the top level', () => {
  const client = inTheMine();
  const claim = (id: number, type: string) => client.send('mining_pass_reward', { id, type });
  for (let used = 1; used < hoesForLevel(0); used++) strike(client);
  expect(claim(1, 'free').errcode).toBe(ErrorCode.Refused);
  expect(strike(client)).toMatchObject({ miningInfo: { grade: 1, upgradeHoeCount: 0 }, miningDot: 1 });
  expect(claim(1, 'free').data.rewards).toEqual(configFile.miningPassRewards[0].freeRewards);
  expect(claim(1, 'free').errcode).toBe(ErrorCode.Silent);
  expect(buyLuxury(client).data.miningInfo?.unlockSpecial).toBe(1);
  expect(buyLuxury(client).errcode).toBe(ErrorCode.Refused);
  expect(claim(1, 'special').data.rewards).toEqual(configFile.miningPassRewards[0].specialRewards);

  const { loopBox, bpDiamonPurchase } = configFile.miningConsts;
  setPass(client, { grade: TOP - 1 });
  client.edit((player) => Object.assign(player.goods, { diamond: bpDiamonPurchase }));
  expect(client.call('mining_upgrade')).toMatchObject({ diamond: 0, miningInfo: { grade: TOP } });
  setPass(client, { hoesUsed: loopBox - 1 });
  expect(client.send('mining_circle_reward').errcode).toBe(ErrorCode.Refused);
  strike(client);
  strike(client);
  const { rewards = {}, miningInfo } = client.call('mining_circle_reward');
  expect(Object.keys(rewards)).toHaveLength(MINING.chestDraws);
  expect(miningInfo).toMatchObject({ grade: TOP, circleHoeCount: 1 });
  setPass(client, { hoesUsed: 2 * loopBox });
  for (const left of [loopBox, 0]) expect(client.call('mining_circle_reward').miningInfo?.circleHoeCount).toBe(left);
});

test.each([10, 13, 29])('after %i days the ranking reward and unclaimed pass rewards are mailed, once', (days) => {
  const client = inTheMine();
  const bob = client.another('bob', 'day8');
  buyLuxury(client);
  setPass(client, { grade: 2, map: newBoard('deep', 2000) });
  strike(client);
  strike(bob);
  const { list, myRank } = bob.call<{ list: RankedPlayer[]; myRank: RankedPlayer }>('mining_rank_show');
  expect(list[0]).toMatchObject({ u: client.player.uid, score: client.player.mining.map[DEPTH_ROW].li, zone: 1 });
  expect(myRank.rank).toBeGreaterThan(1);

  client.passTime(days * DAY);
  client.logIn();
  client.logIn();
  const mailed = client.player.mailbox.mails.map(({ rewards }) => rewards);
  const [first, second] = configFile.miningPassRewards;
  // The tools among them have lapsed; those of the luxury track are paid back.
  const paidBack = { diamond: Math.ceil(worthOf(second.specialRewards)) };
  const { bomb, ...left } = sumOf(first.freeRewards, first.specialRewards, second.freeRewards, paidBack);
  for (const rewards of [left, rewardsOfRow(configFile.miningRankRewards[0])]) {
    expect(mailed.filter((one) => isDeepStrictEqual(one, rewards))).toHaveLength(1);
  }
});

test.each([
  ['the luxury track while its rewards can still be claimed', 10, 'vipExp', true],
  ['diamonds once the event has closed', 13, 'diamond', false],
  ['diamonds, not the luxury track of the next round', 29, 'diamond', false],
])('a pass that is paid for in time but arrives late brings %s', (_, days, goods, hasLuxury) => {
  const client = inTheMine();
  const { midasOrderId } = client.call('pay_create_midas_order', { purchaseId: MINING_PASS, id: 0, cid: [] });
  const order = String(midasOrderId);
  client.call('paid_pay_by_rmb', { order });
  client.passTime(days * DAY);
  expect(client.call('pay_reward', { order }).rewards).toEqual({ [goods]: 680 });
  expect(client.player.mining.hasLuxury).toBe(hasLuxury);
});

test('tools of the luxury track that were claimed and never used are paid back', () => {
  const client = inTheMine();
  buyLuxury(client);
  setPass(client, { grade: 2 });
  client.call('mining_pass_reward', { id: 2, type: 'special' });
  client.edit((player) => Object.assign(player.goods, { bomb: 3 }));
  client.passTime(13 * DAY);
  client.logIn();
  expect(client.player.mailbox.mails.map(({ rewards }) => rewards)).toContainEqual({ diamond: worthOf({ bomb: 3 }) });
});

test('after the end nothing is dug and no pickaxe comes, and the next round begins at the top', () => {
  const client = inTheMine();
  const start = shown(client);
  buyLuxury(client);
  client.edit((player) => grant(player, { bomb: 9 }));
  for (let used = 0; used < 20; used++) strike(client);
  client.call('mining_pass_reward', { id: 1, type: 'free' });
  client.passTime(10 * DAY);
  expect(shown(client)).toMatchObject({ miningCountDown: 0, hoeRemainSecond: -1 });
  expect(() => strike(client)).toThrow('Event has ended');
  client.passTime(18 * DAY);
  const next = shown(client);
  expect({ ...next, map: next.map[0].li }).toEqual({ ...start, map: 1 });
  expect(next.map).not.toEqual(start.map);
});

test('a preset that is made while the festival runs has dug on the days before', () => {
  const client = inTheMine();
  client.passTime(2 * DAY);
  const { map, grade, freeReward, hoe } = shown(client.another('bob', 'day8'));
  expect(map[0].li).toBeGreaterThan(1);
  expect([grade, freeReward[grade], hoe]).toEqual([6, 1, MINING.hoeLimit]);
});
