/** The last matches of each account, attacks and defences alike. */
import type { MatchRecord } from '#game/data/records';
import { rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';

declare module '../../world/World' {
  interface Documents {
    /** By uid, the newest first. Too large for the account, which is copied at every request. */
    pinnacleHistory: { matches: MatchRecord[] };
  }
}

const KEPT = 20;

export const matchesOf = (world: World, uid: number) => world.get('pinnacleHistory', uid)?.matches ?? [];

/** Computer players, and the stand-ins of deleted accounts, keep none. */
export function keepMatch(world: World, uid: number, record: MatchRecord) {
  if (uid < 0 || rivalOf(uid)) return;
  world.put('pinnacleHistory', uid, { matches: [record, ...matchesOf(world, uid)].slice(0, KEPT) });
}
