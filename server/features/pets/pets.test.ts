/** Eggs, merges and the collection on the server. */
import { expect, test } from 'vitest';
import { EGGS, MERGE, petsExchanges, SHRINE } from '#config/petBoard';
import { breedOf, pets } from '#config/pets';
import type { PetRecord, Rewards } from '#game/data/records';
import type { EndpointKey } from '#game/network/endpoints';
import { countOf } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';
import { nextMerge, rankOf } from './kennel';

const HOUR = 3600;
const [NUGGET, BIZZ, BUN] = [1, 2, 26];
/** Two pets of the first grade whose merges may fail. */
const TWO_OF_GRADE_A = [5, 15];

function keeperOf(...board: number[]) {
  const client = new TestClient();
  client.edit((player) => {
    player.level = 22;
    player.kennel.board.splice(0, board.length, ...board);
  });
  return client;
}

const shown = (client: TestClient) => client.call<{ petsSysInfo: PetRecord }>('pets_sys_show').petsSysInfo;

function expectRefused(client: TestClient, endpoint: EndpointKey, fields = {}) {
  shown(client);
  const { kennel, goods } = client.player;
  expect(client.send(endpoint, fields).errcode).not.toBe(0);
  expect(client.player).toMatchObject({ kennel, goods });
}

test('the unlock fills the nest with eggs, and new ones come only while there is room', () => {
  const locked = new TestClient();
  expect(shown(locked)).toMatchObject({ egg: 0, countDown: 0 });
  expectRefused(locked, 'pets_sys_hatch_diamond');

  const client = keeperOf();
  expect(shown(client)).toMatchObject({ egg: 5, countDown: 0 });
  client.passTime(10 * HOUR);
  client.call('pets_sys_hatch');
  client.passTime(HOUR);
  client.call('pets_sys_hatch');
  expect(shown(client)).toMatchObject({ egg: 3, countDown: 2 * HOUR, fraction: 2 });
  client.passTime(2.5 * HOUR);
  expect(shown(client)).toMatchObject({ egg: 4, countDown: 2.5 * HOUR });
  client.passTime(100 * HOUR);
  expect(shown(client)).toMatchObject({ egg: 5, countDown: 0 });
});

test('the first five eggs bring five breeds, and so do the pets of a preset', () => {
  const client = keeperOf();
  for (let egg = 1; egg <= 5; egg++) client.call('pets_sys_hatch');
  for (const one of [client, new TestClient({ preset: 'day8' })]) {
    const pets = shown(one).pets.filter(Boolean);
    expect(new Set(pets.map(breedOf)).size).toBe(5);
  }
});

test('an egg of a shrine that hatches no lowest pets any more still counts for their pages in the collection', () => {
  const client = keeperOf();
  client.edit(({ kennel }) => Object.assign(kennel, { shrineLevel: SHRINE.fineEggs.level, met: { [NUGGET]: 7 } }));
  client.call('pets_sys_hatch');
  expect([client.player.kennel.board.includes(NUGGET), client.player.kennel.met[NUGGET]]).toEqual([false, 8]);
});

test('a merge ends as the server has announced it; a failure keeps the grade and pays more shells', () => {
  const client = keeperOf();
  const outcomes = new Set<number>();
  for (let round = 0; round < 30; round++) {
    client.edit(({ kennel }) => void kennel.board.splice(0, 2, ...TWO_OF_GRADE_A));
    const foretold = shown(client).nextMerge?.a;
    const { success, rewards, petsSysInfo } = client.call<{
      success: number;
      rewards: Rewards;
      petsSysInfo: PetRecord;
    }>('pets_sys_merge_move', { from: 1, to: 2 });
    expect([success, ...petsSysInfo.pets.slice(0, 2)]).toEqual([foretold?.s, 0, foretold?.pid]);
    expect([rankOf(petsSysInfo.pets[1]), rewards.petLow5]).toEqual([4 + success, success ? 1 : 5]);
    outcomes.add(success);
  }
  expect(outcomes.size).toBe(2);
});

test('merges bring shells for every offer of the exchange', () => {
  const client = keeperOf();
  for (const rank of MERGE.chances.keys()) {
    const pet = pets.find(({ petRank }) => petRank === rank + 1)?.uuid ?? 0;
    client.edit(({ kennel }) => void kennel.board.splice(0, 2, pet, pet));
    client.call('pets_sys_merge_move', { from: 1, to: 2 });
  }
  expect(petsExchanges.filter(({ purchaseType }) => !countOf(client.player, purchaseType))).toEqual([]);
});

test('the first merge that could fail succeeds for everybody', () => {
  const { player } = new TestClient();
  const outcomes = Array.from({ length: 50 }, (_, uid) => nextMerge({ ...player, uid }, 4).s);
  expect(outcomes).not.toContain(0);
});

