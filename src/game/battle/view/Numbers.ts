/** The numbers of losses and heals. What one figure takes in quick succession adds up to one, on its own hat. */
import { clamp, lerp, Node, type Point, type Rect, rectsOverlap } from '#engine';
import { FontUp, LETTERING_SECONDS } from '#game/common/FontUp';
import { color, shade } from '#game/common/widgets/palette';
import { showFontUpItem } from '#game/module/effects/fontUp';
import { CAMP } from '../rules/constants';
import type { NumberEvent } from '../rules/events';
import type { Sides } from './Camera';
import { isGiant } from './Lanes';
import type { UnitView } from './UnitView';
import { weightOf } from './weight';

/** From the top of the head to the upper edge of a number: it lies right under the bar. */
const UNDER_BAR = { plain: 4, boss: -3 };
/** It would hide a figure of less than this height, so there it lies above the bar, so far from the head. */
const LOW = { height: 105, above: 28 };
/** Where a number may lie, from its own place: never above, where it would be taken for another's. */
const SPOTS: readonly Point[] = [0, -26].flatMap((y) => [0, 22, -22, 44, -44, 66, -66].map((x) => ({ x, y })));
/** What it costs to cover so much of another number, a sign or a face, and to lie a way off. */
const COST = { number: 12, sign: 8, face: 1, ownFace: 0.3, aside: 9, down: 60 };
/** A number keeps its spot unless another is better by this. */
const HABIT = 300;
/** Of a figure's height, and in units to either side of its feet: where the face is. */
const FACE = { from: 0.36, to: 0.72, reach: 34 };
/** The ages at which a number is at its largest, has been read, takes up no further burn, and is gone. */
const SECONDS = { swell: 0.2, read: 0.35, open: 0.4, life: LETTERING_SECONDS };
/** A number that has been read is gone at once when a fresh one is so near: it would look like another fresh one. */
const NEAR = 60;
/** Under a hail of blows a new sum begins after so long. */
const LONGEST_SUM = 1.2;
/** Of the lettering at scale 1. `swell` is the most that a fresh number grows to. */
const LETTERS = { height: 62, tag: 44, swell: 1.2 };
/** The size of a scratch, when a grave blow has 1. */
const LEAST = 0.7;
/** Burns and heals are added up until they are this share of the health. */
const SCRATCH = 0.05;
/** A number with more digits is drawn smaller, or it would lie on three figures. */
const FULL_SIZE_DIGITS = 4;
/** Of the figure's side, like its disc and the rim of its bar. */
const PLATE = { [CAMP.MINE]: shade(color.blue, 0.25), [CAMP.OTHER]: shade(color.red, 0.15) };
/** Numbers that drift together make way when they are this near, and at this speed. */
const DODGE = { margin: 6, speed: 500 };

/** What a figure took in one exchange. A burn has none, and adds to whatever is there. */
type Sum = NumberEvent & { exchange?: object };

interface Afloat {
  event: Sum;
  view: UnitView;
  holder: Node;
  /** From its place on the hat: where it is, and where it wants to be. */
  aside: Point;
  spot: Point;
  /** Since its last blow, and since its first. */
  age: number;
  sumAge: number;
}

/** What a number has to share its room with. */
interface Crowd {
  faces: ReadonlyMap<UnitView, Rect>;
  signs: readonly Rect[];
  /** All above the lower edge of a boss's bar: a number there would be taken for his. */
  overBosses: readonly Rect[];
  /** By newer numbers, and by those of them that are still to be read. */
  taken: Rect[];
  fresh: Rect[];
  sides: Sides;
}

const isOfOneKind = (a: NumberEvent, b: NumberEvent) =>
  a.unit === b.unit && Math.sign(a.amount) === Math.sign(b.amount);

function add(sum: Sum, { amount, isSkill, isCritical, exchange }: Sum) {
  sum.amount += amount;
  sum.exchange = exchange ?? sum.exchange;
  sum.isSkill ||= isSkill;
  sum.isCritical ||= isCritical;
}

/** The lettering may arrive a moment after its holder. */
const letteringOf = ({ holder }: Afloat) => holder.children[0]?.getComponent(FontUp);

