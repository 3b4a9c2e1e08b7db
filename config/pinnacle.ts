/** The pinnacle's ladder: its stages, what a place earns, and what a challenge costs. */
import { type PinnacleStageRow, SUMMIT_MAP } from '#game/data/tables';
import type { TableShare } from './tableShare';
import { countWorth, RETRY_PRICES } from './worth';

const VOLCANO = 6;

/** The lowest stage first. `speed` is the coins per hour, one more in its upper half; `worth` is that of its reward. */
export const LADDER_STAGES = [
  { places: Number.POSITIVE_INFINITY, speed: 6, worth: 90, map: SUMMIT_MAP },
  { places: 45, speed: 7, worth: 120, map: SUMMIT_MAP },
  { places: 35, speed: 8, worth: 150, map: SUMMIT_MAP },
  { places: 25, speed: 9, worth: 180, map: SUMMIT_MAP },
  { places: 15, speed: 10, worth: 240, map: SUMMIT_MAP },
  { places: 10, speed: 11, worth: 300, map: SUMMIT_MAP },
  { places: 5, speed: 12, worth: 600, map: VOLCANO },
];

export const PINNACLE = {
  teams: 3,
  freeChallenges: 2,
  purchasesADay: 3,
  purchase: { buyDiamond: RETRY_PRICES[0], buyNum: 2 },
  coinsForLoss: 5,
  diamondsPerBestPlace: 3,
  boxHours: 24,
  /** The opponents on offer, drawn from the `alike` players nearest in strength, on the places ahead within `reach`. */
  offers: 3,
  alike: 5,
  reach: { share: 0.1, least: 8 },
  /** Computer players are on the ladder if they have won at least this many sections of the campaign. */
  nearestRival: 45,
};

export const stageRows = LADDER_STAGES.map(({ worth }, index): PinnacleStageRow => {
  const stage = index + 1;
  const rewardType = ['diamond', 'valdorCurrency', stage < LADDER_STAGES.length ? 'epicScroll' : 'legendScroll'];
  return {
    id: stage,
    stage,
    receiveCondition: [stage, 1],
    des: `KF_JDC_${22 + stage}`,
    rewardType,
    rewardNum: rewardType.map((key) => countWorth(key, worth / rewardType.length)),
  };
});

export const tables: TableShare = {
  pinnacleRankRewards: stageRows,
  pinnacleBuyCnts: [PINNACLE.purchase],
  pinnacleMaps: stageRows.map(({ receiveCondition }, index) => ({
    segment: receiveCondition,
    map: LADDER_STAGES[index].map,
  })),
};
