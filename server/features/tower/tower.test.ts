import { expect, test } from 'vitest';
import { floorPower, kingTimes, TOWER_ENERGY, TOWER_FLOORS } from '#config/tower';
import type { Enemy, TowerRanks } from '#game/data/records';
import { rewardsOfRow } from '#game/rules/rewards';
import { sumOf } from '../../player/goods';
import { standing } from '../../player/standings';
import { shownPower } from '../../player/troops';
import { TestClient } from '../../testing/TestClient';
import { wonLog } from '../../testing/wonLog';

const DAY = 24 * 3600;

function climber(...cleared: number[]) {
  const client = new TestClient({ preset: 'day3' });
  client.edit(({ tower }) => void tower.cleared.splice(0, cleared.length, ...cleared));
  return client;
}

/** Starts a fight, and returns the fields of a report that it was won. */
function start(client: TestClient, type = 1) {
  const { heroes } = client.call<Enemy>('tower_fight_show', { type }).enemyHeroes;
  client.call('fight_update', { troop: client.player.troop });
  client.call('tower_fight_start', { type });
  client.passTime(60);
  return { type, id: client.player.tower.cleared[type - 1] + 1, win: true, check: wonLog(heroes) };
}

const lose = (client: TestClient, type = 1) =>
  client.call('tower_fight_finish', { ...start(client, type), win: false });
const isOpen = (client: TestClient, type: number) => client.send('tower_check_open', { type }).errcode === 0;

function waitUntilOpen(client: TestClient, type: number) {
  while (!isOpen(client, type)) client.passTime(DAY);
}

test('a win pays its floor once, and its energy comes back', () => {
  const client = climber(40);
  const report = start(client);
  expect(client.player.tower.energy).toBe(4);
  client.call('fight_update', { troop: client.player.troop });
  const answer = client.call('tower_fight_finish', report);
  expect(answer).toMatchObject({ layer: 42, flag: 0, tEnergy: 5, rewards: rewardsOfRow(TOWER_FLOORS[0][40]) });
  expect(client.send('tower_fight_finish', report).errcode).not.toBe(0);
  expect(standing(client.player, 'towerFloor')).toBe(41);
});

test('a win costs no energy, even if there is more of it than the refill limit', () => {
  const client = climber(40);
  client.edit(({ tower }) => Object.assign(tower, { energy: 7 }));
  expect(client.call('tower_fight_finish', start(client)).tEnergy).toBe(7);
});

test('a win that is reported after a video for energy still gives its own energy back', () => {
  const client = climber(40);
  client.edit(({ tower }) => Object.assign(tower, { energy: 1, refillSince: client.now }));
  const report = start(client);
  client.call('tower_add_energy', { useVideo: true });
  expect(client.call('tower_fight_finish', report).tEnergy).toBe(1 + TOWER_ENERGY.perVideo);
});

test('a fight that is abandoned costs its energy; a start whose answer was lost is paid once', () => {
  const client = climber(40);
  start(client);
  client.call('fight_update', { troop: client.player.troop });
  expect(client.call('tower_fight_start', { type: 1 }).tEnergy).toBe(4);
  start(client);
  expect(client.player.tower.energy).toBe(3);
});

test('a fight is won or charged only if it was started in the same tower, and only once', () => {
  const client = climber(40, 0);
  const report = start(client);
  expect(client.call('tower_fight_finish', { ...report, type: 2, id: 1 })).toMatchObject({ flag: 1, valdorLayer: 1 });
  expect(client.call('tower_fight_finish', { ...report, win: false }).tEnergy).toBe(4);
  expect(client.call('tower_fight_finish', { ...report, win: false }).tEnergy).toBe(4);
  client.call('fight_update', { troop: client.player.troop });
  client.passTime(60);
  expect(client.call('tower_fight_finish', report)).toMatchObject({ flag: 1, layer: 41, tEnergy: 4 });
});

test('a win is paid after a fight in another tower', () => {
  const client = climber(40, 0);
  waitUntilOpen(client, 2);
  const report = start(client);
  lose(client, 2);
  expect(client.call('tower_fight_finish', report)).toMatchObject({ flag: 0, layer: 42 });
});

