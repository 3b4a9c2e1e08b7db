/** Stamina, which raids cost. It refills up to a limit; videos and rewards may raise it further. */
import { ENERGY } from '#config/energy';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { charge, countOf } from '../../player/goods';
import type { Player } from '../../player/Player';
import { privilege } from '../../player/privileges';
import { refill } from '../../player/refill';
import { isUnlocked } from '../../player/unlocks';
import { NO_STAMINA } from './refusals';

declare module '../../player/Player' {
  interface FeatureState {
    /** When the next point is due; 0 while none is. */
    staminaAt: number;
  }
}

const REFILL_MS = ENERGY.refillSeconds * 1000;
/** A time so long ago that the cave opens with full stamina. */
const LONG_AGO = 1;

const limitOf = (player: Player) => ENERGY.most + privilege(player, 'energy');
const isRefilling = (player: Player) => isUnlocked(player, 'cave') && countOf(player, 'energy') < limitOf(player);

const staminaRecord = (player: Player, now: number) => ({
  energy: countOf(player, 'energy'),
  maxEnergy: limitOf(player),
  energyRemainSecond: isRefilling(player) ? Math.max(1, secondsUntil(player.staminaAt, now)) : 0,
});

function refillStamina(player: Player, now: number) {
  if (!isUnlocked(player, 'cave')) return;
  const stamina = { goods: 'energy', limit: limitOf(player), periodMs: REFILL_MS };
  player.staminaAt = refill(player, stamina, player.staminaAt, now);
}

export function spendStamina(player: Player, energy: number, now: number) {
  if (countOf(player, 'energy') < energy) refuse(NO_STAMINA);
  charge(player, { energy });
  refillStamina(player, now);
}

export const keeper: Keeper = {
  start: () => ({ staminaAt: LONG_AGO }),
  records: staminaRecord,
  catchUp: refillStamina,
};

export const handlers: Feature = {
  fast_fight_sync_energy: ({ player, now }) => staminaRecord(player, now),
};
