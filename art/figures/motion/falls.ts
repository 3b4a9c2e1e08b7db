/** How defeated figures fall, each kind of body in its own way. In the end everything lies on the ground. */

import { RAD } from '../numbers';
import { shape } from '../shape';
import type { BoneName, BonePoses, Fall, Hold, Move, Movement, Rig } from '../types';
import { boneMatrices, lowest, standOnGround } from './ground';
import { act, stiff } from './stance';
import { track, wave } from './time';

/** The angle closest to `turn` at which a part lies stably, on one of its edges. */
function lying(hull: number[][], turn: number) {
  const [cx, cy] = [0, 1].map((k) => hull.reduce((sum, p) => sum + p[k], 0) / hull.length);
  let least = 50;
  hull.forEach(([x, y], i) => {
    const [dx, dy] = [hull[(i + 1) % hull.length][0] - x, hull[(i + 1) % hull.length][1] - y];
    const share = ((cx - x) * dx + (cy - y) * dy) / (dx * dx + dy * dy);
    if (share < 0 || share > 1) return;
    const out = Math.sign(dy * (x - cx) - dx * (y - cy));
    const angle = 90 - Math.atan2(-dx * out, dy * out) / RAD;
    const off = ((((angle - turn + 180) % 360) + 360) % 360) - 180;
    if (Math.abs(off) < Math.abs(least)) least = off;
  });
  return Math.abs(least) < 50 ? turn + least : turn;
}

type Flight = Record<'x' | 'turn', number> & Partial<Record<'off' | 'land' | 'high' | 'on' | 'sx' | 'sy', number>>;

/**
 * A part that comes off. It leaves the body at the time `off`, flies in an arc to `x`, lands at the time `land` with
 * the angle `turn`, bounces once and lies still, `on` above the ground if something is under it.
 */
function thrown(
  rig: Rig,
  body: Move,
  t: number,
  name: BoneName,
  { off = 0.1, land = 0.46, x, turn: about, high = 70, on = 0, sx = 1, sy = 1 }: Flight,
) {
  const slot = rig.slots.find((one) => one.bone === name && one.art[one.show]);
  if (!slot || t < off) return undefined;
  const [a, b, , , fromX, fromY] = boneMatrices(rig, standOnGround(rig, body(off)))[name];
  const start = Math.atan2(b, a) / RAD;
  const turn = on || sy < 1 ? about : lying(shape(slot.art[slot.show])?.hull ?? [], about);
  const lies = (angle: number) =>
    -lowest(slot.art[slot.show], [
      Math.cos(angle * RAD) * sx,
      Math.sin(angle * RAD) * sx,
      -Math.sin(angle * RAD) * sy,
      Math.cos(angle * RAD) * sy,
      0,
      0,
    ]) +
    rig.sole -
    on;
  const share = Math.min(1, (t - off) / (land - off));
  const bounce = Math.min(1, Math.max(0, (t - land) / 0.16));
  const angle = start + (turn - start) * share + Math.sin(bounce * Math.PI * 2) * (1 - bounce) * 9;
  const arc = 4 * share * (1 - share) * high + 4 * bounce * (1 - bounce) * high * 0.16;
  const y = Math.min(fromY + (lies(turn) - fromY) * share - arc, lies(angle));
  return {
    free: { x: fromX + (x - fromX) * share, y, turn: angle, sx: 1 + (sx - 1) * share, sy: 1 + (sy - 1) * share },
  };
}

function loose(rig: Rig, body: Move, t: number, flights: Partial<Record<BoneName, Flight>>) {
  const gone: BonePoses = {};
  for (const { name } of rig.bones) {
    const pose = flights[name] && thrown(rig, body, t, name, flights[name]);
    if (pose) gone[name] = pose;
  }
  return gone;
}

/** How each weapon falls and lies: staffs under their owner, bows on their tips, books and harps flat. */
const dropped: Partial<Record<Hold, Partial<Flight>>> = {
  staff: { x: -6 },
  bow: { turn: 360 },
  hug: { turn: 360, sy: 0.5 },
};

const dizzy = (t: number) => (t > 0.05 ? 'dizzy' : 'eyes');

