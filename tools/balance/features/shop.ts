/** Takes the free boxes, and others by video at the end; reads every scroll, summons with spare diamonds, joins soul stones. */
import { configFile } from '#config/index';
import { FRAGMENTS_PER_CARD, worth } from '#config/worth';
import { BuyType, ShopBox } from '#game/data/tables';
import type { Account } from '../Account';
import { waitFor } from '../growing';
import { SECONDS as EVERYWHERE } from '../habits';
import type { Habit } from '.';

const SECONDS = { box: 5, draw: 8, ten: 20, special: 6 };
/** Kept for quick patrols. */
const SPARE_DIAMONDS = 250;
/** So many lots of the same. */
const HEAP = 10;
const FREE_BOXES = [
  ['goldBox', ShopBox.Gold],
  ['diamondBox', ShopBox.Diamond],
  ['expBox', ShopBox.Exp],
  ['epicRecruit', ShopBox.EpicRecruit],
] as const;

const entryOf = ({ shown }: Account, uuid: number) => shown.shop.shopList?.find((entry) => entry.uuid === uuid) ?? {};

export const habit: Habit = {
  atLogin: (account) => claimBoxes(account),
  beforeLeaving(account) {
    claimBoxes(account, { byVideo: true });
    buySpecials(account);
  },
  grow(account) {
    const before = account.played;
    const spare = () => account.shown.diamond - SPARE_DIAMONDS;
    while (account.count('legendScroll') > 0 || spare() >= worth('legendScroll')) {
      const b10 = account.count('legendScroll') >= 10;
      account.call('shop_buy', { uuid: ShopBox.LegendRecruit, b10 });
      account.spend(b10 ? SECONDS.ten : SECONDS.draw);
    }
    while (account.hasUnlocked('artifacts') && account.count('jewel') > 0) {
      account.call('shop_buy', { uuid: ShopBox.Wish });
      account.spend(SECONDS.draw);
    }
    const cnt = Math.floor(account.count('soulStone3') / FRAGMENTS_PER_CARD);
    if (cnt > 0) {
      account.call('backpack_exchange', { type: 'soulStone3', cnt });
      account.spend(SECONDS.draw);
    }
    return account.played > before;
  },
};

function claimBoxes(account: Account, { byVideo = false } = {}) {
  for (const [place, uuid] of FREE_BOXES) {
    while (waitFor(account, place) === 0) {
      const { firstFree = 0, remainCnt = 0 } = entryOf(account, uuid);
      if (firstFree === 0 && !(byVideo && remainCnt > 0)) break;
      account.call('shop_buy', { uuid, useVideo: true });
      account.spend(firstFree > 0 ? SECONDS.box : SECONDS.box + EVERYWHERE.video);
    }
  }
}

/** The first lot, for the quest; scrolls, which are cheaper here; and for gold whatever it has no heap of. */
function buySpecials(account: Account) {
  if (!account.hasUnlocked('shop')) return;
  const { level } = account.shown.teamInfo;
  const nextLevel = configFile.teamGrades.find((row) => row.level === level + 1)?.costGold ?? 0;
  for (const { id, unlockingNum } of configFile.specialSales) {
    const { name = '', remainCnt, buyType, price = 0, num = 0 } = entryOf(account, id);
    if (!remainCnt || account.player.barrier.id <= unlockingNum) continue;
    const isForGold = buyType === BuyType.Gold;
    const isWanted = isForGold ? account.count(name) < HEAP * num : name === 'legendScroll';
    const purse = isForGold ? account.shown.gold - (id === 1 ? 0 : nextLevel) : account.shown.diamond;
    if (!isWanted || purse < price * num) continue;
    account.call('shop_buy', { uuid: id });
    account.spend(SECONDS.special);
  }
}
