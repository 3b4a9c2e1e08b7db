/** The floating numbers. Each stands on the figure whose health it counts, and goes where that figure goes. */
import { clamp, Node } from '#engine';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { EDGE } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import { isGiant } from './Lanes';
import type { UnitView } from './UnitView';

/** Above the head: the first number, the second, and a third in a hail of them. */
const HEIGHTS = [70, 100, 130];
/** A number has been read after `read`, has faded enough to be drawn over after `hold`, and is gone after `life`. */
const SECONDS = { read: 0.2, hold: 0.65, life: 1.5 };
/** Of the lettering at scale 1. */
const SIGN = { width: 30, height: 42 };
/** Less than this share of the figure's health is a trifle, and drawn smaller. */
const TRIFLE = { share: 0.03, scale: 0.74 };

interface Place {
  view: UnitView;
  height: number;
  width: number;
}

/** Blows that land at one moment are summed; a skill's damage and a blow's extra part stay apart from them. */
const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit &&
  Math.sign(a.amount) === Math.sign(b.amount) &&
  !a.isSkill === !b.isSkill &&
  !a.isExtra === !b.isExtra;

export class Numbers {
  private afloat: (Place & { holder: Node; age: number })[] = [];
  private readonly waiting: { event: NumberEvent; view: UnitView }[] = [];

  constructor(
    private readonly layer: Node,
    private readonly scale: number,
    /** The share of the heights over the head. */
    private readonly lift: number,
  ) {}

  advance(dt: number) {
    for (const { event, view } of this.waiting.splice(0)) this.float(event, view);
    for (const one of this.afloat) {
      const { view, holder, width, height } = one;
      one.age += dt;
      if (one.age > SECONDS.life) holder.destroy();
      else holder.setPosition(clamp(view.node.x, width / 2 - EDGE, EDGE - width / 2), view.head + height);
    }
    this.afloat = this.afloat.filter(({ holder }) => holder.isValid);
  }

  show(event: NumberEvent, view: UnitView) {
    const same = this.waiting.find((other) => isOfOneKind(other.event, event))?.event;
    if (!same) this.waiting.push({ event: { ...event }, view });
    else {
      same.amount += event.amount;
      same.isCritical ||= event.isCritical;
    }
  }

  private float({ unit, amount, isSkill = false, isCritical = false }: NumberEvent, view: UnitView) {
    const digits = String(Math.abs(Math.round(amount)));
    if (digits === '0') return;
    const isTrifle = Math.abs(amount) < unit.heroTotalHp * TRIFLE.share && !isGiant(unit);
    const scale = this.scale * (isTrifle ? TRIFLE.scale : 1);
    const width = (digits.length + (isSkill ? 2.5 : 1)) * SIGN.width * scale;
    const place = HEIGHTS.map((height) => ({ view, height: height * this.lift, width })).reduce((best, one) =>
      this.busy(one) < this.busy(best) ? one : best,
    );
    // Two numbers in one place are none: the older gives way.
    for (const { holder, age } of this.lyingOn(place)) if (age > SECONDS.read) holder.opacity = 0;
    const holder = this.layer.addChild(new Node('numberHolder'));
    holder.scale = scale;
    this.afloat.push({ ...place, holder, age: 0 });
    showFontUpItem({ num: amount, pos: { x: 0, y: 0 }, isSkill, isCritical }, holder);
  }

  /** For how long other numbers still lie on the place. */
  private busy(place: Place) {
    return Math.max(0, ...this.lyingOn(place).map(({ age }) => SECONDS.hold - age));
  }

  private lyingOn({ view, height, width }: Place) {
    return this.afloat.filter(
      (other) =>
        other.holder.opacity > 0 &&
        Math.abs(other.view.node.x - view.node.x) < (other.width + width) * 0.4 &&
        Math.abs(other.view.head + other.height - view.head - height) < SIGN.height * this.scale * 0.95,
    );
  }
}
