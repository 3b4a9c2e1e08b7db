/** Game time: advances timers and tweens in the order in which they were started. */
import { reportError } from '../core/errors';
import type { Node } from '../core/Node';

/** Sums of frame times may fall short of a duration by this much. */
export const TIME_TOLERANCE = 1e-9;

export abstract class Job {
  done = false;
  /** Set for a job that was added during this frame: the part of the frame that is left for it. */
  headStart: number | undefined;
  /** Whether it changes a scale. */
  scales = false;

  abstract readonly kind: 'timer' | 'tween';
  /** The node that the job ends with, if any. */
  abstract readonly node: Node | null;
  abstract get isOrphaned(): boolean;
  abstract get isFrozen(): boolean;
  abstract advance(dt: number): void;

  get waitsForFrame() {
    return false;
  }
}

const jobs: Job[] = [];
let inFrame = false;
let budget = 0;
let leftover = 0;

export const scheduler = {
  add(job: Job) {
    if (inFrame) job.headStart = job.waitsForFrame ? 0 : leftover;
    jobs.push(job);
  },

  /** Runs a job's callback. Jobs that it adds begin `timeLeft` before the end of the frame, so chains lose no time. */
  fire(job: Job, callback: (dt: number) => void, owner: unknown, dt: number, timeLeft: number) {
    // A job that used no time passes none on, or a chain of such jobs would never leave the frame.
    leftover = timeLeft < budget ? Math.max(0, timeLeft) : 0;
    try {
      callback.call(owner, dt);
    } catch (error) {
      reportError(error, `A ${job.kind} callback`, job.node);
    }
    leftover = 0;
  },

  beginFrame() {
    inFrame = true;
  },

  advance(dt: number) {
    for (let i = 0; i < jobs.length; i++) {
      const job = jobs[i];
      budget = job.headStart ?? dt;
      const waits = job.headStart === 0;
      job.headStart = undefined;
      if (job.isOrphaned) job.done = true;
      if (job.done || waits || job.isFrozen) continue;
      try {
        job.advance(budget);
      } catch (error) {
        job.done = true;
        reportError(error, `A ${job.kind}`, job.node);
      }
    }
    inFrame = false;
    let kept = 0;
    for (let i = 0; i < jobs.length; i++) if (!jobs[i].done) jobs[kept++] = jobs[i];
    if (kept < jobs.length) jobs.length = kept;
  },

  stopWhere(matches: (job: Job) => boolean) {
    for (const job of jobs) if (matches(job)) job.done = true;
  },

  stopTweensOf(node: Node) {
    scheduler.stopWhere((job) => job.kind === 'tween' && job.node === node);
  },

  isScaling(node: Node) {
    return jobs.some((job) => job.scales && job.node === node && !job.done);
  },

  clear() {
    jobs.length = 0;
  },

  get jobCount() {
    return jobs.length;
  },

  /** The timers and tweens that are running, by their nodes: for tests that look for forgotten ones. */
  get running() {
    const running = jobs.filter((job) => !job.done && !job.isOrphaned && !job.isFrozen);
    return running.map(({ kind, node }) => `${kind} of ${node?.path ?? 'no node'}`);
  },
};
