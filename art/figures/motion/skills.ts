/** The skills that all figures of a class share. They take 1.15 s. Blows land after 0.58 s, shots leave after 0.56. */
import type { Movement } from '../types';
import { act } from './stance';
import { shiver, track, within } from './time';

/**
 * The horizontal scale of a figure that has made `halves` half turns about its upright axis; negative from behind. It
 * never gets too thin to see.
 */
export const halfTurns = (halves: number) => {
  const side = Math.cos(halves * Math.PI);
  return Math.sign(side || 1) * (0.3 + 0.7 * Math.abs(side));
};

export const sharedSkills: Record<string, Movement> = {
  /** A somersault with a slam at the end. */
  crusader: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      x: k(0.2, -24, 0.26, -26, 0.58, 66, 'line', 0.8, 64, 1.08, 0),
      up: k(0.22, 0, 0.4, 130, 'out', 0.58, 0, 'in'),
      turn: k(0.2, -8, 0.26, -8, 0.56, 360, 'soft', 1.15, 360),
      squash: k(
        0.16,
        0.18,
        'out',
        0.22,
        0.2,
        0.3,
        -0.14,
        0.54,
        -0.12,
        0.61,
        0.26,
        'out',
        0.76,
        0.12,
        0.9,
        -0.05,
        1.04,
        0,
      ),
      lean: k(0.2, -12, 0.5, 6, 0.58, 22, 'in', 0.8, 20, 1, -4, 1.15, 0),
      chin: k(0.2, 8, 0.58, -6, 0.8, -6, 1.05, 0),
      near: k(0.24, 0, 0.4, -50, 0.52, -50, 0.58, 38, 0.82, 34, 1.04, 0),
      distant: k(0.24, 0, 0.4, 40, 0.52, 40, 0.58, -36, 0.82, -34, 1.04, 0),
      arm: k(0.2, 112, 'out', 0.5, 138, 0.58, 250, 'in', 0.82, 250, 1.03, -12, 1.15, 0),
      weapon: k(0.2, -44, 'out', 0.5, -40, 0.58, 128, 'in', 0.63, 144, 'out', 0.82, 134, 1.03, -16, 1.15, 0),
      far: k(0.4, -70, 0.6, 34, 0.84, 30, 1.15, 0),
      long: k(0.5, 0, 0.56, 0.4, 'in', 0.6, 0.1, 0.64, 0),
      smear: within(t, 0.565, 0.61),
      rear: within(t, 0.86, 1.06),
      eyes: within(t, 0.26, 0.54) || within(t, 0.58, 0.7) ? 'shut' : 'eyes',
    });
  },
  /** Holds back a shot that strains to leave, and then lets it go. */
  ranger: (rig) => (t) => {
    const k = track(t);
    const bow = rig.hold === 'bow';
    const strain = shiver(t, 0.16, 0.56, 3.4, 16);
    const gone = bow && within(t, 0.56, 1);
    return act(rig, {
      x: strain + k(0.5, 10, 0.55, 12, 0.66, -58, 'out', 0.84, -54, 1.08, 0),
      up: k(0.55, 0, 0.63, 34, 'out', 0.74, 0, 'in'),
      turn: k(0.55, 0, 0.65, -14, 'out', 0.8, 0),
      squash: k(
        0.2,
        0.12,
        0.5,
        0.19,
        0.54,
        0.2,
        0.6,
        -0.14,
        'out',
        0.72,
        -0.06,
        0.78,
        0.17,
        'out',
        0.92,
        -0.04,
        1.04,
        0,
      ),
      lean: k(0.2, -6, 0.5, -11, 0.57, 10, 'out', 0.66, -16, 'out', 0.84, -4, 1.1, 0),
      chin: k(0.2, 6, 0.5, 11, 0.7, -4, 1.1, 0),
      near: k(0.55, 0, 0.64, -30, 'out', 0.84, 14, 1.06, 0),
      distant: k(0.55, 0, 0.64, -54, 'out', 0.84, -16, 1.06, 0),
      arm: bow
        ? k(0.14, -54, 0.54, -44, 0.62, 84, 'out', 0.8, 110, 0.9, 176, 1.01, -12, 1.15, 0)
        : k(0.2, -8, 0.54, -8, 0.6, 46, 'out', 0.86, 8, 1.1, 0),
      weapon:
        strain * 1.4 +
        (bow
          ? k(0.14, 48, 0.56, 48, 0.62, 66, 'out', 0.72, 44, 0.94, 40, 1.1, 0)
          : k(0.2, 6, 0.54, 4, 0.62, 14, 'out', 0.8, 10, 1, 0)),
      far: bow ? k(0.14, -37, 0.6, -37, 1.1, 0) : k(0.55, -4, 0.62, 24, 'out', 0.9, 0),
      long: bow ? 0 : k(0.54, 0, 0.57, rig.springs ?? -0.25, 'out', 0.66, (rig.springs ?? -0.25) * 0.8, 0.84, 0),
      show: bow && within(t, 0.08, 0.56) ? { string: 'drawn' } : gone ? { string: 'slack', arrow: '' } : {},
      bones: { arrow: { y: bow && within(t, 0.08, 0.56) ? 26 : 0 } },
      eyes: within(t, 0.14, 0.46) || within(t, 0.57, 0.76) ? 'shut' : 'eyes',
    });
  },
  /** The magic lifts the mage off the ground, and drops him after the shot. */
  mage: (rig) => (t) => {
    const k = track(t);
    const staff = rig.hold === 'staff';
    const float = k(0.14, 0, 0.46, 1, 'out', 0.58, 1, 0.74, 0, 'in');
    const hum = shiver(t, 0.2, 0.55, 1, 15);
    return act(rig, {
      x: hum * 2 + k(0.5, -16, 0.57, 26, 'out', 0.78, 18, 1.06, 0),
      up: 66 * float,
      turn: k(0.5, -9, 0.56, 12, 'out', 0.74, 0),
      squash: k(
        0.12,
        0.19,
        'out',
        0.26,
        -0.1,
        0.5,
        -0.08,
        0.57,
        0.02,
        'out',
        0.73,
        -0.07,
        0.78,
        0.2,
        'out',
        0.92,
        -0.04,
        1.04,
        0,
      ),
      lean: k(0.5, -9, 0.57, 10, 'out', 0.8, 6, 1.1, 0),
      chin: k(0.46, -10, 0.58, 6, 'out', 0.84, 0),
      near: 28 * float,
      distant: -16 * float + hum * 4,
      arm: staff
        ? k(0.3, 112, 0.5, 118, 0.56, -102, 'out', 0.82, -92, 1.02, 10, 1.15, 0)
        : k(0.3, 6, 0.5, 14, 0.56, -14, 'out', 0.84, -10, 1.1, 0),
      weapon:
        hum * 3 +
        (staff
          ? k(0.3, 4, 0.5, -10, 0.56, 96, 'out', 0.82, 84, 1.02, -14, 1.15, 0)
          : k(0.3, -12, 0.5, -16, 0.56, 18, 'out', 0.84, 10, 1.1, 0)),
      far: k(0.3, -84, 0.5, -94, 0.56, -16, 'out', 0.84, 0),
      rear: staff && within(t, 0.86, 1.06),
      eyes: within(t, 0.2, 0.5) ? 'shut' : within(t, 0.76, 0.88) ? 'shut' : 'eyes',
    });
  },
  /** Dances a blessing from foot to foot, turns once and stamps it into the ground. */
  priest: (rig) => (t) => {
    const k = track(t);
    const hops = k(
      0.02,
      0,
      0.1,
      18,
      'out',
      0.18,
      0,
      'in',
      0.26,
      18,
      'out',
      0.34,
      0,
      'in',
      0.45,
      60,
      'out',
      0.56,
      0,
      'in',
    );
    const round = k(0.34, 0, 0.54, 2);
    return act(rig, {
      x: k(0.1, -14, 0.26, 14, 0.4, 0, 0.56, 12, 0.9, 10, 1.1, 0),
      up: hops,
      spin: halfTurns(round),
      turn: k(0.02, 0, 0.1, -9, 0.26, 9, 0.4, 0),
      squash: k(
        0.1,
        -0.06,
        0.18,
        0.1,
        0.26,
        -0.06,
        0.34,
        0.16,
        0.42,
        -0.12,
        0.54,
        -0.1,
        0.58,
        0.2,
        'out',
        0.74,
        -0.05,
        0.9,
        0,
      ),
      near: k(0.1, 30, 0.2, 0, 0.46, 20, 0.56, 0),
      distant: k(0.18, 0, 0.26, -34, 0.34, 0, 0.46, -20, 0.56, 0),
      chin: k(0.1, 8, 0.26, -8, 0.4, -12, 0.56, 8, 'out', 0.8, -8, 1.1, 0),
      arm: k(0.1, 60, 0.3, 70, 0.46, 120, 0.56, -96, 'in', 0.86, -88, 1.04, 8, 1.15, 0),
      weapon: k(0.1, -14, 0.26, 14, 0.46, 0, 0.56, 88, 'in', 0.62, 74, 0.86, 78, 1.04, -10, 1.15, 0),
      far: k(0.1, -70, 0.26, -50, 0.46, -110, 0.56, -30, 0.66, -110, 'out', 0.92, -100, 1.12, 0),
      rear: within(t, 0.88, 1.08),
      eyes: within(t, 0.04, 0.5) || within(t, 0.64, 0.94) ? 'happy' : 'eyes',
    });
  },
};
