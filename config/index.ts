/** The configuration file that the server hands out. A table that no screen reads yet is there, and empty. */
import { type ConfigFile, emptyConfigFile } from '#game/data/tables';
import { attrs } from './attributes';
import { heroBullets } from './bullets';
import { constConfig } from './constants';
import * as fightBonuses from './fightBonuses';
import { goodTools } from './goods';
import { heroRows, heroSkills } from './heroes';
import { hangupFrontShows, shopRefresh } from './idle';
import { monsterRows } from './monsters';
import { pets } from './pets';
import { heroInitialStars, heroStarUp } from './qualities';
import * as stages from './stages';
import { teamGrades, teamUpgradeReward } from './teamLevels';
import { functionOrders, unlockingConfig } from './unlocks';

export const configFile: ConfigFile = {
  ...emptyConfigFile(),
  ...stages,
  ...fightBonuses,
  constConfig,
  heroDetails: [...heroRows, ...monsterRows],
  heroSkills,
  heroBullets,
  attrs,
  heroInitialStars,
  heroStarUp,
  teamGrades,
  teamUpgradeReward,
  goodTools,
  pets,
  hangupFrontShows,
  shopRefresh,
  unlockingConfig,
  functionOrders,
};
