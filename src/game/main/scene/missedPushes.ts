/** Fetches what was pushed while the line was down, since pushes aren't repeated. Open pages stay as they are. */
import { updateCorpsShow } from '#game/common/menu/guild';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isHasCorps } from '#game/data/lookups/corps';
import { declaredEntries, isAvailable } from '../home/entries/declared';

/** The ticks of a page that is awake never lie so far apart. */
const SLEEP_SECONDS = 10;

/**
 * Gives a ticker. A phone that sleeps may lose the push line without being told. The beat of a hidden tab is as slow, but its
 * line lives: so this waits until the beat is back, and renews the line once.
 */
export function renewPushesAfterSleep() {
  let hasSlept = false;
  return (seconds: number) => {
    const sleeps = seconds >= SLEEP_SECONDS;
    if (hasSlept && !sleeps) Global.SocketItem?.renew();
    hasSlept = sleeps;
  };
}

/** The answers also bring what else fell due meanwhile, if the server sends that with any answer. */
export function fetchMissedPushes() {
  // A guild may have let the player in meanwhile. Before guilds are unlocked there is nothing to ask for.
  if (isHasCorps() || Data.CorpsData.corpsRecommendList) updateCorpsShow({ quiet: true });
  for (const entry of declaredEntries.filter(isAvailable)) entry.fetchDot?.();
}
