/** What came into the player's purses and left them, and the time that it took: by day and activity. */
import { hourlyIncome } from '#server/player/idleIncome';
import type { Player } from '#server/player/Player';
import type { Effort } from './habits';

export interface Flow {
  day: number;
  goods: string;
  /** The endpoint, or `PASSING_TIME` for refills and what lapses. */
  source: string;
  activity: string;
  earned: number;
  spent: number;
}

export interface Pastime extends Effort {
  day: number;
  activity: string;
}

export const PASSING_TIME = 'time';
/** Goods that are counted in hours of the present income, since the amounts triple with each chapter. */
const INCOME = ['gold', 'exp'] as const;

export class Ledger {
  readonly flows: Flow[] = [];
  readonly pastimes: Pastime[] = [];
  /** How often each endpoint was asked. */
  readonly calls: Record<string, number> = {};
  /** What the player is doing: campaign stages, unless a habit is named. */
  activity = 'campaign';
  private readonly byKey = new Map<string, Flow>();
  private last: { goods: Record<string, number>; deeds: Record<string, number> };

  constructor(private readonly player: Player) {
    this.last = this.state();
  }

  noteEffort(day: number, { taps, seconds }: Effort) {
    const { activity } = this;
    let pastime = this.pastimes.findLast((one) => one.day === day && one.activity === activity);
    if (!pastime) {
      pastime = { day, activity, taps: 0, seconds: 0 };
      this.pastimes.push(pastime);
    }
    pastime.taps += taps;
    pastime.seconds += seconds;
  }

  /** Books all that has changed since the last time. */
  note(day: number, source: string) {
    this.calls[source] = (this.calls[source] ?? 0) + 1;
    const { goods, deeds } = this.last;
    const now = this.state();
    for (const key of Object.keys(now.goods)) {
      const change = now.goods[key] - (goods[key] ?? 0);
      const paid = (now.deeds[`spend:${key}`] ?? 0) - (deeds[`spend:${key}`] ?? 0);
      if (change === 0 && paid === 0) continue;
      const flow = this.flowOf(day, key, source);
      const unit = this.unitOf(key);
      flow.earned += Math.max(0, change + paid) / unit;
      flow.spent += (paid + Math.max(0, -change - paid)) / unit;
    }
    this.last = now;
  }

  private state() {
    // A new hero counts as the first of its cards.
    const cards = this.player.heroes.map(({ uuid, card }) => [`hero_${uuid}`, card + 1]);
    return { goods: { ...this.player.goods, ...Object.fromEntries(cards) }, deeds: { ...this.player.deeds } };
  }

  private unitOf(key: string) {
    const income = INCOME.find((one) => one === key);
    return income ? hourlyIncome(this.player)[income] : 1;
  }

  private flowOf(day: number, goods: string, source: string): Flow {
    const { activity } = this;
    const key = `${day} ${goods} ${source} ${activity}`;
    const flow = this.byKey.get(key) ?? { day, goods, source, activity, earned: 0, spent: 0 };
    if (!this.byKey.has(key)) {
      this.byKey.set(key, flow);
      this.flows.push(flow);
    }
    return flow;
  }
}
