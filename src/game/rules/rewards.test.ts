import { expect, test } from 'vitest';
import { rewardsOfRow } from './rewards';

test('a row of a configuration file may pay one kind of goods without lists, or nothing', () => {
  const rows = [{ rewardType: ['gold', 'exp'], rewardNum: [5, 7] }, { rewardType: 'gold', rewardNum: 5 }, {}];
  expect(rows.map((row) => rewardsOfRow(row as object))).toEqual([{ gold: 5, exp: 7 }, { gold: 5 }, {}]);
});
