import { expect, it } from 'vitest';
import { deepClone, deepCopy } from '#game/base/copying';
import { addPetSkillProp, addSkillProp } from '#game/rules/levelledRows';
import { rewardDataListToList, rewardDataToList } from './rewardLists';

it('adds the listed fields of increments to a copy, and leaves the table alone', () => {
  const levelOne = { bulletId: [101, 0], talentNum: [1, 2], parry: 0.25, buffId: [7], maxLifeHurt: 1 };
  const increments = [
    { bulletId: [0, 5], talentNum: [1, 1, 9], parry: 0.25, buffId: [1], maxLifeHurt: 1 },
    { bulletId: [1, 5], talentNum: [1] },
  ];
  const [skill, petSkill] = [deepCopy(levelOne), deepCopy(levelOne)];
  addSkillProp(skill, increments);
  addPetSkillProp(petSkill, increments);

  expect(skill).toEqual({ bulletId: [102, 10], talentNum: [3, 3], parry: 0.5, buffId: [7], maxLifeHurt: 1 });
  expect(petSkill).toMatchObject({ parry: 0.25, maxLifeHurt: 2 });
  expect(levelOne.bulletId).toEqual([101, 0]);
});

it('copies deeply; only deepClone keeps null', () => {
  const record = { none: null, list: [1, { count: 2 }] };
  expect(deepCopy(record)).toEqual({ ...record, none: {} });
  expect(deepClone(record)).toEqual(record);
  for (const copy of [deepCopy(record), deepClone(record)]) expect(copy.list[1]).not.toBe(record.list[1]);
});

it('lists rewards of every shape', () => {
  const gold = { icon: 'gold', num: 100 };
  expect(rewardDataToList('gold', 100)).toEqual([gold]);
  expect(rewardDataToList(['gold', 'exp'], [100, 0])).toEqual([gold, { icon: 'exp', num: 0 }]);
  expect(rewardDataToList(['gold'], undefined)).toEqual([]);
  expect(rewardDataListToList([{ gold: 100 }, {}])).toEqual([gold]);
});
