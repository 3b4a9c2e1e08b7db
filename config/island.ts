/** The New Year's boss board: props, bosses, drumsticks and the league. A free player makes some 90 turns an event. */
import type { Rewards } from '#game/data/records';
import { DrumstickBuyType, NYGridType as Prop, PropSort } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { commodity, productKey } from './commodities';
import { interpolate, roundOff, upTo } from './numbers';
import type { TableShare } from './tableShare';
import { countWorth, shopPrice, WORTH_PER_YUAN } from './worth';

export const BOARD = {
  drumsticks: { most: 5, refillSeconds: 4 * 3600 },
  firePowerLimit: 20,
  /** The damage of the fully loaded cannon's shot, as a share of a bomb's. */
  shotShare: 0.8,
  burnTurns: 3,
  fuseTurns: 3,
  potionFactor: 2,
  powderEnergy: 8,
  /** How many drawings or drumsticks a cell can hold. */
  find: { least: 1, most: 2 },
};

/** A prop that is taken comes back on a free cell, so the board keeps this mix. */
// biome-ignore format: a line for each side of the ring
export const FIRST_CELLS = [
  Prop.Space, Prop.Bomb, Prop.Hammer, Prop.FireBox, Prop.TimeBomb, Prop.Space,
  Prop.Hammer, Prop.Bomb, Prop.Space, Prop.DoublePotion, Prop.Space, Prop.FireBomb,
  Prop.Bomb, Prop.Space, Prop.FireBox, Prop.Spirit, Prop.Space, Prop.TimeBomb,
  Prop.Bomb, Prop.FireBomb, Prop.Hammer, Prop.Space, Prop.Spirit, Prop.Space,
];

/** Each turn uses one of these, with its fields shuffled. A field with a single number is narrow. */
// biome-ignore format: a line for each roulette
export const ROULETTES: [steps: number[], width: number][][] = [
  [[[1, 2], 250], [[3], 130], [[4, 5], 250], [[6], 110], [[2, 3], 260]],
  [[[1], 130], [[2, 3], 260], [[4], 120], [[5, 6], 240], [[3, 4], 250]],
  [[[1, 3], 260], [[2], 130], [[4, 6], 240], [[5], 120], [[1, 6], 250]],
];

const PROP_LEVELS = 10;
const GROWTH_PER_LEVEL = 1.18;
/** The damage at level 1. A fire bomb's second number is its damage in each turn that it burns. */
const DAMAGES = { [Prop.Bomb]: [1000], [Prop.FireBomb]: [400, 300], [Prop.TimeBomb]: [1600] };
/** The number of upgrades after which the price rises by one drawing. */
const UPGRADES_PER_PRICE = 10;

const BOSSES = 30;
const LIFE_PER_LEVEL = 500;

const PACK = { id: 21000, price: 6 };
export const DRUMSTICK_OFFERS = {
  [DrumstickBuyType.Ad]: { count: 1, perDay: 2 },
  [DrumstickBuyType.Diamond]: { count: 2, perDay: 4 },
  [DrumstickBuyType.RMB]: { count: countWorth('drumstick', PACK.price * WORTH_PER_YUAN.deal), perDay: 2 },
};

export const LEAGUE = {
  roundDays: 2,
  groupSize: 20,
  /** The damage that a free player deals in each round. */
  parScores: [12_000, 17_000, 22_000, 26_000, 30_000],
  /** The damage of computer players in each division, as a share of `parScores`, and how far they spread around it. */
  rivalShares: [0.6, 0.8, 1, 1.25],
  spread: 0.6,
};
const DIVISIONS: { upgrade: number; downgrade: number; rankWorth: number; goods: Rewards }[] = [
  { upgrade: 8, downgrade: 21, rankWorth: 20, goods: { diamond: 20, hang_gold_2: 1 } },
  { upgrade: 6, downgrade: 17, rankWorth: 30, goods: { diamond: 40, epicScroll: 1 } },
  { upgrade: 4, downgrade: 16, rankWorth: 40, goods: { diamond: 60, epicScroll: 1, hang_exp_4: 1 } },
  { upgrade: 3, downgrade: 15, rankWorth: 50, goods: { diamond: 100, legendScroll: 1, hang_gold_4: 1 } },
];

