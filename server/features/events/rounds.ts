/** Begins and closes the rounds of all timed events. */
import { type Keeper, keepers } from '../../core/Keeper';
import type { Player } from '../../player/Player';

function settleRounds(player: Player, now: number) {
  for (const { events = [] } of keepers()) for (const event of events) event.settle(player, now);
}

export const keeper: Keeper = {
  start: () => ({ rounds: {} }),
  // The day's login is counted after this, and so belongs to the new round.
  newDay: settleRounds,
  // Needed when a save is older than an event.
  catchUp: settleRounds,
};
