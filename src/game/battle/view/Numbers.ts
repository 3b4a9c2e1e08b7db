/** Keeps the floating numbers readable: what a unit loses at one moment is one number, in a place of its own. */
import { clamp, type Node, type Point } from '#engine';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { EDGE } from '../rules/constants';
import type { NumberEvent } from '../rules/events';

/** A number keeps its place until it has faded enough to be drawn over. */
const HOLD_SECONDS = 0.72;
const LINE_HEIGHT = 50;
const SIGN_WIDTH = 31;
const STRONG_GROWTH = 1.3;
/** The skirmish has only a strip of the screen: higher up, its numbers would stand on the map. */
const SKIRMISH_CEILING = 195;
/** Tried in this order: lines upwards, and widths of the number sideways, away from the enemy. */
const CHOICES = [
  [0, 0],
  [1, 0],
  [0, 0.8],
  [1, 0.8],
  [2, 0],
  [2, 0.8],
  [3, 0],
  [3, 0.8],
];

interface Taken extends Point {
  width: number;
  until: number;
}

const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit && Math.sign(a.amount) === Math.sign(b.amount) && !a.isSkill === !b.isSkill;

export class Numbers {
  private taken: Taken[] = [];
  private waiting: { event: NumberEvent; wanted: Point }[] = [];
  private now = 0;

  constructor(
    private readonly layer: Node,
    scale: number,
    /** The least y at which a number covers no face and no health bar. */
    private readonly skylineAt: (x: number) => number,
  ) {
    layer.scale = scale;
  }

  advance(dt: number) {
    this.now += dt;
    if (this.waiting.length === 0) return;
    for (const { event, wanted } of this.waiting) this.float(event, wanted);
    this.waiting = [];
  }

  show(event: NumberEvent, wanted: Point) {
    const same = this.waiting.find((other) => isOfOneKind(other.event, event))?.event;
    if (!same) this.waiting.push({ event: { ...event }, wanted });
    else {
      same.amount += event.amount;
      same.isCritical ||= event.isCritical;
    }
  }

  private float({ unit, amount, isSkill = false, isCritical = false }: NumberEvent, wanted: Point) {
    const digits = String(Math.abs(Math.round(amount)));
    if (digits === '0') return;
    const signs = digits.length + (isSkill ? 2.5 : 1);
    const width = signs * SIGN_WIDTH * (isSkill || isCritical ? STRONG_GROWTH : 1);
    const { scale } = this.layer;
    const limit = EDGE / scale - width / 2;
    const places = CHOICES.map(([line, aside]) => {
      const x = clamp(wanted.x / scale - aside * width * unit.heroDirection, -limit, limit);
      const y = Math.max(wanted.y, this.skylineAt(x * scale)) / scale + line * LINE_HEIGHT;
      return { x, y: unit.isOnHook ? Math.min(y, SKIRMISH_CEILING / scale) : y };
    });
    this.taken = this.taken.filter(({ until }) => until > this.now);
    const pos = places.reduce((best, place) => (this.busy(place, width) < this.busy(best, width) ? place : best));
    this.taken.push({ ...pos, width, until: this.now + HOLD_SECONDS });
    showFontUpItem({ num: amount, pos, isSkill, isCritical }, this.layer);
  }

  /** For how long other numbers still lie on the place. */
  private busy({ x, y }: Point, width: number) {
    const covers = (other: Taken) =>
      Math.abs(other.x - x) < (other.width + width) * 0.45 && Math.abs(other.y - y) < LINE_HEIGHT * 0.9;
    return Math.max(0, ...this.taken.filter(covers).map(({ until }) => until - this.now));
  }
}