const isOpen = ({ age, sumAge, holder }: Afloat) => age < SECONDS.open && sumAge < LONGEST_SUM && holder.opacity > 0;

/** Of the digits, around the holder's origin, and how far the plate reaches; empty while the lettering is not there. */
function sizeOf(one: Afloat) {
  const { holder, age } = one;
  const number = letteringOf(one);
  if (!number) return { width: 0, height: 0, reach: [0, 0] };
  const scale = holder.scale * (age < SECONDS.swell ? LETTERS.swell : number.node.scale);
  const tag = number.skillTip.active ? LETTERS.tag : 0;
  const width = (number.label.textWidth + tag) * scale + DODGE.margin;
  return { width, height: LETTERS.height * scale, reach: number.reach.map((way) => way * scale) };
}

function sharedArea(a: Rect, b: Rect): number {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return width > 0 && height > 0 ? width * height : 0;
}

const coveredOf = (box: Rect, others: readonly Rect[]) =>
  others.reduce((sum, other) => sum + sharedArea(box, other), 0);

const grown = ({ x, y, width, height }: Rect, by: number): Rect => ({
  x: x - by,
  y: y - by,
  width: width + 2 * by,
  height: height + 2 * by,
});

const faceOf = ({ node, size }: UnitView): Rect => ({
  x: node.x - FACE.reach,
  y: node.y + size.height * FACE.from,
  width: 2 * FACE.reach,
  height: size.height * (FACE.to - FACE.from),
});

/** A boss's bar and tag, and everything above. */
const overBarOf = ({ overhead }: UnitView): Rect[] =>
  overhead.boxes.map((box) => ({ ...box, height: Number.MAX_SAFE_INTEGER }));

function costAt(box: Rect, spot: Point, view: UnitView, { faces, signs, overBosses, taken }: Crowd): number {
  const faceCost = [...faces].map(([one, face]) => (one === view ? COST.ownFace : COST.face) * sharedArea(box, face));
  return (
    COST.number * coveredOf(box, isGiant(view.unit) ? taken : [...taken, ...overBosses]) +
    COST.sign * coveredOf(box, signs) +
    faceCost.reduce((sum, cost) => sum + cost, 0) +
    COST.aside * Math.abs(spot.x) -
    COST.down * spot.y
  );
}

export class Numbers {
  /** The newest first. */
  private afloat: Afloat[] = [];
  private readonly waiting: { event: Sum; view: UnitView }[] = [];
  private scratches: Sum[] = [];

  constructor(
    private readonly layer: Node,
    private readonly scale: number,
  ) {}

  /** Numbers keep off what hangs over the heads of the `living`, and between the `sides`. */
  advance(dt: number, living: readonly UnitView[], sides: Sides) {
    for (const one of this.afloat) {
      one.age += dt;
      one.sumAge += dt;
      if (one.age > SECONDS.life) one.holder.destroy();
    }
    const fresh = this.waiting.splice(0).flatMap(({ event, view }) => this.float(event, view) ?? []);
    this.afloat = [...fresh, ...this.afloat.filter((one) => one.holder.isValid && !fresh.includes(one))];
    const crowd: Crowd = {
      faces: new Map(living.map((view) => [view, faceOf(view)])),
      signs: living.flatMap(({ overhead }) => overhead.boxes),
      overBosses: living.filter(({ unit }) => isGiant(unit)).flatMap(overBarOf),
      taken: [],
      fresh: [],
      sides,
    };
    // A fresh number must be legible at once, and its pop hides the others' jump.
    const mostWay = fresh.length > 0 ? Number.POSITIVE_INFINITY : DODGE.speed * dt;
    for (const one of this.afloat) this.place(one, crowd, mostWay);
  }

  show(event: NumberEvent, view: UnitView, exchange?: object) {
    const same = this.waiting.find((other) => isOfOneKind(other.event, event))?.event;
    if (same) add(same, { ...event, exchange });
    else this.waiting.push({ event: { ...event, exchange }, view });
  }

