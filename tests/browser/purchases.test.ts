/** Buying, in the browser and through a stand-in host. */
import { expect, test } from 'vitest';
import { Const, Rating } from '#game/data/Const';
import { atSection } from '../headless/campaign';
import type { Game } from './harness';
import { play } from './harness/play';
import { fightResult, startFight } from './steps';

async function closeRewards(game: Game) {
  await game.tap('CommonRewardView/anywhere');
  await game.gone('CommonRewardView');
}

test("the day's offer and VIP are bought, and the gift of a privilege level is claimed", async () => {
  const game = await play({ preset: 'day1', showsOffer: true });
  await game.tap('FirstRechargeView/buy');
  await game.tap('ShopHighQView/confirm');
  await closeRewards(game);
  await game.tap('vipNode');
  await game.tap('VipView/week');
  await game.see('VipOpenView');
  await game.gone('VipOpenView');
  await game.see('VipView/remaining', /7d/);
  await game.tap('benefit1/claim');
  await game.see('benefit1/claim', 'Claimed');
  await game.tap('VipView/close');
  await game.tap('btnMarket');
  await game.tap('showPrivilege');
  await game.see('MarketPrivilegeView/standing', 'Lv.2');
  await game.tap('MarketPrivilegeView/left');
  await game.tap('MarketPrivilegeView/claim');
  await closeRewards(game);
  await game.see('MarketPrivilegeView/claimed');
  expect(game.player).toMatchObject({ firstPay: 1, privilegeGifts: [1], vip: { claimedToday: [1] } });
  expect(game.problems).toEqual([]);
});

test("a win over a chapter's boss brings the offer of a gift pack, whose goods the player chooses", async () => {
  const game = await play({
    preset: 'day1',
    showsOffer: true,
    setUp(player) {
      atSection(1, 15, { next: 0 })(player);
      player.clientData[Const.SATISFACTION_RECORD] = Rating.Answered;
    },
  });
  await startFight(game);
  await fightResult(game);
  await game.tap('win/anywhere');
  for (const name of ['Gift1View/reward1', 'candidate1', 'forward', 'Gift1View/buy']) await game.tap(name);
  await game.see('CommonRewardView');
  expect(game.player.goods.fragment_105).toBeGreaterThan(0);
  expect(game.problems).toEqual([]);
});

test.each(['edition=wx', 'edition=ttapp&os=ios'])(
  '%s: a payment of which the game hears nothing is delivered at the next start',
  async (page) => {
    const game = await play({ preset: 'day1', host: Object.fromEntries(new URLSearchParams(page)) });
    await game.tap('firstRechargeNode');
    await game.tap('FirstRechargeView/buy');
    await game.page.getByRole('button', { name: 'Pay, and say nothing' }).click();
    await game.until(() => game.player.orders[0].payment);
    expect(game.player.firstPay).toBe(0);
    await game.reload();
    await game.see('CommonRewardView');
    expect(game.player.firstPay).toBe(1);
    expect(game.problems).toEqual([]);
  },
);
