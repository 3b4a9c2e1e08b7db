import { describe, expect, it } from 'vitest';
import { configFile } from '#config/index';
import type { Hero } from '#game/data/records';
import { ErrorCode } from '#game/network/envelope';
import { rewardsOfRow } from '#game/rules/rewards';
import { deedsEver } from '../../player/deeds';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { shardsFor } from '../../testing/shards';
import { TestClient } from '../../testing/TestClient';

const HERO = 102;
const LAST_LEVEL = configFile.teamGrades.length;
const LAST_STAR = 20;
const [FIRST_PRIZE] = configFile.teamUpgradeReward;
const price = configFile.teamGrades[FIRST_PRIZE.level - 1];
/** The shards for the seventh star; the eighth costs more. */
const SEVENTH_STAR = shardsFor(HERO, 6, 7);

function clientWith({ star = 1, card = 0, level = price.level - 1, gold = 0, exp = 0 }) {
  const client = new TestClient();
  client.edit((player) => {
    Object.assign(player, { level, goods: { gold, exp } });
    Object.assign(player.heroes[0], { uuid: HERO, star, card });
  });
  return client;
}

const firstHero = ({ heroes: [{ star, card }] }: Player) => ({ star, card });

it('a level costs its price to the last coin, and reports the new power and its prize', () => {
  const client = clientWith({ gold: price.costGold, exp: price.upgradeExp });
  const powerOf = (heroes: Hero[] = []) => heroes.reduce((sum, hero) => sum + hero.power, 0);
  const before = powerOf(client.logIn().newHero.heroes);
  const answer = client.call('hero_new_levelUp');
  expect(answer).toMatchObject({ levelUp: [price.level - 1, price.level], gold: 0, teamInfo: { exp: 0 } });
  expect(answer.diamond).toBe(rewardsOfRow(FIRST_PRIZE).diamond);
  expect(answer.power).toEqual([before, powerOf(answer.heroes)]);
  expect(powerOf(answer.heroes)).toBeGreaterThan(before);
});

it.each([
  ['a level without the gold', 'hero_new_levelUp', {}, { gold: price.costGold - 1, exp: 1e6 }],
  ['a level without the experience', 'hero_new_levelUp', {}, { gold: 1e6, exp: price.upgradeExp - 1 }],
  ['a level above the last', 'hero_new_levelUp', {}, { level: LAST_LEVEL, gold: 1e12, exp: 1e12 }],
  ['a star with one shard too few', 'hero_new_starUp', { hero: HERO }, { star: 6, card: SEVENTH_STAR - 1 }],
  ['a star above the last', 'hero_new_starUp', { hero: HERO }, { star: LAST_STAR, card: 99 }],
  ['a star for a hero who is not owned', 'hero_new_starUp', { hero: 105 }, { card: 9 }],
  ['a batch with a hero who is not owned', 'hero_new_batch_starUp', { heros: [HERO, 105] }, { card: 9 }],
] as const)('%s is refused and costs nothing', (_, endpoint, fields, state) => {
  const client = clientWith(state);
  const before = client.player;
  expect(client.send(endpoint, fields).errcode).toBe(ErrorCode.Refused);
  expect(client.player).toEqual(before);
});

describe('stars', () => {
  it('the preview is free, and is what the star then brings', () => {
    const client = clientWith({ star: 6, card: SEVENTH_STAR });
    const preview = client.call('hero_new_hero_preview', { hero: HERO });
    expect(firstHero(client.player)).toEqual({ star: 6, card: SEVENTH_STAR });
    expect(client.call('hero_new_starUp', { hero: HERO }).heroes?.[0]).toEqual(preview);
    expect(firstHero(client.player)).toEqual({ star: 7, card: 0 });
  });

  it.each([
    [
      { star: 1, card: shardsFor(HERO, 1, 5) + 1 },
      { star: 5, card: 1 },
    ],
    [
      { star: LAST_STAR - 1, card: shardsFor(HERO, LAST_STAR - 1, LAST_STAR) + 50 },
      { star: LAST_STAR, card: 50 },
    ],
  ])('a batch evolves a hero from %o to %o, however often it is requested', (from, to) => {
    const client = clientWith(from);
    client.call('hero_new_batch_starUp', { heros: [HERO, HERO] });
    client.call('hero_new_batch_starUp', { heros: [HERO] });
    expect(firstHero(client.player)).toEqual(to);
    expect(deedsEver(client.player, 'starUp')).toBe(to.star - from.star);
  });
});

it('what has been seen in the collection stays seen', () => {
  const client = new TestClient();
  client.edit((player) => grant(player, { hero_105: 1, hero_302: 1 }));
  client.call('illustrate_dot');
  client.call('illustrate_hero_dot', { hero: 105 });
  const { illustrate, illustrateDot } = client.logIn();
  expect([illustrateDot, illustrate?.filter((hero) => hero.dot).map((hero) => hero.uuid)]).toEqual([0, [302]]);
});
