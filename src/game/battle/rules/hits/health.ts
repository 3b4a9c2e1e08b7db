/** Every gain and loss of health goes through here. */
import { SPECIEL_BOSS } from '#game/data/Const';
import { HIT_RECORD } from '../contract';
import type { NumberEvent } from '../events';
import type { BaseHero } from '../unit/BaseHero';
import { bookHealing, bookLoss, recordHit } from './accounts';
import { type Damage, getDamage, isInvulnerable } from './damage';
import type { HitValues } from './hitValues';

type NumberLook = Omit<NumberEvent, 'type' | 'unit' | 'amount'>;

/** Health may fall below 0: the unit dies at its next check. An infinite or NaN value would make it immortal. */
export function setHeroHp(unit: BaseHero, value: number): void {
  if (!Number.isFinite(value) || unit.isDead) return;
  unit.heroHp = Math.min(value, unit.heroTotalHp);
  unit.tell('healthChanged');
}

export function floatNumber(unit: BaseHero, amount: number, look?: NumberLook): void {
  if (amount !== 0) unit.battleController.emit({ type: 'number', unit, amount, ...look });
}

export function floatDamage(unit: BaseHero, { base, extra }: Damage, look?: NumberLook): void {
  floatNumber(unit, -base, look);
  floatNumber(unit, -extra, { isExtra: true });
}

/** The shield takes what it can; the rest costs health. */
export function loseHealth(unit: BaseHero, damage: number): void {
  const shield = Math.max(0, unit.additionalHp);
  if (shield > 0) unit.additionalHp -= damage;
  setHeroHp(unit, unit.heroHp - Math.max(0, damage - shield));
  if (unit.heroId !== SPECIEL_BOSS.BOSS2) unit.skillController?.updateBloodLossPer(damage / unit.heroTotalHp);
}

/** A unit has one shield: a new one takes the place of the old. */
export function setShield(unit: BaseHero, amount: number): void {
  if (unit.isDead) return;
  unit.additionalHp = amount;
  unit.tell('shieldSet');
}

export const healingFactor = (healer: BaseHero, { live }: BaseHero) =>
  (1 + healer.live.cureEffect) * (1 + live.heal) * live.RecoveryF;

/** The whole amount is shown and counted, even beyond the maximum. The statistics credit it to the healer. */
export function gainHealth(unit: BaseHero, amount: number, healer: BaseHero, look?: NumberLook): void {
  if (!unit.isInPlay) return;
  setHeroHp(unit, unit.heroHp + amount);
  unit.tell('healed');
  floatNumber(unit, amount, look);
  bookHealing(healer, amount);
}

/** Called once a second. */
export function regenerate(unit: BaseHero): void {
  const { lifeRecovery, heal, RecoveryF } = unit.live;
  const amount = lifeRecovery * (1 + heal) * unit.heroTotalHp * RecoveryF;
  if (amount > 0) gainHealth(unit, amount, unit);
}

/** Life steal: heals the thief by a share of the damage. */
export function suckHp(thief: BaseHero, damage: number, victim: BaseHero): void {
  const { sucking, cureEffect, heal, RecoveryF } = thief.live;
  if (!(sucking > 0 && damage > 0 && thief.isInPlay)) return;
  const amount = damage * sucking * (1 + cureEffect) * (1 + heal) * RecoveryF;
  gainHealth(thief, amount, thief);
  recordHit(victim, HIT_RECORD.STOLEN, amount, thief);
}

/** Damage without a knockback, as buffs deal it over time. */
export function reduceHpOnly(unit: BaseHero, hit: HitValues, source: BaseHero): void {
  if (!unit.isInPlay) return;
  unit.tell('drained');
  const damage = getDamage(unit, hit, source);
  floatDamage(unit, damage);
  loseHealth(unit, damage.base + damage.extra);
  bookLoss(unit, damage.base + damage.extra, source);
}

/** A fixed amount that no resistance lessens; the caller books it. */
export function reduceHpNoResist(unit: BaseHero, amount: number): void {
  if (!(amount > 0 && unit.isInPlay) || isInvulnerable(unit)) return;
  floatNumber(unit, -amount);
  loseHealth(unit, amount);
}
