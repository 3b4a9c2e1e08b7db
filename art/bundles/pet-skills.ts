/** The signs of the pets' skills: the icon `petScratch` for the skill `scratch`. */
import { ACTIVE_SKILLS, PASSIVE_SKILLS } from '#config/skills/petSkills';
import { at } from '../interface/draw';
import { icon } from '../interface/icons';
import type { Bundle } from '../pack/bundle';

const pictures = Object.entries({ ...ACTIVE_SKILLS, ...PASSIVE_SKILLS }).map(([name, { talentType }]) => {
  const sign = `pet${name[0].toUpperCase()}${name.slice(1).replace(/\d$/, '')}`;
  return [`images/pet/skill/${talentType}`, { width: 112, height: 112, draw: () => at(0, 0, icon(sign), 1.12) }];
});

export default { pictures: Object.fromEntries(pictures) } satisfies Bundle;
