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

const meet = (a: Stretch, b: Stretch) => Math.abs(a.middle - b.middle) <= (a.length + b.length) / 2;

const bodyOf = (unit: BaseHero): Stretch => ({ middle: unit.location.x, length: unit.HERO_WIDTH });

function weaponOf(unit: BaseHero): Stretch {
  const { weaponLength: length, blow } = FIGURE_REACH;
  const thrust = (unit.HERO_WIDTH / 2 + blow - length) * unit.figure.thrust;
  return { middle: unit.location.x + (length / 2 + thrust) * unit.heroDirection, length };
}

export function dealHitEvent(swinger: BaseHero): void {
  const weapon = weaponOf(swinger);
  for (const enemy of swinger.battleController.allPersonList) {
    if (enemy.camp === swinger.camp || enemy.location.y !== swinger.location.y) continue;
    if (!meet(weapon, bodyOf(enemy)) && !meet(weapon, weaponOf(enemy))) continue;
    if (!swinger.isOnHook) strike(enemy, swinger);
    strike(swinger, enemy);
    swinger.tell('contact');
    if (swinger.isOnHook) return;
  }
}

function strike(attacker: BaseHero, victim: BaseHero): void {
  takeHit(victim, { attacker, hitedProp: { ...nextHitOf(attacker), critical: rollCritical(attacker, victim) } });
  for (const part of attacker.parts) part.hitDealt?.(victim);
  for (const part of attacker.parts) part.blowSpent?.('contact');
}
