/** Says for each figure where it should stand: in the waiting rows, in its lane, or in a row of the skirmish. */
import { clamp, lerp, type Point } from '#engine';
import type { Battle } from '../rules/Battle';
import { CAMP, type Camp } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import { forwardOf, isEntering, isWaiting, Lanes, lanesBetween } from './Lanes';
import { formRanks, lineUp } from './ranks';
import { alongRow, type Room, Row } from './strolling';
import type { UnitView } from './UnitView';

/** How much longer the way in is drawn: sides stand further apart than by the rules, and come from off the screen. */
const ENTRANCE_STRETCH = 1.5;
/** Shooters keep far from the enemy, but are drawn no further than this from the middle: the fewer, the closer. */
const FARTHEST = { alone: 100, perFriend: 35 };
/** How fast the picture follows when one side drives the other back, as a share of the way in a second. */
const PACE = 0.7;
/**
 * The animation of a swing goes forward by `own`, and the lunge adds what is missing, up to `most`. Several who strike
 * one victim stand around him: each keeps the share `spread` of the height between them, and stays back by `short` for
 * each lane.
 */
const LUNGE = { own: 84, most: 190, spread: 0.75, short: 24 };

export class Staging {
  private readonly lanes: Lanes;
  private readonly rows: Row[];
  /** The x at which the sides meet by the rules. It is drawn in the middle. */
  private middle = 0;

  constructor(battle: Battle, rooms: readonly Room[]) {
    this.lanes = new Lanes(battle);
    this.rows = rooms.map((room) => new Row(room));
  }

  /** The unit's place by the rules, `between` the last step and the next. */
  xOf(unit: BaseHero, between: number): number {
    const x = lerp(unit.previousX, unit.location.x, between);
    return unit.isOnHook ? alongRow(x, this.rows[unit.rowNum - 1].room) : x;
  }

  /** `views` are those of the living units. */
  arrange(views: readonly UnitView[], dt: number, between: number) {
    const xOf = (unit: BaseHero) => this.xOf(unit, between);
    if (views[0]?.unit.isOnHook) {
      for (const view of views) view.spot.x = xOf(view.unit);
      for (const [i, row] of this.rows.entries()) row.keepApart(views.filter(({ unit }) => unit.rowNum === i + 1));
      return;
    }
    this.lanes.update();
    this.followFight(views, dt);
    const largestSide = Math.max(...views.map(({ unit }) => this.lanes.rankOf(unit)));
    const farthest = FARTHEST.alone + FARTHEST.perFriend * largestSide;
    for (const view of views) {
      const { unit } = view;
      view.rank = this.lanes.rankOf(unit);
      // A side that walks in does so in the order that it will stand in.
      const x = isEntering(unit) ? unit.oriLocation.x : xOf(unit) - this.middle;
      view.spot = this.lanes.spotOf(unit, isWaiting(unit) ? x : clamp(x, -farthest, farthest));
      view.aim = aimOf(view, views);
    }
    if (views.some(({ unit }) => isWaiting(unit))) lineUp(views);
    else formRanks(views);
    for (const { unit, spot } of views) {
      if (isEntering(unit)) spot.x += (xOf(unit) - unit.oriLocation.x) * ENTRANCE_STRETCH;
    }
  }

  private followFight(views: readonly UnitView[], dt: number) {
    const frontOf = (camp: Camp) => {
      const side = views.filter(({ unit }) => unit.camp === camp);
      return Math.max(...side.map(({ unit }) => unit.location.x * forwardOf(camp))) * forwardOf(camp);
    };
    const middle = (frontOf(CAMP.MINE) + frontOf(CAMP.OTHER)) / 2;
    if (views.some(({ unit }) => isWaiting(unit) || isEntering(unit))) this.middle = 0;
    else if (Number.isFinite(middle)) this.middle += (middle - this.middle) * (1 - Math.exp(-PACE * dt));
  }
}

/** How far the figure has to go from its place to touch its target. */
function aimOf({ unit, place, size }: UnitView, views: readonly UnitView[]): Point {
  const enemies = views.filter((other) => other.unit.camp !== unit.camp);
  const [nearest] = enemies.toSorted((a, b) => Math.abs(a.place.x - place.x) - Math.abs(b.place.x - place.x));
  const target = enemies.find((other) => other.unit === unit.hitObj) ?? nearest;
  if (!target) return { x: 0, y: 0 };
  const forward = forwardOf(unit.camp);
  const short = LUNGE.own + LUNGE.short * lanesBetween(target.place, place);
  const gap = (target.node.x - place.x) * forward - target.size.front - size.front - short;
  const rise = target.node.y - place.y;
  return { x: clamp(gap, 0, LUNGE.most) * forward, y: rise * (1 - LUNGE.spread) };
}