function chestOf(level: number): Rewards {
  if (level % 10 === 0) return { jewel: 1, legendScroll: 1, diamond: 30, drumstick: 1 };
  if (level % 5 === 0) return { legendScroll: 1, diamond: 30, year_3: 2, drawing: 2 };
  const [hours, tool] = level % 2 ? ['hang_gold_4', 'drumstick'] : ['hang_exp_4', 'drawing'];
  return { diamond: 10, [hours]: 1, soulStone3: 20, [tool]: 1 };
}

function rankReward(rankWorth: number, rank: number): Rewards {
  const worth = rankWorth * interpolate({ 1: 2, [LEAGUE.groupSize / 2]: 1, [LEAGUE.groupSize]: 0.5 }, rank);
  return { diamond: countWorth('diamond', worth / 2), purple: countWorth('purple', worth / 2) };
}

/** The names of the props are the first texts of the event, and their descriptions the next. */
const PROPS: [propType: Prop, ...propNum: number[]][] = [
  [Prop.Bomb],
  [Prop.FireBomb, BOARD.burnTurns],
  [Prop.TimeBomb, BOARD.fuseTurns],
  [Prop.Hammer, BOARD.find.least, BOARD.find.most],
  [Prop.DoublePotion, BOARD.potionFactor],
  [Prop.FireBox, BOARD.powderEnergy],
  [Prop.Spirit, BOARD.find.least, BOARD.find.most],
];

const offer = (buyType: DrumstickBuyType) => ({
  buyType,
  rewardNum: DRUMSTICK_OFFERS[buyType].count,
  buyNum: 0,
  buyId: [],
});

export const tables: TableShare = {
  beastConsts: { drumstickNum: BOARD.drumsticks.most, firePowerLimit: BOARD.firePowerLimit },
  beastLevels: upTo(BOSSES).map((id) => ({ id, beastLife: id * LIFE_PER_LEVEL, ...rewardColumns(chestOf(id)) })),
  beastProps: PROPS.map(([propType, ...propNum], index) => ({
    propType,
    name: `CJ_HD${index + 1}`,
    describe: `CJ_HD${PROPS.length + index + 1}`,
    propNum,
    randShow: propType in DAMAGES ? PropSort.Attack : PropSort.Random,
  })),
  beastPropUpgrades: Object.entries(DAMAGES).flatMap(([propType, damages]) =>
    upTo(PROP_LEVELS).map((propLevel) => ({
      propType,
      propLevel,
      upgradeForHurt: damages.map((damage) => roundOff(damage * GROWTH_PER_LEVEL ** (propLevel - 1))),
    })),
  ),
  beastDrawingConsumes: upTo(Object.keys(DAMAGES).length * (PROP_LEVELS - 1)).map((propUpgradeTime) => ({
    propUpgradeTime,
    drawing: 1 + Math.ceil(propUpgradeTime / UPGRADES_PER_PRICE),
  })),
  beastBuyDrumsticks: [
    offer(DrumstickBuyType.Ad),
    {
      ...offer(DrumstickBuyType.Diamond),
      buyNum: shopPrice({ drumstick: DRUMSTICK_OFFERS[DrumstickBuyType.Diamond].count }),
    },
    { ...offer(DrumstickBuyType.RMB), buyId: [productKey(PACK.id)] },
  ],
  beastMatchRewards: DIVISIONS.map(({ upgrade, downgrade, goods }, index) => ({
    id: index + 1,
    rankName: `NianMatch${index + 1}`,
    upgrade,
    downgrade,
    competitionNum: LEAGUE.groupSize,
    ...rewardColumns(goods),
  })),
  beastRankRewards: DIVISIONS.flatMap(({ rankWorth }, index) =>
    upTo(LEAGUE.groupSize).map((ranking) => ({
      areaType: index + 1,
      ranking,
      ...rewardColumns(rankReward(rankWorth, ranking)),
    })),
  ),
  commodities: [commodity(PACK.id, PACK.price, 'CJ_HD16')],
};
