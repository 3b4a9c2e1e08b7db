/**
 * Who has dealt a great blow: for a moment a thin streak in his side's colour runs from him to whom he struck. Many at
 * once would be a tangle, so they come one after the other.
 */
import { Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import type { Camp } from '../rules/constants';
import { SIDE_PAINT } from './TeamDisc';
import type { UnitView } from './UnitView';

/** As long as a number rests over the struck. */
const SECONDS = 0.65;
const FADE_SECONDS = 0.2;
/** The next one may begin so much later. */
const APART_SECONDS = 0.15;
/** More would come when their numbers have gone. */
const MOST_WAITING = 3;
/** It is drawn once at this length and then stretched. */
const LENGTH = 100;
const WIDTH = { edge: 18, core: 7 };

/** It begins as a point, and is widest where it ends. */
const wedge = (width: number): Point[] => [
  { x: 0, y: 0 },
  { x: LENGTH, y: width / 2 },
  { x: LENGTH + width / 8, y: 0 },
  { x: LENGTH, y: -width / 2 },
];

interface Streak {
  readonly node: Node;
  readonly camp: Camp;
  left: number;
}

interface Blow {
  camp: Camp;
  from: Point;
  to: Point;
}

export class Streaks {
  private readonly streaks: Streak[] = [];
  private readonly waiting: Blow[] = [];
  private sinceLast = APART_SECONDS;

  constructor(private readonly layer: Node) {}

  show(attacker: UnitView, victim: UnitView) {
    if (this.waiting.length === MOST_WAITING) return;
    this.waiting.push({ camp: attacker.unit.camp, from: attacker.bone('body'), to: victim.bone('hit') });
  }

  advance(dt: number) {
    this.sinceLast += dt;
    const next = this.sinceLast >= APART_SECONDS && this.waiting.shift();
    if (next) this.begin(next);
    for (const streak of this.streaks) {
      streak.left = Math.max(0, streak.left - dt);
      streak.node.active = streak.left > 0;
      streak.node.opacity = 255 * Math.min(1, streak.left / FADE_SECONDS);
    }
  }

  private begin({ camp, from, to }: Blow) {
    this.sinceLast = 0;
    for (const streak of this.streaks) streak.left = Math.min(streak.left, FADE_SECONDS);
    const streak = this.streaks.find((one) => one.camp === camp && one.left <= 0) ?? this.create(camp);
    const { node } = streak;
    streak.left = SECONDS;
    node.position = from;
    node.scaleX = Math.hypot(to.x - from.x, to.y - from.y) / LENGTH;
    node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  private create(camp: Camp): Streak {
    const node = this.layer.addChild(new Node('streak'));
    node.addComponent(Polygons, { outlines: [wedge(WIDTH.edge)], color: SIDE_PAINT[camp] });
    node.addChild(new Node('core')).addComponent(Polygons, { outlines: [wedge(WIDTH.core)], color: color.paper });
    const streak = { node, camp, left: 0 };
    this.streaks.push(streak);
    return streak;
  }
}
