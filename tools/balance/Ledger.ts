/** What came into the player's purses and left them, by day, goods and request. */
import { idleProduction } from '#config/idle';
import { campaignPosition } from '#game/rules/campaign';
import type { Player } from '#server/player/Player';

export interface Flow {
  day: number;
  goods: string;
  /** The endpoint, or `TIME` for refills and what lapses. */
  source: string;
  earned: number;
  spent: number;
}

export const TIME = 'time';
/** Their amounts triple with a chapter, so they count in hours of the income at that moment. */
const INCOME = ['gold', 'exp'] as const;

export class Ledger {
  readonly flows: Flow[] = [];
  /** How often each endpoint was asked. */
  readonly calls: Record<string, number> = {};
  private readonly byKey = new Map<string, Flow>();
  private last: { goods: Record<string, number>; deeds: Record<string, number> };

  constructor(private readonly player: Player) {
    this.last = this.state();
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
    return { goods: { ...this.player.goods }, deeds: { ...this.player.deeds } };
  }

  private unitOf(key: string) {
    const income = INCOME.find((one) => one === key);
    const { track, map } = campaignPosition(this.player.barrier);
    return income ? idleProduction(track, map)[income] : 1;
  }

  private flowOf(day: number, goods: string, source: string): Flow {
    const key = `${day} ${goods} ${source}`;
    const flow = this.byKey.get(key) ?? { day, goods, source, earned: 0, spent: 0 };
    if (!this.byKey.has(key)) {
      this.byKey.set(key, flow);
      this.flows.push(flow);
    }
    return flow;
  }
}
