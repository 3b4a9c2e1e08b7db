/** A tap costs what the price beside the button says. `purchases.ts` lists the ways to pay. */
import { expect, test } from 'vitest';
import { formatNum } from '#game/i18n/numberFormat';
import type { EndpointKey } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';
import type { EventName } from '#server/core/calendar';
import type { Player } from '#server/player/Player';
import { SYNC_PATH } from '#server/service/GameServer';
import { pricesBy } from '../checks/promises';
import { enterForTaps, followTaps } from './followTaps';
import { inReach } from './Monkey';
import { during, enrich, PRICED, rich, WEALTH } from './purchases';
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

/** Purchases whose price rises each time, is then asked for in other goods, or is paid for what nobody has seen yet. */
const CHANGING: [what: string, taps: string, again: string, endpoint: EndpointKey, event?: EventName][] = [
  ['ten heroes', 'MenuNode/btn_shop heroic/ten', 'heroic/ten', 'shop_buy'],
  ['arena tickets', 'btn_pk PKView/arena ArenaMainView/arenaTicket redeem', 'redeem', 'arena_ticket'],
  ['better tools', 'smithyNode BlacksmithView/tools levelPage/enhance', 'levelPage/enhance', 'smithy_tool_upgrade'],
  ['new goods', 'shopNode AbyssShopView/refresh byDiamonds', 'AbyssShopView/refresh byDiamonds', 'shop_refresh_hero'],
  [
    'new silver goods',
    'smithyNode BlacksmithView/shop BlacksmithShopView/tab2 BlacksmithShopView/refresh AbyssShopRefView/refresh',
    'AbyssShopRefView/refresh',
    'smithy_shop_refresh',
  ],
  [
    'fights on the ladder',
    'btn_pk PKView/pinnacle PvpMainView/challenge floor2/fight PvpFightTipView/confirm',
    'PvpFightTipView/confirm',
    'pinnacle_buy_cnt',
  ],
  ['other caves', 'btn_active ActivityView/cave MineView/scout', 'MineView/scout', 'cave_refresh'],
  [
    'steps of the storeroom',
    'smithyNode BlacksmithView/shelves upgradeTab BlacksmithShelfView/purchase',
    'BlacksmithShelfView/purchase',
    'smithy_shelf_upgrade_buy',
  ],
  [
    'sweeps',
    'btn_active ActivityView/trials trial1 ResBarrierView/left ResBarrierView/sweep',
    'ResBarrierView/sweep',
    'fam_sweep',
  ],
  [
    'better bombs',
    'btnSnow NewYearMainView/boss NewYearBossView/enhance NewYearBossUpgradeView/enhance',
    'NewYearBossUpgradeView/enhance',
    'beast_prop_upgrade',
    'island',
  ],
  [
    'drumsticks',
    'btnSnow NewYearMainView/boss NewYearBossView/drumsticks offer2/buy',
    'offer2/buy',
    'beast_buy_drumstick',
    'island',
  ],
  [
    'turns on the board',
    'btnSnow NewYearMainView/boss NewYearBossView/start NewYearBossView/start',
    'NewYearBossView/start NewYearBossView/start',
    'beast_run',
    'island',
  ],
  ['ten feedings', 'btnSnow DEggMainView/reindeer ten', 'DEggDeerView/ten', 'snow_draw', 'snow'],
  [
    'levels of the mining pass',
    'btnSnow DEggMainView/mine DEggMineView/pass level1/buyLevel CommonTipView/confirm',
    'level1/buyLevel CommonTipView/confirm',
    'mining_upgrade',
    'snow',
  ],
  ['ten hunts', 'btnNational NationalDayView/ten', 'NationalDayView/ten', 'practice_draw', 'holiday'],
];

test.each(CHANGING)(
  '%s are not paid for again while an answer is missing',
  async (_what, taps, again, endpoint, event) => {
    const later = (player: Player) => {
      enrich(player);
      Object.assign(player.goods, WEALTH, { legendScroll: 10, key1: 9, drawing: 90 });
      player.pinnacle.freeLeft = 0;
    };
    const game = await enterForTaps(1, { ...(event ? during(event) : rich), later });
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
  },
);
