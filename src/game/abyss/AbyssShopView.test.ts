import { expect, it } from 'vitest';
import { Data } from '#game/data/Data';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { grant } from '#server/player/goods';
import type { PresetName } from '#server/player/presets';
import { SYNC_PATH } from '#server/service/GameServer';
import { enterMainScene } from '#tests/headless/enterMainScene';
import { plainProtocol } from '#tests/headless/logIn';

const COINS = { arenaCoin: 5000, abyss: 5000, legionCoin: 5000, valdorCurrency: 5000, diamond: 2000 };

async function openShop(preset: PresetName, changeLogin?: typeof plainProtocol) {
  const game = await enterMainScene({ preset, changeLogin, setUp: (player) => grant(player, COINS) });
  const tap = async (...names: string[]) => {
    for (const name of names) {
      game.stage.tap(name);
      await game.stage.play(0.8);
    }
  };
  await tap('shopNode');
  return Object.assign(game, { tap });
}

it.each([
  [1, 'slot8'],
  [2, 'slot1'],
  [3, 'slot1'],
  [4, 'slot3'],
  [5, 'slot3'],
])('shop tab %i sells %s once, at the price on its button, and again after a restock', async (tab, slot) => {
  const game = await openShop('day8');
  const { stage, tap } = game;
  await tap(`tab${tab}`, slot);
  const price = Number(stage.text('buy').match(/\d+/)?.[0]);
  const purse = () => ['gold', ...Object.keys(COINS)].reduce((sum, coin) => sum + game.player.goods[coin], 0);
  const before = purse();
  await tap('buy', 'CommonRewardView/anywhere', slot);
  expect(before - purse()).toBe(price);
  expect([stage.shows(`${slot}/sold`), stage.shows('buy')]).toEqual([true, false]);
  const diamonds = Data.PlayerData.diamond;
  await tap('AbyssShopView/refresh', 'byDiamonds');
  expect([stage.shows(`${slot}/sold`), diamonds - Data.PlayerData.diamond]).toEqual([false, 50]);
});

it('goods can be bought with the last coins, but not with one coin too few', async () => {
  const { tap, line } = await openShop('day8');
  await tap('tab2', 'slot1');
  const [{ price }] = Data.arenaShopsConfig;
  for (const [arenaCoin, purchases] of [
    [price - 1, 0],
    [price, 1],
  ]) {
    Data.ArenaData.arenaCoin = arenaCoin;
    await tap('buy');
    expect(line.count(ServerMsg.arena_shop_buy)).toBe(purchases);
  }
});

it('a late answer for a tab that was left is not drawn', async () => {
  const { stage, line } = await openShop('day8');
  stage.tap('tab2');
  stage.tap('tab1');
  await stage.play(1);
  expect([line.count(ServerMsg.arena_shop_show), stage.shows('coins')]).toEqual([1, false]);
});

it('a locked slot and a locked tab sell nothing', async () => {
  const { stage, tap, line } = await openShop('day1');
  await tap('tab5', 'slot12');
  expect([stage.shows('slot12/lock'), stage.isOpen(ViewType.AbyssShopSaleView)]).toEqual([true, false]);
  expect(line.count(ServerMsg.pinnacle_shop_show)).toBe(0);
});

it('a restock puts all on sale again, also when the server writes "nothing bought" as an empty list', async () => {
  const { stage, tap, line } = await openShop('day8');
  await tap('tab2', 'slot1', 'buy', 'CommonRewardView/anywhere');
  line.next(ServerMsg.arena_shop_refresh, { change: (stock: object) => ({ ...stock, gotInfo: [] }) });
  await tap('AbyssShopView/refresh', 'byDiamonds');
  expect(stage.shows('slot1/sold')).toBe(false);
});

it.each([
  ['shop_refresh_hero', 'tab1', 'slot4'],
  ['arena_shop_refresh', 'tab2', 'slot3'],
] as const)('until %s has brought the new goods, none of the old ones is sold', async (refresh, tab, slot) => {
  const { stage, tap, line } = await openShop('day8');
  await tap(tab, 'AbyssShopView/refresh');
  line.next(ServerMsg[refresh], { delay: 3000 });
  await tap('byDiamonds', slot);
  expect(stage.shows('buy')).toBe(false);
  await stage.play(3);
  await tap(slot);
  expect(stage.shows('buy')).toBe(true);
});

