/** Lookups of the towers, the abyss, elite stages, the cave and the pinnacle ladder. */
import { Data } from '../Data';
import { findRow, type Id, sameId } from './rows';

export const getTowerUnlockById = (id: Id) => findRow(Data.kingTimes, { id });
export const getTowerCfgByLayer = (layerNum: Id) => findRow(Data.towerConfig, { layerNum });
export const getTowerVPCfgByLayer = (layerNum: Id) => findRow(Data.valdorPalaces, { layerNum });
export const getTowerMRCfgByLayer = (layerNum: Id) => findRow(Data.magicRemains, { layerNum });
export const getTowerHGCfgByLayer = (layerNum: Id) => findRow(Data.huntingGrounds, { layerNum });

export const getAbyssBuffById = (id: Id) => findRow(Data.abyssBuffsConfig, { id });
export const getAbyssNorById = (id: Id) => findRow(Data.normalAbyssesConfig, { id });
export const getAbyssDiffById = (id: Id) => findRow(Data.nightmareAbyssesConfig, { id });
export const getCounterpartBarriersById = (id: Id) => findRow(Data.counterpartBarriersConfig, { id });
export const getCounterpartStarConditionsById = (id: Id) => findRow(Data.counterpartStarConditionsConfig, { id });
export const getCounterpartStarBoxesById = (id: Id) => findRow(Data.counterpartStarBoxesConfig, { id });
export const getMineTypeCfgById = (id: Id) => findRow(Data.mineTypeConfig, { id });
export const getQueueUnlockById = (unlockQueue: Id) => findRow(Data.mineQueneUnlockConfig, { unlockQueue });
export const getPinnacleRankRewardsDataByStage = (stage: Id) => findRow(Data.pinnacleRankRewardsConfig, { stage });

/** The id of the next star box to open; the last one's when all are open. */
export function getCounterpartOpenBoxMin(): number | undefined {
  const opened = Data.CounterpartData.boxOpen;
  if (!opened) return undefined;
  const boxes = Data.counterpartStarBoxesConfig;
  return (boxes.find((box) => !Object.hasOwn(opened, box.id)) ?? boxes.at(-1))?.id;
}

export function getPinnacleRankRewardsData(grade: Id, level: Id) {
  return Data.pinnacleRankRewardsConfig.find(
    ({ receiveCondition }) => sameId(receiveCondition?.[0], grade) && sameId(receiveCondition[1], level),
  );
}
