/**
 * The ordinary attacks, one for each way to carry a weapon. The figure winds up, strikes within three frames, holds the
 * pose, and swings a little too far on its way back. Melee blows land after 0.3 s, shots leave after 0.13 s. On the way
 * back a weapon passes behind the head, never over the face.
 */
import type { Hold, Move, Movement, Rig } from '../types';
import { act } from './stance';
import { track, within } from './time';

export const blows: Record<Hold, Movement> = {
  swing: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      x: k(0.17, -22, 0.24, -26, 0.3, 54, 'in', 0.38, 58, 0.64, 0),
      up: k(0.24, 0, 0.27, 10, 'out', 0.3, 0, 'in'),
      squash: k(0.17, 0.1, 0.24, 0.12, 0.285, -0.16, 0.31, 0.15, 'out', 0.4, 0.1, 0.5, -0.05, 0.64, 0),
      lean: k(0.17, -18, 0.24, -21, 0.3, 20, 'in', 0.39, 23, 0.56, -5, 0.7, 0),
      chin: k(0.17, 8, 0.24, 10, 0.3, -8, 'in', 0.4, -8, 0.56, 3, 0.7, 0),
      stride: k(0.17, 8, 0.24, 10, 0.3, 38, 'in', 0.4, 38, 0.6, 0),
      arm: k(0.16, 106, 'out', 0.24, 116, 0.3, 246, 'in', 0.38, 254, 0.57, -16, 0.7, 0),
      weapon: k(0.16, -38, 'out', 0.24, -50, 0.3, 132, 'in', 0.34, 146, 'out', 0.39, 138, 0.57, -20, 0.7, 0),
      far: k(0.17, -30, 0.24, -34, 0.3, 36, 'in', 0.4, 36, 0.6, -6, 0.7, 0),
      long: k(0.24, 0, 0.28, 0.34, 'in', 0.31, 0.1, 0.34, 0),
      smear: within(t, 0.285, 0.33),
      rear: within(t, 0.42, 0.6),
      eyes: within(t, 0.3, 0.4) ? 'shut' : 'eyes',
    });
  },
  staff: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      x: k(0.07, -12, 0.13, 22, 'out', 0.32, 18, 0.58, 0),
      up: k(0.07, 0, 0.17, 16, 'out', 0.26, 0, 'in'),
      squash: k(0.07, 0.12, 0.13, -0.12, 'out', 0.25, -0.03, 0.29, 0.1, 'out', 0.42, -0.02, 0.54, 0),
      lean: k(0.07, -13, 0.13, 15, 'out', 0.34, 9, 0.56, -4, 0.7, 0),
      chin: k(0.07, 6, 0.13, -6, 'out', 0.34, -4, 0.56, 2, 0.7, 0),
      stride: k(0.07, 0, 0.13, 22, 'out', 0.34, 16, 0.56, 0),
      arm: k(0.06, 16, 0.13, -112, 'out', 0.34, -104, 0.55, 12, 0.7, 0),
      weapon: k(0.06, -20, 0.12, 96, 'out', 0.17, 80, 0.34, 84, 0.55, -14, 0.7, 0),
      far: k(0.07, -16, 0.13, 56, 'out', 0.34, 44, 0.56, -8, 0.7, 0),
      long: k(0.07, 0, 0.12, 0.2, 'in', 0.17, 0),
      rear: within(t, 0.38, 0.6),
      eyes: within(t, 0.15, 0.28) ? 'shut' : 'eyes',
    });
  },
  /** Guns: the figure takes aim with its whole body, and the shot throws it back. */
  aim: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      x: k(0.08, 10, 0.12, 11, 0.17, -32, 'out', 0.34, -28, 0.6, 0),
      up: k(0.12, 0, 0.17, 9, 'out', 0.23, 0, 'in'),
      squash: k(0.08, 0.1, 0.12, 0.1, 0.16, -0.1, 'out', 0.24, 0.09, 0.4, -0.02, 0.54, 0),
      lean: k(0.08, 9, 0.12, 9, 0.17, -18, 'out', 0.32, -12, 0.52, 3, 0.7, 0),
      chin: k(0.08, 4, 0.12, 4, 0.17, 6, 0.34, 6, 0.52, -2, 0.7, 0),
      stride: k(0.12, 0, 0.17, -20, 'out', 0.34, -16, 0.56, 0),
      arm: k(0.08, -8, 0.12, -8, 0.16, 40, 'out', 0.36, 12, 0.56, -4, 0.7, 0),
      weapon: k(0.08, 6, 0.12, 6, 0.17, -4, 'out', 0.3, 6, 0.42, 3, 0.56, 0),
      far: k(0.12, -10, 0.17, 22, 'out', 0.36, 6, 0.7, 0),
      long: k(0.12, 0, 0.14, rig.springs ?? -0.2, 'out', 0.2, (rig.springs ?? -0.2) * 0.7, 0.36, 0),
      eyes: within(t, 0.13, 0.28) ? 'shut' : 'eyes',
    });
  },
  /** Bows: after the shot the hand takes another arrow from behind the shoulder. */
  bow: (rig) => (t) => {
    const k = track(t);
    const drawn = within(t, 0.04, 0.13);
    const gone = within(t, 0.13, 0.56);
    return act(rig, {
      x: k(0.09, -12, 0.12, -12, 0.17, 8, 'out', 0.4, 0),
      squash: k(0.09, 0.06, 0.12, 0.07, 0.17, -0.07, 'out', 0.3, 0.03, 0.42, 0),
      lean: k(0.08, -13, 'out', 0.12, -14, 0.17, 8, 'out', 0.34, 0, 0.46, -6, 0.7, 0),
      chin: k(0.08, 10, 0.12, 11, 0.18, -6, 'out', 0.36, 0, 0.46, -5, 0.58, 4, 0.7, 0),
      stride: k(0.09, 12, 0.13, 12, 0.4, 0),
      arm: k(0.08, -54, 'out', 0.12, -50, 0.17, 74, 'out', 0.3, 100, 0.42, 176, 0.47, 170, 0.57, -14, 0.7, 0),
      weapon: k(0.07, 48, 'out', 0.13, 48, 0.16, 62, 'out', 0.21, 42, 0.27, 52, 0.36, 46, 0.56, 0),
      far: k(0.08, -36, 'out', 0.13, -38, 0.34, -30, 0.56, 0),
      show: drawn ? { string: 'drawn' } : gone ? { string: 'slack', arrow: '' } : {},
      bones: { arrow: { y: drawn ? 26 : 0 } },
      eyes: within(t, 0.15, 0.24) ? 'shut' : 'eyes',
    });
  },
  hug: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      x: k(0.06, -8, 0.13, 14, 'out', 0.34, 10, 0.6, 0),
      up: k(0.06, 0, 0.16, 24, 'out', 0.27, 0, 'in'),
      squash: k(0.06, 0.12, 0.13, -0.12, 'out', 0.26, -0.04, 0.3, 0.11, 'out', 0.42, -0.03, 0.56, 0),
      lean: k(0.06, 9, 0.13, -11, 'out', 0.34, -7, 0.54, 3, 0.7, 0),
      chin: k(0.06, 8, 0.13, -8, 'out', 0.34, -5, 0.54, 3, 0.7, 0),
      arm: k(0.06, 22, 0.13, -12, 'out', 0.34, -8, 0.54, 4, 0.7, 0),
      weapon: k(0.06, -12, 0.12, 30, 'out', 0.19, 12, 0.26, 24, 0.36, 18, 0.6, 0),
      far: k(0.06, 20, 0.13, -52, 'out', 0.19, -14, 0.26, -44, 0.36, -34, 0.6, 0),
      long: k(0.06, 0, 0.13, 0.16, 'out', 0.3, 0),
      eyes: within(t, 0.13, 0.36) ? 'happy' : 'eyes',
    });
  },
};

