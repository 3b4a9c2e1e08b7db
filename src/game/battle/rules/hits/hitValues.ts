/** What one hit carries, and the rolls that decide how it lands. */
import type { HERO_OCCUPATION } from '../constants';
import type { BaseHero } from '../unit/BaseHero';

export enum IMMUNITY {
  NONE,
  PHYSICS,
  MAGIC,
}

export interface HitValues {
  hitedPhysics: number;
  hitedMagic: number;
  extraHitedPhysics: number;
  extraHitedMagic: number;
  /** A share of the victim's current health. */
  extraReduceHp: number;
  /** The hero classes that take the extra damage; empty for all. */
  extraHitedOccu: readonly HERO_OCCUPATION[];
  critical: boolean;
  isParry: boolean;
  immuneType: IMMUNITY;
}

export const emptyHit = (): HitValues => ({
  hitedPhysics: 0,
  hitedMagic: 0,
  extraHitedPhysics: 0,
  extraHitedMagic: 0,
  extraReduceHp: 0,
  extraHitedOccu: [],
  critical: false,
  isParry: false,
  immuneType: IMMUNITY.NONE,
});

/** What the unit's next hit carries: its skill's values where it has any, else its own damage. */
export const nextHitOf = ({ skillHitProp, live }: BaseHero): HitValues => ({
  ...skillHitProp,
  hitedPhysics: skillHitProp.hitedPhysics || live.physicsDamage,
  hitedMagic: skillHitProp.hitedMagic || live.magicDamage,
});

export function rollCritical(attacker: BaseHero, victim: BaseHero): boolean {
  const { critical, criticalF } = attacker.live;
  const resisted = victim.live.criticalResist * victim.levelGap.resistReducePre;
  return victim.battleController.dice.chance((critical - resisted) * criticalF);
}

export function rollDefences(hit: HitValues, victim: BaseHero): void {
  const { dice } = victim.battleController;
  hit.isParry = dice.chance(victim.parry);
  hit.immuneType = dice.chance(victim.immunePre) ? victim.immuneType : IMMUNITY.NONE;
}
