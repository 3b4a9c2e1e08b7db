/** The elite stages, their star conditions and their boxes. */

import type { TablesOf } from '../declared';
import type { PrizeRow } from './tasks';

/** `equipHero1` to `equipHero5` are the levels of each enemy's equipment. */
export interface EliteStageRow extends Partial<Record<`equipHero${number}`, number[]>> {
  id: number;
  display: number;
  /** The normal stage that must be passed first. */
  unlockCondition: number;
  /** The first is the boss. */
  heroId: number[];
  heroStar: number[];
  heroSize: number[];
  teamGrade: number;
  baseMap: number;
  threeStarsCondition: number[];
}

/** What a condition asks for follows from its id: see `rules/eliteStars.ts`. */
export interface StarConditionRow {
  id: number;
  /** A text key. */
  translate: string;
  /** A count, seconds, or a hero's id. */
  num: number;
}

export interface StarBoxRow extends PrizeRow {
  /** The stars that it needs beyond those of the boxes before it. */
  starNum: number;
}

const tables = {
  counterpartBarriersConfig: { counterpartBarriers: [] as EliteStageRow[] },
  counterpartStarBoxesConfig: { counterpartStarBoxes: [] as StarBoxRow[] },
  counterpartStarConditionsConfig: { counterpartStarConditions: [] as StarConditionRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