test("a win is paid even if another device has begun the same floor, and the other device's fight does not win the next floor", () => {
  const client = climber(40);
  const report = start(client);
  client.call('tower_fight_show', { type: 1 });
  client.call('fight_update', { troop: client.player.troop });
  client.call('tower_fight_start', { type: 1 });
  expect(client.call('tower_fight_finish', report)).toMatchObject({ flag: 0, layer: 42 });
  client.passTime(60);
  const { heroes } = client.call<Enemy>('tower_fight_show', { type: 1 }).enemyHeroes;
  const next = { type: 1, id: 42, win: true, check: wonLog(heroes) };
  expect(client.call('tower_fight_finish', next)).toMatchObject({ flag: 1, layer: 42 });
});

test('energy runs out in the main tower only, and comes back by time and by video', () => {
  const client = climber(40);
  waitUntilOpen(client, 2);
  expect(lose(client, 2).tEnergy).toBe(5);
  expect(lose(client).tEnergyRemainSecond).toBe(TOWER_ENERGY.refillSeconds - 60);
  for (let left = 4; left > 0; left--) lose(client);
  expect(client.send('tower_fight_start', { type: 1 }).errmsg).toBe('Not enough tower stamina.');

  client.passTime(2 * TOWER_ENERGY.refillSeconds);
  expect(client.call('tower_show')).toMatchObject({
    tEnergy: 2,
    tEnergyRemainSecond: TOWER_ENERGY.refillSeconds - 300,
  });
  expect(client.call('tower_add_energy', { useVideo: true })).toMatchObject({ tEnergy: 7, tVideoRemainCnt: 1 });
  client.passTime(DAY);
  expect(client.call('tower_show')).toMatchObject({ tEnergy: 7, tEnergyRemainSecond: 0, tVideoRemainCnt: 2 });
});

test('a jump pays all skipped floors, and ends before the fights get hard', () => {
  const client = climber(0);
  const { jump, toLayer } = client.call<{ jump: number; toLayer: number }>('tower_jump_check', { type: 1 });
  const rewards = sumOf(...TOWER_FLOORS[0].slice(0, toLayer - 1).map(rewardsOfRow));
  expect(jump).toBe(1);
  expect(client.call('tower_jump', { type: 1 })).toMatchObject({
    rewards,
    tower: { layer: toLayer },
  });
  expect(client.call('tower_jump_check', { type: 1 }).jump).toBe(0);
  expect(client.send('tower_jump', { type: 1 }).errcode).not.toBe(0);
  // A few floors above the skipped ones are still easy.
  expect(shownPower(client.player)).toBeGreaterThan(1.1 * floorPower(0, toLayer + 3));
});

test('the win on the top floor completes the tower', () => {
  const top = TOWER_FLOORS[0].length;
  const client = new TestClient({ preset: 'day30' });
  client.edit(({ tower }) => void tower.cleared.splice(0, 1, top - 1));
  expect(client.call('tower_fight_finish', start(client))).toMatchObject({ layer: top, full: 1 });
  expect(client.send('tower_fight_show', { type: 1 }).errcode).not.toBe(0);
});

test('a side tower is locked early on, and opens on its days', () => {
  expect(new TestClient({ preset: 'day1' }).send('tower_check_open', { type: 3 }).errmsg).toMatch('not unlocked');
  const client = new TestClient({ preset: 'day8' });
  const week = Array.from({ length: 7 }, () => {
    client.passTime(DAY);
    return isOpen(client, 3) ? [new Date(client.now).getDay() || 7] : [];
  });
  expect(week.flat().sort()).toEqual(kingTimes[2].openTime);
});

test("each tower's ranking holds real players among the computer ones, and ranks nobody without a floor", () => {
  const client = new TestClient({ preset: 'day1' });
  const best = client.another('best', 'day30');
  const ranks = (type: number) => client.call<TowerRanks>('tower_rank_all', { type });
  for (const type of [1, 2]) {
    waitUntilOpen(best, type);
    const top = TOWER_FLOORS[type - 1].length;
    best.edit(({ tower }) => void tower.cleared.splice(type - 1, 1, top - 2));
    best.call('tower_fight_finish', start(best, type));
    expect(ranks(type).list.slice(0, 3)).toContainEqual(
      expect.objectContaining({ u: best.player.uid, t: best.player.troop, layer: top }),
    );
  }
  expect([ranks(1).myRank.rank > 50, ranks(2).myRank.rank, ranks(2).list.length]).toEqual([true, -1, 50]);
});
