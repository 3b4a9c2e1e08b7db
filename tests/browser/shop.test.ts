import { expect, test } from 'vitest';
import { worth } from '#config/worth';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Game } from './harness/index';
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

/** Waits until all cards are dealt, and closes the pages that appear meanwhile. */
async function takeCards(game: Game) {
  const ways = ['ShopHighQView/confirm', 'ShopArtifactHighQView/anywhere', 'CommonRewardView/anywhere', 'btnClose'];
  for (let next = ''; next !== 'btnClose'; await game.tap(next)) next = await game.firstInReach(ways);
  await game.gone('btnClose');
}

test('a recruit is free, then takes a video, a scroll or diamonds', async () => {
  const game = await play({
    preset: 'day3',
    setUp(player) {
      Object.assign(player.goods, { legendScroll: 1, epicScroll: 0, diamond: worth('legendScroll') });
      for (const tally of [player.summons.basic, player.summons.heroic]) tally.draws = 1;
    },
  });
  await game.tap('MenuNode/btn_shop');
  for (const taps of [['basic/claim'], ['btnHeroBoxOne'], ['btnHeroBoxOne', 'CommonTipView/confirm']]) {
    for (const name of taps) await game.tap(name);
    await takeCards(game);
  }
  await game.tap('basic/claim');
  await takeCards(game);

  const { summons, goods, videos } = game.player;
  expect([summons.basic.draws, summons.heroic.draws, videos.shopBox103?.count]).toEqual([3, 3, 1]);
  expect([goods.legendScroll, goods.diamond, game.problems]).toEqual([0, 0, []]);
});

test('every tab of the general shop sells a row, and has it again after a restock', async () => {
  const purse = { diamond: 2000, arenaCoin: 5000, abyss: 5000, legionCoin: 5000, valdorCurrency: 5000 };
  const game = await play({ preset: 'day8', setUp: (player) => Object.assign(player.goods, purse) });
  await game.tap('shopNode');
  for (const tab of [1, 2, 3, 4, 5]) {
    await game.tap(`tab${tab}`);
    await game.calm();
    for (const name of ['slot4', 'buy', 'CommonRewardView/anywhere']) await game.tap(name);
    await game.see('slot4/sold');
    await game.tap('AbyssShopView/refresh');
    await game.tap(tab % 2 ? 'byDiamonds' : 'byVideo');
    await game.gone('slot4/sold');
  }
  expect(game.problems).toEqual([]);
});
