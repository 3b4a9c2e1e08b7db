/** Rows of the guild boss and of the New Year board. */

export interface DamageTier {
  damageValue: number;
  boxLevel: number;
}

export interface DamageTierRow extends DamageTier {
  id: number;
  bossType: number;
}

export interface BeastPropRow {
  propType: string;
  name: string;
  describe: string;
  /** The number of its cell picture; 2 marks a random prop. */
  randShow: number;
  propNum?: number[];
}

export interface BeastPropUpgradeRow {
  propType: string;
  propLevel: number;
  upgradeForHurt: number[];
}
