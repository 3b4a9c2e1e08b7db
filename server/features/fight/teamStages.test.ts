import { expect, test } from 'vitest';
import { configFile } from '#config/index';
import type { Enemy } from '#game/data/records';
import { Track } from '#game/data/tables';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { clearUpTo } from '../../player/campaign';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const NOBODY = [0, 0, 0, 0, 0];

/** A player at a stage of three fights. */
function atBoss(kind: 'hard' | 'night' = 'hard') {
  const client = new TestClient({ preset: 'day30' });
  client.edit((player) => {
    Object.assign(player.barrier, { nightMap: 0, nightLevel: 0, nightFull: 0 });
    clearUpTo(player, { track: kind === 'hard' ? Track.Hard : Track.Nightmare, map: 1, largeLevel: 14 });
  });
  const ids = client.player.heroes.map(({ uuid }) => uuid);
  const troop = { 1: ids.slice(0, 5), 2: ids.slice(5, 10), 3: ids.slice(10, 15), 4: NOBODY, 5: NOBODY };
  function end(small: number) {
    const { enemyHeroes } = client.call<Enemy>(`barrier_${kind}_fight_show`, { small });
    client.passTime(20);
    return client.call(`barrier_${kind}_fight_end`, { win: true, small, check: wonLog(enemyHeroes.heroes) });
  }
  function win(small: number) {
    client.call('barrier_update_troop', { troop, small });
    return end(small);
  }
  return { client, troop, win, end };
}

test.each(['hard', 'night'] as const)('a %s stage pays once all fights are won in one visit, in any order', (kind) => {
  const { client, win } = atBoss(kind);
  win(1);
  client.call('barrier_clear_record');
  expect([win(3).rewards, win(2).rewards]).toEqual([{}, {}]);
  const { rewards, barrierInfo } = win(1);
  expect(rewards).toEqual(rewardsOfRow(configFile[`${kind}BarrierRewards`][14]));
  expect([barrierInfo?.next, barrierInfo?.hardProgress]).toEqual([1, {}]);
  expect(client.send(`barrier_${kind}_fight_show`, { small: 1 }).errcode).toBe(ErrorCode.Refused);
});

test('a win that is reported after its section has been passed counts for no other section', () => {
  const { client, win } = atBoss();
  const { map = 0, largeLevel = 0 } = configFile.hardBarrierRewards[14];
  for (const small of [1, 2, 3]) win(small);
  client.call('barrier_next');
  client.call<Enemy>('barrier_hard_fight_show', { small: 1 });
  const late = { win: true, small: 1, check: {}, map, section: largeLevel };
  expect(client.send('barrier_hard_fight_end', late).errcode).toBe(ErrorCode.Silent);
  expect(client.player.barrier.hardProgress).toEqual({});
});

test('no hero fights twice for one stage', () => {
  const { client, troop, win, end } = atBoss();
  win(1);
  for (const cheat of [{ 1: NOBODY, 2: troop[1] }, { 2: troop[1] }, { 2: NOBODY }]) {
    const sent = client.send('barrier_update_troop', { troop: { ...troop, ...cheat }, small: 2 });
    expect(sent.errcode).toBe(ErrorCode.Refused);
  }
  client.call('fight_update', { troop: troop[1] });
  expect(end(2).flag).toBe(1);
  expect(client.send('barrier_night_fight_show', { small: 2 }).errcode).toBe(ErrorCode.Refused);
});
