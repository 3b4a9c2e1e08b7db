/** The start and the end of a fight, in every mode. */
import type { Troop } from '#game/data/records';
import type { Call } from '../core/Feature';
import { did } from './deeds';
import type { Player } from './Player';
import { couldHaveWon, type Opposition } from './plausibility';
import { needOwnTroops, troopHeroes } from './troops';

/** `fight_update` does this for the main troop. A mode with troops of its own calls it with all of them. */
export function beginFight(player: Player, now: number, ...troops: Troop[]) {
  needOwnTroops(player, ...troops);
  player.fight = { since: now, heroes: troops.flat().filter(Boolean) };
}

/** What a mode keeps of a start that costs something, until its fight ends. */
export interface PaidStart {
  /** Kept here, so that a win can still be reported after fights elsewhere. */
  fight: Player['fight'];
  /** Until the enemy is shown anew: a start whose answer was lost may be tried again, and is paid once. */
  isRepeatable: boolean;
}

export const notPaid = (): PaidStart => ({ fight: { since: 0, heroes: [] }, isRepeatable: false });

/** Follows `beginFight`. */
export function payStart({ fight }: Player, start: PaidStart, pay: () => void) {
  if (!start.isRepeatable) pay();
  Object.assign(start, { fight, isRepeatable: true });
}

/** Ahead of `endFight`. Says whether there was such a start. */
export function takePaidStart(player: Player, start: PaidStart): boolean {
  if (!start.fight.since) return false;
  player.fight = start.fight;
  Object.assign(start, notPaid());
  return true;
}

/**
 * Ends the fight under way, so that it can be won only once. The log is the form's `check`.
 * `flag` goes into the answer: 1 tells the client that its win was not believed.
 */
export function endFight(
  { player, form, now }: Call,
  opposition: Opposition,
  isClaimed = form.flag('win'),
): { isWon: boolean; flag: number } {
  const { since, heroes } = player.fight;
  player.fight = { since: 0, heroes: [] };
  if (since) did(player, 'fight');
  // A clock that was set back meanwhile tells nothing about the fight's length.
  const seconds = now < since ? Number.POSITIVE_INFINITY : (now - since) / 1000;
  const troop = troopHeroes(player, heroes);
  const isWon = isClaimed && since > 0 && couldHaveWon({ troop, seconds, check: form.optional('check') }, opposition);
  return { isWon, flag: Number(isClaimed && !isWon) };
}
