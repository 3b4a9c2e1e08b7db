/** Rewards as rows hold them (two parallel lists) and as answers carry them (goods key to count). */
import type { Rewards } from '#game/data/records';
import type { RewardColumns } from '#game/data/tables';

export function rewardsOfRow({ rewardType, rewardNum }: RewardColumns): Rewards {
  return Object.fromEntries(rewardType.map((key, index) => [key, rewardNum[index]]));
}

export function rewardsOfRows(rows: readonly RewardColumns[]): Rewards {
  const sum: Rewards = {};
  for (const [key, count] of rows.flatMap((row) => Object.entries(rewardsOfRow(row))))
    sum[key] = (sum[key] ?? 0) + count;
  return sum;
}

export function rewardColumns(rewards: Rewards): RewardColumns {
  return { rewardType: Object.keys(rewards), rewardNum: Object.values(rewards) };
}
