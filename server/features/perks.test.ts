import { expect, test } from 'vitest';
import { configFile as file } from '#config/index';
import { heroRow } from '#game/rules/heroRecord';
import { deedsEver } from '../player/deeds';
import { CLAIMED, ENDED, NOT_REACHED } from '../player/refusals';
import { LOCKED } from '../player/unlocks';
import { TestClient } from '../testing/TestClient';

const DAY = 24 * 3600;
const perks = (client: TestClient) => client.records.welfareInfo ?? expect.unreachable();

test('the Carnival deals ten cards a day with a legendary among them, if the player has the level for that day', () => {
  const client = new TestClient({ preset: 'day1' });
  // Level 28 is enough for the first five days.
  for (let day = 1; day <= 5; day++, client.passTime(DAY)) {
    const cards = Object.keys(client.call('welfare_draw').rewards ?? {});
    const qualities = cards.map((key) => heroRow(file, Number(/_(\d+)/.exec(key)?.[1])).quality);
    expect(cards).toHaveLength(10);
    expect(Math.max(...qualities)).toBeGreaterThanOrEqual(4);
    expect(client.send('welfare_draw').errmsg).toBe(CLAIMED.en);
  }
  expect(deedsEver(client.player, 'summon')).toBe(50);
  expect(client.send('welfare_draw').errmsg).toBe(NOT_REACHED.en);
  expect(perks(client).drawInfo).toEqual({ Day: 5, TodayGot: 0, Dot: 0, Hide: 0 });
  expect(file.welfareDraws.reduce((sum, { showNum }) => sum + showNum, 0)).toBe(8888);
});

test('a missed day loses no daily gift, and the page of the gifts disappears the day after the last one', () => {
  const client = new TestClient({ preset: 'day1' });
  for (const { id, rewardType, rewardNum } of file.welfareSigns) {
    client.passTime((id === 3 ? 9 : 1) * DAY);
    expect(client.call('welfare_sign').rewards).toEqual({ [String(rewardType)]: rewardNum });
  }
  expect(perks(client).signInfo).toMatchObject({ TodayGot: 1, Hide: 0 });
  client.passTime(DAY);
  expect(client.send('welfare_sign').errmsg).toBe(ENDED.en);
  expect(perks(client).signInfo).toMatchObject({ Dot: 0, Hide: 1 });
});

test('one claim pays the privilege points of all levels that are reached, once', () => {
  const client = new TestClient({ preset: 'day1' });
  client.edit((player) => Object.assign(player, { level: file.welfareLevels[4].receiveGrade }));
  client.call('welfare_level', { id: 2 });
  expect(client.records.vip).toMatchObject({ valdorLevel: 1, valdorProgress: [190, 240] });
  expect([1, 6].map((id) => client.send('welfare_level', { id }).errmsg)).toEqual([CLAIMED.en, NOT_REACHED.en]);
});

test('the rebate counts days with a top-up, and the free gift comes once a day', () => {
  const client = new TestClient({ preset: 'day8' });
  const topUp = () => client.call('pay_test', { purchaseId: file.buyDiamond[0].buyID[0], id: 0, cid: [] });
  expect(topUp().welfareInfo?.purchaseInfo).toMatchObject({ PurchaseDay: 1, Dot: 1 });
  topUp();
  client.call('welfare_free');
  expect(client.send('welfare_free').errmsg).toBe(CLAIMED.en);
  expect(client.send('welfare_purchase', { id: 2 }).errmsg).toBe(NOT_REACHED.en);
  client.passTime(DAY);
  topUp();
  client.call('welfare_free');
  client.call('welfare_purchase', { id: 2 });
  expect(perks(client).purchaseInfo).toMatchObject({ PurchaseDay: 2, Dot: 0 });
  expect(client.send('welfare_purchase', { id: 2 }).errmsg).toBe(CLAIMED.en);
});

test('the perks have no red dot and give nothing before their unlock', () => {
  const client = new TestClient({ preset: 'guided' });
  expect(client.records.welfareDot).toBe(0);
  for (const endpoint of ['welfare_draw', 'welfare_sign', 'welfare_level', 'welfare_free'] as const) {
    expect(client.send(endpoint, { id: 1 }).errmsg).toBe(LOCKED.en);
  }
});
