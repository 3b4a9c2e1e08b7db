/** A unit's delayed calls and slides, counted in the fight's steps. */
import { toSteps } from '../constants';

export class Action {
  isRunning = true;

  constructor(
    readonly begin: number,
    readonly end: number,
    readonly done: () => void,
    readonly progress?: (share: number) => void,
  ) {}

  stop(): void {
    this.isRunning = false;
  }
}

export class Actions {
  private list: Action[] = [];

  constructor(private readonly clock: { readonly now: number }) {}

  /** Never calls back within the same step. `progress` gets the share of the time gone, the last time 1. */
  after(seconds: number, done: () => void, progress?: (share: number) => void): Action {
    const { now } = this.clock;
    const action = new Action(now, now + Math.max(1, toSteps(seconds)), done, progress);
    this.list.push(action);
    return action;
  }

  step(): void {
    const { list } = this;
    const { now } = this.clock;
    let kept = 0;
    for (const action of list) {
      if (action.isRunning) action.progress?.((now - action.begin) / (action.end - action.begin));
      if (action.isRunning && now >= action.end) {
        action.stop();
        action.done();
      }
      if (action.isRunning) list[kept++] = action;
    }
    // Setting the length costs time even if it stays the same, and most units wait for nothing in most steps.
    if (kept < list.length) list.length = kept;
  }

  stopAll(): void {
    for (const action of this.list) action.stop();
  }
}
