import { grant } from '#server/player/goods';
import type { Game } from '#tests/browser/harness/index';
import { atLevel, given, open, type Stops, see, wait } from '../steps';

const summons = 'MenuNode/btn_shop';
const toTheWell = async (game: Game) => {
  const { x, y } = await game.see('ShopView');
  await game.page.mouse.move(x, y);
  await game.page.mouse.wheel(0, 2000);
};
const cards = (...keys: string[]) => Object.fromEntries(keys.map((key) => [key, 1]));
const TEN_HEROES = cards(
  'hero_306',
  'hero_102',
  'hero_304',
  'hero_302',
  'hero_402',
  'hero_401',
  'hero_301',
  'heroNew_303',
  'hero_305',
  'hero_105',
);
const TEN_WISHES = {
  ...cards('special9', 'special1', 'special2', 'special5', 'special6', 'special10', 'special1+7', 'special9+8'),
  dust1: 30,
  dust2: 10,
};
const arena = [given((player) => grant(player, { arenaCoin: 1460 })), 'shopNode', 'tab2', see('slot12')];

export default {
  'shop/ShopView': [summons, wait(0.6)],
  'shop/ShopView-tip': [summons, 'heroic/tip'],
  'shop/ShopView-well': [summons, toTheWell],
  'shop/ShopView-lucky': [summons, toTheWell, 'LuckNode'],
  'shop/ShopView-closed': [atLevel(20), summons, toTheWell],
  'shop/ShopHeroRateView': [summons, 'heroic/rates'],
  'shop/ShopArtifactRateView': [open('ShopArtifactRateView')],
  'shop/ShopDCGetView': [open('ShopDCGetView', { t: 1, n: 48200 })],
  'shop/ShopHeroGetView': [open('ShopHeroGetView', { rewards: TEN_HEROES, isTen: true }), see('btnClose')],
  'shop/ShopHeroGetView-free': [
    open('ShopHeroGetView', { rewards: cards('heroNew_303'), isFree: true }),
    see('btnClose'),
  ],
  'shop/ShopHighQView': [open('ShopHighQView', { icon: 'heroNew_302' }), see('ShopHighQView/confirm')],
  'shop/ShopArtifactGetView': [open('ShopArtifactGetView', { rewards: TEN_WISHES, isTen: true }), see('btnClose')],
  'shop/ShopArtifactHighQView': [open('ShopArtifactHighQView', { icon: 'special12' }), wait(1.5)],
  'shop/ShopSaleRefView': ['shopNode', see('slot12'), open('ShopSaleRefView', { remainFreshCnt: 3 })],
  'abyss/AbyssShopView': ['shopNode', see('slot12')],
  'abyss/AbyssShopView-arena': arena,
  'abyss/AbyssShopSaleView': ['shopNode', 'slot4'],
  'abyss/AbyssShopSaleExchangeView': [...arena, 'slot3'],
  'abyss/AbyssShopRefView': [open('AbyssShopRefView', { t: 100 })],
} satisfies Stops;
