/** The floating numbers. Each stands over the figure whose health it counts; the newest is nearest, and lifts the rest. */
import { clamp, Node, type Rect, rectsOverlap } from '#engine';
import { FontUp } from '#game/common/FontUp';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { EDGE } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import { isGiant } from './Lanes';
import { Pointer } from './Pointer';
import type { UnitView } from './UnitView';

/** Above the head: where a number begins, where one that was read goes, and where it would seem to be another's. */
const HEIGHT = { first: 70, spent: 150, lost: 180 };
/** Above the head, on the bar: where a number's pointer ends. */
const POINTER_TIP = 18;
/** The ages at which a number is at its largest, has been read, floats off, is half faded, and is gone. */
const SECONDS = { swell: 0.2, read: 0.3, off: 0.45, faint: 0.6, life: 1.5 };
/** Of the lettering at scale 1. `swell` is the most that a fresh number grows to. */
const LETTERS = { height: 50, tag: 44, swell: 1.2 };
/** Less than this share of the figure's health is a trifle, and drawn smaller. */
const TRIFLE = { share: 0.03, scale: 0.74 };
/** A number with more digits is drawn smaller, or it would stand over three figures. */
const FULL_SIZE_DIGITS = 4;
/** Numbers that drift together make way when they are this near, and at this speed. */
const DODGE = { margin: 8, speed: 1500 };

interface Afloat {
  view: UnitView;
  holder: Node;
  pointer?: Pointer;
  /** Above the head. It only grows, but under a boss's bar: a number that sank back would bob. */
  height: number;
  age: number;
}

/** What a number has to share the air with. */
interface Crowd {
  signs: readonly Rect[];
  bosses: readonly UnitView[];
  /** By newer numbers. */
  taken: Rect[];
}

/** Blows that land at one moment are summed; a skill's damage and a blow's extra part stay apart from them. */
const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit &&
  Math.sign(a.amount) === Math.sign(b.amount) &&
  !a.isSkill === !b.isSkill &&
  !a.isExtra === !b.isExtra;

/** The lettering may arrive a moment after its holder. */
const letteringOf = ({ holder }: Afloat) => holder.children[0]?.getComponent(FontUp);

/** Around the holder's origin; empty while the lettering is not there. */
function boxOf(one: Afloat): Rect {
  const { holder, age } = one;
  const number = letteringOf(one);
  if (!number) return { x: 0, y: 0, width: 0, height: 0 };
  const scale = holder.scale * (age < SECONDS.swell ? LETTERS.swell : number.node.scale);
  const width = (number.label.textWidth + (number.skillTip.active ? LETTERS.tag : 0)) * scale + DODGE.margin;
  const height = LETTERS.height * scale;
  const headroom = age > SECONDS.off ? DODGE.margin : 0;
  return { x: -width / 2, y: number.node.y * holder.scale - height / 2, width, height: height + headroom };
}

/** How far the box must rise to lie on none of the others. */
function riseClearOf(box: Rect, others: readonly Rect[]): number {
  let { y } = box;
  for (const other of [...others].sort((a, b) => a.y - b.y)) {
    if (rectsOverlap({ ...box, y }, other)) y = other.y + other.height + 1;
  }
  return y - box.y;
}

/** How far the box may rise before it meets a bar of these bosses; below 0 where it is already too high. */
function roomUnder(bosses: readonly UnitView[], box: Rect): number {
  const above = bosses
    .flatMap(({ overhead }) => overhead.boxes)
    .filter(({ x, width }) => x < box.x + box.width && box.x < x + width);
  return Math.min(...above.map(({ y }) => y - 1)) - box.y - box.height;
}

export class Numbers {
  /** The newest first. */
  private afloat: Afloat[] = [];
  private readonly waiting: { event: NumberEvent; view: UnitView }[] = [];

  constructor(
    private readonly layers: { numbers: Node; pointers: Node },
    private readonly scale: number,
    /** The share of the heights over the head. */
    private readonly lift: number,
  ) {}

  /** Numbers keep off what hangs over the heads of the `living`. */
  advance(dt: number, living: readonly UnitView[]) {
    for (const one of this.afloat) {
      one.age += dt;
      if (one.age <= SECONDS.life) continue;
      one.holder.destroy();
      one.pointer?.node.destroy();
    }
    const fresh = this.waiting.splice(0).flatMap(({ event, view }) => this.float(event, view) ?? []);
    this.afloat = [...fresh, ...this.afloat.filter(({ holder }) => holder.isValid)];
    // A fresh number must be legible at once, and its pop hides the others' jump.
    const mostRise = fresh.length > 0 ? Number.POSITIVE_INFINITY : DODGE.speed * dt;
    const crowd: Crowd = {
      signs: living.flatMap(({ overhead }) => overhead.boxes),
      bosses: living.filter(({ unit }) => isGiant(unit)),
      taken: [],
    };
    for (const one of this.afloat) {
      this.place(one, crowd, mostRise);
      this.point(one);
    }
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
    const holder = this.layers.numbers.addChild(new Node('numberHolder'));
    holder.scale = this.scale * Math.min(isTrifle ? TRIFLE.scale : 1, Math.sqrt(FULL_SIZE_DIGITS / digits.length));
    showFontUpItem({ num: amount, pos: { x: 0, y: 0 }, isSkill, isCritical }, holder);
    return { view, holder, height: HEIGHT.first * this.lift, age: 0 };
  }

  /** Puts the number on the lowest free spot over its figure, and adds that to `taken`. */
  private place(one: Afloat, { signs, bosses, taken }: Crowd, mostRise: number) {
    const { view, holder, age } = one;
    if (holder.opacity === 0) return;
    const own = boxOf(one);
    const x = clamp(view.node.x, own.width / 2 - EDGE, EDGE - own.width / 2);
    const box = { ...own, x: x + own.x, y: view.head + one.height + own.y };
    const clearOfAll = riseClearOf(box, [...signs, ...taken]);
    // Covering a sign is the lesser harm than standing over a boss who was not hit.
    const wanted = one.height + clearOfAll > HEIGHT.lost ? riseClearOf(box, taken) : clearOfAll;
    // On or over a boss's bar it would be taken for his.
    const rise = isGiant(view.unit) ? wanted : Math.min(wanted, roomUnder(bosses, box));
    const isSqueezedOut = wanted > Math.max(0, rise) && age > SECONDS.swell;
    const givesWay = clearOfAll > 0 && age > (one.height + clearOfAll > HEIGHT.spent ? SECONDS.read : SECONDS.faint);
    if (givesWay || isSqueezedOut) holder.opacity = 0;
    else {
      one.height += Math.min(rise, mostRise);
      holder.setPosition(x, view.head + one.height);
      taken.push({ ...box, y: box.y + rise });
    }
  }

  private point(one: Afloat) {
    const { view, holder } = one;
    const number = letteringOf(one);
    if (!number) return;
    if (!one.pointer) {
      one.pointer = new Pointer(number.label.color);
      one.pointer.node.scaleX = this.scale;
      this.layers.pointers.addChild(one.pointer.node);
    }
    one.pointer.node.opacity = holder.opacity && number.node.opacity;
    one.pointer.stretch(view.node.x, view.head + POINTER_TIP * this.lift, holder.y + number.node.y * holder.scale);
  }
}
