/** The five tabs of the general shop: what each sells, for which money, and what opens it. */

import {
  getActiveUnlockKey,
  getActiveUnlockValue,
  getUnlockDesc,
  isFunctionUnlock,
  isFuncUnlock,
} from '#game/common/utils/unlocks';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getActivityCfgByUUId, getBarrierCfgByMap } from '#game/data/lookups/campaign';
import { UnlockKind } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import type { Endpoint, OfferPayment } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';

/** The modes that open a tab. */
export enum FUNCTION_ID {
  ABYSS = 3,
  ARENA = 4,
  PVP = 7,
}
/** The guild is no mode: this is its row of the unlock table. */
const CORPS_FUNCTION_ID = 11;

export interface ShopTab {
  caption: string;
  refresh: Endpoint<OfferPayment>;
  videoType: string;
}

/** Sells the rows of a table for the coins of a mode. */
export interface CoinShop extends ShopTab {
  coin: string;
  table: 'arenaShopsConfig' | 'abyssShopsConfig' | 'corpsHuntingShopsConfig' | 'pinnacleShopsConfig';
  opensWith: number;
  show: string;
  buy: Endpoint<`id=${number}`>;
  clock: string;
}

export const SPECIALS: ShopTab = {
  caption: 'SHOP_SALE',
  refresh: ServerMsg.shop_refresh_hero,
  videoType: 'shopRefresh',
};

const endpoints = (mode: 'arena' | 'abyss' | 'corps_hunting' | 'pinnacle') => ({
  show: ServerMsg[`${mode}_shop_show`],
  buy: ServerMsg[`${mode}_shop_buy`],
  refresh: ServerMsg[`${mode}_shop_refresh`],
});

export const COIN_SHOPS: readonly CoinShop[] = [
  {
    caption: 'HERO_BUFF_255',
    coin: 'arenaCoin',
    table: 'arenaShopsConfig',
    opensWith: FUNCTION_ID.ARENA,
    clock: 'updateArenaShop',
    videoType: 'arena_shop_refresh',
    ...endpoints('arena'),
  },
  {
    caption: 'HERO_BUFF_284',
    coin: 'abyss',
    table: 'abyssShopsConfig',
    opensWith: FUNCTION_ID.ABYSS,
    clock: 'updateAbyssShop',
    videoType: 'abyss_shop_refresh',
    ...endpoints('abyss'),
  },
  {
    caption: 'LEGION_82',
    coin: 'legionCoin',
    table: 'corpsHuntingShopsConfig',
    opensWith: CORPS_FUNCTION_ID,
    clock: 'updateCorpsShop',
    videoType: 'legion_shop_refresh',
    ...endpoints('corps_hunting'),
  },
  {
    caption: 'KF_JDC_22',
    coin: 'valdorCurrency',
    table: 'pinnacleShopsConfig',
    opensWith: FUNCTION_ID.PVP,
    clock: 'updatePvpShop',
    videoType: 'ares_shop_refresh',
    ...endpoints('pinnacle'),
  },
];

/** The tabs from left to right. */
export const SHOP_TABS: readonly ShopTab[] = [SPECIALS, ...COIN_SHOPS];

export const isCoinShop = (tab?: ShopTab): tab is CoinShop => tab !== undefined && tab !== SPECIALS;

export function isTabOpen(tab: ShopTab): boolean {
  if (!isCoinShop(tab)) return true;
  const uuid = tab.opensWith;
  if (uuid === CORPS_FUNCTION_ID) return isFuncUnlock(uuid);
  if (Data.PlayerData.clientData[Const.UNLOCK_ACTIVITY + uuid]) return true;

  const mode = getActivityCfgByUUId(uuid);
  if (!mode) return false;
  const { unlockingCondition: kind, unlockingNum } = mode;
  const needed =
    kind === UnlockKind.StagePassed ? getBarrierCfgByMap(unlockingNum[0], unlockingNum[1], 1)?.id : unlockingNum;
  return needed !== undefined && isFunctionUnlock(kind, needed) && (Data.FuncOpenCD[uuid] ?? 1) <= 0;
}

/** What a locked tab answers to a tap. */
export function lockedText({ opensWith }: CoinShop): string {
  if ((Data.FuncOpenCD[opensWith] ?? 0) > 0) return i18n.t('HERO_BUFF_360');
  if (opensWith === CORPS_FUNCTION_ID) return getUnlockDesc(opensWith);
  const mode = getActivityCfgByUUId(opensWith);
  if (!mode) return i18n.t('HERO_BUFF_360');
  const key = getActiveUnlockKey(mode.unlockingCondition);
  return key && i18n.t(key, getActiveUnlockValue(mode.unlockingCondition, mode.unlockingNum));
}
