/** Carries a swinging figure from its place up to the one it strikes, and back again. */
import type { Point } from '#engine';
import type { BaseHero } from '../rules/unit/BaseHero';
import { FIGURE_TIMINGS } from '../rules/unit/figureTimings';

/** It sets out so long before its blow lands, stays so long after it, and takes so long to get back. */
const SECONDS = { out: 0.24, stay: 0.1, back: 0.3 };
/** Whoever has to wait for his turn falls back to this share of the way, and darts in when it comes. */
const WAITING = { share: 0.25, dart: 0.16 };
/** So much later for each friend who strikes the same victim just now: all at once they would be one heap. */
const IN_TURN = { seconds: 0.08, most: 2 };

export class Lunge {
  /** How much of the way the figure has gone. */
  private share = 0;
  private aim: Point = { x: 0, y: 0 };
  private untilBlow = Number.NEGATIVE_INFINITY;
  private serial = -1;
  private delay = 0;
  private isHeld = false;

  constructor(private readonly unit: BaseHero) {}

  /** From the figure's place. */
  get way(): Point {
    return { x: this.aim.x * this.share, y: this.aim.y * this.share };
  }

  get isSettingOut(): boolean {
    return this.untilBlow > 0;
  }

  begin(othersStriking: number) {
    const { animation, serial } = this.unit.figure;
    this.delay = IN_TURN.seconds * Math.min(IN_TURN.most, othersStriking);
    this.untilBlow = (FIGURE_TIMINGS[animation]?.hit ?? 0) + this.delay;
    this.serial = serial;
  }

  /** Until the next drawing: others are seen at their victim first. */
  hold() {
    this.isHeld = this.share > 0;
  }

  /** Its blow is seen now. */
  land() {
    if (this.share > 0) this.untilBlow = Math.max(this.untilBlow, WAITING.dart * (1 - this.share));
  }

  /** `aim` is the way from the figure's place to where it would touch its victim. */
  advance(dt: number, aim: Point) {
    const isWaiting = this.isHeld && this.untilBlow <= 0;
    this.isHeld = false;
    if (isWaiting) {
      this.share = Math.max(Math.min(this.share, WAITING.share), this.share - dt / SECONDS.back);
      this.aim = aim;
      return;
    }
    this.untilBlow -= dt;
    const isCutShort = this.serial !== this.unit.figure.serial && this.untilBlow > SECONDS.stay + this.delay;
    if (isCutShort) this.untilBlow = Number.NEGATIVE_INFINITY;
    if (this.untilBlow > 0 && this.untilBlow < SECONDS.out) {
      this.share += (1 - this.share) * (dt / (this.untilBlow + dt));
      // The blow itself has fallen by now, and the next victim may stand elsewhere.
      if (this.untilBlow > this.delay) this.aim = aim;
    } else if (this.untilBlow < -SECONDS.stay || this.untilBlow > 0) {
      this.share = Math.max(0, this.share - dt / SECONDS.back);
    }
  }
}