  private float(event: Sum, view: UnitView): Afloat | undefined {
    const { unit } = event;
    const last = this.afloat.find((one) => isOfOneKind(one.event, event) && letteringOf(one));
    const isSame = !event.exchange || event.exchange === last?.event.exchange;
    const isAdded = last && isOpen(last) && (isSame || last.sumAge < SECONDS.read);
    if (isAdded) add(last.event, event);
    else if (!event.exchange && !this.amountsTo(unit.heroTotalHp * SCRATCH, event)) return;
    const one = last ?? this.begin(event, view);
    if (!isAdded) {
      // With two on one hat, one would have to lie on a friend's.
      Object.assign(one, { event, sumAge: 0 });
      one.holder.opacity = 255;
    }
    one.age = 0;
    this.letter(one);
    return one;
  }

  /** Keeps what is too small to be told; `event` gets all that came before it. */
  private amountsTo(least: number, event: Sum): boolean {
    const earlier = this.scratches.find((one) => isOfOneKind(one, event));
    if (earlier) event.amount += earlier.amount;
    this.scratches = this.scratches.filter((one) => one !== earlier);
    const isEnough = Math.abs(event.amount) >= least;
    if (!isEnough) this.scratches.push(event);
    return isEnough;
  }

  private begin(event: Sum, view: UnitView): Afloat {
    const holder = this.layer.addChild(new Node('numberHolder'));
    return { event, view, holder, aside: { x: 0, y: 0 }, spot: { x: 0, y: 0 }, age: 0, sumAge: 0 };
  }

  private letter(one: Afloat) {
    const { unit, amount, isSkill, isCritical } = one.event;
    const digits = String(Math.abs(Math.round(amount))).length;
    one.holder.scale =
      this.scale * lerp(LEAST, 1, weightOf(amount, unit)) * Math.min(1, Math.sqrt(FULL_SIZE_DIGITS / digits));
    const record = {
      num: amount,
      pos: { x: 0, y: 0 },
      isSkill,
      isCritical,
      plate: unit.isOnHook ? undefined : PLATE[unit.camp],
    };
    const lettering = letteringOf(one);
    if (lettering) lettering.initItem(record);
    else showFontUpItem(record, one.holder);
  }

  /** Puts the number where it covers least, and adds that to `taken`. */
  private place(one: Afloat, crowd: Crowd, mostWay: number) {
    const { view, holder, aside, age } = one;
    if (holder.opacity === 0) return;
    const { width, height, reach } = sizeOf(one);
    const isLow = view.size.height < LOW.height && !view.unit.isDead;
    const underBar = isGiant(view.unit) ? UNDER_BAR.boss : UNDER_BAR.plain;
    const top = view.head.y + (isLow ? LOW.above + height : underBar);
    const [left, right] = [crowd.sides[0] + reach[0], crowd.sides[1] - reach[1]];
    const boxAt = (spot: Point): Rect => ({
      x: clamp(view.head.x + spot.x, left, right) - width / 2,
      y: top + spot.y - height,
      width,
      height,
    });
    const costOf = (spot: Point) => costAt(boxAt(spot), spot, view, crowd) - (spot === one.spot ? HABIT : 0);
    const costs = SPOTS.map(costOf);
    one.spot = SPOTS[costs.indexOf(Math.min(...costs))];
    aside.x += clamp(one.spot.x - aside.x, -mostWay, mostWay);
    aside.y += clamp(one.spot.y - aside.y, -mostWay, mostWay);
    const box = boxAt(aside);
    const isInTheWay =
      age > SECONDS.read &&
      (coveredOf(box, crowd.taken) > 0 || crowd.fresh.some((other) => rectsOverlap(grown(box, NEAR), other)));
    const isAstray = !isGiant(view.unit) && coveredOf(box, crowd.overBosses) > 0;
    if (isInTheWay || isAstray) holder.opacity = 0;
    else {
      holder.setPosition(box.x + width / 2, box.y + height / 2);
      crowd.taken.push(box);
      if (age < SECONDS.read) crowd.fresh.push(box);
      letteringOf(one)?.pointAt(Math.round((view.head.x - holder.x) / holder.scale / 10) * 10);
    }
  }
}
