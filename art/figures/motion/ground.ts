/** Where the bones of a pose are, and what that means for the ground under it. */

import { RAD } from '../numbers';
import { shape } from '../shape';
import type { Body, BonePoses, Pose, Rig, Shift } from '../types';

/** The six numbers of a transform, as in SVG: a, b, c, d, x, y. */
export type Matrix = number[];

const times = ([a, b, c, d, e, f]: Matrix, [a2, b2, c2, d2, e2, f2]: Matrix) => [
  a * a2 + c * b2,
  b * a2 + d * b2,
  a * c2 + c * d2,
  b * c2 + d * d2,
  a * e2 + c * f2 + e,
  b * e2 + d * f2 + f,
];

function own({ x, y }: { x: number; y: number }, { turn = 0, x: dx = 0, y: dy = 0, sx = 1, sy = 1 }: Shift = {}) {
  const [cos, sin] = [Math.cos(turn * RAD), Math.sin(turn * RAD)];
  return [cos * sx, sin * sx, -sin * sy, cos * sy, x + dx, y + dy];
}

/** The matrix of each bone by its name. */
export function boneMatrices(rig: Body, now: BonePoses) {
  const at: Record<string, Matrix> = {};
  for (const bone of rig.bones) {
    const matrix = own(bone, now[bone.name]);
    at[bone.name] = bone.parent ? times(at[bone.parent], matrix) : matrix;
  }
  return at;
}

/** Lowest point of a part under a matrix, y down. */
export function lowest(art: string, [, b, , d, , f]: Matrix) {
  const outline = shape(art)?.hull ?? [];
  return outline.reduce((low, [x, y]) => Math.max(low, b * x + d * y + f), -Infinity);
}

const bearing = new Set(['leg_f', 'leg_b', 'body', 'head', 'wing_f', 'wing_b']);
/** Lowest point of all that a figure can rest on. */
export function lowestPoint(rig: Body, now: BonePoses) {
  const at = boneMatrices(rig, now);
  return Math.max(
    ...rig.slots
      .filter(
        ({ name, bone }) => bearing.has(name) && !now[bone]?.free && !(rig.type === 'flyer' && name.startsWith('wing')),
      )
      .map(({ art, bone, show }) => lowest(art[show], at[bone])),
  );
}

/**
 * Keeps the feet on the ground whatever the legs do. In a jump the middle of the figure keeps its path, but nothing
 * sinks into the ground. Flyers stay at the height at which they are drawn until `fallen` goes from 0 to 1.
 */
export function standOnGround(rig: Rig, now: Pose): Pose {
  const low = lowestPoint(rig, now) - rig.sole;
  if (low === -Infinity) return now;
  const weight = now.fallen ?? (rig.type === 'flyer' ? 0 : 1);
  const lift = Math.max(low, (low + now.up) * weight * Math.max(0, 1 - now.up / 24));
  return { ...now, whole: { ...now.whole, y: (now.whole?.y ?? 0) - lift } };
}

export function stopWeaponAtGround(rig: Rig, now: Pose): Pose {
  const slot =
    (rig.hold === 'swing' || rig.hold === 'staff') &&
    !now.weapon_01?.free &&
    rig.slots.find(({ name }) => name === 'weapon_01');
  if (!slot) return now;
  let held = now;
  for (let i = 0; i < 16; i++) {
    const matrix = boneMatrices(rig, held).weapon_01;
    // The weapon's tip is at -y. One that is held upright may touch the ground with its lower end. One that points down
    // is turned up step by step until its tip is clear of the ground.
    if (matrix[3] > 0 || lowest(slot.art.weapon_01, matrix) < rig.sole + 3) break;
    held = { ...held, weapon_01: { ...held.weapon_01, turn: (held.weapon_01?.turn ?? 0) - 4 * Math.sign(-matrix[2]) } };
  }
  return held;
}

/** Turns the places of parts that have come off into places relative to their parents, as the skeleton needs them. */
export function relativeToParents(rig: Rig, now: Pose): Pose {
  if (!rig.bones.some(({ name }) => now[name]?.free)) return now;
  const result = { ...now };
  const at: Record<string, Matrix> = {};
  for (const bone of rig.bones) {
    const parent = bone.parent && at[bone.parent];
    const { free } = now[bone.name] ?? {};
    if (free && parent) {
      const [a, b, c, d, e, f] = parent;
      const det = a * d - b * c;
      const inverse = [d / det, -b / det, -c / det, a / det, (c * f - d * e) / det, (b * e - a * f) / det];
      const local = times(inverse, own({ x: 0, y: 0 }, free));
      const sx = Math.hypot(local[0], local[1]);
      result[bone.name] = {
        turn: Math.atan2(local[1], local[0]) / RAD,
        x: local[4] - bone.x,
        y: local[5] - bone.y,
        sx,
        sy: (local[0] * local[3] - local[1] * local[2]) / sx,
      };
    }
    const matrix = own(bone, result[bone.name]);
    at[bone.name] = parent ? times(parent, matrix) : matrix;
  }
  return result;
}
