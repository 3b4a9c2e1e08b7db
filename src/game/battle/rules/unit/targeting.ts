/** Who is nearest. Of equally near units the first in the list wins. */
import { EDGE } from '../constants';
import type { BaseHero } from './BaseHero';

const SEARCH_DISTANCE = 1500;

const isOnScreen = ({ location }: BaseHero) => Math.abs(location.x) < EDGE;

/** The nearest enemy that can be fought: on the unit's row and on the screen. */
export function nearestTarget(unit: BaseHero): BaseHero | undefined {
  let nearest: BaseHero | undefined;
  let best = SEARCH_DISTANCE;
  for (const other of unit.battleController.allPersonList) {
    if (other.camp === unit.camp || other.location.y !== unit.location.y || !isOnScreen(other)) continue;
    const distance = unit.distanceTo(other);
    if (distance >= best) continue;
    nearest = other;
    best = distance;
  }
  return nearest;
}

/** The distance to the nearest enemy on any row, on the screen or not; nothing when there is none. */
export function nearestEnemyDistance(unit: BaseHero): number | undefined {
  let best = SEARCH_DISTANCE;
  for (const other of unit.battleController.allPersonList) {
    if (other.camp === unit.camp) continue;
    const dx = other.location.x - unit.location.x;
    const dy = other.location.y - unit.location.y;
    best = Math.min(best, Math.sqrt(dx * dx + dy * dy));
  }
  return best < SEARCH_DISTANCE ? best : undefined;
}

/** Ranges are measured along the line; rows do not count. */
export const isWithin = ({ location }: BaseHero, x: number, range: number) => Math.abs(location.x - x) <= range;
