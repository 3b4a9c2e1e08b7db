/** What every figure does besides fighting: being hit, waiting for its turn, cheering, dropping in. */
import type { Movement } from '../types';
import { act } from './stance';
import { shiver, track, wave, within } from './time';

/** Angles of the arms and the weapon when cheering, by the way the weapon is carried. */
const cheer = {
  swing: { arm: 118, weapon: 12, far: -76 },
  staff: { arm: 112, weapon: -6, far: -96 },
  aim: { arm: -14, weapon: -34, far: -112 },
  bow: { arm: 176, weapon: 40, far: -48 },
  hug: { arm: 8, weapon: -8, far: -106 },
};

export const moves: Record<'repel' | 'prepare' | 'start' | 'appear', Movement> = {
  repel: (rig) => (t) => {
    const k = track(t);
    // A weapon that is carried upright leans away from the face.
    const away = rig.hold === 'swing' || rig.hold === 'staff' ? 1 : -0.6;
    return act(rig, {
      x: k(0.06, -32, 'out', 0.12, -30, 0.3, 0),
      up: k(0.05, 8, 'out', 0.11, 0, 'in'),
      turn: k(0.06, -9, 'out', 0.3, 0),
      squash: k(0.05, -0.1, 'out', 0.13, 0.08, 0.3, 0),
      lean: k(0.06, -10, 'out', 0.3, 0),
      chin: k(0.07, -12, 'out', 0.2, 4, 0.3, 0),
      arm: away * k(0.07, 22, 'out', 0.3, 0),
      weapon: away * k(0.08, -16, 'out', 0.3, 0),
      far: k(0.07, -50, 'out', 0.3, 0),
      stride: k(0.06, -16, 'out', 0.3, 0),
      flap: k(0.08, -40, 'out', 0.3, 0),
      jaw: k(0.06, 26, 'out', 0.3, 0),
      eyes: t < 0.22 ? 'shut' : 'eyes',
    });
  },
  /** Crouches and trembles, ready to strike. */
  prepare: (rig) => (t) => {
    const melee = rig.hold === 'swing';
    return act(rig, {
      x: wave(t, 0.1) * 1.8,
      squash: 0.11 + wave(t, 0.3) * 0.02,
      lean: -9,
      chin: 7 + wave(t, 0.3) * 1.5,
      arm: melee ? 92 : -8,
      weapon: (melee ? -34 : -6) + wave(t, 0.2) * 2.5,
      far: -14,
      flap: wave(t, 0.15) * 20,
      jaw: 14 + wave(t, 0.15) * 10,
      up: rig.type === 'flyer' ? 8 : 0,
    });
  },
  start: (rig) => (t) => {
    const k = track(t);
    const joy = k(0.12, -0.12, 0.27, 1, 'back', 0.54, 1, 0.78, 0);
    const { arm, weapon, far } = rig.hold ? cheer[rig.hold] : { arm: 0, weapon: 0, far: 0 };
    return act(rig, {
      up: k(0.13, 0, 0.29, 58, 'out', 0.45, 0, 'in', 0.52, 0, 0.59, 12, 'out', 0.66, 0, 'in'),
      squash: k(0.12, 0.17, 0.22, -0.15, 0.43, -0.08, 0.49, 0.15, 'out', 0.6, -0.04, 0.68, 0.04, 0.8, 0),
      lean: -joy * 5,
      chin: -joy * 8,
      stride: k(0.13, 0, 0.29, 34, 0.45, 0),
      arm: arm * joy,
      weapon: weapon * joy,
      far: far * joy,
      flap: shiver(t, 0.1, 0.7, 50, 5),
      jaw: Math.max(0, joy) * 30,
      eyes: within(t, 0.16, 0.62) ? 'happy' : 'eyes',
    });
  },
  appear: (rig) => (t) => {
    const k = track(t);
    const fall = 460 - k(0.26, 460, 'in');
    const free = rig.hold === 'swing' || rig.hold === 'staff' ? 1 : 0.25;
    return act(rig, {
      up: fall + k(0.34, 0, 0.42, 24, 'out', 0.5, 0, 'in'),
      squash: k(0.01, -0.2, 0.26, -0.2, 0.3, 0.34, 'out', 0.42, -0.12, 0.54, 0.06, 0.65, 0),
      chin: k(0.26, -6, 0.34, 10, 0.48, -4, 0.65, 0),
      arm: free * k(0.01, 74, 0.27, 64, 0.4, -14, 0.65, 0),
      weapon: free * k(0.01, -24, 0.27, -20, 0.4, 14, 0.65, 0),
      far: k(0.01, -92, 0.27, -84, 0.4, 16, 0.65, 0),
      stride: k(0.01, -20, 0.24, -24, 0.3, 16, 'out', 0.5, 0),
      flap: k(0.01, -50, 0.26, -50, 0.36, 40, 0.5, -10, 0.65, 0),
      jaw: k(0.01, 40, 0.26, 40, 0.3, 0, 'in', 0.4, 16, 0.5, 0),
      eyes: within(t, 0.27, 0.42) ? 'shut' : 'eyes',
    });
  },
};
