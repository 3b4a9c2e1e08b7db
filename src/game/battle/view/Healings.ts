/** Tells whether a healing begins or goes on. Only its beginning has a sound: one each second would drown all else. */
import type { BaseHero } from '../rules/unit/BaseHero';

/** A unit that was healed less than this many seconds ago still counts as being healed. */
const PAUSE = 1.6;

export class Healings {
  private readonly last = new WeakMap<BaseHero, number>();

  /** To be called at each healing. `now` counts the seconds of the fight. */
  begins(unit: BaseHero, now: number): boolean {
    const last = this.last.get(unit) ?? Number.NEGATIVE_INFINITY;
    this.last.set(unit, now);
    return now - last >= PAUSE;
  }
}
