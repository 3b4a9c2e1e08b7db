/** Fills the store from the login answer, the one whole picture of the player. */
import { Data } from './Data';
import { warnMissing } from './missing';
import { emptyTroop } from './playerState';
import type { EnvConf, LoginAnswer } from './records';
import { LOGIN_PLACES, valueBefore } from './recordTable';
import { isGiven, isRecord, mapOf, mend, mended, type Shape, text } from './shapes';

const envConf: Shape<EnvConf> = mapOf(text);

/**
 * Stores an answer and says true; one that lacks what the game cannot be played without changes nothing. What else it
 * lacks, or what cannot be read, stays as it was, or empty. Raises no event.
 */
export function storeLoginAnswer(answer: unknown): answer is LoginAnswer {
  if (!isRecord(answer)) return false;
  // Here some values stand elsewhere than in later answers and in the store.
  const { tower, smithyPackageDot: spDot, rankInfo: rankData } = answer;
  const given = { ...Object(tower), spDot, rankData, ...answer };
  const next: Record<string, unknown> = {};

  for (const place of LOGIN_PLACES) {
    const { key, shape, name, isField, isLater } = place;
    if (isLater && !isGiven(given[key])) continue;
    const record = next[name] ?? Data[name];
    const before = valueBefore(place, record);
    const { gaps, faults } = mended;
    const value = mend(shape, given[key], before);
    if (mended.gaps > gaps && key in given) mended.gapsIn.add(key);
    const fits = shape(value);
    if (!fits || mended.faults > faults) warnMissing('readable value in the login answer', key);
    if (fits) next[name] = isField ? { ...Object(record), [key]: value } : value;
    else if (!isLater) return false;
  }

  Object.assign(Data, next, { rankCfg: answer.rankConfig, envConf: mend(envConf, answer.envConf, null) });
  Data.ArenaSaveTroop = Data.ArenaData.defendTroop ?? emptyTroop();
  return true;
}
