/** An animation as the skeleton's file has it: each bone is sampled, and the samples are reduced to few keys. */
import { type Key, keys, type Samples } from './curves';
import { roundTo } from './numbers';
import type { Animation, BoneName, Pose, Rig, Shift, Slot } from './types';

type Stand = Required<Shift>;

interface Channel {
  name: string;
  /** The value of a bone at rest. */
  rest: number;
  digits: number;
  /** `forgives` is the error that nobody sees, in degrees, units or shares. */
  parts: Record<string, { forgives: number; of: (now: Stand, setup: Stand, scale: number) => number }>;
}

const channels: Channel[] = [
  {
    name: 'rotate',
    rest: 0,
    digits: 0,
    parts: { value: { forgives: 1.5, of: (now, setup) => setup.turn - now.turn } },
  },
  {
    name: 'translate',
    rest: 0,
    digits: 0,
    parts: {
      x: { forgives: 0.9, of: (now, setup, scale) => (now.x - setup.x) * scale },
      y: { forgives: 0.9, of: (now, setup, scale) => (setup.y - now.y) * scale },
    },
  },
  {
    name: 'scale',
    rest: 1,
    digits: 2,
    parts: {
      x: { forgives: 0.024, of: (now, setup) => now.sx / setup.sx },
      y: { forgives: 0.02, of: (now, setup) => now.sy / setup.sy },
    },
  },
];
/** Bones that nobody looks at closely: their keys may be this many times less exact. */
const trailing: Partial<Record<BoneName, number>> = {
  hat: 2.4,
  back: 3,
  tail: 3,
  arm_b: 2.4,
  arm_f: 1.7,
  leg_f: 2,
  leg_b: 2,
  wing_f: 2,
  wing_b: 2,
  weapon_01: 1.6,
  crusader_shield01: 2.6,
};
/** These bones aim the weapon, where every error in time shows. */
const aims = new Set<BoneName>(['arm_f', 'weapon_01', 'body', 'whole']);
/** Samples a second. Loops have no sudden moves, so they need fewer. */
const RATE = { loop: 50, once: 100 };

export const standOf = (pose: Pose, bone: BoneName): Stand => ({ turn: 0, x: 0, y: 0, sx: 1, sy: 1, ...pose[bone] });

/** One bone through one animation, and how exactly its keys have to follow it. */
interface Course {
  times: number[];
  stands: Stand[];
  setup: Stand;
  scale: number;
  loose: number;
  late: number;
}

/** `scale` is in skeleton units per drawing unit. */
export function timelines(rig: Rig, { length, loop, event, move }: Animation, setup: Pose, scale: number) {
  const rate = loop ? RATE.loop : RATE.once;
  const times = Array.from({ length: Math.round(length * rate) + 1 }, (_, i) => roundTo(i / rate));
  const poses = times.map((time) => move(time));
  const bones: Record<string, object> = {};
  for (const { name } of rig.bones) {
    const course = {
      times,
      stands: poses.map((pose) => standOf(pose, name)),
      setup: standOf(setup, name),
      scale,
      // Legs that walk must not slide; in a sudden move nobody sees whether something comes a frame sooner or later.
      loose: loop && name.startsWith('leg') ? 0.9 : (trailing[name] ?? 1),
      late: loop || aims.has(name) ? 0.004 : 0.016,
    };
    const found = channels.flatMap((channel) => Object.entries(channelKeys(channel, course)));
    if (found.length) bones[name] = Object.fromEntries(found);
  }
  // An animation lasts until its last key. The root bone never turns, so an empty turn of it can set the length.
  bones.root = { rotate: [{}, { time: length }] };
  const slots = rig.slots
    .map((slot) => [slot.name, { attachment: looks(times, poses, slot) }] as const)
    .filter(([, { attachment }]) => attachment.length);
  return {
    bones,
    slots: slots.length ? Object.fromEntries(slots) : undefined,
    events: event && [{ time: event.time, name: event.name }],
  };
}

/** The keys at which a slot changes its drawing. */
function looks(times: number[], poses: Pose[], slot: Slot) {
  const shown = poses.map((pose) => (slot.name === 'eyes' ? pose.eyes : pose.show[slot.name]) ?? slot.show);
  return shown.flatMap((name, i) =>
    name === (shown[i - 1] ?? slot.show) ? [] : [{ time: times[i] || undefined, name: name || undefined }],
  );
}

/** A bone's keys in one channel, both values together or each by itself, whichever is shorter. None if it rests. */
function channelKeys({ name, rest, digits, parts }: Channel, { times, stands, setup, scale, loose, late }: Course) {
  const rows = Object.entries(parts)
    .map(([part, { forgives, of }]) => ({
      part,
      late,
      tolerance: forgives * loose ** (name === 'scale' ? 2 : 1),
      values: stands.map((now) => of(now, setup, scale)),
    }))
    .filter(({ values, tolerance }) => values.some((value) => Math.abs(value - rest) >= tolerance));
  if (!rows.length) return {};
  if (name === 'rotate') unwind(rows[0].values);
  const write = (some: Samples[], labels: string[]) =>
    withoutLastHold(keys(times, some, digits)).map(({ time, values, curve }) => ({
      time: time || undefined,
      ...Object.fromEntries(values.flatMap((value, i) => (value === rest ? [] : [[labels[i], value]]))),
      curve,
    }));
  const single = Object.fromEntries(
    rows.map((row) => [row.part === 'value' ? name : name + row.part, write([row], ['value'])]),
  );
  if (rows.length < 2) return single;
  const joint = { [name]: write(rows, Object.keys(parts)) };
  return JSON.stringify(joint).length < JSON.stringify(single).length ? joint : single;
}

/** Removes jumps by full turns, which would make the bone spin between two keys. */
function unwind(values: number[]) {
  for (let i = 1; i < values.length; i++) values[i] -= Math.round((values[i] - values[i - 1]) / 360) * 360;
}

/** The last key goes if it only repeats the one before: a bone stays where it is. */
function withoutLastHold(list: Key[]) {
  const [before, last] = list.slice(-2);
  return list.length > 2 && !before.curve && `${last.values}` === `${before.values}` ? list.slice(0, -1) : list;
}
