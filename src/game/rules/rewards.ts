/** Rewards as rows hold them (two parallel lists) and as answers carry them (goods key to count). */
import type { Rewards } from '#game/data/records';
import type { RewardColumns } from '#game/data/tables';

/** Some files write a single key and its count without their lists, and leave both out where a row pays nothing. */
export function rewardsOfRow({ rewardType, rewardNum }: Partial<RewardColumns>): Rewards {
  const [keys, counts] = [[rewardType ?? []].flat(), [rewardNum ?? []].flat()];
  return Object.fromEntries(keys.map((key, index) => [key, counts[index]]));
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
