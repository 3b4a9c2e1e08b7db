/** Carries a swinging figure from its place in the file up to the enemy, and back again. */
import { clamp } from '#engine';
import type { BaseHero } from '../rules/unit/BaseHero';
import { FIGURE_TIMINGS } from '../rules/unit/figureTimings';

/** It sets out so long before its blow lands, stays so long after it, and takes so long to get back. */
const SECONDS = { out: 0.2, stay: 0.08, back: 0.26 };
/** The swing itself carries a figure forward by `own`. */
const WAY = { own: 40, least: 0, most: 170 };

export class Lunge {
  /** How far forward the figure is. */
  way = 0;

  private untilBlow = Number.NEGATIVE_INFINITY;
  private serial = -1;
  private furthest = 0;

  constructor(private readonly unit: BaseHero) {}

  begin() {
    const { animation, serial } = this.unit.figure;
    this.untilBlow = FIGURE_TIMINGS[animation]?.hit ?? 0;
    this.serial = serial;
  }

  /** `room` is the way from the figure's place to where it would touch the enemy. */
  advance(dt: number, room: number) {
    this.untilBlow -= dt;
    const isCutShort = this.serial !== this.unit.figure.serial && this.untilBlow > SECONDS.stay;
    if (isCutShort) this.untilBlow = Number.NEGATIVE_INFINITY;
    if (this.untilBlow > 0 && this.untilBlow < SECONDS.out) {
      this.way += (clamp(room - WAY.own, WAY.least, WAY.most) - this.way) * (dt / (this.untilBlow + dt));
      this.furthest = Math.abs(this.way);
    } else if (this.untilBlow < -SECONDS.stay || this.untilBlow > 0) {
      const step = (this.furthest * dt) / SECONDS.back;
      this.way -= clamp(this.way, -step, step);
    }
  }
}
