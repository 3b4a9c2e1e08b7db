/**
 * By the rules much happens at once, and a swing is mutual. It is shown one exchange after another: first whoever
 * strikes, a beat later those who answer him. Nobody has part in two at a time.
 */
import type { FightEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import type { UnitView } from './UnitView';

/** All that one figure does to another in one exchange, as the rules have told it. */
export interface Blow {
  dealer: UnitView;
  victim: UnitView;
  events: FightEvent[];
}

interface Exchange {
  blows: Blow[];
  /** Whoever was touched by a swing gives as good as he gets. */
  isAnswer: boolean;
  /** Since it happened, and then since it is shown. */
  age: number;
}

/** An answer comes so much later than its blow. */
const ANSWER_AFTER = 0.3;
/** So long nobody else deals with the same figures; less, once somebody has waited for `patience`. */
const BEAT = { seconds: 0.3, hurried: 0.17, patience: 0.25 };
const MOST_AT_ONCE = 2;
/** No blow is shown later than this, and no answer later than that and its beat. */
const LATEST = 0.6;

const figuresOf = ({ blows }: Exchange) => blows.flatMap(({ dealer, victim }) => [dealer, victim]);
const lateness = ({ age, isAnswer }: Exchange) => age - (isAnswer ? ANSWER_AFTER : 0);

export class Exchanges {
  /** Since the last drawing. */
  private fresh: (Blow & { isAnswer: boolean })[] = [];
  private waiting: Exchange[] = [];
  private shown: Exchange[] = [];

  constructor(private readonly begin: (blows: readonly Blow[], isAnswer: boolean) => void) {}

  /** What hurts a figure without a blow is thrown back at it: an answer too. */
  add(dealer: UnitView, victim: UnitView, event: FightEvent) {
    const blow = this.fresh.find((one) => one.dealer === dealer && one.victim === victim);
    if (blow) blow.events.push(event);
    else this.fresh.push({ dealer, victim, events: [event], isAnswer: event.type !== 'struck' });
  }

  /** The latest blow was a swing: the one before it was its answer. */
  contact(event: FightEvent & { unit: BaseHero }) {
    const blow = this.fresh.findLast(({ dealer }) => dealer.unit === event.unit);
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

  advance(dt: number) {
    for (const one of [...this.waiting, ...this.shown]) one.age += dt;
    for (const blow of this.fresh.splice(0)) this.enqueue(blow);
    this.waiting.sort((a, b) => lateness(b) - lateness(a));
    const isHurried = this.waiting.some((one) => lateness(one) > BEAT.patience);
    const beat = isHurried ? BEAT.hurried : BEAT.seconds;
    this.shown = this.shown.filter(({ age }) => age < beat);
    const busy = new Set(this.shown.flatMap(figuresOf));
    for (const one of [...this.waiting]) {
      const figures = figuresOf(one);
      const isFree = this.shown.length < MOST_AT_ONCE && !figures.some((figure) => busy.has(figure));
      // Whoever waits keeps his turn.
      for (const figure of figures) busy.add(figure);
      if (lateness(one) >= 0 && (isFree || lateness(one) > LATEST)) this.show(one);
      else if (!one.isAnswer) for (const { dealer } of one.blows) dealer.holdBlow();
    }
  }

  /** Whoever falls does so by blows that were seen, and takes none of his own along. */
  settle(fallen: UnitView) {
    for (const blow of this.fresh.splice(0)) this.enqueue(blow);
    for (const one of this.waiting.filter((exchange) => figuresOf(exchange).includes(fallen))) this.show(one);
  }

  private show(one: Exchange) {
    one.age = 0;
    this.waiting = this.waiting.filter((other) => other !== one);
    this.shown.push(one);
    this.begin(one.blows, one.isAnswer);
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
