/** How the arena takes part in what all features share, such as new days and records. */
import { ARENA_SCORE } from '#config/arena';
import { Const } from '#game/data/Const';
import { secondsUntil } from '../../core/calendar';
import type { Keeper } from '../../core/Keeper';
import type { Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';
import { ladderAt, rivalScore } from './ladder';
import { settle } from './settlement';
import {
  addPoints,
  badgeOf,
  claimableBadges,
  newDayCounts,
  newSeason,
  nextSettlement,
  seasonAt,
  seasonCount,
} from './state';
import { ticketFields, ticketPack } from './tickets';

export const keeper: Keeper = {
  opens: ['arena'],
  products: [ticketPack],
  catchUp: settle,

  start: (now) => ({
    arena: {
      ...newSeason(now),
      bestBadge: 1,
      claimed: [],
      today: newDayCounts(),
      hasNewRecord: false,
      defence: { troop: [0, 0, 0, 0, 0], pet: 0 },
    },
  }),

  newDay({ arena }) {
    arena.today = newDayCounts();
  },

  receive: {
    arenaDefence(player, { season, change }) {
      if (season === player.arena.season) addPoints(player, change);
      player.arena.hasNewRecord = true;
    },
  },

  records: (player, now) => ({ arenaInfo: arenaRecord(player, now) }),

  /**
   * A preset has the points of an average computer player with the same progress, and has claimed the rewards for them.
   */
  seed(player, d, { now, world }) {
    if (!isUnlocked(player, 'arena')) return;
    const { arena, clientData } = player;
    Object.assign(arena, newSeason(now), { settledAt: now });
    addPoints(player, (rivalScore({ d, zeal: 0.5 }, now) ?? ARENA_SCORE.start) - ARENA_SCORE.start);
    ladderAt(world, now).set(player.uid, arena.score);
    arena.claimed = claimableBadges(player).map(({ id }) => id);
    clientData[Const.ARENA_ACTIVITY_RECORD] = seasonCount(player);
    clientData[Const.ARENA_ACTIVITY_BADGE_RECORD] = arena.bestBadge;
  },
};

export function arenaRecord(player: Player, now: number) {
  const { score, bestBadge, claimed, hasNewRecord, defence } = player.arena;
  const { isRunning, closesAt, nextAt } = seasonAt(now);
  return {
    countdown: secondsUntil(isRunning ? closesAt : nextAt, now),
    type: Number(isRunning),
    seasonGrade: seasonCount(player),
    score,
    dayCountDown: secondsUntil(nextSettlement(now), now),
    arenaGrade: badgeOf(score),
    grade: bestBadge,
    rankRewardGot: Object.fromEntries(claimed.map((id) => [id, 1])),
    arenaDot: Number(claimableBadges(player).length > 0),
    recordDot: Number(hasNewRecord),
    defendTroop: defence.troop,
    defendPet: { 1: defence.troop.some(Boolean) ? defence.pet : player.pet, 2: 0, 3: 0, 4: 0, 5: 0 },
    ...ticketFields(player, now),
  };
}
