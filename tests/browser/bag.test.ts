import { expect, test } from 'vitest';
import { countOf, grant } from '#server/player/goods';
import { play } from './harness/play';

test('in the bag fragments become a hero, and another hero is chosen from a box', async () => {
  const game = await play({
    preset: 'guided',
    setUp(player) {
      player.goods = {};
      grant(player, { prop1: 1, fragment_304: 60 });
    },
  });
  const heroes = game.player.heroes.length;
  await game.tap('rightArrowNode');
  await game.tap('btnBag');
  await game.tap('BagView/tab3');
  await game.see('BagView/pieces', '60/50');
  await game.tap('BagView/goods');
  await game.tap('PreviewGoodsBag/use');
  await game.tap('ShopHighQView/confirm');
  await game.tap('CommonRewardView/anywhere');
  await game.see('BagView/pieces', '10/50');

  await game.tap('BagView/tab1');
  await game.tap('BagView/goods');
  await game.tap('choice/more');
  await game.see('PreviewGoodsBag/total', '1/1');
  await game.tap('choose', 2);
  await game.see('BagView/empty');
  expect([game.player.heroes.length - heroes, countOf(game.player, 'prop1')]).toEqual([2, 0]);
  expect(game.problems).toEqual([]);
});
