/** Known maps, and the requests of a fight in the cave, for its tests and the tour. */
import type { MineEnemy, MineRecord, Side } from '#game/data/records';
import type { Place } from '../features/cave/state';
import { distanceOf } from '../player/campaign';
import type { Player } from '../player/Player';
import type { TestClient } from './TestClient';
import { wonLog } from './wonLog';

export const FIRST_CAVE = 101;

/** A map of just these caves, from the lowest place up and with ids from `FIRST_CAVE`; no mine is at work. */
export function withCaves(player: Player, ...caves: (Pick<Place, 'type'> & Partial<Place>)[]) {
  const places = caves.map((cave, slot) => ({ id: FIRST_CAVE + slot, slot, d: distanceOf(player), ...cave }));
  Object.assign(player.cave, { layout: 1, places, digs: [], lastId: FIRST_CAVE + caves.length });
}

/** The fields that claim a win over this side, after enough time for it. */
export function winFields(client: Pick<TestClient, 'passTime'>, { heroes }: Side) {
  client.passTime(30);
  return { win: true, check: wonLog(heroes) };
}

/** Scouts, and starts the fight for the mine of that account. Gives the cave's id and its defenders. */
export function setOutToLoot(looter: TestClient, uid: number) {
  looter.call<MineRecord>('cave_refresh');
  const id = looter.player.cave.places.find(({ holder }) => holder?.uid === uid)?.id;
  if (!id) throw new Error('The search has not found that mine.');
  const { enemyTeam, num = 0 } = looter.call<MineEnemy>('cave_mine_show', { id });
  looter.call('cave_mine_check', { id, hero: looter.player.troop });
  return { id, defenders: enemyTeam[0], num };
}
