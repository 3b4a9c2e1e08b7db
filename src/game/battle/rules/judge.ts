/** What ends a fight, and whether it is won. A mode may bring a rule of its own. */
import { CAMP } from './constants';
import type { Outcome } from './contract';
import type { Fight } from './Fight';

export type Decision = Omit<Outcome, 'seconds'>;

/** Asked after every step; gives nothing while the fight goes on. */
export type Judge = (fight: Fight) => Decision | undefined;

/** When the time is up, the player has lost. When both sides fall at once, the player has won. */
export const lastSideStanding: Judge = (fight) => {
  if (fight.timeLeft <= 0) return { win: false, reason: 'timeUp' };
  if (!fight.isStanding(CAMP.OTHER)) return { win: true, reason: 'wipeOut' };
  return fight.isStanding(CAMP.MINE) ? undefined : { win: false, reason: 'wipeOut' };
};
