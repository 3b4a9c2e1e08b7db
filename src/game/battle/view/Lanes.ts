/** The rules know one line, on which friends stand inside each other. The drawing gives each a lane. */
import type { Battle } from '../rules/Battle';
import { CAMP, type Camp, type Direction, HERO_STATE } from '../rules/constants';
import type { Point } from '../rules/contract';
import { placeNumber } from '../rules/formation';
import type { BaseHero } from '../rules/unit/BaseHero';

const [BACK_ROW, FRONT_ROW] = [70, -46];
/** Where the player's troop waits, by place from the back: two rows, so that every face is seen. */
export const WAITING_SPOTS: readonly Point[] = [
  { x: -304, y: BACK_ROW },
  { x: -250, y: FRONT_ROW },
  { x: -196, y: BACK_ROW },
  { x: -142, y: FRONT_ROW },
  { x: -88, y: BACK_ROW },
];
/** From the front rank to the back: the first three stand abreast, the last two look through the gaps. */
const FIGHTING = [-54, 68, -176, 7, -115];
/** The giant takes the first of these; it would hide whoever stood behind it. */
const WITH_A_GIANT = [40, -130, -68, -180, -20];
const GIANT_HEIGHT = 200;
/** Two who fight hand to hand side by side keep this far apart. */
const ELBOW_ROOM = 100;

export const isWaiting = (unit: BaseHero) =>
  unit.battleController.now === 0 && unit.heroState === HERO_STATE.INIT && !unit.isOnHook;

export const isMelee = (unit: BaseHero) => unit.heroInfo.attackRange <= 0;
export const forwardOf = (camp: Camp): Direction => (camp === CAMP.MINE ? 1 : -1);

const isGiant = (unit: BaseHero) => unit.heroInfo.heroHeight * unit.HERO_SCALE > GIANT_HEIGHT;

/** The order in which a side walks in, and which its drawing keeps. */
export const frontToBack = (a: BaseHero, b: BaseHero) => Math.abs(a.oriLocation.x) - Math.abs(b.oriLocation.x);

export class Lanes {
  private readonly lanes = new WeakMap<BaseHero, number>();

  constructor(private readonly battle: Battle) {}

  /** Where a unit would be drawn if nobody were in its way. */
  spotOf(unit: BaseHero, x: number): Point {
    if (!isWaiting(unit)) return { x, y: this.of(unit) };
    const spot = WAITING_SPOTS[placeNumber(x)] ?? WAITING_SPOTS[0];
    const mirror = forwardOf(unit.camp);
    if (isGiant(unit)) return { x: WAITING_SPOTS[2].x * mirror, y: BACK_ROW };
    return { x: spot.x * mirror, y: this.sideOf(unit).some(isGiant) ? FRONT_ROW : spot.y };
  }

  update() {
    for (const unit of this.battle.allPersonList) {
      if (unit.heroState === HERO_STATE.WALK && isMelee(unit) && !isGiant(unit)) this.seekLaneOfTarget(unit);
    }
  }

  private of(unit: BaseHero): number {
    if (!this.lanes.has(unit)) this.handOut(this.sideOf(unit));
    return this.lanes.get(unit) ?? 0;
  }

  /** Those who have a lane keep it. */
  private handOut(side: BaseHero[]) {
    const lanes = side.some(isGiant) ? WITH_A_GIANT : FIGHTING;
    const ranks = side.toSorted((a, b) => Number(isGiant(b)) - Number(isGiant(a)) || frontToBack(a, b));
    ranks.forEach((unit, rank) => {
      const free = lanes.find((lane) => !side.some((one) => this.lanes.get(one) === lane));
      if (!this.lanes.has(unit)) this.lanes.set(unit, free ?? lanes[rank % lanes.length]);
    });
  }

  /**
   * Who walks up to an enemy takes its lane, unless he has an opponent in his own or a friend fights there.
   * A shooter in that lane changes places with him.
   */
  private seekLaneOfTarget(unit: BaseHero) {
    if (!unit.hitObj?.isInPlay) return;
    const [own, wanted] = [this.of(unit), this.of(unit.hitObj)];
    if (wanted === own) return;
    const others = this.sideOf(unit).filter((one) => one !== unit);
    const isOpposite = (one: BaseHero) => one.camp !== unit.camp && isMelee(one) && this.of(one) === own;
    if (this.battle.allPersonList.some(isOpposite)) return;
    if (others.some((one) => isMelee(one) && Math.abs(this.of(one) - wanted) < ELBOW_ROOM)) return;
    for (const one of others) if (this.of(one) === wanted) this.lanes.set(one, own);
    this.lanes.set(unit, wanted);
  }

  private sideOf({ camp }: BaseHero) {
    return this.battle.allPersonList.filter((one) => one.camp === camp);
  }
}
