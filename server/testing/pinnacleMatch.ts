/** A match on the pinnacle for tests, without the fighting. */
import type * as records from '#game/data/records';
import type { TestClient } from './TestClient';
import { wonLog } from './wonLog';

const STANDING = new Array(15).fill(1);

export const ownTeams = (client: TestClient) =>
  Object.values(client.call<records.PinnacleDefence>('pinnacle_defend_show').defend ?? {}).flat();

/** Starts a match against that player, or the best on offer, and gives the function that reports it. */
export function challenge(client: TestClient, uid?: number, troop = ownTeams(client)) {
  const find = () => client.call<records.LadderMatches>('pinnacle_match').matches;
  let matches = find();
  for (let tries = 0; uid && tries < 99 && !matches.some((entry) => entry.uid === uid); tries++) matches = find();
  const idx = uid ? matches.findIndex((entry) => entry.uid === uid) : 0;
  const { enemyTeam } = client.call<records.PinnacleChallenge>('pinnacle_fight_show', { idx });
  client.call('pinnacle_fight_start', { idx, troop });
  const check = wonLog(enemyTeam.flatMap(({ heroes }) => heroes));
  const end = (record: number[], more = {}, seconds = 120) => {
    client.passTime(seconds);
    const fields = { idx, u: matches[idx].uid, record, alive: STANDING, eAlive: STANDING, check };
    return client.send<records.MatchEnd>('pinnacle_fight_end', {
      win: record.filter(Boolean).length > 1,
      ...fields,
      ...more,
    });
  };
  return { opponent: matches[idx], enemyTeam, end };
}
