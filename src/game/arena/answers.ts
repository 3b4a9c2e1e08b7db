/** What the arena's answers must look like before they are used. */
import { rankedPlayer } from '#game/data/playerShapes';
import { ENEMY, troop } from '#game/data/recordShapes';
import type { ArenaFight, ArenaFightSide, ArenaLadder, ArenaOffer } from '#game/data/records';
import {
  amount,
  each,
  type Fields,
  listOf,
  mapOf,
  mark,
  optional,
  recordWith,
  spare,
  text,
  textOrNumber,
} from '#game/data/shapes';

export const LADDER: Fields<ArenaLadder> = { myRank: rankedPlayer, list: listOf(rankedPlayer) };

export const OFFER: Fields<ArenaOffer> = {
  ...ENEMY,
  ...each(['score', 'fightCost', 'refreshCost'], spare(amount)),
  match: optional(amount),
};

const side = recordWith<ArenaFightSide>({
  ...each(['u', 'h'], textOrNumber),
  ...each(['tg', 'p', 'ps', 's'], amount),
  n: text,
  crops: optional(text),
  t: troop,
  st: listOf(amount),
  es: listOf(listOf(amount)),
  td: mapOf(mark),
});

export const FIGHTS = {
  record: optional(listOf(recordWith<ArenaFight>({ c: amount, w: mark, d: mark, m: side, o: side }))),
};
