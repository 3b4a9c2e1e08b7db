import { expect, test } from 'vitest';
import { TRIAL_ROWS } from '#config/trials';
import { worthOf } from '#config/worth';
import type { Enemy } from '#game/data/records';
import { Trial } from '#game/data/tables/trials';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { secondsToNextDay, weekdayOf } from '../core/calendar';
import { TestClient } from '../testing/TestClient';
import { wonLog } from '../testing/wonLog';

const DAY = 24 * 3600;

/** The trial of iron is open on Mondays, and that of dust is not. */
function onMonday() {
  const client = new TestClient({ preset: 'day3' });
  client.passTime((7 - weekdayOf(client.now)) * DAY);
  client.logIn();
  client.edit((player) => Object.assign(player, { trials: { won: { 1: 1 }, used: {} } }));
  client.edit((player) => Object.assign(player.goods, { key1: 0 }));
  return client;
}

function begin(client: TestClient, act: Trial, id: number) {
  const { enemyHeroes } = client.call<Enemy>('fam_fight_show', { act, id });
  client.call('fight_update', { troop: client.player.troop });
  client.passTime(20);
  return { act, id, win: true, check: wonLog(enemyHeroes.heroes) };
}

test('a loss is free; a win takes the free try and pays once; further tries take keys until the next day', () => {
  const client = onMonday();
  const sweep = { act: Trial.Gold, id: 2 };
  client.call('fam_fight_end', { ...begin(client, Trial.Gold, 2), win: false });
  const win = begin(client, Trial.Gold, 2);
  expect(client.call('fam_fight_end', win)).toMatchObject({
    rewards: { gold: TRIAL_ROWS[Trial.Gold][1].num[0] },
    fam: { gold: 2, free: { 1: 1, 2: 0 } },
  });
  expect(client.send('fam_fight_end', win).errcode).toBe(ErrorCode.Silent);
  expect(client.send('fam_sweep', sweep).errcode).not.toBe(0);

  client.edit((player) => Object.assign(player.goods, { key1: 2 }));
  expect(client.call('fam_sweep', sweep).fam?.key1).toBe(1);
  client.passTime(DAY);
  expect(client.call('fam_sweep', sweep).fam).toMatchObject({ key1: 1, free: { 1: 1 } });
});

test.each([
  ['a sweep of what is not won', 'fam_sweep', { act: Trial.Gold, id: 2 }],
  ['a skipped difficulty', 'fam_fight_end', { act: Trial.Gold, id: 3, win: true }],
  ['a trial that is shut today', 'fam_fight_end', { act: Trial.Dust, id: 1, win: true }],
  ['a look at the enemy of a trial that is shut today', 'fam_fight_show', { act: Trial.Dust, id: 1 }],
] as const)('%s is refused', (_, endpoint, fields) => {
  expect(onMonday().send(endpoint, fields).errcode).toBe(ErrorCode.Refused);
});

test('a fight that begins before its trial shuts at midnight is paid', () => {
  const client = onMonday();
  client.edit(({ trials }) => Object.assign(trials.won, { [Trial.Iron]: 3 }));
  client.passTime(secondsToNextDay(client.now) - 10);
  const { type, num } = TRIAL_ROWS[Trial.Iron][3];
  expect(type).toEqual(['blue', 'purple', 'yellow']);
  expect(client.call('fam_fight_end', begin(client, Trial.Iron, 4))).toMatchObject({
    rewards: rewardsOfRow({ rewardType: type, rewardNum: num }),
    fam: { iron: 4, open: [1, 2, 4] },
  });
});

test('every next difficulty of the trials of iron and dust pays more', () => {
  for (const trial of [Trial.Iron, Trial.Dust]) {
    const pays = TRIAL_ROWS[trial].map(({ type, num }) => worthOf(rewardsOfRow({ rewardType: type, rewardNum: num })));
    expect(pays.filter((pay, i) => pay <= (pays[i - 1] ?? 0))).toEqual([]);
  }
});
