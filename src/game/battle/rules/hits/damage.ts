/** The arithmetic of a hit: how much it takes and how far it pushes. Nothing is rounded. */
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';
import { type HitValues, IMMUNITY } from './hitValues';

/** With both resistances this high a unit takes no damage. */
const INVULNERABLE = 100;

/** The two numbers that float up from a hit; together they are its damage. */
export interface Damage {
  base: number;
  extra: number;
}

export const isInvulnerable = ({ live }: BaseHero) =>
  live.physicsResist >= INVULNERABLE && live.magicResist >= INVULNERABLE;

/** Changes `hit`: what an immunity stops becomes 0 there, and stays 0 when the damage is worked out again. */
export function getDamage(victim: BaseHero, hit: HitValues, attacker: BaseHero): Damage {
  return workOut(victim, hit, attacker, attacker.poInvincible);
}

/** What a hit would take from the victim, for a skill that steals life. Piercing does not count here. */
export function getEnemyDamageHp(attacker: BaseHero, hit: HitValues, victim: BaseHero): number {
  const { base, extra } = workOut(victim, hit, attacker, false);
  return base + extra;
}

function workOut(victim: BaseHero, hit: HitValues, attacker: BaseHero, pierces: boolean): Damage {
  if (!pierces && isInvulnerable(victim)) return { base: 0, extra: 0 };
  if (!pierces) applyImmunity(hit);
  const { live: offence } = attacker;
  const { live: defence } = victim;
  const kept = victim.levelGap.resistReducePre;
  const through = (penetration: number, resist: number) =>
    pierces ? 1 : Math.max(0, Math.min(1, 1 + penetration - resist * kept));
  const physics = through(
    offence.physicsPenetration * offence.physicsPenetrationF,
    defence.physicsResist * defence.physicsResistF,
  );
  const magic = through(
    offence.magicPenetration * offence.magicPenetrationF,
    defence.magicResist * defence.magicResistF,
  );
  const mitigated = (physical: number, magical: number) =>
    Math.max(0, physical * physics) + Math.max(0, magical * magic);

  const main = mitigated(hit.hitedPhysics, hit.hitedMagic) * (1 + Math.max(0, defence.additionalHurt));
  const takesExtra = pierces || hit.extraHitedOccu.length === 0 || hit.extraHitedOccu.includes(victim.heroOccu);
  const extra = takesExtra ? mitigated(hit.extraHitedPhysics, hit.extraHitedMagic) : 0;
  const cap = attackValue(offence) * attacker.extraReduceHpMax;
  const percentage = Math.max(0, Math.min(hit.extraReduceHp * victim.heroHp, cap));
  const factor = finalFactor(victim, hit, attacker);
  return { base: main * factor, extra: (extra + percentage) * factor };
}

export function getDamageHp(victim: BaseHero, hit: HitValues, attacker: BaseHero): number {
  const { base, extra } = getDamage(victim, hit, attacker);
  return base + extra;
}

export function getRepelDistance(victim: BaseHero, { live, levelGap }: BaseHero): number {
  const resist = victim.live.repelResist * victim.live.repelResistF * victim.levelGap.resistReducePre;
  const force = 1 + live.repelEffectPre * live.repelEffectPreF - resist;
  return Math.max(0, live.repelNum * force * (1 + victim.additionalRepelPer) * levelGap.repelReducePre);
}

export const getPetRepelDistance = (victim: BaseHero, distance: number) =>
  Math.max(0, distance * (1 - victim.live.repelResist));

function applyImmunity(hit: HitValues): void {
  if (hit.immuneType === IMMUNITY.PHYSICS) hit.hitedPhysics = hit.extraHitedPhysics = 0;
  if (hit.immuneType === IMMUNITY.MAGIC) hit.hitedMagic = hit.extraHitedMagic = 0;
}

function finalFactor(victim: BaseHero, hit: HitValues, attacker: BaseHero): number {
  const softened = victim.live.hurtResist * victim.levelGap.resistReducePre;
  return (
    (hit.critical ? Math.max(1, 1 + attacker.live.criticalHurt - softened) : 1) *
    (1 + attacker.live.damageF) *
    Math.max(0, 1 - victim.live.reduceDamegeF) *
    attacker.levelGap.damageReducePre *
    (hit.isParry ? 1 - victim.parryHurt : 1)
  );
}
