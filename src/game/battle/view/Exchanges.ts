/**
 * By the rules much happens at once, and a swing is mutual. The eye follows one exchange at a time, two at a peak: first
 * whoever strikes, a beat later those who answer him. Friends who shoot at one victim at the same moment do so together.
 */
import type { Point } from '#engine';
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import type { Dealer } from './Tracks';
import type { UnitView } from './UnitView';

/** All that one dealer does to one figure in one exchange, as the rules have told it. */
export interface Blow {
  dealer: Dealer;
  victim: UnitView;
  events: FightEvent[];
}

export interface Exchange {
  blows: Blow[];
  /** Whoever was touched by a swing gives as good as he gets. */
  isAnswer: boolean;
  /** Since it happened, and then since it is shown. */
  age: number;
}

interface Watcher {
  begin(exchange: Exchange): void;
  end(exchange: Exchange): void;
}

/** An answer comes so much later than its blow. */
const ANSWER_AFTER = 0.2;
/** An exchange is seen for so long; less when others wait, or have waited too long. */
const BEAT = { longest: 0.5, seconds: 0.32, hurried: 0.22, least: 0.12 };
/** Once somebody has waited for so long, a second exchange is shown beside the first, but not in the same blink. */
const PATIENCE = 0.12;
const STAGGER = 0.14;
const MOST_AT_ONCE = 2;
/** So many may shoot at one victim together; fighters would stand in each other's way. */
const MOST_TOGETHER = 2;
/** No blow is shown later than this, and no answer later than that and its beat: the oldest exchange makes room. */
const LATEST = 0.65;

const figuresOf = ({ blows }: Exchange): Dealer[] => blows.flatMap(({ dealer, victim }) => [dealer, victim]);
const lateness = ({ age, isAnswer }: Exchange) => age - (isAnswer ? ANSWER_AFTER : 0);
const isShot = ({ isAnswer, blows }: Exchange) =>
  !isAnswer && blows.every(({ events }) => events.every(({ type }) => type !== 'contact'));
const victimsOf = ({ blows }: Exchange) => new Set(blows.map(({ victim }) => victim));

/** Whether the ways from dealer to victim of two exchanges cross: the eye would lose them there. */
function cross(one: Exchange, other: Exchange): boolean {
  const waysOf = ({ blows }: Exchange) =>
    blows.flatMap(({ dealer, victim }) => ('unit' in dealer ? [[dealer.node.position, victim.node.position]] : []));
  const side = (a: Point, b: Point, c: Point) => Math.sign((b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x));
  return waysOf(one).some(([a, b]) =>
    waysOf(other).some(([c, d]) => side(a, b, c) !== side(a, b, d) && side(c, d, a) !== side(c, d, b)),
  );
}

export class Exchanges {
  /** Since the last drawing. */
  private fresh: (Blow & { isAnswer: boolean })[] = [];
  private waiting: Exchange[] = [];
  /** The oldest first. */
  private shown: Exchange[] = [];

  constructor(private readonly watcher: Watcher) {}

  /** What hurts a figure without a blow is thrown back at it: an answer too. */
  add(dealer: Dealer, victim: UnitView, event: FightEvent) {
    const blow = this.fresh.find((one) => one.dealer === dealer && one.victim === victim);
    if (blow) blow.events.push(event);
    else this.fresh.push({ dealer, victim, events: [event], isAnswer: event.type !== 'struck' });
  }

  /** The latest blow was a swing: the one before it was its answer. */
  contact(event: FightEvent & { unit: BaseHero }) {
    const blow = this.fresh.findLast(({ dealer }) => 'unit' in dealer && dealer.unit === event.unit);
    const answer = this.fresh.findLast(({ dealer, victim }) => dealer === blow?.victim && victim === blow.dealer);
    if (answer) answer.isAnswer = true;
    if (!blow) return;
    blow.isAnswer = false;
    blow.events.push(event);
  }

  /** The health that a figure has lost by blows which are still to be shown. */
  unseenLossOf({ unit }: UnitView): number {
    const blows = [...this.fresh, ...this.waiting.flatMap((one) => one.blows)];
    return blows
      .flatMap(({ events }) => events)
      .reduce((sum, event) => sum - (event.type === 'healthChanged' && event.unit === unit ? event.change : 0), 0);
  }

  /** Whether anything is shown, and whether this figure has part in it. */
  get isAnyShown(): boolean {
    return this.shown.length > 0;
  }

  involves(figure: UnitView): boolean {
    return this.shown.some((one) => figuresOf(one).includes(figure));
  }

