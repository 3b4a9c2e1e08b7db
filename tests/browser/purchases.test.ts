/** Buying, in the browser and through a stand-in host. */
import { expect, test } from 'vitest';
import { atSection } from '../headless/campaign';
import type { Game } from './harness';
import { play } from './harness/play';

async function closeRewards(game: Game, view = 'CommonRewardView') {
  await game.see(`${view}/tapToClose`);
  await game.tap(`${view}/anywhere`);
  await game.gone(view);
}

test("the day's offer, VIP and a privilege level's gift", async () => {
  const game = await play({ preset: 'day1', showsOffer: true });
  await game.tap('FirstRechargeView/buy');
  await closeRewards(game);
  await game.tap('vipNode');
  await game.tap('VipView/week');
  await game.see('VipOpenView');
  await game.gone('VipOpenView');
  await game.see('VipView/remaining', /7d/);
  await game.tap('VipView/claim');
  await game.see('VipView/claimed');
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

test("a chapter's boss brings a gift pack, which is bought with chosen goods", async () => {
  const game = await play({
    preset: 'day1',
    setUp(player) {
      atSection(1, 15, { next: 0 })(player);
      player.gifts.isQuiet = false;
    },
  });
  await game.tap('challenge');
  await game.tap('BarrierView/challenge');
  await game.tap('start');
  await game.fastForward(() => game.until(() => game.player.barrier.next));
  await game.until(async () => {
    if (await game.find('Gift1View')) return true;
    await game.page.keyboard.press('Escape');
    await game.page.waitForTimeout(1000);
  });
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
