/** The server's calendar. Daily limits begin anew when the day changes. */

/** The day changes at midnight of this time zone, in hours east of UTC. */
const UTC_OFFSET_HOURS = 0;
const HOUR_MS = 3_600_000;

/** A number that grows by one each day. */
export function dayOf(now: number): number {
  return Math.floor((now / HOUR_MS + UTC_OFFSET_HOURS) / 24);
}
