/** The holiday event: a ring of prizes to hunt on, and the ways to its treasure maps. */
import type { Rewards } from '#game/data/records';
import { rewardColumns } from '#game/rules/rewards';
import { commodity, productKey } from './commodities';
import type { TableShare } from './tableShare';
import { WORTH_PER_YUAN, worthOf } from './worth';

export const TREASURE_MAP = 'national1';
export const MAPS_AN_HOUR = 2 / 24;
export const [RARE, EPIC, LEGENDARY] = [2, 3, 5];

export const TREASURE_HUNT = {
  cost: 1,
  luckLimit: 80,
  /** The odds of a cell by its quality, as the rules screen states them. */
  odds: { [RARE]: 0.6, [EPIC]: 0.375, [LEGENDARY]: 0.025 },
  /** Added to the legendary odds for each point of luck. */
  oddsPerLuck: 0.0002,
  /** How many times as likely the marked legendary cell is as another. */
  raisedWeight: 3,
};

type Prize = [goods: string, count: number];

/** The prizes of the legendary cells. On average a hunt brings about what its map is worth. */
const LEGENDS: Prize[] = [
  ['legendScroll', 2],
  ['jewel', 2],
  ['diamond', 400],
  ['substitutionStone', 4],
  ['soulStone3', 100],
  ['hang_gold_24', 1],
  ['dust2', 40],
];

/** The ring's cells, clockwise from the upper left. A legendary cell holds one of `LEGENDS` at a time. */
const CELLS: [quality: number, ...Prize][] = [
  [EPIC, 'diamond', 30],
  [RARE, 'blue', 10],
  [LEGENDARY, ...LEGENDS[0]],
  [RARE, 'dust1', 5],
  [EPIC, 'hang_exp_2', 1],
  [RARE, 'purple', 4],
  [EPIC, 'epicScroll', 1],
  [RARE, 'soulStone3', 3],
  [LEGENDARY, ...LEGENDS[1]],
  [RARE, 'diamond', 10],
  [EPIC, 'hang_gold_2', 1],
  [RARE, 'energy', 5],
  [LEGENDARY, ...LEGENDS[2]],
  [RARE, 'bread', 5],
  [EPIC, 'yellow', 4],
  [EPIC, 'petEgg', 1],
];

/** A free player who comes every day finishes the first round. */
const GIFT_ROUNDS = 10;
const GIFTS: [hunts: number, goods: Rewards][] = [
  [10, { diamond: 20 }],
  [20, { hang_gold_2: 1 }],
  [30, { hang_exp_2: 1 }],
  [40, { epicScroll: 1, diamond: 20 }],
  [50, { legendScroll: 1, dust2: 2, diamond: 30 }],
];

const ONLINE: [minutes: number, ...Prize][] = [
  [0, 'diamond', 5],
  [5, 'blue', 10],
  [15, 'diamond', 10],
  [30, TREASURE_MAP, 1],
];

/** Rewards for money hold no maps: unclaimed ones are mailed, and may arrive when the event is over. */
const TOP_UPS: [yuan: number, goods: Rewards][] = [
  [0, { diamond: 5, dust1: 3 }],
  [30, { legendScroll: 1, diamond: 50 }],
  [68, { jewel: 1, hang_gold_6: 1, hang_exp_6: 1 }],
  [128, { legendScroll: 2, substitutionStone: 1, diamond: 100 }],
];

export const MISSIONS = (
  [
    { deed: 'arenaFight', goal: 3, taskType: 'activity_national7' },
    { deed: 'heroGained', goal: 10, taskType: 'activity_national8' },
    { deed: 'abyssClear', goal: 1, taskType: 'activity_national9' },
    { deed: 'caveLoot', goal: 1, taskType: 'activity_national10' },
    { deed: 'quickPatrol', goal: 2, taskType: 'activity_national11' },
  ] as const
).map((mission, i) => ({ ...mission, id: i + 1, goods: { [TREASURE_MAP]: 1, diamond: 5 } }));

const FIRST_PRODUCT = 21200;

const OFFERS: { name: string; yuan: number; limit: number; goods: Rewards }[] = [
  { name: 'activity_national3', yuan: 0, limit: 1, goods: { [TREASURE_MAP]: 2, diamond: 20 } },
  { name: 'activity_national3', yuan: 6, limit: 3, goods: { [TREASURE_MAP]: 5 } },
  { name: 'activity_national4', yuan: 30, limit: 3, goods: { [TREASURE_MAP]: 22, epicScroll: 2 } },
  { name: 'activity_national5', yuan: 68, limit: 3, goods: { [TREASURE_MAP]: 50, legendScroll: 1 } },
  { name: 'activity_national6', yuan: 128, limit: 2, goods: { [TREASURE_MAP]: 90, legendScroll: 3 } },
];
/** Adds diamonds to a paid pack until it is worth its price. */
const PACKS = OFFERS.map((pack, i) => {
  const rest: Rewards = pack.yuan > 0 ? { diamond: pack.yuan * WORTH_PER_YUAN.deal - worthOf(pack.goods) } : {};
  return { ...pack, id: i + 1, product: FIRST_PRODUCT + i, goods: { ...pack.goods, ...rest } };
});
const BADGE_FROM_YUAN = 68;

const numbered = <Row>(rows: Row[]) => rows.map((row, i) => ({ id: i + 1, ...row }));
const HUNTS_A_ROUND = Math.max(...GIFTS.map(([hunts]) => hunts));
const giftsOf = (round: number) =>
  GIFTS.map(([hunts, goods]) => ({ round, score: (round - 1) * HUNTS_A_ROUND + hunts, ...rewardColumns(goods) }));

export const tables: TableShare = {
  constConfig: { nationalCost: TREASURE_HUNT.cost, nationalLuckyLimit: TREASURE_HUNT.luckLimit },
  practiceDrawGoods: numbered(
    CELLS.map(([latticeQuality, latticeType, num]) => ({ latticeType, num, latticeQuality })),
  ),
  practiceLegendGoods: numbered(LEGENDS.map(([type, num]) => ({ type, num }))),
  practiceScoreRewards: numbered(Array.from({ length: GIFT_ROUNDS }, (_, i) => giftsOf(i + 1)).flat()),
  practiceTimeRewards: numbered(
    ONLINE.map(([minutes, rewardType, rewardNum]) => ({ time: minutes * 60, rewardType, rewardNum })),
  ),
  practiceCostRewards: numbered(TOP_UPS.map(([money, goods]) => ({ money, ...rewardColumns(goods) }))),
  practiceTasks: MISSIONS.map(({ id, taskType, goods }) => ({ id, taskType, ...rewardColumns(goods) })),
  practicePackages: PACKS.map(({ id, name, yuan, limit, goods, product }) => ({
    id,
    name,
    buyID: [productKey(product)],
    price: yuan,
    limitNum: limit,
    super: Number(yuan >= BADGE_FROM_YUAN),
    ...rewardColumns(goods),
  })),
  commodities: PACKS.map(({ product, yuan, name }) => commodity(product, yuan, name)),
};
