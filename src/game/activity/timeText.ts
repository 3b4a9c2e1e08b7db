/** What a tile says about time: when its mode opens, when the next round or season begins, or that it has no end. */
import { visitMarkOf } from '#game/common/modes';
import { ACTIVITY_UUID } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { formatTime, formatTimeUnit } from '#game/i18n/timeFormat';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** 0 once the player has been told that the mode is open. */
export const secondsUntilOpening = (uuid: ACTIVITY_UUID) => (visitMarkOf(uuid) ? 0 : (Data.FuncOpenCD[uuid] ?? 0));

export function timeTextOf(uuid: ACTIVITY_UUID) {
  const wait = secondsUntilOpening(uuid);
  if (wait > 0) return i18n.t('KF_JDC_56', { 1: Math.floor(wait / DAY), 2: Math.ceil((wait % DAY) / HOUR) });
  if (uuid === ACTIVITY_UUID.ABYSS)
    return i18n.t('HERO_BUFF_52') + formatTime((Data.AbyssData.valid ?? 0) * 1000, true);
  const hasSeason = uuid === ACTIVITY_UUID.ARENA && Data.ArenaData.countdown;
  return hasSeason ? seasonLine() : i18n.t('COMMON_ACTIVITY_TIME_NOLIMIT');
}

function seasonLine() {
  const { type, seasonGrade = 0, countdown = 0 } = Data.ArenaData;
  const values = { 1: seasonGrade, 2: formatTimeUnit(countdown * 1000, true) };
  return i18n.t(type === 0 ? 'HERO_BUFF_309' : 'HERO_BUFF_263', values);
}
