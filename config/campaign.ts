/** The tables of the campaign, of what it pays, and of the growth that this buys. */
import { goodTools } from './goods';
import { hangupFrontShows, shopRefresh } from './idle';
import { heroInitialStars, heroStarUp } from './qualities';
import * as stages from './stages';
import type { TableShare } from './tableShare';
import { teamGrades, teamUpgradeReward } from './teamLevels';

export const tables: TableShare = {
  ...stages,
  hangupFrontShows,
  shopRefresh,
  goodTools,
  heroInitialStars,
  heroStarUp,
  teamGrades,
  teamUpgradeReward,
};
