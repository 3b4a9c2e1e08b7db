/** Spends the coins of each mode in its tab of the general shop: on the rarest hero's shards, then on what it lacks. */
import { configFile } from '#config/index';
import type { CoinShopStock } from '#game/data/records';
import type { Account } from '../Account';
import { EFFORT } from '../habits';
import type { Habit } from '.';

const TABS = [
  { unlock: 'arena', rows: configFile.arenaShops, show: 'arena_shop_show', buy: 'arena_shop_buy' },
  { unlock: 'abyss', rows: configFile.abyssShops, show: 'abyss_shop_show', buy: 'abyss_shop_buy' },
  {
    unlock: 'guild',
    rows: configFile.corpsHuntingShops,
    show: 'corps_hunting_shop_show',
    buy: 'corps_hunting_shop_buy',
  },
  { unlock: 'pinnacle', rows: configFile.pinnacleShops, show: 'pinnacle_shop_show', buy: 'pinnacle_shop_buy' },
] as const;

export const habit: Habit = {
  name: 'coinShops',
  beforeLeaving(account) {
    for (const tab of TABS) if (account.hasUnlocked(tab.unlock)) spendCoins(account, tab);
  },
};

function spendCoins(account: Account, { rows, show, buy }: (typeof TABS)[number]) {
  const isWithinReach = ({ getType, price }: (typeof rows)[number]) => account.count(getType) >= price;
  if (!rows.some(isWithinReach)) return;
  const { gotInfo } = account.call<CoinShopStock>(show);
  for (const row of rows) {
    const isWanted = row.goodsType.startsWith('fragment') || account.count(row.goodsType) < row.goodsNum;
    if (gotInfo[row.id] || !isWithinReach(row) || !isWanted) continue;
    account.call(buy, { id: row.id });
    account.spend(EFFORT.goal);
  }
}
