/** A tap costs what the price beside the button says. What is over isn't sold. `purchases.ts` lists the ways to pay. */
import { expect, test } from 'vitest';
import { Data } from '#game/data/Data';
import { formatNum } from '#game/i18n/numberFormat';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import type { EndpointKey } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';
import type { Player } from '#server/player/Player';
import { SYNC_PATH } from '#server/service/GameServer';
import { pricesBy } from '../checks/promises';
import { enterForTaps, followTaps } from './followTaps';
import { logIn } from './logIn';
import { inReach } from './Monkey';
import { enrich, PRICED, PURCHASES, WEALTH } from './purchases';
import { silenceConsole } from './silenceConsole';

/** How long to wait for the payment, since some things are paid for only when a search has ended. */
const SEARCH_SECONDS = 3;

test.each(PRICED)('the price on the screen is what is paid for %s', async (_what, taps, account) => {
  silenceConsole();
  const game = await enterForTaps(1, account);
  const names = taps.split(' ');
  const last = names.pop() ?? '';
  await followTaps(game, names.join(' '));
  await game.settle();
  await game.stage.play(1);
  await game.stage.until(() => inReach(last));
  const before = game.player.goods;
  const prices = pricesBy(game.stage.find(last));
  // Whoever has just as many gems as the price says can pay.
  Data.PlayerData.diamond = Number(prices[0]);
  await followTaps(game, last);
  await game.stage.play(SEARCH_SECONDS);
  await game.settle();
  const { goods } = game.player;
  const paid = Object.entries(before).map(([key, count = 0]) => count - (goods[key] ?? 0));
  const asWritten = (count: number) => (prices.includes(String(count)) ? String(count) : formatNum(count));
  expect(prices).not.toEqual([]);
  expect(
    paid
      .filter((count) => count > 0)
      .map(asWritten)
      .sort(),
  ).toEqual(prices.sort());
});

/**
 * The ways to pay whose price rises each time, is then asked for in other goods, or is paid for what nobody has seen yet.
 * `again` are the taps that pay once more.
 */
const CHANGING: [what: string, again: string, endpoint: EndpointKey][] = [
  ['ten heroes', 'heroic/ten', 'shop_buy'],
  ['arena tickets', 'redeem', 'arena_ticket'],
  ['smithy_tool_upgrade', 'levelPage/enhance', 'smithy_tool_upgrade'],
  ['new goods', 'AbyssShopView/refresh byDiamonds', 'shop_refresh_hero'],
  ['new silver goods', 'AbyssShopRefView/refresh', 'smithy_shop_refresh'],
  ['fights on the ladder', 'PvpFightTipView/confirm', 'pinnacle_buy_cnt'],
  ['other caves', 'MineView/scout', 'cave_refresh'],
  ['steps of the storeroom', 'BlacksmithShelfView/purchase', 'smithy_shelf_upgrade_buy'],
  ['fam_sweep', 'ResBarrierView/sweep', 'fam_sweep'],
  ['beast_prop_upgrade', 'NewYearBossUpgradeView/enhance', 'beast_prop_upgrade'],
  ['beast_buy_drumstick', 'offer2/buy', 'beast_buy_drumstick'],
  ['beast_run', 'NewYearBossView/start NewYearBossView/start', 'beast_run'],
  ['ten feedings', 'DEggDeerView/ten', 'snow_draw'],
  ['levels of the mining pass', 'level1/buyLevel CommonTipView/confirm', 'mining_upgrade'],
  ['ten draws', 'NationalDayView/ten', 'practice_draw'],
];

test.each(CHANGING)('nobody pays again for %s while an answer is missing', async (what, again, endpoint) => {
  const purchase = PURCHASES.find(([name]) => name === what);
  if (!purchase) throw new Error(`purchases.ts does not list "${what}".`);
  const [, taps, account] = purchase;
  const later = (player: Player) => {
    enrich(player);
    Object.assign(player.goods, WEALTH, { legendScroll: 10, key1: 9, drawing: 90 });
    player.pinnacle.freeLeft = 0;
  };
  const game = await enterForTaps(1, { ...account, later });
  const [before, fetches] = [game.player.goods, game.line.count(SYNC_PATH)];
  game.line.next(ServerMsg[endpoint], { forGood: 'cutAnswer' });
  game.line.next(SYNC_PATH, { delay: 3000 });
  await followTaps(game, taps);
  await game.stage.until(() => game.line.count(SYNC_PATH) > fetches);
  const { goods } = game.player;
  expect(goods).not.toEqual(before);
  await followTaps(game, again);
  await game.settle();
  expect(game.player.goods).toEqual(goods);
});

const [OFF, OVER, SOLD_OUT] = ['This item is not currently for sale.', 'Event has ended', 'Purchase limit reached.'];
const bought = (table: { id: number; limitNum: number }[], left: number) =>
  Object.fromEntries(table.map(({ id, limitNum }) => [id, limitNum - left]));
const leaveDeals = (left: number) => Object.assign(Data.VipData, { dd: { hb: bought(Data.dailyConfig, left) } });
const leavePacks = (left: number) =>
  Object.assign(Data.PracticeData, { buyPackage: bought(Data.practicePackagesConfig, left), valid: 9 });
const leaveDrumsticks = (left: number) =>
  Object.assign(Data.NewYearBossData, { beastInfo: { drumstickBuyLimit: { 3: left } } });

/** Buttons that take money. `leave` sets how many packs or seconds are left; with none, the button says `refusal`. */
const SALES: [page: ViewType, button: string, refusal: string, leave: (left: number) => object][] = [
  [ViewType.VipView, 'week', OFF, (left) => Object.assign(Data.envConf, { vip: String(left) })],
  [ViewType.ResBuyView, 'buy', SOLD_OUT, leaveDeals],
  [ViewType.SmithyGiftView, 'buy', SOLD_OUT, leaveDeals],
  [ViewType.NationalDayGiftView, 'offer2/buy', SOLD_OUT, leavePacks],
  [ViewType.NewYearBossDrumstickView, 'offer3/buy', 'No enough chances', leaveDrumsticks],
  [ViewType.DEggGiftView, 'offer2/buy', OVER, (left) => Object.assign(Data.DEggData, { battleCountDown: left })],
  [ViewType.NewYearGiftView, 'offer2/buy', OVER, (left) => Object.assign(Data.DEggData, { signCountDown: left })],
  [ViewType.NewYearBPUnlockView, 'buy', OVER, (left) => Object.assign(Data.DEggData, { battleCountDown: left })],
];

test.each(SALES)('nobody pays for what %s no longer sells', async (page, button, refusal, leave) => {
  const { stage, line, settle } = await logIn();
  for (const left of [0, 1]) {
    leave(left);
    await stage.open(page);
    stage.tap(button);
    await settle();
    expect([line.count(ServerMsg.pay_test), stage.toasts[0]]).toEqual([left, refusal]);
    UIView._ins.destroyView(page);
  }
});