export const falls: Record<Fall, Movement> = {
  /** People fall stiffly onto the back and kick once. The weapon comes down after them, and the hat on the belly. */
  plank: (rig) => (t) => {
    const body: Move = (at) => {
      const k = track(at);
      return act(rig, {
        x: k(0.08, 10, 0.36, 6),
        up: k(0.08, 0, 0.2, 52, 'out', 0.36, 0, 'in', 0.44, 13, 'out', 0.52, 0, 'in'),
        turn: k(0.08, 7, 'out', 0.36, -98, 'in', 0.44, -86, 'out', 0.52, -91, 'in', 0.6, -90),
        squash: k(0.07, -0.1, 'out', 0.3, -0.04, 0.38, 0.06, 'out', 0.5, 0),
        chin: k(0.2, 10, 0.37, -10, 'in', 0.45, 8, 'out', 0.54, -4, 0.62, 0),
        near: k(0.2, -20, 0.38, -10, 0.48, -64, 'out', 0.58, -58, 0.72, -6, 'in'),
        distant: k(0.2, 20, 0.38, 10, 0.5, -78, 'out', 0.62, -70, 0.76, -14, 'in'),
        arm: k(0.2, 60, 0.4, -50, 0.5, -90, 'out', 0.66, -40, 'in'),
        far: k(0.2, -70, 0.4, -20, 0.52, -70, 'out', 0.68, 0, 'in'),
        eyes: dizzy(at),
        show: {
          ...(rig.hold === 'bow' && at > 0.06 && { arrow: '', string: 'slack' }),
          ...(at > 0.33 && { shade: '' }),
        },
        bones: {
          back: { turn: k(0.2, 30, 0.4, -10), sx: 1 - k(0.2, 0, 0.4, 0.4) },
          tail: { turn: k(0.2, 20, 0.4, -22) },
        },
      });
    };
    return {
      ...body(t),
      ...loose(rig, body, t, {
        weapon_01: { off: 0.08, land: 0.56, x: 34, turn: 450, high: 110, ...(rig.hold && dropped[rig.hold]) },
        crusader_shield01: { off: 0.2, land: 0.5, x: 96, turn: 0, high: 60, sy: 0.3 },
        ...(!rig.bareheaded && { hat: { off: 0.34, land: 0.6, x: 40, turn: 4, high: 60, on: rig.thick - 20 } }),
      }),
    };
  },
  /** People with wings or a tail fall on the nose instead. */
  faceplant: (rig) => (t) => {
    const body: Move = (at) => {
      const k = track(at);
      return act(rig, {
        x: k(0.1, -14, 0.36, 4),
        up: k(0.08, 0, 0.2, 40, 'out', 0.36, 0, 'in', 0.44, 12, 'out', 0.52, 0, 'in'),
        turn: k(0.1, -12, 'out', 0.36, 97, 'in', 0.45, 84, 'out', 0.53, 89, 'in'),
        squash: k(0.07, -0.1, 'out', 0.3, -0.04, 0.38, 0.06, 'out', 0.5, 0),
        chin: k(0.3, -14, 0.38, -24, 'in', 0.48, -10),
        near: k(0.3, 20, 0.4, 10, 0.5, 74, 'out', 0.6, 66, 0.74, 10, 'in'),
        distant: k(0.3, 10, 0.42, 10, 0.52, 90, 'out', 0.64, 80, 0.78, 16, 'in'),
        arm: k(0.3, 90, 0.5, 130, 0.7, 110),
        far: k(0.3, -90, 0.5, -130, 0.7, -110),
        bones: { back: { turn: k(0.3, 40, 0.42, -20, 0.56, 24, 0.72, 12) } },
        eyes: dizzy(at),
      });
    };
    return {
      ...body(t),
      ...loose(rig, body, t, {
        weapon_01: { off: 0.08, land: 0.56, x: -30, turn: 450, high: 120 },
        crusader_shield01: { off: 0.2, land: 0.5, x: -104, turn: 0, high: 60, sy: 0.3 },
      }),
    };
  },
  /** Skeletons come apart in mid-air and fall into a heap. The skull lands on top, with its flowerpot still on. */
  heap: (rig) => (t) => {
    const body: Move = (at) =>
      act(rig, { up: track(at)(0.1, 26, 'out'), squash: track(at)(0.08, -0.1), eyes: dizzy(at) });
    return {
      ...body(t),
      ...loose(rig, body, t, {
        leg_f: { off: 0.1, land: 0.3, x: -74, turn: -100, high: 20 },
        leg_b: { off: 0.1, land: 0.32, x: 66, turn: 80, high: 24 },
        body: { off: 0.12, land: 0.36, x: -4, turn: 88, high: 30 },
        arm_f: { off: 0.1, land: 0.4, x: -62, turn: 280, high: 70 },
        arm_b: { off: 0.1, land: 0.44, x: 84, turn: -70, high: 90 },
        weapon_01: { off: 0.1, land: 0.52, x: 30, turn: 444, high: 130 },
        head: { off: 0.12, land: 0.5, x: -6, turn: -10, high: 80, on: 56 },
      }),
    };
  },
  /** Ghosts sink to the ground like a sheet. */
  sheet: (rig) => (t) => {
    const body: Move = (at) => {
      const k = track(at);
      return act(rig, {
        up: k(0.16, 40, 'out', 0.5, 0),
        x: wave(at, 0.4) * k(0.2, 12, 0.6, 0),
        turn: wave(at, 0.4, 0.1) * k(0.2, 12, 0.6, 0),
        squash: k(0.14, -0.14, 'out', 0.5, 0.44, 0.62, 0.62, 0.7, 0.56),
        chin: k(0.5, 0, 0.8, 4),
        arm: k(0.3, 60, 0.6, 30),
        far: k(0.3, -60, 0.6, -40),
        eyes: dizzy(at),
      });
    };
    return { ...body(t), ...loose(rig, body, t, { weapon_01: { off: 0.08, land: 0.42, x: 40, turn: 90, high: 60 } }) };
  },
  /** Slimes melt into a puddle with a face. */
  melt: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      squash: k(0.09, -0.22, 'out', 0.34, 0.62, 'in', 0.44, 0.5, 0.56, 0.76, 0.66, 0.7, 0.8, 0.74),
      up: k(0.05, 0, 0.14, 26, 'out', 0.26, 0, 'in'),
      eyes: dizzy(t),
      bones: { hat: { turn: k(0.3, 0, 0.6, 20) } },
    });
  },
  /** Mushrooms: the stalk gives way and the cap falls over it, so that only the feet stick out. */
  flop: (rig) => (t) => {
    const body: Move = (at) =>
      act(rig, {
        squash: track(at)(0.08, -0.12, 'out', 0.34, 0.4, 'in', 0.42, 0.3, 0.54, 0.42),
        turn: track(at)(0.2, 6, 0.5, 0),
        near: track(at)(0.3, 0, 0.44, 56, 'out', 0.6, 44),
        distant: track(at)(0.3, 0, 0.46, -50, 'out', 0.6, -40),
        eyes: dizzy(at),
      });
    return { ...body(t), ...loose(rig, body, t, { hat: { off: 0.06, land: 0.44, x: 10, turn: 5, high: 84, on: 4 } }) };
  },
  /** Flyers drop, bounce once, and lie with their wings spread. */
  drop: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      fallen: k(0.08, 0, 0.3, 1, 'in'),
      up: k(0.08, 16, 'out', 0.3, 0, 'in', 0.42, 34, 'out', 0.54, 0, 'in', 0.6, 8, 'out', 0.66, 0, 'in'),
      turn: k(0.08, -10, 0.3, 24, 'in', 0.54, -14, 0.66, -8),
      squash: k(0.08, -0.1, 0.28, -0.14, 0.33, 0.34, 'out', 0.42, -0.08, 0.56, 0.26, 'out', 0.7, 0.16),
      flap: k(0.08, 50, 'out', 0.28, 60, 0.34, -30, 'out', 0.44, 24, 0.58, -10, 0.7, 0),
      eyes: dizzy(t),
      bones: { tail: { turn: k(0.3, -20, 0.5, 14), sy: 1 - k(0.3, 0, 0.54, 0.7) } },
    });
  },
  /** Chests snap shut on their own tongue. */
  chest: (rig) => (t) => {
    const k = track(t);
    const shut = k(0.26, 0, 0.34, 1, 'in');
    return act(rig, {
      up: k(0.08, 0, 0.2, 60, 'out', 0.36, 0, 'in', 0.44, 12, 'out', 0.52, 0, 'in'),
      squash: k(0.08, 0.12, 0.18, -0.12, 0.34, -0.06, 0.39, 0.2, 'out', 0.5, -0.04, 0.6, 0),
      turn: k(0.2, -14, 0.36, 0, 'in', 0.44, -5, 0.54, 0),
      jaw: k(0.08, 20, 0.2, 70, 'out', 0.34, -3, 'in', 0.42, 9, 'out', 0.5, -3, 'in'),
      eyes: t > 0.3 ? '' : dizzy(t),
      bones: { hat: { y: 36 * shut, x: 2 * shut }, leg_f: { y: -22 * shut }, leg_b: { y: -22 * shut } },
    });
  },
  /** Candles flicker and smoke, and their wax collapses. */
  snuff: (rig) => (t) => {
    const k = track(t);
    const flame = 1 - k(0.06, -0.3, 'out', 0.16, 0.3, 0.22, 0.05, 0.34, 0.92, 'in');
    const out = t >= 0.34;
    return act(rig, {
      squash: k(0.08, -0.1, 'out', 0.3, 0.04, 0.6, 0.44, 0.7, 0.38),
      lean: k(0.3, 4, 0.62, 15, 0.72, 12),
      eyes: t > 0.3 ? 'shut' : dizzy(t),
      show: out ? { hat: 'smoke' } : {},
      bones: { hat: out ? { sy: 0.3 + k(0.34, 0, 0.6, 1.2, 'out'), sx: 0.9, turn: -14 } : { sx: flame, sy: flame } },
    });
  },
  /** Pots and other things with a bottom tip over and roll. */
  tip: (rig) => (t) => {
    const body: Move = (at) => {
      const k = track(at);
      return act(rig, {
        x: k(0.1, -8, 0.4, 30, 0.56, 16, 0.7, 22),
        turn: k(0.1, -14, 'out', 0.38, 97, 'in', 0.48, 76, 'out', 0.58, 92, 'in', 0.66, 85, 0.74, 88),
        up: k(0.1, 0, 0.22, 20, 'out', 0.36, 0, 'in'),
        squash: k(0.3, 0, 0.4, 0.06, 0.5, 0),
        flap: k(0.2, -30, 0.42, 20, 0.6, 0),
        eyes: dizzy(at),
      });
    };
    return { ...body(t), ...loose(rig, body, t, { hat: { off: 0.12, land: 0.54, x: 150, turn: 20, high: 90 } }) };
  },
  /** Puddings lose their shape, and the crown comes down last. */
  collapse: (rig) => (t) => {
    const k = track(t);
    const squash = k(0.1, -0.16, 'out', 0.3, 0.56, 'in', 0.38, 0.4, 0.48, 0.64, 0.58, 0.52, 0.68, 0.6, 0.78, 0.57);
    const air = k(0.1, 0, 0.28, 150, 'out', 0.52, 0, 'in', 0.6, 20, 'out', 0.68, 0, 'in');
    return act(rig, {
      squash,
      turn: wave(t, 0.2) * k(0.3, 0, 0.36, 3, 0.7, 0),
      eyes: dizzy(t),
      bones: { hat: { y: -air, turn: k(0.28, -8, 0.54, 5, 0.66, 3), ...stiff(squash) } },
    });
  },
  /** Falls on its back and rocks, feet in the air. */
  flip: (rig) => (t) => {
    const k = track(t);
    return act(rig, {
      up: k(0.08, 0, 0.22, 70, 'out', 0.38, 0, 'in', 0.46, 12, 'out', 0.54, 0, 'in'),
      turn: k(0.08, -10, 'out', 0.38, 186, 'line', 0.5, 168, 0.62, 190, 0.72, 174, 0.8, 180),
      squash: k(0.08, -0.12, 'out', 0.34, 0, 0.41, 0.16, 'out', 0.52, 0),
      near: k(0.3, 0, 0.44, 34, 0.54, -30, 0.66, 20, 0.8, 6),
      distant: k(0.3, 0, 0.44, -30, 0.54, 34, 0.66, -20, 0.8, -6),
      eyes: dizzy(t),
    });
  },
  /** Hatchlings go back into their egg and shut it. */
  egg: (rig) => (t) => {
    const k = track(t);
    const shut = k(0.1, 0, 0.3, 1, 'in');
    return act(rig, {
      up: k(0.08, 0, 0.18, 22, 'out', 0.3, 0, 'in'),
      squash: k(0.08, -0.1, 0.34, 0.14, 'out', 0.46, 0),
      turn: k(0.34, 0, 0.46, 24, 0.58, -16, 0.7, 12, 0.8, 8),
      eyes: t > 0.28 ? '' : dizzy(t),
      bones: {
        hat: { y: 52 * shut - k(0.1, 24, 'out', 0.3, 0), x: -12 * shut, sx: 1 + shut * 0.36, sy: 1 + shut * 0.5 },
        leg_f: { y: -22 * shut },
        leg_b: { y: -22 * shut },
        wing_f: { sx: 1 - shut * 0.99, sy: 1 - shut * 0.99 },
      },
    });
  },
};
