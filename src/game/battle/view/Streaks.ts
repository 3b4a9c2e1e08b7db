/**
 * Who has dealt a great blow: for a moment a thin streak in his side's colour runs from him to whom he struck. Many at
 * once would be a tangle, so they come one after the other.
 */
import { Node, type Point, Polygons } from '#engine';
import { color } from '#game/common/widgets/palette';
import type { Camp } from '../rules/constants';
import { SIDE_PAINT } from './TeamDisc';
import type { UnitView } from './UnitView';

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

interface Blow {
  readonly attacker: UnitView;
  readonly victim: UnitView;
}

const isOnField = ({ attacker, victim }: Blow) => attacker.node.isValid && victim.node.isValid;

interface Streak {
  readonly node: Node;
  readonly camp: Camp;
  blow: Blow;
  left: number;
}

export class Streaks {
  private readonly streaks: Streak[] = [];
  private readonly waiting: Blow[] = [];
  private sinceLast = APART_SECONDS;

  constructor(private readonly layer: Node) {}

  show(attacker: UnitView, victim: UnitView) {
    if (this.waiting.length < MOST_WAITING) this.waiting.push({ attacker, victim });
  }

  advance(dt: number) {
    this.sinceLast += dt;
    const next = this.sinceLast >= APART_SECONDS && this.waiting.shift();
    if (next) this.begin(next);
    for (const streak of this.streaks) {
      streak.left = isOnField(streak.blow) ? Math.max(0, streak.left - dt) : 0;
      streak.node.active = streak.left > 0;
      streak.node.opacity = 255 * Math.min(1, streak.left / FADE_SECONDS);
      if (streak.left > 0) this.follow(streak);
    }
  }

  private begin(blow: Blow) {
    this.sinceLast = 0;
    for (const streak of this.streaks) streak.left = Math.min(streak.left, FADE_SECONDS);
    const { camp } = blow.attacker.unit;
    const streak = this.streaks.find((one) => one.camp === camp && one.left <= 0) ?? this.create(camp, blow);
    streak.blow = blow;
    streak.left = SECONDS;
  }

  /** Both may lunge, or be thrown back. */
  private follow({ node, blow: { attacker, victim } }: Streak) {
    const [from, to] = [attacker.bone('body'), victim.bone('hit')];
    node.position = from;
    node.scaleX = Math.hypot(to.x - from.x, to.y - from.y) / LENGTH;
    node.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  private create(camp: Camp, blow: Blow): Streak {
    const node = this.layer.addChild(new Node('streak'));
    node.addComponent(Polygons, { outlines: [wedge(WIDTH.edge)], color: SIDE_PAINT[camp] });
    node.addChild(new Node('core')).addComponent(Polygons, { outlines: [wedge(WIDTH.core)], color: color.paper });
    const streak = { node, camp, blow, left: 0 };
    this.streaks.push(streak);
    return streak;
  }
}
