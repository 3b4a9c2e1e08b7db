/** The treasure cave: its kinds of caves, their guards, what scouting costs and what a raid takes. */
import type { MinePowerRow, MineTypeRow, QueueUnlockRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';
import { idleProduction } from './idle';
import { roundOff, toDecimals, upTo } from './numbers';
import { ROAD } from './places';
import type { TableShare } from './tableShare';
import { UNLOCKS } from './unlocks';

/** The caves by quality. `guards` is the first team's share of `par`. A cave keeps a queue busy for about two days. */
export const CAVE_GRADES = [
  { weight: 6, hours: 44, gemsAnHour: 2, teams: 1, guards: 0.6, land: 2 },
  { weight: 3, hours: 48, gemsAnHour: 2.4, teams: 1, guards: 0.75, land: 3 },
  { weight: 1, hours: 52, gemsAnHour: 2.8, teams: 2, guards: 0.9, land: 6 },
];
/** The second team of guards is weaker, since the player has to send other heroes against it. */
export const GUARDS_BY_STAGE = [1, 0.65];
const GUARD_FIGURES: Figure[] = ['gloop', 'puffcap', 'snatch', 'geode', 'rattles', 'lode', 'wick', 'spike'];
export const CAVE_GUARDS = GUARD_FIGURES.map((figure) => FIGURE_IDS[figure]);

export const CAVE_MAP = {
  layouts: 2,
  places: 11,
  caves: 9,
  occupied: 3,
  /** The share of caves that yield diamonds; the others yield gold. */
  diamonds: 1 / 3,
};
/** The free searches of a day. Each further one costs `stepHours` more hours of idle gold than the last. */
export const SCOUTING = { free: 2, stepHours: 0.05, mostHours: 0.5 };

export const LOOT = {
  energy: 40,
  /** What a raid takes of a mine's whole yield: from a computer player, by a computer player, between accounts. */
  fromRival: 0.4,
  byRival: 0.05,
  fromAccount: 0.1,
  /** How many real players can rob one mine, and how many mines of real players a map shows. */
  mostLooters: 2,
  accountsOnMap: 2,
  /** Real players meet only if their progress in the campaign differs by no more than this many sections. */
  peerDistance: 15,
  /** How long a raid that has begun keeps other players out of the mine. */
  holdSeconds: 300,
  logLength: 30,
};

/**
 * How many hours of idle gold a gold cave yields for each diamond of the other caves. That is more than a diamond is
 * worth, because diamonds are kept scarce.
 */
const GOLD_FOR_A_GEM = 2.5 / 15;
/** The brackets of the miners' power: each begins at `factor` times the last one, and adds `step` to the yield. */
const BRACKETS = { count: 24, from: 10_000, factor: 1.5, step: 0.025 };

/** Gold caves yield more in each chapter, so every chapter has its own. `stop` is its place in `ROAD`, from 1. */
export const caveTypeId = (goods: 'gold' | 'diamond', quality: number, stop: number) =>
  goods === 'gold' ? 10 * stop + quality : quality;

function typesOf(goods: 'gold' | 'diamond', stop = 0): MineTypeRow[] {
  const goldAGem = () => idleProduction(ROAD[stop - 1].track, ROAD[stop - 1].map).gold * GOLD_FOR_A_GEM;
  return CAVE_GRADES.map(({ hours, gemsAnHour, land }, index) => ({
    id: caveTypeId(goods, index + 1, stop),
    des: `MINING_TIPS${index + (goods === 'gold' ? 4 : 1)}`,
    caveQuality: index + 1,
    resourcesType: goods === 'gold' ? 1 : 2,
    gatherTime: hours * 60,
    hourYield: (goods === 'gold' ? roundOff(gemsAnHour * goldAGem()) : gemsAnHour) / 60,
    displayEnergy: LOOT.energy,
    baseMap: land,
  }));
}

export const treasureTypes = [...typesOf('diamond'), ...upTo(ROAD.length).flatMap((stop) => typesOf('gold', stop))];

const lowestOf = (bracket: number) => roundOff(BRACKETS.from * BRACKETS.factor ** (bracket - 1));

export const powerAdds = upTo(BRACKETS.count).map(
  (bracket): MinePowerRow => ({
    ability: [lowestOf(bracket), bracket < BRACKETS.count ? lowestOf(bracket + 1) : Number.MAX_SAFE_INTEGER],
    resourcesAddition: toDecimals(bracket * BRACKETS.step, 3),
  }),
);

export const QUEUE_UNLOCKS = ['cave', 'cave', 'lastCaveQueue'] as const;

const queueUnlockConditions = QUEUE_UNLOCKS.map(
  (name, index): QueueUnlockRow => ({ unlockQueue: index + 1, unlockCondition: [...UNLOCKS[name].after] }),
);

export const tables: TableShare = { treasureTypes, powerAdds, queueUnlockConditions };
