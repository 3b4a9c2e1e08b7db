import { expect, it } from 'vitest';
import { IDLE, IDLE_FINDS, idleProduction } from '#config/idle';
import { START } from '#config/start';
import { Track } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { grant } from '../player/goods';
import { TestClient } from '../testing/TestClient';

const HOUR = 3600;
const hours = (count: number, map = 1) => {
  const { gold, exp } = idleProduction(Track.Normal, map);
  return { gold: gold * count, exp: exp * count };
};
const BY_VIDEO = { diamond: false, useVideo: true };
const BY_DIAMONDS = { diamond: true, useVideo: false };

it('the patrol chest pays what it shows, once, and nothing for the time beyond the limit', () => {
  const client = new TestClient();
  client.passTime((IDLE.limitHours + 5) * HOUR);
  expect(client.logIn().hangup_time).toBe(IDLE.limitHours * HOUR);
  const rewards = hours(IDLE.limitHours);
  expect(client.call('hangup_rewards_show')).toMatchObject({ hangTime: IDLE.limitHours * HOUR, rewards });
  expect(client.call('hangup_rewards_got')).toMatchObject({ rewards, gold: START.gold + rewards.gold });
  expect(client.call('hangup_rewards_got').rewards).toEqual({});
  expect(client.logIn().hangup_time).toBe(0);
});

it('the patrol pays the same to a player who collects every few seconds', () => {
  const client = new TestClient();
  for (let i = 0; i < HOUR / 9; i++) {
    client.passTime(9);
    client.call('hangup_rewards_got');
  }
  expect(client.player.goods).toMatchObject({ gold: START.gold + hours(1).gold, exp: START.exp + hours(1).exp });
});

it('the parts of a find on patrol add up over several collections', () => {
  const client = new TestClient();
  const [[goods, hourly]] = Object.entries(IDLE_FINDS);
  client.passTime((0.75 / hourly) * HOUR);
  expect(client.call('hangup_rewards_got').rewards).not.toHaveProperty(goods);
  client.passTime((0.25 / hourly) * HOUR);
  expect(client.call('hangup_rewards_got').rewards).toHaveProperty(goods, 1);
});

it('the patrol earns at the rate of the chapter', () => {
  const client = new TestClient();
  client.edit((player) => Object.assign(player.barrier, { map: 3 }));
  expect(client.call('hangup_rewards_show').production).toEqual([hours(1, 3).gold, hours(1, 3).exp]);
  expect(client.call('hangup_rewards_quick_got', BY_VIDEO).rewards).toMatchObject(hours(IDLE.quickHours, 3));
});

it('no income and no quick patrol is given twice when the clock is set back and runs on', () => {
  const client = new TestClient();
  client.call('hangup_rewards_quick_got', BY_VIDEO);
  client.passTime(-24 * HOUR);
  client.call('hangup_rewards_got');
  expect(client.call('hangup_rewards_quick_got', BY_VIDEO).remainCnt).toBe(IDLE.quickPerDay - 2);
  client.passTime(24 * HOUR);
  expect(client.call('hangup_rewards_show')).toMatchObject({ hangTime: 0, remainCnt: IDLE.quickPerDay - 2 });
});

it('each paid quick patrol raises the price, free ones count too, and both start again at midnight', () => {
  const client = new TestClient();
  const [first, second] = IDLE.quickPrices;
  client.edit((player) => grant(player, { diamond: first + second }));
  client.call('hangup_rewards_quick_got', BY_DIAMONDS);
  client.call('hangup_rewards_quick_got', { diamond: false, share: true });
  const last = client.call('hangup_rewards_quick_got', BY_DIAMONDS);
  expect(last).toMatchObject({ diamond: START.diamond, remainCnt: IDLE.quickPerDay - 3, diamondCnt: 2 });
  for (let made = 3; made < IDLE.quickPerDay; made++) {
    client.passTime(HOUR);
    client.call('hangup_rewards_quick_got', BY_VIDEO);
  }

  // The test's clock starts at noon.
  client.passTime((12 - (IDLE.quickPerDay - 3)) * HOUR - 1);
  expect(client.send('hangup_rewards_quick_got', BY_VIDEO).errcode).toBe(ErrorCode.Refused);
  client.passTime(1);
  expect(client.call('hangup_rewards_show')).toMatchObject({
    remainCnt: IDLE.quickPerDay,
    diamondCnt: 0,
    hangTime: 12 * HOUR,
  });
});

it.each([
  ['with too few diamonds', BY_DIAMONDS],
  ['that is not paid at all', { diamond: false, useVideo: false }],
])('a quick patrol %s is refused and not counted', (_, payment) => {
  const client = new TestClient();
  client.edit((player) => Object.assign(player.goods, { diamond: IDLE.quickPrices[0] - 1 }));
  const before = client.player;
  expect(client.send('hangup_rewards_quick_got', payment).errcode).toBe(ErrorCode.Refused);
  expect(client.player).toEqual(before);
});
