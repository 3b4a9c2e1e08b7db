/** The start and the end of a fight, in every mode. */
import type { Troop } from '#game/data/records';
import type { Call } from '../core/Feature';
import { refuseSilently } from '../core/Refusal';
import { addDeed } from './deeds';
import type { Player } from './Player';
import { couldHaveWon, type Opposition } from './plausibility';
import { requireOwnTroops, troopHeroes } from './troops';

/** When a fight began, and with which heroes. */
export interface StartedFight {
  since: number;
  heroes: number[];
}

/** The most fights that wait for a report. It may come late, after a lost connection or from another device. */
const MOST_UNREPORTED = 5;
const MOST_REMEMBERED = 10;

/** Notes that a fight has begun. `fight_update` does it for the main troop; other modes pass all their teams. */
export function beginFight(player: Player, now: number, ...troops: Troop[]): StartedFight {
  requireOwnTroops(player, ...troops);
  const fight = { since: now, heroes: troops.flat().filter(Boolean) };
  player.fights = [fight, ...player.fights].slice(0, MOST_UNREPORTED);
  return fight;
}

/** What a mode keeps from a start that costs something until the fight ends. */
export interface PaidStart {
  fight?: StartedFight;
  /** Earlier fights that are paid for, and that another device may still report. The newest first. */
  unreported?: StartedFight[];
  /** True until the enemy is shown anew: a start whose answer was lost may be repeated, and is paid only once. */
  isRepeatable: boolean;
}

export const unpaidStart = (): PaidStart => ({ isRepeatable: false });

/** Call it after `beginFight`: it pays for that fight. */
export function payStart({ fights }: Player, start: PaidStart, pay: () => void) {
  if (!start.isRepeatable) {
    pay();
    start.unreported = paidFights(start).slice(0, MOST_UNREPORTED);
  }
  Object.assign(start, { fight: fights.at(0), isRepeatable: true });
}

/** The fights that a report may belong to, the newest first. */
export const paidFights = ({ fight, unreported = [] }: PaidStart) => (fight ? [fight, ...unreported] : unreported);

/** Like `endFight`, but only for the fights that `start` has noted as paid. There has to be one. */
export function endPaidFight(call: Call, start: PaidStart, opposition: Opposition) {
  const end = endFight(call, opposition, { among: paidFights(start) });
  if (start.fight?.since === end.fight?.since) {
    delete start.fight;
    start.isRepeatable = false;
  }
  start.unreported = start.unreported?.filter(({ since }) => since !== end.fight?.since);
  return end;
}

/**
 * Refuses a report that comes again. A device that has missed the answer sends it once more, perhaps much later: it
 * must not end another fight. Short fights often go exactly alike, so only the time of its end tells one from another.
 */
export function refuseRepeated({ player, form }: Call<'endedAt'>) {
  if (form.optional('endedAt') === undefined) return;
  const endedAt = form.int('endedAt', 0, Number.MAX_SAFE_INTEGER);
  if (player.reports.includes(endedAt)) refuseSilently('Booked already.');
  return endedAt;
}

export function bookReport(call: Call) {
  const { player } = call;
  const endedAt = refuseRepeated(call);
  if (endedAt !== undefined) player.reports = [endedAt, ...player.reports].slice(0, MOST_REMEMBERED);
}

interface Report {
  /** The fights that the report may belong to, the newest first; by default all that have no report. */
  among?: StartedFight[];
  isClaimed?: boolean;
}

/** Whether that fight can have been won as the form's log says. */
export function isBelieved(
  { player, form, now }: Call<'check'>,
  { since, heroes }: StartedFight,
  opposition: Opposition,
) {
  // A clock that was set back meanwhile tells nothing about the fight's length.
  const seconds = now < since ? Number.POSITIVE_INFINITY : (now - since) / 1000;
  return couldHaveWon({ troop: troopHeroes(player, heroes), seconds, check: form.optional('check') }, opposition);
}

/**
 * Ends the newest fight that could have gone as the form says, so that it can be won only once. The log is the form's
 * `check`. `flag` goes into the answer: 1 tells the client that its win was not believed.
 */
export function endFight(
  call: Call<'check' | 'win'>,
  opposition: Opposition,
  { among = call.player.fights, isClaimed = call.form.flag('win') }: Report = {},
): { isWon: boolean; flag: number; fight?: StartedFight } {
  const { player } = call;
  bookReport(call);
  const won = isClaimed ? among.find((fight) => isBelieved(call, fight, opposition)) : undefined;
  const fight = won ?? among.at(0);
  if (fight) {
    player.fights = player.fights.filter(({ since }) => since !== fight.since);
    addDeed(player, 'fight');
  }
  return { isWon: won !== undefined, flag: Number(isClaimed && !won), fight };
}
