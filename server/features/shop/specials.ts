/** The general shop's first tab: one offer in each slot, at a discount, to be bought once. */
import { SECTIONS_PER_CHAPTER } from '#config/chapters';
import { roundOff } from '#config/numbers';
import { SPECIAL_SLOTS } from '#config/shops';
import { SHOP_DISCOUNTS, worth } from '#config/worth';
import type { ShopEntry } from '#game/data/records';
import { BuyType } from '#game/data/tables';
import { pick, type Random } from '../../core/dice';
import type { Call } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { distanceOf } from '../../player/campaign';
import { addDeed } from '../../player/deeds';
import { charge, grant } from '../../player/goods';
import { idleHours } from '../../player/idleIncome';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';
import { SOLD_OUT } from './restock';

const SHUT = {
  en: 'This slot is not open yet.',
  zh: '该栏位尚未解锁',
  tw: '該欄位尚未解鎖',
  id: 'Slot ini belum terbuka.',
};

export interface Special {
  goods: string;
  count: number;
  pay: 'diamond' | 'gold';
  /** The price of one piece. */
  price: number;
  isSold: boolean;
}

export function drawSpecials(player: Player, random: Random): Special[] {
  return SPECIAL_SLOTS.map(({ pay, lots }) => {
    const [goods, count] = pick(random, lots);
    const diamonds = worth(goods) * SHOP_DISCOUNTS.special;
    const price =
      pay === 'gold'
        ? roundOff(idleHours(player, 'gold', diamonds / (worth('hang_gold_2') / 2)))
        : Math.round(diamonds);
    return { goods, count, pay, price: Math.max(1, price), isSold: false };
  });
}

export function buySpecial({ player }: Call, slot: number) {
  requireUnlocked(player, 'shop');
  const [chapter, section] = SPECIAL_SLOTS[slot - 1].after;
  const special = player.specials.lots.at(slot - 1);
  if (!special || distanceOf(player) < (chapter - 1) * SECTIONS_PER_CHAPTER + section) refuse(SHUT);
  if (special.isSold) refuse(SOLD_OUT);
  charge(player, { [special.pay]: special.price * special.count });
  special.isSold = true;
  addDeed(player, 'shopBuy');
  return { rewards: grant(player, { [special.goods]: special.count }) };
}

export const specialRecords = (player: Player): ShopEntry[] =>
  player.specials.lots.map(({ goods, count, pay, price, isSold }, i) => ({
    uuid: i + 1,
    name: goods,
    num: count,
    buyType: pay === 'gold' ? BuyType.Gold : BuyType.Diamond,
    price,
    hasBuy: Number(isSold),
    remainCnt: Number(!isSold),
  }));
