import type { TablesOf } from '../declared';

export interface MineTypeRow {
  id: number;
  /** The text key of its name. */
  des: string;
  /** 1 to 3. */
  caveQuality: number;
  /** 1 is gold, all else diamonds. */
  resourcesType: number;
  /** Minutes. */
  gatherTime: number;
  /** Yield per minute, in spite of its name. */
  hourYield: number;
  /** The stamina that a raid costs. */
  displayEnergy: number;
  baseMap: number;
}

export interface QueueUnlockRow {
  unlockQueue: number;
  unlockCondition: [chapter: number, section: number];
}

export interface MinePowerRow {
  ability: [lowest: number, highest: number];
  resourcesAddition: number;
}

const tables = {
  mineTypeConfig: { treasureTypes: [] as MineTypeRow[] },
  mineQueneUnlockConfig: { queueUnlockConditions: [] as QueueUnlockRow[] },
  minePowerAddConfig: { powerAdds: [] as MinePowerRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
