/** What a new player has. Only the server reads this. */
import { FIGURE_IDS } from './figureIds';

const heroes: number[] = [FIGURE_IDS.crumb, FIGURE_IDS.ribbit];

export const START = {
  heroes,
  troop: [...heroes, 0, 0, 0],
  headImg: heroes[0],
  /** Enough for a first level. */
  gold: 200,
  exp: 100,
  diamond: 100,
  /** For the tutorial's summon. */
  legendScroll: 1,
  /** What the idle chest holds when the tutorial comes to it. */
  idleMinutes: 30,
};
