import type { TablesOf } from '../declared';

type Segment = [grade: number, level: number];

/** One row for each stage. Stage 1 is the lowest. */
export interface PinnacleStageRow {
  id: number;
  stage: number;
  receiveCondition: Segment;
  des: string;
  rewardType: string[];
  rewardNum: number[];
}

export interface PinnacleBuyRow {
  buyDiamond: number;
  buyNum: number;
}

export interface PinnacleMapRow {
  segment: Segment;
  map: number;
}

/** The `map` that shows the arena on the summit. Any other shows the scenery of a campaign chapter. */
export const SUMMIT_MAP = 13;

const tables = {
  pinnacleBuyCntsConfig: { pinnacleBuyCnts: [] as PinnacleBuyRow[] },
  pinnacleRankRewardsConfig: { pinnacleRankRewards: [] as PinnacleStageRow[] },
  pinnacleMapsConfig: { pinnacleMaps: [] as PinnacleMapRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
