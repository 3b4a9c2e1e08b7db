import { expect, test } from 'vitest';
import { ServerMsg } from '#game/network/ServerMsg';
import { play } from './harness/play';

test('ten heroes are summoned once, kept over a reload in mid-deal, and a special is bought', async () => {
  const game = await play({ preset: 'day3', setUp: (player) => Object.assign(player.goods, { legendScroll: 20 }) });
  const cards = () => game.player.heroes.reduce((sum, hero) => sum + 1 + hero.card, 0);
  const before = cards();

  await game.tap('MenuNode/btn_shop');
  game.site.line.next(ServerMsg.shop_buy, 'cutAnswer');
  await game.tap('heroic/ten', 2);
  await game.see('ShopHeroGetView');
  await game.reload();
  await game.see('BattleView/chest');
  expect([cards() - before, game.player.goods.legendScroll]).toEqual([10, 10]);

  await game.tap('shopNode');
  await game.tap('slot3');
  await game.tap('AbyssShopSaleView/buy', 2);
  await game.tap('CommonRewardView/anywhere');
  await game.see('slot3/sold');
  expect(cards() - before).toBe(11);
});
