/** What is stored about the arena for each account, and when its seasons begin and end. */
import { ARENA_SCORE, arenaRankRewards } from '#config/arena';
import type { Troop } from '#game/data/records';
import { DAY_MS, dayOf, HOUR_MS, runOf, startOfDay } from '../../core/calendar';
import type { Player } from '../../player/Player';

declare module '../../player/Player' {
  interface FeatureState {
    arena: SeasonState & {
      /** The best badge ever, and those whose rewards are claimed. */
      bestBadge: number;
      claimed: number[];
      today: ReturnType<typeof newDayCounts>;
      hasNewRecord: boolean;
      /** Until one is saved, the main troop defends. */
      defence: { troop: Troop; pet: number };
    };
  }
}

interface SeasonState {
  season: number;
  score: number;
  /** Attacks and rewards are settled up to this time; 0 before the season's first fight. */
  settledAt: number;
}

/** The time of day at which the ranking is settled. On a season's last day this ends the season. */
export const SETTLEMENT_MS = 22 * HOUR_MS;

export const newDayCounts = () => ({ fights: 0, changes: 0, exchanges: 0, packs: 0 });

export const newSeason = (now: number): SeasonState => ({
  season: seasonAt(now).number,
  score: ARENA_SCORE.start,
  settledAt: 0,
});

export function seasonAt(now: number) {
  const { number, startsAt, endsAt, nextAt } = runOf('arenaSeason', now);
  const closesAt = endsAt - DAY_MS + SETTLEMENT_MS;
  return { number, startsAt, closesAt, nextAt, isRunning: now < closesAt };
}

/** Each account counts the seasons from the one in which it was made. */
export const seasonCount = ({ arena, createdAt }: Player) => Math.max(1, arena.season - seasonAt(createdAt).number + 1);

export const nextSettlement = (now: number) => startOfDay(dayOf(now - SETTLEMENT_MS) + 1) + SETTLEMENT_MS;

export const isRanked = ({ arena }: Player) => arena.settledAt > 0;

/**
 * Whether the player has fought in any season. Those who never reached the second badge in earlier seasons count as
 * new.
 */
export const hasFought = (player: Player) => isRanked(player) || player.arena.bestBadge > 1;

export const badgeOf = (score: number) => arenaRankRewards.findLast(({ fraction }) => score >= fraction)?.id ?? 1;

export function addPoints({ arena }: Player, change: number) {
  arena.score += change;
  arena.bestBadge = Math.max(arena.bestBadge, badgeOf(arena.score));
}

export const claimableBadges = ({ arena }: Player) =>
  arenaRankRewards.filter(
    ({ id, rewardType }) => rewardType.length > 0 && id <= arena.bestBadge && !arena.claimed.includes(id),
  );
