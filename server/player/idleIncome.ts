/** What the troop earns on patrol. */
import { IDLE, idleProduction } from '#config/idle';
import { campaignPosition } from '#game/rules/campaign';
import type { Player } from './Player';

/** Seconds of idle income that wait to be collected. */
export function idleSeconds(player: Player, now: number): number {
  return Math.min(Math.max(Math.floor((now - player.idleSince) / 1000), 0), IDLE.limitHours * 3600);
}

/** Gold and experience that patrolling brings where the player stands. */
export function hourlyIncome({ barrier }: Pick<Player, 'barrier'>) {
  const { track, map, section } = campaignPosition(barrier);
  return idleProduction(track, map, section);
}

/** The gold or experience of some `hours` where the player stands: what a voucher, a trial or a mine pays. */
export function idleHours(player: Player, goods: 'gold' | 'exp', hours: number): number {
  return Math.floor(hourlyIncome(player)[goods] * hours);
}
