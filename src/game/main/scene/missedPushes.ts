/** Fetches what was pushed while the connection was down, since pushes aren't repeated. Open pages stay open. */
import { updateCorpsShow } from '#game/common/menu/guild';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isHasCorps } from '#game/data/lookups/corps';
import { declaredEntries, isAvailable } from '../home/entries/declared';

/** If this time has passed between two ticks, the device has slept, or the page was hidden. */
const SLEEP_SECONDS = 10;

/**
 * Returns a ticker that renews the push channel after a sleep, because a phone may lose it without noticing. A hidden
 * tab has the same long ticks, though its channel works. So the channel is renewed only once, when the ticks are
 * regular again.
 */
export function renewPushesAfterSleep() {
  let hasSlept = false;
  return (seconds: number) => {
    const sleeps = seconds >= SLEEP_SECONDS;
    if (hasSlept && !sleeps) Global.SocketItem?.renew();
    hasSlept = sleeps;
  };
}

/**
 * Fetches what only a push would have told. The answers also bring everything else that has changed, if the server
 * sends it.
 */
export function fetchMissedPushes() {
  // A guild may have admitted the player meanwhile. Before guilds are unlocked, nothing is fetched.
  if (isHasCorps() || Data.CorpsData.corpsRecommendList) updateCorpsShow({ quiet: true });
  for (const entry of declaredEntries.filter(isAvailable)) entry.fetchDot?.();
}
