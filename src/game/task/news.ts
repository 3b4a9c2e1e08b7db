/** What waits in the quest book. */
import { Data } from '#game/data/Data';

export const hasPassNews = () => (Data.PlayerData.battlePass?.battlePassDot ?? 0) > 0;

/** By tab. */
export const tabNews = () => [
  Data.PlayerData.taskDot > 0,
  Data.PlayerData.weeklyDot > 0,
  Data.StatueData.tasks.some(({ dot }) => dot === 1),
  canRaiseStatue(),
];

export function canRaiseStatue() {
  const { full, progress } = Data.StatueData;
  return full !== 1 && progress[0] >= progress[1];
}
