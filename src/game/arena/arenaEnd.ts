/** The report of an arena fight. */
import type { ArenaScores } from '#game/data/records';
import { amount, each, spare } from '#game/data/shapes';
import { END_FIELDS, type EndFields, type FightEnd } from '#game/fight/requests/endReport';
import { ServerMsg } from '#game/network/ServerMsg';

export const ARENA_END = {
  url: ServerMsg.arena_fight_end,
  fields: { ...END_FIELDS, ...each(['preScore', 'gotScore', 'opponentPreScore', 'opponentGotScore'], spare(amount)) },
} satisfies FightEnd<EndFields & ArenaScores>;
