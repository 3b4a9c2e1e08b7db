/** An event that runs by the calendar, and what a player has counted, claimed and bought in its round. */
import { configFile } from '#config/index';
import type { UnlockName } from '#config/unlocks';
import { worthOf } from '#config/worth';
import type { CountById, Rewards } from '#game/data/records';
import { accountRun, dayOf, type EventName, type Run, runOf } from '../core/calendar';
import type { Product } from '../core/Product';
import { refuse } from '../core/Refusal';
import { type Deed, type DeedMark, deedsSince, markDeeds } from './deeds';
import { dueRows } from './dueRows';
import { charge, countOf, grant, sumOf, takeAway } from './goods';
import { sendMail, takeFromMail } from './mail';
import type { Player } from './Player';
import { CLAIMED, ENDED, NOT_REACHED, SOLD_OUT } from './refusals';
import { isUnlocked, requireUnlocked } from './unlocks';

export interface EventPlan {
  /** Its key in `player.rounds`. */
  name: string;
  /** The event's row of `EVENTS`, or the number of the account's first days on which it runs. */
  calendar: EventName | { accountDays: number };
  unlock: UnlockName;
  /** The lists that start anew each day; all others do so each round. */
  daily?: string[];
  /**
   * Goods that are taken away when the event closes, also from unclaimed mail. Those that were bought for money and are
   * left over are paid back in diamonds.
   */
  lapses?: string[];
  /** Empties the feature's own state for a new round. */
  onBegin?(player: Player): void;
  /**
   * What is mailed when the running days end, so that its goods can still be used while rewards are collected. The
   * function has to note it as claimed. `at` is the last moment of the running days.
   */
  leftAtEnd?(player: Player, at: number): Rewards;
  /** What is mailed when it closes: rewards that were reached and not claimed. `at` is its last moment. */
  owed?(player: Player, at: number): Rewards;
}

interface Round {
  number: number;
  startsAt: number;
  closesAt: number;
  isClosed: boolean;
  /** The counters of deeds at the round's start, and at the end of its running days. */
  from: DeedMark;
  until?: DeedMark;
  /** How many of the goods that lapse were bought for money. */
  paidFor: Rewards;
  /** How often each row was taken, by the period's first day and by list. The last round stays for late deliveries. */
  taken: Record<number, Record<string, CountById>>;
}

declare module './Player' {
  interface FeatureState {
    rounds: Record<string, Round | undefined>;
  }
}

interface Moment {
  player: Player;
  now: number;
}

/** A row that can be had `limit` times. */
export interface Offer {
  id: number;
  limit: number;
  goods: Rewards;
}

const LEFT_OVER = {
  title: { en: 'The event has ended', zh: '活动已结束', tw: '活動已結束', id: 'Event telah berakhir' },
  content: {
    en: 'You did not claim these rewards, so we kept them for you.',
    zh: '这是你落下的奖励，我们替你收好了。',
    tw: '這是你漏領的獎勵，我們替你收好了。',
    id: 'Ini tertinggal. Kami sudah menyimpannya untukmu.',
  },
};

/** A keeper names it under `events`; then its rounds begin and close by themselves. */
export class TimedEvent {
  constructor(readonly plan: EventPlan) {}

  run(player: Player, now: number): Run {
    const { calendar } = this.plan;
    return typeof calendar === 'string' ? runOf(calendar, now) : accountRun(player, calendar.accountDays, now);
  }

  /** Whether the event is unlocked, and runs or still lets players collect rewards. */
  isOpen(player: Player, now: number): boolean {
    return this.run(player, now).phase !== 'over' && isUnlocked(player, this.plan.unlock);
  }

  requireOpen({ player, now }: Moment) {
    requireUnlocked(player, this.plan.unlock);
    if (this.run(player, now).phase === 'over') refuse(ENDED);
  }

  /** Refuses the request unless the event still runs, so not on the days for collecting. */
  requireRunning(moment: Moment) {
    this.requireOpen(moment);
    if (this.run(moment.player, moment.now).phase !== 'running') refuse(ENDED);
  }

  /** The deeds done while this round ran; none once it has closed. */
  count(player: Player, deed: Deed, detail?: string | number): number {
    const round = player.rounds[this.plan.name];
    if (!round || round.isClosed) return 0;
    const afterwards = round.until ? deedsSince(player, round.until, deed, detail) : 0;
    return deedsSince(player, round.from, deed, detail) - afterwards;
  }

  /** How often each row of a list was claimed or bought in the period of that time. */
  taken(player: Player, list: string, at: number): CountById {
    if (this.run(player, at).phase === 'over') return {};
    return player.rounds[this.plan.name]?.taken[this.periodOf(player, list, at)]?.[list] ?? {};
  }

  left(player: Player, list: string, { id, limit }: Omit<Offer, 'goods'>, at: number): number {
    return Math.max(0, limit - (this.taken(player, list, at)[id] ?? 0));
  }

  /** Pays a row once, and gives the answer's `rewards`. */
  claim(moment: Moment, list: string, row: { id: number; goods: Rewards; isReached: boolean }): Rewards {
    const { player, now } = moment;
    this.requireOpen(moment);
    if (this.taken(player, list, now)[row.id]) refuse(CLAIMED);
    if (!row.isReached) refuse(NOT_REACHED);
    this.note(player, list, row.id, now);
    return grant(player, row.goods);
  }

  /** Notes a row and all others that are reached as claimed. The caller pays the rows that it returns. */
  claimDue<Row extends { id: number }>(moment: Moment, list: string, id: number, reached: readonly Row[]): Row[] {
    const { player, now } = moment;
    this.requireOpen(moment);
    const due = dueRows(id, reached, this.taken(player, list, now));
    for (const row of due) this.note(player, list, row.id, now);
    return due;
  }

