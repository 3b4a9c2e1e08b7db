/** What was pushed while the line was down, nobody repeats. Asking for it leaves all pages as they are. */
import { updateCorpsShow } from '#game/common/menu/guild';
import { CorpStatus } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { isHasCorps } from '#game/data/lookups/corps';
import { declaredEntries, isAvailable } from '../home/entries/declared';

/** The answers also bring what else fell due meanwhile, if the server sends that with any answer. */
export function fetchMissedPushes() {
  // Anybody else would only get other guilds to choose from, under the finger.
  const hasApplied = Data.CorpsData.corpsRecommendList?.some(({ status }) => status === CorpStatus.Applied);
  if (isHasCorps() || hasApplied) updateCorpsShow({ quiet: true });
  for (const entry of declaredEntries.filter(isAvailable)) entry.fetchDot?.();
}
