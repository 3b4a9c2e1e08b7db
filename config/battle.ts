/** The tables that a fight reads. */
import { attrs } from './attributes';
import { heroBullets } from './bullets';
import { eliteRows } from './eliteHeroes';
import { eventBossRows } from './eventBosses';
import * as fightBonuses from './fightBonuses';
import { heroRows } from './heroes';
import { monsterRows } from './monsters';
import { pets } from './pets';
import { heroBuffs } from './skills/buffs';
import { heroDebuffs } from './skills/debuffs';
import { ELITE_SKILLS } from './skills/eliteSkills';
import { HERO_SKILLS } from './skills/heroSkills';
import { EVENT_BOSS_SKILLS, MONSTER_SKILLS } from './skills/monsterSkills';
import { petSkillRows } from './skills/petSkillRows';
import { ACTIVE_SKILLS, PASSIVE_SKILLS } from './skills/petSkills';
import { heroSkillRows, monsterSkillRows } from './skills/skillRows';
import type { TableShare } from './tableShare';

export const tables: TableShare = {
  ...fightBonuses,
  heroDetails: [...heroRows, ...monsterRows, ...eliteRows, ...eventBossRows],
  heroSkills: [
    ...Object.values(HERO_SKILLS).flatMap(heroSkillRows),
    ...[MONSTER_SKILLS, ELITE_SKILLS, EVENT_BOSS_SKILLS].flatMap(Object.values).flatMap(monsterSkillRows),
  ],
  heroBuffs,
  heroDebuffs,
  petSkills: Object.values({ ...ACTIVE_SKILLS, ...PASSIVE_SKILLS }).flatMap(petSkillRows),
  heroBullets,
  attrs,
  pets,
};
