import { expect, test } from 'vitest';
import { charge, countOf, grant } from './goods';
import { newPlayer } from './Player';
import { changedRecords } from './records';

test('the first copy of a hero is the hero, new in the collection; further ones are its cards', () => {
  const before = newPlayer(1, 0);
  const player = structuredClone(before);
  expect(grant(player, { hero_408: 2 })).toEqual({ heroNew_408: 2 });
  expect(grant(player, { heroNew_408: 1 })).toEqual({ hero_408: 1 });

  const { heroes, illustrate, illustrateDot } = changedRecords(before, player, 0);
  expect(heroes).toHaveLength(before.heroes.length + 1);
  expect(heroes?.at(-1)).toMatchObject({ uuid: 408, card: 2 });
  expect(illustrate?.filter((hero) => hero.dot).map((hero) => hero.uuid)).toEqual([408]);
  expect(illustrateDot).toBe(1);
});

test('marked shares and heaps go into the one purse and are shown as they came', () => {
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
