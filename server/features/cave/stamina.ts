/** Stamina, which loots cost. It comes back up to a limit; videos and rewards may take it beyond. */
import { ENERGY } from '#config/energy';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { charge, countOf, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { privilege } from '../../player/privileges';
import { isUnlocked } from '../../player/unlocks';
import { NO_STAMINA } from './refusals';

declare module '../../player/Player' {
  interface FeatureState {
    /** When the wait for the next point began. At 0 it has lasted for ever: the cave opens with full stamina. */
    staminaSince: number;
  }
}

const REFILL_MS = ENERGY.refillSeconds * 1000;

const limitOf = (player: Player) => ENERGY.most + privilege(player, 'energy');
const missing = (player: Player) => (isUnlocked(player, 'cave') ? limitOf(player) - countOf(player, 'energy') : 0);

const staminaRecord = (player: Player, now: number) => ({
  energy: countOf(player, 'energy'),
  maxEnergy: limitOf(player),
  energyRemainSecond: missing(player) > 0 ? Math.max(1, secondsUntil(player.staminaSince + REFILL_MS, now)) : 0,
});

function refill(player: Player, now: number) {
  const room = missing(player);
  if (room <= 0) return;
  // A clock that was set back must not make the wait longer.
  const since = Math.min(player.staminaSince, now);
  const gained = Math.floor((now - since) / REFILL_MS);
  player.staminaSince = since + gained * REFILL_MS;
  grant(player, { energy: Math.min(gained, room) });
}

export function needStamina(player: Player, energy: number) {
  if (countOf(player, 'energy') < energy) refuse(NO_STAMINA);
}

export function spendStamina(player: Player, energy: number, now: number) {
  needStamina(player, energy);
  if (missing(player) <= 0) player.staminaSince = now;
  charge(player, { energy });
}

export const keeper: Keeper = {
  start: () => ({ staminaSince: 0 }),
  seed: (player, _d, { now }) => refill(player, now),
  records: staminaRecord,
  catchUp: refill,
};

export const handlers: Feature = {
  fast_fight_sync_energy: ({ player, now }) => staminaRecord(player, now),
};
