/** The rules know one line, on which friends stand inside each other. The drawing gives each a lane and a step back. */
import type { Battle } from '../rules/Battle';
import { HERO_STATE } from '../rules/constants';
import { placeNumber } from '../rules/formation';
import type { BaseHero } from '../rules/unit/BaseHero';

/** How far a figure is drawn above its row, and behind its place. */
export interface Stance {
  lane: number;
  setback: number;
}

/** By place, from the back: two rows, so that every face is seen. */
export const WAITING_LANES = [58, -38, 52, -44, 46];
/** From the front rank to the back: neighbours in the ranks are two lanes apart, or they would hide each other. */
const FIGHTING = [-32, 76, -140, 22, -86];
const SKIRMISH = [0, -16, 16];
/** Between two who would stop at the same distance from the enemy. */
const GAP = { melee: 20, ranged: 62 };
const SKIRMISH_GAP = { melee: 60, ranged: 0 };
/** Two who fight hand to hand side by side keep this far apart. */
const ELBOW_ROOM = 100;
/** A figure taller than this is wider than the rules think, by this share of the difference. */
const BULK = { from: 170, share: 1.1 };

export const isWaiting = (unit: BaseHero) =>
  unit.heroState === HERO_STATE.INIT && !unit.isStartFight && !unit.isOnHook && !unit.isFightEnd;

const isMelee = (unit: BaseHero) => unit.heroInfo.attackRange <= 0;
const reachOf = (unit: BaseHero) => (isMelee(unit) ? 0 : unit.live.attackRange);
const bulkOf = ({ heroInfo, HERO_SCALE }: BaseHero) =>
  Math.max(0, heroInfo.heroHeight * HERO_SCALE - BULK.from) * BULK.share;

export class Lanes {
  private readonly stances = new WeakMap<BaseHero, Stance>();
  private arrangedFor?: readonly BaseHero[];

  constructor(private readonly battle: Battle) {}

  of(unit: BaseHero): Stance {
    if (isWaiting(unit)) return { lane: WAITING_LANES[placeNumber(unit.location.x)] ?? 0, setback: -bulkOf(unit) };
    this.arrange();
    return this.stances.get(unit) ?? { lane: 0, setback: 0 };
  }

  update() {
    for (const unit of this.battle.allPersonList) {
      if (unit.heroState === HERO_STATE.WALK && isMelee(unit) && !unit.isOnHook) this.seekLaneOfTarget(unit);
    }
  }

  /** Whenever somebody has come or gone, the ranks close up; those who have a lane keep it. */
  private arrange() {
    if (this.arrangedFor === this.battle.allPersonList) return;
    this.arrangedFor = this.battle.allPersonList;
    for (const unit of this.arrangedFor) if (this.friendsOf(unit)[0] === unit) this.arrangeRanks(this.friendsOf(unit));
  }

  private arrangeRanks(friends: BaseHero[]) {
    const ranks = friends.toSorted((a, b) => reachOf(a) - reachOf(b) || a.heroId - b.heroId);
    const lanes = ranks[0].isOnHook ? SKIRMISH : FIGHTING;
    let lastStop = Number.NEGATIVE_INFINITY;
    for (const unit of ranks) {
      const free = lanes.find((lane) => !ranks.some((one) => this.stances.get(one)?.lane === lane));
      const stance = this.stances.get(unit) ?? { lane: free ?? 0, setback: 0 };
      const gap = (unit.isOnHook ? SKIRMISH_GAP : GAP)[isMelee(unit) ? 'melee' : 'ranged'];
      stance.setback = Math.max(bulkOf(unit), lastStop + gap - reachOf(unit));
      lastStop = reachOf(unit) + stance.setback;
      this.stances.set(unit, stance);
    }
  }

  /**
   * Who walks up to an enemy takes its lane, unless he has an opponent in his own or a friend fights there.
   * A shooter in that lane changes places with him.
   */
  private seekLaneOfTarget(unit: BaseHero) {
    const own = this.of(unit);
    const wanted = unit.hitObj && this.of(unit.hitObj).lane;
    if (wanted === undefined || wanted === own.lane) return;
    const others = this.friendsOf(unit).filter((one) => one !== unit);
    const isOpposite = (one: BaseHero) => one.camp !== unit.camp && isMelee(one) && this.of(one).lane === own.lane;
    if (this.battle.allPersonList.some(isOpposite)) return;
    if (others.some((one) => isMelee(one) && Math.abs(this.of(one).lane - wanted) < ELBOW_ROOM)) return;
    for (const one of others) if (this.of(one).lane === wanted) this.of(one).lane = own.lane;
    own.lane = wanted;
  }

  private friendsOf({ camp, location }: BaseHero) {
    return this.battle.allPersonList.filter((one) => one.camp === camp && one.location.y === location.y);
  }
}
