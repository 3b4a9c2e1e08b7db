/** The red dots of the quest book. */
import { isFunctionUnlock } from '#game/common/utils/unlocks';
import { Data } from '#game/data/Data';
import { ShopType } from '#game/data/tables';
import { isAuditHide } from '#game/platform/Platform';

/** Whether the book shows the battle pass. It does not while the pass is locked, or while a store reviews the game. */
export function isPassOpen() {
  const row = Data.payOpenConditionsConfig.find(({ shopType }) => shopType === ShopType.Pass);
  if (!row || isAuditHide()) return false;
  return isFunctionUnlock(row.unlockCondition, row.unlockNum);
}

export const hasPassDot = () => Data.PlayerData.battlePass.battlePassDot > 0;

/** The dots of the tabs, in their order. */
export const tabDots = () => [
  Data.PlayerData.taskDot > 0,
  Data.PlayerData.weeklyDot > 0,
  Data.StatueData.tasks.some(({ dot }) => dot === 1),
  canRaiseStatue(),
];

export function canRaiseStatue() {
  const { full, progress } = Data.StatueData;
  return full !== 1 && progress[0] >= progress[1];
}
