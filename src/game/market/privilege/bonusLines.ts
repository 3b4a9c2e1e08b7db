/** The bonuses of a privilege level as lines of text. */
import { Data } from '#game/data/Data';
import { findRow } from '#game/data/lookups/rows';
import { PrivilegeAddType, type PrivilegeKind } from '#game/data/tables';
import { formatNum, getDesParamsObj } from '#game/i18n/numberFormat';
import type { TextValues } from '#game/i18n/wording';
import { privilegeValue } from '#game/rules/offers';

export interface BonusLine {
  key: string;
  values: TextValues;
}

/** The lines of a level. One is left out if the level lacks one of its values, or if all of them are 0. */
export function bonusLines(level: number): BonusLine[] {
  return Data.valdorAddAttrConfig.flatMap(({ hide, displayType, key }) => {
    const values = displayType.flatMap((kind) => privilegeValue(Data.valdorAddTypeConfig[level], kind) ?? []);
    if (hide || values.length < displayType.length || !values.some(Boolean)) return [];
    return { key, values: getDesParamsObj(values.map((value, index) => formatted(displayType[index], value))) };
  });
}

function formatted(kind: PrivilegeKind, value: number) {
  const isShare = findRow(Data.valdorDisplayRuleConfig, { id: PrivilegeAddType[kind] })?.displayNum;
  // Rounded down to a tenth. The small addition makes up for rounding errors in the product.
  return isShare ? Math.floor(value * 1000 + 1e-6) / 10 : formatNum(value);
}