it.each([
  ['a server that recognises repeats', undefined, SYNC_PATH],
  ['a server that recognises no repeats', plainProtocol, ServerMsg.player_log],
] as const)('with %s, old goods are not sold after a restock whose answer was lost', async (_, protocol, next) => {
  const { stage, tap, line } = await openShop('day8', protocol);
  await tap('AbyssShopView/refresh');
  line.next(ServerMsg.shop_refresh_hero, { forGood: 'cutAnswer' });
  line.next(next, { delay: 3000 });
  await tap('byDiamonds');
  await stage.until(() => line.count(next) > 0);
  await tap('slot4', 'buy');
  await stage.play(3);
  expect(line.count(ServerMsg.shop_buy)).toBe(0);
  await tap('slot4', 'buy');
  expect(line.count(ServerMsg.shop_buy)).toBe(1);
});

it('after a lost answer, a mode sells the next restock only at the price that comes with its goods', async () => {
  const { stage, tap, line } = await openShop('day8');
  await tap('tab2', 'slot1', 'buy', 'CommonRewardView/anywhere', 'AbyssShopView/refresh');
  expect(stage.text('byDiamonds')).toContain('50');
  line.next(ServerMsg.arena_shop_refresh, { forGood: 'cutAnswer' });
  line.next(ServerMsg.arena_shop_show, { delay: 3000 });
  await tap('byDiamonds');
  await stage.until(() => line.count(ServerMsg.arena_shop_show) > 1);
  await tap('AbyssShopView/refresh');
  expect(stage.shows('byDiamonds')).toBe(false);
  await stage.play(3);
  await tap('AbyssShopView/refresh');
  expect(stage.text('byDiamonds')).toContain('80');
});

it('specials cannot be bought once their time has run out, until the new ones are there', async () => {
  const { stage, tap, line } = await openShop('day8');
  await tap('slot4');
  expect(stage.shows('buy')).toBe(true);
  line.next(ServerMsg.shop_show, { delay: 3000 });
  Data.ShopData.refreshTime = 1;
  await stage.play(2);
  expect([stage.shows('buy'), stage.shows('slot4')]).toEqual([false, false]);
  await stage.play(3);
  expect(stage.shows('slot4')).toBe(true);
});

it('no restock is sold once new specials come by themselves', async () => {
  const { stage, tap } = await openShop('day8');
  await tap('AbyssShopView/refresh');
  Data.ShopData.refreshTime = 1;
  await stage.play(2);
  expect(stage.shows('byDiamonds')).toBe(false);
});

it.each([
  ['has none yet', { change: () => ({ shop: { ...Data.ShopData, refreshTime: 0 } }) }],
  ['refuses them', { refuse: 1 }],
])('the old specials stay on sale while a server that is asked for new ones %s', async (_, answer) => {
  const { stage, tap, line } = await openShop('day8');
  line.next(ServerMsg.shop_show, ...Array(9).fill(answer));
  Data.ShopData.refreshTime = 1;
  await stage.play(3);
  await tap('slot4');
  await stage.play(2);
  expect(stage.shows('buy')).toBe(true);
});

it('a tab whose time ends in the middle of the day gets its new goods', async () => {
  const { stage, tap, line } = await openShop('day8');
  line.next(ServerMsg.arena_shop_show, { change: (stock: object) => ({ ...stock, valid: 2 }) });
  await tap('tab2');
  await stage.play(20);
  expect(line.count(ServerMsg.arena_shop_show)).toBe(2);
});

it('a bought special is for sale again when the restock brings the same one', async () => {
  const { stage, tap, line } = await openShop('day8');
  await tap('slot4', 'buy', 'CommonRewardView/anywhere');
  expect(stage.shows('slot4/sold')).toBe(true);
  const shopList = Data.ShopData.shopList?.map((entry) => ({ ...entry, hasBuy: 0 }));
  line.next(ServerMsg.shop_show, { change: () => ({ shop: { ...Data.ShopData, shopList, refreshTime: 900 } }) });
  Data.ShopData.refreshTime = 1;
  await stage.play(4);
  expect(stage.shows('slot4/sold')).toBe(false);
});

it.each([1, 2])(
  'an offer of tab %i that is opened again while it is being bought closes when it is sold',
  async (tab) => {
    const { stage, tap, line } = await openShop('day8');
    await tap(`tab${tab}`);
    line.next(tab === 1 ? ServerMsg.shop_buy : ServerMsg.arena_shop_buy, { delay: 3000 });
    await tap('slot1', 'buy', 'AbyssShopSaleView/close', 'slot1');
    expect(stage.isOpen(ViewType.AbyssShopSaleView)).toBe(true);
    await stage.play(3);
    await tap('CommonRewardView/anywhere');
    expect([stage.shows('slot1/sold'), stage.isOpen(ViewType.AbyssShopSaleView)]).toEqual([true, false]);
  },
);
