/** The holiday's round, and its gifts for hunts. */
import { TREASURE_MAP } from '#config/holiday';
import { configFile } from '#config/index';
import { rewardsOfRow } from '#game/rules/rewards';
import { TimedEvent } from '../../player/events';
import { sumOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { newRing } from './ring';

export const HOLIDAY: TimedEvent = new TimedEvent({
  name: 'holiday',
  calendar: 'holiday',
  unlock: 'holiday',
  daily: ['missions', 'online', 'topUps'],
  lapses: [TREASURE_MAP],
  onBegin: (player) => Object.assign(player, { holidayRing: newRing() }),
  owed: (player, at) => sumOf(...reachedGifts(player, at).map(rewardsOfRow)),
});

function unclaimedGifts(player: Player, at: number) {
  const taken = HOLIDAY.taken(player, 'gifts', at);
  return configFile.practiceScoreRewards.filter(({ id }) => !taken[id]);
}

export const reachedGifts = (player: Player, at: number) =>
  unclaimedGifts(player, at).filter(({ score }) => score <= player.holidayRing.score);

/** The present round of gifts. The next one begins when all its gifts are claimed; the last one stays. */
export const giftRound = (player: Player, at: number) =>
  (unclaimedGifts(player, at)[0] ?? configFile.practiceScoreRewards.at(-1))?.round ?? 1;
