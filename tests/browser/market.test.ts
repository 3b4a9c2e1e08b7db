/** Shopping through the whole market, by taps. */
import { expect, test } from 'vitest';
import { play } from './harness/play';

async function enterMarket() {
  const game = await play({ preset: 'day3' });
  const take = async (button: string) => {
    await game.tap(button);
    await game.tap('CommonRewardView/anywhere');
    await game.gone('CommonRewardView');
  };
  await game.tap('btnMarket');
  return { game, take };
}

test('a deal is bought on every tab', async () => {
  const { game, take } = await enterMarket();
  for (const tab of ['starter', 'daily', 'weekly', 'summoning', 'gemPacks']) {
    await game.tap(`rail/${tab}`);
    await take('deal2/buy');
  }
  await game.tap('specials');
  await game.tap('switchHero');
  await game.tap('option302');
  await game.tap('MarketSelHeroView/confirm');
  await take('deal2/buy');
  await game.tap('collections');
  await take('MarketNormalGiftView/buy');
  await game.see('MarketNormalGiftView/buy', 'Purchased');
  await game.tap('MarketNormalGiftView/close');
  const once = { 2: 1 };
  expect(game.player.deals).toMatchObject({ nd1: once, dd: once, wd: once, hr: once, d: once, spo: once });
  expect(game.player.goods.fragment_302).toBe(6 + 36);
  expect(game.problems).toEqual([]);
});

test('a card, both funds and the pass are bought, and pay', async () => {
  const { game, take } = await enterMarket();
  await game.tap('fundsPage');
  await take('smc/button');
  await take('smc/button');
  await game.see('smc/claimed');
  for (const [fund, milestone] of [
    ['growthFund', 'milestone1'],
    ['towerFund', 'milestone10'],
  ]) {
    await game.tap(fund);
    await game.tap('buyFund');
    await game.gone('buyFund');
    await take(`${milestone}/claim`);
  }

  await game.tap('passPage');
  await take('level3/claim');
  await game.tap('level3/continue');
  await game.tap('MarketBpBuyView/buy');
  await game.see('MarketView/owned');
  await take('level3/claim');
  await game.see('level3/claimed');
  await game.tap('MarketView/back');
  await game.see('BattleView/chest');
  expect(game.problems).toEqual([]);
});
