/** The four tabs of the general shop that take the coins of a mode. Each row is bought once between two restocks. */
import { configFile } from '#config/index';
import type { CoinShopStock } from '#game/data/records';
import { secondsToNextDay } from '../../core/calendar';
import type { Feature, Handler } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { charge, countOf, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { isUnlocked, requireUnlocked } from '../../player/unlocks';
import { isWithoutVideo, payForRestock, type Restocks, restocksLeft, SOLD_OUT } from './restock';

/** The rows of each tab, by the unlock that opens it. */
const ROWS = {
  arena: configFile.arenaShops,
  abyss: configFile.abyssShops,
  guild: configFile.corpsHuntingShops,
  pinnacle: configFile.pinnacleShops,
};
type Mode = keyof typeof ROWS;
const MODES: Mode[] = ['arena', 'abyss', 'guild', 'pinnacle'];
const COINS_LEFT = 40;
const ALL_THERE = {
  en: 'All goods are still available.',
  zh: '商品均未售出，无需刷新',
  tw: '商品均未售出，無需刷新',
  id: 'Semua barang masih tersedia.',
};

declare module '../../player/Player' {
  interface FeatureState {
    coinShops: Record<Mode, Restocks & { sold: number[] }>;
  }
}

const newStock = () => ({ made: 0, paid: 0, sold: [] });
const restocked = () => ({
  coinShops: { arena: newStock(), abyss: newStock(), guild: newStock(), pinnacle: newStock() },
});

export const keeper: Keeper = {
  start: restocked,
  daysStock: {
    arena_shop_refresh: isWithoutVideo,
    abyss_shop_refresh: isWithoutVideo,
    corps_hunting_shop_refresh: isWithoutVideo,
    pinnacle_shop_refresh: isWithoutVideo,
  },
  newDay: (player) => void Object.assign(player, restocked()),
  seed(player) {
    for (const mode of MODES.filter((one) => isUnlocked(player, one))) {
      grant(player, { [ROWS[mode][0].getType]: COINS_LEFT });
    }
  },
};

export const handlers: Feature = {
  arena_shop_show: show('arena'),
  arena_shop_buy: buy('arena'),
  arena_shop_refresh: refresh('arena'),
  abyss_shop_show: show('abyss'),
  abyss_shop_buy: buy('abyss'),
  abyss_shop_refresh: refresh('abyss'),
  corps_hunting_shop_show: show('guild'),
  corps_hunting_shop_buy: buy('guild'),
  corps_hunting_shop_refresh: refresh('guild'),
  pinnacle_shop_show: show('pinnacle'),
  pinnacle_shop_buy: buy('pinnacle'),
  pinnacle_shop_refresh: refresh('pinnacle'),
};

function show(mode: Mode): Handler {
  return ({ player, now }) => {
    requireUnlocked(player, mode);
    return stockOf(player, mode, now);
  };
}

function buy(mode: Mode): Handler {
  return ({ player, form, now }) => {
    requireUnlocked(player, mode);
    const { id, goodsType, goodsNum, getType, price } = form.row('id', ROWS[mode], 'id');
    const { sold } = player.coinShops[mode];
    if (sold.includes(id)) refuse(SOLD_OUT);
    charge(player, { [getType]: price });
    sold.push(id);
    addDeed(player, 'shopBuy');
    return { rewards: grant(player, { [goodsType]: goodsNum }), gotInfo: stockOf(player, mode, now).gotInfo };
  };
}

function refresh(mode: Mode): Handler {
  return (call) => {
    const { player, form, now } = call;
    requireUnlocked(player, mode);
    // Unlike the specials, these goods are the same after a restock.
    if (form.flag('diamond') && player.coinShops[mode].sold.length === 0) refuse(ALL_THERE);
    payForRestock(call, mode, player.coinShops[mode]);
    player.coinShops[mode].sold = [];
    return stockOf(player, mode, now);
  };
}

function stockOf(player: Player, mode: Mode, now: number): CoinShopStock {
  const shop = player.coinShops[mode];
  return {
    gotInfo: Object.fromEntries(shop.sold.map((id) => [id, 1])),
    remainFreshCnt: restocksLeft(shop),
    diamondCnt: shop.paid,
    valid: secondsToNextDay(now),
    ...(mode === 'pinnacle' && { valdorCurrency: countOf(player, 'valdorCurrency') }),
  };
}
