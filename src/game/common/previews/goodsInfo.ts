/** The name and description of a kind of goods, and how many of it the player owns. */

import { getFragmentInfo, numberAfter } from '#game/data/goodsKey';
import { getArtifactInfoById } from '#game/data/lookups/artifacts';
import { getGoodsInfoByType, getGoodsNum } from '#game/data/lookups/goods';
import { getHeroDataById, getHeroInfoById } from '#game/data/lookups/heroes';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import { heroOfGoods, voucherOf } from '../cells/goodsLook';

export interface GoodsInfo {
  name: string;
  description: string;
  owned: string;
}

/** Takes a base key. Where its row is missing the key itself stands in for the name. */
export function goodsInfo(key: string): GoodsInfo {
  const heroId = heroOfGoods(key);
  const fragment = getFragmentInfo(key);
  if (heroId !== undefined) {
    const name = nameOf(getHeroInfoById(heroId), key);
    if (fragment) return { ...goodsRowInfo(key, name), name };
    const description = i18n.t('GOODS_DESCRIBE_4', { 1: name, 2: name });
    return { name, description, owned: String(getHeroDataById(heroId)?.card ?? 0) };
  }
  const voucher = voucherOf(key);
  if (voucher) {
    const [name, description] =
      voucher.kind === 'exp' ? ['GOODS_WOPIN_10', 'GOODS_DESCRIBE_20'] : ['GOODS_WOPIN_11', 'GOODS_DESCRIBE_16'];
    const values = { 1: voucher.hours };
    const owned = formatNum(getGoodsNum(key));
    return { name: i18n.t(name, values), description: i18n.t(description, values), owned };
  }
  if (fragment?.occu) return goodsRowInfo(key, i18n.t(`COMMON_HERO_OCCU_${fragment.occu}`));
  if (key.includes('special')) {
    return { name: nameOf(getArtifactInfoById(numberAfter('special', key)), key), description: '', owned: '0' };
  }
  return goodsRowInfo(key);
}

/** `subject` fills the placeholder of the row's description. */
export function goodsRowInfo(key: string, subject?: string): GoodsInfo {
  const row = getGoodsInfoByType(key);
  return {
    name: nameOf(row, key),
    description: row ? i18n.t(row.description, subject ? { 1: subject } : undefined) : '',
    owned: formatNum(getGoodsNum(key)),
  };
}

const nameOf = (row: { name: string } | undefined, key: string) => (row ? i18n.t(row.name) : key);
