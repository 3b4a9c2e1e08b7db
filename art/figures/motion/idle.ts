/**
 * The idle animations, one for each temperament. A mood gives the animation's length and its movement, which must end
 * as it begins.
 */
import type { Animation, Mood, Movement, Rig } from '../types';
import { act, type Doing } from './stance';
import { shiver, track, wave, within } from './time';

/** Breathing moves everything a little, the arms last. */
const breath = (t: number, period: number, size = 1) => ({
  squash: -wave(t, period) * 0.02 * size,
  arm: wave(t, period, 0.2) * 4 * size,
  weapon: wave(t, period, 0.27) * 3 * size,
  far: wave(t, period, 0.24) * 4 * size,
});

const moods: Record<Mood, { length: number; does: (t: number) => Doing }> = {
  /** Bobs up and down, as if to music. */
  bouncy: {
    length: 1.2,
    does: (t) => {
      const beat = (1 - Math.cos((t / 0.6) * Math.PI * 2)) / 2;
      const side = wave(t, 1.2);
      return {
        squash: beat * 0.075 - 0.02,
        turn: side * 1.6,
        lean: side * 2.4,
        chin: wave(t, 1.2, 0.1) * 5,
        arm: wave(t, 0.6, 0.2) * 7,
        weapon: wave(t, 0.6, 0.3) * 7,
        far: -wave(t, 0.6, 0.2) * 8,
        eyes: within(t, 0.86, 0.96) ? 'shut' : 'eyes',
      };
    },
  },
  /** Chest out, chin up, eyes closed. */
  proud: {
    length: 2.4,
    does: (t) => {
      const k = track(t);
      const air = k(0.9, 1, 1.5, 1, 2, 0);
      const b = breath(t, 1.2, 0.5);
      return {
        ...b,
        squash: b.squash - air * 0.035,
        lean: -air * 5,
        chin: -air * 8 + k(1.9, 0, 2.1, 4, 2.4, 0),
        arm: b.arm + air * 10,
        weapon: b.weapon + air * 3,
        far: b.far - air * 14,
        look: air * 2,
        eyes: within(t, 0.84, 1.6) ? 'shut' : 'eyes',
      };
    },
  },
  /** Falls asleep standing, and wakes with a start. */
  sleepy: {
    length: 2.6,
    does: (t) => {
      const k = track(t);
      const doze = k(1.7, 1, 1.78, 1, 1.9, -0.35, 'out', 2.2, 0);
      return {
        squash: Math.max(doze, -0.2) * 0.06,
        turn: doze * 1.5,
        lean: doze * 6,
        chin: doze * 17,
        up: k(1.78, 0, 1.86, 7, 'out', 1.96, 0, 'in'),
        arm: -doze * 9,
        weapon: doze * 9,
        far: doze * 10,
        look: k(1.95, 0, 2.02, 5, 2.2, 5, 2.26, 0),
        eyes: within(t, 0.4, 0.52) || within(t, 0.86, 1.8) ? 'shut' : 'eyes',
      };
    },
  },
  /** Looks behind, looks ahead, and trembles. */
  nervous: {
    length: 2,
    does: (t) => {
      const k = track(t);
      const glance = k(0.3, 0, 0.38, -1, 'out', 0.86, -1, 0.94, 0.8, 'out', 1.5, 0.8, 1.62, 0);
      const fright = k(0.86, 0, 0.94, 1, 'out', 1.6, 1, 1.9, 0);
      return {
        squash: fright * 0.05,
        x: shiver(t, 1, 1.56, 2.6, 10),
        lean: glance * 3 - fright * 4,
        chin: glance * 6,
        look: glance * 7,
        arm: fright * 10,
        weapon: fright * 6,
        far: -fright * 8,
        stride: -fright * 4,
        eyes: within(t, 0.86, 0.94) || within(t, 1.6, 1.68) ? 'shut' : 'eyes',
      };
    },
  },
};

/** Adapts a mood to the kind of body: blobs squash more than people, and flyers always flap their wings. */
function idle(rig: Rig, does: Doing, t: number, length: number) {
  if (rig.type === 'biped') return act(rig, does);
  const fly = rig.type === 'flyer';
  const beats = Math.round(length / 0.3);
  return act(rig, {
    ...does,
    squash: fly ? 0 : (does.squash ?? 0) * 1.7,
    up: fly ? 8 + wave(t, length / Math.round(length / 1.2)) * 8 : does.up,
    flap: fly ? wave(t, length / beats) * 32 : does.far,
    lean: (does.lean ?? 0) * 0.5,
    jaw: Math.max(0, does.squash ?? 0) * 90,
    bones: { head: { x: (does.look ?? 0) * 0.9, y: (does.chin ?? 0) * 0.35 } },
  });
}

export const rest = (rig: Rig): Animation => {
  const { length, does } = moods[rig.mood];
  return { length, move: (t) => idle(rig, does(t), t, length) };
};
/** How a tired figure stands, the same for all moods. */
export const tired: Movement = (rig) => (t) => {
  const b = breath(t, 2.2, 1.6);
  const eyes = within(t, 1.2, 1.5) ? 'shut' : 'eyes';
  return idle(
    rig,
    {
      ...b,
      squash: b.squash + 0.05,
      turn: 2,
      lean: 6 + wave(t, 2.2, 0.1) * 2,
      chin: 9 + wave(t, 2.2, 0.2) * 3,
      arm: b.arm - 12,
      weapon: b.weapon + 12,
      far: b.far + 12,
      eyes,
    },
    t,
    2.2,
  );
};
