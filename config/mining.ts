/** The mining game of the snow festival: its ground and finds, its pass, the chest and the ranking. */
import type { Rewards } from '#game/data/records';
import type { MiningPassRow } from '#game/data/tables';
import { GirdType as Gird } from '#game/rules/mining';
import { rewardColumns } from '#game/rules/rewards';
import { commodity } from './commodities';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';

export const MINING = {
  hoeLimit: 20,
  hoesADay: 25,
  /** Given with the first full stock of pickaxes. */
  welcome: { bit: 2, bomb: 2 },
  /** The share of rows with a hollow, among those that may have one. */
  hollows: 0.45,
  /** How many rows of the chest's table are drawn for one chest. */
  chestDraws: 3,
};
const PASS = { price: 68, levels: 30, levelPrice: 80, hoesAChest: 100 };

/**
 * How many pickaxes to use for the next level. Whoever uses all that he gets for free reaches the top on the fifth day,
 * and has used enough for a chest on the eighth.
 */
export const hoesForLevel = (grade: number) => Math.min(3 + Math.ceil(grade / 2), 7);

/** `gold` is in minutes of idle income here. A cell with several yields gives one of them. */
export const GROUND: { code: Gird; weight: number; yields?: Rewards[] }[] = [
  { code: Gird.Clod, weight: 380 },
  { code: Gird.Stone, weight: 160 },
  { code: Gird.Mine_Glod, weight: 50, yields: [{ gold: 4 }] },
  { code: Gird.Mine_Glod_Mid, weight: 22, yields: [{ gold: 8 }] },
  { code: Gird.Mine_Glod_Big, weight: 10, yields: [{ gold: 16 }] },
  { code: Gird.Box_Coin_1, weight: 5, yields: [{ gold: 30 }] },
  { code: Gird.Box_Coin_2, weight: 2, yields: [{ gold: 60 }] },
  { code: Gird.Mine_Diamond, weight: 30, yields: [{ diamond: 3 }, { diamond: 5 }] },
  { code: Gird.Random_Mine, weight: 14, yields: [{ diamond: 8 }, { blue: 8 }, { purple: 2 }] },
  { code: Gird.Prop_Hoe, weight: 22, yields: [{ hoe: 2 }] },
  { code: Gird.Prop_Drill, weight: 9, yields: [{ bit: 1 }] },
  { code: Gird.Prop_Explosives, weight: 9, yields: [{ bomb: 1 }] },
  { code: Gird.Random_Prop, weight: 6, yields: [{ hoe: 3 }, { bit: 1 }, { bomb: 1 }] },
  { code: Gird.Gift_Star, weight: 18, yields: [{ christmas_4: 1 }] },
  { code: Gird.Gift_Star2, weight: 8, yields: [{ christmas_4: 2 }] },
  { code: Gird.Gift_Star3, weight: 4, yields: [{ christmas_4: 3 }] },
  { code: Gird.Gift_Hat, weight: 3, yields: [{ christmas_4: 5 }] },
  { code: Gird.Deer_Grass, weight: 12, yields: [{ christmas_7: 1 }] },
  { code: Gird.Random_Gift, weight: 10, yields: [{ christmas_4: 2 }, { dust1: 4 }, { soulStone3: 2 }] },
  { code: Gird.Gift_Box, weight: 6, yields: [{ hang_exp_2: 1 }, { diamond: 20 }, { soulStone3: 6 }] },
];

/** The rewards of the free and the paid track. Both lists repeat up to the top level, which has a reward of its own. */
const FREE: Rewards[] = [{ bomb: 1 }, { diamond: 15 }, { bit: 1 }, { blue: 15 }, { hoe: 4 }, { soulStone3: 5 }];
const LUXURY: Rewards[] = [
  { diamond: 200 },
  { bomb: 4 },
  { legendScroll: 1 },
  { soulStone3: 40 },
  { bit: 4 },
  { jewel: 1 },
];
const TOP: Rewards[] = [{ epicScroll: 1 }, { prop1: 1 }];

const miningPassRewards = upTo(PASS.levels).map((level): MiningPassRow => {
  const repeated = [FREE, LUXURY].map((track) => track[(level - 1) % track.length]);
  const [freeRewards, specialRewards] = level === PASS.levels ? TOP : repeated;
  const [[specialRewardType, specialRewardNum]] = Object.entries(specialRewards);
  return { id: level, level, freeRewards, specialRewards, specialRewardType, specialRewardNum };
});

const CHEST = {
  diamond: ['50:100', '101:200'],
  hang_gold_2: ['2:5'],
  hang_exp_2: ['2:5'],
  epicScroll: ['1:3'],
  soulStone3: ['10:20', '21:40'],
  yellow: ['8:20'],
  dust2: ['6:15'],
  legendScroll: ['1:2'],
};

const BANDS: [last: number, diamond: number, epicScroll: number, soulStone3: number][] = [
  [1, 300, 3, 30],
  [2, 260, 3, 25],
  [3, 240, 2, 25],
  [10, 200, 2, 20],
  [50, 180, 2, 15],
  [200, 160, 1, 15],
  [500, 70, 1, 5],
];

export const tables: TableShare = {
  miningConsts: { hoeLimit: MINING.hoeLimit, loopBox: PASS.hoesAChest, bpDiamonPurchase: PASS.levelPrice },
  miningPassRewards,
  miningCircleBoxs: Object.entries(CHEST).map(([rewardType, rewardNumRange]) => ({ rewardType, rewardNumRange })),
  miningRankRewards: BANDS.map(([last, diamond, epicScroll, soulStone3], band) => ({
    ranking: [(BANDS[band - 1]?.[0] ?? 0) + 1, last],
    ...rewardColumns({ diamond, epicScroll, soulStone3 }),
  })),
  commodities: [commodity(4013, PASS.price, 'christma_62')],
};
