import type { TablesOf } from '../declared';

interface RewardRow {
  rewardType: string[];
  rewardNum: number[];
}

/** What can lie on a cell. */
export enum NYGridType {
  Bomb = 'bomb',
  FireBomb = 'fireBomb',
  TimeBomb = 'timeBomb',
  /** Gives drawings. */
  Hammer = 'hammer',
  DoublePotion = 'doublePotion',
  FireBox = 'fireBox',
  /** Gives drumsticks. */
  Spirit = 'spirit',
  Space = '',
}

/** The kinds of props. The number is also that of the cell's picture. */
export enum PropSort {
  Attack = 1,
  Random,
}

export enum DrumstickBuyType {
  Ad = 1,
  Diamond,
  RMB,
}

export interface BeastLevelRow extends RewardRow {
  id: number;
  beastLife: number;
  /** Set for levels that are neither counted nor listed. */
  hide?: boolean | number;
}

export interface BeastPropRow {
  propType: string;
  name: string;
  /** Its placeholders take the level's damages, then `propNum`. */
  describe: string;
  randShow: PropSort;
  propNum?: number[];
}

export interface DrumstickOfferRow {
  buyType: DrumstickBuyType;
  rewardNum: number;
  /** The price in diamonds. */
  buyNum: number;
  buyId: string[];
}

export interface DivisionRow extends RewardRow {
  /** The division, from 1 for the lowest. */
  id: number;
  rankName: string;
  /** The last rank that is promoted. */
  upgrade: number;
  /** The first rank that is demoted. */
  downgrade: number;
  competitionNum: number;
}

const tables = {
  beastBuyDrumsticksConfig: { beastBuyDrumsticks: [] as DrumstickOfferRow[] },
  beastConstsConfig: { beastConsts: {} as { drumstickNum: number; firePowerLimit: number } },
  beastLevelsConfig: { beastLevels: [] as BeastLevelRow[] },
  beastPropUpgradesConfig: {
    beastPropUpgrades: [] as { propType: string; propLevel: number; upgradeForHurt: number[] }[],
  },
  beastPropsConfig: { beastProps: [] as BeastPropRow[] },
  /** `areaType` is the division. */
  beastRankRewardsConfig: { beastRankRewards: [] as ({ areaType: number; ranking: number } & RewardRow)[] },
  beastMatchRewardsConfig: { beastMatchRewards: [] as DivisionRow[] },
  beastDrawingConsumesConfig: { beastDrawingConsumes: [] as { propUpgradeTime: number; drawing: number }[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
