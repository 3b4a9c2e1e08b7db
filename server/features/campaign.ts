/** The way from chapter to chapter and from track to track, and the tasks along it. */
import { configFile } from '#config/index';
import type { HangUpgrade } from '#game/data/records';
import { Track } from '#game/data/tables';
import { campaignPosition } from '#game/rules/campaign';
import type { Feature } from '../core/Feature';
import { refuse, refuseSilently } from '../core/Refusal';
import { campaignRecord, moveToStage, runningTask } from '../player/campaign';
import { grant } from '../player/goods';
import { hourlyIncome } from '../player/idleIncome';
import type { Player } from '../player/Player';

/** A task's reward is multiplied by this if a video was watched for it. */
const VIDEO_FACTOR = 2;

const NOT_CLEARED = {
  en: 'Clear the stages before it first.',
  zh: '请先通关前面的关卡',
  tw: '請先通關前面的關卡',
  id: 'Selesaikan dulu stage sebelumnya.',
};

const STAGES = {
  [Track.Normal]: configFile.barrierConfig,
  [Track.Hard]: configFile.hardBarriers,
  [Track.Nightmare]: configFile.nightBarriers,
};

export const handlers: Feature = {
  barrier_next({ player }) {
    const { track, map } = campaignPosition(player.barrier);
    return player.barrier.next ? enter(player, track, map + 1) : refuse(NOT_CLEARED);
  },

  barrier_enter_hard: ({ player }) => enterTrack(player, Track.Hard),
  barrier_enter_night: ({ player }) => enterTrack(player, Track.Nightmare),

  barrier_clear_record({ player }) {
    player.barrier.hardProgress = {};
    return { barrierInfo: campaignRecord(player) };
  },

  barrier_task_reward({ player, form }) {
    const task = runningTask(player);
    if (task?.id !== form.int('id')) return refuseSilently('This is not the running task.');
    if (!campaignRecord(player).enable) refuse(NOT_CLEARED);
    const isDoubled = task.openVideo === 0 && (form.flag('useVideo') || form.flag('share'));
    const tasks = configFile.barrierTaskConfig;
    player.barrier.taskId = tasks[tasks.indexOf(task) + 1]?.id ?? 0;
    return { rewards: grant(player, { [task.icon]: task.displayNum * (isDoubled ? VIDEO_FACTOR : 1) }) };
  },
};

function enterTrack(player: Player, track: Track) {
  const running = campaignPosition(player.barrier);
  return running.isFull && running.track + 1 === track ? enter(player, track, 1) : refuse(NOT_CLEARED);
}

/** Moves to the first section of a chapter, and tells how the idle income rises with it. */
function enter(player: Player, track: Track, map: number): { hangUpgrade: HangUpgrade } {
  const first = STAGES[track].find((stage) => stage.map === map);
  if (!first) throw new Error(`The configuration has no chapter ${map} on track ${track}.`);
  const before = hourlyIncome(player);

  if (track === Track.Normal) moveToStage(player, first);
  else if (track === Track.Hard) Object.assign(player.barrier, { hardMap: map, hardLevel: 1 });
  else Object.assign(player.barrier, { nightMap: map, nightLevel: 1 });
  Object.assign(player.barrier, { next: 0, hardProgress: {} });
  const after = hourlyIncome(player);
  return { hangUpgrade: { gold: [before.gold, after.gold], exp: [before.exp, after.exp] } };
}
