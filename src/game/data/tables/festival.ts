/** Rows of the two festivals. */

import type { TablesOf } from '../declared';
import type { FestivalTheme } from '../records';

/** A row that names no festival belongs to both. */
export interface Themed {
  theme?: FestivalTheme;
}

interface RewardRow extends Themed {
  rewardType: string[];
  rewardNum: number[];
}

export interface FestivalSignRow extends RewardRow {
  day: number;
  special: number;
}

export interface FestivalExchangeRow extends RewardRow {
  id: number;
  /** The price: one or two goods, and their counts. */
  useHat: string[];
  exchange: number[];
  limit: number;
}

export interface FestivalSaleRow extends RewardRow {
  id: number;
  limitNum: number;
  describe: string;
  buyID: string[];
}

export interface GolemRow extends RewardRow {
  /** Hero ids. The first large one names the stage. */
  largeSnowman: number[];
  smallSnowman: number[];
  attributeType: string[];
  attributeNum: number[];
  /** The recommended level. */
  describeNum: number;
  describe: string;
  map: number;
  power: number;
}

export enum PrizeDisplay {
  Ordinary,
  Small,
  Grand,
}

export interface FestivalDrawRow extends Themed {
  /** The grand prizes are 1 and 2. */
  id: number;
  rewardType: string;
  rewardNum: number;
  display: PrizeDisplay;
  /** How often a grand prize can be won. */
  limitTime: number;
  describe: string;
  /** The goods key in the list of rates. */
  icon: string;
  /** The rate as that list shows it. */
  icon1: string;
}

/** The first row is one draw, the second ten. */
export interface FestivalDrawCostRow extends Themed {
  deerFeedNum: number;
  describe: string;
}

export enum FestivalTask {
  LogIn = 1,
  DailyTasks,
  BossDamage,
  Golems,
  Wishes,
  Drumsticks,
}

export interface FestivalTaskRow {
  id: number;
  taskCond: FestivalTask;
  /** The first is the target. */
  taskNum: number[];
  describe: string;
  rewardIntegral: number;
}

export interface FestivalPassRow {
  id: number;
  level: number;
  taskIntegral: number;
  freeRewardType: string;
  freeRewardNum: number;
  payRewardType: string;
  payRewardNum: number;
}

export interface FestivalConstants {
  /** A grand prize comes after this many draws at the latest. */
  christmasRaffle: number;
  /** The points that come with the luxury track. */
  rabbitIntegral: number;
}

export const ISLAND_PASS = 'purchase4039';

export const rowsOfTheme = <Row extends Themed>(rows: Row[], theme: FestivalTheme = 'island') =>
  rows.filter((row) => (row.theme ?? theme) === theme);

const tables = {
  snowBarriersConfig: { snowBarriers: [] as GolemRow[] },
  snowSignConfig: { snowSigns: [] as FestivalSignRow[] },
  snowExchangesConfig: { snowExchanges: [] as FestivalExchangeRow[] },
  snowSalesConfig: { snowSales: [] as FestivalSaleRow[] },
  snowDrawCostsConfig: { snowDrawCosts: [] as FestivalDrawCostRow[] },
  snowDrawsConfig: { snowDraws: [] as FestivalDrawRow[] },
  snowDailyTasksConfig: { snowDailyTasks: [] as FestivalTaskRow[] },
  snowTotalTasksConfig: { snowTotalTasks: [] as FestivalTaskRow[] },
  snowBattlePassesConfig: { snowBattlePasses: [] as FestivalPassRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
