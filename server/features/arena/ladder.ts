/** A season's ranking of real and computer players, and the points that a fight moves. */
import { ARENA_SCORE } from '#config/arena';
import { LAST_DISTANCE } from '#config/par';
import type { ArenaLadder } from '#game/data/records';
import { HOUR_MS } from '../../core/calendar';
import type { Player } from '../../player/Player';
import { playerCardOf, rankedPlayers } from '../../world/cards';
import type { Ranking } from '../../world/Ranking';
import type { Rival } from '../../world/rivals';
import type { World } from '../../world/World';
import { isRanked, seasonAt } from './state';

const LISTED = 50;
/** The rank of everybody behind the last place that is counted. The client shows it as "999+". */
const UNCOUNTED_RANK = 1000;
/** The strongest computer player gains this many points in a season, the weakest fewer than a newcomer's first wins. */
const MOST_GAINED = 1300;
/** How late in the season the laziest computer player has its first fight. */
const RIVAL_LATEST_HOURS = 6;

/** A computer player's score, which rises by the hour. Nothing before its first fight. */
export function rivalScore({ d, zeal }: Pick<Rival, 'd' | 'zeal'>, time: number): number | undefined {
  const { startsAt, closesAt } = seasonAt(time);
  const hours = Math.floor((Math.min(time, closesAt) - startsAt) / HOUR_MS);
  if (hours < RIVAL_LATEST_HOURS * (1 - zeal)) return undefined;
  const gain = MOST_GAINED * (d / LAST_DISTANCE) ** 0.85 * (0.75 + zeal / 2);
  return ARENA_SCORE.start + Math.round((gain * hours * HOUR_MS) / (closesAt - startsAt));
}

export const ladderAt = (world: World, time: number) =>
  world.ranking(`arena ${seasonAt(time).number}`, (rival) => rivalScore(rival, time));

/** The player's rank, 0 for none. */
export const rankIn = (ladder: Ranking, player: Player) =>
  isRanked(player) ? (ladder.rankOf(player.uid) ?? UNCOUNTED_RANK) : 0;

export function shownLadder(world: World, player: Player, now: number): Partial<ArenaLadder> {
  const ladder = ladderAt(world, now);
  const card = playerCardOf(world, player.uid);
  const myRank = card && { ...card, rank: rankIn(ladder, player), score: player.arena.score };
  return { myRank, list: rankedPlayers(world, ladder, LISTED) };
}

export interface Duellists<T> {
  attacker: T;
  defender: T;
}

/**
 * The points that each side gains or loses. Beating a higher player brings more, and nobody falls below the starting
 * score.
 */
export function pointsMoved(scores: Duellists<number>, { isWon }: { isWon: boolean }): Duellists<number> {
  const lead = (scores.defender - scores.attacker) * (isWon ? 1 : -1);
  const gain = Math.min(
    ARENA_SCORE.most,
    Math.max(ARENA_SCORE.least, ARENA_SCORE.even + lead / ARENA_SCORE.gapPerPoint),
  );
  const loss = -gain * ARENA_SCORE.lossShare;
  const change = (score: number, points: number) => Math.max(ARENA_SCORE.start, score + Math.round(points)) - score;
  return {
    attacker: change(scores.attacker, isWon ? gain : loss),
    defender: change(scores.defender, (isWon ? loss : gain) * ARENA_SCORE.defenceShare),
  };
}