  advance(dt: number) {
    for (const one of [...this.waiting, ...this.shown]) one.age += dt;
    this.enqueueFresh();
    this.waiting.sort((a, b) => lateness(b) - lateness(a));
    const longestWait = this.waiting.length > 0 ? lateness(this.waiting[0]) : -1;
    const beat = longestWait < 0 ? BEAT.longest : longestWait < PATIENCE ? BEAT.seconds : BEAT.hurried;
    for (const one of this.shown.filter(({ age }) => age >= beat)) this.end(one);
    const busy = new Set(this.shown.flatMap(figuresOf));
    for (const one of [...this.waiting]) {
      if (!this.waiting.includes(one)) continue;
      const figures = figuresOf(one);
      const wait = lateness(one);
      const isOverdue = wait > LATEST && this.inTheWayOf(one).every(({ age }) => age >= BEAT.least);
      const mayBegin = wait >= 0 && this.hasRoomFor(one) && !figures.some((figure) => busy.has(figure));
      // Whoever waits keeps his turn.
      for (const figure of figures) busy.add(figure);
      if (mayBegin || isOverdue) this.show(one);
      else if (!one.isAnswer) for (const { dealer } of one.blows) if ('unit' in dealer) dealer.holdBlow();
    }
  }

  /** Whoever falls does so by blows that were seen, and takes none of his own along. */
  settle(fallen: UnitView) {
    this.enqueueFresh();
    const isDeadly = (one: Exchange) => victimsOf(one).has(fallen);
    const last = this.waiting.filter((one) => figuresOf(one).includes(fallen));
    for (const one of last.filter((each) => !isDeadly(each))) {
      // What felled him is still seen beside his own last blow.
      const inTheWay = this.inTheWayOf(one).filter((other) => !isDeadly(other));
      this.show(one, inTheWay);
    }
    this.showAll(last.filter(isDeadly));
  }

  /** The time is up, and nothing is seen after it. */
  finish() {
    this.enqueueFresh();
    this.showAll([...this.waiting]);
  }

  private hasRoomFor(one: Exchange): boolean {
    const latest = this.shown.at(-1);
    const hasWaited = lateness(one) > PATIENCE && this.shown.length < MOST_AT_ONCE;
    return !latest || (hasWaited && latest.age > STAGGER && !this.shown.some((other) => cross(one, other)));
  }

  /** Those with the same figures or across its way, and the oldest if there are too many. */
  private inTheWayOf(next: Exchange): Exchange[] {
    const figures = figuresOf(next);
    const isInTheWay = (one: Exchange) => figuresOf(one).some((figure) => figures.includes(figure)) || cross(one, next);
    const others = this.shown.filter((one) => !isInTheWay(one));
    return [...this.shown.filter(isInTheWay), ...others.slice(0, Math.max(0, others.length + 1 - MOST_AT_ONCE))];
  }

  private showAll(exchanges: Exchange[]) {
    // One may have joined in another.
    for (const one of exchanges) if (this.waiting.includes(one)) this.show(one);
  }

  private show(one: Exchange, inTheWay = this.inTheWayOf(one)) {
    for (const other of inTheWay) this.end(other);
    one.age = 0;
    this.waiting = this.waiting.filter((other) => other !== one);
    this.joinIn(one);
    this.shown.push(one);
    this.watcher.begin(one);
  }

  private end(one: Exchange) {
    this.shown = this.shown.filter((other) => other !== one);
    this.watcher.end(one);
  }

  /** Friends who are about to shoot at the same victim do so now. */
  private joinIn(one: Exchange) {
    const [victim, ...others] = victimsOf(one);
    if (others.length > 0 || !isShot(one)) return;
    for (const other of [...this.waiting]) {
      const isSame = isShot(other) && victimsOf(other).size === 1 && victimsOf(other).has(victim);
      if (!isSame || lateness(other) < 0 || one.blows.length + other.blows.length > MOST_TOGETHER) continue;
      one.blows.push(...other.blows);
      this.waiting = this.waiting.filter((each) => each !== other);
    }
  }

  private enqueueFresh() {
    for (const blow of this.fresh.splice(0)) this.enqueue(blow);
  }

  /** One dealer's blows are one exchange, and so are all answers to one swing. */
  private enqueue({ isAnswer, ...blow }: Blow & { isAnswer: boolean }) {
    const { dealer, victim, events } = blow;
    const isSame = ({ blows: [first] }: Exchange) => (isAnswer ? first.victim === victim : first.dealer === dealer);
    const exchange = this.waiting.find((one) => one.isAnswer === isAnswer && isSame(one));
    const known = exchange?.blows.find((one) => one.dealer === dealer && one.victim === victim);
    if (known) known.events.push(...events);
    else if (exchange) exchange.blows.push(blow);
    else this.waiting.push({ blows: [blow], isAnswer, age: 0 });
  }
}
