/** Lookups of the New Year event's boss board. */
import { deepClone } from '#game/base/copying';
import { Data } from '../Data';
import { allRows, findRow, type Id } from './rows';

export const getNYBossLevelInfo = (id: Id) => findRow(Data.beastLevelsConfig, { id });
export const getNYBossMatchInfo = (id: Id) => findRow(Data.beastMatchRewardsConfig, { id });
export const getNYBossRankRwd = (areaType: Id, ranking: Id) =>
  findRow(Data.beastRankRewardsConfig, { areaType, ranking });
export const getNYBossMaxLv = () => Data.beastLevelsConfig.filter((row) => !row.hide).length;

export function getNYBossDrawingNeed(propUpgradeTime: Id): number {
  return findRow(Data.beastDrawingConsumesConfig, { propUpgradeTime })?.drawing ?? 0;
}

/** A copy, which the caller may change. */
export function getNYPropUpgrade(propType: string, propLevel: Id) {
  return deepClone(findRow(Data.beastPropUpgradesConfig, { propType, propLevel }));
}

export function getNYPropUpgradeMax(propType: string): number {
  return Math.max(0, ...allRows(Data.beastPropUpgradesConfig, { propType }).map((row) => row.propLevel));
}

/** A copy of the prop's row with its damage at the given level, or at the player's own. */
export function getNYPropInfo(propType: string, givenLevel?: number) {
  const row = findRow(Data.beastPropsConfig, { propType });
  if (!row) return undefined;
  const level = givenLevel || ownLevel(propType);
  const damage = getNYPropUpgrade(propType, level)?.upgradeForHurt ?? [];
  return { ...deepClone(row), level, damage, params: [...damage, ...(row.propNum ?? [])] };
}

function ownLevel(propType: string): number {
  const board = Data.NewYearBossData.beastInfo;
  return { bomb: board?.bombLevel, fireBomb: board?.fireBombLevel, timeBomb: board?.timeBombLevel }[propType] ?? 0;
}
