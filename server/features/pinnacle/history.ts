/** The last matches of each account, attacks and defences alike. */
import type { MatchRecord } from '#game/data/records';
import { clientDate } from '../../core/clock';
import { rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';

/** `at` is of the server's clock. Older matches were kept with the client's date, as they are sent. */
export type Match = Omit<MatchRecord, 'c'> & { at: number };

declare module '../../world/World' {
  interface Documents {
    /** An account's matches by uid, the newest first. They are too large for the account, which each request copies. */
    pinnacleHistory: { matches: (Match | MatchRecord)[] };
  }
}

const KEPT = 20;

const matchesOf = (world: World, uid: number) => world.get('pinnacleHistory', uid)?.matches ?? [];

export const recordsOf = (world: World, uid: number) => matchesOf(world, uid).map(recordOf);

export function recordOf(match: Match | MatchRecord): MatchRecord {
  if ('c' in match) return match;
  const { at, ...record } = match;
  return { ...record, c: clientDate(at) };
}

/** Computer players, and the stand-ins of deleted accounts, keep no matches. */
export function keepMatch(world: World, uid: number, match: Match | MatchRecord) {
  if (uid < 0 || rivalOf(uid)) return;
  world.put('pinnacleHistory', uid, { matches: [match, ...matchesOf(world, uid)].slice(0, KEPT) });
}
