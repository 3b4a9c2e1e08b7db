/** The animation that a unit shows. The rules get the moment of a hit from it, and the drawing follows it. */
import { STEP_SECONDS } from '../constants';
import { type Action, Actions } from './Actions';
import { type AnimationName, FIGURE_REACH, FIGURE_TIMINGS } from './figureTimings';

/** Called at the moments of an animation, unless another one has replaced it before. */
export interface Cues {
  hit?(): void;
  fire?(): void;
  complete?(): void;
}

export class Figure {
  animation: AnimationName = 'init';
  /** Counts the animations begun, so that a watcher notices the same one begun again. */
  serial = 0;

  private readonly cues: Actions;
  private blow?: Action;

  constructor(private readonly clock: { readonly now: number }) {
    this.cues = new Actions(clock);
  }

  /** Returns false, and changes nothing, if the animation plays already or the unit has fallen. */
  play(animation: AnimationName, { hit, fire, complete }: Cues = {}): boolean {
    if (this.animation === animation || this.animation === 'die') return false;
    this.animation = animation;
    this.serial++;
    this.cues.stopAll();
    const timing = FIGURE_TIMINGS[animation];
    this.blow = hit && timing?.hit ? this.cues.after(timing.hit, hit) : undefined;
    if (fire && timing?.fire) this.cues.after(timing.fire, fire);
    if (complete && timing) this.cues.after(timing.seconds, complete);
    return true;
  }

  step(): void {
    this.cues.step();
  }

  /** How far the weapon is out: 0 at rest, 1 as a blow lands. */
  get thrust(): number {
    if (!this.blow) return 0;
    const { blowSeconds } = FIGURE_REACH;
    const sinceHit = (this.clock.now - this.blow.end) * STEP_SECONDS;
    return Math.max(0, 1 - Math.max(-sinceHit, sinceHit - blowSeconds, 0) / blowSeconds);
  }
}
