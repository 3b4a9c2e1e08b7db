import { expect, it } from 'vitest';
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import { heroRow } from '#game/rules/heroRecord';
import { grant } from '../player/goods';
import { idleHours } from '../player/idleIncome';
import { TestClient } from '../testing/TestClient';

const { boxGoods } = configFile.goodProps[0];
const taking = (...counts: number[]) => boxGoods.map((_, i) => counts[i] ?? 0);

function holding(goods: Rewards) {
  const client = new TestClient();
  client.edit((player) => grant(player, goods));
  return client;
}

it('the bag lists all goods on their tabs, and how often each can be used', () => {
  const client = holding({ hang_gold_2: 3, jewel: 4, dust1: 7, fragment_302: 149, fragment_101: 49, silver: 5 });
  const { backpack } = client.call('backpack_show');
  expect(backpack).toMatchObject({
    boxes: expect.arrayContaining([{ hang_gold_2: 3 }, { jewel: 4 }]),
    tools: [{ fragment_302: 149 }, { fragment_101: 49 }],
    artifacts: [{ dust1: 7 }],
    boxDot: 0,
    toolDot: 1,
  });
  expect(backpack?.ceil).toEqual({ hang_gold_2: 3, fragment_302: 2, fragment_101: 0 });
});

it('the bag joins fragments and soul stones, cashes vouchers and opens boxes', () => {
  const client = holding({ fragment_302: 149, soulStone3: 500, hang_exp_8: 2, prop1: 3 });
  const use = (type: string, cnt: number) => client.call('backpack_exchange', { type, cnt });
  expect(use('fragment_302', 2).rewards).toEqual({ heroNew_302: 2 });
  expect(use('hang_exp_8', 2).rewards).toEqual({ exp: 2 * idleHours(client.player, 'exp', 8) });

  const drawn = Object.entries(use('soulStone3', 10).rewards ?? {});
  const qualities = drawn.flatMap(([key, n]) => Array(n).fill(heroRow(configFile, Number(key.split('_')[1])).quality));
  expect(qualities).toEqual(Array(10).fill(3));
  expect(drawn.length).toBeGreaterThan(1);

  const { rewards, backpack } = client.call('backpack_prop', { type: 'prop1', cnt: taking(0, 2, 1) });
  expect(rewards).toEqual({ [boxGoods[1].replace('_', 'New_')]: 2, [boxGoods[2].replace('_', 'New_')]: 1 });
  expect(backpack).toMatchObject({ tools: [{ fragment_302: 49 }], boxDot: 0, toolDot: 0 });
  expect(backpack?.ceil).toEqual({ fragment_302: 0 });
});

it.each([
  ['backpack_exchange', 'fragment_302', 2],
  ['backpack_exchange', 'hang_gold_2', 2],
  ['backpack_exchange', 'hang_gold_2', -1],
  ['backpack_exchange', 'hang_gold_999', 1],
  ['backpack_exchange', 'jewel', 1],
  ['backpack_exchange', 'prop1', 1],
  ['backpack_prop', 'prop1', taking(2, 1)],
  ['backpack_prop', 'prop1', taking(3, -1)],
  ['backpack_prop', 'prop1', taking()],
  ['backpack_prop', 'prop1', [...taking(), 1]],
] as const)('the bag refuses %s of %s with %j', (endpoint, type, cnt) => {
  const client = holding({ fragment_302: 99, hang_gold_2: 1, jewel: 1, prop1: 2 });
  const before = structuredClone(client.player.goods);
  expect(client.send(endpoint, { type, cnt }).errcode).not.toBe(0);
  expect(client.player.goods).toEqual(before);
});
