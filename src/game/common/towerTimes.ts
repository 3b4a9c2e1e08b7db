/** When a tower can be climbed; the hub's tile shows it too. Towers count from 0, the main one. */
import { getTowerUnlockById } from '#game/data/lookups/modes';
import { UnlockKind } from '#game/data/tables';
import { isFunctionUnlock } from './utils/unlocks';
import { weekdayToday } from './utils/weekday';

export function isTowerLocked(tower: number) {
  const rule = getTowerUnlockById(tower + 1);
  return !rule || !isFunctionUnlock(UnlockKind.StagePassed, rule.unlockCondition);
}

export const isTowerOpenToday = (tower: number) =>
  tower === 0 || Boolean(getTowerUnlockById(tower + 1)?.openTime.includes(weekdayToday()));
