/** Guilds: their levels, the sign-in wheel, the chests that fill with help, and the weekly boss. */
import { SPECIEL_BOSS } from '#game/data/Const';
import type { Rewards } from '#game/data/records';
import type { CorpsMedalRow, CreepWaveRow, DamageTierRow, HuntRankRewardRow } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { FIGURE_IDS } from './figureIds';
import { roundOff, upTo } from './numbers';
import type { TableShare } from './tableShare';

const GRADES = 15;
const JOIN_LEVELS = [1, 20, 30, 40, 50, 60, 80, 100, 120];
export const MOST_OFFICERS = 4;
export const ASK_COOL_DOWN_HOURS = 8;

/** The boxes for damage to the boss. The first needs the damage `first`, and each next one `growth` times as much. */
const BOXES = { count: 25, first: 10_000, growth: 1.6, coins: 30 };
/** What each member of a guild in the middle of the ranking is sent every day. */
const RANK_PAY = { diamond: 20, legionCoin: 40, medal: 40 };

export const corpsGrades = upTo(GRADES).map((level) => ({
  level,
  medal: roundOff(50 * level ** 2),
  membersLimit: 18 + 2 * level,
}));

export const corpsJoinLimits = JOIN_LEVELS.map((teamLevel, index) => ({ id: index + 1, teamLevel }));

/** The medals for each deed. Fights against the boss count once a day. */
export const MEDALS: Record<CorpsMedalRow['action'], number> = { sign: 10, help: 2, hunt: 5 };

const WHEEL: [goods: string, count: number, weight: number][] = [
  ['diamond', 20, 20],
  ['hang_gold_2', 1, 14],
  ['legionCoin', 30, 20],
  ['hang_exp_2', 1, 14],
  ['diamond', 100, 4],
  ['blue', 30, 14],
  ['legendScroll', 1, 1],
  ['purple', 10, 13],
];

export const corpsSignDraws = WHEEL.map(([latticeType, num, weight], slot) => ({
  id: slot + 1,
  latticeType,
  num,
  weight,
}));

const CHESTS: [goods: Rewards, helps: number, weight: number][] = [
  [{ diamond: 5, purple: 3 }, 3, 55],
  [{ diamond: 8, purple: 4, legionCoin: 10 }, 4, 35],
  [{ diamond: 15, yellow: 2, legionCoin: 20 }, 5, 10],
];

export const corpsAskBoxs = CHESTS.map(([goods, needTime, weight], index) => ({
  id: index + 1,
  needTime,
  weight,
  ...rewardColumns(goods),
}));

export const corpsHuntingCycles = [SPECIEL_BOSS.BOSS1, SPECIEL_BOSS.BOSS2].map((boss, index) => ({
  id: index + 1,
  heroId: [boss],
}));

/** Each box pays the iron of another class, in turn. The two bosses begin with different ones. */
export const corpsHuntingRewards = corpsHuntingCycles.flatMap(({ id: bossType }) =>
  upTo(BOXES.count).map(
    (boxLevel): DamageTierRow => ({
      id: 100 * bossType + boxLevel,
      bossType,
      boxLevel,
      damageValue: roundOff(BOXES.first * BOXES.growth ** (boxLevel - 1)),
      ...rewardColumns({
        legionCoin: BOXES.coins,
        [`super${((boxLevel + 2 * bossType + 1) % 4) + 1}`]: boxLevel > 14 ? 2 : 1,
      }),
    }),
  ),
);

const { rattles, wick } = FIGURE_IDS;

/** A wave of small monsters beside the boss, each about `strength` times as strong as its row. */
function wave(crazeLevel: [number, number], monsterNum: number[], strength: number): CreepWaveRow {
  const row: CreepWaveRow = {
    crazeLevel,
    coolDown: 12,
    time: 10,
    monsterId: [rattles, wick],
    monsterNum,
    addAttributes: ['damage', 'life'],
  };
  row[`addAttributes${rattles}`] = [90 * strength, 900 * strength];
  row[`addAttributes${wick}`] = [150 * strength, 500 * strength];
  return row;
}

export const corpsHuntingCreeps = [
  wave([0, 0], [1, 0], 5),
  wave([1, 4], [1, 1], 25),
  wave([5, 19], [2, 1], 120),
  wave([20, 9999], [2, 2], 600),
];

const RANKS: [first: number, last: number, share: number][] = [
  [1, 1, 2],
  [2, 2, 1.75],
  [3, 3, 1.5],
  [4, 5, 1.25],
  [6, 10, 1],
  [11, 20, 0.75],
  [21, 100, 0.5],
];

export const corpsHuntingRankRewards = RANKS.map(
  ([first, last, share]): HuntRankRewardRow => ({
    ranking: [first, last],
    medal: RANK_PAY.medal * share,
    ...rewardColumns({ legionCoin: RANK_PAY.legionCoin * share, diamond: RANK_PAY.diamond * share }),
  }),
);

export const GUILD_CONSTS = { corpsCreateCostDiamond: 500, corpsRenameCostDiamond: 200, corpsUnlockLevel: 2 };

export const tables: TableShare = {
  corpsGrades,
  corpsJoinLimits,
  corpsSignDraws,
  corpsAskBoxs,
  corpsHuntingCycles,
  corpsHuntingRewards,
  corpsHuntingCreeps,
  corpsHuntingRankRewards,
  corpsMedals: (['sign', 'help', 'hunt'] as const).map((action) => ({ action, medal: MEDALS[action] })),
  constConfig: GUILD_CONSTS,
};
