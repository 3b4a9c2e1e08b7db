/** Numbers as the screens show them: short counts, attribute values, Roman numerals, values for texts. */
import { i18n } from './i18n';
import type { TextValues } from './wording';

const STARS_PER_TIER = 5;
const STAR_TIERS = 4;
const ROMAN_SIGNS = {
  M: 1000,
  CM: 900,
  D: 500,
  CD: 400,
  C: 100,
  XC: 90,
  L: 50,
  XL: 40,
  X: 10,
  IX: 9,
  V: 5,
  IV: 4,
  I: 1,
};

/** Writes a count as 99999, 100k, 9999k or 10M. */
export function formatNum(count: number) {
  if (count >= 10_000_000) return `${Math.floor(count / 1_000_000)}M`;
  if (count >= 100_000) return `${Math.floor(count / 1000)}k`;
  return String(count);
}

export function toDecimal1(value: number) {
  return cutDown(value, 10);
}

export function toDecimal2(value: number) {
  return cutDown(value, 100);
}

export function intToRoman(whole: number) {
  let numeral = '';
  let rest = whole;
  for (const [sign, value] of Object.entries(ROMAN_SIGNS)) {
    for (; rest >= value; rest -= value) numeral += sign;
  }
  return numeral;
}

/** `kind` is the `type` of the attribute's row: 1 a whole number, 2 a rate. */
export function showPropReal(value: number, kind: number) {
  if (kind === 1) return String(Math.round(value));
  return kind === 2 ? `${(value * 100).toFixed(2)}%` : value.toFixed(2);
}

export function getPropUnit(attribute: string) {
  return attribute === 'attackSpeed' ? i18n.t('COMMON_SECOND') : '';
}

/** Stars count in tiers of five, each with its own picture: 1 for up to five stars, 4 above fifteen. */
export function starTier(stars: number) {
  return Math.min(Math.max(Math.ceil(stars / STARS_PER_TIER), 1), STAR_TIERS);
}

/** The index, from 0, of the last lit star within its tier. */
export function formatShowStarCnt(stars: number) {
  return stars - 1 - (starTier(stars) - 1) * STARS_PER_TIER;
}

/** A list as the values "1", "2", … of a text. */
export function getDesParamsObj(list: readonly (string | number)[], prefix = '', suffix = ''): TextValues {
  return Object.fromEntries(list.map((value, index) => [index + 1, `${prefix}${value}${suffix}`]));
}

export function getStringByList(key: string, values: readonly number[]) {
  return i18n.t(key, getDesParamsObj(values.map(toDecimal2)));
}

/** Rounds to 15 digits first: 0.29 × 100 is 28.999999999999996 and would be cut to 0.28. */
function cutDown(value: number, factor: number) {
  return Math.floor(Number((value * factor).toPrecision(15))) / factor;
}
