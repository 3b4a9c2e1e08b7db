import { expect, it } from 'vitest';
import { deepCopy } from '#game/base/copying';
import { addPetSkillProp, addSkillProp } from './levelledRows';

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
