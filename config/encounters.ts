/** Who drops by at the home screen once enough of the day's quests are claimed: a caged pet, and the bat. */
import { FIGURE_IDS, type Figure } from './figureIds';
import type { TableShare } from './tableShare';

/** The monsters that guard the caged pet. The groups take turns. */
const GANGS: Figure[][] = [
  ['nab', 'puffcap', 'flapjack', 'spike', 'gloop'],
  ['nab', 'chomps', 'mothball', 'wick', 'sludge'],
  ['nab', 'vault', 'ember', 'coral', 'wisp'],
];

export const DELIVERY = {
  afterQuests: 3,
  shareOfPar: 0.7,
  gangs: GANGS.map((gang) => gang.map((figure) => FIGURE_IDS[figure])),
  pay: { petEgg: 1 },
};

export const BAT = { afterQuests: 6, goldHours: 3 };

/** The bat. At every level it takes about 110 plain hits to beat it: 25 seconds for a player who only watches. */
export const tables: TableShare = {
  petsConst: {
    heroNumber1: FIGURE_IDS.nibble,
    heroNumber2: FIGURE_IDS.boom,
    heroNumber3: FIGURE_IDS.cluck,
    heroNumber4: FIGURE_IDS.twig,
    heroNumber5: FIGURE_IDS.pail,
    bossLife: 15_000,
    bossLifeGrow: 2200,
    heroAttackGrow: 20,
    shooterAttack: 123,
    shooterDeadly: 0.25,
    shooterInterval: 0.9,
    warriorAttack: 167,
    warriorDeadly: 0.15,
    warriorInterval: 0.8,
  },
};
