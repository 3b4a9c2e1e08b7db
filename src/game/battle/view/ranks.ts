/** Makes room in a fight: nobody is drawn inside a friend, beyond the enemy's front or across the screen's edge. */
import { clamp } from '#engine';
import { CAMP, type Camp, EDGE } from '../rules/constants';
import type { Point } from '../rules/contract';
import type { BaseHero } from '../rules/unit/BaseHero';
import { fightSize } from './fightSize';
import type { FigureSize } from './figure';
import { forwardOf, lanesBetween } from './Lanes';
import type { Reach } from './UnitView';

export interface Standing {
  readonly unit: BaseHero;
  readonly size: FigureSize;
  /** How far the figure reaches with all that it holds. */
  readonly stance: Reach;
  /** Its place in its side, from the front. */
  readonly rank: number;
  /** Where the figure would like to stand. `lineUp` and `formRanks` move it to where there is room. */
  spot: Point;
}

/** The least distance between two friends. */
type Gap = (behind: Standing, ahead: Standing) => number;

const MARGIN = 18;
/** The distance that each side keeps from the line between them, so that a blow has a way to go. */
const NO_MANS_LAND = 40;
/** The gap between two friends, as a share of their reach. In a fight it leaves room for their weapons too. */
const GAP_FACTOR = { waiting: 0.84, fighting: 1.5 };
/** How many lanes apart two friends need no gap in a fight. */
const NEIGHBOURS = 2;
const TIGHTEST = 0.3;
/** A side of no more than `members` stands at ease: its gaps are larger by the factor `ease`. */
const FEW = { members: 3, ease: 1.1 };
/** Waiting figures whose feet are further apart than this stand in different rows. */
const ROW_WIDTH = 75;
const NO_GAP = -2 * EDGE;

const reach: Gap = (behind, ahead) => behind.size.front + ahead.size.back;
const inRows: Gap = (behind, ahead) =>
  Math.abs(behind.spot.y - ahead.spot.y) < ROW_WIDTH ? reach(behind, ahead) * GAP_FACTOR.waiting : NO_GAP;
const inLanes: Gap = (behind, ahead) =>
  lanesBetween(behind.spot, ahead.spot) < NEIGHBOURS ? reach(behind, ahead) * GAP_FACTOR.fighting : NO_GAP;

/** One camp, from the back to the front. Its x runs forwards, whichever way the camp faces. */
class Side {
  private readonly members: Standing[];
  private readonly forward: number;
  /** For each member, the least distances to those behind him. */
  private readonly gaps: readonly (readonly number[])[];
  /** A factor on the gaps: below 1 where they must shrink for the side to fit. */
  private squeeze: number;

  constructor(
    all: readonly Standing[],
    camp: Camp,
    gap: Gap,
    /** Half of the width that it may use. */
    private readonly edge = EDGE,
  ) {
    this.members = all.filter(({ unit }) => unit.camp === camp).sort((a, b) => b.rank - a.rank);
    this.forward = forwardOf(camp);
    this.gaps = this.members.map((ahead, i) => this.members.slice(0, i).map((behind) => gap(behind, ahead)));
    this.squeeze = this.members.length > FEW.members ? 1 : FEW.ease;
  }

  /** How far forward the side reaches when everybody stands as far back as possible. */
  get leastFront(): number {
    return this.frontOf(this.pushForward(this.members.map(() => -EDGE))) + NO_MANS_LAND;
  }

  /** Closes up a little; false when it can get no tighter. */
  tighten(): boolean {
    this.squeeze -= 0.03;
    return this.squeeze > TIGHTEST;
  }

  /** The members' places with room between them. Those in front move: a knockback must disturb no shooter behind. */
  wanted(): number[] {
    return this.pushForward(this.members.map(({ spot }) => spot.x * this.forward));
  }

  frontOf(xs: readonly number[]): number {
    return Math.max(-EDGE, ...xs.map((x, i) => x + this.members[i].size.front));
  }

  standBehind(line: number, xs: number[]) {
    const { members } = this;
    for (let i = members.length - 1; i >= 0; i--) {
      xs[i] = Math.min(xs[i], line - members[i].size.front);
      for (let j = i + 1; j < members.length; j++) xs[i] = Math.min(xs[i], xs[j] - this.between(i, j));
      members[i].spot.x = Math.max(xs[i], this.wallOf(members[i])) * this.forward;
    }
  }

  private pushForward(xs: number[]): number[] {
    this.members.forEach((member, i) => {
      xs[i] = Math.max(xs[i], this.wallOf(member));
      for (let j = 0; j < i; j++) xs[i] = Math.max(xs[i], xs[j] + this.between(j, i));
    });
    return xs;
  }

  private wallOf({ unit, stance }: Standing): number {
    return -this.edge + MARGIN + stance[unit.camp === CAMP.MINE ? 'left' : 'right'];
  }

  private between(behind: number, ahead: number): number {
    return this.gaps[ahead][behind] * this.squeeze;
  }
}

/** Before the fight each side keeps to its half. */
export function lineUp(all: readonly Standing[]) {
  for (const camp of Object.values(CAMP)) {
    const side = new Side(all, camp, inRows);
    while (side.leastFront > 0 && side.tighten());
    side.standBehind(-NO_MANS_LAND, side.wanted());
  }
}

/** The sides meet where their fronts do, unless that leaves one of them too little room. */
export function formRanks(all: readonly Standing[]) {
  const edge = EDGE / fightSize();
  const [mine, other] = [new Side(all, CAMP.MINE, inLanes, edge), new Side(all, CAMP.OTHER, inLanes, edge)];
  while (mine.leastFront + other.leastFront > 0 && (mine.leastFront > other.leastFront ? mine : other).tighten());
  const [myXs, otherXs] = [mine.wanted(), other.wanted()];
  const middle = (mine.frontOf(myXs) - other.frontOf(otherXs)) / 2;
  const meeting = clamp(middle, mine.leastFront, -other.leastFront);
  mine.standBehind(meeting - NO_MANS_LAND, myXs);
  other.standBehind(-meeting - NO_MANS_LAND, otherXs);
}
