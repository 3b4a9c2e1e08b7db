/** A tap costs what the price beside the button says. `PURCHASES` lists the ways to pay. */
import { afterEach, expect, test, vi } from 'vitest';
import { formatNum } from '#game/i18n/numberFormat';
import type { EndpointKey } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';
import type { EventName } from '#server/core/calendar';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { SYNC_PATH } from '#server/service/GameServer';
import { pricesBy } from '../checks/promises';
import { enterForTaps, followTaps } from './followTaps';
import { inReach } from './Monkey';
import { TAP_PATHS } from './tapPaths';

const WEALTH = {
  gold: 9e6,
  exp: 9e6,
  diamond: 9e4,
  arenaCoin: 9e4,
  silver: 9e6,
  cast: 9e4,
  material1: 900,
  material2: 900,
  legendScroll: 90,
  jewel: 90,
  year_3: 90,
  christmas_7: 90,
  national1: 90,
  energy: 60,
  crystal: 900,
};

/** Makes the player rich, and uses up what is free at first. */
function enrich(player: Player) {
  grant(player, WEALTH);
  player.arena.today.changes = 2;
  player.cave.searchesToday = 4;
}

const rich = { preset: 'day30', setUp: enrich } as const;
const during = (event: EventName) => ({ ...rich, during: [event, enrich] as [EventName, typeof enrich] });

/** How long to wait for the payment, since some things are paid for only when a search has ended. */
const SEARCH_SECONDS = 3;

/** The usual tap paths whose last tap pays a price that is on the screen. */
const PAID: EndpointKey[] = [
  'hangup_rewards_quick_got',
  'hero_new_levelUp',
  'hero_new_equip_reset',
  'beast_buy_drumstick',
  'arena_shop_buy',
  'shop_buy',
  'practice_draw',
  'snow_draw',
  'smithy_tool_upgrade',
];

const PURCHASES: [what: string, taps: string, account?: Parameters<typeof enterForTaps>[1]][] = [
  ...TAP_PATHS.filter(([endpoint]) => PAID.includes(endpoint)),
  ['ten heroes', 'MenuNode/btn_shop heroic/ten', rich],
  ['ten draws', 'btnNational NationalDayView/ten', during('holiday')],
  ['ten feedings', 'btnSnow DEggMainView/reindeer ten', during('snow')],
  ['other opponents', 'btn_pk PKView/arena ArenaMainView/challenge ArenaEnemyView/change', during('snow')],
  ['arena tickets', 'btn_pk PKView/arena ArenaMainView/arenaTicket redeem', rich],
  ['other caves', 'btn_active ActivityView/cave MineView/scout', during('snow')],
  ['materials', 'smithyNode BlacksmithView/shop article1 buy', rich],
  ['silver goods', 'smithyNode BlacksmithView/shop BlacksmithShopView/tab2 article1 buy', rich],
  [
    'new silver goods',
    'smithyNode BlacksmithView/shop BlacksmithShopView/tab2 BlacksmithShopView/refresh AbyssShopRefView/refresh',
    rich,
  ],
  ['refining', 'smithyNode BlacksmithView/tools BlacksmithToolView/tab2 refine', rich],
  ['new goods', 'shopNode AbyssShopView/refresh byDiamonds', rich],
];

afterEach(() => vi.restoreAllMocks());

test.each(PURCHASES)('the price on the screen is what is paid for %s', async (_what, taps, account) => {
  for (const level of ['debug', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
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
