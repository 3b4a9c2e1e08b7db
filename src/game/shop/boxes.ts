/** The six boxes of the summoning shop, and where the store keeps what each of them shows. */

import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { VIDEO_SLOT } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import { expectRow, findRow } from '#game/data/lookups/rows';
import type { DrawCounter, ShopEntry } from '#game/data/records';
import { BuyType, ShopBox } from '#game/data/tables';

/** A box that is claimed for nothing or for a video. */
export interface FreeBox {
  uuid: ShopBox;
  /** The index of the box's wait in `ADCDList`. */
  slot: number;
  videoType: string;
}

export interface Gift extends FreeBox {
  /** The number by which `ShopDCGetView` knows the gift. */
  kind: number;
  amounts: 'rewardGoldNum' | 'rewardDiamondNum' | 'rewardExpNum';
  text: string;
}

export interface Draw {
  uuid: ShopBox;
  /** The index of the row in `shopConfig` that holds the bonuses. */
  row: number;
  counters: Record<'points' | 'need' | 'bonus' | 'untilLegendary', DrawCounter>;
  texts: Record<'guarantee' | 'tip', string>;
}

export interface PaidDraw extends Draw {
  /** The scrolls or orbs that pay for a draw in place of diamonds. */
  token: { goods: string; buyType: BuyType };
  ten: { buyType: 'buyType10' | 'aBuyType10'; price: 'price10' | 'aPrice10' };
  shortage: Record<'title' | 'offer', string>;
}

// biome-ignore format: a table
export const GIFTS: readonly Gift[] = [
  { uuid: ShopBox.Gold, slot: VIDEO_SLOT.goldBox, videoType: 'shop_goldBox', kind: 1, amounts: 'rewardGoldNum', text: 'HERO_BUFF_231' },
  { uuid: ShopBox.Diamond, slot: VIDEO_SLOT.diamondBox, videoType: 'shop_diamondBox', kind: 2, amounts: 'rewardDiamondNum', text: 'HERO_BUFF_230' },
  { uuid: ShopBox.Exp, slot: VIDEO_SLOT.expBox, videoType: 'shop_rareBox', kind: 3, amounts: 'rewardExpNum', text: 'HERO_BUFF_232' },
];

const RECRUIT_TEXTS = { guarantee: 'HERO_BUFF_233', tip: 'HERO_BUFF_234' };

export const EPIC_RECRUIT: Draw & FreeBox = {
  uuid: ShopBox.EpicRecruit,
  slot: VIDEO_SLOT.epicRecruit,
  videoType: 'shop_epicBox',
  row: 4,
  counters: { points: 'eTriggerCnt', need: 'eTriggerNeed', bonus: 'eTriggerIdx', untilLegendary: 'eCountdown' },
  texts: RECRUIT_TEXTS,
};

export const LEGEND_RECRUIT: PaidDraw = {
  uuid: ShopBox.LegendRecruit,
  row: 2,
  counters: { points: 'triggerBoxCnt', need: 'triggerNeed', bonus: 'triggerIdx', untilLegendary: 'lCountdown' },
  texts: RECRUIT_TEXTS,
  token: { goods: 'legendScroll', buyType: BuyType.Scroll },
  ten: { buyType: 'buyType10', price: 'price10' },
  shortage: { title: 'HERO_BUFF_565', offer: 'HERO_BUFF_561' },
};

export const WISH: PaidDraw = {
  uuid: ShopBox.Wish,
  row: 5,
  counters: { points: 'aTriggerBoxCnt', need: 'aTriggerNeed', bonus: 'aTriggerIdx', untilLegendary: 'aCountdown' },
  texts: { guarantee: 'HERO_BUFF_458', tip: 'HERO_BUFF_459' },
  token: { goods: 'jewel', buyType: BuyType.Orb },
  ten: { buyType: 'aBuyType10', price: 'aPrice10' },
  shortage: { title: 'HERO_BUFF_566', offer: 'HERO_BUFF_562' },
};

/** The state of a box. One that the server has not sent counts as used up. */
export const getBoxDataById = (uuid: ShopBox): ShopEntry => findRow(Data.ShopData.shopList, { uuid }) ?? {};

export const getBoxConfigById = (uuid: ShopBox) => expectRow('shop box', Data.shopConfig, { uuid });

export const amountOf = ({ uuid, amounts }: Gift) => getBoxDataById(uuid)[amounts]?.[0] ?? 0;

/** The next bonus of a draw's progress bar. */
export function bonusOf({ row, counters }: Draw): GoodsEntry | undefined {
  const { additionalType = [], additionalNum = [] } = Data.shopConfig.at(row) ?? {};
  const index = Data.ShopData[counters.bonus] ?? 0;
  return additionalType[index] ? { icon: additionalType[index], num: additionalNum[index] } : undefined;
}

export type DrawCount = 1 | 10;

/** The price that the button of a draw shows. */
export function costOf({ uuid, token, ten }: PaidDraw, count: DrawCount) {
  const shop = Data.ShopData;
  const { buyType, price = 0 } =
    count === 10 ? { buyType: shop[ten.buyType], price: shop[ten.price] } : getBoxDataById(uuid);
  const goods = buyType === token.buyType ? token.goods : 'diamond';
  return { goods, price, enough: price <= getGoodsNum(goods) };
}
