/** The tables of the campaign: its stages, the idle income, and what team levels and stars cost. */
import { hangupFrontShows, shopRefresh } from './idle';
import { heroInitialStars, heroStarUp } from './qualities';
import * as stages from './stages';
import type { TableShare } from './tableShare';
import { teamGrades, teamUpgradeReward } from './teamLevels';

export const tables: TableShare = {
  ...stages,
  hangupFrontShows,
  shopRefresh,
  heroInitialStars,
  heroStarUp,
  teamGrades,
  teamUpgradeReward,
};
