/** The floating numbers. Each stands on the figure whose health it counts, and goes where that figure goes. */
import { clamp, Node, tween } from '#engine';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { EDGE } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import type { UnitView } from './UnitView';

/** Above the head: the first number, the second, and a third in a hail of them. */
const HEIGHTS = [70, 100, 130];
/** A number keeps its place until it has faded enough to be drawn over, and is gone after `life`. */
const SECONDS = { hold: 0.65, life: 1.5 };
/** Of the lettering at scale 1. */
const SIGN = { width: 31, height: 48 };

interface Taken {
  view: UnitView;
  height: number;
  width: number;
  until: number;
}

/** Blows that land at one moment are summed; a skill's damage and a blow's extra part stay apart from them. */
const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit &&
  Math.sign(a.amount) === Math.sign(b.amount) &&
  !a.isSkill === !b.isSkill &&
  !a.isExtra === !b.isExtra;

export class Numbers {
  /** For each figure a node on its head. */
  private readonly anchors = new Map<UnitView, Node>();
  private taken: Taken[] = [];
  private waiting: { event: NumberEvent; view: UnitView }[] = [];
  private now = 0;

  constructor(
    private readonly layer: Node,
    private readonly scale: number,
    /** The share of the heights over the head. */
    private readonly lift: number,
  ) {}

  advance(dt: number) {
    this.now += dt;
    for (const { event, view } of this.waiting.splice(0)) this.float(event, view);
    for (const [view, anchor] of this.anchors) anchor.setPosition(view.node.x, view.head);
  }

  show(event: NumberEvent, view: UnitView) {
    const same = this.waiting.find((other) => isOfOneKind(other.event, event))?.event;
    if (!same) this.waiting.push({ event: { ...event }, view });
    else {
      same.amount += event.amount;
      same.isCritical ||= event.isCritical;
    }
  }

  /** The numbers of a figure that has left fade where they are. */
  release(view: UnitView) {
    this.waiting = this.waiting.filter((one) => one.view !== view);
    this.taken = this.taken.filter((one) => one.view !== view);
    const anchor = this.anchors.get(view);
    this.anchors.delete(view);
    if (anchor)
      tween(anchor)
        .delay(SECONDS.life)
        .call(() => anchor.destroy())
        .start();
  }

  private float({ amount, isSkill = false, isCritical = false }: NumberEvent, view: UnitView) {
    const digits = String(Math.abs(Math.round(amount)));
    if (digits === '0') return;
    const width = (digits.length + (isSkill ? 3 : 1)) * SIGN.width * this.scale;
    this.taken = this.taken.filter(({ until }) => until > this.now);
    const place = HEIGHTS.map((height) => ({
      view,
      height: height * this.lift,
      width,
      until: this.now + SECONDS.hold,
    })).reduce((best, one) => (this.busy(one) < this.busy(best) ? one : best));
    this.taken.push(place);
    const { x } = view.node;
    const inSight = clamp(x, width / 2 - EDGE, EDGE - width / 2) - x;
    const pos = { x: inSight / this.scale, y: place.height / this.scale };
    showFontUpItem({ num: amount, pos, isSkill, isCritical }, this.anchorOf(view));
  }

  private anchorOf(view: UnitView): Node {
    const anchor = this.anchors.get(view) ?? this.layer.addChild(new Node('numbersOfUnit'));
    anchor.scale = this.scale;
    this.anchors.set(view, anchor);
    return anchor;
  }

  /** For how long other numbers still lie on the place. */
  private busy({ view, height, width }: Taken) {
    const covers = (other: Taken) =>
      Math.abs(other.view.node.x - view.node.x) < (other.width + width) * 0.4 &&
      Math.abs(other.view.head + other.height - view.head - height) < SIGN.height * this.scale * 0.85;
    return Math.max(0, ...this.taken.filter(covers).map(({ until }) => until - this.now));
  }
}
