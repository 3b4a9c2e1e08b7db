/** Prices, and the rows of packs, cards and shops. */
import { platform } from '#game/platform/Platform';
import { Data } from '../Data';
import { Global } from '../Global';
import { findRow, type Id } from './rows';

/** Callers offer a price of 0 for free; this keeps every pack a purchase until the store has named its prices. */
const PRICE_UNKNOWN = 99999;
const MICROS = 1_000_000;

export const isVip = () => (Data.VipData.v ?? 0) > 0;
export const getPayCfgByPid = (productKey: Id) => findRow(Data.commodityConfig, { productKey });
export const getFirstRechargeCfgById = (id: Id) => findRow(Data.firstRechargeConfig, { id });
export const getTimeLimitTriggersById = (id: Id) => findRow(Data.timeLimitTriggersConfig, { id });
export const getShopSlotUnlockCfgBySlot = (id: Id) => findRow(Data.specialSalesConfig, { id });
export const getCardBuyCfgSByCycle = (cycle: Id) => findRow(Data.smallMonthConfig, { cycle });
export const getCardBuyCfgBByCycle = (cycle: Id) => findRow(Data.bigMonthConfig, { cycle });
export const getTimeLimitPackage2sById = (uuid: Id) => findRow(Data.timeLimitPackage2sConfig, { uuid });
export const getPayGoodChoicesById = (uuid: Id) => findRow(Data.payGoodChoicesConfig, { uuid });
export const getDaliyConfigByBuyId = (buyID: Id) => findRow(Data.dailyConfig, { buyID });

export function getPriceById(productKey: Id): number {
  if (!Global.isTW) return getPayCfgByPid(productKey)?.commodityPrice ?? 0;
  if (Global.shopProductConf.length === 0) return PRICE_UNKNOWN;
  const amount = findRow(Global.shopProductConf, { productKey })?.priceAmountMicros ?? 0;
  return platform.os === 'ios' ? amount : amount / MICROS;
}

export function getPriceLabById(productKey: Id): string {
  if (Global.isTW) return findRow(Global.shopProductConf, { productKey })?.formattedPrice ?? '-';
  const row = getPayCfgByPid(productKey);
  return row ? `￥${row.commodityPrice}` : '-';
}

/** Diamonds for the next paid refresh; the last price holds from there on. */
export function getShopRefreshDiamond(shopType: Id, refreshesMade: number): number {
  const prices = findRow(Data.shopRefreshConfig, { id: shopType })?.diamondConsume ?? [];
  return prices[refreshesMade] || (prices.at(-1) ?? 0);
}
