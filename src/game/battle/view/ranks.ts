/** Makes room in a fight: nobody is drawn inside a friend, beyond the enemy's front or across the screen's edge. */
import { clamp } from '#engine';
import { CAMP, type Camp, EDGE } from '../rules/constants';
import type { Point } from '../rules/contract';
import type { BaseHero } from '../rules/unit/BaseHero';
import type { FigureSize } from './figure';
import { forwardOf, frontToBack } from './Lanes';

export interface Standing {
  readonly unit: BaseHero;
  readonly size: FigureSize;
  /** Where it would like to stand; afterwards, where it may. */
  spot: Point;
}

const MARGIN = 18;
/** Each side keeps this far from the line between them: a swing is a lunge, and must not end inside the enemy. */
const LUNGE = 14;
/** Two whose feet are nearer than this are in each other's way, however small the nearer one is. */
const LANE_WIDTH = 75;
/** The front runs aslant through the lanes, or those who stand abreast would seem to stand on each other's heads. */
const SLANT = { share: 0.3, aboutLane: -54 };
/** A figure's outline includes its weapon and its shield, which may reach a little into a neighbour's. */
const SNUG = 0.84;
/** A figure's chin is at this share of its height. */
const CHIN = 0.4;
/** In shares of a nearer figure's height: a chin below `hidden` is covered by it, one above `free` is in sight. */
const COVER = { hidden: 0.85, free: 1.08 };

/** One camp, from the back to the front. Its x runs forwards, whichever way the camp faces. */
class Side {
  private readonly members: Standing[];
  private readonly forward: number;
  /** Below 1 where the gaps must shrink for the side to fit into its half. */
  private squeeze = 1;

  constructor(
    all: readonly Standing[],
    camp: Camp,
    private readonly slant: number,
  ) {
    this.members = all.filter(({ unit }) => unit.camp === camp).sort((a, b) => frontToBack(b.unit, a.unit));
    this.forward = forwardOf(camp);
    while (this.squeeze > 0.3 && this.frontOf(this.packed()) > -LUNGE) this.squeeze -= 0.05;
  }

  /** Who stands further back keeps his place, so that a knockback in front disturbs no shooter. */
  wanted(): number[] {
    return this.pushForward(this.members.map((member) => member.spot.x * this.forward + this.lean(member)));
  }

  /** With everybody as far back as can be. */
  packed(): number[] {
    return this.pushForward(this.members.map(() => -EDGE));
  }

  frontOf(xs: readonly number[]): number {
    return Math.max(-EDGE, ...xs.map((x, i) => x + this.members[i].size.front - this.lean(this.members[i])));
  }

  standBehind(line: number, xs: number[]) {
    const { members } = this;
    for (let i = members.length - 1; i >= 0; i--) {
      xs[i] = Math.min(xs[i], line - members[i].size.front + this.lean(members[i]));
      for (let j = i + 1; j < members.length; j++) xs[i] = Math.min(xs[i], xs[j] - this.gap(members[i], members[j]));
      members[i].spot.x = Math.max(xs[i], wallOf(members[i])) * this.forward;
    }
  }

  private pushForward(xs: number[]): number[] {
    const { members } = this;
    members.forEach((member, i) => {
      xs[i] = Math.max(xs[i], wallOf(member));
      for (let j = 0; j < i; j++) xs[i] = Math.max(xs[i], xs[j] + this.gap(members[j], member));
    });
    return xs;
  }

  private lean({ spot }: Standing): number {
    return (spot.y - SLANT.aboutLane) * this.slant * this.forward;
  }

  private gap(behind: Standing, ahead: Standing): number {
    const [nearer, further] = behind.spot.y < ahead.spot.y ? [behind, ahead] : [ahead, behind];
    const rise = further.spot.y - nearer.spot.y;
    const above = rise < LANE_WIDTH ? 0 : (rise + further.size.height * CHIN) / nearer.size.height;
    const cover = clamp((COVER.free - above) / (COVER.free - COVER.hidden), 0, 1);
    return cover > 0 ? (behind.size.front + ahead.size.back) * SNUG * cover * this.squeeze : -2 * EDGE;
  }
}

const wallOf = ({ size }: Standing) => -EDGE + MARGIN + size.back;

/** Before the fight each side keeps to its half. */
export function lineUp(all: readonly Standing[]) {
  for (const side of [new Side(all, CAMP.MINE, 0), new Side(all, CAMP.OTHER, 0)])
    side.standBehind(-LUNGE, side.wanted());
}

/** The sides meet where their fronts do, unless that leaves one of them too little room. */
export function formRanks(all: readonly Standing[]) {
  const [mine, other] = [new Side(all, CAMP.MINE, SLANT.share), new Side(all, CAMP.OTHER, SLANT.share)];
  const [myXs, otherXs] = [mine.wanted(), other.wanted()];
  const middle = (mine.frontOf(myXs) - other.frontOf(otherXs)) / 2;
  const meeting = clamp(middle, mine.frontOf(mine.packed()) + LUNGE, -other.frontOf(other.packed()) - LUNGE);
  mine.standBehind(meeting - LUNGE, myXs);
  other.standBehind(-meeting - LUNGE, otherXs);
}
