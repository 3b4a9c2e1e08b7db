import { beforeEach, expect, it } from 'vitest';
import { Data } from '#game/data/Data';
import { UnlockKind } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { getUnlockDesc, isFunctionUnlock } from './unlocks';

beforeEach(() => {
  i18n.init('en');
  const stage = { id: 7, map: 2, largeLevel: 3, smallLevel: 1 };
  Object.assign(Data, {
    barrierConfig: [stage],
    barrierData: { ...stage, next: 0 },
    TeamData: { level: 7 },
    TowerData: { layer: 7 },
    unlockingConfig: [
      { id: 1, unlockingCondition: UnlockKind.StagePassed, unlockingNum: 7 },
      { id: 2, unlockingCondition: UnlockKind.TeamLevel, unlockingNum: 30 },
    ],
  });
});

it.each([
  [UnlockKind.StagePassed, 6],
  [UnlockKind.TeamLevel, 7],
  [UnlockKind.TowerFloor, 6],
  [UnlockKind.StageWon, 6],
])('a condition of kind %i is met up to the value %i, and not beyond', (kind, highest) => {
  expect([isFunctionUnlock(kind, [highest]), isFunctionUnlock(kind, highest + 1)]).toEqual([true, false]);
});

it('counts the current stage as won while the next chapter waits', () => {
  Data.barrierData.next = 1;
  expect(isFunctionUnlock(UnlockKind.StageWon, 7)).toBe(true);
});

it('a locked feature says what is still needed', () => {
  expect([1, 2, 99].map(getUnlockDesc)).toEqual([
    'Clear Stage 2-3 to unlock',
    'Unlock when Squad level reaches 30.',
    '',
  ]);
});
