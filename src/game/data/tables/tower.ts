/** The floors of the four towers, and when each tower is open. */

import type { TablesOf } from '../declared';
import type { RewardColumns } from './heroes';

export interface TowerFloorRow extends RewardColumns {
  layerNum: number;
  /** The enemies by slot; 0 is an empty slot. */
  heroId: number[];
  teamGrade: number;
  /** The scenery of the tower's fights; 0 is its own hall. This and the next columns are read only in floor 1's row. */
  mapName: number;
  /** A side tower's favoured class, the attributes that it gains, and by which shares. */
  additionHero?: number[];
  additionType?: string[];
  additionNum?: number[];
}

export interface TowerTimeRow {
  /** 1 is the main tower. */
  id: number;
  /** The id of the stage after which it opens. */
  unlockCondition: number;
  /** Weekdays, from 1 for Monday. The main tower is open on all. */
  openTime: number[];
}

const tables = {
  towerConfig: { kingTowers: [] as TowerFloorRow[] },
  kingTimes: { kingTimes: [] as TowerTimeRow[] },
  valdorPalaces: { valdorPalaces: [] as TowerFloorRow[] },
  magicRemains: { magicRemains: [] as TowerFloorRow[] },
  huntingGrounds: { huntingGrounds: [] as TowerFloorRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
