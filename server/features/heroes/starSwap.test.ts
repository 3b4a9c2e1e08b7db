import { expect, test } from 'vitest';
import { grant } from '../../player/goods';
import { TestClient } from '../../testing/TestClient';

const STARS = { 102: 1, 402: 1, 105: 7, 302: 4, 404: 4, 408: 2 };

test.each([
  ["swaps two heroes' stars for one stone per star of difference", 105, 302, { ...STARS, 105: 4, 302: 7 }, 0],
  ['refuses a gap that the stones do not pay', 105, 408, STARS, 3],
  ['refuses a hero below legendary', 408, 102, STARS, 3],
  ['refuses equal stars', 302, 404, STARS, 3],
])('%s', (_, h1, h2, stars, stones) => {
  const client = new TestClient();
  client.edit((player) => {
    player.heroes = Object.entries(STARS).map(([uuid, star]) => ({ uuid: Number(uuid), star, card: 0 }));
    grant(player, { substitutionStone: 3 });
  });
  expect(client.send('hero_new_hero_subs', { h1, h2 }).errcode === 0).toBe(stones === 0);
  expect(Object.fromEntries(client.player.heroes.map(({ uuid, star }) => [uuid, star]))).toEqual(stars);
  expect(client.player.goods.substitutionStone).toBe(stones);
});
