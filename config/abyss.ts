/** The abyss: fifteen floors a day in one of two modes, and the buffs that help on the way. */
import type { Rewards } from '#game/data/records';
import { ABYSS_FLOORS, type AbyssBuffRow, type AbyssFloorRow, AbyssMode, ATTRIBUTE_BUFF } from '#game/data/tables';
import { FIGURE_IDS, type Figure, heroGoods } from './figureIds';
import { type Curve, interpolate, toDecimals } from './numbers';
import type { TableShare } from './tableShare';

export const SWEEP_TO_FLOOR = 13;
/** A sweep, which skips floors, leaves a box of buffs on every third one. They have at least `fromQuality`. */
export const SWEEP_BOXES = { every: 3, fromQuality: 3 };
export const REFRESHES_PER_DAY = 3;
export const BUFFS_PER_OFFER = 3;
const TAKE_ALL_EVERY = 3;

/** The gold that a floor and the final box pay, in hours of idle income. */
export const GOLD_HOURS = { floor: 0.16, finalBox: 1.2 };
const EVERY_FLOOR: Rewards = { abyss: 6 };
const MILESTONES: Record<number, Rewards | undefined> = { 5: { purple: 5 }, 10: { purple: 6 }, 15: { yellow: 2 } };
const FINAL_BOX: Rewards = { abyss: 40, yellow: 4 };

/** Who leads the guards of each floor, from floor 1 up. */
const LEADERS: Figure[] = [
  ...(['gloop', 'wick', 'murk', 'snatch', 'gulp'] as const),
  ...(['rattles', 'gloom', 'flapjack', 'hex', 'grumbo'] as const),
  ...(['meg', 'dusk', 'jingles', 'morel', 'scorch'] as const),
];
/** Two figures of each list stand beside a leader, drawn anew in each round. */
export const FOLLOWERS = {
  front: idsOf('sludge', 'inkcap', 'chomps', 'mothball', 'ember', 'booty', 'pail', 'stump'),
  back: idsOf('wisp', 'coral', 'boo', 'cinder', 'spore', 'pepper', 'ladle'),
};

interface ModePlan {
  /** The guards' power on each floor, as a share of what `par` expects of a player who has come as far. */
  strength: Curve;
  /** A factor on all rewards. */
  pay: number;
  /** The sceneries, each for five floors. */
  lands: number[];
}

function modeOf({ strength, pay, lands }: ModePlan) {
  const paid = (goods: Rewards) =>
    Object.fromEntries(Object.entries(goods).map(([key, count]) => [key, Math.round(count * pay)]));
  const floors = LEADERS.map((leader, index): AbyssFloorRow => {
    const id = index + 1;
    const goods = paid({ ...EVERY_FLOOR, ...MILESTONES[id] });
    return {
      id,
      baseMap: lands[Math.floor(index / 5)],
      guard: FIGURE_IDS[leader],
      box: Object.keys(goods),
      boxNum: Object.values(goods),
      all: Number(id % TAKE_ALL_EVERY === 0 && id < ABYSS_FLOORS),
    };
  });
  return { floors, pay, finalBox: paid(FINAL_BOX), shareOfPar: (floor: number) => interpolate(strength, floor) };
}

export const ABYSS_MODES = {
  [AbyssMode.Normal]: modeOf({ strength: { 1: 0.4, 15: 0.8 }, pay: 1, lands: [5, 2, 6] }),
  [AbyssMode.Nightmare]: modeOf({ strength: { 1: 0.5, 15: 1 }, pay: 1.5, lands: [305, 307, 306] }),
};

/** How often a buff of each level is drawn, and the factor on its amount. */
export const BUFF_ODDS = [50, 30, 15, 5];
const BUFF_LEVELS = [1, 1.5, 2.25, 3];
const WHOM = { fighters: '1', supports: '2', marksmen: '3', mages: '4', epic: '7', legendary: '8', all: '10' };

/** `amount` is that of level 1. Saves hold ids that are made from the position in this list, so add at its end. */
const BUFF_KINDS: [icon: string, whom: string, attributes: string[], amount: number][] = [
  ['axe', WHOM.all, ['damagePre'], 0.06],
  ['armor', WHOM.all, ['lifeLimit'], 0.06],
  ['shield', WHOM.all, ['physicsResist', 'magicResist'], 0.03],
  ['heart', WHOM.all, ['hp'], 0.06],
  ['helmet', WHOM.fighters, ['lifeLimit'], 0.12],
  ['amulet', WHOM.supports, ['damagePre', 'lifeLimit'], 0.09],
  ['bow', WHOM.marksmen, ['attackSpeedPre'], 0.12],
  ['staff', WHOM.mages, ['damagePre'], 0.12],
  ['sword', WHOM.epic, ['sucking'], 0.06],
  ['ring', WHOM.legendary, ['critical'], 0.09],
  ['boots', heroGoods('nap'), ['damagePre'], 0.24],
  ['crown', heroGoods('nibble'), ['lifeLimit'], 0.24],
];

export const BUFF_ICONS = BUFF_KINDS.map(([icon]) => icon);

export const abyssBuffs = BUFF_KINDS.flatMap(([icon, whom, attributes, amount], index) =>
  BUFF_LEVELS.map(
    (factor, level): AbyssBuffRow => ({
      id: 10 * (index + 1) + level + 1,
      additionHero: [whom],
      additionType: ATTRIBUTE_BUFF,
      additionAttribute: attributes,
      additionNum: attributes.map(() => toDecimals(amount * factor, 3)),
      attributeQuality: level + 1,
      icon: `abyss_${icon}`,
      name: `ABYSS_BUFF_NAME_${index + 1}`,
      describe: `ABYSS_BUFF_DESC_${index + 1}`,
    }),
  ),
);

function idsOf(...figures: Figure[]): number[] {
  return figures.map((figure) => FIGURE_IDS[figure]);
}

export const tables: TableShare = {
  abyssBuffs,
  normalAbysses: ABYSS_MODES[AbyssMode.Normal].floors,
  nightmareAbysses: ABYSS_MODES[AbyssMode.Nightmare].floors,
  constConfig: { fastStoreyNum: SWEEP_TO_FLOOR },
};
