/** Fetches what was pushed while the line was down, since pushes aren't repeated. Open pages stay as they are. */
import { updateCorpsShow } from '#game/common/menu/guild';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { isHasCorps } from '#game/data/lookups/corps';
import { declaredEntries, isAvailable } from '../home/entries/declared';

/** The ticks of a page that is awake never lie so far apart. */
const SLEEP_SECONDS = 10;

/**
 * Returns a ticker that renews the push channel after the device has slept, because a phone may lose it without
 * noticing. In a hidden tab the ticks are as far apart, but the channel works. So this waits until they come regularly
 * again, and renews the channel once.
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
