/** The rows of packs, cards and shops. */
import { Data } from '../Data';
import { findRow, type Id } from './rows';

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

/** Diamonds for the next paid refresh; the last price holds from there on. */
export function getShopRefreshDiamond(shopType: Id, refreshesMade: number): number {
  const prices = findRow(Data.shopRefreshConfig, { id: shopType })?.diamondConsume ?? [];
  return prices[refreshesMade] || (prices.at(-1) ?? 0);
}
