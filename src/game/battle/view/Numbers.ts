/** The floating numbers. What one figure takes in quick succession adds up to one number, right over its head. */
import { clamp, lerp, Node, type Rect, rectsOverlap } from '#engine';
import { FontUp } from '#game/common/FontUp';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { CAMP } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import { isGiant } from './Lanes';
import type { UnitView } from './UnitView';

/** Above the head: where a number begins, where one that was read goes, and where it would seem to be another's. */
const HEIGHT = { first: 48, spent: 100, lost: 120 };
/** The ages at which a number is at its largest, takes up no further blow, floats off, is half faded, and is gone. */
const SECONDS = { swell: 0.2, open: 0.4, off: 0.45, faint: 0.6, life: 1.5 };
/** Under a hail of blows a new sum begins after so long. */
const LONGEST_SUM = 1.2;
/** Of the lettering at scale 1. `swell` is the most that a fresh number grows to. */
const LETTERS = { height: 50, tag: 44, swell: 1.2 };
/** A blow that takes this share of the figure's health, or more, is lettered in full; a scratch, at `least`. */
const GRAVE = { share: 0.16, least: 0.66 };
/** A single blow or heal below this share is left to the bar. */
const SCRATCH = 0.015;
/** A number with more digits is drawn smaller, or it would stand over three figures. */
const FULL_SIZE_DIGITS = 4;
/** What the player's troop loses is red, what it takes from the enemy golden. */
const PAINT = { [CAMP.MINE]: '#ff6f61', [CAMP.OTHER]: '#ffd24a' };
/** Numbers that drift together make way when they are this near, and at this speed. */
const DODGE = { margin: 8, speed: 1500 };

interface Afloat {
  event: NumberEvent;
  view: UnitView;
  holder: Node;
  /** Above the head. It only grows, but under a boss's bar: a number that sank back would bob. */
  height: number;
  /** Since its last blow, and since its first. */
  age: number;
  sumAge: number;
}

/** What a number has to share the air with. */
interface Crowd {
  signs: readonly Rect[];
  bosses: readonly UnitView[];
  /** By newer numbers. */
  taken: Rect[];
  sides: readonly [number, number];
}

const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit && Math.sign(a.amount) === Math.sign(b.amount);

function add(sum: NumberEvent, { amount, isSkill, isCritical }: NumberEvent) {
  sum.amount += amount;
  sum.isSkill ||= isSkill;
  sum.isCritical ||= isCritical;
}

/** The lettering may arrive a moment after its holder. */
const letteringOf = ({ holder }: Afloat) => holder.children[0]?.getComponent(FontUp);

const isOpen = (one: Afloat) =>
  one.age < SECONDS.open && one.sumAge < LONGEST_SUM && one.holder.opacity > 0 && Boolean(letteringOf(one));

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
    private readonly layer: Node,
    private readonly scale: number,
    /** The share of the heights over the head. */
    private readonly lift: number,
  ) {}

  /** Numbers keep off what hangs over the heads of the `living`, and between the `sides` of the picture. */
  advance(dt: number, living: readonly UnitView[], sides: readonly [number, number]) {
    for (const one of this.afloat) {
      one.age += dt;
      one.sumAge += dt;
      if (one.age > SECONDS.life) one.holder.destroy();
    }
    const fresh = this.waiting.splice(0).flatMap(({ event, view }) => this.float(event, view) ?? []);
    this.afloat = [...fresh, ...this.afloat.filter((one) => one.holder.isValid && !fresh.includes(one))];
    // A fresh number must be legible at once, and its pop hides the others' jump.
    const mostRise = fresh.length > 0 ? Number.POSITIVE_INFINITY : DODGE.speed * dt;
    const crowd: Crowd = {
      signs: living.flatMap(({ overhead }) => overhead.boxes),
      bosses: living.filter(({ unit }) => isGiant(unit)),
      taken: [],
      sides,
    };
    for (const one of this.afloat) this.place(one, crowd, mostRise);
  }

  show(event: NumberEvent, view: UnitView) {
    const same = this.waiting.find((other) => isOfOneKind(other.event, event))?.event;
    if (same) add(same, event);
    else this.waiting.push({ event: { ...event }, view });
  }

  private float(event: NumberEvent, view: UnitView): Afloat | undefined {
    const { unit, amount } = event;
    const open = this.afloat.find((one) => isOpen(one) && isOfOneKind(one.event, event));
    if (open) add(open.event, event);
    else if (Math.abs(amount) < (isGiant(unit) ? 1 : unit.heroTotalHp * SCRATCH)) return;
    const one = open ?? this.begin(event, view);
    one.age = 0;
    this.letter(one);
    return one;
  }

  private begin(event: NumberEvent, view: UnitView): Afloat {
    const holder = this.layer.addChild(new Node('numberHolder'));
    return { event, view, holder, height: HEIGHT.first * this.lift, age: 0, sumAge: 0 };
  }

  private letter(one: Afloat) {
    const { unit, amount, isSkill, isCritical } = one.event;
    const weight = isGiant(unit) ? 1 : Math.min(1, Math.abs(amount) / unit.heroTotalHp / GRAVE.share);
    const digits = String(Math.abs(Math.round(amount))).length;
    one.holder.scale = this.scale * lerp(GRAVE.least, 1, weight) * Math.min(1, Math.sqrt(FULL_SIZE_DIGITS / digits));
    const record = { num: amount, pos: { x: 0, y: 0 }, isSkill, isCritical, paint: PAINT[unit.camp] };
    const lettering = letteringOf(one);
    if (lettering) lettering.initItem(record);
    else showFontUpItem(record, one.holder);
  }

  /** Puts the number on the lowest free spot over its figure, and adds that to `taken`. */
  private place(one: Afloat, { signs, bosses, taken, sides }: Crowd, mostRise: number) {
    const { view, holder, age } = one;
    if (holder.opacity === 0) return;
    const own = boxOf(one);
    const x = clamp(view.node.x, sides[0] + own.width / 2, sides[1] - own.width / 2);
    const box = { ...own, x: x + own.x, y: view.head + one.height + own.y };
    const clearOfAll = riseClearOf(box, [...signs, ...taken]);
    // Covering a sign is the lesser harm than standing over a boss who was not hit.
    const wanted = one.height + clearOfAll > HEIGHT.lost ? riseClearOf(box, taken) : clearOfAll;
    // On or over a boss's bar it would be taken for his.
    const rise = isGiant(view.unit) ? wanted : Math.min(wanted, roomUnder(bosses, box));
    const isSqueezedOut = wanted > Math.max(0, rise) && age > SECONDS.swell;
    const givesWay = clearOfAll > 0 && age > (one.height + clearOfAll > HEIGHT.spent ? SECONDS.open : SECONDS.faint);
    if (givesWay || isSqueezedOut) holder.opacity = 0;
    else {
      one.height += Math.min(rise, mostRise);
      holder.setPosition(x, view.head + one.height);
      taken.push({ ...box, y: box.y + rise });
    }
  }
}
