/**
 * By the rules much happens at once, and a swing is mutual. It is shown one exchange after another: first whoever
 * strikes, a beat later those who answer him. Nobody has part in two at a time.
 */
import type { FightEvent, NumberEvent } from '../rules/events';
import type { BaseHero } from '../rules/unit/BaseHero';
import type { UnitView } from './UnitView';

type Struck = FightEvent & { type: 'struck' };

/** All that one figure does to another in one exchange. */
export interface Blow {
  dealer: UnitView;
  victim: UnitView;
  struck: Struck;
  numbers: NumberEvent[];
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
/** Nothing is shown later than this. */
const LATEST = 0.7;

const figuresOf = ({ blows }: Exchange) => blows.flatMap(({ dealer, victim }) => [dealer, victim]);
const lateness = ({ age, isAnswer }: Exchange) => age - (isAnswer ? ANSWER_AFTER : 0);

export class Exchanges {
  /** Since the last drawing. */
  private fresh: (Blow & { isAnswer: boolean })[] = [];
  private waiting: Exchange[] = [];
  private shown: Exchange[] = [];

  constructor(private readonly begin: (blows: readonly Blow[], isAnswer: boolean) => void) {}

  add(dealer: UnitView, victim: UnitView, struck: Struck) {
    this.fresh.push({ dealer, victim, struck, numbers: [], isAnswer: false });
  }

  /** Says whether the number belongs to the latest blow; then it comes with that. */
  takes(event: NumberEvent): boolean {
    const latest = this.fresh.at(-1);
    if (latest?.victim.unit !== event.unit || event.amount > 0) return false;
    latest.numbers.push(event);
    return true;
  }

  /** The latest blow was a swing: the one before it was its answer. */
  contact(swinger: BaseHero) {
    const blow = this.fresh.findLast(({ dealer }) => dealer.unit === swinger);
    const answer = this.fresh.findLast(({ dealer, victim }) => dealer === blow?.victim && victim === blow.dealer);
    if (answer) answer.isAnswer = true;
  }

  advance(dt: number) {
    for (const one of [...this.waiting, ...this.shown]) one.age += dt;
    for (const blow of this.fresh.splice(0)) this.enqueue(blow);
    this.waiting.sort((a, b) => lateness(b) - lateness(a));
    const isHurried = this.waiting.some((one) => lateness(one) > BEAT.patience);
    const beat = isHurried ? BEAT.hurried : BEAT.seconds;
    this.shown = this.shown.filter(({ age }) => age < beat);
    const busy = new Set(this.shown.flatMap(figuresOf));
    for (const one of this.waiting) {
      const figures = figuresOf(one);
      const isFree = this.shown.length < MOST_AT_ONCE && !figures.some((figure) => busy.has(figure));
      // Whoever waits keeps his turn.
      for (const figure of figures) busy.add(figure);
      if (lateness(one) >= 0 && (isFree || one.age > LATEST)) this.show(one);
      else if (!one.isAnswer) for (const { dealer } of one.blows) dealer.holdBlow();
    }
    this.waiting = this.waiting.filter((one) => !this.shown.includes(one));
  }

  /** Whoever falls does so by blows that were seen, and takes none of his own along. */
  settle(fallen: UnitView) {
    for (const blow of this.fresh.splice(0)) this.enqueue(blow);
    const last = this.waiting.filter(({ blows }) =>
      blows.some(({ dealer, victim }) => dealer === fallen || victim === fallen),
    );
    for (const one of last) this.show(one);
    this.waiting = this.waiting.filter((one) => !last.includes(one));
  }

  private show(one: Exchange) {
    one.age = 0;
    this.shown.push(one);
    this.begin(one.blows, one.isAnswer);
  }

  /** One dealer's blows are one exchange, and so are all answers to one swing. */
  private enqueue({ isAnswer, ...blow }: Blow & { isAnswer: boolean }) {
    const { dealer, victim, struck, numbers } = blow;
    const isSame = ({ blows: [first] }: Exchange) => (isAnswer ? first.victim === victim : first.dealer === dealer);
    const exchange = this.waiting.find((one) => one.isAnswer === isAnswer && isSame(one));
    const known = exchange?.blows.find((one) => one.dealer === dealer && one.victim === victim);
    if (known) {
      known.numbers.push(...numbers);
      if (struck.isCritical) known.struck = struck;
    } else if (exchange) exchange.blows.push(blow);
    else this.waiting.push({ blows: [blow], isAnswer, age: 0 });
  }
}
