/** Carries a swinging figure from its place up to the one it strikes, and back again. */
import type { Point } from '#engine';
import type { BaseHero } from '../rules/unit/BaseHero';
import { FIGURE_TIMINGS } from '../rules/unit/figureTimings';

/** How long the figure takes to reach its victim before the blow lands, stays there after it, and takes to go back. */
const SECONDS = { out: 0.24, stay: 0.1, back: 0.3 };

export class Lunge {
  /** How much of the way the figure has gone. */
  private share = 0;
  private aim: Point = { x: 0, y: 0 };
  private untilBlow = Number.NEGATIVE_INFINITY;
  private serial = -1;

  constructor(private readonly unit: BaseHero) {}

  /** How far the figure is from its place now. */
  get way(): Point {
    return { x: this.aim.x * this.share, y: this.aim.y * this.share };
  }

  begin() {
    const { animation, serial } = this.unit.figure;
    this.untilBlow = FIGURE_TIMINGS[animation]?.hit ?? 0;
    this.serial = serial;
  }

  /** `aim` is the way from the figure's place to where it would touch its victim. */
  advance(dt: number, aim: Point) {
    this.untilBlow -= dt;
    const isCutShort = this.serial !== this.unit.figure.serial && this.untilBlow > SECONDS.stay;
    if (isCutShort) this.untilBlow = Number.NEGATIVE_INFINITY;
    if (this.untilBlow > 0 && this.untilBlow < SECONDS.out) {
      this.share += (1 - this.share) * (dt / (this.untilBlow + dt));
      this.aim = aim;
    } else if (this.untilBlow < -SECONDS.stay || this.untilBlow > 0) {
      this.share = Math.max(0, this.share - dt / SECONDS.back);
    }
  }
}