  /** Sells an offer for goods, or gives it away if the price is empty. Returns the answer's `rewards`. */
  sell(moment: Moment, list: string, offer: Offer, price: Rewards): Rewards {
    const { player, now } = moment;
    this.requireOpen(moment);
    if (this.left(player, list, offer, now) === 0) refuse(SOLD_OUT);
    charge(player, price);
    this.note(player, list, offer.id, now);
    return grant(player, offer.goods);
  }

  /** A pack for money. One that was ordered in time is delivered whenever it is paid. */
  pack(list: string, key: string, offer: Offer, alsoCheck?: (atOrder: Moment) => void): Product {
    return {
      key,
      check: ({ player, orderedAt }) => {
        this.requireOpen({ player, now: orderedAt });
        alsoCheck?.({ player, now: orderedAt });
        if (this.left(player, list, offer, orderedAt) === 0) refuse(SOLD_OUT);
      },
      deliver: ({ player, orderedAt }) => {
        this.note(player, list, offer.id, orderedAt);
        const round = this.roundOf(player);
        if (round.isClosed || orderedAt < round.startsAt) return this.afterClose(offer.goods, { isPaid: true });
        if (priceOf(key) > 0) this.notePaid(player, offer.goods);
        return offer.goods;
      },
    };
  }

  /** What these goods become when the round has closed: those that lapse are removed, or refunded if paid for. */
  afterClose(goods: Rewards, { isPaid }: { isPaid: boolean }): Rewards {
    const lasting = Object.fromEntries(Object.entries(goods).filter(([key]) => !this.plan.lapses?.includes(key)));
    return isPaid ? sumOf(lasting, refundFor(this.lapsing(goods))) : lasting;
  }

  /** Notes goods as bought for money: what is left of them at the close is paid back. */
  notePaid(player: Player, goods: Rewards) {
    const round = this.roundOf(player);
    round.paidFor = sumOf(round.paidFor, this.lapsing(goods));
  }

  /** Counts a row as taken once more, with no check: for seeds, and for rules of a feature's own. */
  note(player: Player, list: string, id: number, at: number) {
    const { taken } = this.roundOf(player);
    const period = this.periodOf(player, list, at);
    taken[period] ??= {};
    taken[period][list] ??= {};
    taken[period][list][id] = (taken[period][list][id] ?? 0) + 1;
  }

  /** Ends, closes and begins what is due. Rounds only move on: a clock that is set back opens none twice. */
  settle(player: Player, now: number) {
    const run = this.run(player, now);
    const last = player.rounds[this.plan.name];
    if (last && !last.isClosed && now >= last.closesAt) this.close(player, last, now);
    if (!last || run.number > last.number) this.begin(player, run, last);
    const round = this.roundOf(player);
    if (run.phase === 'collecting' && run.number === round.number && !round.until) this.end(player, round, run, now);
  }

  private begin(player: Player, { number, startsAt, closesAt, phase }: Run, last?: Round) {
    const isClosed = phase === 'over';
    const recent = Object.entries(last?.taken ?? {}).filter(([day]) => Number(day) >= dayOf(last?.startsAt ?? 0));
    const [from, taken] = [isClosed ? {} : markDeeds(player), Object.fromEntries(recent)];
    player.rounds[this.plan.name] = { number, startsAt, closesAt, isClosed, from, paidFor: {}, taken };
    this.plan.onBegin?.(player);
  }

  private end(player: Player, round: Round, { endsAt }: Run, now: number) {
    round.until = markDeeds(player);
    mailLeftOver(player, this.plan.leftAtEnd?.(player, endsAt - 1) ?? {}, endsAt, now);
  }

  private close(player: Player, round: Round, now: number) {
    const { lapses = [], owed } = this.plan;
    const inMail = takeFromMail(player, lapses);
    const leftOf = (key: string) => countOf(player, key) + (inMail[key] ?? 0);
    const unspent = lapses.map((key) => [key, Math.min(leftOf(key), round.paidFor[key] ?? 0)]);
    const rewards = sumOf(owed?.(player, round.closesAt - 1) ?? {}, refundFor(Object.fromEntries(unspent)));
    mailLeftOver(player, rewards, round.closesAt, now);
    for (const key of lapses) takeAway(player, key, countOf(player, key));
    Object.assign(round, { isClosed: true, from: {}, until: undefined, paidFor: {} });
  }

  private lapsing(goods: Rewards): Rewards {
    return Object.fromEntries(Object.entries(goods).filter(([key]) => this.plan.lapses?.includes(key)));
  }

  private periodOf(player: Player, list: string, at: number) {
    return dayOf(this.plan.daily?.includes(list) ? at : this.run(player, at).startsAt);
  }

  private roundOf(player: Player): Round {
    const round = player.rounds[this.plan.name];
    if (!round) throw new Error(`No keeper names the event "${this.plan.name}".`);
    return round;
  }
}

function mailLeftOver(player: Player, rewards: Rewards, at: number, now: number) {
  if (Object.keys(rewards).length > 0) sendMail(player, { ...LEFT_OVER, rewards, at }, now);
}

function refundFor(goods: Rewards): Rewards {
  const diamond = Math.ceil(worthOf(goods));
  return diamond > 0 ? { diamond } : {};
}

export const priceOf = (key: string) =>
  configFile.commodities.find((row) => row.productKey === key)?.commodityPrice ?? 0;
