/** What team levels cost and give. All income is measured in these prices. */
import type { Rewards } from '#game/data/records';
import type { TeamGradeRow, TeamUpgradeRewardRow } from '#game/data/tables';
import { rewardColumns } from '#game/rules/rewards';
import { roundOff, upTo } from './numbers';
import { UNLOCKS } from './unlocks';

export const LAST_LEVEL = 180;

/** Gold for a level: a part that compounds and a part that rises evenly. */
const GOLD = { first: 100, growth: 1.1, perLevel: 30 };
const EXP_PER_GOLD = 0.6;
/** A level with a reward costs more experience, the others less, so that gold and experience run short in turn. */
const EXP_SHARE = { plain: 0.86, rewarded: 1.2 };

/** A result screen hands out diamonds and a basic scroll at every level that is a multiple of this. */
const REWARD_EVERY = 5;
const REWARD_DIAMONDS = 20;
/** Rewards that the tutorial needs, to show the result screen of the first new level, and for a first wish. */
const GUIDED_REWARDS: Record<number, Rewards | undefined> = {
  2: { diamond: REWARD_DIAMONDS },
  [UNLOCKS.artifacts.level]: { diamond: REWARD_DIAMONDS, jewel: 1 },
};

/** `count` times the price of reaching `level`. Neither has to be a whole number. */
export function levelsWorth(count: number, level: number, digits?: number): { gold: number; exp: number } {
  const gold = count * (GOLD.first * GOLD.growth ** (level - 2) + GOLD.perLevel * (level - 2));
  return { gold: roundOff(gold, digits), exp: roundOff(gold * EXP_PER_GOLD, digits) };
}

export const teamGrades: TeamGradeRow[] = upTo(LAST_LEVEL).map((level) => {
  const { gold, exp } = levelsWorth(level > 1 ? 1 : 0, level);
  const share = level % REWARD_EVERY === 0 ? EXP_SHARE.rewarded : EXP_SHARE.plain;
  return { level, costGold: gold, upgradeExp: roundOff(exp * share) };
});

export const teamUpgradeReward: TeamUpgradeRewardRow[] = upTo(LAST_LEVEL)
  .filter((level) => level % REWARD_EVERY === 0 || GUIDED_REWARDS[level])
  .map((level) => ({ level, ...rewardColumns(GUIDED_REWARDS[level] ?? { diamond: REWARD_DIAMONDS, epicScroll: 1 }) }));
