/** Uses every scroll, summons with spare diamonds, joins soul stones, and buys what is cheap among the specials. */
import { configFile } from '#config/index';
import { FRAGMENTS_PER_CARD, worth } from '#config/worth';
import { BuyType, ShopBox } from '#game/data/tables';
import type { Account } from '../Account';
import { shopEntry } from '../growing';
import { effort } from '../habits';
import type { Habit } from '.';

const [DRAW, TEN_DRAWS, SPECIAL] = [effort(2, 2), effort(3, 7), effort(3)];
/** This many diamonds are not spent on summons, but kept for quick patrols. */
const SPARE_DIAMONDS = 250;
/** The player buys no goods of which he already has this many times the amount on offer. */
const HEAP = 10;

export const habit: Habit = {
  name: 'shop',
  beforeLeaving: buySpecials,
  grow(account) {
    const before = account.played;
    const spare = () => account.shown.diamond - SPARE_DIAMONDS;
    while (account.count('legendScroll') > 0 || spare() >= worth('legendScroll')) {
      const b10 = account.count('legendScroll') >= 10;
      account.call('shop_buy', { uuid: ShopBox.LegendRecruit, b10 });
      account.spend(b10 ? TEN_DRAWS : DRAW);
    }
    while (account.hasUnlocked('artifacts') && account.count('jewel') > 0) {
      account.call('shop_buy', { uuid: ShopBox.Wish });
      account.spend(DRAW);
    }
    const cnt = Math.floor(account.count('soulStone3') / FRAGMENTS_PER_CARD);
    if (cnt > 0) {
      account.call('backpack_exchange', { type: 'soulStone3', cnt });
      account.spend(DRAW);
    }
    return account.played > before;
  },
};

/**
 * Buys scrolls, which are cheaper here, and for gold all goods of which the player has less than `HEAP` allows. The
 * first offer is bought even if too little gold is left for the next level, since a quest asks for it.
 */
function buySpecials(account: Account) {
  if (!account.hasUnlocked('shop')) return;
  const { level } = account.shown.teamInfo;
  const nextLevel = configFile.teamGrades.find((row) => row.level === level + 1)?.costGold ?? 0;
  for (const { id, unlockingNum } of configFile.specialSales) {
    const { name = '', remainCnt, buyType, price = 0, num = 0 } = shopEntry(account, id);
    if (!remainCnt || account.player.barrier.id <= unlockingNum) continue;
    const isForGold = buyType === BuyType.Gold;
    const isWanted = isForGold ? account.count(name) < HEAP * num : name === 'legendScroll';
    const purse = isForGold ? account.shown.gold - (id === 1 ? 0 : nextLevel) : account.shown.diamond;
    if (!isWanted || purse < price * num) continue;
    account.call('shop_buy', { uuid: id });
    account.spend(SPECIAL);
  }
}