/** Creatures without arms leap at the enemy and bounce off, `far` ahead and `high` above the ground. */
export const pounce =
  (rig: Rig, at: number, length: number, far: number, high: number): Move =>
  (t) => {
    const k = track(t);
    const s = at / 0.3;
    const fly = rig.type === 'flyer';
    return act(rig, {
      x: k(0.17 * s, -26, 0.2 * s, -28, at, far, 'in', at + 0.07, far + 4, at + 0.28, far * 0.3, length - 0.04, 0),
      up: fly
        ? k(0.2 * s, high * 0.6, at, -6, 'in', at + 0.06, -4, at + 0.25, 20, length, 0)
        : k(
            0.19 * s,
            0,
            0.25 * s,
            high,
            'out',
            at,
            high * 0.12,
            'in',
            at + 0.06,
            high * 0.12,
            at + 0.15,
            high * 0.4,
            'out',
            at + 0.27,
            0,
            'in',
          ),
      squash: k(
        0.15 * s,
        0.24,
        'out',
        0.2 * s,
        0.26,
        0.25 * s,
        -0.24,
        at,
        -0.16,
        at + 0.03,
        0.2,
        'out',
        at + 0.08,
        0.14,
        at + 0.2,
        -0.08,
        at + 0.3,
        0.14,
        length - 0.1,
        -0.03,
        length,
        0,
      ),
      turn: k(0.18 * s, -12, 0.21 * s, -13, at, 20, 'in', at + 0.08, 12, at + 0.24, -5, length - 0.05, 0),
      near: k(0.2 * s, 0, at, 34, at + 0.27, 0),
      distant: k(0.2 * s, 0, at, 20, at + 0.27, 0),
      flap: fly
        ? k(0.1 * s, 40, 0.2 * s, -30, at, 46, at + 0.1, -30, at + 0.2, 34, at + 0.3, -20, length, 0)
        : k(0.2 * s, -20, at, 50, 'in', length, 0),
      jaw: k(0.18 * s, 54, 'out', at - 0.04, 62, at, -4, 'in', at + 0.09, -4, at + 0.16, 20, 'out', at + 0.3, 0),
      eyes: within(t, at + 0.01, at + 0.12) ? 'shut' : 'eyes',
    });
  };

/** Creatures that spit lean back, puff up and shoot. */
export const spit =
  (rig: Rig, at: number, size = 1): Move =>
  (t) => {
    const k = track(t);
    return act(rig, {
      x: k(at * 0.75, -14 * size, at, 14, 'out', at + 0.08, -20 * size, 'out', at + 0.3, 0),
      up: k(at, 0, at + 0.08, 12 * size, 'out', at + 0.16, 0, 'in'),
      squash: k(at * 0.75, 0.2 * size, at, -0.16 * size, 'out', at + 0.17, 0.12, at + 0.3, -0.04, at + 0.42, 0),
      turn: k(at * 0.75, -12, at, 12, 'out', at + 0.16, -6, at + 0.36, 0),
      flap: k(at * 0.75, -40, at, 50, 'out', at + 0.3, 0),
      eyes: within(t, at, at + 0.16) ? 'shut' : 'eyes',
    });
  };
