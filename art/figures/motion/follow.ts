/**
 * Hangs heads, hats, hair and capes on springs that follow the body, so that movements only have to describe the body
 * itself.
 */
import { RAD } from '../numbers';
import type { Animation, BoneName, Move, Rig } from '../types';
import { boneMatrices, type Matrix } from './ground';

const STEP = 0.01;

/**
 * `stiff` pulls a part back, `damp` slows it, `arm` is the distance of its weight from the joint (up is negative),
 * `most` its widest turn, and `hang` its weight. `lift` lets a hat hop off the head, but by no more than 12, so that no
 * bald head shows.
 */
type Spring = Record<'stiff' | 'damp' | 'arm' | 'most', number> & { lift?: number; hang?: number };

const springs: Record<string, Spring> = {
  head: { stiff: 620, damp: 26, arm: -150, most: 11 },
  hat: { stiff: 300, damp: 13, arm: -130, most: 24, lift: 600 },
  hair: { stiff: 240, damp: 11, arm: -110, most: 16 },
  tail: { stiff: 130, damp: 8, arm: 90, most: 46, hang: 30 },
  wings: { stiff: 260, damp: 15, arm: 110, most: 14 },
  back: { stiff: 110, damp: 9, arm: 80, most: 58, hang: 40 },
};

const kind = (rig: Rig, name: BoneName) =>
  name === 'hat' && rig.bareheaded ? 'hair' : name === 'back' && !rig.cloth ? 'wings' : name;

function swing(path: Matrix[], parents: Matrix[], { stiff, damp, arm, most, lift, hang = 0 }: Spring, loop: boolean) {
  const last = path.length - 1;
  const at = (i: number) => (loop ? path[((i % last) + last) % last] : path[Math.max(0, Math.min(last, i))]);
  const angle = (i: number) => {
    const [a, b] = loop ? parents[((i % last) + last) % last] : parents[Math.max(0, Math.min(last, i))];
    return Math.atan2(b, a);
  };
  const pull = (i: number) => [4, 5].map((k) => (at(i + 1)[k] - 2 * at(i)[k] + at(i - 1)[k]) / STEP ** 2);
  const result = [];
  let [turn, speed, y, rise] = [0, 0, 0, 0];
  // A loop is run three times first, so that its end matches its beginning.
  for (let i = loop ? -3 * last : 0; i <= last; i++) {
    const [ax, ay] = pull(i);
    const lean = angle(i);
    const whole = lean + turn;
    speed +=
      (-stiff * turn - damp * speed + (ax * Math.cos(whole) + ay * Math.sin(whole)) / arm - hang * Math.sin(whole)) *
      STEP;
    turn += speed * STEP;
    if (lift) {
      rise += (-lift * y - 18 * rise - 0.34 * (ay * Math.cos(lean) - ax * Math.sin(lean))) * STEP;
      y += rise * STEP;
      if (y > 1.5) [y, rise] = [1.5, -0.3 * rise];
    }
    if (i >= 0) result.push({ turn: most * Math.tanh(turn / RAD / most), y: 12 * Math.tanh(y / 12) });
  }
  return result;
}

/** The same movement, with heads, hats, hair and capes swinging along. */
export function follow(rig: Rig, { length, loop = false, move }: Animation): Move {
  const steps = Math.round(length / STEP);
  let poses = Array.from({ length: steps + 1 }, (_, i) => move(loop && i === steps ? 0 : i * STEP));
  for (const group of [
    ['head', 'back'],
    ['hat', 'tail'],
  ]) {
    const places = poses.map((now) => boneMatrices(rig, now));
    const loose = rig.bones.filter(
      ({ name }) => group.includes(name) && !(rig.jaw && name === 'hat') && !(rig.type !== 'biped' && name === 'head'),
    );
    const swung = loose.map(
      ({ name, parent = 'root' }) =>
        [
          name,
          swing(
            places.map((at) => at[name]),
            places.map((at) => at[parent]),
            springs[kind(rig, name)],
            loop,
          ),
        ] as const,
    );
    poses = poses.map((now, i) => {
      // A part that still swings at the end is brought to rest before the next movement begins.
      const calm = loop ? 1 : Math.min(1, (steps - i) / 12);
      const added = swung.map(([name, way]) => [
        name,
        { ...now[name], turn: (now[name]?.turn ?? 0) + way[i].turn * calm, y: (now[name]?.y ?? 0) + way[i].y * calm },
      ]);
      return { ...now, ...Object.fromEntries(added) };
    });
  }
  return (t) => poses[Math.min(steps, Math.round(t / STEP))];
}
