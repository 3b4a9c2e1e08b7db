/** Where the player stands in the campaign, and the record of it that the client sees. */
import { SECTIONS_PER_CHAPTER } from '#config/chapters';
import { configFile } from '#config/index';
import { type Place, ROAD } from '#config/places';
import type { BarrierRecord } from '#game/data/records';
import { type StageRow, Track } from '#game/data/tables';
import { campaignPosition } from '#game/rules/campaign';
import type { Player } from './Player';

/** The sections cleared, through all three tracks: the `d` of `par`. */
export function distanceOf({ barrier }: Player): number {
  const { track, map, section, isClosed } = campaignPosition(barrier);
  const next = ROAD.findIndex((stop) => stop.track > track || (stop.track === track && stop.map >= map));
  const chaptersBehind = next < 0 ? ROAD.length : next;
  return chaptersBehind * SECTIONS_PER_CHAPTER + section - Number(!isClosed);
}

export function moveToStage(player: Player, { id, map, largeLevel, smallLevel }: StageRow) {
  Object.assign(player.barrier, { id, map, largeLevel, smallLevel, next: 0 });
}

/** Moves the player forward to the place after that section, without its rewards. */
export function clearUpTo(player: Player, { track, map, largeLevel }: Pick<Place, 'track' | 'map' | 'largeLevel'>) {
  const { barrier } = player;
  const lastMap = (of: Track) => ROAD.findLast((stop) => stop.track === of)?.map ?? 0;
  for (const passed of [Track.Normal, Track.Hard, Track.Nightmare].filter((it) => it <= track)) {
    const [chapter, cleared] = passed === track ? [map, largeLevel] : [lastMap(passed), SECTIONS_PER_CHAPTER];
    const section = Math.min(cleared + 1, SECTIONS_PER_CHAPTER);
    const full = Number(cleared === SECTIONS_PER_CHAPTER && chapter === lastMap(passed));
    if (passed === Track.Hard) Object.assign(barrier, { hardMap: chapter, hardLevel: section, hardFull: full });
    else if (passed === Track.Nightmare)
      Object.assign(barrier, { nightMap: chapter, nightLevel: section, nightFull: full });
    else {
      const stages = configFile.barrierConfig.filter((row) => row.map === chapter && row.largeLevel === section);
      moveToStage(player, stages[cleared === SECTIONS_PER_CHAPTER ? stages.length - 1 : 0]);
      barrier.full = full;
    }
    barrier.next = Number(cleared === SECTIONS_PER_CHAPTER && !full);
  }
}

/** The task whose reward is next; none once the last one has been claimed. */
export const runningTask = ({ barrier }: Player) =>
  configFile.barrierTaskConfig.find(({ id }) => id === barrier.taskId);

export function campaignRecord(player: Player): BarrierRecord {
  const task = runningTask(player);
  const state = player.barrier.hardMap ? Object.assign({}, player.barrier, hardTeams(player)) : player.barrier;
  if (!task) return { progress: [0, 1], enable: 0, ...state };
  const [map, needed] = task.conditionNum;
  const done = Math.min(needed, sectionsCleared(player, map));
  return { progress: [done, needed], enable: Number(done === needed), ...state };
}

/** Until the player has set up teams for the harder tracks, the first is the main troop. */
const hardTeams = ({ barrier, troop, pet }: Player) => ({
  hardTroop: { 1: troop, ...barrier.hardTroop },
  hardPets: { 1: pet, ...barrier.hardPets },
});

/** How many sections of a chapter are cleared on the normal track. */
function sectionsCleared({ barrier }: Player, map: number) {
  if (barrier.map < map) return 0;
  const isBehind = barrier.map > map || barrier.next || barrier.full;
  return isBehind ? Number.POSITIVE_INFINITY : barrier.largeLevel - 1;
}