test('merges succeed as often as the rules page says', () => {
  const { player } = keeperOf();
  MERGE.chances.forEach((chance, index) => {
    let successes = 0;
    for (let count = 0; count < 5000; count++) {
      player.kennel.merges[index + 1] = count;
      successes += nextMerge(player, index + 1).s;
    }
    expect(Math.abs(successes / 5000 - chance)).toBeLessThan(0.025);
  });
});

test('a lock moves with its pet; locked, unequal and lone pets are not merged', () => {
  const client = keeperOf(NUGGET, NUGGET, BIZZ, BUN, BUN);
  client.call('pets_sys_pet_lock', { id: 1 });
  client.call('pets_sys_merge_move', { from: 1, to: 16 });
  expect(shown(client).lock.flatMap((mark, place) => (mark ? place : []))).toEqual([15]);
  for (const [from, to] of [
    [2, 16],
    [16, 2],
    [2, 3],
    [2, 2],
    [1, 2],
    [2, 17],
  ]) {
    expectRefused(client, 'pets_sys_merge_move', { from, to });
  }
});

test('the teams of a merged pet get the one that has come of it, in every mode', () => {
  const client = keeperOf(NUGGET, NUGGET);
  client.edit((player) => {
    player.pet = player.arena.defence.pet = NUGGET;
    player.barrier.hardPets = { 1: 0, 2: NUGGET };
    for (const teams of [player.elite, player.pinnacle.attack, player.pinnacle.defence]) teams.pets = [0, NUGGET];
  });
  client.call('pets_sys_merge_move', { from: 1, to: 2 });
  const { arena, barrier, elite, kennel, pet, pinnacle } = client.player;
  const teams = [barrier.hardPets[2], elite.pets[1], pinnacle.attack.pets[1], pinnacle.defence.pets[1]];
  expect([pet, arena.defence.pet, ...teams]).toEqual(Array(6).fill(kennel.board[1]));
});

test('a board full of the highest pets gets room by merges', () => {
  const client = keeperOf(...Array.from({ length: 16 }, () => BUN));
  const { petsSysInfo } = client.call<{ petsSysInfo: PetRecord }>('pets_sys_merge_move', { from: 1, to: 2 });
  expect(petsSysInfo.pets.slice(0, 2).map(rankOf)).toEqual([0, rankOf(BUN)]);
});

test('a full board takes neither egg nor shells', () => {
  const client = keeperOf(...Array.from({ length: 16 }, () => NUGGET));
  client.edit(({ goods }) => Object.assign(goods, { petLow3: 20 }));
  expectRefused(client, 'pets_sys_hatch');
  expectRefused(client, 'pets_sys_hatch_exchange', { id: 1 });
});

test('the shrine rises for its price to the last point, and pays the reward of the level that it reaches', () => {
  const client = keeperOf();
  client.edit((player) => {
    player.kennel.shrineLevel = 4;
    player.goods.petExp = SHRINE.expToLeave(4) + SHRINE.expToLeave(5);
  });
  const rise = () => client.call('pets_sys_statue_levelUp').rewards;
  expect([rise(), rise()]).toEqual([{ petEgg: 2 }, { diamond: 20 }]);
  expectRefused(client, 'pets_sys_statue_levelUp');
});

test('the box opens as soon as enough eggs have hatched, and then waits for as many again', () => {
  const client = keeperOf();
  client.edit(({ kennel }) => Object.assign(kennel, { score: 2 * EGGS.perBox }));
  for (const fraction of [EGGS.perBox, 0])
    expect(client.call('pets_sys_open_box')).toMatchObject({ rewards: EGGS.box, petsSysInfo: { fraction } });
  expectRefused(client, 'pets_sys_open_box');
});

test('the reward for a pet that is new in the collection is claimed once, and its bonus reaches the heroes', () => {
  const client = keeperOf();
  expectRefused(client, 'pets_sys_pic_click', { pid: BUN });
  client.edit(({ goods }) => Object.assign(goods, { petLow7: 80 }));
  expect(client.call('pets_sys_hatch_exchange', { id: 6 })).toMatchObject({
    id: 1,
    petsSysInfo: { picDot: 1 },
    heroes: expect.any(Array),
  });
  expect(client.call('pets_sys_pic_detail')).toMatchObject({ detail: { [BUN]: { got: 1, level: 1 } } });
  expect(client.call('pets_sys_pic_click', { pid: BUN })).toMatchObject({ petsSysInfo: { picDot: 0 } });
  expectRefused(client, 'pets_sys_pic_click', { pid: BUN });
});
