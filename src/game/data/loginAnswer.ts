/** Fills the store from the login answer, the only one with all of the player's records. */
import { Data } from './Data';
import { warnMissing } from './missing';
import { emptyTroop } from './playerState';
import type { EnvConf, LoginAnswer } from './records';
import { LOGIN_PLACES, valueBefore } from './recordTable';
import { isGiven, isRecord, mapOf, Notes, type Shape, text } from './shapes';

const envConf: Shape<EnvConf> = mapOf(text);

/**
 * Stores a login answer, and returns whether it could. One that lacks what the game needs changes nothing. Any other
 * value that is missing or unreadable stays as it was, or empty; `gaps` gets the keys with such parts. Raises no event.
 */
export function storeLoginAnswer(answer: unknown, gaps = new Set<string>()): answer is LoginAnswer {
  if (!isRecord(answer)) return false;
  // Here some values stand elsewhere than in later answers and in the store.
  const { tower, smithyPackageDot: spDot, rankInfo: rankData } = answer;
  const given = { ...Object(tower), spDot, rankData, ...answer };
  const next: Record<string, unknown> = {};

  for (const place of LOGIN_PLACES) {
    const { key, shape, name, isField, isLater } = place;
    if (isLater && !isGiven(given[key])) continue;
    const record = next[name] ?? Data[name];
    const notes = new Notes();
    const value = shape(given[key], valueBefore(place, record), notes);
    if (key in given && notes.hasGaps) gaps.add(key);
    if (notes.hasFaults || notes.isUnusable) warnMissing('readable value in the login answer', key);
    if (!notes.isUnusable) next[name] = isField ? { ...Object(record), [key]: value } : value;
    else if (!isLater) return false;
  }

  Object.assign(Data, next, { rankCfg: answer.rankConfig, envConf: envConf(answer.envConf, null, new Notes()) });
  Data.ArenaSaveTroop = Data.ArenaData.defendTroop ?? emptyTroop();
  return true;
}
