import { expect, it } from 'vitest';
import { rewardDataListToList, rewardDataToList } from './rewardLists';

it('lists rewards of every shape', () => {
  const gold = { icon: 'gold', num: 100 };
  expect(rewardDataToList('gold', 100)).toEqual([gold]);
  expect(rewardDataToList(['gold', 'exp'], [100, 0])).toEqual([gold, { icon: 'exp', num: 0 }]);
  expect(rewardDataToList(['gold'], undefined)).toEqual([]);
  expect(rewardDataListToList([{ gold: 100 }, {}])).toEqual([gold]);
});
