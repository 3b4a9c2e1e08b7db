/** Where and how a moving part of the scenery stands at a time. The art draws its still pictures by the same rule. */
import type { Motion, Moving } from './sceneryData';

/** A rising part fades in over the first sixth of its way and out over the last third. */
const FADE_IN = 1 / 6;
const FADE_OUT = 1 / 3;

/** How a moving part stands. The same object is filled again and again, so that a frame allocates nothing. */
export class Pose {
  x = 0;
  y = 0;
  turn = 0;
  scale = 1;
  /** The opacity, from 0 to 1. */
  seen = 1;
  content = '';

  set({ x, y, content, motion, track }: Moving, seconds: number): this {
    const { turn = 0, sway, bob, drift, rise, blink, phase = 0 } = motion;
    this.x = drift && track ? wrap(x + drift * seconds, track[0], track[1] - track[0]) : x;
    this.y = y + wave(bob, seconds, phase);
    this.turn = turn * seconds + wave(sway, seconds, phase);
    this.scale = 1;
    this.seen = 1;
    this.content = content;
    if (rise) this.rise(x, y, rise, (seconds / rise.seconds + phase) % 1);
    if (blink) {
      const count = blink.frames.length + 1;
      const frame = Math.floor(seconds / blink.seconds + phase * count) % count;
      if (frame > 0) this.content = blink.frames[frame - 1];
    }
    return this;
  }

  private rise(x: number, y: number, { path, grow }: NonNullable<Motion['rise']>, share: number) {
    const steps = share * (path.length - 1);
    const step = Math.floor(steps);
    this.x = x + between(path[step][0], path[step + 1][0], steps - step);
    this.y = y + between(path[step][1], path[step + 1][1], steps - step);
    this.scale = grow ? between(grow[0], grow[1], share) : 1;
    this.seen = Math.min(1, share / FADE_IN, (1 - share) / FADE_OUT);
  }
}

/** Moves the value by whole lengths until it lies in the stretch that begins at `from`. */
export const wrap = (value: number, from: number, length: number) =>
  value - Math.floor((value - from) / length) * length;

const between = (from: number, to: number, share: number) => from + (to - from) * share;

const wave = (swing: Motion['bob'], seconds: number, phase: number) =>
  swing ? swing[0] * Math.sin((seconds / swing[1] + phase) * Math.PI * 2) : 0;

/** All pictures that a part ever shows, each listed once. */
export const contentsOf = ({ content, motion }: Pick<Moving, 'content' | 'motion'>) =>
  [...new Set([content, ...(motion.blink?.frames ?? [])])].filter(Boolean);
