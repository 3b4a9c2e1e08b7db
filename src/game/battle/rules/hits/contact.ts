/** The moment a swing lands. Contact is mutual: the swinger and everybody it touches exchange hits. */
import type { BaseHero } from '../unit/BaseHero';
import { FIGURE_REACH } from '../unit/figureTimings';
import { nextHitOf, rollCritical } from './hitValues';
import { takeHit } from './takeHit';

/** Everybody on a row is equally tall to the rules, so a hit shape is a stretch of the line. */
interface Stretch {
  middle: number;
  length: number;
}

export const overlap = (a: Stretch, b: Stretch) => Math.abs(a.middle - b.middle) <= (a.length + b.length) / 2;

export const bodyOf = (unit: BaseHero): Stretch => ({ middle: unit.location.x, length: unit.HERO_WIDTH });

/** If a unit swings from farther away than a usual blow reaches, its weapon is longer by the difference. */
export function weaponOf(unit: BaseHero): Stretch {
  const { weaponLength, blow } = FIGURE_REACH;
  const { thrust } = unit.figure;
  const hilt = (unit.HERO_WIDTH / 2 + blow - weaponLength) * thrust;
  const length = weaponLength + Math.max(0, unit.heroInfo.nearAttackRange - blow) * thrust;
  return { middle: unit.location.x + (length / 2 + hilt) * unit.heroDirection, length };
}

export function dealHitEvent(swinger: BaseHero): void {
  const weapon = weaponOf(swinger);
  for (const enemy of swinger.battleController.allPersonList) {
    if (enemy.camp === swinger.camp || enemy.location.y !== swinger.location.y) continue;
    if (!overlap(weapon, bodyOf(enemy)) && !overlap(weapon, weaponOf(enemy))) continue;
    if (!swinger.isOnHook) strike(enemy, swinger);
    strike(swinger, enemy);
    swinger.tell('contact');
    if (swinger.isOnHook) return;
  }
}

function strike(attacker: BaseHero, victim: BaseHero): void {
  takeHit(victim, { attacker, hitedProp: { ...nextHitOf(attacker), critical: rollCritical(attacker, victim) } });
  attacker.skillController?.handOverOnContact(victim);
  attacker.skillController?.onContactOver();
}
