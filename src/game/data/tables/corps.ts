/** Rows of the guild and of its boss. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export interface CorpsGradeRow {
  level: number;
  /** The medals needed for the next level. */
  medal: number;
  membersLimit: number;
}

export interface CorpsJoinLimitRow {
  id: number;
  teamLevel: number;
}

export interface CorpsMedalRow {
  action: 'sign' | 'help' | 'hunt';
  medal: number;
}

/** A slot of the sign-in wheel. */
export interface CorpsSignDrawRow {
  id: number;
  /** A goods key. */
  latticeType: string;
  num: number;
  weight: number;
}

/** A chest that its owner gets when enough members have helped. */
export interface CorpsAskBoxRow extends RewardColumns {
  id: number;
  needTime: number;
  weight: number;
}

export interface HuntCycleRow {
  id: number;
  /** The first is the boss. */
  heroId: number[];
}

export interface DamageTier {
  /** Missing for the tier below a boss's first one, which has no row. */
  id?: number;
  damageValue: number;
  boxLevel: number;
}

/** The rows of one boss stand together, in rising order. */
export interface DamageTierRow extends DamageTier, RewardColumns {
  id: number;
  bossType: number;
}

export interface CreepWaveRow {
  crazeLevel: [lowest: number, highest: number];
  /** Seconds until the next wave. */
  coolDown: number;
  /** Seconds that a creep lives. */
  time: number;
  monsterId: number[];
  monsterNum: number[];
  /** Attribute keys; "damage" is physical or magic damage, whichever the creep deals. */
  addAttributes: string[];
  /** For each creep, what is added to each of these attributes. */
  [ofCreep: `addAttributes${number}`]: number[] | undefined;
}

export interface HuntRankRewardRow extends RewardColumns {
  /** The first and the last rank, or a single one. */
  ranking: number[];
  /** The medals that the guild gets. */
  medal: number;
}

const tables = {
  corpsGradesConfig: { corpsGrades: [] as CorpsGradeRow[] },
  corpsJoinLimitsConfig: { corpsJoinLimits: [] as CorpsJoinLimitRow[] },
  corpsSignDrawsConfig: { corpsSignDraws: [] as CorpsSignDrawRow[] },
  corpsMedalsConfig: { corpsMedals: [] as CorpsMedalRow[] },
  corpsHuntingCyclesConfig: { corpsHuntingCycles: [] as HuntCycleRow[] },
  corpsHuntingRewardsConfig: { corpsHuntingRewards: [] as DamageTierRow[] },
  corpsHuntingCreepsConfig: { corpsHuntingCreeps: [] as CreepWaveRow[] },
  corpsHuntingRankRewardsConfig: { corpsHuntingRankRewards: [] as HuntRankRewardRow[] },
  corpsAskBoxsConfig: { corpsAskBoxs: [] as CorpsAskBoxRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
