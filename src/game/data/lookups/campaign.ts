/** Lookups of the three campaign tracks, of what they unlock, and of tasks. */
import { Data } from '../Data';
import { expected } from '../missing';
import { allRows, expectRow, findRow, type Id, sameId } from './rows';

/** If this and `isHardBarrier` are true, the player is on the nightmare track. */
export const isNmBarrier = () => Data.barrierData.nightMap > 0;
export const isHardBarrier = () => Data.barrierData.hardMap > 0;

export const getBarrierCfgByMap = (map: Id, largeLevel: Id, smallLevel: Id) =>
  expectRow('stage', Data.barrierConfig, { map, largeLevel, smallLevel });
export const getBarrierCfgById = (id: Id) => findRow(Data.barrierConfig, { id });
export const getSmallNumByLarge = (map: Id, largeLevel: Id) => allRows(Data.barrierConfig, { map, largeLevel }).length;

export const getHardBarrierCfgByMap = (map: Id, largeLevel: Id, smallLevel: Id) =>
  expectRow('hard stage', Data.hardBarriersConfig, { map, largeLevel, smallLevel });
export const getHardBarrierCfgById = (id: Id) => findRow(Data.hardBarriersConfig, { id });
export const getHardSmallNumByLarge = (map: Id, largeLevel: Id) =>
  allRows(Data.hardBarriersConfig, { map, largeLevel }).length;
export const getHardRwdByLarge = (map: Id, largeLevel: Id) =>
  findRow(Data.hardBarrierRewardsConfig, { map, largeLevel });

export const getNmBarrierCfgByMap = (map: Id, largeLevel: Id, smallLevel: Id) =>
  expectRow('nightmare stage', Data.nightBarriersConfig, { map, largeLevel, smallLevel });
export const getNmBarrierCfgById = (id: Id) => findRow(Data.nightBarriersConfig, { id });
export const getNmSmallNumByLarge = (map: Id, largeLevel: Id) =>
  allRows(Data.nightBarriersConfig, { map, largeLevel }).length;
export const getNmRwdByLarge = (map: Id, largeLevel: Id) =>
  findRow(Data.nightBarrierRewardsConfig, { map, largeLevel });

export const getBarrierTaskCfgById = (id: Id) => findRow(Data.barrierTaskConfig, { id });
export const getUnlockCfgById = (id: Id) => findRow(Data.unlockingConfig, { id });
export const getTaskInfoById = (id: Id) => findRow(Data.taskConfig, { id });
export const getTaskScoreInfoById = (id: Id) => findRow(Data.taskScoreConfig, { id });
export const getWeeklyTaskInfoById = (id: Id) => findRow(Data.weeklyTaskConfig, { id });
export const getWeeklyTaskScoreInfoById = (id: Id) => findRow(Data.weeklyTaskScoreConfig, { id });
export const getStatueCfgById = (id: Id) => findRow(Data.statueConfig, { id });
export const getNoviceChapterShowConfigById = (id: Id) => findRow(Data.noviceChapterShowConfig, { id });

export function getOnhookConfigByMap(track: Id, map: Id) {
  const row = Data.hangupFrontShowsConfig.find(
    ({ copyType }) => sameId(copyType?.[0], track) && sameId(copyType[1], map),
  );
  return expected(row, 'idle preview row', `${track}-${map}`);
}

export function getActivityCfgByUUId(uuid: Id) {
  return findRow(Data.activityConfig1, { uuid }) ?? findRow(Data.activityConfig2, { uuid });
}
