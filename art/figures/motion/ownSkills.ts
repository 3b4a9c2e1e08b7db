/**
 * The skills of single figures, named by `skill` in their recipe. Blows land and shots leave at the same times as in
 * the shared skills.
 */
import type { Movement } from '../types';
import { halfTurns } from './skills';
import { act, stiff } from './stance';
import { shiver, track, wave, within } from './time';

export const ownSkills: Record<string, Movement> = {
  /** Crumb spins through the air like pizza dough, and strikes on landing. */
  pizza: (rig) => (t) => {
    const k = track(t);
    const flat = k(0.2, 0, 0.3, 1, 'out', 0.48, 1, 0.56, 0, 'in');
    const rounds = k(0.16, 0, 0.56, 6, 'line');
    return act(rig, {
      x: k(0.16, -16, 0.58, 56, 0.8, 54, 1.06, 0),
      up: k(0.16, 0, 0.36, 150, 'out', 0.58, 0, 'in'),
      spin: halfTurns(rounds) * (1 + flat * 0.2),
      turn: flat * Math.sin(t * 34) * 11,
      squash:
        k(0.12, 0.2, 'out', 0.17, 0.2, 0.24, -0.14) +
        flat * 0.6 +
        k(0.17, 0, 0.24, 0.02, 0.54, 0.02, 0.61, 0.36, 'out', 0.78, 0.2, 0.92, 0.1, 1.04, 0.14),
      lean: k(0.5, 0, 0.58, 22, 'in', 0.8, 20, 1, -4, 1.15, 0),
      stride: k(0.2, 0, 0.3, 30, 0.58, 36, 0.82, 32, 1.04, 0),
      arm: k(0.12, 60, 0.3, 50, 0.48, 90, 0.58, 248, 'in', 0.82, 248, 1.03, -12, 1.15, 0),
      weapon: k(0.12, -40, 0.3, -64, 0.48, -64, 0.58, 126, 'in', 0.63, 142, 'out', 0.82, 132, 1.03, -16, 1.15, 0),
      far: k(0.3, -60, 0.5, -60, 0.6, 30, 0.84, 28, 1.1, 0),
      long: k(0.5, 0, 0.56, 0.4, 'in', 0.62, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.86, 1.06),
      eyes: within(t, 0.16, 0.54) ? 'happy' : within(t, 0.58, 0.7) ? 'shut' : 'eyes',
    });
  },
  /** The recoil of Granny's shot throws her over backwards. She lands sitting, and stands up again. */
  backfire: (rig) => (t) => {
    const k = track(t);
    const strain = shiver(t, 0.14, 0.55, 3, 16);
    const sit = k(0.84, 0, 0.88, 1, 'out', 0.98, 1, 1.08, 0);
    return act(rig, {
      x: strain + k(0.5, 12, 0.55, 14, 0.86, -132, 'line', 0.98, -130, 1.12, 0),
      up: k(0.55, 0, 0.69, 120, 'out', 0.86, 0, 'in', 1, 0, 1.05, 26, 'out', 1.11, 0, 'in'),
      turn: k(0.55, 0, 0.86, -372, 'line', 0.9, -360, 1.15, -360),
      squash: k(
        0.16,
        0.14,
        0.5,
        0.22,
        0.54,
        0.23,
        0.59,
        -0.14,
        'out',
        0.84,
        -0.08,
        0.88,
        0.26,
        'out',
        0.97,
        0.16,
        1.04,
        -0.06,
        1.12,
        0.04,
        1.15,
        0,
      ),
      lean: k(0.5, -8, 0.57, 8, 'out', 0.66, -8, 0.9, -6, 1.1, 0),
      chin: k(0.2, 8, 0.5, 12, 0.7, 0, 0.88, 12, 0.96, 0),
      near: k(0.56, 0, 0.66, -40, 0.84, -50, 0.98, -50, 1.08, 0) - sit * 30,
      distant: k(0.56, 0, 0.66, -60, 0.98, -60, 1.08, 0) - sit * 24,
      arm: k(0.2, -8, 0.54, -8, 0.62, 60, 'out', 0.86, 40, 1.06, 0),
      weapon: strain * 1.4 + k(0.2, 6, 0.54, 4, 0.62, 0, 'out', 0.88, -8, 1.08, 0),
      far: k(0.56, 0, 0.66, -60, 'out', 0.86, -80, 1.08, 0),
      long: k(0.54, 0, 0.57, -0.3, 'out', 0.7, 0),
      eyes: within(t, 0.14, 0.46) || within(t, 0.57, 0.94) ? 'shut' : within(t, 0.94, 1.12) ? 'happy' : 'eyes',
    });
  },
  /** Captain Cluck scratches the ground, flaps, and pecks three times, the last time hardest. */
  peck: (rig) => (t) => {
    const k = track(t);
    const peck = k(
      0.26,
      0,
      0.32,
      1,
      'in',
      0.37,
      0.1,
      0.42,
      1,
      'in',
      0.47,
      -0.4,
      0.52,
      -0.5,
      0.58,
      1.7,
      'in',
      0.74,
      1.6,
      0.94,
      0,
    );
    const scratch = k(0.05, 1, 0.11, -1, 'in', 0.17, 1, 0.23, -1, 'in', 0.28, 0);
    return act(rig, {
      x: k(0.22, -18, 0.3, 0, 0.52, 4, 0.58, 58, 'in', 0.76, 58, 1.06, 0),
      up: k(0.48, 0, 0.53, 34, 'out', 0.58, 0, 'in'),
      squash: k(0.2, 0.06, 0.3, 0.04, 0.5, -0.06, 0.54, -0.1, 0.61, 0.2, 'out', 0.78, 0.08, 0.94, -0.04, 1.04, 0),
      lean: 17 * peck - k(0.2, 4, 0.3, 0),
      chin: 13 * peck,
      near: scratch * 44 + k(0.5, 0, 0.58, 34, 0.78, 30, 1.04, 0),
      distant: k(0.5, 0, 0.58, -34, 0.78, -30, 1.04, 0),
      arm: k(0.1, 70, 0.16, 20, 0.22, 80, 0.3, 40, 0.5, 120, 0.58, 240, 'in', 0.78, 242, 1.02, -10, 1.15, 0),
      weapon: k(0.1, -30, 0.5, -50, 0.58, 122, 'in', 0.63, 132, 0.8, 126, 1.02, -14, 1.15, 0),
      far: k(0.1, -70, 0.16, -10, 0.22, -70, 0.3, -10, 0.36, -60, 0.42, -10, 0.5, -80, 0.58, 20, 0.8, 16, 1.1, 0),
      long: k(0.52, 0, 0.57, 0.34, 'in', 0.62, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.82, 1.05),
      bones: { back: { turn: shiver(t, 0.04, 0.5, 22, 8) } },
      eyes: within(t, 0.3, 0.34) || within(t, 0.4, 0.45) || within(t, 0.57, 0.7) ? 'shut' : 'eyes',
    });
  },
  /** Doctor Bubbles floats up as if under water, paddling, until the heavy diving suit pulls him down. */
  dive: (rig) => (t) => {
    const k = track(t);
    const float = k(0.1, 0, 0.42, 1, 'out', 0.6, 1, 0.76, 0, 'in');
    const paddle = wave(t, 0.2) * float;
    return act(rig, {
      x: k(0.3, -22, 0.5, -26, 0.56, 30, 'out', 0.76, 34, 0.96, 30, 1.12, 0),
      up: float * 96 + wave(t, 0.3) * 5 * float,
      turn: k(0.1, 0, 0.4, 46, 0.54, 52, 0.6, 40, 0.76, 74, 'in', 0.84, 74, 1, 0),
      squash: k(0.1, 0.14, 0.24, -0.08, 0.5, -0.04, 0.74, -0.1, 0.79, 0.16, 'out', 0.94, 0, 1.02, -0.06, 1.12, 0),
      near: 20 * float + paddle * 34,
      distant: 10 * float - paddle * 34,
      chin: k(0.4, -30, 0.6, -30, 0.76, -6, 1, 0),
      arm: k(0.3, 60, 0.5, 96, 0.56, -104, 'out', 0.78, -90, 0.98, 0),
      weapon: k(0.3, 10, 0.5, 16, 0.56, 94, 'out', 0.76, 86, 1, -6, 1.12, 0),
      far: -50 * float + paddle * 40,
      rear: within(t, 0.84, 1.02),
      eyes: within(t, 0.2, 0.5) ? 'happy' : within(t, 0.74, 0.98) ? 'dizzy' : 'eyes',
    });
  },
  /** Marina rides her shield at the enemies like a surfboard. */
  surf: (rig) => (t) => {
    const k = track(t);
    const ride = k(0.14, 0, 0.24, 1, 0.74, 1, 0.9, 0);
    const board = within(t, 0.16, 0.84);
    const x = k(0.14, -40, 0.24, -46, 0.56, 62, 'in', 0.72, 74, 1.1, 0);
    const up =
      26 * ride +
      k(0.14, 0, 0.2, 26, 'out', 0.26, 0, 'in', 0.34, 16, 0.42, 0, 0.5, 24, 0.58, 0, 'in') +
      k(0.74, 0, 0.82, 34, 'out', 0.92, 0, 'in');
    return act(rig, {
      x,
      up,
      turn: k(0.2, 0, 0.3, -16, 0.42, -6, 0.5, -18, 0.58, 8, 'in', 0.74, 4, 0.9, 0),
      squash: k(
        0.1,
        0.14,
        0.2,
        -0.1,
        0.28,
        0.1,
        0.4,
        0.02,
        0.48,
        0.08,
        0.56,
        -0.08,
        0.61,
        0.14,
        'out',
        0.76,
        0,
        0.94,
        0.12,
        1.04,
        0,
      ),
      stride: ride * 26,
      lean: k(0.3, 4, 0.5, -10, 0.58, 14, 'in', 0.76, 10, 1, 0),
      chin: k(0.3, -6, 0.58, -8, 1, 0),
      arm: k(0.2, 60, 0.5, 116, 0.58, 232, 'in', 0.76, 236, 1.02, -8, 1.15, 0),
      weapon: k(0.2, 0, 0.5, -30, 0.58, 114, 'in', 0.63, 124, 0.78, 118, 1.02, -12, 1.15, 0),
      far: -96 * ride,
      long: k(0.52, 0, 0.57, 0.3, 'in', 0.62, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.82, 1.04),
      eyes: within(t, 0.22, 0.52) ? 'happy' : 'eyes',
      ...(board && {
        bones: {
          crusader_shield01: {
            free: {
              x: x + 4,
              y: -12 - Math.max(0, up - 26),
              turn: 90 + k(0.24, 0, 0.3, -12, 0.42, -4, 0.5, -14, 0.58, 6, 0.74, 0),
              sx: 0.34,
              sy: 1.15,
            },
          },
        },
      }),
    });
  },
  /** Ribbit puffs himself up; his croak throws the hat into the air, and he catches a fly. */
  croak: (rig) => (t) => {
    const k = track(t);
    const puff = k(
      0.1,
      0,
      0.2,
      0.5,
      0.28,
      0.4,
      0.38,
      0.85,
      0.44,
      0.75,
      0.53,
      1.15,
      0.57,
      -0.3,
      'out',
      0.68,
      0.1,
      0.8,
      0,
    );
    const tongue = k(0.54, 0, 0.58, 1, 'out', 0.7, 1, 0.76, 0, 'in');
    const hat = k(0.54, 0, 0.74, 120, 'out', 0.94, -4, 'in', 1, 8, 1.05, 0);
    return act(rig, {
      x: k(0.5, -14, 0.57, 18, 'out', 0.76, 10, 1, 0),
      up: k(0.55, 0, 0.63, 20, 'out', 0.71, 0, 'in'),
      squash: -puff * 0.05 + k(0.9, 0, 0.95, 0.1, 'out', 1.08, 0),
      lean: k(0.5, -8, 0.57, 14, 'out', 0.78, 8, 1, 0),
      chin: k(0.5, -10, 0.57, 7, 'out', 0.76, 5, 0.9, -6, 1.04, 0),
      arm: k(0.5, 20, 0.56, -110, 'out', 0.78, -100, 1.03, 6, 1.15, 0),
      weapon: k(0.5, 0, 0.55, 84, 'out', 0.78, 78, 1.03, -10, 1.15, 0),
      far: k(0.5, -60, 0.57, 20, 'out', 0.8, 0),
      rear: within(t, 0.86, 1.06),
      bones: {
        body: { sx: 1 + puff * 0.34, sy: 1 + puff * 0.12 },
        head: { sx: 1 / (1 + puff * 0.12) },
        hat: { y: -hat, turn: k(0.54, 0, 0.74, -24, 0.96, 0) },
        prop: { sx: 0.05 + tongue },
      },
      show: tongue > 0.02 ? { prop: 'tongue' } : {},
      eyes: within(t, 0.3, 0.53) ? 'shut' : within(t, 0.76, 0.98) ? 'happy' : 'eyes',
    });
  },
  /** Morel hides under her cap like a mushroom, then pops up and plays a chord. */
  hide: (rig) => (t) => {
    const k = track(t);
    const down = k(0.08, -0.06, 0.24, 1, 'in', 0.48, 1, 0.55, -0.14, 'out', 0.66, 0.05, 0.78, 0);
    return act(rig, {
      x: shiver(t, 0.28, 0.5, 7, 9),
      up: k(0.5, 0, 0.62, 104, 'out', 0.78, 0, 'in', 0.86, 12, 'out', 0.94, 0, 'in'),
      turn: shiver(t, 0.28, 0.5, 7, 7) + k(0.5, 0, 0.6, -8, 0.78, 0),
      squash: Math.max(0, down) * 0.62 + k(0.48, 0, 0.56, -0.18, 'out', 0.76, -0.06, 0.81, 0.2, 'out', 0.96, 0),
      arm: k(0.5, 0, 0.56, -36, 'out', 0.84, -30, 1.08, 0),
      weapon: k(0.5, 0, 0.55, 24, 'out', 0.64, 6, 0.74, 20, 0.86, 8, 1.08, 0),
      far: k(0.5, 0, 0.56, -50, 'out', 0.64, -10, 0.74, -46, 0.84, -10, 1.08, 0),
      stride: k(0.52, 0, 0.62, 30, 0.78, 0),
      bones: { hat: { y: Math.max(0, down) * 66, sy: 1 + Math.max(0, down) * 1.3, sx: 1 - Math.max(0, down) * 0.22 } },
      show: within(t, 0.18, 0.52) ? { weapon_01: '', arm_f: '' } : {},
      eyes: within(t, 0.1, 0.52) ? 'shut' : within(t, 0.56, 1) ? 'happy' : 'eyes',
    });
  },
  /** The Sanguine Count wraps himself in his cape, turns into a bat for a moment and back. */
  bat: (rig) => (t) => {
    const k = track(t);
    const self = 1 - k(0.14, 0, 0.2, 0.998, 'in', 0.46, 0.998, 0.53, -0.14, 'out', 0.6, 0);
    const away = within(t, 0.17, 0.5);
    return act(rig, {
      x: k(0.14, 0, 0.46, 22, 0.56, 26, 0.84, 20, 1.08, 0),
      up: k(0.14, 0, 0.2, 40, 0.46, 60, 0.62, 66, 0.8, 0, 'in'),
      squash: k(0.14, -0.12, 0.2, 0, 0.78, 0, 0.83, 0.17, 'out', 0.98, 0),
      lean: k(0.12, -10, 0.5, 0, 0.56, 10, 'out', 0.84, 6, 1.08, 0),
      chin: k(0.12, 12, 0.5, 0, 0.56, -8, 0.84, -4, 1.08, 0),
      arm: k(0.12, 10, 0.5, 10, 0.56, -14, 'out', 0.84, -10, 1.08, 0),
      weapon: k(0.5, -10, 0.56, 20, 'out', 0.84, 10, 1.08, 0),
      far: k(0.12, 40, 0.5, -90, 0.56, -70, 0.84, -40, 1.08, 0),
      stride: k(0.5, 0, 0.62, 24, 0.8, 0),
      eyes: within(t, 0.04, 0.2) ? 'shut' : 'eyes',
      bones: {
        whole: { sx: self, sy: self },
        back: { turn: k(0.5, 0, 0.58, 40, 'out', 0.78, 50, 0.96, 0), sx: 1 + k(0.5, 0, 0.58, 0.4, 0.84, 0) },
        prop: {
          x: k(0.16, 0, 0.3, -74, 0.46, 26),
          y: k(0.16, 0, 0.3, -64, 0.46, 10),
          turn: k(0.2, -20, 0.32, -10, 0.46, 18),
          sx: 0.4 + k(0.16, 0, 0.22, 0.6, 'back', 0.46, 0.6, 0.5, 0),
          sy: (0.4 + k(0.16, 0, 0.22, 0.6, 'back', 0.46, 0.6, 0.5, 0)) * (0.82 + 0.24 * wave(t, 0.09)),
        },
      },
      show: away ? { prop: 'bat' } : {},
    });
  },
  /** Bella Forte rises into the air and sings a single note. */
  sing: (rig) => (t) => {
    const k = track(t);
    const air = k(0.12, 0.4, 0.2, 0.3, 0.46, 1, 0.5, 1, 0.56, -0.5, 'out', 0.94, -0.35, 1.08, 0);
    const trill = shiver(t, 0.54, 1, 1, 11);
    return act(rig, {
      x: k(0.46, -20, 0.5, -22, 0.56, 18, 'out', 0.92, 14, 1.1, 0),
      up: k(0.53, 0, 0.57, 12, 'out', 0.62, 0, 'in'),
      squash: -air * 0.07 + trill * 0.03,
      lean: k(0.46, -13, 0.5, -14, 0.56, 8, 'out', 0.94, 4, 1.1, 0) + trill * 2,
      chin: k(0.46, -14, 0.5, -16, 0.56, 12, 'out', 0.66, -12, 0.94, -14, 1.1, 0) + trill * 4,
      arm: k(0.3, 30, 0.48, 40, 0.56, -112, 'out', 0.92, -104, 1.06, 6, 1.15, 0),
      weapon: k(0.3, 0, 0.48, -6, 0.56, 78, 'out', 0.66, 64, 0.92, 62, 1.06, -8, 1.15, 0),
      far: k(0.3, 20, 0.48, 30, 0.58, -120, 'out', 0.92, -128, 1.12, 0) + trill * 8,
      stride: k(0.5, 0, 0.56, 20, 'out', 0.94, 16, 1.1, 0),
      rear: within(t, 0.92, 1.08),
      bones: { body: { sx: 1 + Math.max(0, air) * 0.2 }, hat: { turn: trill * 7, y: -Math.abs(trill) * 10 } },
      eyes: within(t, 0.2, 0.52) ? 'shut' : within(t, 0.6, 1) ? 'happy' : 'eyes',
    });
  },

  /** The pudding wobbles, leaps and lands flat; its crown lands after it. */
  bellyflop: (rig) => (t) => {
    const k = track(t);
    const high = k(0.3, 0, 0.46, 190, 'out', 0.58, 0, 'in');
    const squash = k(
      0.14,
      0.16,
      0.2,
      0.1,
      0.28,
      0.32,
      0.34,
      -0.26,
      'out',
      0.54,
      -0.16,
      0.6,
      0.58,
      'out',
      0.67,
      0.36,
      0.74,
      0.5,
      0.84,
      0.4,
      0.92,
      0.34,
      0.98,
      -0.14,
      1.08,
      0.1,
      1.15,
      0,
    );
    return act(rig, {
      x: k(0.28, -24, 0.58, 104, 0.8, 96, 1.12, 0),
      up: high + k(0.92, 0, 0.99, 40, 'out', 1.07, 0, 'in'),
      turn: shiver(t, 0.02, 0.28, 7, 7) + k(0.3, 0, 0.46, -14, 0.58, 0),
      squash,
      bones: {
        hat: {
          y: -k(0.34, 0, 0.46, 20, 0.62, 130, 'out', 0.78, 0, 'in', 0.84, 20, 'out', 0.9, 0, 'in'),
          turn: k(0.4, 0, 0.56, -12, 0.66, 0),
          ...stiff(squash),
        },
      },
      eyes: within(t, 0.3, 0.56) ? 'happy' : within(t, 0.58, 0.8) ? 'shut' : 'eyes',
    });
  },
  /** Grumbo stamps three times, and then strikes with his tree. */
  tantrum: (rig) => (t) => {
    const k = track(t);
    const stamp = (at: number) => k(at, 0, at + 0.05, -46, 'out', at + 0.1, 0, 'in');
    return act(rig, {
      x: k(0.34, -10, 0.46, -24, 0.58, 72, 'in', 0.8, 76, 1.08, 0) + shiver(t, 0.58, 0.74, 5, 12),
      up: k(0.42, 0, 0.5, 66, 'out', 0.58, 0, 'in'),
      turn: k(0.05, -6, 0.11, 0, 0.16, 7, 0.22, 0, 0.27, -6, 0.33, 0),
      squash: k(
        0.05,
        -0.03,
        0.11,
        0.08,
        0.16,
        -0.03,
        0.22,
        0.09,
        0.27,
        -0.03,
        0.33,
        0.1,
        0.42,
        0.16,
        0.5,
        -0.12,
        0.61,
        0.2,
        'out',
        0.8,
        0.1,
        0.96,
        -0.03,
        1.08,
        0,
      ),
      lean: k(0.34, -6, 0.5, -20, 0.58, 26, 'in', 0.82, 26, 1.04, -3, 1.15, 0),
      chin: k(0.05, -6, 0.11, 6, 0.16, -6, 0.22, 6, 0.27, -6, 0.33, 6, 0.5, 6, 0.58, -10, 0.82, -10, 1.08, 0),
      near: stamp(0.01) + stamp(0.23) + k(0.5, 0, 0.58, 36, 0.82, 34, 1.06, 0),
      distant: stamp(0.12) + k(0.5, 0, 0.58, -36, 0.82, -34, 1.06, 0),
      arm: k(0.17, 60, 0.34, 80, 0.48, 140, 0.58, 244, 'in', 0.84, 246, 1.05, -8, 1.15, 0),
      weapon: k(0.34, -20, 0.5, -46, 0.58, 122, 'in', 0.63, 136, 'out', 0.84, 128, 1.05, -14, 1.15, 0),
      far: k(0.08, -60, 0.2, -20, 0.32, -60, 0.5, -110, 0.58, 10, 0.84, 6, 1.1, 0),
      long: k(0.52, 0, 0.57, 0.3, 'in', 0.63, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.88, 1.08),
      eyes: within(t, 0, 0.34) || within(t, 0.58, 0.76) ? 'shut' : 'eyes',
    });
  },
  /** The dragon flaps up into the air, and comes down on a sausage with the fork. */
  dinner: (rig) => (t) => {
    const k = track(t);
    const air = k(0.16, 0, 0.4, 1, 'out', 0.5, 1, 0.58, 0, 'in');
    return act(rig, {
      x: k(0.2, -24, 0.48, -30, 0.58, 76, 'in', 0.82, 78, 1.08, 0) + shiver(t, 0.58, 0.74, 5, 12),
      up: air * 120 + wave(t, 0.16) * 8 * air,
      turn: k(0.2, 0, 0.48, -12, 0.58, 10, 'in', 0.82, 0),
      squash: k(0.14, 0.16, 0.24, -0.08, 0.54, -0.08, 0.61, 0.2, 'out', 0.82, 0.06, 1, 0),
      lean: k(0.48, -8, 0.58, 20, 'in', 0.84, 20, 1.08, 0),
      chin: k(0.2, 4, 0.48, 14, 0.58, -10, 'in', 0.84, -12, 1.08, 0),
      near: 30 * air + k(0.5, 0, 0.58, 30, 0.84, 28, 1.06, 0),
      distant: -10 * air + k(0.5, 0, 0.58, -30, 0.84, -28, 1.06, 0),
      arm: k(0.2, 70, 0.48, 136, 0.58, 238, 'in', 0.84, 240, 1.05, -8, 1.15, 0),
      weapon: k(0.2, -20, 0.48, 0, 0.52, 20, 0.58, 130, 'in', 0.63, 138, 0.84, 132, 1.05, -14, 1.15, 0),
      far: -60 * air,
      long: k(0.52, 0, 0.57, 0.3, 'in', 0.63, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.88, 1.08),
      bones: { back: { turn: air * wave(t, 0.16) * 26 - air * 10, sy: 1 + air * wave(t, 0.16, 0.1) * 0.16 } },
      eyes: within(t, 0.2, 0.46) ? 'happy' : within(t, 0.58, 0.72) ? 'shut' : 'eyes',
    });
  },
};
