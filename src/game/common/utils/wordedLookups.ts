/** Lookups whose result is a text for the player. */
import { Data } from '#game/data/Data';
import { totalPower } from '#game/data/lookups/heroes';
import { findRow, type Id } from '#game/data/lookups/rows';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';

/** The level that a guild asks of newcomers, as a text. */
export function getCorpsJoinLimits(id: Id): string {
  const row = findRow(Data.corpsJoinLimitsConfig, { id }) ?? Data.corpsJoinLimitsConfig.at(0);
  return i18n.t('COMMON_LV', { 1: String(row?.teamLevel ?? 1) });
}

export const getTempScore = () => formatNum(totalPower());
