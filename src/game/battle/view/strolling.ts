/** Makes room in the skirmish: each row keeps an order, in which only a fighter on his way to a monster overtakes. */
import { clamp, lerp } from '#engine';
import { CAMP, EDGE } from '../rules/constants';
import { isMelee } from './Lanes';
import type { UnitView } from './UnitView';

/** How much further out each of the two rows is drawn. */
const ROW_SPREAD = 22;
/** How far a shooter who is overtaken steps towards the other row. */
const SWERVE = 26;
const GAP_FACTOR = 1.05;
/** Extra room between enemies, who lunge at each other. */
const LUNGE = 26;
/** The most extra distance between friends, where there is room. */
const MOST_AIR = 36;
/** How much of his stroll a hero follows while his row has no monster, as a share: he keeps near a post. */
const STROLL_SHARE = 0.2;
/** The distance between two posts, as a share of the row's room. */
const POST_SPACING = 0.44;
/** By the rules nobody is fought further out than `fought`, and monsters set out from `spawned`. */
const REACH = { fought: EDGE - 25, spawned: EDGE + 100 };

/** The least and the greatest x at which a figure of a row is wholly in sight. */
export type Room = readonly [number, number];
export const OPEN_ROW: Room = [-EDGE + 60, EDGE - 60];

/** Where an x of the rules is drawn: all fighting within the room, and the way in from off the screen. */
export function alongRow(x: number, [least, greatest]: Room): number {
  const beyond = (Math.abs(x) - REACH.fought) / (REACH.spawned - REACH.fought);
  if (beyond > 0) return lerp(x < 0 ? least : greatest, Math.sign(x) * REACH.spawned, beyond);
  return lerp(least, greatest, (x / REACH.fought + 1) / 2);
}

export class Row {
  /** The figures from the left to the right. */
  private line: UnitView[] = [];

  constructor(readonly room: Room) {}

  /** Moves the figures' spots apart, so that all have room. Before this, a spot is at the unit's own x. */
  keepApart(views: readonly UnitView[]) {
    this.line = this.line.filter((view) => views.includes(view));
    for (const view of views) {
      if (this.line.includes(view)) continue;
      if (view.spot.x < (this.line[0]?.spot.x ?? 0)) this.line.unshift(view);
      else this.line.push(view);
    }
    this.overtake();
    this.takePosts();
    this.spread();
    this.line.forEach((view, i, line) => {
      const isOvertaken = line.some((other, j) => (j - i) * (other.node.x - view.node.x) < 0 && isMelee(other.unit));
      const { y } = view.unit.location;
      view.spot.y = y + (y > 0 ? 1 : -1) * (ROW_SPREAD - (isOvertaken && !isMelee(view.unit) ? SWERVE : 0));
    });
  }

  private overtake() {
    const { line } = this;
    line.forEach((view, i) => {
      const { camp, hitObj, location } = view.unit;
      if (camp !== CAMP.MINE || !isMelee(view.unit) || !hitObj?.isInPlay) return;
      const way = Math.sign(hitObj.location.x - location.x);
      const next = line[i + way];
      if (next?.unit.camp !== CAMP.MINE || isMelee(next.unit)) return;
      const isHeldUp = (next.spot.x - view.spot.x) * way < gap(view, next) + MOST_AIR;
      if (isHeldUp) [line[i], line[i + way]] = [next, view];
    });
  }

  /** The posts are centred in the room, so those of a row of two lie in the gaps of a row of three. */
  private takePosts() {
    const [least, greatest] = this.room;
    const heroes = this.line.filter(({ unit }) => unit.camp === CAMP.MINE);
    const isInRoom = ({ spot }: UnitView) => spot.x > least && spot.x < greatest;
    if (this.line.some((view) => !heroes.includes(view) && isInRoom(view))) return;
    heroes.forEach(({ spot }, i) => {
      const share = 0.5 + (i - (heroes.length - 1) / 2) * POST_SPACING;
      spot.x = lerp(lerp(least, greatest, share), spot.x, STROLL_SHARE);
    });
  }

  /** Two figures in each other's way both step aside by half. One that still walks in is not drawn into the room. */
  private spread() {
    const { line, room } = this;
    const wanted = line.map(({ spot }) => spot.x);
    const [least, greatest] = [Math.min(room[0], ...wanted), Math.max(room[1], ...wanted)];
    const toRight = this.pushRight(wanted, least);
    const halved = this.pushLeft(wanted, greatest).map((x, i) => (x + toRight[i]) / 2);
    this.pushLeft(this.pushRight(halved, least), greatest).forEach((x, i) => {
      line[i].spot.x = x;
    });
  }

  /** The least distance between the figure at `i` and the next. */
  private gapAfter(i: number) {
    const { line, room } = this;
    const least = gap(line[i], line[i + 1]);
    if (line[i].unit.camp !== CAMP.MINE || line[i + 1].unit.camp !== CAMP.MINE) return least;
    const needed = line.slice(1).reduce((sum, view, j) => sum + gap(line[j], view), 0);
    const friends = line.filter(({ unit }) => unit.camp === CAMP.MINE);
    return least + clamp((room[1] - room[0] - needed) / (friends.length - 1), 0, MOST_AIR);
  }

  private pushRight([...xs]: readonly number[], least: number) {
    for (let i = 0; i < xs.length; i++) xs[i] = Math.max(xs[i], i ? xs[i - 1] + this.gapAfter(i - 1) : least);
    return xs;
  }

  private pushLeft([...xs]: readonly number[], greatest: number) {
    const { line } = this;
    for (let i = xs.length - 1; i >= 0; i--) {
      xs[i] = Math.min(xs[i], line[i + 1] ? xs[i + 1] - this.gapAfter(i) : greatest);
    }
    return xs;
  }
}

const halfWidth = ({ size }: UnitView) => (size.back + size.front) / 2;
const gap = (a: UnitView, b: UnitView) =>
  (halfWidth(a) + halfWidth(b)) * GAP_FACTOR + (a.unit.camp === b.unit.camp ? 0 : LUNGE);
