/** Rows of the New Year board. */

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
