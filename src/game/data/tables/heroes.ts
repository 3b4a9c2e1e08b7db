/** Rows of heroes and of their growth. Names and descriptions are text keys. */

import type { TablesOf } from '../declared';
import type { Attributes } from './attributes';

export enum HeroClass {
  Fighter = 1,
  Support = 2,
  Marksman = 3,
  Mage = 4,
}

/** A hero, monster or boss, with its attributes at level 1 and one star. */
export interface HeroRow extends Attributes {
  uuid: number;
  name: string;
  occupation: string;
  duty: string;
  quality: number;
  heroType: HeroClass;
  /** The camp, 1 to 4. */
  campsite: number;
  /** The skeleton's name. */
  animation: string;
  heroHeight: number;
  /** Added to the reach of a melee blow. */
  nearAttackRange: number;
  /** The projectile and the skill; 0 for none. */
  bulletType: number;
  talentType: number;
  hitEffect: string;
  /** A factor on the power that its attributes give, for a unit whose skill is stronger or weaker than a hero's. */
  powerFactor?: number;
}

export interface BulletRow {
  bulletType: number;
  bulletNum: number;
  bulletTimeInterval: number;
  bulletRes: string;
  bulletSpeed: number;
  bulletRange: number;
  /** 0 hits a single target. */
  bulletHurtRange: number;
  /** How many units it hits before it ends. */
  penetrate: number;
  bulletRepel: number;
}

/** What it costs to reach `level`. */
export interface TeamGradeRow {
  level: number;
  costGold: number;
  upgradeExp: number;
}

/** Parallel lists of goods keys and counts. */
export interface RewardColumns {
  rewardType: string[];
  rewardNum: number[];
}

export interface TeamUpgradeRewardRow extends RewardColumns {
  level: number;
}

/** What it costs a hero of one quality to reach the star `level`. */
export interface HeroStarUpRow {
  quality: number;
  level: number;
  /** How many spare copies of the hero this star costs. */
  costCard: number;
  /** The points for the statue that this star brings. */
  taskExp: number;
  /** Factor on attack and life at this star. */
  heroGrow: number;
}

export interface HeroInitialStarRow {
  /** The quality. */
  id: number;
  star: number;
}

export interface CampAddRow {
  campsiteType: number;
  campsiteAttribute: string;
  campsiteNum: number;
}

export interface CampBondageRow {
  /** How many heroes of one camp stand in the troop. */
  trammelsType: number;
  trammelsAttribute: string[];
  trammelsNum: number[];
}

/** Factors for a gap of `gradeValue` levels; 1 changes nothing. */
export interface LevelSuppressRow {
  gradeValue: number;
  damageReducePre: number;
  resistReducePre: number;
  repelReducePre: number;
}

const tables = {
  heroCfg: { heroDetails: [] as HeroRow[] },
  bulletCfg: { heroBullets: [] as BulletRow[] },
  levelSupressesConfig: { levelSupresses: [] as LevelSuppressRow[] },
  campAddsConfig: { campAdds: [] as CampAddRow[] },
  campBondagesConfig: { campBondages: [] as CampBondageRow[] },
  heroStarUpConfig: { heroStarUp: [] as HeroStarUpRow[] },
  heroInitialStarsConfig: { heroInitialStars: [] as HeroInitialStarRow[] },
  teamGradeConfig: { teamGrades: [] as TeamGradeRow[] },
  teamUpgradeRewardConfig: { teamUpgradeReward: [] as TeamUpgradeRewardRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
