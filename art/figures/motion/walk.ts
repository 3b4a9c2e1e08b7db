/** Walking. Whatever touches the ground moves back at exactly the walking speed, so that nothing slides. */
import type { Animation, Move, Rig } from '../types';
import { act } from './stance';
import { track, wave } from './time';

/** Battle units a second; a drawing unit is half of one. */
export const speed = { walk: 100, walk_slow: 45 };
/** Seconds for a round of two steps. Large figures take longer steps, not faster ones. */
const pace = { walk: 0.56, walk_slow: 1 };

const LEG = 46;
/** How far each hip is from the middle: less than in a standing figure, or every second step would look short. */
const HIP = 8;
const DEGREES = 180 / Math.PI;

/** One leg: carried back by the ground for half a round, then swung forward, lifted. */
function leg(p: number, half: number, x: number) {
  const round = ((p % 1) + 1) % 1;
  if (round < 0.5) return { x, turn: Math.asin(((round * 4 - 1) * half) / LEG) * DEGREES };
  const share = (round - 0.5) * 2;
  const end = Math.asin(half / LEG) * DEGREES;
  return {
    x,
    turn: end * Math.cos(share * Math.PI),
    y: -Math.sin(share * Math.PI) * 9,
    sy: 1 - Math.sin(share * Math.PI) * 0.14,
  };
}

/** Walks on two legs: the body sinks at every step and rises between them, and the head and arms follow late. */
function march(rig: Rig, period: number, reach: number, slump: number): Move {
  return (t) => {
    const p = t / period;
    const half = (reach * period) / 4;
    // How far the weight sinks just after a foot has come down.
    const sink = (1 + Math.cos((p * 2 - 0.18) * Math.PI * 2)) / 2;
    const s = wave(p, 1, -0.25);
    // A free hand swings, a shield sways, two hands on one weapon move together.
    const [near, far] = rig.hold === 'swing' ? [12, -10] : rig.hold === 'staff' ? [6, -36] : [4, 4];
    return act(rig, {
      lean: 4 + slump + sink * 3,
      chin: slump - 3 + wave(p, 0.5, 0.34) * 3.5,
      arm: s * near,
      weapon: wave(p, 0.5, 0.3) * 6,
      far: s * far,
      bones: {
        leg_f: leg(p, half, HIP),
        leg_b: leg(p + 0.5, half, -HIP),
        body: { y: sink * 9 - 3, sx: 1 + sink * 0.03, sy: 1 - sink * 0.04 },
      },
    });
  };
}

/** Creatures without legs hop: they move ahead in the air, and crouch and land on the spot. */
function hop(rig: Rig, period: number, reach: number, height: number): Move {
  return (t) => {
    const p = t / period;
    const k = track(p);
    const ground = 0.42;
    const half = (reach * period * ground) / 2;
    const x = p < ground ? half - reach * period * p : -half + (2 * half * (p - ground)) / (1 - ground);
    const air = Math.max(0, (p - ground) / (1 - ground));
    return act(rig, {
      x,
      up: 4 * air * (1 - air) * height,
      squash: 0.09 + k(0.1, 0.12, 'out', 0.3, 0.06, 0.42, -0.26, 0.6, -0.16, 0.9, -0.2, 1, 0),
      turn: k(0.3, 0, 0.42, -5, 0.7, 0, 0.92, 6, 1, 0),
      near: k(0.42, 0, 0.6, 30, 0.9, -22, 1, 0),
      distant: k(0.42, 0, 0.6, -20, 0.9, 24, 1, 0),
      flap: k(0.42, 0, 0.6, 30, 1, 0),
      jaw: k(0.3, 0, 0.7, 22, 1, 0),
      bones: { head: { y: k(0.1, 5, 0.42, -3, 0.7, -5, 1, 0) } },
    });
  };
}

const fly =
  (rig: Rig, period: number): Move =>
  (t) =>
    act(rig, { up: 8 + wave(t, period) * 7, lean: 10, turn: wave(t, period, 0.1) * 2, flap: wave(t, period / 2) * 36 });

export function walk(rig: Rig, kind: keyof typeof speed): Animation {
  const length = Math.round(pace[kind] * (rig.type === 'flyer' ? 1 : rig.size) * 50) / 50;
  const reach = (speed[kind] * 2) / rig.size;
  const slow = kind === 'walk_slow';
  const move =
    rig.type === 'biped'
      ? march(rig, length, reach, slow ? 7 : 0)
      : rig.type === 'flyer'
        ? fly(rig, length)
        : hop(rig, length, reach, slow ? 16 : 34);
  return { length, move };
}
