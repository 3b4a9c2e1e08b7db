/** The main tower and its three side towers: floors, rewards, days and energy. */
import type { Rewards } from '#game/data/records';
import { HeroClass, type TowerFloorRow, type TowerTimeRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';
import { heroRows } from './heroes';
import { idleProduction } from './idle';
import { monsterRows } from './monsters';
import { roundOff, upTo } from './numbers';
import { LAST_DISTANCE, par, parLevel, placeAt } from './par';
import type { TableShare } from './tableShare';
import { lastStageOf, UNLOCKS } from './unlocks';
import { countWorth, firstClearWorth, worth } from './worth';

/** The energy for the main tower. A lost fight costs one. */
export const TOWER_ENERGY = { most: 5, refillSeconds: 30 * 60, perVideo: 5 };
/** A floor pays this many times as much as a goal or a star, as it takes longer. */
const FLOOR_PAY = 1.75;
/** The floor from which fewer floors pay diamonds: as high as a player is after the first day. */
const DIAMONDS_RARER_FROM = 50;
/**
 * A player can skip the next floors if his troop has `margin` times their power. The stronger floors that the troop can
 * also beat are left for him to win.
 */
export const FLOOR_SKIP = { margin: 1.4, fewestFloors: 4 };

/** What a side tower's favoured class gains. */
const BLESSING = { damagePre: 0.2, lifeLimit: 0.25 };
/** The fight is staged in the tower's own hall, and not in a land. */
const HALL = 0;

interface Plan {
  /** Who leads the heroes on every other floor. */
  guard: Figure;
  /** Floor n is as strong as the campaign at the distance `from + step * n`. */
  from: number;
  step: number;
  days: number[];
  favours?: HeroClass;
  /** What its floors pay besides diamonds and idle income. */
  goods(distance: number): string;
}

const iron = (distance: number) => (distance < 60 ? 'blue' : distance < 150 ? 'purple' : 'yellow');
const SIDE = { from: 50, step: 2 };

const PLANS: Plan[] = [
  { guard: 'clank', from: 4, step: 1, days: upTo(7), goods: iron },
  { guard: 'toot', ...SIDE, days: [1, 4, 7], favours: HeroClass.Fighter, goods: iron },
  { guard: 'tome', ...SIDE, days: [2, 5, 7], favours: HeroClass.Mage, goods: () => 'dust1' },
  { guard: 'snare', ...SIDE, days: [3, 6, 7], favours: HeroClass.Marksman, goods: () => 'soulStone3' },
];

/** Towers count from 0, the main one. */
export const floorDistance = (tower: number, floor: number) => PLANS[tower].from + PLANS[tower].step * floor;
export const floorPower = (tower: number, floor: number) => par(floorDistance(tower, floor));

const idsOf = (isWanted: (heroType: HeroClass) => boolean) =>
  heroRows.filter(({ heroType }) => isWanted(heroType)).map(({ uuid }) => uuid);
const FRONT = idsOf((heroType) => heroType === HeroClass.Fighter);
const BACK = idsOf((heroType) => heroType !== HeroClass.Fighter);

/** Two fighters, and one hero of each other class: `BACK` lists six of each, so every seventh is of the next class. */
function guards(turn: number) {
  const front = [0, 1 + (turn % 3)].map((offset) => FRONT[(turn + offset) % FRONT.length]);
  return [...front, ...[0, 7, 14].map((offset) => BACK[(5 * turn + offset) % BACK.length])];
}

/** Puts the tower's guard in the place of one of the two fighters. */
function ledBy(figure: Figure, [first, ...others]: number[]) {
  const guard = monsterRows.filter(({ uuid }) => uuid === FIGURE_IDS[figure]);
  return guard.flatMap(({ uuid, attackRange }) => [uuid, ...(attackRange ? [first, ...others.slice(1)] : others)]);
}

/** As there are many floors, only each fifth pays diamonds, later each tenth. Side towers pay none. */
function rewardsOf(plan: Plan, floor: number, distance: number): Rewards {
  const paysDiamonds = floor % (floor > DIAMONDS_RARER_FROM ? 10 : 5) === 0 && !plan.favours;
  const third = (FLOOR_PAY * firstClearWorth(floor)) / 3;
  const { track, map } = placeAt(distance);
  const income = floor % 2 ? 'exp' : 'gold';
  const goods = floor % 10 || plan.favours ? plan.goods(distance) : 'epicScroll';
  return {
    ...(paysDiamonds && { diamond: Math.round(third) }),
    [income]: roundOff((idleProduction(track, map)[income] * third) / worth(`hang_${income}_1`)),
    [goods]: countWorth(goods, third),
  };
}

function floorsOf(plan: Plan, tower: number): TowerFloorRow[] {
  const blessing = plan.favours && {
    additionHero: [plan.favours],
    additionType: Object.keys(BLESSING),
    additionNum: Object.values(BLESSING),
  };
  return upTo((LAST_DISTANCE - plan.from) / plan.step).map((layerNum) => {
    const distance = floorDistance(tower, layerNum);
    const heroes = guards(layerNum + 4 * tower);
    const rewards = rewardsOf(plan, layerNum, distance);
    return {
      layerNum,
      heroId: layerNum % 2 ? heroes : ledBy(plan.guard, heroes),
      teamGrade: parLevel(distance),
      rewardType: Object.keys(rewards),
      rewardNum: Object.values(rewards),
      mapName: HALL,
      ...(layerNum === 1 && blessing),
    };
  });
}

export const TOWER_FLOORS = PLANS.map(floorsOf);

export const kingTimes: TowerTimeRow[] = PLANS.map(({ days }, tower) => {
  const [chapter, section] = UNLOCKS[tower ? 'sideTowers' : 'tower'].after;
  return { id: tower + 1, unlockCondition: lastStageOf(chapter, section), openTime: days };
});

const [kingTowers, valdorPalaces, magicRemains, huntingGrounds] = TOWER_FLOORS;

export const tables: TableShare = { kingTimes, kingTowers, valdorPalaces, magicRemains, huntingGrounds };
