/**
 * The rules know one line, on which friends stand inside each other. The drawing gives each fighter a lane of his own:
 * the two who go first stand to either side of the middle, and the others behind them, in the middle and outside.
 */
import type { Battle } from '../rules/Battle';
import { CAMP, type Camp, type Direction, HERO_STATE } from '../rules/constants';
import type { Point } from '../rules/contract';
import { placeNumber } from '../rules/formation';
import type { BaseHero } from '../rules/unit/BaseHero';
import { fightSize, freeHeight } from './fightSize';

/** The y of the rows in which a side waits for the fight. Below the front row is the troop's editor. */
const [BACK_ROW, GIANTS_ROW, FRONT_ROW] = [108, 90, -28];
/** Where the player's troop waits, by place from the back: two rows, so that every face is seen. */
export const WAITING_SPOTS: readonly Point[] = [
  { x: -292, y: BACK_ROW },
  { x: -240, y: FRONT_ROW },
  { x: -182, y: BACK_ROW },
  { x: -124, y: FRONT_ROW },
  { x: -70, y: BACK_ROW },
];
/**
 * The lanes, in the order in which a side takes them from front to back. Higher numbers are further from the viewer.
 * Units that waited in the front row take them in mirrored order, and so stay in front. The lanes in use share the
 * ground, but two neighbours are never more than this `part` of it apart.
 */
const LANES = { order: [1, -1, 0, 2, -2], ofGiants: [2, 1, 0, -1, -2], middle: -48, part: 1 / 3.5 };
/** How much of the free height the figure furthest from the viewer takes, with all that hangs over its head. */
const FURTHEST_FIGURE = 260;
const groundDepth = () => freeHeight() / fightSize() - FURTHEST_FIGURE;
/** The part of the ground that stays empty behind a giant, whose bar and numbers need room below the boards. */
const ABOVE_GIANTS = 0.2;
const GIANT_HEIGHT = 200;
export const isWaiting = (unit: BaseHero) =>
  unit.battleController.now === 0 && unit.heroState === HERO_STATE.INIT && !unit.isOnHook;
export const isEntering = (unit: BaseHero) => unit.heroState === HERO_STATE.ENTER;

export const isMelee = (unit: BaseHero) => unit.heroInfo.attackRange <= 0;
export const forwardOf = (camp: Camp): Direction => (camp === CAMP.MINE ? 1 : -1);
export const isGiant = (unit: BaseHero) => unit.heroInfo.heroHeight > GIANT_HEIGHT;
/** How many lanes two figures are apart. */
export const lanesBetween = (a: Point, b: Point) => (Math.abs(a.y - b.y) / groundDepth()) * (LANES.order.length - 1);

/** The order in which a side walks in. */
const frontToBack = (a: BaseHero, b: BaseHero) => Math.abs(a.oriLocation.x) - Math.abs(b.oriLocation.x);

export class Lanes {
  /** The units of each side, from the front to the back. */
  private readonly files: Record<Camp, readonly BaseHero[]> = { 1: [], 2: [] };
  /** Each unit keeps its lane for as long as it fights, so nobody passes a friend up or down. */
  private readonly lanes = new Map<BaseHero, number>();

  constructor(private readonly battle: Battle) {}

  update() {
    for (const camp of Object.values(CAMP)) {
      const side = this.sideOf(camp).sort(frontToBack);
      this.assign(side);
      this.files[camp] = this.inColumns(side);
    }
  }

  /** The unit's place in its side, from the front. */
  rankOf(unit: BaseHero): number {
    return this.files[unit.camp].indexOf(unit);
  }

  /** Where a unit would be drawn if nobody were in its way. */
  spotOf(unit: BaseHero, x: number): Point {
    if (!isWaiting(unit)) return { x, y: this.laneOf(unit) };
    const spot = WAITING_SPOTS[placeNumber(x)] ?? WAITING_SPOTS[0];
    const mirror = forwardOf(unit.camp);
    if (isGiant(unit)) return { x: WAITING_SPOTS[2].x * mirror, y: GIANTS_ROW };
    return { x: spot.x * mirror, y: this.sideOf(unit.camp).some(isGiant) ? FRONT_ROW : spot.y };
  }

  /** The y at which the unit is drawn. When a friend falls, the others close up to the middle. */
  private laneOf(unit: BaseHero): number {
    const file = this.files[unit.camp];
    const lanes = this.takenLanes(file);
    const gaps = lanes.length - 1;
    const place = lanes.indexOf(this.lanes.get(unit) ?? 0) - gaps / 2;
    const empty = file.some(isGiant) ? ABOVE_GIANTS * groundDepth() : 0;
    const depth = groundDepth() - empty;
    return LANES.middle - empty / 2 + place * depth * Math.min(LANES.part, 1 / gaps);
  }

  /** Makes two columns, between which neighbouring lanes alternate, so that there is room over each head. */
  private inColumns(file: readonly BaseHero[]): BaseHero[] {
    const lanes = this.takenLanes(file);
    const placeOf = (unit: BaseHero) => lanes.indexOf(this.lanes.get(unit) ?? 0);
    const isBehind = (unit: BaseHero) => (placeOf(unit) - placeOf(file[0])) % 2 !== 0;
    return file.toSorted((a, b) => Number(isBehind(a)) - Number(isBehind(b)));
  }

  private takenLanes(side: readonly BaseHero[]): number[] {
    return [...new Set(side.map((unit) => this.lanes.get(unit) ?? 0))].sort((a, b) => a - b);
  }

  private assign(file: readonly BaseHero[]) {
    for (const unit of file) if (isWaiting(unit)) this.lanes.delete(unit);
    const newcomers = file.filter((unit) => !isWaiting(unit) && !this.lanes.has(unit));
    for (const unit of newcomers.sort((a, b) => Number(isGiant(b)) - Number(isGiant(a)))) {
      const takenBy = (lane: number) => file.filter((friend) => this.lanes.get(friend) === lane).length;
      const row = WAITING_SPOTS[placeNumber(unit.oriLocation.x)]?.y === FRONT_ROW ? -1 : 1;
      const order = isGiant(unit) ? LANES.ofGiants : LANES.order.map((lane) => lane * row);
      this.lanes.set(unit, order.toSorted((a, b) => takenBy(a) - takenBy(b))[0]);
    }
  }

  private sideOf(camp: Camp) {
    return this.battle.allPersonList.filter((one) => one.camp === camp);
  }
}
