import { expect, it } from 'vitest';
import { deepCopy } from '#game/base/copying';
import { BLANK_PET_ROW } from '#game/data/blankRows';
import { addPetSkillProp, addSkillProp } from './levelledRows';
import { levelledPetSkill } from './skillRows';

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

it("raises a pet's skill from the very level of the shrine that its row names", () => {
  const skill = { ...BLANK_PET_ROW, talentType: 1, talentName: '', talentDec: '', skillType: 1 };
  const rows = [
    { ...skill, talentLevel: 1, statueLevel: 0, maxLifeHurt: 0.5 },
    { ...skill, talentLevel: 2, statueLevel: 4, maxLifeHurt: 0.25 },
  ];
  expect([3, 4].map((level) => levelledPetSkill(rows, 1, level)?.info.maxLifeHurt)).toEqual([0.5, 0.75]);
});
