/** Says for each figure where it should stand: in the waiting rows, in its side's file, or in a row of the skirmish. */
import { lerp } from '#engine';
import type { Battle } from '../rules/Battle';
import { HERO_STATE } from '../rules/constants';
import type { BaseHero } from '../rules/unit/BaseHero';
import { forwardOf, isGiant, isWaiting, Lanes } from './Lanes';
import { formRanks, lineUp } from './ranks';
import { alongRow, type Room, Row } from './strolling';
import type { UnitView } from './UnitView';

/** A file is longer than the places of the rules, so the way in is longer too: it must begin off the screen. */
const ENTRANCE_STRETCH = 1.5;
/** A lunge stops this far short of the enemy for each friend who stands before it, so that all stay in sight. */
const STAGGER = { plain: 56, giant: 30 };
/** Nor does it come nearer than this to the friend before it, who may have been thrown back. */
const BEHIND_FRIEND = 58;

const isEntering = (unit: BaseHero) => unit.heroState === HERO_STATE.ENTER;

export class Staging {
  private readonly lanes: Lanes;
  private readonly rows: Row[];

  constructor(battle: Battle, rooms: readonly Room[]) {
    this.lanes = new Lanes(battle);
    this.rows = rooms.map((room) => new Row(room));
  }

  /** The unit's place by the rules, `between` the last step and the next. */
  xOf(unit: BaseHero, between: number): number {
    const x = lerp(unit.previousX, unit.location.x, between);
    return unit.isOnHook ? alongRow(x, this.rows[unit.rowNum - 1].room) : x;
  }

  /** `views` are those of the living. */
  arrange(views: readonly UnitView[], between: number) {
    const xOf = (unit: BaseHero) => this.xOf(unit, between);
    if (views[0]?.unit.isOnHook) {
      for (const view of views) view.spot.x = xOf(view.unit);
      for (const [i, row] of this.rows.entries()) row.keepApart(views.filter(({ unit }) => unit.rowNum === i + 1));
      return;
    }
    this.lanes.update();
    for (const view of views) {
      const { unit } = view;
      view.rank = this.lanes.rankOf(unit);
      // A side that walks in does so in the file that it will stand in.
      view.spot = this.lanes.spotOf(unit, isEntering(unit) ? unit.oriLocation.x : xOf(unit));
      view.roomAhead = roomAhead(view, views);
    }
    if (views.some(({ unit }) => isWaiting(unit))) lineUp(views);
    else formRanks(views);
    for (const { unit, spot } of views) {
      if (isEntering(unit)) spot.x += (xOf(unit) - unit.oriLocation.x) * ENTRANCE_STRETCH;
    }
  }
}

function roomAhead({ unit, place, size, rank }: UnitView, views: readonly UnitView[]): number {
  const enemies = views.filter((other) => other.unit.camp !== unit.camp);
  if (enemies.length === 0) return 0;
  const gaps = enemies.map((enemy) => Math.abs(enemy.node.x - place.x) - enemy.size.front - size.front);
  const toEnemy = Math.min(...gaps) - rank * (isGiant(unit) ? STAGGER.giant : STAGGER.plain);
  const friend = views.find((other) => other.unit.camp === unit.camp && other.rank === rank - 1);
  if (!friend || isGiant(unit)) return toEnemy;
  return Math.min(toEnemy, (friend.node.x - place.x) * forwardOf(unit.camp) - BEHIND_FRIEND);
}
