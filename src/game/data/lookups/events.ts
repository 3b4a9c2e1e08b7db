/** Lookups of the perks hub and of the races on a new server. */
import { Data } from '../Data';
import { findRow, type Id, inRange } from './rows';

export const getWelfareDrawData = (id: Id) => findRow(Data.welfareDrawsConfig, { id });
export const getWelfareDrawMax = () => getWelfareDrawCnt(Data.welfareDrawsConfig.length);

/** How many draws the first `days` days give together. */
export function getWelfareDrawCnt(days: number): number {
  return Data.welfareDrawsConfig.reduce((sum, row, day) => (day < days ? sum + row.showNum : sum), 0);
}

export const getGrandThroughRank = (rank: number) =>
  Data.grandThroughRanksConfig.find((row) => inRange(row.throughRanking, rank));
export const getGrandThroneRanks = (rank: number) =>
  Data.grandThroneRanksConfig.find((row) => inRange(row.throneRanking, rank));
export const getGrandPowerRanks = (rank: number) =>
  Data.grandPowerRanksConfig.find((row) => inRange(row.powerRanking, rank));
