/** The pieces that a tween is made of. */
import type { Easing } from './easing';
import { TIME_TOLERANCE } from './scheduler';

/** What `advance` returns while a step needs more time. */
export const RUNNING = -1;

export interface Step {
  /** Called each time the step is reached. */
  begin(): void;
  /** Returns the unused time if the step has ended, else `RUNNING`. */
  advance(dt: number): number;
}

/** `prepare` reads the starting values and returns what sets the values for a share of the way. */
export function timed(seconds: number, ease: Easing, prepare?: () => (share: number) => void): Step {
  let elapsed = 0;
  let apply: ((share: number) => void) | undefined;
  return {
    begin() {
      elapsed = 0;
      apply = prepare?.();
    },
    advance(dt) {
      elapsed += dt;
      const ended = elapsed >= seconds - TIME_TOLERANCE;
      apply?.(ended ? 1 : ease(elapsed / seconds));
      return ended ? Math.max(0, elapsed - seconds) : RUNNING;
    },
  };
}

export function instant(action: (timeLeft: number) => void): Step {
  return {
    begin() {},
    advance(dt) {
      action(dt);
      return dt;
    },
  };
}

/** `isCut` is asked between steps, since a call in the sequence may have stopped it. */
export function sequence(steps: Step[], isCut: () => boolean): Step {
  let index = 0;
  return {
    begin() {
      index = 0;
      steps[0]?.begin();
    },
    advance(dt) {
      let left = dt;
      while (index < steps.length) {
        if (isCut()) return RUNNING;
        left = steps[index].advance(left);
        if (left === RUNNING) return RUNNING;
        steps[++index]?.begin();
      }
      return left;
    },
  };
}

export function parallel(steps: Step[]): Step {
  const ended = steps.map(() => false);
  return {
    begin() {
      ended.fill(false);
      for (const step of steps) step.begin();
    },
    advance(dt) {
      let least = dt;
      for (let i = 0; i < steps.length; i++) {
        if (ended[i]) continue;
        const left = steps[i].advance(dt);
        ended[i] = left !== RUNNING;
        least = Math.min(least, left);
      }
      return least;
    },
  };
}

export function repeated(step: Step, times: number): Step {
  let rounds = 0;
  return {
    begin() {
      rounds = 0;
      step.begin();
    },
    advance(dt) {
      let left = dt;
      while (rounds < times) {
        const before = left;
        left = step.advance(left);
        if (left === RUNNING || ++rounds === times) return left;
        step.begin();
        // An endless round that takes no time runs once a frame.
        if (left === before && times === Number.POSITIVE_INFINITY) return RUNNING;
      }
      return left;
    },
  };
}
