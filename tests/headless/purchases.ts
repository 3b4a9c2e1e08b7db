/** Ways to pay, each with the taps from the home screen that end in a payment. */
import { AbyssMode } from '#game/data/tables';
import type { EndpointKey } from '#game/network/endpoints';
import type { EventName } from '#server/core/calendar';
import { freshRound } from '#server/features/abyss/round';
import { grant } from '#server/player/goods';
import type { Player } from '#server/player/Player';
import { type Account, TAP_PATHS } from './tapPaths';

export const WEALTH = {
  gold: 9e6,
  exp: 9e6,
  diamond: 9e4,
  arenaCoin: 9e4,
  silver: 9e6,
  cast: 9e4,
  material1: 900,
  material2: 900,
  blue: 900,
  dust1: 90,
  legendScroll: 90,
  jewel: 90,
  drawing: 90,
  drug: 3,
  year_3: 90,
  year_5: 90,
  christmas_4: 90,
  christmas_7: 90,
  national1: 90,
  energy: 60,
  crystal: 900,
};

/** Makes the player rich, and uses up what is free at first. */
export function enrich(player: Player) {
  grant(player, WEALTH);
  player.arena.today.changes = 2;
  player.cave.searchesToday = 4;
}

const rich: Account = { preset: 'day30', setUp: enrich };
const during = (event: EventName): Account => ({ ...rich, during: [event, enrich] });

/** The usual tap paths whose last tap pays a price that is on the screen. */
const PRICED_PATHS: EndpointKey[] = [
  'arena_shop_buy',
  'beast_buy_drumstick',
  'beast_prop_upgrade',
  'hangup_rewards_quick_got',
  'hero_new_equip',
  'hero_new_equip_reset',
  'hero_new_levelUp',
  'practice_draw',
  'shop_buy',
  'smithy_tool_upgrade',
  'snow_draw',
];
/** Those whose price is read elsewhere, is always one, or is taken later. */
const OTHER_PATHS: EndpointKey[] = [
  'artifact_upgrade',
  'backpack_exchange',
  'beast_run',
  'cave_mine_plunder',
  'cave_refresh',
  'fam_sweep',
  'hero_new_batch_starUp',
  'hero_new_starUp',
  'mining_play',
  'pets_sys_hatch',
  'pets_sys_statue_levelUp',
  'smithy_forge_equip',
  'smithy_order_refresh',
  'snow_exchange',
  'statue_upgrade',
];

const fallen: Account = {
  ...rich,
  later(player) {
    const blood = Object.fromEntries(player.heroes.slice(0, 4).map(({ uuid }) => [uuid, 0]));
    Object.assign(player.abyss, freshRound(), { mode: AbyssMode.Normal, distance: 33, blood });
  },
};
const building: Account = {
  ...rich,
  later: ({ smithy }, now) => Object.assign(smithy.storeroom, { steps: 5, readyAt: now + 90_000_000 }),
};

/** The two with the most stars come first in the list. */
const withUnequalHeroes: Account = {
  ...during('island'),
  later(player) {
    grant(player, { hero_105: 1, hero_302: 1, substitutionStone: 20 });
    for (const hero of player.heroes) hero.star = { 105: 3, 302: 2 }[hero.uuid] ?? 1;
  },
};
const SWAP_SLOTS =
  'HeroChangeView/left hero105 HeroChangeSelView/confirm HeroChangeView/right hero302 HeroChangeSelView/confirm';

type Purchase = [what: string, taps: string, account?: Account];

const pathsTo = (endpoints: EndpointKey[]): Purchase[] =>
  TAP_PATHS.filter(([endpoint]) => endpoints.includes(endpoint));

/** With the price on the button or beside it. */
export const PRICED: Purchase[] = [
  ...pathsTo(PRICED_PATHS),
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
  ['steps of the storeroom', 'smithyNode BlacksmithView/shelves upgradeTab BlacksmithShelfView/purchase', rich],
];

export const PURCHASES: Purchase[] = [
  ...PRICED,
  ...pathsTo(OTHER_PATHS),
  ['fights on the ladder', 'btn_pk PKView/pinnacle PvpMainView/challenge floor2/fight PvpFightTipView/confirm', rich],
  [
    'levels of the mining pass',
    'btnSnow DEggMainView/mine DEggMineView/pass level1/buyLevel CommonTipView/confirm',
    during('snow'),
  ],
  ['a revival', 'btn_active ActivityView/abyss AbyssView/heroes hero<id> AbyssHeroReviveView/confirm', fallen],
  [
    'a star swap',
    `btnSnow NewYearMainView/swap ${SWAP_SLOTS} HeroChangeView/swap HeroChangeTipView/confirm`,
    withUnequalHeroes,
  ],
  ['a shorter wait', 'smithyNode BlacksmithView/shelves upgradeTab waiting/speedUp use', building],
];
