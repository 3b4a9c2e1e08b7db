/** What a hit does to a unit: numbers, lost health, statistics, reflected damage and the knockback. */
import type { Bullet } from '../Bullet';
import { CAMP, HERO_STATE } from '../constants';
import { HIT_RECORD } from '../contract';
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';
import { bookLoss, bookPetLoss, type PetSource } from './accounts';
import { getDamage, getPetRepelDistance, getRepelDistance } from './damage';
import { floatDamage, floatNumber, loseHealth, reduceHpNoResist, suckHp } from './health';
import { type HitValues, rollDefences } from './hitValues';

export interface UnitBlow {
  attacker: BaseHero;
  hitedProp: HitValues;
  /** Set for a hit by a projectile, which has already given the attacker the stolen life. */
  bullet?: Bullet;
}

export interface PetBlow extends PetSource {
  /** The damage, which nothing lessens. */
  hit: number;
  /** The knockback before resistance. */
  repel: number;
  effect?: string;
}

export function takeHit(unit: BaseHero, blow: UnitBlow): void {
  if (!unit.isInPlay) return;
  const { attacker, hitedProp, bullet } = blow;
  const { critical: isCritical } = hitedProp;
  unit.changeState(HERO_STATE.REPEL);
  const { hitEffect: effect } = attacker.heroInfo;
  unit.battleController.emit({ type: 'struck', unit, attacker, effect, isCritical });
  // A melee unit that is struck by hand passes its armed debuffs on to the attacker.
  if (!bullet && unit.heroInfo.attackRange <= 0) unit.skillController?.handOverOnContact(attacker);

  rollDefences(hitedProp, unit);
  const parts = getDamage(unit, hitedProp, attacker);
  const isSkill = (hitedProp.hitedPhysics || hitedProp.hitedMagic) > attackValue(attacker.base);
  floatDamage(unit, parts, { isSkill });
  if (unit.isOnHook && unit.camp === CAMP.MINE) {
    unit.shrugOff();
    return;
  }

  const damage = parts.base + parts.extra;
  if (!bullet) suckHp(attacker, damage, unit);
  loseHealth(unit, damage);
  bookLoss(unit, damage, attacker);
  const reflected = damage * unit.live.rebound * unit.live.reboundF * unit.levelGap.resistReducePre;
  reduceHpNoResist(attacker, reflected);
  bookLoss(attacker, reflected, unit, HIT_RECORD.REFLECTED);
  if (!unit.isJoining) unit.repel(getRepelDistance(unit, attacker));
}

export function takePetHit(unit: BaseHero, blow: PetBlow): void {
  if (!unit.isInPlay) return;
  unit.changeState(HERO_STATE.REPEL);
  unit.battleController.emit({ type: 'struck', unit, effect: blow.effect ?? '', isCritical: false });
  floatNumber(unit, -blow.hit);
  loseHealth(unit, blow.hit);
  bookPetLoss(unit, blow.hit, blow);
  if (!unit.isJoining) unit.repel(getPetRepelDistance(unit, blow.repel));
}
