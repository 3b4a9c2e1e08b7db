/** The tables of the campaign, of what it pays, and of the growth that this buys. */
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
