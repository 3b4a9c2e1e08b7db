/** What the pinnacle's answers must look like before they are used. */
import { LADDER_LEADER, LADDER_PLACE } from '#game/data/pinnacleShapes';
import { ENEMY, side, troop } from '#game/data/recordShapes';
import type * as records from '#game/data/records';
import {
  amount,
  each,
  type Fields,
  listOf,
  mapOf,
  mark,
  optional,
  pairOf,
  recordWith,
  refine,
  rewards,
  spare,
  text,
  textOrNumber,
} from '#game/data/shapes';

const numbers = listOf(amount);
const optionalAmount = optional(amount);

const entries = listOf(
  recordWith<records.LadderEntry>({
    ...LADDER_LEADER,
    ...LADDER_PLACE,
    ...each(['power', 'speed', 'teamLevel'], amount),
  }),
);

export const STAGE_LIST = { rankInfo: entries, zones: numbers };

export const MATCHES: Fields<records.LadderMatches> = {
  ...each(['grade', 'level', 'rank'], optionalAmount),
  matches: entries,
  zones: numbers,
};

export const DEFENCE: Fields<records.PinnacleDefence> = {
  defend: optional(mapOf(optional(troop))),
  defendPet: optional(mapOf(amount)),
};

export const CHALLENGE: Fields<records.PinnacleChallenge> = {
  troop: spare(mapOf(optional(troop))),
  pvpPets: spare(mapOf(amount)),
  enemyPlayer: ENEMY.enemyPlayer,
  enemyTeam: refine(listOf(side), ({ length }) => length === 3),
};

const team = recordWith<records.ShownTeam>({
  t: troop,
  s: numbers,
  e: listOf(numbers),
  a: optional(listOf(mark)),
  p: amount,
});
const player = recordWith<records.MatchPlayer>({ u: optional(textOrNumber), h: textOrNumber, n: text, tg: amount });

const match = recordWith<records.MatchRecord>({
  s: player,
  e: player,
  d: optional(listOf(recordWith<records.MatchRound>({ w: mark, st: team, et: team }))),
  ...each(['fw', 'a'], mark),
  ...each(['c', 'ra'], amount),
});

export const MATCH_LIST = { list: optional(listOf(match)) };

export const MATCH_END: Fields<records.MatchEnd> = {
  ...each(['status', 'grade', 'level', 'rank', 'speed', 'ceil', 'rAdd', 'sAdd', 'hrAdd'], optionalAmount),
  flag: optional(mark),
  rewards: optional(rewards),
  scores: optional(pairOf(amount)),
  record: optional(match),
};

const WHO = { ...each(['uid', 'headImg'], textOrNumber), ...each(['teamLevel', 'zone'], amount), name: text };
const rankRow = recordWith<records.LadderRankRow>({ ...WHO, ...LADDER_PLACE, allRank: amount });

export const RANKS: Fields<records.LadderRanks> = { list: optional(listOf(rankRow)), myRank: optional(rankRow) };

export const STAGE_REWARDS: Fields<records.StageRewards> = {
  ...each(['maxGrade', 'maxLevel', 'maxRank'], amount),
  rankGot: mapOf(mark),
};

export const PROFILE: Fields<records.LadderProfile> = {
  ...WHO,
  zone: spare(amount),
  corpName: optional(text),
  speed: amount,
  troops: listOf(optional(team)),
};
