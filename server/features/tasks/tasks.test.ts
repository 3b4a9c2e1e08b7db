/** Quests, achievements, goals and the sign-in on the server. */
import { expect, test } from 'vitest';
import { DAILY_PLAN } from '#config/quests';
import { SIGN_IN_PRESENTS } from '#config/signIn';
import { STATUE } from '#config/statue';
import type { QuestPeriod } from '#game/data/records';
import type { EndpointKey } from '#game/network/endpoints';
import { ErrorCode } from '#game/network/envelope';
import { atSection } from '#tests/headless/campaign';
import { secondsToNextDay, secondsToNextWeek } from '../../core/calendar';
import { addDeed } from '../../player/deeds';
import { TestClient } from '../../testing/TestClient';

const DAY = 24 * 3600;
const [LOGIN, CHEST, FIGHT, TRIAL] = [1, 2, 4, 9];

function expectRefused(client: TestClient, endpoint: EndpointKey, fields = {}) {
  const { goods } = client.player;
  expect(client.send(endpoint, fields).errcode).not.toBe(0);
  expect(client.player.goods).toEqual(goods);
}

const daily = (client: TestClient) => client.call<QuestPeriod>('task_show');
const questOf = ({ task }: QuestPeriod, id: number) => task.find((quest) => quest.id === id);

test('a finished quest is claimed once, together with all other finished ones; their points open each box once', () => {
  const client = new TestClient();
  client.edit((player) => addDeed(player, 'fight', 4));
  expectRefused(client, 'task_got', { id: FIGHT });
  expectRefused(client, 'task_got', { id: 99 });
  client.edit((player) => addDeed(player, 'fight'));
  expectRefused(client, 'task_got_all');
  const { rewards } = client.call('task_got', { id: FIGHT });
  expect(rewards).toEqual({ diamond: 2 * DAILY_PLAN.pay.diamond });
  for (const id of [FIGHT, LOGIN]) expect(client.send('task_got', { id }).errcode).toBe(ErrorCode.Silent);
  const opened = client.call('task_got_all');
  expect(opened).toMatchObject({ rewards: { season: 20 }, taskDot: 0, battlePass: {} });
  expectRefused(client, 'task_got_all');
  expect(daily(client).scoreReward.map(({ got }) => got)).toEqual([1, 0, 0, 0, 0]);
});

test('a quest of a feature that is still locked cannot be claimed', () => {
  const client = new TestClient();
  client.edit((player) => addDeed(player, 'trial', 2));
  expectRefused(client, 'task_got', { id: TRIAL });
});

test("midnight renews the day's quests, and only Monday the week's", () => {
  const client = new TestClient();
  client.passTime(secondsToNextWeek(client.now));
  client.logIn();
  client.edit((player) => addDeed(player, 'idleClaim', 2));
  client.call('task_got', { id: CHEST });
  client.passTime(secondsToNextDay(client.now));
  expect(questOf(daily(client), CHEST)).toMatchObject({ nowCnt: 0, got: 0 });
  expect(questOf(client.call('week_show'), LOGIN)).toMatchObject({ nowCnt: 2 });
  client.passTime(6 * DAY);
  expect(questOf(client.call('week_show'), LOGIN)).toMatchObject({ nowCnt: 1 });
});

test('one claim takes all achievements that are reached, and the statue that they raise strengthens the heroes', () => {
  const client = new TestClient();
  client.edit((player) => Object.assign(player, { level: 55 }));
  expect(client.records.statueInfo?.tasks).toContainEqual(
    expect.objectContaining({ key: 'stage_1', conditionNum: [1, 5], progress: [0, 5] }),
  );
  expectRefused(client, 'statue_upgrade');
  expectRefused(client, 'statue_got', { key: 'level_2' });
  client.call('statue_got', { key: 'level_4' });
  expect(client.player.statue.claimed).toEqual({ level: 5, power: 1 });
  expect(client.records.statueInfo?.tasks.filter(({ dot }) => dot)).toEqual([]);
  for (const key of ['level_4', 'level_5', 'level_6', 'constructor_1']) expectRefused(client, 'statue_got', { key });

  client.logIn();
  const before = client.records;
  const life = ({ heroes }: typeof before) => heroes[0].attrs.find(({ type }) => type === 'life')?.num ?? 0;
  const [lifeBefore, points] = [life(before), before.statueInfo?.progress[0] ?? 0];
  const after = client.call<typeof before>('statue_upgrade');
  expect(after.statueInfo).toMatchObject({ level: 2, life: life(after) - lifeBefore });
  expect(life(after)).toBeGreaterThan(lifeBefore);
  expect(after.statueInfo?.progress[0]).toBe(points - STATUE.pointsToLeave(1));
  client.edit((player) => {
    player.statue.level = 4;
    addDeed(player, 'statuePoints', STATUE.pointsToLeave(4));
  });
  expect(client.call('statue_upgrade').rewards).toEqual({ legendScroll: 1 });
});

test('goals are claimed chapter by chapter, as far as the player has come', () => {
  const client = new TestClient();
  client.edit(atSection(1, 3));
  expectRefused(client, 'novice_got');
  client.edit(atSection(2, 6));
  expect(client.call('novice_got')).toMatchObject({ noviceGoalInfo: { display: 2, dot: 1 } });
  expect(client.player.heroes.map(({ uuid }) => uuid)).toContain(406);
  expect(client.call('novice_got')).toMatchObject({ rewards: { legendScroll: 10 }, noviceGoalInfo: { dot: 0 } });
  expectRefused(client, 'novice_got');
});

test('the sign-in gives one present a day, loses none to a missed day, and ends with the seventh', () => {
  const client = new TestClient();
  for (const [index, [goods, count]] of SIGN_IN_PRESENTS.entries()) {
    const { rewards = {}, ...answer } = client.call('sign_got');
    expect([Object.keys(rewards)[0].replace('heroNew', 'hero'), Object.values(rewards)]).toEqual([goods, [count]]);
    expect(answer).toMatchObject({ sign: { todaySign: 1, full: Number(index === 6) }, signDot: 0 });
    expect(answer.sign?.list.filter(({ gotType }) => gotType)).toHaveLength(index + 1);
    expectRefused(client, 'sign_got');
    client.passTime(2 * DAY);
  }
  expectRefused(client, 'sign_got');
  expect(client.player.heroes.map(({ uuid }) => uuid)).toContain(408);
});
