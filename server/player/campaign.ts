/** The campaign record as the client sees it: the position, and how far the running task is. */
import { configFile } from '#config/index';
import type { BarrierRecord } from '#game/data/records';
import type { Player } from './Player';

/** Nothing once the last one has been claimed. */
export const runningTask = ({ barrier }: Player) =>
  configFile.barrierTaskConfig.find(({ id }) => id === barrier.taskId);

export function campaignRecord(player: Player): BarrierRecord {
  const task = runningTask(player);
  if (!task) return { ...player.barrier, progress: [0, 1], enable: 0 };
  const [map, needed] = task.conditionNum;
  const done = Math.min(needed, sectionsCleared(player, map));
  return { ...player.barrier, progress: [done, needed], enable: Number(done === needed) };
}

/** In a chapter of the normal track. */
function sectionsCleared({ barrier }: Player, map: number) {
  if (barrier.map < map) return 0;
  const isBehind = barrier.map > map || barrier.next || barrier.full;
  return isBehind ? Number.POSITIVE_INFINITY : barrier.largeLevel - 1;
}
