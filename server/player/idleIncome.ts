/** What the troop earns on patrol. */
import { IDLE, idleProduction } from '#config/idle';
import { campaignPosition } from '#game/rules/campaign';
import type { Player } from './Player';

/** Seconds of idle income that wait to be collected. */
export function idleSeconds(player: Player, now: number): number {
  return Math.min(Math.max(Math.floor((now - player.idleSince) / 1000), 0), IDLE.limitHours * 3600);
}

/** Gold or experience for so many hours in the player's chapter: what a voucher, a trial or a mine pays. */
export function idleHours(player: Player, goods: 'gold' | 'exp', hours: number): number {
  const { track, map } = campaignPosition(player.barrier);
  return Math.floor(idleProduction(track, map)[goods] * hours);
}
