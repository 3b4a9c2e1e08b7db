import { expect, test } from 'vitest';
import { Refusal } from '../core/Refusal';
import { TestClient } from '../testing/TestClient';
import { withKeeper } from '../testing/withKeeper';
import { charge, countOf, grant } from './goods';
import { newPlayer } from './Player';

test('the first copy of a hero is the hero, new in the collection; further ones are its cards', () => {
  const client = new TestClient();
  client.edit((player) => {
    expect(grant(player, { hero_408: 2 })).toEqual({ heroNew_408: 2 });
    expect(grant(player, { heroNew_408: 1 })).toEqual({ hero_408: 1 });
  });
  const { heroes, illustrate, illustrateDot } = client.records;
  expect(heroes.at(-1)).toMatchObject({ uuid: 408, card: 2 });
  expect(illustrate.filter((hero) => hero.dot).map((hero) => hero.uuid)).toEqual([408]);
  expect(illustrateDot).toBe(1);
});

test('a keeper grants, counts and charges the goods whose keys it names', () => {
  let pearls = 0;
  const add = (_: unknown, key: string, count: number) => {
    pearls += count;
    return { [`${key}+7`]: count };
  };
  withKeeper({ goods: [{ keys: /^pearl\d$/, count: () => pearls, add }] });
  const player = newPlayer(1, 0);
  expect(grant(player, { 'vip@pearl1': 3 })).toEqual({ 'pearl1+7': 3 });
  charge(player, { pearl1: 2 });
  expect(() => charge(player, { pearl1: 2 })).toThrow(Refusal);
  expect([countOf(player, 'pearl1'), player.goods.pearl1]).toEqual([1, undefined]);
});

test('plain gold, its VIP share and heaps of gold go into one purse, and are still listed apart', () => {
  const player = { ...newPlayer(1, 0), goods: {} };
  const rewards = { gold: 1, 'vip@gold': 10, goldDui: 100 };
  expect(grant(player, { ...rewards, diamond: 0 })).toEqual(rewards);
  expect(player.goods).toEqual({ gold: 111 });
});

test.each([-1, 0.5, Number.NaN])('%d is neither granted nor charged', (count) => {
  const player = newPlayer(1, 0);
  const gold = countOf(player, 'gold');
  expect(() => grant(player, { gold: count })).toThrow();
  expect(() => charge(player, { gold: count })).toThrow();
  expect(countOf(player, 'gold')).toBe(gold);
});
