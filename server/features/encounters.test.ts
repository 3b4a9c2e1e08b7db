/** When the caged pet and the bat come, and that each pays once. */
import { expect, test } from 'vitest';
import { BAT } from '#config/encounters';
import type { Enemy } from '#game/data/records';
import { addDeed } from '../player/deeds';
import { idleHours } from '../player/idleIncome';
import type { PresetName } from '../player/presets';
import { TestClient } from '../testing/TestClient';
import { wonLog } from '../testing/wonLog';

/** Claims the day's quest number `count` by a request, whose answer must announce the visitors. */
function claimQuests(client: TestClient, count: number) {
  client.call('task_show');
  client.edit((player) => addDeed(player, 'dailyTask', count - 1));
  return client.call('task_got', { id: 1, type: 'task' });
}

function visited() {
  const client = new TestClient({ preset: 'day3' });
  claimQuests(client, 6);
  return client;
}

function rescue(client: TestClient, { isLogged = true } = {}) {
  const { heroes } = client.call<Enemy>('pets_fight_show').enemyHeroes;
  client.call('fight_update', { troop: client.player.troop });
  client.passTime(30);
  return client.call('pets_fight_end', { win: true, check: isLogged ? wonLog(heroes) : {} });
}

test.each<[PresetName, number, (1 | undefined)[]]>([
  ['day3', 2, [undefined, undefined]],
  ['day3', 3, [1, undefined]],
  ['day3', 6, [1, 1]],
  ['guided', 6, [undefined, 1]],
])('preset %s after quest %i: the triggers of the caged pet and the bat are %j', (preset, count, triggers) => {
  const { petsTrigger, bossTrigger } = claimQuests(new TestClient({ preset }), count);
  expect([petsTrigger, bossTrigger]).toEqual(triggers);
});

test('the caged pet and the bat pay once each, and come again only on another day', () => {
  const client = visited();
  expect(rescue(client)).toMatchObject({ rewards: { petEgg: 1 }, flag: 0, petsTrigger: 0 });
  expect(client.call('pets_fight_boss', { win: true })).toMatchObject({
    rewards: { gold: idleHours(client.player, 'gold', BAT.goldHours) },
    bossTrigger: 0,
  });
  for (const endpoint of ['pets_fight_show', 'pets_fight_end', 'pets_fight_boss'] as const) {
    expect(client.send(endpoint, { win: true }).errcode, endpoint).not.toBe(0);
  }

  client.passTime(24 * 3600);
  expect(claimQuests(client, 6)).toMatchObject({ petsTrigger: 1, bossTrigger: 1 });
});

test('the caged pet and the bat stay after a doubted win, a loss and a night', () => {
  const client = visited();
  expect(rescue(client, { isLogged: false })).toMatchObject({ flag: 1 });
  expect(client.call('pets_fight_boss', { win: false }).rewards).toEqual({});
  client.passTime(24 * 3600);
  expect(client.logIn()).toMatchObject({ petsTrigger: 1, bossTrigger: 1 });
});
