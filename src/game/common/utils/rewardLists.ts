/** Turns the shapes in which the server and the configuration name rewards into the lists that icons show. */
import type { Rewards } from '#game/data/records';

export interface GoodsEntry {
  /** A goods key. */
  icon: string;
  num: number;
}

export interface RewardEntry extends GoodsEntry {
  /** 1 on the share that a VIP bonus or the privilege programme added. */
  vip?: number;
  valdor?: number;
}

export function rewardObjectToList(rewards?: Rewards | null): GoodsEntry[] {
  return Object.entries(rewards ?? {}).map(([icon, num]) => ({ icon, num }));
}

/** Lists the rewards in their order, without those that count 0. What follows a "+" in a key is left out. */
export function rewardEntries(rewards: Rewards): RewardEntry[] {
  return Object.entries(rewards)
    .filter(([, num]) => num > 0)
    .map(([key, num]) => ({
      icon: key.split('+')[0],
      num,
      vip: Number(key.includes('vip@')),
      valdor: Number(key.includes('vld@')),
    }));
}

/** From the `rewardType` and `rewardNum` of a configuration row: two lists side by side, or one key and one count. */
export function rewardDataToList(
  keys?: string | readonly string[] | null,
  counts?: number | readonly number[] | null,
): GoodsEntry[] {
  if (!keys || counts === undefined || counts === null) return [];
  if (typeof counts === 'number') return [{ icon: String(keys), num: counts }];
  return typeof keys === 'string' ? [] : keys.map((icon, index) => ({ icon, num: counts[index] }));
}

/** From a list of one-key objects, as the bag holds its goods. */
export function rewardDataListToList(list?: readonly Rewards[] | null): GoodsEntry[] | undefined {
  return Array.isArray(list) ? list.flatMap((rewards) => rewardObjectToList(rewards).slice(0, 1)) : undefined;
}

export function idArrToObject<Row extends { id: number | string }>(rows?: readonly Row[] | null): Record<string, Row> {
  return Object.fromEntries((rows ?? []).map((row) => [row.id, row]));
}
