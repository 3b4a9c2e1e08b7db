import { expect, test } from 'vitest';
import { configFile as file } from '#config/index';
import { LUXURY_PACK } from '#config/newZone';
import { placeAt } from '#config/par';
import { lastStageOf } from '#config/unlocks';
import type { NewZoneRecord, RankedPlayer } from '#game/data/records';
import { rewardsOfRow, rewardsOfRows } from '#game/rules/rewards';
import { clearUpTo } from '../../player/campaign';
import { CLAIMED, ENDED, NOT_BOUGHT, NOT_REACHED, SOLD_OUT } from '../../player/refusals';
import { TestClient } from '../../testing/TestClient';

const DAY = 24 * 3600;
const PACK = { purchaseId: LUXURY_PACK.productKey, id: 0, cid: [] };
const zone = (client: TestClient) => client.call<{ grandInfo: NewZoneRecord }>('grand_show').grandInfo;
const claim = (client: TestClient, type: string, id: number) => client.send('grand_reward', { type, id });
const ranking = (client: TestClient, type: string) =>
  client.call<{ list: RankedPlayer[]; myRank: RankedPlayer }>('grand_rank_show', { type });
const mails = (client: TestClient, title: string) =>
  client.player.mailbox.mails.filter((mail) => JSON.stringify(mail.title).includes(title));

test('each sub-event runs on its days, has its free gift daily, and none comes back', () => {
  const client = new TestClient({ preset: 'day1' });
  const running: string[] = [];
  for (let day = 1; day <= 8; day++, client.passTime(DAY)) {
    const { zoneCreateDate: _, ...states } = zone(client);
    running.push(
      Object.values(states)
        .map(({ hide }) => (hide ? '.' : 'x'))
        .join(''),
    );
    const gifts = [1, 2].map(() => client.send('grand_free', { type: 'grandStrong' }).errmsg);
    expect(gifts[1]).toBe(day < 8 ? CLAIMED.en : ENDED.en);
    expect(gifts[0] === gifts[1]).toBe(day === 8);
  }
  expect(running).toEqual(['x..xxx', 'xx.xxx', 'xxxxxx', 'xxxxxx', 'xxxxxx', '.xxxxx', '..xxxx', '......']);
  client.passTime(48 * DAY);
  expect(client.logIn()).toMatchObject({ grandCountdown: 0, grandDot: 0, grandTip: 0 });
});

test('a goal pays once, when it is reached and its days have come; an unclaimed one is mailed', () => {
  const client = new TestClient({ preset: 'day1' });
  client.edit((player) => {
    player.tower.cleared[0] = 20;
  });
  expect(claim(client, 'grandThrone', 1).errmsg).toMatch(/not begun/);
  expect(claim(client, 'grandThrough', 2).errmsg).toBe(NOT_REACHED.en);
  expect(claim(client, 'grandThrough', 1).data?.rewards).toEqual(rewardsOfRow(file.grandThroughs[0]));
  expect(claim(client, 'grandThrough', 1).errmsg).toBe(CLAIMED.en);

  const { id, conditionNum } = file.grandStrongs[0];
  const claimWith = (strongHeroes: number) => {
    client.edit(({ heroes }) => {
      for (const [i, hero] of heroes.entries()) hero.star = conditionNum[1] - Number(i >= strongHeroes);
    });
    return claim(client, 'grandStrong', id).errmsg;
  };
  expect([conditionNum[0] - 1, conditionNum[0]].map(claimWith)).toEqual([NOT_REACHED.en, '']);

  client.edit((player) => clearUpTo(player, placeAt(45)));
  client.passTime(5 * DAY);
  client.logIn();
  expect(claim(client, 'grandThrough', 2).errmsg).toBe(ENDED.en);
  expect(mails(client, 'has ended').map(({ rewards }) => rewards)).toEqual([rewardsOfRow(file.grandThroughs[1])]);
});

test('unclaimed goals of the power race are mailed, although the race drops its score at its end', () => {
  const client = new TestClient({ preset: 'day3' });
  const { power } = zone(client).powerInfo;
  const reached = file.grandPowers.filter(({ taskCond }) => taskCond <= power);
  client.passTime(5 * DAY);
  client.logIn();
  expect(mails(client, 'has ended').map(({ rewards }) => rewards)).toContainEqual(rewardsOfRows(reached));
});

test('the luxury pack is bought once, pays for the days that have come, and mails those that were not claimed', () => {
  const client = new TestClient({ preset: 'day3' });
  expect(claim(client, 'grandGift', 1).errmsg).toBe(NOT_BOUGHT.en);
  const podium = zone(client).throughInfo.list;
  const { grandInfo, rewards } = client.call('pay_test', PACK);
  expect(rewards).toEqual({ vipExp: 680 });
  expect(grandInfo).toMatchObject({ giftInfo: { unlock: 1, day: 3 }, rechargeInfo: { payment: 68, dot: 1 } });
  expect(grandInfo?.throughInfo.list).toEqual(podium);
  expect(client.send('pay_test', PACK).errmsg).toBe(SOLD_OUT.en);
  expect(claim(client, 'grandGift', 1).errcode).toBe(0);
  expect(claim(client, 'grandGift', 4).errmsg).toBe(NOT_REACHED.en);

  client.passTime(20 * DAY);
  client.logIn();
  const mailed = mails(client, 'has ended').map((mail) => mail.rewards);
  expect(mailed).toContainEqual(rewardsOfRows(file.grandGifts.slice(3)));
  expect(mailed).toContainEqual(rewardsOfRows(file.grandRecharges.slice(0, 3)));
  // A hub that has stayed open offers nothing a second time.
  expect(zone(client).giftInfo).toMatchObject({ unlock: 1, gotInfo: { 1: 1, 2: 1, 3: 1 }, dot: 0 });
});

test('accounts that began on the same day race each other and computer players who advance too; the final reward is mailed once', () => {
  const ann = new TestClient({ preset: 'day1' });
  const bob = ann.another('bob', 'day1');
  ann.edit((player) => clearUpTo(player, placeAt(120)));
  const { list, myRank } = ranking(ann, 'grandThrough');
  expect(list).toHaveLength(50);
  expect(myRank).toMatchObject({ rank: 1, u: list[0].u });
  bob.edit((player) => clearUpTo(player, placeAt(33)));
  expect(ranking(bob, 'grandThrough').myRank, 'with the last stage that he has won').toMatchObject({
    rank: 2,
    score: lastStageOf(3, 3),
  });

  ann.passTime(4 * DAY);
  expect(ranking(bob, 'grandThrough').myRank.rank).toBe(51);
  expect(zone(bob).throughInfo.list).toMatchObject([{ u: ann.player.uid }, { rank: 2 }, { rank: 3 }]);

  ann.passTime(30 * DAY);
  for (const client of [ann, bob, ann]) client.logIn();
  const prizes = (client: TestClient) => mails(client, 'Chapter Ranking').map(({ rewards }) => rewards);
  expect(prizes(ann)).toEqual([rewardsOfRow(file.grandThroughRanks[0])]);
  expect(prizes(bob)).toEqual([rewardsOfRow(file.grandThroughRanks[5])]);
});

test('a pack that is delivered after the end brings all its days at once', () => {
  const client = new TestClient({ preset: 'day3' });
  const order = String(client.call('pay_create_midas_order', PACK).midasOrderId);
  client.call('paid_pay_by_rmb', { order });
  client.passTime(6 * DAY);
  const { diamond, jewel } = rewardsOfRows(file.grandGifts);
  expect(client.call('pay_reward', { order }).rewards).toMatchObject({ diamond, jewel, vipExp: 680 });
});
