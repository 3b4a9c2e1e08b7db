/** The numbers of a hero's skill: the hit that it loads, what it heals and what it steals. */
import type { SkillRow } from '#game/data/tables';
import { getEnemyDamageHp } from '../hits/damage';
import { gainHealth, healingFactor } from '../hits/health';
import { type HitValues, nextHitOf, rollCritical } from '../hits/hitValues';
import type { BaseHero } from '../unit/BaseHero';
import { attackValue } from '../unit/stats';

const BONUS = { PHYSICS: 1, MAGIC: 2 };
const CURE_MORE = { FRIEND_BELOW: 1, FRIEND_ABOVE: 2, SELF_BELOW: 3, SELF_ABOVE: 4 };
const STEAL_MORE = { SELF_ABOVE: 1, SELF_BELOW: 2 };

export function loadHit(caster: BaseHero, info: SkillRow, extraHitedOccu: HitValues['extraHitedOccu']): void {
  const { physicsDamage, magicDamage } = caster.live;
  const { dice } = caster.battleController;
  /** One value, or two bounds between which whole percents are drawn. */
  const factor = ([low = 0, high]: readonly number[]) =>
    high === undefined ? low : dice.between(Math.round(100 * low), Math.round(100 * high)) / 100;
  const hit = caster.skillHitProp;
  hit.hitedPhysics = physicsDamage * factor(info.damageMultiple);
  hit.hitedMagic = magicDamage * factor(info.damageMultiple);
  if (info.bonusDamageType > 0 && info.bonusDamageNum.length > 0) {
    const extra = (physicsDamage + magicDamage) * factor(info.bonusDamageNum);
    hit.extraHitedPhysics = info.bonusDamageType === BONUS.PHYSICS ? extra : 0;
    hit.extraHitedMagic = info.bonusDamageType === BONUS.MAGIC ? extra : 0;
  }
  if (info.currentLifeHurt > 0) hit.extraReduceHp = info.currentLifeHurt;
  hit.extraHitedOccu = extraHitedOccu;
}

export function cure(caster: BaseHero, target: BaseHero, info: SkillRow): void {
  const isSelf = target.heroId === caster.heroId;
  const [below, above] = isSelf
    ? [CURE_MORE.SELF_BELOW, CURE_MORE.SELF_ABOVE]
    : [CURE_MORE.FRIEND_BELOW, CURE_MORE.FRIEND_ABOVE];
  const getsMore =
    (info.cureTriggerCondition === below && target.healthShare < info.cureEffectNum) ||
    (info.cureTriggerCondition === above && target.healthShare > info.cureEffectNum);
  const factor = Math.max(0, info.cureEffect) + (getsMore ? (info.cureAdd[0] ?? 0) : 0);
  gainHealth(target, attackValue(caster.live) * factor * healingFactor(caster, target), caster, { isCentred: true });
}

/** Heals by what one hit would take from the caster's enemy, who loses nothing. Without an enemy nobody is healed. */
export function steal(caster: BaseHero, target: BaseHero, info: SkillRow): void {
  const enemy = caster.hitObj;
  if (!enemy?.isInPlay) return;
  const critical = rollCritical(caster, enemy);
  const isParry = caster.battleController.dice.chance(enemy.parry);
  const damage = getEnemyDamageHp(caster, { ...nextHitOf(caster), extraHitedOccu: [], critical, isParry }, enemy);
  const getsMore =
    target.heroId === caster.heroId &&
    ((info.suckingEffectCondition === STEAL_MORE.SELF_ABOVE && caster.healthShare > info.suckingEffectNum) ||
      (info.suckingEffectCondition === STEAL_MORE.SELF_BELOW && caster.healthShare < info.suckingEffectNum));
  const factor = info.suckingEffect > 0 ? info.suckingEffect : 1;
  gainHealth(target, damage * (factor + (getsMore ? info.suckingEffectAdd : 0)), caster, { isCentred: true });
}
