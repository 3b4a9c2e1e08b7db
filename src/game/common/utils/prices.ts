/** What a product costs in real money: by the configuration, or by the edition's store. */
import { Global } from '#game/data/Global';
import { getPayCfgByPid } from '#game/data/lookups/purchases';
import { findRow, type Id } from '#game/data/lookups/rows';
import { platform } from '#game/platform/Platform';

/** The price of everything until the store has named its prices: at 0, callers would offer it for free. */
const PRICE_UNKNOWN = 99999;
const MICROS = 1_000_000;
/** As in "Rp 1.599.000,00" and "NT$3,290.00", which have to be read on a small button. */
const CENTS_AFTER_THOUSANDS = /([.,\s]\d{3})[.,]00(?!\d)/;

export function getPriceById(productKey: Id): number {
  if (!Global.isTW) return getPayCfgByPid(productKey)?.commodityPrice ?? 0;
  if (Global.shopProductConf.length === 0) return PRICE_UNKNOWN;
  const amount = findRow(Global.shopProductConf, { productKey })?.priceAmountMicros ?? 0;
  return platform.os === 'ios' ? amount : amount / MICROS;
}

export function getPriceLabById(productKey: Id): string {
  if (Global.isTW) {
    const price = findRow(Global.shopProductConf, { productKey })?.formattedPrice;
    return price?.replace(CENTS_AFTER_THOUSANDS, '$1') ?? '-';
  }
  const row = getPayCfgByPid(productKey);
  return row ? `￥${row.commodityPrice}` : '-';
}

/** 29.99 - 9.98 is 20.009999999999998 in JavaScript, and 8.98 * 10 is 89.80000000000001. */
export const roundToCents = (amount: number) => Number(amount.toFixed(2));
