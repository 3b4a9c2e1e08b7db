/** The festival of a new zone, which here opens with each account: three races, two lists of goals and a pack. */
import type { Rewards } from '#game/data/records';
import type { NewZoneEventName } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { commodity } from './commodities';
import { FIGURE_IDS } from './figureIds';
import { type Curve, roundOff } from './numbers';
import { par } from './par';
import type { TableShare } from './tableShare';

/** The first and the last day of each event. The calendar has seven columns. */
export const ZONE_DAYS: Record<NewZoneEventName, [first: number, last: number]> = {
  grandThrough: [1, 5],
  grandPower: [2, 6],
  grandThrone: [3, 7],
  grandStrong: [1, 7],
  grandGift: [1, 7],
  grandRecharge: [1, 7],
};

/**
 * The computer players in the races: how many there are, and where they stand in the campaign, from `least` to `most`
 * times the distance that is `due` on each day. A player can lead them after a good first hour, but not after the first
 * minutes.
 */
export const RACERS = { count: 49, least: 0.5, most: 1.1, due: { 0: 24, 1: 30, 3: 60, 8: 120 } satisfies Curve };

export const LUXURY_PACK = commodity(1102, 68, 'SD_HD_9');

const LUXURY_DAYS: Rewards[] = [
  { [`hero_${FIGURE_IDS.morel}`]: 1 },
  { diamond: 400 },
  { legendScroll: 2 },
  { hang_exp_24: 1 },
  { diamond: 400 },
  { jewel: 2 },
  { [`hero_${FIGURE_IDS.cluck}`]: 1, diamond: 680 },
];

/** The rewards in each list of free goals, from the lowest goal up. */
const STEPS: Rewards[] = [
  { diamond: 20, blue: 10 },
  { diamond: 20, soulStone3: 3 },
  { diamond: 20, hang_gold_2: 1 },
  { diamond: 20, hang_exp_2: 1 },
  { diamond: 30, epicScroll: 2 },
];

const CHAPTERS = [2, 3, 4, 5, 6];
const POWER_AT_DISTANCES = [30, 45, 60, 75, 90];
const FLOORS = [15, 30, 45, 60, 80];
const STARS = [
  [3, 2],
  [5, 2],
  [3, 3],
  [5, 3],
  [3, 5],
];

const TOP_UPS: [yuan: number, goods: Rewards][] = [
  [6, { diamond: 30, epicScroll: 1 }],
  [30, { legendScroll: 1, diamond: 60 }],
  [68, { legendScroll: 2, hang_gold_6: 1 }],
  [128, { [`fragment_${FIGURE_IDS.nibble}`]: 25, diamond: 150 }],
  [328, { [`hero_${FIGURE_IDS.nibble}`]: 1, legendScroll: 3, diamond: 400 }],
];

const FREE_GIFTS: [NewZoneEventName, Rewards][] = [
  ['grandStrong', { soulStone3: 3 }],
  ['grandGift', { diamond: 10 }],
  ['grandRecharge', { blue: 10 }],
];

export const RACE_PRIZES: [places: number[], goods: Rewards][] = [
  [[1], { legendScroll: 2, diamond: 200 }],
  [[2], { legendScroll: 2, diamond: 100 }],
  [[3], { legendScroll: 1, diamond: 200 }],
  [[4, 10], { legendScroll: 1, diamond: 120 }],
  [[11, 25], { epicScroll: 3, diamond: 100 }],
  [[26, 500], { epicScroll: 2, diamond: 30 }],
];

const ladder = <Goal extends object>(des: string, goals: Goal[]) =>
  goals.map((goal, i) => ({ id: i + 1, des, ...goal, ...rewardColumns(STEPS[i]) }));
const prizes = <Places extends object>(column: (places: number[]) => Places) =>
  RACE_PRIZES.map(([places, goods], i) => ({ id: i + 1, ...column(places), ...rewardColumns(goods) }));

export const SUB_EVENTS = Object.keys(ZONE_DAYS) as NewZoneEventName[];

export const tables: TableShare = {
  commodities: [LUXURY_PACK],
  grandUnlocks: SUB_EVENTS.map((eventType, i) => {
    const [first, last] = ZONE_DAYS[eventType];
    return { id: i + 1, eventType, isShow: 1, sort: i + 1, openTime: [first], stopTime: [last] };
  }),
  grandThroughs: ladder(
    'SD_HD_13',
    CHAPTERS.map((chapter) => ({ conditionNum: [chapter] })),
  ),
  grandPowers: ladder(
    'SD_HD_14',
    POWER_AT_DISTANCES.map((d) => ({ taskCond: roundOff(par(d)) })),
  ),
  grandThrones: ladder(
    'SD_HD_15',
    FLOORS.map((floor) => ({ conditionNum: [floor] })),
  ),
  grandStrongs: ladder(
    'SD_HD_16',
    STARS.map((conditionNum) => ({ conditionNum })),
  ),
  grandRecharges: TOP_UPS.map(([yuan, goods], i) => ({
    id: i + 1,
    des: 'SD_HD_17',
    taskCond: yuan,
    ...rewardColumns(goods),
  })),
  grandGifts: LUXURY_DAYS.map((goods, i) => ({ id: i + 1, ...rewardColumns(goods) })),
  grandFrees: FREE_GIFTS.map(([eventType, goods], i) => ({ id: i + 1, eventType, ...rewardColumns(goods) })),
  grandThroughRanks: prizes((throughRanking) => ({ throughRanking })),
  grandPowerRanks: prizes((powerRanking) => ({ powerRanking })),
  grandThroneRanks: prizes((throneRanking) => ({ throneRanking })),
};
