/** The tables that a fight reads. */
import { attrs } from './attributes';
import { heroBullets } from './bullets';
import * as fightBonuses from './fightBonuses';
import { heroRows, heroSkills } from './heroes';
import { monsterRows } from './monsters';
import { pets } from './pets';
import type { TableShare } from './tableShare';

export const tables: TableShare = {
  ...fightBonuses,
  heroDetails: [...heroRows, ...monsterRows],
  heroSkills,
  heroBullets,
  attrs,
  pets,
};
